import { moving } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, path, sheet } from '../../rig/paper';
import { eye, hatch } from '../../rig/pieces';
import { thigh } from './dinosaur';

const reeds = line('M10 96Q9 80 12 66M15 97Q16 84 20 74M111 100Q110 90 113 80', P.leaf, 2.2) + path('M10 67Q9 58 12.6 56Q15 60 13.6 67ZM18.4 75Q18 68 21 66Q23 70 22 76Z', P.brown);

interface Hunter {
  quick: boolean;
  hide: string;
  far: string;
  belly: string;
  /** What stands on its back. */
  sail?: string;
  claw?: string;
  marks: string;
}

/** They wade where the fish are. */
const hunter = ({ quick, hide, far, belly, sail = '', claw = '', marks }: Hunter) => {
  const way = quick ? 1 : 0;
  return (
    reeds +
    path('M4 80Q24 76 60 78Q98 76 117 80L114 104Q60 110 8 104Z', P.sky) +
    moving(
      'river-body',
      [way],
      moving('river-tail', [46, 65, way], sheet('M46 54Q26 54 6 44Q2 46 6 52Q22 70 48 78Z', hide)) +
        moving('river-foot', [46, -12], thigh(54, 74, far, P.cream)) +
        sail +
        sheet('M36 68Q36 54 52 52Q66 52 74 46L84 56Q82 72 72 80Q58 86 46 83Q37 79 36 68Z', hide) +
        path('M52 84Q68 78 78 62Q81 70 72 79Q64 85 52 84Z', belly) +
        marks +
        moving('river-foot', [41, 10], thigh(45, 75, hide, P.cream)) +
        moving(
          'river-neck',
          [63, 61],
          sheet('M60 62Q62 44 74 32L88 36Q84 50 80 64Q70 70 60 62Z', hide) +
            sheet('M72 34Q74 23 88 24L100 30L116 36Q119 40 115 42L98 42Q84 45 76 42Q71 40 72 34Z', hide, 0.8) +
            path('M92 42L115 42Q116 45 112 45Q100 48 88 45Z', hide) +
            path('M96 41.6l1.4 3l1.4 -3M102 41.6l1.4 3l1.4 -3M108 41.6l1.4 3l1.4 -3', P.cream) +
            dot(103, 34, 0.9, P.dark) + eye(87, 31.6, 2.4),
        ) +
        claw,
    ) +
    moving('river-fish', [way], path('M84 92Q90 86 97 91L102 88L101 96L97 94Q90 98 84 92Z', quick ? P.coral : P.mango) + dot(88, 91.4, 0.9, P.ink)) +
    path('M4 84Q18 80 32 84T60 84T88 84T117 84L114 104Q60 110 8 104Z', 'rgba(148,206,222,.55)') +
    line('M20 92q6 -2.6 12 0M62 98q6 -2.6 12 0M96 102q5 -2 10 0', P.paleBlue, 1.8) +
    moving('river-ring', [97, 79, way], `<ellipse cx="97" cy="79" rx="10" ry="3" fill="none" stroke="${P.white}" stroke-width="1.8"/>`)
  );
};

export const spinosaurus = () =>
  hunter({
    quick: false,
    hide: P.teal,
    far: '#1f5f5b',
    belly: P.pale,
    sail: sheet('M36 60Q34 36 46 26Q60 18 72 32Q76 42 76 54Q56 48 36 60Z', P.coral, 0.7) + line('M43 56L44 34M51 53L53 27M60 51L62 27M68 51L69 34', P.red, 1.8),
    marks: hatch(46, 62, 4, P.mint),
  });

export const baryonyx = () =>
  hunter({
    quick: true,
    hide: P.earth,
    far: '#8e5236',
    belly: P.cream,
    marks: line('M46 57L50 62M54 55L58 60M62 54L66 59', P.brown, 2.2),
    claw: moving('river-claw', [65, 62], line('M66 64L76 72L84 70', P.earth, 5) + path('M82 67Q91 66 92 76Q87 74 82 74Z', P.cream)),
  });
