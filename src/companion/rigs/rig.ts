import { groundShadow } from '../../pictures/palette';
import { drawArm, type Arms } from './arms';
import { drawBrows, drawEyes, drawMouth, type Brows, type Eyes, type Mouth } from './face';
import { drawMark, type Mark } from './marks';
import { restPose, type Pose } from './pose';
import { oval, tidy } from './shapes';

/** Every figure stands on the same stage, with its neck, shoulders and feet in the same places. */
export const stage = { width: 400, height: 440, ground: 408, neck: 246, hip: 372, mark: { x: 366, y: 44 } };

/** What makes one companion: its drawn parts and the measures of those that are drawn anew for every pose. */
export interface Rig {
  /** Half the width of the shadow on the ground. */
  shadow: number;
  /** Size of the figure (its tail apart) and of its head against the common measures. */
  size?: number;
  headSize?: number;
  /** Stands beside the figure and does not move with it. */
  beside?: string;
  tail: (raised: number) => string;
  back: string;
  leftFoot: string;
  rightFoot: string;
  body: string;
  /** Worn or carried, over the body. */
  worn: string;
  ears: (raised: number) => string;
  skull: string;
  /** Markings, cheeks and nose, which move with the face. */
  markings: string;
  /** Over the whole head. */
  hat: string;
  eyes: Eyes;
  brows: Brows;
  mouth: Mouth;
  arms: Arms;
  /** How this companion differs from the common pose when left to itself. */
  habit: Partial<Pose>;
}

/** Parts from back to front. A part is either a group of others or a drawing. */
const tree = {
  root: ['shadow', 'beside', 'figure', 'mark'],
  figure: ['tail', 'person'],
  person: ['back', 'leftFoot', 'rightFoot', 'upper'],
  upper: ['body', 'worn', 'head', 'leftArm', 'rightArm'],
  head: ['ears', 'skull', 'face', 'hat'],
  face: ['markings', 'eyes', 'brows', 'mouth'],
} as const;

type Group = keyof typeof tree;
export type Part = Group | (typeof tree)[Group][number];
const isGroup = (part: Part): part is Group => part in tree;

/** The drawing and the placing of every part for one pose. A page compares it with the last and touches only what changed. */
interface Layer {
  transform: string;
  /** Groups of other parts have none. */
  art?: string;
}

const shift = (x: number, y: number) => `translate(${tidy(x)} ${tidy(y)})`;
const about = (x: number, y: number, inner: string) => `translate(${x} ${y}) ${inner} translate(${-x} ${-y})`;

export function layersOf(rig: Rig, pose: Pose, mark?: Mark): Record<Part, Layer> {
  const art = (drawing: string): Layer => ({ transform: '', art: drawing });
  const placed = (transform: string, drawing?: string): Layer => ({ transform, art: drawing });
  const { ground, neck, hip, mark: place } = stage;
  const shadowWidth = rig.shadow * (1 - Math.min(0.45, pose.lift / 160));
  return {
    root: placed(''),
    shadow: art(oval(200 + pose.aside, ground + 6, shadowWidth, shadowWidth * 0.11, groundShadow)),
    beside: art(rig.beside ?? ''),
    figure: placed(
      `${shift(pose.aside, -pose.lift)} ${about(200, ground, `rotate(${tidy(pose.lean)}) scale(${1 + pose.squash * 0.12} ${1 - pose.squash * 0.14})`)}`,
    ),
    tail: art(rig.tail(tidy(pose.tail))),
    back: art(rig.back),
    leftFoot: placed(shift(0, -pose.leftStep * 16), rig.leftFoot),
    rightFoot: placed(shift(0, -pose.rightStep * 16), rig.rightFoot),
    person: placed(about(200, ground, `scale(${rig.size ?? 1})`)),
    upper: placed(about(200, hip, `rotate(${tidy((pose.rightStep - pose.leftStep) * 3)})`)),
    body: art(rig.body),
    worn: art(rig.worn),
    head: placed(`${shift(pose.turn * 4, pose.nod * 4)} ${about(200, neck, `rotate(${tidy(pose.tilt)}) scale(${rig.headSize ?? 1})`)}`),
    ears: placed(shift(pose.turn * -5, pose.nod * -4), rig.ears(tidy(pose.ears))),
    skull: art(rig.skull),
    face: placed(shift(pose.turn * 12, pose.nod * 9)),
    markings: art(rig.markings),
    eyes: art(drawEyes(rig.eyes, pose)),
    brows: art(drawBrows(rig.brows, pose)),
    mouth: art(drawMouth(rig.mouth, pose)),
    hat: placed(shift(pose.turn * 6, pose.nod * 4), rig.hat),
    leftArm: art(drawArm(rig.arms, pose, -1)),
    rightArm: art(drawArm(rig.arms, pose, 1)),
    mark: mark && pose.mark > 0.02 ? placed(`${shift(place.x, place.y)} scale(${tidy(pose.mark * 10) / 10})`, drawMark(mark)) : art(''),
  };
}

/** The figure as one group on the common stage, to be placed in any picture. */
export function drawFigure(rig: Rig, change: Partial<Pose> = {}, mark?: Mark): string {
  const layers = layersOf(rig, { ...restPose, ...rig.habit, ...change }, mark);
  const draw = (part: Part): string => {
    const { transform, art } = layers[part];
    const inside = isGroup(part) ? tree[part].map(draw).join('') : (art ?? '');
    return `<g data-part="${part}"${transform ? ` transform="${transform}"` : ''}>${inside}</g>`;
  };
  return draw('root');
}

export const wholeStage = '-16 -36 440 480';

/** The figure as a picture of its own; the frame is cut from the common stage. */
export function drawPortrait(rig: Rig, change: Partial<Pose> = {}, frame = wholeStage, mark?: Mark): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${frame}">${drawFigure(rig, change, mark)}</svg>`;
}
