/*
 * Draws the swimming animals of the reef and defines how they move. `fish` stacks the parts of one
 * animal around fixed joints, and the exported drawings wrap the result in a named motion, often
 * with `turnsRound` in between so that the travel is applied outside the turning. The functions in
 * `fishMotions` answer to those names: they take the progress `u`, sometimes the stops `from` and
 * `to`, and the numbers given to `moving`, and return a transform. Scenery such as bubbles,
 * anemones and the water line stays outside the wrapper and therefore does not travel.
 */
import { beats, between, round, routeProgress, smooth, wave } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { flap, moving, swing, turnsRound } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, ovalOutline, path, sheet } from '../../rig/paper';
import { bubbles, eye, seeds } from '../../rig/pieces';
import { waterLine } from '../water';

interface Fish {
  /** Tail beats of an action; whales and dolphins swing theirs up and down. */
  beats?: number;
  tail: string;
  body: string;
  fin: string;
  gill?: string;
  eye: string;
}

/**
 * The joints are the same for all animals: tail at (33, 70), gill at (80, 71), fin at (61, 74), so
 * a new shape must be drawn to meet them. Without a beat count, or with 0, the tail gets a plain
 * swing instead of the `fish-tail` motion. The renamed `tailBeats` and `look` keep the imported
 * `beats` and `eye` from being shadowed. The tail is painted before the body, which hides its
 * root.
 */
const fish = ({ beats: tailBeats, tail, body, fin, gill, eye: look }: Fish) =>
  (tailBeats ? moving('fish-tail', [33, 70, tailBeats], tail) : swing([33, 70], 24, 2, tail)) + body + (gill ? moving('gill', [80, 71], gill) : '') + flap([61, 74], 0.48, 2, fin) + look;

/** It lives between anemones, whose arms sway as it passes. */
const anemone = (x: number, colour: string, tips: string) =>
  [-2, -1, 0, 1, 2]
    .map((arm) => {
      // Outer arms spread wider and end lower. For x 24, the middle tip is at (24, 92) and the
      // leftmost at (12.8, 96.8).
      const [tip, top] = [x + arm * 5.6, 92 + Math.abs(arm) * 2.4];
      // Minus one modulo 2 is -1, which still counts as true, so both odd arms swing against the
      // three even ones. Adding 2 to `arm` keeps the last argument from going below 0.
      return swing([x, 108], arm % 2 ? 9 : -9, 2, line(`M${x + arm * 2} 108Q${x + arm * 2} 100 ${tip} ${top}`, colour, 4) + dot(tip, top, 2.2, tips), round(0.05 * (arm + 2)));
    })
    .join('');

export const clownfish = () =>
  anemone(24, P.lilac, P.rose) + anemone(100, P.mint, P.mango) +
  bubbles(106, 54) +
  moving(
    'clown-dart',
    [59, 70],
    turnsRound(
      fish({
        beats: 4.3,
        tail: sheet('M38 70Q26 60 14 56Q10 70 14 84Q28 82 38 72Z', P.coral, 0.6) + line('M17 59Q14 70 17 81', P.ink, 2.2),
        body:
          path('M46 54Q56 40 74 50L70 58ZM50 86Q58 98 70 90L68 82Z', P.coral) +
          sheet('M32 70Q42 48 66 48Q92 50 100 68Q96 88 68 92Q44 92 32 70Z', P.coral) +
          path('M76 49Q84 60 78 91Q72 92 68 92Q74 70 68 48Z', P.cream) + path('M50 51Q54 70 50 89Q46 86 43 83Q46 70 43 57Q46 53 50 51Z', P.cream) + line('M76.4 49.4Q84 62 78.4 90.4M67.6 48.4Q74 70 67.6 91.6M50 51.4Q54 70 50 88.6M43 57Q46 70 43 83', P.ink, 1.7),
        fin: sheet('M62 74Q54 78 52 88Q62 90 68 80Z', P.gold, 0.5) + line('M53 87Q60 89 66 82', P.ink, 1.5),
        eye: eye(90, 64, 2.9) + line('M96 74Q93 77 89 76', P.brown, 1.5),
      }),
    ),
  );

export const angelfish = () =>
  bubbles(104, 46) +
  moving(
    'angel-bank',
    [64, 68],
    turnsRound(
      fish({
        beats: 3.3,
        tail: sheet('M38 70Q26 58 18 56Q20 70 18 84Q28 82 38 70Z', P.mango, 0.6),
        body:
          sheet('M50 54Q52 30 40 14Q62 22 76 48ZM50 86Q52 108 42 118Q64 112 76 92Z', P.gold, 0.6) +
          sheet('M34 70Q44 46 68 44Q90 50 99 70Q90 92 68 96Q44 94 34 70Z', P.mango) + path('M58 45.6Q66 70 58 94.6L51 92Q58 70 51 48Z', P.teal) + path('M78 47.6Q84 70 78 92.6L72 95Q77 70 72 45Z', P.earth),
        gill: line('M82 60Q86 71 82 82', P.gold, 2.2),
        fin: sheet('M62 74Q52 80 48 94Q62 92 68 82Z', P.coral, 0.5),
        eye: eye(90, 65, 2.9) + line('M98 72Q95 75 92 74', P.brown, 1.4),
      }),
    ),
  );

export const shark = () =>
  moving(
    'shark-cruise',
    [66, 67],
    turnsRound(
      fish({
        beats: 2.6,
        tail: sheet('M34 70Q20 58 12 40Q4 56 14 70Q8 80 8 92Q24 86 36 74Z', P.shade, 0.6),
        body:
          path('M52 56Q56 38 72 34Q68 48 76 58Z', '#36505b') +
          sheet('M28 70Q46 52 74 54Q100 56 118 68Q112 80 96 84Q62 92 40 80Q32 76 28 70Z', P.shade) + path('M40 79Q70 78 116 70Q110 81 96 84Q62 92 40 79Z', P.paleBlue) + line('M82 64Q80 70 82 76M87 64Q85 70 87 76M92 64Q90 70 92 75.6', '#36505b', 1.7),
        fin: sheet('M60 76Q50 86 44 100Q62 96 74 80Z', '#36505b', 0.6),
        eye: eye(101, 65, 3) + line('M108 76Q102 79.6 96 78.6', '#36505b', 1.7),
      }),
    ),
  );

/**
 * No beat count is given, so the tail takes the swing branch of `fish`. The water line is added
 * after and outside the leap, so it stays level and covers the animal where they overlap.
 */
export const dolphin = () =>
  moving(
    'leap',
    [59, 80],
    turnsRound(
      fish({
        tail: sheet('M38 72Q26 70 18 58Q12 50 5 51Q6 62 13 70Q6 76 5 87Q16 88 23 80Q30 78 38 80Z', P.metal, 0.6),
        body:
          path('M54 56Q54 40 42 32Q62 31 74 52Z', '#8fb0b4') +
          sheet('M27 74Q40 51 68 48Q89 47 97 60Q102 65 113 65.4Q118 68 114.6 72Q108 76 98 76Q85 88 61 88Q40 86 27 74Z', P.metal) + path('M44 83Q72 84 92 72Q104 74 114.6 72Q108 76 98 76Q85 88 61 88Q50 87 44 83Z', P.white) + path('M44 63Q56 52 74 52Q58 56 50 67Z', '#c6dcdc'),
        fin: sheet('M62 76Q56 86 46 94Q62 96 74 82Z', '#8fb0b4', 0.6),
        eye: eye(87, 62, 3.1) + dot(85, 69, 2.3, P.rose) + line('M114 69.6Q102 73.6 93 70.4Q91 69.4 90.6 67.6', P.shade, 1.6),
      }),
    ),
  ) + waterLine(82, 34);

/**
 * The spout sits inside `whale-rise` and so rides along with the body, while its own motion
 * stretches it from its foot at (71, 47). The rise is purely vertical apart from a tilt, so there
 * is no `turnsRound`.
 */
export const whale = () =>
  moving(
    'whale-rise',
    [63, 76],
    moving('spout', [71, 47], line('M71 47L71 28M71 30Q60 16 52 26M71 30Q82 16 90 26M71 30Q70 18 66 14', P.sky, 3.6)) +
      fish({
        tail: sheet('M32 72Q20 62 16 44Q6 44 4 56Q12 66 20 78Q28 80 36 78Z', P.blue, 0.7),
        body:
          sheet('M24 76Q30 50 70 47Q110 50 116 76Q112 94 84 97Q44 100 24 76Z', P.blue) + path('M48 92Q80 84 115.6 79Q111 94 84 97Q62 98 48 92Z', P.sky) + line('M58 92Q86 87 112 83M66 95.6Q90 92 108 88', P.blue, 1.4) + path('M40 62Q56 50 78 51Q58 54 46 66Z', '#5b8cb6'),
        fin: sheet('M62 80Q54 88 46 92Q62 95 76 85Z', '#356089', 0.6),
        eye: eye(98, 71, 2.8) + line('M113 79Q106 81.6 100 80', '#2d5275', 1.8),
      }),
  ) + waterLine(86);

/**
 * Rows hold x, y and angle. A spine points up at angle 0, so those along the belly need about 180:
 * 218 points down and to the left.
 */
const spines = [[40, 56, -40], [49, 48, -22], [59, 45, -6], [70, 46, 10], [80, 51, 28], [42, 86, 218], [52, 93, 200], [63, 95, 184], [74, 92, 166]] as const;

/**
 * The spines are turned about their own origin before being put in place, and come before the body
 * so that it covers their bases. They lie inside `puff-body` and grow with it.
 */
export const puffer = () =>
  moving(
    'puff-body',
    [61, 70],
    fish({
      beats: 3.3,
      tail: sheet('M34 70Q24 60 15 60Q18 70 15 80Q25 80 34 72Z', P.gold, 0.5),
      body:
        spines.map(([x, y, angle]) => `<path d="M-3 2L0 -7L3 2Z" fill="${P.earth}" transform="translate(${x} ${y}) rotate(${angle})"/>`).join('') +
        sheet(ovalOutline(61, 70, 31, 25), P.gold) + path('M32 76Q60 84 91 74Q86 94 61 95Q38 93 32 76Z', P.cream) + seeds([[46, 60], [54, 56], [63, 58], [70, 54], [50, 67], [60, 66]], P.earth, 2),
      gill: line('M58 68Q68 74 58 81', P.earth, 1.8),
      fin: sheet('M62 72Q52 74 50 84Q62 86 68 78Z', P.mango, 0.5),
      eye: dot(83, 60, 5.4, P.white) + eye(84, 60.4, 3.4) + line('M91 72.6q-3 2.6 -5 0', P.brown, 1.8),
    }),
  );

/**
 * The keys must match the names given to `moving`, since nothing but the string links them.
 */
export const fishMotions: Motions = {
  'fish-tail': ({ u }, [x = 0, y = 0, times = 3]) => {
    // The tail narrows on both sides of a beat, hence the absolute value: a force of 1 or -1 gives
    // a width of 0.68 and a turn of 11 degrees one way or the other.
    const force = wave(u, times);
    return { transform: `${scaleAt(x, y, 1 - 0.32 * Math.abs(force), 1)} ${turn(11 * force, x, y)}` };
  },
  // The factor runs from 0.4 at a wave of 0 to 1.25 at 1 or -1, so the gill line never collapses.
  gill: ({ u }, [x = 0, y = 0]) => ({ transform: scaleAt(x, y, 0.4 + 0.85 * Math.abs(wave(u, 3.2)), 1) }),
  /** Two quick darts, and a look round in between. */
  'clown-dart': ({ u, from, to }, [x = 0, y = 0]) => {
    // The list pairs moments with shares of the way. The fish has covered 0.67 at 0.27, drifts
    // back to 0.57 at 0.5 and arrives at 0.72, so the rest of the action is spent at the goal.
    const gone = beats(u, [0, 0, 0.14, 0, 0.27, 0.67, 0.5, 0.57, 0.72, 1, 0.92, 1, 1, 1]);
    return { transform: `${move(33 * (from + (to - from) * gone), -5 * wave(u, 1.6))} ${turn(9 * wave(u, 1.6), x, y)}` };
  },
  'angel-bank': ({ u, from, to }, [x = 0, y = 0]) => {
    const bank = wave(u, 0.8);
    // Stops lie 24 apart. The sine lifts the fish by 8 halfway through and is 0 at both ends, so
    // it starts and lands at the same height.
    return { transform: `${move(24 * (from + (to - from) * routeProgress(u)), -8 * Math.sin(Math.PI * u))} ${scaleAt(x, y, 1 - 0.27 * Math.abs(bank), 1)} ${turn(-11 * bank, 62, 70)}` };
  },
  'shark-cruise': ({ u, from, to }, [x = 0, y = 0]) => ({
    transform: `${move(39 * (from + (to - from) * smooth(u)), -2.3 * Math.sin(2 * Math.PI * smooth(u)))} ${turn(3.5 * wave(u, 1.1), x, y)}`,
  }),
  leap: ({ u, from, to }, [x = 0, y = 0]) => {
    const part = between(u, 0.1, 0.83);
    // The product 4p(1 - p) is a parabola that peaks at 1 when p is 0.5, which lifts the dolphin
    // by 42. The tilt is 38 degrees nose up at a quarter, level at the top and nose down at three
    // quarters. A leap to the left needs the opposite sign, because this turn is applied outside
    // `turnsRound`.
    return { transform: `${move(34 * (from + (to - from) * part), -42 * 4 * part * (1 - part))} ${turn((to < from ? 38 : -38) * Math.sin(2 * Math.PI * part), x, y)}` };
  },
  'whale-rise': ({ u }, [x = 0, y = 0]) => {
    // The whale is at the top from 0.32 to 0.67 and back at 0 in the end, so the next action can
    // start without a jump.
    const up = beats(u, [0, 0, 0.14, 0.4, 0.32, 1, 0.67, 1, 0.89, 0.12, 1, 0]);
    return { transform: `${move(0, -15 * up)} ${turn(-6 * up, x, y)}` };
  },
  spout: ({ u }, [x = 0, y = 0]) => {
    // One ramp opens the spout by 0.35 and the other closes it from 0.64 to 0.83. The full jet
    // thus falls within the time the whale is held at the top; a change to one timing calls for a
    // look at the other.
    const blown = between(u, 0.18, 0.35) * (1 - between(u, 0.64, 0.83));
    return { transform: scaleAt(x, y, 0.72 + 0.28 * blown, blown), opacity: blown };
  },
  'puff-body': ({ u }, [x = 0, y = 0]) => {
    // A small dip to -0.08 draws the body in before it swells. At 1 the factors are 1.33 and 1.76,
    // which turn the 31 by 25 oval into about 41 by 44, almost a ball.
    const puffed = beats(u, [0, 0, 0.12, -0.08, 0.38, 1, 0.72, 1, 0.9, 0.18, 1, 0]);
    return { transform: scaleAt(x, y, 1 + 0.33 * puffed, 1 + 0.76 * puffed) };
  },
};
