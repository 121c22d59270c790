/*
 * Shows one planet as a globe that can be turned, with its places marked, and finds out which
 * place a touch means. `enter` picks the planet and resets the shared state; `drag`, `zoomBy` and
 * `update` change it, and `draw` reads it. Markers, rings and touches go through the same
 * `centre`, `radius` and `roll`, so what is touched agrees with what is seen. Anything that moves
 * the globe should change the state and not the drawing.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { App, PlanetView } from '../app';
import { createApproach } from '../approach';
import { glow } from '../drawings/glow';
import { drawMarker } from '../drawings/marker';
import { FAR_HALF, NEAR_HALF, ringDraw } from '../drawings/rings';
import { drawFriends } from '../drawings/signs';
import { drawSpaceBg, makeStars } from '../drawings/spaceSky';
import { drawGlobe } from '../globe/globe';
import { D2R, groundAt, projectLL } from '../globe/sphere';
import { TexGen } from '../globe/textures';
import { PLANETS, speciesOf, type Place } from '../land/planets';
import { rgba } from '../rules/colours';
import { TAU, clamp, easeOut, smooth } from '../rules/numbers';
import { enterPicked, resolvePlace, type Pick } from './landing';

interface Marker {
  place: Place;
  x: number;
  y: number;
  /** Towards the viewer: below 0 it lies on the far side. */
  z: number;
  radius: number;
}

/** A finger that rests before it lifts sets nothing spinning: this much is left of its speed after a second. */
const stillness = 0.0001;

export function createPlanetView(app: App): PlanetView {
  const stars = makeStars(200, 8);
  const halos = new Map(PLANETS.map(({ id, glow: colour }) => [id, glow([[0, rgba(colour, 0.45)], [0.6, rgba(colour, 0.45)], [1, rgba(colour, 0)]])]));
  let planet = PLANETS[0]!;
  // Turn and tilt are in radians, `vr` in radians a second, `grow` runs up to 1, and the pans are
  // pixels of the page.
  let [rot, tilt, vr, zoom, grow, panX, panY, t] = [0, 0, 0, 1, 0, 0, 0, 0];

  // The tighter of width and height decides: a window of 1000 by 745 allows 370 across but 258 in
  // height, so R is 258 at full growth and zoom 1. A planet with rings gets 0.66 of that, to leave
  // them room.
  const radius = () => Math.min(0.37 * app.vw, 0.43 * (app.vh - 145)) * (planet.rings ? 0.66 : 1) * zoom * easeOut(grow);
  const centre = () => ({ x: app.vw / 2 + panX, y: app.vh / 2 - (app.vw < 700 ? 18 : 0) + panY });
  const roll = () => planet.roll * D2R;
  /** How open the rings look. */
  const squash = () => Math.max(0.12, Math.abs(Math.sin(tilt)));

  /** Between the window and the planet as it stands upright. */
  function turn(x: number, y: number, angle: number) {
    return { x: x * Math.cos(angle) - y * Math.sin(angle), y: x * Math.sin(angle) + y * Math.cos(angle) };
  }

  // Where the marker of the rings sits, in radii of the planet: midway between the inner and outer
  // edge. Its `z` of 1 makes it count as in front, however the globe is turned.
  function onRings() {
    const [inner, outer] = planet.rings!;
    const angle = Math.PI / 2 + (planet.id === 'uranus' ? 0.35 : 0.5);
    const middle = (inner + outer) / 2;
    // Seen from below, the near half is the upper one.
    const open = Math.sin(Math.max(0.25, Math.abs(tilt))) * (tilt < 0 ? -1 : 1);
    return { x: middle * Math.cos(angle), y: middle * Math.sin(angle) * open, z: 1 };
  }

  function markerOf(place: Place): Marker {
    const on = place.ring ? onRings() : projectLL(place.lat ?? 0, place.lon ?? 0, rot, tilt);
    const [at, { x, y }, R] = [turn(on.x, on.y, roll()), centre(), radius()];
    // The latitude shifts the beat, so that markers do not all swell together.
    const breath = 1 + 0.12 * Math.sin(3 * t + (place.lat || 1));
    return { place, x: x + at.x * R, y: y + at.y * R, z: on.z, radius: (app.vw < 700 ? 21 : 24) * breath };
  }

  const pickOf = (place: Place): Pick => ({ place, lat: place.lat ?? 0, lon: place.lon ?? 0 });

  // Tries the markers first, then the ground, then the rings. The ground goes before the rings so
  // that the globe itself gives a place on it even where rings cross in front.
  function placeAt(x: number, y: number): Pick | undefined {
    // On a small globe markers overlap: the one nearest to the finger is meant.
    const away = (marker: Marker) => Math.hypot(marker.x - x, marker.y - y);
    // Markers on the far side or right at the edge cannot be touched. The reach is 1.6 times the
    // radius, about 38 pixels for a marker of 24.
    const markers = planet.envs.map(markerOf).filter((marker) => marker.z > 0.1 && away(marker) < 1.6 * marker.radius);
    const marker = markers.sort((one, other) => away(one) - away(other))[0];
    if (marker) return pickOf(marker.place);
    const [middle, R] = [centre(), radius()];
    // From here on the point is measured in radii from the planet's middle, with its lean taken
    // out.
    const at = turn((x - middle.x) / R, (y - middle.y) / R, -roll());
    const ground = groundAt(at.x, at.y, rot, tilt);
    if (ground) return { place: resolvePlace(planet, ground.lat, ground.lon), ...ground };
    const ring = planet.envs.find((place) => place.ring);
    if (!planet.rings || !ring) return undefined;
    // Dividing by the squash makes the flattened ring round again: at a squash of 0.5, a point 1
    // below the middle lies 2 out on the ring. A little slack at both edges helps fingers.
    const distance = Math.hypot(at.x, at.y / squash());
    return distance > planet.rings[0] - 0.15 && distance < planet.rings[1] + 0.2 ? pickOf(ring) : undefined;
  }

  const approach = createApproach<Pick>(app, {
    thingAt: placeAt,
    nameOf: ({ place }) => place.name,
    enter: (pick, at) => enterPicked(app, pick, at),
    after: 0.24,
  });

  // Called once before the globe and once after, so that the planet hides the far half and the
  // near half crosses it. A negative scale flips the rings when they are seen from below.
  function drawRings(surface: Surface, R: number, half: typeof FAR_HALF | typeof NEAR_HALF) {
    if (!planet.rings) return;
    const { x, y } = centre();
    surface.save();
    surface.translate(x, y);
    surface.rotate(roll());
    surface.scale(1, tilt < 0 ? -squash() : squash());
    ringDraw(surface, R, planet, half);
    if (half === FAR_HALF && !planet.thinRings) drawShadow(surface, R, planet.rings);
    surface.restore();
  }

  /** The planet's own shadow on the rings behind it. */
  function drawShadow(surface: Surface, R: number, [inner, outer]: readonly [number, number]) {
    surface.beginPath();
    surface.arc(0, 0, outer * R, ...FAR_HALF);
    // Runs backwards along the inner edge, which closes the path to a band; the shadow is then
    // clipped to the far half of the rings. The caller's `restore` lifts the clip.
    surface.arc(0, 0, inner * R, FAR_HALF[1], FAR_HALF[0], true);
    surface.clip();
    // Undoes the flattening once the clip is set, so that the shadow is a true circle as large as
    // the planet.
    surface.scale(1, 1 / squash());
    surface.rotate(-roll());
    surface.fillStyle = 'rgba(20,26,49,0.5)';
    surface.beginPath();
    surface.arc(0.24 * R, -0.04 * R, R, 0, TAU);
    surface.fill();
  }

  /** The air around the planet catches the light. */
  function drawRim(surface: Surface, R: number) {
    const { x, y } = centre();
    const rim = surface.createRadialGradient(x, y, 0.86 * R, x, y, 1.04 * R);
    rim.addColorStop(0, rgba(planet.glow, 0));
    rim.addColorStop(1, rgba(planet.glow, 0.55));
    surface.fillStyle = rim;
    surface.beginPath();
    surface.arc(x, y, R, 0, TAU);
    // Drawn the other way round, the inner circle cuts a hole, and only the outermost 14 percent
    // of the globe is tinted.
    surface.arc(x, y, 0.86 * R, 0, TAU, true);
    surface.fill();
  }

  function draw(surface: Surface, { place, x, y, z, radius: mr }: Marker) {
    // Markers fade as they near the edge, and one with no strength left is skipped. The value
    // stays set on the surface, so the view's `draw` puts it back to 1 after the last marker.
    surface.globalAlpha = smooth(0.05, 0.3, z);
    if (!surface.globalAlpha) return;
    drawMarker(surface, place.icon, x, y, mr, 1.7 * mr + 3 * Math.sin(3 * t));
    surface.strokeStyle = 'rgba(255,243,196,0.8)';
    surface.lineWidth = 2;
    surface.beginPath();
    surface.arc(x, y, 1.35 * mr, t, t + 4.4);
    surface.stroke();
    drawFriends(surface, app.store, speciesOf(place), x, y + mr + 8);
  }

  return {
    enter(next, grown = 0) {
      planet = next;
      approach.forget();
      // The globe starts 0.9 radians, about 52 degrees, off the longitude of its first place. A
      // tilt of 0 counts as missing and becomes 12 degrees.
      [rot, tilt, vr, zoom, grow, panX, panY, t] = [(next.envs[0]!.lon ?? 0) * D2R - 0.9, (next.tilt || 12) * D2R, 0, 1, grown, 0, 0, 0];
      TexGen.ensure(next.id);
      app.sound.ambient(next.id);
      app.store.visit(next.id);
    },
    land: (place) => enterPicked(app, pickOf(place)),
    centre,

    update(seconds) {
      t += seconds;
      // From nothing, the planet is full size after about 0.45 seconds.
      grow = Math.min(1, grow + 2.2 * seconds);
      if (!app.isTouched()) {
        rot += vr * seconds;
        // Let go, the spin keeps 15 percent of its speed after a second. The power makes this the
        // same at any frame rate: two steps of half a second leave as much as one whole.
        vr *= 0.15 ** seconds;
      } else vr *= stillness ** seconds;
      // Once a push has died down, the planet's own slow spin takes over: 0.03 radians a second
      // where none is given.
      if (Math.abs(vr) < 0.02) rot += 0.6 * (planet.spin ?? 0.05) * seconds;
    },

    draw(surface) {
      drawSpaceBg(surface, app, stars, t, 200 * rot, 200 * tilt);
      const [{ x, y }, R] = [centre(), radius()];
      if (R < 2) return;
      halos.get(planet.id)!(surface, x, y, 1.5 * R);
      // The order makes the depth: far rings, globe, rim, near rings, and the markers over
      // everything.
      drawRings(surface, R, FAR_HALF);
      drawGlobe(surface, { body: planet.id, rotation: rot, tilt, roll: roll(), gas: planet.type === 'gas' }, x, y, R);
      drawRim(surface, R);
      drawRings(surface, R, NEAR_HALF);
      for (const place of planet.envs) draw(surface, markerOf(place));
      surface.globalAlpha = 1;
    },

    tap(x, y) {
      const pick = placeAt(x, y);
      if (pick) enterPicked(app, pick, { x, y });
      else app.sound.soft();
    },

    drag(dx, dy) {
      // A tiny globe is treated as 60 pixels in radius, so that a small move does not whirl it
      // around.
      const R = Math.max(60, radius());
      // The move is turned into the planet's own upright, so that a leaning planet spins about its
      // leaning axis.
      const along = turn(dx, dy, -roll());
      rot -= along.x / R;
      tilt = clamp(tilt + (0.8 * along.y) / R, -1.2, 1.2);
      // The speed takes this step as one of sixty a second: 20 pixels on a radius of 200 turn the
      // globe by 0.1 and leave it at 6 radians a second.
      vr = (-60 * along.x) / R;
    },

    zoomBy(factor, x, y) {
      approach.zoom(factor, x, y, () => {
        const [before, middle] = [zoom, centre()];
        zoom = clamp(zoom * factor, 0.55, 3.4);
        // Keeps the point under the finger in place: 100 pixels right of the middle, zooming from
        // 1 to 1.5 shifts the globe by -50, and the point, now 150 from the middle, stays put. The
        // zoom after clamping is used, so nothing slides at the limits.
        panX += (x - middle.x) * (1 - zoom / before);
        panY += (y - middle.y) * (1 - zoom / before);
        // Shrinking the planet below 0.65 leaves it; zooming in from a small size does not.
        if (factor >= 1 || zoom >= 0.65) return;
        panX = panY = 0;
        app.back();
        app.zoomBlock = performance.now() + 700;
      });
    },

    fit() {
      // Turn and tilt stay as the child left them.
      [panX, panY, zoom] = [0, 0, 1];
      approach.forget();
    },
    // Ends the spin of a push; the planet's own slow one goes on.
    stop: () => void (vr = 0),
  };
}
