import type { App, Scene } from '../app';
import { createTroupe } from '../creatures/troupe';
import { PLANET, type Place } from '../land/planets';
import { SCENE_STYLE } from '../land/styles';
import { n1 } from '../rules/noise';
import { clamp, strSeed } from '../rules/numbers';
import { createParticles } from './particles';
import { W, type Surroundings } from './surroundings';

export function createScene(app: App, env: Place): Scene {
  const style = SCENE_STYLE[env.id]!;
  const particles = createParticles();
  const seed = strSeed(env.id) % 97;
  const base = style.ground?.y ?? style.deck?.y ?? 640;
  let [cx, zoom, t] = [(env.creatures[0]?.x ?? 640) - 100, 1, 0];
  let pinchOut = 0;
  const scale = () => (app.vh / 540) * zoom;
  const cy = 380;
  const groundY = (x: number) => base + 20 * n1(0.004 * x, seed);
  const clampCamera = () => {
    const half = app.vw / 2 / scale();
    cx = W < 2 * half ? W / 2 : clamp(cx, half - 40, W - half + 40);
  };
  const around: Surroundings = {
    env,
    style,
    get t() {
      return t;
    },
    g: style.gravity ?? PLANET[env.planet]!.g,
    get scale() {
      return scale();
    },
    groundY,
    slope: (x) => Math.atan2(groundY(x + 6) - groundY(x - 6), 12),
    toScreen: (x, y) => ({ x: (x - cx) * scale() + app.vw / 2, y: (y - cy) * scale() + app.vh / 2 }),
    seen: () => ({ left: cx - app.vw / 2 / scale(), right: cx + app.vw / 2 / scale(), top: cy - app.vh / 2 / scale() }),
    particles,
    hexGlow: 0,
  };
  const troupe = createTroupe(app, around);

  return {
    env,
    species: troupe.species,
    settle({ x }) {
      cx = x;
      clampCamera();
    },
    findFriend(id) {
      const friend = troupe.cr.find((creature) => creature.id === id);
      if (!friend) return;
      cx = friend.x;
      clampCamera();
      troupe.greet(friend);
    },
    startBed() {},
    stopBed() {},
    update(seconds) {
      t += seconds;
      clampCamera();
      troupe.update(seconds);
      particles.update(seconds);
    },
    draw(surface) {
      const sky = surface.createLinearGradient(0, 0, 0, app.vh);
      style.sky.forEach((colour, index) => sky.addColorStop([0, 0.55, 1][index]!, colour));
      surface.fillStyle = sky;
      surface.fillRect(0, 0, app.vw, app.vh);
      surface.save();
      surface.translate(app.vw / 2, app.vh / 2);
      surface.scale(scale(), scale());
      surface.translate(-cx, -cy);
      const { left, right } = around.seen();
      const colours = style.ground?.colors ?? style.deck?.colors ?? [];
      colours.forEach((colour, band) => {
        surface.fillStyle = colour;
        surface.beginPath();
        surface.moveTo(left, 1000);
        for (let x = left; x <= right + 8; x += 8) surface.lineTo(x, groundY(x) + [0, 24, 62][band]!);
        surface.lineTo(right + 8, 1000);
        surface.fill();
      });
      troupe.draw(surface);
      particles.draw(surface);
      surface.restore();
    },
    tap(x, y) {
      const friend = troupe.at(x, y);
      if (friend) troupe.greet(friend);
      else app.sound.soft();
    },
    drag(dx) {
      cx -= dx / scale();
      clampCamera();
    },
    zoomBy(factor) {
      if (zoom <= 1.001 && factor < 1) {
        pinchOut -= Math.log(factor);
        if (pinchOut > 0.42) app.back();
        return;
      }
      pinchOut = 0;
      zoom = clamp(zoom * factor, 1, 2.8);
    },
    fit: () => void (zoom = 1),
  };
}
