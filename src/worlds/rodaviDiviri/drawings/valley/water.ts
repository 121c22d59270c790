/*
 * Builds the markup for two wading animals, both from one shared scene. `hunter` joins the pieces
 * back to front, since SVG paints later pieces over earlier ones: reeds, water, the animal with
 * its far leg before the body and its near leg after it, then a translucent sheet of water over
 * the legs. The exported functions hand in the colours and the pieces that differ. Pieces nested
 * in `river-body` move with it as well as by their own motion.
 */
import { moving } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, path, sheet } from '../../rig/paper';
import { eye, hatch } from '../../rig/pieces';

/**
 * Joined first, so the water and the animal cover them where they meet.
 */
const reeds = line('M10 96Q9 80 12 66M15 97Q16 84 20 74M111 100Q110 90 113 80', P.leaf, 2.2) + path('M10 67Q9 58 12.6 56Q15 60 13.6 67ZM18.4 75Q18 68 21 66Q23 70 22 76Z', P.brown);

/** From the thigh down into the water; the foot isn't seen. */
const wadingLeg = (x: number, colour: string) => path(`M${x - 10} 70Q${x + 2} 60 ${x + 9} 72Q${x + 10} 82 ${x + 3} 88L${x + 2} 101L${x - 6} 101L${x - 6} 88Q${x - 13} 80 ${x - 10} 70Z`, colour);

/**
 * What differs between the animals; the outlines of body, neck and legs are shared.
 */
interface Hunter {
  /**
   * Also picks the colour of the fish, coral if true and mango if not.
   */
  quick: boolean;
  hide: string;
  /**
   * Colour of the leg painted before the body, whose upper end the body then covers.
   */
  far: string;
  belly: string;
  /** What stands on its back. */
  sail?: string;
  /**
   * Added last within the body, so it lies over the neck and still moves with the body.
   */
  claw?: string;
  /**
   * Lies over hide and belly but beneath the near leg and the neck.
   */
  marks: string;
}

/** They wade where the fish are. */
const hunter = ({ quick, hide, far, belly, sail = '', claw = '', marks }: Hunter) => {
  // Motions take numbers, so the flag goes to body, tail, fish and ring as 0 or 1.
  const way = quick ? 1 : 0;
  return (
    reeds +
    sheet('M5 92Q7 80 36 78Q72 75 100 79Q117 83 116 94Q111 107 62 108Q9 107 5 92Z', P.sky, 0.4) +
    moving(
      'river-body',
      [way],
      moving('river-tail', [46, 65, way], sheet('M46 55Q28 60 12 52Q7 52 10 58Q24 74 48 78Z', hide)) +
        moving('river-foot', [46, -12], wadingLeg(54, far)) +
        sail +
        sheet('M36 68Q36 54 52 52Q66 52 74 46L84 56Q82 72 72 80Q58 86 46 83Q37 79 36 68Z', hide) +
        path('M52 84Q68 78 78 62Q81 70 72 79Q64 85 52 84Z', belly) +
        marks +
        moving('river-foot', [41, 10], wadingLeg(45, hide)) +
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
    path('M5 92Q18 85 32 88T60 88T88 88T116 92Q111 107 62 108Q9 107 5 92Z', 'rgba(125,193,213,.8)') +
    moving('river-fish', [way], path('M80 97Q88 89 97 95L104 91L102 102L97 99Q88 105 80 97Z', quick ? P.coral : P.mango) + line('M88 93Q91 97 88 101', P.cream, 1.4) + dot(84.6, 96, 1.1, P.ink)) +
    line('M18 96q6 -2.6 12 0M48 101q6 -2.6 12 0M66 93q5 -2 10 0', P.paleBlue, 1.8) +
    moving('river-ring', [97, 79, way], `<ellipse cx="97" cy="79" rx="10" ry="3" fill="none" stroke="${P.white}" stroke-width="1.8"/>`)
  );
};

/**
 * The sail is painted before the body, which hides whatever reaches below the back.
 */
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
