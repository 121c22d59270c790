/*
 * Shows the asteroids of the belt as bodies to pick, with rocks drifting behind and in front of
 * them. Where an asteroid lies isn't stored: `asteroidOf` works it out anew from the window, the
 * zoom, the sideways pull and the growth, so drawing and touching agree. A tap starts a landing,
 * `update` carries it on, and its last step opens the scene. Zooming in on an asteroid goes
 * through `enterPicked` instead. `enter` sets the clock, growth, zoom and landing back before the
 * level is shown.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { App, BeltView } from '../app';
import { glow } from '../drawings/glow';
import { drawMarker } from '../drawings/marker';
import { drawFriends, sign } from '../drawings/signs';
import { drawSpaceBg, makeStars } from '../drawings/spaceSky';
import { drawGlobe } from '../globe/globe';
import { TexGen } from '../globe/textures';
import { PLANET, speciesOf, type Place } from '../land/planets';
import { enterPicked } from '../planet/landing';
import { clamp, easeIO, easeOut } from '../rules/numbers';
import { createRocks, drawRocks } from './rocks';

interface Spot {
  x: number;
  y: number;
  size: number;
}

/** Shares of the window, and of its shorter side. */
const upright: readonly Spot[] = [{ x: 0.5, y: 0.27, size: 0.17 }, { x: 0.36, y: 0.5, size: 0.14 }, { x: 0.64, y: 0.7, size: 0.12 }];
/**
 * For windows at least as wide as they are high. Spots are matched to the places of the belt by
 * index, so both lists need one for every place.
 */
const flat: readonly Spot[] = [{ x: 0.24, y: 0.5, size: 0.15 }, { x: 0.52, y: 0.42, size: 0.13 }, { x: 0.79, y: 0.56, size: 0.11 }];

/** Only large bodies pull themselves round. */
const shapes: Readonly<Record<string, { across: number; down: number; turn: number }>> = {
  vesta: { across: 1.08, down: 0.9, turn: 0 },
  psyche: { across: 1.22, down: 0.78, turn: -0.3 },
};

const landingLasts = 0.6;
const sunlight = glow([[0, 'rgba(255,220,150,0.28)'], [1, 'rgba(255,220,150,0)']]);

interface Asteroid {
  place: Place;
  body: string;
  x: number;
  y: number;
  r: number;
}

export function createBeltView(app: App): BeltView {
  const { envs } = PLANET['belt']!;
  const stars = makeStars(220, 12);
  const rocks = createRocks();
  let [t, grow, zoom, ox, vox] = [0, 0, 1, 0, 0];
  let landing: { asteroid: Asteroid; k: number } | undefined;

  // In a window of 400 by 800, fully grown and at zoom 1, the first asteroid lies at 200, 206 with
  // a radius of 68. The pull `ox` moves each one by a slightly different share, 0.6, 0.7 and 0.8,
  // which gives them depth.
  const asteroidOf = (place: Place, index: number): Asteroid => {
    const { x, y, size } = (app.vw < app.vh ? upright : flat)[index]!;
    const r = size * Math.min(app.vw, app.vh) * zoom * easeOut(grow);
    return { place, body: place.body!.toLowerCase(), x: x * app.vw + ox * (0.6 + 0.1 * index), y: y * app.vh - 10, r };
  };
  // No asteroid is harder to hit than a circle of 40 pixels, however small it is drawn. `reach`
  // widens that too: 1.3 makes it 52. Where two overlap, the first in the list wins.
  const asteroidAt = (x: number, y: number, reach = 1) => envs.map(asteroidOf).find((one) => Math.hypot(one.x - x, one.y - y) < reach * Math.max(1.1 * one.r, 40));

  // A second call during a landing does nothing. The asteroid is kept as it was at this moment,
  // and its place is later handed to the scene as the starting point.
  function land(asteroid: Asteroid) {
    if (landing) return;
    app.sound.tap();
    app.sound.whoosh(false);
    landing = { asteroid, k: 0 };
  }

  function drawAsteroid(surface: Surface, { body, x, y, r }: Asteroid) {
    // Without its texture the body is left out for this frame; its sign and marker are drawn all
    // the same.
    if (r <= 2 || !TexGen.get(body)) return;
    const { across, down, turn } = shapes[body] ?? { across: 1, down: 1, turn: 0 };
    surface.save();
    surface.translate(x, y);
    surface.rotate(turn);
    surface.scale(across, down);
    // Adding x gives each asteroid a different side to show, and turns it a little as it is pulled
    // along.
    drawGlobe(surface, { body, rotation: 0.15 * t + 0.01 * x, tilt: 0.25 }, 0, 0, r);
    surface.restore();
  }

  function drawSigns(surface: Surface, { place, x, y, r }: Asteroid) {
    sign(place.body!, 13, 24).draw(surface, x, y + r + 12);
    const size = 20 + 1.5 * Math.sin(3 * t + x);
    drawMarker(surface, place.icon, x + 0.62 * r, y - 0.62 * r, size, 1.6 * size);
    drawFriends(surface, app.store, speciesOf(place), x, y + r + 46, { faint: 0.45 });
  }

  return {
    enter() {
      [t, grow, zoom, landing] = [0, 0, 1, undefined];
      // Copied first, because `reverse` would turn round the shared list of places itself.
      for (const place of [...envs].reverse()) TexGen.ensure(place.body!.toLowerCase());
      app.sound.ambient('belt');
    },
    land: (place) => land(asteroidOf(place, envs.indexOf(place))),

    update(seconds) {
      t += seconds;
      grow = Math.min(1, grow + 2.2 * seconds);
      // The pull halves every second and its speed drops to a tenth. As powers of the elapsed
      // time, these factors fade as much over two short frames as over one long one.
      ox = (ox + vox * seconds) * 0.5 ** seconds;
      vox *= 0.1 ** seconds;
      if (!landing) return;
      landing.k = Math.min(1, landing.k + seconds / landingLasts);
      // While landing, the zoom is set from the progress alone, from 1 up to 1.35, whatever a
      // pinch had made of it.
      zoom = 1 + 0.35 * easeIO(landing.k);
      if (landing.k < 1) return;
      const { place, x, y } = landing.asteroid;
      // Cleared before the scene opens, so that a further update can't open it a second time.
      landing = undefined;
      app.openScene(place, { x, y });
    },

    // The order makes the depth: far rocks, bodies, near rocks, and last the signs, which no rock
    // may cover. Both passes use the same reckoned asteroids.
    draw(surface) {
      drawSpaceBg(surface, app, stars, t, -2 * ox, 0);
      sunlight(surface, 0.08 * app.vw, 0.12 * app.vh, 0.5 * app.vh);
      const asteroids = envs.map(asteroidOf);
      drawRocks(surface, app, rocks.far, t, ox);
      for (const asteroid of asteroids) drawAsteroid(surface, asteroid);
      drawRocks(surface, app, rocks.near, t, ox);
      for (const asteroid of asteroids) drawSigns(surface, asteroid);
    },

    tap(x, y) {
      if (landing) return;
      const asteroid = asteroidAt(x, y);
      if (asteroid) land(asteroid);
      else app.sound.soft();
    },

    drag(dx) {
      ox += dx;
      // Speed in pixels a second, as if each move took a sixtieth of a second: 5 pixels give 300.
      vox = 60 * dx;
    },

    zoomBy(factor, x, y) {
      if (app.isChanging() || performance.now() < app.zoomBlock) return;
      // Looked up before the zoom changes, so the finger is measured against the sizes still on
      // show.
      const asteroid = factor > 1 ? asteroidAt(x, y, 1.3) : undefined;
      zoom = clamp(zoom * factor, 0.6, 2);
      if (asteroid) enterPicked(app, { place: asteroid.place, lat: 0, lon: 0 }, { x, y });
      else if (factor < 1 && zoom < 0.7) app.back();
    },
    stop: () => void (vox = 0),
  };
}
