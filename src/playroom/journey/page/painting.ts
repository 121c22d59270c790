/** The picture of the garden, frame by frame: still rooms behind, and before them all that moves. */
import { print, type Print } from '../../../lib/page/images';
import { reducedMotion } from '../../../lib/page/motion';
import type { Surface } from '../../../lib/page/pathArt';
import { b, ball, c } from '../drawings/art';
import { createRoom, type Room } from '../drawings/room';
import { drawBee, drawChimes, drawFall, drawLawn, drawParticles, drawPondDepth, drawPondFront, drawRails, drawRain } from '../drawings/scenery';
import { partsSprite, sharpenSprites } from '../drawings/sprites';
import { drawStanding } from '../drawings/standing';
import { themeOf, type Theme } from '../drawings/themes';
import { drawThing } from '../drawings/thing';
import { drawToy } from '../drawings/toys';
import { drawVisitors } from '../drawings/visitors';
import { JHEIGHT, JWIDTH, type JourneyChunk } from '../rules/chunk';
import { chunks, isRoomIn, seen, view, type Range } from './journey';

/**
 * The state of one room's still picture. As long as finished is missing, room.image is shown as
 * far as it has been painted; afterwards finished takes its place, and the room may already have
 * been freed. The theme is kept here so that the moving things drawn later match the background.
 */
interface Painted {
  room: Room;
  finished?: Print;
  theme: Theme;
}

/** A picture behind everything may be softer than what children hold. */
const softer = 0.75;
/** It is painted when it comes so near, and given back a little farther off. */
const near = 170;
/**
 * The gap between 170 and 420 keeps a room at the border from being painted and given back in turn
 * when the view sways a little.
 */
const far = 420;

export function createPainting(surface: Surface) {
  const rooms = new Map<string, Painted>();
  // New strokes are pushed at the end, so the oldest stands first; drawStrokes relies on that.
  // Their x and y count across the whole garden, not from a room's edge.
  const strokes: { x: number; y: number; colour: string; born: number }[] = [];

  // Gives back both pictures of a room: the one it was painted on and, where print answered with
  // an ImageBitmap, that one too, since a bitmap holds its memory until it is closed or collected.
  // An unknown key does nothing.
  function forget(key: string) {
    const painted = rooms.get(key);
    if (!painted) return;
    rooms.delete(key);
    painted.room.free();
    const image = painted.finished?.image;
    if (image && 'close' in image) (image as ImageBitmap).close();
  }

  /** At most one step of painting a frame, unless the child already sees the room. */
  function prepare() {
    const [close, away, now] = [seen(near), seen(far), seen()];
    let worked = false;
    for (const [key, chunk] of chunks) {
      if (!isRoomIn(chunk, close)) continue;
      let painted = rooms.get(key);
      if (!painted) {
        // A room still out of sight can wait for a later frame. One in sight must get its entry
        // now, because draw leaves out rooms without one.
        if (worked && !isRoomIn(chunk, now)) continue;
        const theme = themeOf(Math.round(chunk.x / JWIDTH), Math.round(chunk.y / JHEIGHT));
        rooms.set(key, (painted = { room: createRoom(chunk, view.scale * view.dpr * softer), theme }));
        worked = true;
      }
      const isSeen = isRoomIn(chunk, now);
      // A seen room is painted to its end within this frame. An unseen one gets a single step, and
      // none in the frame that created it, because worked is already true by then.
      while (!painted.finished && (isSeen || !worked)) {
        worked = true;
        if (!painted.room.paint()) painted.finished = print(painted.room.image);
      }
    }
    // Rooms are given back when they are beyond the far range, and also when their chunk has left
    // the garden's map.
    for (const [key, { room, finished }] of [...rooms]) {
      const chunk = chunks.get(key);
      if (!chunk || !isRoomIn(chunk, away)) forget(key);
      // The finished picture is a copy of its own.
      else if (finished && finished.image !== room.image && room.image.width) room.free();
    }
  }

  function drawBodies(chunk: JourneyChunk, theme: Theme, time: number, sight: Range) {
    for (const body of chunk.bodies) {
      const reach = body.r + 70;
      const x = chunk.x + body.x;
      // body.x counts from the room's left edge, so chunk.x is added before comparing; body.y is
      // already a height in the whole garden. With r 30 the reach is 100.
      if (x < sight.left - reach || x > sight.right + reach || body.y < sight.top - 250 || body.y > sight.bottom + reach) continue;
      surface.save();
      surface.translate(body.x, body.y);
      if (body.held) surface.scale(1.08, 1.08);
      if (body.catalogState) drawThing(surface, chunk, body, time, theme);
      else drawToy(surface, body, time);
      surface.restore();
    }
  }

  function drawStrokes(time: number) {
    while (strokes.length && (time - strokes[0]!.born > 25 || strokes.length > 260)) strokes.shift();
    for (const { x, y, colour, born } of strokes) {
      // Full strength holds until an age of 20.75, then it fades: at age 24 the result is 1 / 5 =
      // 0.2.
      surface.globalAlpha = Math.min(0.85, (25 - time + born) / 5);
      surface.fillStyle = colour;
      surface.beginPath();
      // An angle of 7 is more than a whole turn, so the circle closes.
      surface.arc(x, y, 9, 0, 7);
      surface.fill();
    }
    surface.globalAlpha = 1;
  }

  return {
    /** A line stays for a while where a brush went. */
    stroke: (x: number, y: number, colour: string, born: number) => void strokes.push({ x, y, colour, born }),
    resize() {
      // Rooms were painted for the old scale, so all are dropped and the next draw starts them
      // afresh.
      for (const key of [...rooms.keys()]) forget(key);
      sharpenSprites(Math.min(2.6, view.scale * view.dpr));
    },
    draw(time: number, squeezeOf: (id: string) => number) {
      prepare();
      const { dpr, scale, pad, cameraX, offset } = view;
      const zoom = dpr * scale;
      const sight = seen();
      const shown = [...chunks].filter(([key, chunk]) => isRoomIn(chunk, sight) && rooms.has(key));
      // Sets the whole transform instead of adding to it, so rooms do not pile up their shifts.
      // With dpr 2, scale 1, pad 10, chunk.x 720 and cameraX 700 the room begins at 20 + 40 = 60
      // pixels.
      const enter = (chunk: JourneyChunk) => surface.setTransform(zoom, 0, 0, zoom, dpr * pad + (chunk.x - cameraX) * zoom, -offset * zoom);
      // All backgrounds come before anything that moves; otherwise a neighbour's picture would
      // cover what reaches over the seam.
      for (const [key, chunk] of shown) {
        const { finished, room } = rooms.get(key)!;
        enter(chunk);
        // Half a unit over the seam.
        surface.drawImage((finished ?? room).image, 0, chunk.y, JWIDTH + 0.6, JHEIGHT + 0.6);
      }
      surface.setTransform(zoom, 0, 0, zoom, dpr * pad - cameraX * zoom, -offset * zoom);
      drawStrokes(time);
      for (const [key, chunk] of shown) {
        const { theme } = rooms.get(key)!;
        enter(chunk);
        drawFall(surface, chunk, time);
        drawPondDepth(surface, chunk, time);
        for (const control of chunk.controls) {
          const x = chunk.x + control.x;
          if (x > sight.left - 420 && x < sight.right + 420 && control.y > sight.top - 320 && control.y < sight.bottom + 240) {
            drawStanding(surface, chunk, control, time, squeezeOf(control.id));
          }
        }
        drawRails(surface, chunk);
        drawChimes(surface, chunk);
        drawLawn(surface, chunk, time, theme);
        // Bodies go between the pond's depth and its front, so that the front can cover what is in
        // the water.
        drawBodies(chunk, theme, time, sight);
        drawPondFront(surface, chunk, time, theme);
        drawRain(surface, chunk, time);
        drawBee(surface, chunk, time);
        if (!reducedMotion()) drawVisitors(surface, chunk, time, theme);
        drawParticles(surface, chunk);
        if (chunk.fullPulse > 0.03) {
          surface.save();
          surface.globalAlpha = Math.min(1, chunk.fullPulse);
          // Stays 90 below the room's top, or 70 below the upper edge of the view once that is
          // lower.
          surface.translate(360, Math.max(chunk.y + 90, sight.top + 70));
          partsSprite(surface, 'full', [...ball(-22, -6, 14, c.red), ...ball(4, -10, 14, c.sun), ...ball(28, -6, 14, c.blue), b(c.bark, -44, 4, 92, 16, 7)], 50);
          surface.restore();
        }
      }
    },
  };
}
