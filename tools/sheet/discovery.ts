/**
 * `npm run sheet discovery ID`: a discovery lesson as the child will meet it, step by step, with the pictures that take the
 * place of its own. ID may be the beginning of several; without one: all that are written.
 * `npm run sheet discovery ID blind` leaves out what tells the answers, for a second teacher to solve it like a child.
 */
import { DISCOVERIES } from '../../src/content/discovery/catalogue';
import type { DiscoveryLesson } from '../../src/content/discovery/lesson';
import { discoverySteps, type DiscoveryStep } from '../../src/content/discovery/steps';
import { discoveryTeachingModel } from '../../src/content/discovery/teachingModels';
import type { VisualPart } from '../../src/content/visualPart';
import { sharingSpec } from '../../src/scenes/equalSharing';
import { beside, framed, height, inner, lineArt, moved, nothing, partsArt, stack, width, words, type Drawn } from '../lessonSheet';
import type { SheetLayout } from './render';

/**
 * The first three arguments are node, the script and the sheet's name, which render.ts reads.
 * Without an ID, `wanted` is '' and every lesson id begins with it. `blind` is whatever stands
 * after the ID, so it can't be given without one: alone, it would be taken for the ID.
 */
const [, , , wanted = '', blind] = process.argv;

/**
 * An empty text becomes `nothing`, so that stepArt can list optional lines without asking for each
 * whether it is there.
 */
const small = (text: string, colour = '#777') => (text ? words(text, { size: 13, colour }) : nothing);
const heading = (text: string) => words(text, { size: 19, strong: true });
const shows = (parts: readonly VisualPart[], most = 150) => partsArt(parts, inner, most);

/**
 * Draws the answers as cards in one row. A question whose visual holds an equal-sharing scene gets
 * no cards.
 */
function choicesArt({ choices, answers, visual }: DiscoveryLesson['questions'][number]): Drawn {
  if (visual.some((part) => part.type === 'learning-scene' && sharingSpec(part.scene))) return nothing;
  // The row is divided evenly, less 8 for the space between cards. With four choices a card is a
  // quarter of `inner` less 8.
  const column = inner / choices.length - 8;
  return beside(
    choices.map(({ label, visual: own, showLabel }, place) => {
      // `answers` holds places in the list of choices, counted from 0. In a blind sheet no card is
      // right, so all have the same thin grey border and nothing gives the answer away.
      const right = !blind && answers.includes(place);
      // The label is left out only where the choice has pictures of its own and doesn't ask for
      // the label too. A choice without pictures is always written, or its card would be empty.
      const { art, high } = stack([partsArt(own, column, 90), own.length && !showLabel ? nothing : lineArt(label, column, 15, 46)], 4);
      // The card is 14 higher than its content, which is moved down by 7 to leave the same space
      // above and below: content 60 high makes a card of 74. The height returned must be that of
      // the card, as `beside` places by it.
      return { art: `<rect width="${column}" height="${high + 14}" rx="10" fill="#fff" stroke="${right ? '#46a093' : '#ddd'}" stroke-width="${right ? 4 : 2}"/>${moved(0, 7, art)}`, high: high + 14 };
    }),
    inner,
  );
}

/**
 * Turns one step into the drawings that `framed` sets in one cell. `index` picks the part for
 * 'teach' and 'question'; the other kinds don't use it. The `!` marks rely on discoverySteps
 * naming a step only where the lesson has that part.
 */
function stepArt(lesson: DiscoveryLesson, { kind, index }: DiscoveryStep): readonly Drawn[] {
  const { language, teaching, questions, guide = [], worked, workshop } = lesson;
  switch (kind) {
    case 'intro':
      return [heading(lesson.goal), shows(teaching[0]?.visual ?? []), words(lesson.intro)];
    case 'teach': {
      const { title, text, visual, participation, notice = '', observation, explorer = [], cues } = teaching[index]!;
      // A moving model can't be shown on a still sheet. Where a step has one, its kind, numbers
      // and object are written in brackets in place of the step's own picture.
      const model = discoveryTeachingModel(lesson, index);
      return [
        heading(title),
        model ? small(`[moving model: ${model.kind} ${model.a} ${model.b} ${model.object}]`, '#b94860') : shows(visual),
        words(text),
        small(notice),
        small(participation[language], '#3f8f5f'),
        small(cues.length ? `points at: ${cues.map(({ anchor }) => anchor).join(', ')}` : '', '#8a5a36'),
        ...(observation ? [small(observation.model), beside(observation.objects.map((object) => partsArt(object.visual, inner / observation.objects.length - 8, 70)), inner), ...observation.targets.map((target) => small(`${target.prompt} → ${target.object}. ${target.clue} / ${target.feedback}`)), small(observation.recap)] : []),
        ...(explorer.length ? [beside(explorer.map((view) => partsArt(view, inner / explorer.length - 6, 60)), inner)] : []),
      ];
    }
    case 'guide':
      return guide.flatMap(({ title, text, visual }) => [words(title, { size: 16, strong: true }), shows(visual, 80), small(text)]);
    case 'worked':
      return [heading(worked!.title), shows(worked!.visual, 100), words(worked!.text), shows(worked!.revealedVisual, 100), words(worked!.revealedText)];
    case 'workshop':
      // The task is written as a sum: at most 2 wholes of 4 pieces with the target 5/4 reads `2 ×
      // 4 pieces → 5/4`.
      return [heading(workshop!.prompt), small(`${workshop!.max_wholes} × ${workshop!.pieces} pieces → ${workshop!.target_num}/${workshop!.target_den}`), small(`Hint: ${workshop!.hint}`)];
    case 'question': {
      const question = questions[index]!;
      const { prompt, scene, visual, hint, explanation, transfer } = question;
      // The question's own pictures come first; the scene is written out only when there are none.
      // A blind sheet leaves out both the hint and the explanation, as either could tell the
      // answer.
      return [visual.length ? shows(visual) : scene ? lineArt(scene, inner) : nothing, heading(prompt), choicesArt(question), ...(blind ? [] : [small(`Hint: ${hint}`), small(`Right: ${explanation}`, '#3f8f5f')]), small(transfer ? 'somewhere new' : '', '#b94860')];
    }
    case 'done':
      return [words(lesson.away)];
  }
}

export const layout: SheetLayout = { columns: 5, width, height, small: 0 };
/**
 * Each step is one cell, named by lesson, kind and index, in the order in which discoverySteps
 * gives them. Questions keep the frame's default colour and all other steps get a green tint, so
 * that the two are told apart at a glance.
 */
export default DISCOVERIES.filter(({ id }) => id.startsWith(wanted)).flatMap((lesson) => discoverySteps(lesson).map((step) => framed(`${lesson.id} · ${step.kind} ${step.index}`, stepArt(lesson, step), step.kind === 'question' ? undefined : '#f1f7ea')));
