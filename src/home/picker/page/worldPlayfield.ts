/*
 * Connects the tiles on the page with the simulated playfield and with the fingers that touch
 * them. Each frame advances the bubbles, writes their positions to the tiles and lets the skins
 * quiver. A finger holds the bubble it lands on; it then either drags it, perhaps ending in a
 * throw, or taps it to choose the world. Tiles, skins, jellies and bubbles share one index, so
 * their order must not change.
 */
import { frames } from '../../../lib/page/frames';
import { reducedMotion } from '../../../lib/page/motion';
import { away, createTouch, isWithin, tapMargin, type Finger, type Landing, type Point } from '../../../lib/page/touch';
import { advance, drag, layOut, type Bubble, type Playfield } from '../playfield';
import { jellyTransform, quiver, stillJelly } from './jelly';

interface Journey {
  leaving: () => boolean;
  leaveFor: (index: number) => void;
}

/** A finger wanders this far before the bubble goes with it. Then it has played with the bubble, even if the way led back. */
const dragBegins = 6;
/** A finger that lay there this long while others played was a resting thumb. */
const thumbRests = 500;
/** A finger that rested this long lets go without a throw. */
const restBeforeRelease = 100;

/** Sets the bubbles afloat; where the page cannot watch its size they stay on their plain grid. */
export function installWorldPlayfield(gallery: HTMLElement, tiles: HTMLElement[], { leaving, leaveFor }: Journey) {
  const touch = createTouch({ tapSlides: 0, onCancel: () => {} });
  const skins = tiles.map((tile) => tile.querySelector<HTMLElement>('.skin')!);
  const jellies = tiles.map(stillJelly);
  // Null until the gallery first has a size; touches can still choose a world then, but not drag.
  let field: Playfield | null = null;
  /** The bubble on its way with a finger. */
  let carried: { bubble: Bubble; movedAt: number } | undefined;
  let landings = 0;

  tiles.forEach((tile, index) => {
    touch.follow(tile, (start) => land(index, start));
    touch.hearClicks(tile, () => choose(index));
  });
  document.addEventListener('dragstart', (event) => event.preventDefault());
  if (!('ResizeObserver' in window)) return;

  const place = ({ bubbles, radius }: Playfield) =>
    bubbles.forEach(({ x, y }, index) => {
      tiles[index]!.style.transform = `translate3d(${(x - radius).toFixed(2)}px,${(y - radius).toFixed(2)}px,0)`;
    });

  new ResizeObserver(() => {
    const { clientWidth, clientHeight } = gallery;
    if (!clientWidth || !clientHeight) return;
    // Fingers let go first, because they hold bubbles of the old layout, which the next line
    // replaces.
    touch.letGo();
    field = layOut(tiles.length, clientWidth, clientHeight, reducedMotion());
    gallery.classList.add('world-playfield');
    gallery.style.setProperty('--bubble-diameter', `${field.radius * 2}px`);
    place(field);
  }).observe(gallery);

  frames((seconds) => {
    if (!field) return true;
    // Once a world is chosen the bubbles stand still, while their skins still settle.
    if (!leaving()) {
      advance(field, seconds);
      place(field);
    }
    if (!field.calm) quiverAll(field, seconds);
    return true;
  }).wake();

  function quiverAll({ bubbles }: Playfield, seconds: number) {
    bubbles.forEach((bubble, index) => {
      const held = carried?.bubble === bubble;
      // A finger at rest sends no moves, so the bubble keeps the speed of its last drag. After 40
      // ms that speed counts as zero and the skin can settle.
      const resting = leaving() || (held && performance.now() - carried!.movedAt > 40);
      quiver(jellies[index]!, resting ? 0 : bubble.vx, resting ? 0 : bubble.vy, held, seconds);
      const transform = jellyTransform(jellies[index]!);
      if (skins[index]!.style.transform !== transform) skins[index]!.style.transform = transform;
    });
  }

  /** What a finger does that has landed on a bubble. */
  function land(index: number, start: Landing): Finger | undefined {
    if (leaving()) return undefined;
    const tile = tiles[index]!;
    const bubble = field?.bubbles[index];
    // Measured at landing, when the bubble stops, so the lift is judged against the place that was
    // touched.
    const box = tile.getBoundingClientRect();
    const landing = (landings += 1);
    let farthest = 0;
    let from: Point | undefined;
    let movedAt = start.time;

    if (field && bubble) {
      // A held bubble is skipped by advance, so it waits under the finger.
      Object.assign(bubble, { vx: 0, vy: 0 });
      field.held = bubble;
    }

    function release(thrown: boolean) {
      tile.classList.remove('held');
      if (!bubble) return;
      // Another finger may have taken hold of a different bubble since; that hold must stay.
      if (field?.held === bubble) field.held = null;
      if (carried?.bubble === bubble) carried = undefined;
      if (!thrown) Object.assign(bubble, { vx: 0, vy: 0 });
    }

    return {
      move(to) {
        // Keeps the greatest distance, so a finger that returns to its start still counts as
        // having dragged.
        farthest = Math.max(farthest, away(start, to));
        if (!field || !bubble) return;
        if (!from) {
          if (farthest < dragBegins || !start.take()) return;
          // The bubble moves by the finger's whole way since landing: from 100, with a finger that
          // went from 50 to 58, it goes to 108.
          from = { x: bubble.x, y: bubble.y };
          tile.classList.add('held');
        }
        // Set again on each move, since a second finger may have claimed the hold in between.
        field.held = bubble;
        drag(field, from.x + to.x - start.x, from.y + to.y - start.y, (to.time - movedAt) / 1000);
        movedAt = to.time;
        carried = { bubble, movedAt };
        place(field);
      },
      lift(at) {
        // A thumb is a finger that lay longer than 500 ms and after which another one landed.
        const isThumb = landing !== landings && at.time - start.time > thumbRests;
        const tapped = farthest < dragBegins && isWithin(at, box, tapMargin) && !start.second && !isThumb;
        // A throw keeps the speed of the last drag; any other release stops the bubble.
        release(!tapped && at.time - movedAt <= restBeforeRelease);
        if (tapped) choose(index);
      },
      lose: () => release(false),
    };
  }

  // Lets go of all fingers before the farewell begins. Taps and clicks both end here, and leaveFor
  // ignores repeats.
  function choose(index: number) {
    touch.letGo();
    leaveFor(index);
  }
}
