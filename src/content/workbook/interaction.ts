/** How each step of the workbook is answered, and which answer it looks for. */
import { both, type BothLanguages } from './bothLanguages';

export type InteractionKind =
  | 'plant'
  | 'parts'
  | 'order'
  | 'trace'
  | 'allocation'
  | 'pairing'
  | 'fold-observe'
  | 'construct'
  | 'build'
  | 'observation';

export interface WorkbookChoice extends BothLanguages {
  id: string;
  /** The picture on its button. */
  object?: string;
  /** The button shows so many of them, and no number to read. */
  quantity?: number;
  color?: string;
}

/** One card of a sorting step. */
export interface ShapeStimulus {
  id: string;
  kind: 'circle' | 'square';
  color: string;
  size: number;
}

export interface WorkbookPart extends BothLanguages {
  id: string;
  choices: readonly WorkbookChoice[];
  /** All of them must be chosen, or between `min` and `max` of them. */
  correct: readonly string[];
  min?: number;
  max?: number;
  /** The choices are points on a line from 0 to 1. */
  pointLine?: true;
  stimulus?: ShapeStimulus;
}

export interface StepAnswering {
  kind: InteractionKind;
  /** In the order in which the child meets them. */
  parts: readonly WorkbookPart[];
  /** Toys and places. */
  pairCounts?: readonly [number, number];
  /** The child guesses before the crease is shown. */
  predictionFirst?: boolean;
  /** What each part's counter shows. */
  buildObjects?: readonly ('ten-bundle' | 'dot' | 'star' | 'number')[];
  order?: readonly WorkbookChoice[];
  correctOrder?: readonly string[];
  /** Invites to look at a real plant with a grown-up. */
  realObservation?: true;
}

export interface WorkbookInteractionSpec extends StepAnswering {
  stepId: string;
  unscored: boolean;
}

export const choice = (id: string, en: string, hi: string, object?: string): WorkbookChoice => ({ id, en, hi, ...(object && { object }) });

export const amount = (id: string, label: BothLanguages, object: string, quantity: number): WorkbookChoice => ({ id, ...label, object, quantity });

export const numbers = (...values: readonly number[]): WorkbookChoice[] => values.map((value) => choice(`${value}`, `${value}`, `${value}`));

export function part(
  id: string,
  label: BothLanguages,
  choices: readonly WorkbookChoice[],
  correct: string | readonly string[],
  rest: Pick<WorkbookPart, 'min' | 'max' | 'pointLine' | 'stimulus'> = {},
): WorkbookPart {
  return { id, ...label, choices, correct: typeof correct === 'string' ? [correct] : correct, ...rest };
}

export const parts = (...list: readonly WorkbookPart[]): StepAnswering => ({ kind: 'parts', parts: list });

export const inOrder = (order: readonly WorkbookChoice[], ...correctOrder: readonly string[]): StepAnswering => ({
  kind: 'order',
  parts: [],
  order,
  correctOrder,
});

export const PLANT_PART_CHOICES: readonly WorkbookChoice[] = [
  choice('roots', 'Roots', 'जड़ें'),
  choice('stem', 'Stem', 'तना'),
  choice('leaves', 'Leaves', 'पत्तियाँ'),
  choice('flower', 'Flower', 'फूल'),
  choice('not-sure', 'Not sure', 'पक्का नहीं'),
];

export const PLANT_CARE_CHOICES: readonly WorkbookChoice[] = [
  choice('check', 'Check this plant’s needs with its carer', 'इस पौधे की ज़रूरत देखभाल करने वाले से जाँचें'),
  choice('pour', 'Keep pouring more', 'और पानी डालते रहें'),
];

export const SAME_DIFFERENT_CHOICES: readonly WorkbookChoice[] = [choice('same', 'Same', 'एक जैसा'), choice('different', 'Different', 'अलग')];

export const YES_NO_CHOICES: readonly WorkbookChoice[] = [choice('yes', 'Yes', 'हाँ'), choice('no', 'No', 'नहीं')];

export const pointAtPlant: StepAnswering = {
  kind: 'plant',
  parts: [part('part', both('Point to a plant part', 'पौधे का भाग दिखाओ'), PLANT_PART_CHOICES, 'roots')],
};

/** Tells a group by its outline alone. */
export const SHAPE_GROUP_COLOR = '#D5E1E7';

const shapeCards = (stepId: string, ...cards: readonly (readonly [kind: 'circle' | 'square', color: string, size: number])[]) =>
  cards.map(([kind, color, size], index): ShapeStimulus => ({ id: `${stepId}-card-${index}`, kind, color, size }));

const byColour = (stepId: string) =>
  shapeCards(stepId, ['circle', '#E8BD62', 90], ['square', '#82B6CC', 90], ['circle', '#82B6CC', 90], ['square', '#E8BD62', 90]);

/** Each colour and each size is on a circle and on a square, so that neither tells the group. */
export const shapeStimuli: Readonly<Record<string, readonly ShapeStimulus[]>> = {
  'LKG02-S01': byColour('LKG02-S01'),
  'LKG02-S02': byColour('LKG02-S02'),
  'LKG02-S03': shapeCards(
    'LKG02-S03',
    ['circle', '#BC9BCB', 64],
    ['square', '#DBA16F', 112],
    ['circle', '#DBA16F', 112],
    ['square', '#BC9BCB', 64],
  ),
};

const shapeGroups: readonly WorkbookChoice[] = [
  { ...choice('circle', 'Circle group', 'गोल समूह', 'circle'), color: SHAPE_GROUP_COLOR },
  { ...choice('square', 'Square group', 'चौकोर समूह', 'square'), color: SHAPE_GROUP_COLOR },
];

export const sortShapes = (stepId: string) =>
  parts(
    ...shapeStimuli[stepId]!.map((stimulus, index) =>
      part(`shape${index}`, both('Sort this shape by its outline', 'आकार देखकर इस आकृति का समूह चुनो'), shapeGroups, stimulus.kind, { stimulus }),
    ),
  );
