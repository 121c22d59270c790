/*
 * Simulates a tub that a pump fills and that a cup and a sponge can empty, with a boat afloat and
 * a flower to water. Dragging a toy moves it and lets dip take water up; a tap, or letting go over
 * the flower, lets pour give it away. Both change scene.water, which runs from 0 to 1, and show
 * turns that into a surface, floating toys and a standing or drooping flower. What the sponge
 * holds and how fresh the flower is live in local variables, not in the scene.
 */
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { wClamp } from '../../wonder';
import { friend, shadow, wideLand } from '../drawings';
import { move, type Picture } from '../picture';
import type { Room } from '../room';
import type { Play } from '../sounds';

const tub = { left: 164, right: 444, top: 268, bottom: 456 };
const ground = 462;
const flower = { x: 40, y: 392 };
const spout = 318;
/**
 * Water 0 lies at y 444 and water 1 at 294, still below the rim at 268.
 */
const surfaceAt = (water: number) => tub.bottom - 12 - 150 * water;
/**
 * Left open at the top for the drawn outline; the fill and the clip path add a Z to close it.
 */
const glass = `M${tub.left} ${tub.top}V${tub.bottom - 30}Q${tub.left} ${tub.bottom} ${tub.left + 30} ${tub.bottom}H${tub.right - 30}Q${tub.right} ${tub.bottom} ${tub.right} ${tub.bottom - 30}V${tub.top}`;

/**
 * Painting order makes the depth: the back water comes first, then the toys, then the half
 * transparent front water, so whatever is immersed shows through it. The two water shapes are
 * clipped to the glass, because the waves are wider than the tub.
 */
const art =
  // The pump.
  box(236, 150, 26, 130, 10, '#5fa6a0') + box(250, 150, 12, 130, 6, '#4f918c') + path('M246 172H302Q328 172 328 198V212H308V198Q308 194 302 194H246Z', '#5fa6a0') + `<g data-part="lever">${line('M0 0L-62 18', '#e9695c', 12)}${dot(-62, 18, 11, '#f39286')}${dot(0, 0, 10, '#c9503f')}</g>` +
  shadow(304, 468, 160) + path(`${glass}Z`, '#f1fafa', 'opacity="0.45"') + `<clipPath id="inside"><path d="${glass}Z"/></clipPath>` +
  '<path data-part="jet" stroke="#78bccf" stroke-width="15" stroke-linecap="round" opacity="0"/><path data-part="jetlight" stroke="#d3eef2" stroke-width="4" stroke-linecap="round" opacity="0"/>' +
  '<g clip-path="url(#inside)"><path data-part="back" fill="#8fcbd9"/></g>' + `<g data-part="flower">${line('M0 0V-54', '#6d9c4c', 7)}${path('M0 -16Q22 -34 36 -20Q22 -4 0 -10ZM0 -24Q-22 -40 -34 -26Q-20 -10 0 -18Z', '#82b65e')}${[0, 60, 120, 180, 240, 300].map((turn) => oval(0, -78, 11, 17, '#ec7f9a', `transform="rotate(${turn} 0 -60)"`)).join('')}${dot(0, -60, 13, '#f7d774')}</g>` +
  shadow(flower.x, 462, 40) + at(flower.x - 62, 0, path('M34 396H90L82 456Q80 462 74 462H50Q44 462 42 456Z', '#d9785c') + box(28, 388, 68, 17, 7, '#e9906f')) +
  ['boat', 'sponge', 'cup'].map((name) => `<g data-part="${name}">${toy(name)}</g>`).join('') +
  '<g clip-path="url(#inside)"><path data-part="front" fill="#5fb0c9" opacity="0.5"/></g>' +
  line(`M${tub.left + 14} ${tub.top + 26}V${tub.bottom - 56}M${tub.left + 14} ${tub.bottom - 42}V${tub.bottom - 36}`, '#ffffff', 7, 'opacity="0.8"') + line(glass, '#9fc4cf', 6) + box(tub.left - 9, tub.top - 7, 18, 14, 7, '#b9d8df') + box(tub.right - 9, tub.top - 7, 18, 14, 7, '#b9d8df') + box(tub.left + 14, tub.bottom - 3, tub.right - tub.left - 28, 14, 7, '#c98f5e');

/**
 * Has to stay a function declaration, since art calls it further up while the module is still
 * loading. Any name other than boat or sponge draws the cup.
 */
function toy(name: string) {
  if (name === 'boat') return line('M0 8V-46', '#a9794f', 5) + path('M4 -46Q42 -28 40 -4H4Z', '#fff6df') + path('M-4 -38Q-30 -22 -30 -4H-4Z', '#f39286') + path('M-48 4H48Q42 32 22 34H-22Q-42 32 -48 4Z', '#e9695c') + path('M20 4H48Q42 32 22 34H4Q20 26 20 4Z', '#cf5246') + friend('mouse', -14, -6, 0.42);
  if (name === 'sponge') return box(-38, -24, 76, 48, 16, '#e5b63b') + box(-38, -24, 70, 42, 15, '#f5cf62') + [[-20, -8, 5], [4, -12, 6], [20, 4, 5], [-6, 6, 4], [-24, 10, 3]].map(([x, y, r]) => dot(x!, y!, r!, '#dba92c')).join('');
  return path('M32 -14Q54 -16 50 4Q46 18 28 16', 'none', 'stroke="#4a8fc0" stroke-width="8"') + path('M-34 -30H34L26 30Q24 36 16 36H-16Q-24 36 -26 30Z', '#5fa6d6') + '<path data-part="filled" fill="#c3e6ec"/>' + path('M14 -30H34L26 30Q24 36 16 36H4Q14 6 14 -30Z', '#4a8fc0', 'opacity="0.6"') + oval(0, -30, 34, 6, '#8dc3e6');
}

/** A tub to fill, a boat that rises with the water, a cup and a sponge to carry it away. */
export function water({ scene, changed }: Room, play: Play): Picture {
  // Taken by position, and the cast checks nothing, so the saved toys must be in the order cup,
  // boat, sponge.
  const [cup, boat, sponge] = scene.toys as [Toy, Toy, Toy];
  type Toy = (typeof scene.toys)[number];
  let held: Toy | undefined;
  // Either 0 or 1, like scene.cup.
  let soaked = 0;
  // Set to 1 by pouring over the flower and run down in show.
  let watered = 0;
  let before = 0;
  const isOverTub = ({ x }: Toy) => x > tub.left + 20 && x < tub.right - 20;
  const isOverFlower = ({ x, y }: Toy) => x < flower.x + 58 && y < flower.y;
  // A toy counts as wet from 14 above the surface downwards: with water at 0.5 the surface is at
  // 369, so its centre must be below 355. A nearly empty tub wets nothing.
  const isWet = (toy: Toy) => isOverTub(toy) && scene.water > 0.05 && toy.y > surfaceAt(scene.water) - 14;

  function dip(toy: Toy) {
    // A drag calls this again and again; once the cup is full the condition fails, so one dip
    // takes water once. The sponge below is guarded the same way.
    if (toy === cup && !scene.cup && isWet(cup)) {
      Object.assign(scene, { cup: 1, water: Math.max(0, scene.water - 0.14) });
      play('splash');
    }
    if (toy === sponge && !soaked && isWet(sponge)) {
      soaked = 1;
      scene.water = Math.max(0, scene.water - 0.06);
      play('drip');
    }
  }

  /** Into the pot, back into the tub or on the grass. */
  function pour(toy: Toy) {
    const amount = toy === cup ? scene.cup : soaked;
    // An empty cup or a dry sponge just squeaks, and nothing is marked as changed.
    if (!amount) return play('squeak');
    play('rain');
    if (isOverFlower(toy)) watered = 1;
    else if (isOverTub(toy)) scene.water = Math.min(1, scene.water + (toy === cup ? 0.14 : 0.06));
    if (toy === cup) scene.cup = 0;
    else soaked = 0;
    changed();
  }

  const carried = (toy: Toy, label: string, tap: () => void) => ({
    label, tap, place: () => [toy.x, toy.y, 92, 82] as const,
    drag(to: { x: number; y: number }, from: { x: number; y: number }) {
      // While held, a toy is left out of the settling in show, which would otherwise pull it away
      // from the finger.
      held = toy;
      Object.assign(toy, { x: wClamp(toy.x + to.x - from.x, 40, 440), y: wClamp(toy.y + to.y - from.y, 140, 470) });
      // Comes after the move, so the test for water uses the new place.
      dip(toy);
    },
    drop() {
      held = undefined;
      // Held over the flower, it need not be asked twice.
      if (toy !== boat && isOverFlower(toy) && (toy === cup ? scene.cup : soaked)) pour(toy);
      // Needed even when nothing was poured, since the toy's place has changed.
      changed();
    },
  });

  return {
    name: 'Water play', width: 480, height: 500, land: wideLand('#d6edf1'), art,
    things: [
      {
        label: 'Pump', place: [232, 190, 136, 96],
        tap() {
          scene.gate = !scene.gate;
          play(scene.gate ? 'splash' : 'switch');
          changed();
        },
      },
      carried(boat, 'Boat', () => play('bell', 1)),
      carried(sponge, 'Sponge', () => pour(sponge)),
      carried(cup, 'Cup', () => pour(cup)),
    ],
    show({ time, put, soft, tremble }) {
      const seconds = time - before;
      before = time;
      if (scene.gate) {
        // From empty to full takes about seven seconds of pumping.
        scene.water = Math.min(1, scene.water + 0.14 * seconds);
        // A full tub needs no more.
        if (scene.water === 1) {
          // Math.min yields exactly 1, so the comparison is reliable. Closing the gate here makes
          // the bell ring once and not in every frame; pumping into a full tub closes it again in
          // the next frame.
          scene.gate = false;
          play('bell', 4);
          changed();
        }
      }
      // One watering lasts 12.5 seconds.
      watered = Math.max(0, watered - 0.08 * seconds);
      // The drawn surface follows the eased amount, while dipping is judged by the real one.
      const level = surfaceAt(soft('water', scene.water, 5));
      // Six curves of width 50 run from x 150 to 450 and so cover the tub from 164 to 444. Their
      // ends stay at the level and just the control points sway; the phase sets the front water
      // apart from the back.
      const wave = (phase: number) => `M150 ${level}` + [1, 2, 3, 4, 5, 6].map((step) => `Q${126 + 50 * step} ${(level + 5 * Math.sin(2 * time + step * 2 + phase)).toFixed(1)} ${150 + 50 * step} ${level.toFixed(1)}`).join('') + 'V480H150Z';
      put('back', { d: wave(0) });
      put('front', { d: wave(1.5) });
      const running = soft('gate', Number(scene.gate), 10);
      put('lever', move(248, 164, ` rotate(${(26 * running - 10 * tremble('Pump')).toFixed(1)})`));
      for (const part of ['jet', 'jetlight']) put(part, { opacity: running.toFixed(2), d: `M${part === 'jet' ? spout : spout - 3} 214V${(level + 10).toFixed()}` });
      for (const toy of scene.toys) {
        // Distance from the surface to the toy's centre, where positive means deeper: a full cup
        // hangs at 18, an empty one at 4, and the boat rides 14 above.
        const floats = { cup: scene.cup ? 18 : 4, boat: -14, sponge: soaked ? 14 : 0 }[toy.id];
        // In the tub a toy sinks no lower than 416, so in shallow water it stands on the bottom.
        // Outside, the numbers lift its centre off the ground, the cup to 426.
        const rests = isOverTub(toy) ? Math.min(level + floats, tub.bottom - 40) : ground - { cup: 36, boat: 34, sponge: 24 }[toy.id];
        // Covers a share of the remaining way that depends on the time passed, so the pace is the
        // same at any frame rate: about 95 percent after half a second.
        if (toy !== held) toy.y += (rests - toy.y) * (1 - Math.exp(-6 * seconds));
        const rocks = isOverTub(toy) && toy !== held ? 4 * Math.sin(1.7 * time + toy.x) : 0;
        put(toy.id, move(toy.x, toy.y + rocks / 2, ` rotate(${(rocks + 14 * tremble({ cup: 'Cup', boat: 'Boat', sponge: 'Sponge' }[toy.id])).toFixed(1)})`));
      }
      const full = soft('cup', scene.cup, 8);
      // The top edge widens as it rises, from 26 either side at y 28 to 32 at y -24, so the water
      // follows the cup's slanted walls.
      put('filled', { d: `M${-26 - 6 * full} ${28 - 52 * full}H${26 + 6 * full}L26 30H-26Z`, opacity: (0.8 * full).toFixed(2) });
      // The target stays at 1 as long as any freshness is left, so the flower does not wilt
      // gradually over the 12.5 seconds but droops when they are over, leaning 24 degrees and
      // shrinking from 1.1 to 0.72.
      const grown = soft('watered', watered > 0 ? 1 : 0, 3);
      put('flower', move(flower.x, flower.y + 4, ` rotate(${(24 * (1 - grown) + 4 * Math.sin(1.4 * time)).toFixed(1)}) scale(${(0.72 + 0.38 * grown).toFixed(3)})`));
    },
  };
}
