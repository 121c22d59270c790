/** How lessons are written down: what can be worked out is left out. */
import type { MediaPath, Square, Wide } from '../mediaPath';
import type { VisualPart } from '../visualPart';
import type { DiscoveryChoice, DiscoveryCue, DiscoveryQuestion, DiscoveryTeachingStep } from './lesson';

interface WrittenCue extends Pick<DiscoveryCue, 'kind' | 'anchor' | 'target' | 'value'> {
  /** A stretch of the text that holds the anchor, where the same word comes earlier, too. */
  phrase: string;
  /** Where the thing lies in the picture: 0 at its left edge, 1 at its right. */
  across: number;
}

/** The picture lies below the companion, who stands at its left. */
const below = (across: number) => ({ x: 0.3 + 0.7 * across, y: 1 });

function placed(text: string, { phrase, across, ...cue }: WrittenCue): DiscoveryCue {
  const at = text.indexOf(cue.anchor, text.indexOf(phrase));
  return { ...cue, at, endAt: at + cue.anchor.length, targetPoint: below(across) };
}

interface Pointing {
  /** 0 is the left edge of the picture, 1 the right. */
  across?: number;
  kind?: string;
  target?: string;
  value?: number;
  phrase?: string;
}

/** She points at something while she says this word. */
export const points = (anchor: string, { across = 0.5, kind = 'show', target = 'model', phrase = anchor, ...more }: Pointing = {}): WrittenCue => ({ anchor, phrase, kind, target, across, ...more });

/** She touches the things of a group one by one, a word of this phrase for each: “one, two, three”. */
export const counts = (phrase: string, group = 0): readonly WrittenCue[] => {
  const words = phrase.match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];
  return words.map((anchor, unit) => ({ kind: 'count', anchor, phrase, target: `unit-${group}-${unit}`, value: unit + 1, across: (unit + 0.5) / words.length }));
};

interface WrittenStep extends Omit<DiscoveryTeachingStep, 'cues'> {
  cues?: readonly WrittenCue[];
}

export const taught = ({ cues = [], ...step }: WrittenStep): DiscoveryTeachingStep => ({ ...step, cues: cues.map((cue) => placed(step.text, cue)) });

interface WrittenQuestion extends Omit<DiscoveryQuestion, 'choices' | 'answers' | 'scene' | 'visual' | 'transfer' | 'multi'> {
  /** A text, or a picture with its name. */
  choices: readonly (string | DiscoveryChoice)[];
  /** The label of the right choice; a list where several must be chosen. */
  right: string | readonly string[];
  scene?: string;
  visual?: readonly VisualPart[];
}

const onePicture = /^\p{Extended_Pictographic}\uFE0F?$/u;
/** Larger than it would be within a text, for whoever can’t read yet. */
const alone = (object: string): VisualPart => ({ type: 'object-groups', object, groups: [1], label: 'Picture choice' });

function question({ choices, right, scene = '', visual = [], ...asked }: WrittenQuestion, transfer: boolean): DiscoveryQuestion {
  const pictures = choices.every((choice) => typeof choice === 'string' && onePicture.test(choice));
  const shown = choices.map((choice) => (typeof choice === 'string' ? { label: choice, visual: pictures ? [alone(choice)] : [] } : choice));
  const answers = [right].flat().map((label) => shown.findIndex((choice) => choice.label === label));
  return { ...asked, scene, visual, choices: shown, answers, transfer, ...(typeof right !== 'string' && { multi: true }) };
}

export const asks = (written: WrittenQuestion) => question(written, false);

/** The last question of a lesson: its idea in a place where nobody has shown it. */
export const asksElsewhere = (written: WrittenQuestion) => question(written, true);

/** A choice that is a picture. Its name is not shown, unless the child is to read it. */
export const pictured = (label: string, picture: VisualPart, showLabel = false): DiscoveryChoice => ({ label, visual: [picture], ...(showLabel && { showLabel }) });

/** A packaged picture or an everyday scene. */
export const photo = (src: MediaPath, label: string): VisualPart => ({ type: 'image', src, label });

/** The broad pictures: an animal, a thing or a place, and what goes on around it. */
export const wide = (name: Wide, label: string) => photo(`/assets/real-media/${name}.webp`, label);

/** The square ones. */
export const square = (name: Square, label: string) => photo(`/assets/lesson-options/${name}-v1.webp`, label);

/** Teacher, farmer and waste collector have three pictures each; every one gets its own line. */
export function gallery(key: 'teacher' | 'farmer' | 'waste-collector', first: string, ...others: readonly string[]): VisualPart {
  const further = ['view-2', 'view-3'] as const;
  return {
    type: 'gallery',
    key,
    views: [
      { src: `/assets/lesson-options/${key}-v1.webp`, label: first },
      ...others.map((label, index) => ({ src: `/assets/lesson-options/${key}-${further[index]!}-v1.webp` as const, label })),
    ],
  };
}
