/** No screen shows this yet. What can be seen of the explorer worlds from Home. */
import { EXPLORER_WORLDS, type ExplorerWorldId } from '../../content/explorerWorlds';
import { at, box, dot, line, oval, path } from '../../pictures/shapes';

/**
 * Drawn around its own middle, reaching 8 units each way before scaling. Translate stands before
 * scale, so x and y are not scaled themselves: star(92, 24, 0.9) spans 84.8 to 99.2 across.
 */
const star = (x: number, y: number, size: number) => path('M0 -8Q1.4 -1.4 8 0Q1.4 1.4 0 8Q-1.4 1.4 -8 0Q-1.4 -1.4 0 -8Z', '#FFF4D0', `transform="translate(${x} ${y}) scale(${size})"`);

/**
 * A scene is a string of SVG in the 240 by 140 space of worldScene’s viewBox. SVG paints in the
 * order written, so the long curves and stars come first and the planets cover them, while the
 * ring has to follow its planet to pass in front.
 */
const space =
  line('M-6 98Q92 14 246 34M-6 128Q120 46 246 74', '#5D5F94', 2) + star(92, 24, 0.9) + star(118, 106, 0.7) + star(24, 20, 0.6) + star(222, 122, 0.8) + star(74, 124, 0.5) +
  dot(42, 72, 29, '#EDB845') + dot(38, 67, 20, '#FBE2A5') +
  dot(162, 76, 37, '#4C9FB2') + path('M132 60Q142 44 160 44Q172 52 160 62Q146 74 130 70ZM168 82Q188 72 196 86Q190 104 174 108Q160 98 168 82Z', '#CFE5B5') +
  line('M118 96Q104 112 126 108Q176 98 210 62Q222 46 202 52', '#E9D9F6', 6) +
  at(206, 24, box(-22, -6, 14, 12, 2, '#8FB7E3') + box(8, -6, 14, 12, 2, '#8FB7E3') + box(-8, -8, 16, 16, 5, '#F3EEF9') + line('M0 -8V-15', '#F3EEF9', 2.4) + dot(0, -16, 2.4, '#F08C70'), 1, -14);

/**
 * Twelve turns of 30 degrees, 0 to 330, close the circle; another count needs another step.
 */
const teeth = Array.from({ length: 12 }, (_, index) => index * 30);
/**
 * All sizes are shares of r. A tooth runs from 1.12 r inward to 0.75 r and the disc reaches 0.87
 * r, so the disc hides the tooth’s foot and no gap shows. For r = 31 the teeth reach about 34.7
 * and the disc 27.
 */
const gear = (x: number, y: number, r: number, colour: string) =>
  at(
    x,
    y,
    teeth.map((turn) => `<rect x="${-0.14 * r}" y="${-1.12 * r}" width="${0.28 * r}" height="${0.37 * r}" rx="${0.06 * r}" fill="${colour}" transform="rotate(${turn})"/>`).join('') +
      dot(0, 0, 0.87 * r, colour) + dot(0, 0, 0.45 * r, '#FFF4D9') + dot(0, 0, 0.13 * r, '#886B43'),
  );
/**
 * The two gears stand 52 apart across, the sum of their radii 31 and 21, so their teeth meet.
 * Moving or resizing one means adjusting the other.
 */
const mechanical =
  box(22, 118, 196, 9, 4, '#A7875A') + box(74, 66, 8, 54, 3, '#BE9C6B') + box(190, 34, 8, 86, 3, '#BE9C6B') + box(66, 24, 146, 9, 4, '#A7875A') +
  line('M130 70L168 52L190 62', '#886B43', 5) + dot(168, 52, 5, '#FFF4D9') + dot(194, 64, 10, '#5E6A9B') + gear(78, 69, 31, '#CD7654') + gear(130, 70, 21, '#498F97') +
  line('M160 32V84', '#886B43', 2.4) + box(147, 84, 26, 22, 5, '#E0705C') + box(147, 84, 26, 7, 4, '#F0A08C');

/**
 * Goes first in both jungle and journey, since whatever follows paints over it. The lower corners
 * bend between y 125 and x 225, in step with the radius of 15 on worldScene’s ground, so the hills
 * stay within its round corners.
 */
const hills = dot(200, 32, 17, '#F3D991') + path('M0 84Q62 50 128 76T240 62V125Q240 140 225 140H15Q0 140 0 125Z', '#B6CCA0') + path('M0 106Q82 78 150 98T240 92V125Q240 140 225 140H15Q0 140 0 125Z', '#94B591');
const jungle =
  hills + path('M150 140Q128 118 156 106T150 84L164 82Q186 100 172 112T186 140Z', '#8CC5DB') +
  box(46, 58, 11, 56, 4, '#8A6242') + dot(38, 48, 25, '#4F8A5C') + dot(64, 42, 27, '#639F6A') +
  at(108, 104, oval(0, 8, 17, 12, '#E29A4F') + dot(-8, -13, 5, '#E29A4F') + dot(8, -13, 5, '#E29A4F') + dot(0, -5, 13, '#EFAE63') + dot(-5, -6, 1.9, '#2E2A3B') + dot(5, -6, 1.9, '#2E2A3B') + oval(0, 0, 3, 2, '#7A4E30')) +
  at(206, 74, path('M-13 0Q-2 -13 11 -5L18 -4L11 0Q4 12 -13 6L-22 9Z', '#E0705C') + path('M-8 0Q2 -4 5 3Q-4 9 -8 0Z', '#B94E44') + dot(8, -4, 1.6, '#2E2A3B'));
const house = (x: number, y: number, wall: string) => at(x, y, box(-13, -16, 26, 18, 2, wall) + path('M-18 -14L0 -30L18 -14Z', '#C9674A') + box(-4, -10, 8, 12, 2, '#8A5A36'));
/**
 * Petals at 0, 120 and 240 degrees leave no remainder and take the second colour; those at 60, 180
 * and 300 take the first. Each mapped list is joined with an empty string, or commas would end up
 * in the SVG.
 */
const journey =
  hills + path('M92 140Q112 116 146 118T214 96L228 102Q196 122 158 126T122 140Z', '#8CC5DB') +
  box(27, 62, 9, 48, 4, '#8A6242') + dot(32, 50, 25, '#639F6A') + [[22, 44], [40, 40], [34, 58]].map(([x, y]) => dot(x!, y!, 4.4, '#E0705C')).join('') +
  line('M76 112V88', '#5B8A55', 4) + at(76, 80, [0, 60, 120, 180, 240, 300].map((turn) => at(0, 0, oval(0, -10, 5, 8, turn % 120 ? '#F6C35B' : '#EF9A7C'), 1, turn)).join('') + dot(0, 0, 5, '#FFF4D9')) +
  house(114, 96, '#FFF1DC') + house(142, 90, '#F8DCC0') + at(184, 104, path('M-16 0H16Q10 11 0 11T-16 0Z', '#A6643C') + path('M-1 -3V-27Q15 -17 15 -3Z', '#FFFDF8') + path('M-4 -3V-21Q-14 -13 -14 -3Z', '#EE8C66')) +
  at(212, 82, path('M-8 4L-4 -28H4L8 4Z', '#FFF1DC') + [20, 110, 200, 290].map((turn) => at(0, -26, box(-2.6, -21, 5.2, 20, 2, '#8D70CB'), 1, turn)).join('') + dot(0, -26, 3.4, '#5B4494'));

/**
 * The type asks for a scene for each world but 'duradovu', so a new world id fails to compile
 * until it is drawn here.
 */
const scenes: Readonly<Record<Exclude<ExplorerWorldId, 'duradovu'>, string>> = { space, mechanical, jungle, journey };

/**
 * Space brings its own dark ground; the others take their colour from EXPLORER_WORLDS, which must
 * list them, as the lookup is not checked. The ground is painted before the scene, or it would
 * cover it.
 */
export function worldScene(world: keyof typeof scenes) {
  const ground = world === 'space' ? '#272946' : EXPLORER_WORLDS.find(({ id }) => id === world)!.color;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 140">${box(0, 0, 240, 140, 15, ground)}${scenes[world]}</svg>`;
}
