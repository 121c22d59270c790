/*
 * Draws the goat and moves it from one shared curve, climbed, which says how far up the stone he
 * is. The body, neck, forelegs and hooves all read it, so they stay in step without passing
 * anything between them. The forelegs lie outside the turning body group and are recomputed as
 * paths.
 */
import { beats, between, cap, round, wave } from '../../rig/curves';
import { move, turn, type Motions } from '../../rig/motions';
import { moving, redrawn } from '../../rig/moving';
import { P } from '../../rig/palette';
import { line, path, sheet } from '../../rig/paper';
import { eye, groundShadow, hatch, leaf } from '../../rig/pieces';
import { leg } from '../animals/fourLegged';

const far = '#b47c49';

/**
 * Leg and hoof get the same three numbers, so both motions find the same hoof position and stay
 * joined. isFar must be 0 or 1, because hoofAt calculates with it.
 */
const foreLeg = (x: number, isFar: number, colour: string, width: number) =>
  redrawn('goat-fore', [x, 74, isFar], colour, width) + moving('goat-hoof', [x, 74, isFar], path('M-3.4 -3L-3.8 3.2L4.6 3.2L3.6 -3Z', P.ink));

/** He puts his front feet on the stone to reach the twig, and tugs until the leaf comes off. */
export const goat = () =>
  groundShadow(60, 106, 42) +
  line('M113 20Q108 30 104 38', P.brown, 2.4) +
  leaf(110, 28, 0.62, P.leaf, 70) +
  leaf(107, 33, 0.5, P.mint, -80) +
  moving('goat-leaf', [104, 38], leaf(104, 38, 0.74, P.leaf, 196)) +
  sheet('M74 106Q72 94 82 88Q94 84 104 92Q112 98 111 106Z', P.metal) +
  hatch(92, 100, 3, P.shade) +
  moving('goat-tail', [23, 59], sheet('M26 64Q17 60 17 50Q20 46 24 50Q25 56 30 59Z', P.tan, 0.5)) +
  leg(36, 80, 6.4, far, P.ink) +
  foreLeg(66, 1, far, 6) +
  moving(
    'goat-rear',
    [29, 75],
    sheet('M23 66Q26 57 40 59Q56 60 68 55Q78 60 77 71Q74 82 62 82Q46 82 36 85Q25 84 23 76Z', P.tan) +
      path('M64 82Q60 72 67 62Q76 60 77.4 69Q75 80 64 82Z', P.cream) +
      path('M36 59.6Q46 60.6 52 59.8Q52 68 44 69Q37 67 36 59.6Z', P.cream) +
      moving(
        'goat-neck',
        [70, 57],
        sheet('M62 66Q62 48 72 36L86 36Q86 54 78 66Q70 72 62 66Z', P.tan) +
          line('M76 30Q70 22 62 22M81 28Q78 17 70 13', P.shade, 3.6) +
          sheet('M70 34Q76 25 87 28Q97 33 101 40Q102 46 96 47Q86 49 78 46Q70 42 70 34Z', P.tan, 0.8) +
          path('M88 47.4Q90 56 87 60Q84 54 84 47.6Z', P.cream) +
          path('M94 35.6Q100 38 101 41Q102 46 96 47Q92 47.6 89.6 47Q90 39 94 35.6Z', P.cream) +
          moving('goat-ear', [85, 33], sheet('M80 32Q70 34 66 42Q72 46 82 38Z', P.earth, 0.5)) +
          redrawn('ruminant-lip', [90, 44.6, 99.6, 43.6, 1.7, 12], P.brown, 1.4) +
          eye(87, 35.4, 2.1),
      ),
  ) +
  leg(29, 80, 7.4, P.tan, P.ink) +
  foreLeg(70, 0, P.tan, 7);

/**
 * Dips to -0.12 before the climb, is full at u 0.66 and is back at 0 from 0.98. Its users must
 * cope with values below 0.
 */
const climbed = (u: number) => beats(u, [0, 0, 0.12, -0.12, 0.36, 0.95, 0.66, 1, 0.81, 0.55, 0.98, 0, 1, 0]);

/** Up onto the stone and down again. */
function hoofAt(u: number, far: number) {
  const climb = climbed(u);
  // The near hoof goes from 71, 102 on the ground to 94, 90 on the stone, the far one from 61, 102
  // to 81, 92. The sine lifts the path by up to 5 midway and adds nothing at either end.
  return { x: 65 - 4 * far + climb * (23 - 3 * far) + (far ? 0 : 6), y: 102 - climb * (12 - 2 * far) - 5 * Math.sin(Math.PI * cap(climb)) };
}

/**
 * The neck is nested in the body group, so its -6 adds to the body's -6 and makes -12 at full
 * climb, before the tugging wave.
 */
export const goatMotions: Motions = {
  'goat-rear': ({ u }, [x = 0, y = 0]) => ({ transform: turn(-6 * climbed(u), x, y) }),
  'goat-neck': ({ u }, [x = 0, y = 0]) => ({ transform: turn(-6 * climbed(u) + 5 * wave(u, 2), x, y) }),
  'goat-fore': ({ u }, [x = 0, y = 0, far = 0]) => {
    const hoof = hoofAt(u, far);
    const climb = climbed(u);
    // Shoulder, knee and hoof. The knee is the midpoint pushed forward and up: for the near leg at
    // full climb the points are 70 71, 85 80 and 94 90.
    return { d: `M${x} ${round(y - 3 * cap(climb))}L${round((x + hoof.x) / 2 + 3 * climb)} ${round((y + hoof.y) / 2 - 2 * climb)}L${round(hoof.x)} ${round(hoof.y)}` };
  },
  'goat-hoof': ({ u }, [, , far = 0]) => {
    // Shoulder coordinates are skipped, since the hoof is drawn around the origin and moved
    // straight to its place.
    const { x, y } = hoofAt(u, far);
    return { transform: move(x, y) };
  },
  'goat-leaf': ({ u }, [x = 0, y = 0]) => ({
    transform: turn(-29 * between(u, 0.29, 0.46) * (1 - between(u, 0.52, 0.66)), x, y),
    opacity: 1 - 0.65 * between(u, 0.53, 0.67),
  }),
  'goat-ear': ({ u }, [x = 0, y = 0]) => ({ transform: turn(23 * wave(u, 1.6), x, y) }),
  'goat-tail': ({ u }, [x = 0, y = 0]) => ({ transform: turn(-22 * wave(u, 3), x, y) }),
};
