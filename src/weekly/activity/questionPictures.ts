/** Which pictures a question needs, and whether the child can see them all: before that no answer counts. */
import { hasWords } from '../../lib/hasWords';

interface Part {
  type: string;
  src?: string;
  key?: string;
  views?: readonly { src: string }[];
  label?: string;
}

interface QuestionArt {
  visual: readonly Part[];
  choices: readonly (readonly Part[])[];
}

export type QuestionVisualSource = 'semantic' | 'event' | 'artwork' | 'authored' | 'empty';

/** The question's own scene comes first; one that only pictures the choices leaves the question without a picture. */
export function assessmentVisualSource(entry: { scene?: unknown } | undefined, { event, artwork, authored }: { event: boolean; artwork: boolean; authored: boolean }): QuestionVisualSource {
  if (entry) return entry.scene ? 'semantic' : 'empty';
  if (event) return 'event';
  if (artwork) return 'artwork';
  return authored ? 'authored' : 'empty';
}

/** What a screen reader calls an answer. Where a drawing answers, the emoji in its text may have nothing to do with it. */
export function answerName(text: string, scene: { kind: string; label?: string } | null | undefined, [part]: readonly Part[] = []) {
  if (hasWords(text)) return text;
  return (scene ? scene.kind === 'illustration' && scene.label : part?.label) || text;
}

/** Files and galleries have to load; what is drawn from data stands at once. */
const loads = ({ type, src = '' }: Part) => type === 'gallery' || (type === 'image' && !src.startsWith('/assets/my-day-scenes/'));

export const requiredQuestionImages = (parts: readonly Part[] | undefined, scope: string) => (parts ?? []).flatMap((part, index) => (loads(part) ? [`${scope}/${index}`] : []));

const pictureKey = ({ type, src, key, views }: Part) => {
  if (type === 'image') return src ?? null;
  return type === 'gallery' ? [key, ...(views ?? []).map((view) => view.src)] : null;
};

export function weeklyImagePlan(source: QuestionVisualSource, entry: object | undefined, art: QuestionArt | undefined, choices: number) {
  const visual = source === 'artwork' ? (art?.visual ?? []) : [];
  const pictured = entry ? [] : (art?.choices.slice(0, choices) ?? []);
  const required = [...requiredQuestionImages(visual, 'question'), ...pictured.flatMap((parts, index) => requiredQuestionImages(parts, `choice-${index}`))];
  return { required, identity: JSON.stringify([required, visual.map(pictureKey), pictured.map((parts) => parts.map(pictureKey))]) };
}

export type ImageSlotState = 'loading' | 'loaded' | 'error';

/** Follows the pictures of one question while it is shown. */
export function createWeeklyImageReadiness(scope: string, required: readonly string[]) {
  const states = new Map<string, ImageSlotState>();
  let valid = true;
  return {
    scope,
    invalidate: () => void (valid = false),
    ready: () => valid && required.every((slot) => states.get(slot) === 'loaded'),
    failed: () => required.some((slot) => states.get(slot) === 'error'),
    /** False when nothing has changed. A failed picture loads again before it counts: a late success is another one's. */
    report(slot: string, state: ImageSlotState) {
      const before = states.get(slot);
      if (!valid || !required.includes(slot) || !['loading', 'loaded', 'error'].includes(state) || before === state) return false;
      if (before === 'error' && state === 'loaded') return false;
      states.set(slot, state);
      return true;
    },
  };
}
