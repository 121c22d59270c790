/*
 * Assembles people from SVG strings in one shared coordinate system: head, upper body, legs and
 * arms are separate pieces that fit because their joints have fixed places. A person's name is the
 * key that looks up skin, hair and clothes. `upperBody` puts the head on the neck and takes
 * finished arms from its caller, usually made with `arm`; legs are added by the caller too. Paint
 * order is what makes sleeves, hair and aprons cover the right things.
 */
import { lean } from '../rig/moving';
import { P } from '../rig/palette';
import { dot, group, line, oval, ovalOutline, path, rect, sheet } from '../rig/paper';
import { eye } from '../rig/pieces';

type Person = 'dadi' | 'amma' | 'papa' | 'child' | 'baby' | 'chaiwala' | 'paddler';

/**
 * The `Record` type demands an entry for each `Person`, so a new name fails to compile until it
 * has a skin and hair.
 */
const skins: Readonly<Record<Person, string>> = {
  dadi: '#c58a5e',
  amma: '#b9774f',
  papa: '#a9683f',
  child: '#c58a5e',
  baby: '#d09a70',
  chaiwala: '#a9683f',
  paddler: '#b9774f',
};
export const skinOf = (person: Person) => skins[person];

const night = '#3a2b35';
const silver = '#b9c0c4';
/**
 * A single SVG arc cannot close an ellipse, so each lens is two half arcs. The lens centres, about
 * (56.2, 35.4) and (67.2, 35.4), must stay on the eyes that `head` draws at x 56.4 and 67.2.
 */
const glasses = line('M51.6 35.4a4.6 4.4 0 1 0 9.2 0a4.6 4.4 0 1 0 -9.2 0M62.8 35.4a4.4 4.4 0 1 0 8.8 0a4.4 4.4 0 1 0 -8.8 0M60.8 34.8L62.8 34.8M51.6 34.6L46 33.4', P.shade, 1.3);
const bindi = dot(61.4, 27.4, 1.4, P.red);
const earring = dot(45, 43, 1.7, P.mango);

interface Hair {
  /** What hangs behind the face. */
  back: string;
  /**
   * Painted after the face, so it also carries what lies on the skin, such as glasses, a
   * moustache, a bindi or a cap.
   */
  front: string;
}

const hair: Readonly<Record<Person, Hair>> = {
  dadi: {
    back: sheet(ovalOutline(40, 26, 8, 7.6), silver, 0.6) + line('M36 23Q40 26 44 23', P.shade, 1),
    front: path('M43.6 36Q41 20 58 18.6Q75 18 75 33Q70 30 66 25Q58 31 47.4 31Q46 34 43.6 36Z', silver) + glasses + line('M52.6 42.6L50 44M69.4 43L71.4 44.4M56 23.6Q60 22.4 64 23.4', '#a06c45', 0.9) + bindi + earring,
  },
  amma: {
    back: sheet('M46 24Q36 34 40 54Q42 66 50 68Q58 64 56 48L52 22Z', night, 0.7),
    front: path('M43.6 38Q40 20 57 17.6Q75 17 75.6 34Q71 29 61 23.4Q54 31 46.6 32.4Q46.4 36 43.6 38Z', night) + path('M43 27L50 23L51.6 26L44.4 30.4Z', P.mango) + bindi + earring,
  },
  papa: {
    back: '',
    front: path('M43.6 35Q42 18.6 58 17.6Q74.6 17 75 31Q70 27 64 25Q54 29 47 28Q46.6 33 43.6 35Z', night) + glasses + path('M55.6 42.4Q60 39.6 63 41.4Q66.4 39.6 70 42.4Q66 45.4 62.8 43.6Q59 45.6 55.6 42.4Z', night),
  },
  child: {
    back: sheet(ovalOutline(44, 18, 7.4, 7), night, 0.6) + sheet(ovalOutline(74, 17, 7, 6.8), night, 0.6) + dot(47.6, 22.6, 2.4, P.rose) + dot(71, 21.6, 2.4, P.rose),
    front: path('M43.6 37Q41 20 58 18.4Q75 18 75.4 35Q72 27 60 24Q50 27 47 31Q46.6 35 43.6 37Z', night),
  },
  baby: { back: '', front: path('M54 22Q52 14 59 13.4Q58 17 61 17.4Q64 12 67 14Q65 18 66 22.4Q60 20.4 54 22Z', night) },
  chaiwala: {
    back: '',
    front: path('M44 34Q42 28 46 26L73 26Q75.4 30 74.6 34Q72 30.6 70 29.6L48 29.6Q46 31 44 34Z', night) + sheet('M44 27.4Q45 14.6 59 14Q73 14.4 74.6 27Q59 24 44 27.4Z', P.cream, 0.5) + line('M49 22Q59 19.4 69.6 22', P.tan, 1.1),
  },
  paddler: {
    back: sheet('M46 22Q34 26 33 40Q34 50 40 54Q42 44 48 38Z', night, 0.6),
    front: path('M43.6 37Q41 20 58 18.4Q75 18 75.4 33Q68 26 58 25Q50 28 47 31Q46.6 35 43.6 37Z', night) + line('M43.8 27.4Q58 19 74.6 26.4', P.coral, 3),
  },
};

/** Everybody's head: it sits on a neck at (59, 50) and looks a little to the right. */
export function head(person: Person) {
  const skin = skins[person];
  const { back, front } = hair[person];
  // The ear at (45.4, 38) belongs to the face, and `earring` at (45, 43) is placed to hang just
  // below it.
  const face =
    sheet(ovalOutline(59.4, 35.6, 15.4, 15.8), skin, 0.6) +
    dot(45.4, 38, 4, skin) +
    line('M44.4 36.6Q46.6 38 45.4 40', '#8e5236', 1) +
    eye(56.4, 35.6, 2) +
    eye(67.2, 35.6, 2) +
    line('M62.4 36.4Q64.8 39.4 62 39.8', '#8e5236', 1.2) +
    oval(52.6, 41, 2.7, 2, P.rose) +
    line('M57.4 44.4Q62 48 67 43.8', '#7a3f32', 1.5);
  // The baby's face sits 2 lower while its tuft stays put; the other faces are used unshifted.
  return back + (person === 'baby' ? group(face, 'translate(0 2)') : face) + front;
}

/**
 * Who is missing here, dadi and papa, is no `Dressed` person and cannot be passed to the legs or
 * `upperBody`. `head` and `arm` still accept them, since those need no clothes.
 */
const clothes = {
  amma: { shirt: P.coral, lower: P.teal },
  child: { shirt: P.mango, lower: P.blue },
  baby: { shirt: P.mint, lower: P.coral },
  chaiwala: { shirt: P.blue, lower: P.cream },
  paddler: { shirt: P.coral, lower: P.teal },
} as const;

type Dressed = keyof typeof clothes;

/**
 * x is the heel and the toe points right. The shoe starts at y 101 and the trousers end at 102, so
 * the overlap leaves no gap when the shoe is painted second.
 */
const shoe = (x: number) => path(`M${x} 101L${x + 7} 101Q${x + 12.6} 102 ${x + 12.4} 106L${x} 106.4Z`, P.brown);

/** Legs of somebody who stands; who sits has them folded. */
export const standingLegs = (person: Dressed) => {
  const { lower } = clothes[person];
  return path('M50 78L49.4 102L57 102L58.6 82Z', lower) + path('M59 80L61 102L68.6 102L68 78Z', lower) + shoe(48.6) + shoe(60.4);
};
export const foldedLegs = (person: Dressed) => {
  const { lower } = clothes[person];
  // The foot that shows is in the skin colour, so a sitting person is barefoot.
  return sheet('M45 80Q33 88 32 99Q37 106.6 52 105Q66 108 83 104.6Q87 96 73 80Z', lower, 0.6) + path('M74 100Q84 98 87 102Q86 106.6 76 106Z', skins[person]);
};

interface Upper {
  person: Dressed;
  /** In front of the body, over the head's shadow. */
  arms: string;
  /**
   * Painted first, so the body covers it.
   */
  behind?: string;
  /**
   * Painted on the shirt but under the head and arms, as an apron needs.
   */
  over?: string;
}

/** From the hips up: leans a little into what it does, and the head follows a moment later. */
export const upperBody = ({ person, arms, behind = '', over = '' }: Upper) =>
  lean(
    [58, 80],
    person === 'amma' || person === 'chaiwala' ? 4 : 2.5,
    behind +
      rect(54.6, 47, 9, 8, skins[person], 2) +
      sheet('M45 56Q52 51 59 52Q68 51 73 57L72 84Q59 88 46 84Z', clothes[person].shirt) +
      over +
      lean([59, 50], 3, head(person), 0.06) +
      arms,
  );

/** An arm in its sleeve, from the shoulder over the elbow to the hand. */
export const arm = (person: Person, sleeve: string, [shoulder, elbow, hand]: readonly (readonly [x: number, y: number])[]) => {
  // The sleeve ends two thirds of the way to the elbow. A shoulder at (70, 60) and an elbow at
  // (82, 74) give (78, 69.3). The list must hold three points, because its type does not check the
  // length.
  const half = [(shoulder![0] + elbow![0] * 2) / 3, (shoulder![1] + elbow![1] * 2) / 3];
  // The bare arm goes first at width 5, so that the wider sleeve of 7.6 covers its upper part.
  return (
    line(`M${shoulder!.join(' ')}L${elbow!.join(' ')}L${hand!.join(' ')}`, skins[person], 5) +
    line(`M${shoulder!.join(' ')}L${half.map((value) => value.toFixed(1)).join(' ')}`, sleeve, 7.6) +
    dot(hand![0], hand![1], 3.4, skins[person])
  );
};
