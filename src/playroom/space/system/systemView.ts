/*
 * Keeps a map of planets, a belt and specks that circle a sun, and one camera that looks at it.
 * Each update turns the orbits first and then lets glide, flight and opening change the camera,
 * the later ones overwriting the earlier. Each draw turns map units into pixels and stores every
 * planet's place and size in its spot. Taps and the check on the companion read those stored
 * values, so they answer to the picture last drawn. A tap on a body starts a flight, which update
 * carries on until the planet opens.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { App, SystemView } from '../app';
import { createApproach } from '../approach';
import { glow } from '../drawings/glow';
import { FAR_HALF, NEAR_HALF, ringDraw } from '../drawings/rings';
import { drawFriends, sign } from '../drawings/signs';
import { drawSpaceBg, makeStars } from '../drawings/spaceSky';
import { D2R } from '../globe/sphere';
import { rgba } from '../rules/colours';
import { TAU, clamp, easeIO, lerp } from '../rules/numbers';
import { drawLivingPlanet } from './livingPlanets';
import { createBodies, createSpecks, layOut, type Body } from './orbits';
import { drawRealSun } from './sun';

/** A body as it was last drawn. */
interface Spot extends Body {
  x: number;
  y: number;
  radius: number;
  halo: ReturnType<typeof glow>;
}

/**
 * A flight under way: k runs from 0 to 1, and from is the camera as it was at the start. The goal
 * has no place here, because the body moves on while the camera flies.
 */
interface Flight {
  body: Spot;
  k: number;
  from: { x: number; y: number; zoom: number };
  zoom: number;
}

/**
 * Both in seconds, as update counts them.
 */
const flightLasts = 1.15;
const openingLasts = 4.4;
const speckColours = ['#a79d90', '#8a8174'] as const;

export function createSystemView(app: App): SystemView {
  const spots: readonly Spot[] = createBodies().map((body) => {
    const colour = body.planet.glow;
    // The halo is drawn at 1.9 times the planet's radius, so its first stop lies at 0.8 of that
    // radius, under the disc, and the colour fades out from there.
    return { ...body, x: 0, y: 0, radius: 0, halo: glow([[0.8 / 1.9, rgba(colour, 0.35)], [1, rgba(colour, 0)]]) };
  });
  // Kept apart from the planets: draw gives it no place, so its x, y and radius stay 0 and spotAt
  // finds it by distance from the sun instead.
  const belt = spots.find(({ planet }) => planet.type === 'belt')!;
  const planets = spots.filter((spot) => spot !== belt);
  const specks = createSpecks();
  const stars = makeStars(260, 4);

  // Place and speed are in map units, with the sun at 0, 0; only zoom bears on pixels.
  const camera = { x: 0, y: 0, zoom: 1, vx: 0, vy: 0 };
  const sun = { x: 0, y: 0, radius: 0 };
  let t = 0;
  let sunPop = 0;
  let entered = false;
  let opening: number | undefined;
  let flight: Flight | undefined;
  /** How long ago a finger moved the map. */
  let sinceTouch = Infinity;
  /** Whom the camera goes along with after a visit, as long as it is in sight: so close, a planet would soon be gone. */
  let companion: Spot | undefined;

  // Pixels for one map unit. With a scale of 0.5, a window 800 wide and the camera at 100, a point
  // at 300 is drawn at (300 - 100) * 0.5 + 400 = 500.
  const scale = () => layOut(app.vw, app.vh).base * camera.zoom;
  const across = (x: number) => (x - camera.x) * scale() + app.vw / 2;
  const down = (y: number) => (y - camera.y) * scale() + app.vh / 2 + layOut(app.vw, app.vh).offY;
  const mapX = ({ ang, distance }: Body) => Math.cos(ang) * distance;
  // The tilt flattens the orbit here already, so camera.y is a flattened value too and must be
  // divided by the tilt before it gives an angle or a distance.
  const mapY = ({ ang, distance }: Body) => Math.sin(ang) * distance * layOut(app.vw, app.vh).tilt;

  const isInSight = ({ x, y, radius }: Spot) => x > -3 * radius && y > -3 * radius && x < app.vw + 3 * radius && y < app.vh + 3 * radius;

  // Limits the camera after a glide, flight, drag or zoom. The opening and fit set values that lie
  // within these bounds.
  function stayNear() {
    camera.x = clamp(camera.x, -760, 760);
    camera.y = clamp(camera.y, -684, 684);
    camera.zoom = clamp(camera.zoom, 0.7, 9);
  }

  // The nearest planet within reach wins, and the belt only counts where no planet does. A planet
  // of radius 10 still answers 22 pixels away, one of radius 40 answers up to 54.
  function spotAt(x: number, y: number): Spot | undefined {
    let nearest: Spot | undefined;
    let least = Infinity;
    for (const spot of planets) {
      const away = Math.hypot(spot.x - x, spot.y - y);
      if (away > Math.max(1.35 * spot.radius, 22) || away >= least) continue;
      [nearest, least] = [spot, away];
    }
    if (nearest) return nearest;
    const { tilt, offY } = layOut(app.vw, app.vh);
    // Undoes across and down, so that the tap can be measured from the sun in map units.
    const [fromSunX, fromSunY] = [(x - app.vw / 2) / scale() + camera.x, (y - app.vh / 2 - offY) / scale() + camera.y];
    const distance = Math.hypot(fromSunX, fromSunY / tilt);
    return distance >= belt.distance - 30 && distance <= belt.distance + 70 ? belt : undefined;
  }

  function flyTo(body: Spot) {
    app.sound.tap();
    app.sound.whoosh(true);
    const { base, tilt } = layOut(app.vw, app.vh);
    // The belt is everywhere: its nearest part will do.
    if (body === belt) belt.ang = camera.x || camera.y ? Math.atan2(camera.y / tilt, camera.x) : Math.PI / 2;
    // If a drag breaks the flight off, the camera must not go on following the planet of an
    // earlier visit.
    companion = undefined;
    const size = body === belt ? 30 : body.planet.r;
    // Makes the body's radius 0.12 of the window's shorter side, before draw enlarges it by 1.4.
    // With a side of 800, size 20 and base 0.5 that is 96 / 10 = 9.6, which is held at 9.
    const zoom = clamp((0.12 * Math.min(app.vw, app.vh)) / (size * base), 1.5, 9);
    flight = { body, k: 0, from: { x: camera.x, y: camera.y, zoom: camera.zoom }, zoom };
  }

  const approach = createApproach<Spot>(app, {
    thingAt: spotAt,
    nameOf: ({ planet }) => planet.name,
    enter(body, at) {
      companion = body;
      app.zoomBlock = performance.now() + 850;
      app.openPlanet(body.planet, at);
    },
    after: 0.26,
  });

  /** Everything goes on along its orbit, and the camera with its companion. */
  function goRound(seconds: number) {
    // Read before the angles change, so that the difference below is just the companion's own
    // step. Adding it keeps whatever distance a drag has put between the two.
    const before = companion && { x: mapX(companion), y: mapY(companion) };
    for (const spot of spots) spot.ang += spot.w * seconds;
    for (const speck of specks) speck.ang += speck.w * seconds;
    if (!companion || !before) return;
    if (!isInSight(companion)) return void (companion = undefined);
    camera.x += mapX(companion) - before.x;
    camera.y += mapY(companion) - before.y;
  }

  function fly(seconds: number, now: Flight) {
    const { body, from, zoom } = now;
    // The goal is worked out anew at each step, as the body is still on its orbit. After 0.575
    // seconds k is 0.5.
    now.k = Math.min(1, now.k + seconds / flightLasts);
    const e = easeIO(now.k);
    camera.x = lerp(from.x, mapX(body), e);
    camera.y = lerp(from.y, mapY(body), e);
    camera.zoom = lerp(from.zoom, zoom, e);
    if (now.k < 1) return;
    flight = undefined;
    companion = body;
    // The place comes from the camera as just moved; body.x and body.y still belong to the last
    // draw.
    app.openPlanet(body.planet, { x: across(mapX(body)), y: down(mapY(body)) });
  }

  function drawOrbits(surface: Surface) {
    const { tilt } = layOut(app.vw, app.vh);
    surface.strokeStyle = 'rgba(233,226,207,0.16)';
    surface.lineWidth = 1.2;
    surface.beginPath();
    for (const { distance } of planets) {
      const radius = distance * scale();
      // Each ellipse starts at its right end. Without this move the shared path would draw a line
      // from one orbit to the next.
      surface.moveTo(across(0) + radius, down(0));
      surface.ellipse(across(0), down(0), radius, radius * tilt, 0, 0, TAU);
    }
    surface.stroke();
  }

  function drawSpecks(surface: Surface) {
    const { tilt } = layOut(app.vw, app.vh);
    const [S, sunX, sunY] = [scale(), across(0), down(0)];
    // One path and one fill for each colour: place 0 takes the specks that aren't dark, place 1
    // the dark ones.
    speckColours.forEach((colour, dark) => {
      surface.fillStyle = colour;
      surface.beginPath();
      for (const speck of specks) {
        if (speck.dark !== !!dark) continue;
        const x = sunX + Math.cos(speck.ang) * speck.distance * S;
        const y = sunY + Math.sin(speck.ang) * speck.distance * tilt * S;
        if (x < -5 || y < -5 || x > app.vw + 5 || y > app.vh + 5) continue;
        // At least 0.7 pixels, or specks would fade away when zoomed out. The square's side of
        // 1.77 radii gives it about the circle's area, since 1.77 * 1.77 is 3.13.
        const radius = Math.max(0.7, 0.9 * speck.size * S);
        // Nobody sees the corners of so small a square.
        if (radius < 1.1) surface.rect(x - 0.89 * radius, y - 0.89 * radius, 1.77 * radius, 1.77 * radius);
        else {
          surface.moveTo(x + radius, y);
          surface.arc(x, y, radius, 0, TAU);
        }
      }
      surface.fill();
    });
  }

  // The order makes the depth: the planet covers the far half of its rings, and the near half
  // covers the planet.
  function drawPlanet(surface: Surface, { planet, x, y, radius, halo }: Spot) {
    halo(surface, x, y, 1.9 * radius);
    const rings = (half: typeof FAR_HALF | typeof NEAR_HALF) => {
      if (!planet.rings) return;
      surface.save();
      surface.translate(x, y);
      // Turned before it is scaled, so the ring is flattened along its own axis and then tilted as
      // a whole.
      surface.rotate(planet.roll * D2R);
      surface.scale(1, planet.id === 'uranus' ? 0.45 : 0.32);
      ringDraw(surface, radius, planet, half);
      surface.restore();
    };
    rings(FAR_HALF);
    drawLivingPlanet(surface, planet, x, y, radius, t);
    rings(NEAR_HALF);
  }

  /** Names come with the first step closer. Where two would overlap, the farther planet keeps its own. */
  function drawNames(surface: Surface, seen: readonly Spot[]) {
    const taken: { x: number; y: number; half: number }[] = [];
    // Two names clash only if they are too close both ways. With halves of 30 and 20 they clash at
    // 45 pixels apart, but not at 50.
    const isFree = (x: number, y: number, half: number) => !taken.some((other) => Math.abs(other.x - x) < other.half + half && Math.abs(other.y - y) < 22);
    for (const { planet, x, y, radius } of seen) {
      const name = sign(planet.short ?? planet.name, 12, 20);
      const top = y + radius * (planet.rings ? 1.1 : 1) + 8;
      if (!isFree(x, top, name.width / 2)) continue;
      taken.push({ x, y: top, half: name.width / 2 });
      name.draw(surface, x, top);
      drawFriends(surface, app.store, planet.species, x, top + 28, { apart: 8, radius: 2.6, faint: 0.35 });
    }
    // Comes last, so it gives way to each planet's name already placed. It stands straight below
    // the sun.
    const name = sign(belt.planet.short ?? belt.planet.name, 12, 20, 0.85);
    const [x, y] = [across(0), down((belt.distance + 25) * layOut(app.vw, app.vh).tilt)];
    if (isFree(x, y, name.width / 2)) name.draw(surface, x, y);
  }

  return {
    paused: false,
    enter() {
      flight = undefined;
      app.sound.ambient('space');
      // Plays at the first visit only; 0 starts it, undefined means that none is running.
      if (!entered) opening = 0;
      entered = true;
    },
    endOpening: () => void (opening = undefined),
    // Compares by identity, so it needs the very planet object that a spot holds.
    flyTo: (planet) => flyTo(spots.find((spot) => spot.planet === planet)!),

    update(seconds) {
      t += seconds;
      sinceTouch += seconds;
      // A pause holds the orbits and the companion. Glide, flight, opening and the clock for
      // drawing run on.
      if (!this.paused) goRound(seconds);
      const glides = !app.isTouched();
      if (glides && !flight && sinceTouch < 1.2) {
        camera.x += camera.vx * seconds;
        camera.y += camera.vy * seconds;
      }
      // A finger that rests before it lifts throws nothing.
      const kept = (glides ? 0.05 : 0.0001) ** seconds;
      // A power of the time, so the frame rate doesn't matter: a free glide keeps about 0.22 of
      // its speed after half a second, under a finger 0.4 is left after a tenth.
      camera.vx *= kept;
      camera.vy *= kept;
      if (flight) fly(seconds, flight);
      stayNear();
      sunPop = Math.max(0, sunPop - 2 * seconds);
      if (opening === undefined) return;
      opening += seconds;
      const q = Math.min(1, opening / openingLasts);
      // Overwrites what the steps above did to the camera, so the opening has the last word while
      // it runs.
      Object.assign(camera, { x: 0, y: 0, zoom: lerp(6, 1, easeIO(q)) });
      if (q === 1) opening = undefined;
    },

    draw(surface) {
      const S = scale();
      drawSpaceBg(surface, app, stars, t, camera.x * S, camera.y * S);
      drawOrbits(surface);
      drawSpecks(surface);
      Object.assign(sun, { x: across(0), y: down(0), radius: Math.max(14, 56 * S) * (1 + 0.03 * Math.sin(1.5 * t)) * (1 + 0.25 * sunPop) });
      drawRealSun(surface, sun.x, sun.y, sun.radius, t, sunPop);
      // Must come before the filter, which reads these values. Planets out of sight get theirs
      // too.
      for (const spot of planets) {
        spot.x = across(mapX(spot));
        spot.y = down(mapY(spot));
        spot.radius = Math.max(spot.planet.r * S * 1.4, spot.planet.id === 'jupiter' || spot.planet.id === 'saturn' ? 15 : 10);
      }
      // Lower on the screen is nearer, so it is drawn later and on top. The filter makes a new
      // array, and the order of planets stays.
      const seen = planets.filter(isInSight).sort((one, other) => one.y - other.y);
      for (const spot of seen) drawPlanet(surface, spot);
      if (camera.zoom >= 1.65) drawNames(surface, seen);
    },

    tap(x, y) {
      const spot = spotAt(x, y);
      if (spot) flyTo(spot);
      else if (Math.hypot(sun.x - x, sun.y - y) < sun.radius + 20) {
        sunPop = 1;
        app.sound.chime(520);
        app.showName('Sun');
      } else app.sound.soft();
    },

    // Moves the camera against the finger and ends any flight or opening, but keeps the companion.
    // Ten pixels in 0.016 seconds at scale 0.5 give a speed of 1250 units; the limits on the time
    // keep a very short step from throwing the map far.
    drag(dx, dy, seconds) {
      flight = opening = undefined;
      const S = scale();
      camera.x -= dx / S;
      camera.y -= dy / S;
      // Only a finger gives it a swing.
      const speed = (pixels: number) => (seconds === undefined ? 0 : clamp(-pixels / S / clamp(seconds, 0.008, 0.05), -1800, 1800));
      [camera.vx, camera.vy, sinceTouch] = [speed(dx), speed(dy), 0];
      stayNear();
    },

    zoomBy(factor, x, y) {
      opening = undefined;
      approach.zoom(factor, x, y, () => {
        flight = undefined;
        const before = scale();
        camera.zoom = clamp(camera.zoom * factor, 0.7, 9);
        // Keeps the point under the fingers where it is. From scale 0.5 to 1, closer is 2 - 1 = 1:
        // a point 100 pixels right of the middle was 200 units away, the camera moves 100, and the
        // other 100 units are 100 pixels again. At a zoom limit closer is 0.
        const closer = 1 / before - 1 / scale();
        camera.x += (x - app.vw / 2) * closer;
        camera.y += (y - app.vh / 2 - layOut(app.vw, app.vh).offY) * closer;
        [camera.vx, camera.vy, sinceTouch] = [0, 0, 0];
        stayNear();
      });
    },

    fit() {
      flight = opening = companion = undefined;
      Object.assign(camera, { x: 0, y: 0, zoom: 1, vx: 0, vy: 0 });
    },
    // Ends the glide alone; a flight goes on.
    stop: () => void Object.assign(camera, { vx: 0, vy: 0 }),
  };
}
