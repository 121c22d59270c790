/*
 * Lets four blocks be dragged, dropped and stacked, and sends an owl to the top once they form a
 * single tower. Dragging writes straight into the saved blocks, dropping lifts a block out of any
 * it overlaps, and show then makes whatever is not held fall onto its support. The held block
 * supports nothing and does not fall. Since y grows downwards, higher means a smaller y.
 */
import { at, box, dot, line, path } from '../../../../pictures/shapes';
import { wClamp } from '../../wonder';
import { daisy, friend, friends, shadow, tuft, wideLand } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';

const size = 78;
const ground = 460;
const faces = [['#e9695c', '#cf5246', 'cat'], ['#f2c23f', '#dba92c', 'mouse'], ['#74b35e', '#5d9b49', 'rabbit'], ['#5fa6d6', '#4a8fc0', 'hedgehog']] as const;

const art =
  line('M-4 152Q70 184 156 148', '#a9794f', 4) + [[14, 160, '#e9695c'], [50, 167, '#f2c23f'], [86, 166, '#74b35e'], [120, 159, '#5fa6d6']].map(([x, y, colour]) => path(`M${x} ${y}l26 1l-14 26Z`, String(colour))).join('') + shadow(240, 504, 230) +
  faces.map(([light, dark, name], index) => `<g data-part="b${index + 1}">${box(-39, -39, 78, 78, 15, dark)}${box(-39, -39, 72, 72, 14, light)}${dot(0, 2, 29, '#fff6df')}${at(0, 5, friends[name], name === 'rabbit' ? 0.7 : 0.82)}</g>`).join('') +
  `<g data-part="owl">${path('M-16 6Q-44 -16 -38 12Q-26 22 -14 14ZM16 6Q44 -16 38 12Q26 22 14 14Z', '#5c98ba')}${friend('owl', 0, 0, 0.9)}</g>` + tuft(20, 492) + daisy(458, 478);

/** Four friends to pile up. Who stands on all others is visited. */
export function blocks({ scene, changed }: Room, play: Play): Picture {
  const pile = scene.blocks;
  type Block = (typeof pile)[number];
  let held: Block | undefined;
  let before = 0;
  let visited = false;
  // Falling speed of each block, keyed by the block object itself, so the objects in scene.blocks
  // must not be swapped for copies while the picture lives.
  const falls = new Map(pile.map((block) => [block, 0]));
  // Tests sideways overlap alone, centres closer than 54.6; the callers compare the heights
  // themselves.
  const isAbove = (block: Block, other: Block) => other !== block && other !== held && Math.abs(other.x - block.x) < size * 0.7;
  /** Where it comes to rest. */
  const restOf = (block: Block) => Math.min(ground, ...pile.filter((other) => isAbove(block, other) && other.y > block.y + size * 0.4).map(({ y }) => y - size));

  return {
    name: 'Building blocks', width: 480, height: 510, land: wideLand('#fbe9d2'), art,
    things: pile.map((block, index) => ({
      label: `Block ${index + 1}`, place: () => [block.x, block.y, size, size] as const,
      tap: () => play('squeak', index),
      drag(to: { x: number; y: number }, from: { x: number; y: number }) {
        held = block;
        // The movement is added to where the block already is, so from has to be the previous
        // point and not the start of the drag.
        Object.assign(block, { x: wClamp(block.x + to.x - from.x, 40, 440), y: wClamp(block.y + to.y - from.y, 140, 470) });
      },
      drop() {
        held = undefined;
        // Let go inside another one, it climbs on top.
        for (let climb = 0; climb < pile.length; climb += 1) {
          // With others at 460 and 382, a block let go at 460 first moves to 382, then meets the
          // second and ends at 304. One round per block is enough to climb the whole pile.
          const under = pile.find((other) => isAbove(block, other) && Math.abs(other.y - block.y) < size * 0.95);
          if (under) block.y = under.y - size;
        }
        changed();
      },
    })),
    show({ time, put, soft, tremble }) {
      const seconds = time - before;
      before = time;
      // Lowest first, so a support has settled before the block above it asks where to rest. The
      // copy keeps the order of pile, on which labels and notes depend.
      for (const block of [...pile].sort((one, other) => other.y - one.y)) {
        if (block === held) continue;
        const rest = restOf(block);
        const speed = falls.get(block)! + 1500 * seconds;
        const next = block.y + speed * seconds;
        // A resting block also gains a little speed in every frame, about 25 at sixty frames a
        // second; the threshold keeps it from knocking constantly.
        if (next >= rest && speed > 120) play('wood');
        falls.set(block, next < rest ? speed : 0);
        block.y = Math.min(next, rest);
      }
      const top = pile.reduce((highest, block) => (block.y < highest.y ? block : highest));
      // Three blocks below the top one put it at 226, which takes all four in one stack.
      const tower = !held && Math.abs(top.y - (ground - 3 * size)) < 2;
      // Remembering the last answer gives one cheer per tower, and another after it has been taken
      // apart and rebuilt.
      if (tower && !visited) play('cheer');
      visited = tower;
      const joy = soft('joy', Number(tower), 5);
      pile.forEach((block, index) => put(block.id, move(block.x, block.y, ` rotate(${(9 * tremble(`Block ${index + 1}`) + 2 * joy * Math.sin(9 * time + index)).toFixed(1)}) scale(${block === held ? 1.08 : 1})`)));
      // Without a tower the owl heads for x 560, beyond the picture's width of 480, and fades
      // along with joy.
      put('owl', { ...move(soft('owlX', tower ? top.x : 560, 2.4), soft('owlY', tower ? top.y - 62 : 40, 2.4) + 4 * Math.sin(5 * time)), opacity: joy.toFixed(2) });
    },
  };
}
