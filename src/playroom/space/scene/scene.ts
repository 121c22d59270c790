/*
 * Builds one place and runs it: createScene makes the camera, ground, particles and sound, and
 * gathers them in one scenery object that painters, features and creatures share. update moves
 * time on and lets the traces of touches fade, draw paints from the sky forward to the wind, and
 * tap passes a finger to a creature, a feature or the ground, in that order. The scenery has to
 * exist before the troupe and features, which are handed it when they are made. Drawing writes to
 * it as well: the sun's place is noted there before the sunlight on the ground is painted.
 */
import type { Surface } from '../../../lib/page/pathArt';
import { sharpenStamps } from '../../../lib/page/stamps';
import type { App, Scene } from '../app';
import { createTroupe } from '../creatures/troupe';
import { PLANET, type Place } from '../land/planets';
import { SCENE_STYLE } from '../land/styles';
import { rgba } from '../rules/colours';
import { createWorldAudio, paintWind, worldKind } from './active';
import { fillAir, stirAir } from './air';
import { createCamera } from './camera';
import { layDecor, paintDecor, paintForegroundKelp, scatter } from './decor';
import { FEATS } from './features/features';
import { layGround } from './ground';
import { createGroundPainter, createMoltenGround, paintDeck } from './groundPainter';
import { layLayers } from './layers/layers';
import { createParticles } from './particles';
import type { Scenery } from './scenery';
import { paintSkyObject } from './sky/objects';
import { paintHaze, paintNightfall, paintSky, paintStars, paintSun, paintSunlight, paintWaterLight, scatterStars } from './sky/sky';
import { TAP_FX } from './tapEffects';

export function createScene(app: App, env: Place): Scene {
  const style = SCENE_STYLE[env.id]!;
  const kind = worldKind(env, style);
  const camera = createCamera(style.type, env.creatures[0]?.x);
  const ground = layGround(env.id, style);
  const particles = createParticles(ground.groundY);
  const bed = createWorldAudio(app.sound.speaker, kind);
  let untilSound = 1.5;

  // Everything here is shared by reference, so a change made by a feature or a tap is seen by the
  // next update and draw.
  const scenery: Scenery = {
    ...ground,
    app,
    env,
    style,
    camera,
    particles,
    t: 0,
    g: style.gravity ?? PLANET[env.planet]!.g,
    // Read from the camera each time, as a copied number would go stale once the camera zooms or
    // the window changes.
    get scale() {
      return camera.b * camera.z;
    },
    toScreen: (x: number, y: number) => camera.toScreen(x, y),
    seen() {
      const [left, right] = camera.range();
      return { left, right, top: camera.top };
    },
    get sky() {
      return camera.restCy - camera.VH / 2;
    },
    get hexGlow() {
      return scenery.on.hexagon ?? 0;
    },
    layers: layLayers(env, style),
    decor: layDecor(env.id, style),
    on: {},
    night: 0,
    nightT: 0,
    flash: 0,
    power: 0,
    surge: 0,
    ring: { x: 0, born: 0 },
    echoes: [],
    // They want to know the place first.
    troupe: undefined as never,
  };
  const stars = scatterStars(env, style);
  const paintGround = createGroundPainter(scenery);
  const paintMoltenGround = createMoltenGround();

  function resize() {
    camera.setView(app.vw, app.vh);
    sharpenStamps(1.4 * camera.b * app.dpr);
  }
  // Runs before the troupe and features are made, so they meet a camera that already knows the
  // window.
  resize();
  // Until this assignment scenery.troupe is undefined, so nothing that runs earlier, createTroupe
  // included, may read it from the scenery.
  const troupe = (scenery.troupe = createTroupe(app, scenery));
  // The type is kept beside what the factory returns because update uses it as the key into
  // scenery.on.
  const features = (style.features ?? []).map((one) => ({ type: one.type, ...FEATS[one.type](scenery, one) }));

  /** Lava bubbles by itself; the wind howls on for a while after a touch. */
  function murmur(seconds: number) {
    untilSound -= seconds;
    // When the time is up but this place isn't the one on show, the timer stays below 0, so a
    // sound may come with the first update after it returns.
    if (untilSound > 0 || !kind || app.scene?.env !== env) return;
    // The next one is 2.5 to 5 seconds away. The wait starts afresh even if a storm is too weak to
    // be heard.
    untilSound = 2.5 + 2.5 * Math.random();
    if (kind === 'lava') app.sound.noise({ f: 800, f2: 110, dur: 0.65, vol: 0.04 });
    else if (kind === 'storm' && scenery.power > 0.3) app.sound.gust();
  }

  const stir = {
    lava: () => app.sound.erupt(),
    storm: () => app.sound.gust(),
    dust: () => app.sound.noise({ f: 1800, f2: 350, dur: 1.2, vol: 0.12 }),
  };

  function touchThings(x: number, y: number) {
    const friend = troupe.at(x, y);
    if (friend) return troupe.greet(friend);
    // Where features overlap, the first in the order of the style gets the finger.
    const feature = features.find(({ hit }) => hit(x, y));
    if (feature) {
      feature.tap(x, y);
      if (feature.moves) app.sound.soft();
      return;
    }
    const at = camera.toWorld(x, y);
    TAP_FX[style.tapAll](scenery, at.x, at.y);
    app.sound.soft();
  }

  return {
    env,
    species: troupe.species,
    settle({ seed, x }) {
      scatter(scenery.decor, seed);
      camera.lookAt(x);
      // A planet is large, and nobody wants to arrive where nobody is.
      const away = (friend: { x: number }) => Math.abs(friend.x - x);
      // Sorts a copy, since sort works in place and would reorder the troupe itself. With no
      // creatures the result is undefined and the camera stays where it was put.
      const nearest = [...troupe.cr].sort((one, other) => away(one) - away(other))[0];
      const [from, to] = camera.range();
      if (!nearest || (nearest.x > from && nearest.x < to)) return;
      if (app.calm) camera.lookAt(nearest.x);
      else camera.flyTo(nearest.x);
    },
    findFriend(id) {
      const friend = troupe.cr.find((creature) => creature.id === id);
      if (!friend) return;
      camera.lookAt(friend.x, friend.y - 100);
      troupe.greet(friend);
    },
    startBed: bed.start,
    stopBed: bed.stop,
    resize,
    update(seconds) {
      // t is still 0 at the first update, so the air is filled before time starts to run.
      if (!scenery.t) fillAir(scenery);
      scenery.t += seconds;
      // A full flash of 1 is gone after 0.4 seconds.
      scenery.flash = Math.max(0, scenery.flash - 2.5 * seconds);
      camera.update(seconds, app.isTouched());
      troupe.update(seconds);
      for (const { type, calms, update } of features) {
        const level = scenery.on[type];
        // `calms` is a loss per second: at 0.5, a level of 1 takes two seconds to reach 0. A
        // feature without it has to lower its own level.
        if (calms && level) scenery.on[type] = Math.max(0, level - calms * seconds);
        update?.(seconds);
      }
      for (const { chunks } of scenery.layers) {
        if (!chunks) continue;
        // The share of the extra spin that is left: 30% after a second. As a power of time it
        // doesn't depend on the frame rate, because two steps of half a second multiply to the
        // same 0.3.
        const slows = 0.3 ** seconds;
        for (const chunk of chunks) {
          chunk.rot += (chunk.spin + chunk.tapSpin) * seconds;
          chunk.tapSpin *= slows;
        }
      }
      stirAir(scenery, seconds);
      particles.update(seconds);
      const { night, nightT } = scenery;
      // Moves towards nightT from either side at 0.8 a second, so a whole change takes 1.25
      // seconds; min and max stop it from overshooting.
      scenery.night = night < nightT ? Math.min(nightT, night + 0.8 * seconds) : Math.max(nightT, night - 0.8 * seconds);
      // Adds up power over time and so never runs backwards while power itself falls. From 1,
      // power lasts about 7 seconds and surge gains roughly 3.6.
      scenery.surge += scenery.power * seconds;
      scenery.power = Math.max(0, scenery.power - 0.14 * seconds);
      murmur(seconds);
    },
    draw(surface) {
      const { vw, vh } = app;
      const enter = (p: number) => enterDepth(surface, scenery, p);
      paintSky(surface, scenery);
      paintStars(surface, scenery, stars);
      paintSun(surface, scenery);
      paintSkyObject(surface, scenery);
      paintWaterLight(surface, scenery);
      // enterDepth replaces the whole transform. The save here brings back window units for the
      // haze, which measures by vw and vh.
      surface.save();
      for (const layer of scenery.layers) {
        enter(layer.p);
        layer.paint(surface, scenery, ...camera.range(layer.p));
      }
      surface.restore();
      paintHaze(surface, scenery);
      surface.save();
      enter(1);
      const [from, to] = camera.range();
      paintDeck(surface, scenery, from, to, false);
      paintGround(surface, scenery, from - 40, to + 40);
      if (kind === 'lava') paintMoltenGround(surface, scenery, from, to);
      paintSunlight(surface, scenery);
      paintDecor(surface, scenery, from, to);
      surface.restore();
      // Comes after the ground and decor but before features and creatures, so the dusk doesn't
      // darken those. It is painted in window units, between the two saved stretches.
      paintNightfall(surface, scenery);
      surface.save();
      enter(1);
      for (const { draw } of features) draw?.(surface);
      troupe.draw(surface);
      if (style.type === 'sky') paintDeck(surface, scenery, from, to, true);
      if (style.type === 'ocean') {
        enter(1.25);
        paintForegroundKelp(surface, scenery, ...camera.range(1.25));
      }
      // Sets its own depth for the first particle it shows, so it doesn't matter whether the kelp
      // left the surface at 1.25.
      particles.draw(surface, enter, camera);
      surface.restore();
      if (style.tint) {
        surface.fillStyle = rgba(style.tint.color, style.tint.opacity);
        surface.fillRect(0, 0, vw, vh);
      }
      if (scenery.flash) {
        surface.fillStyle = rgba('#fffbe9', 0.55 * scenery.flash);
        surface.fillRect(0, 0, vw, vh);
      }
      paintWind(surface, scenery, kind);
    },
    tap(x, y) {
      if (kind) {
        // Set before anything is hit, so a tap on a creature raises the wind or lava too.
        scenery.power = 1;
        stir[kind]();
      }
      touchThings(x, y);
      if (kind !== 'dust') return;
      const at = camera.toWorld(x, y);
      // Smaller y is higher up. A tap below the ground line raises its dust from the line: y = 500
      // over ground at 470 starts at 470.
      particles.burst(at.x, Math.min(at.y, ground.groundY(at.x)), 'dust', 45, ['#e8ba8c', '#c78c63', '#ad6b48'], { v: 230, up: 100, life: 2.5, s: 4 });
    },
    drag: camera.drag,
    zoomBy(factor, x, y) {
      if (camera.zoomBy(factor, x, y)) app.back();
    },
    stop: camera.stop,
    fit: camera.fit,
  };
}

/** Puts the surface into a depth of the place: its units, where it has moved to. */
function enterDepth(surface: Surface, { app: { dpr }, camera }: Scenery, p: number) {
  const size = camera.depthScale(p) * dpr;
  const { x, y } = camera.toScreen(0, 0, p);
  // setTransform replaces and doesn't add, so one depth can follow another without a restore
  // between. dpr turns window units into the canvas's own pixels.
  surface.setTransform(size, 0, 0, size, x * dpr, y * dpr);
}
