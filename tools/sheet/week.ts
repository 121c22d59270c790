/**
 * `npm run sheet week CLASS NUMBER`: a class's week as the child will meet it. Each activity is a row: what is taught, then
 * each question with its picture, its answers, and the little idea that its words call.
 */
import type { ClassLevel } from '../../src/account/profileRules';
import { ALL_CLASSES } from '../../src/content/classes';
import type { LearningScene } from '../../src/content/learningScene';
import type { VisualPart } from '../../src/content/visualPart';
import type { WeeklyActivity } from '../../src/content/weekly/activity';
import { assessmentScene, learningScenes } from '../../src/content/weekly/learningScenes';
import { littleIdeas, sharedIdea, weeklyModelLine } from '../../src/content/weekly/littleIdeas';
import { weeklyActivities } from '../../src/content/weekly/lookups';
import { hasWords } from '../../src/lib/hasWords';
import { EMOJI_PICTURES } from '../../src/pictures/emojiPictures';
import { learningObjectKind } from '../../src/pictures/pictureKinds';
import { escapeText } from '../../src/pictures/svgText';
import { isWritten } from '../../src/scenes/objectNames';
import { pictureParts } from '../../src/scenes/pictureParts';
import { storyMotionForActivity } from '../../src/scenes/teaching/motion';
import { assessmentVisualSource } from '../../src/weekly/activity/questionPictures';
import { activityQuestionFamily } from '../../src/weekly/activityFamilies';
import { presentWeeklyActivity } from '../../src/weekly/presentActivity';
import { weeklyArtwork } from '../../src/weekly/weeklyArtwork';
import { thingIn } from '../art/activities/thing';
import { picture } from '../art/shapes';
import type { SheetLayout, SheetPicture } from './render';

const width = 440;
const height = 470;
const margin = 16;
const inner = width - 2 * margin;

/** A drawing and how much height it takes. */
interface Drawn {
  art: string;
  high: number;
}
const nothing: Drawn = { art: '', high: 0 };
const moved = (x: number, y: number, art: string) => `<g transform="translate(${x} ${y})">${art}</g>`;
const stack = (pieces: readonly Drawn[], gap = 8): Drawn => {
  const shown = pieces.filter(({ high }) => high > 0);
  let top = 0;
  const art = shown.map((piece) => {
    const placed = moved(0, top, piece.art);
    top += piece.high + gap;
    return placed;
  });
  return { art: art.join(''), high: Math.max(0, top - gap) };
};

/** Words break where they would on a phone, roughly: letters are taken as half as wide as they are high. */
function words(text: string, { size = 17, room = inner, colour = '#333', strong = false } = {}): Drawn {
  const fits = room / (size * 0.53);
  const lines = text.split(' ').reduce<string[]>((done, word) => {
    const last = done.at(-1);
    if (last === undefined || [...`${last} ${word}`.replace(/\p{M}/gu, '')].length > fits) return [...done, word];
    return [...done.slice(0, -1), `${last} ${word}`];
  }, []);
  const rows = lines.map((line, row) => `<text x="${room / 2}" y="${(row + 0.8) * size * 1.3}" text-anchor="middle" font-family="sans-serif" font-size="${size}" font-weight="${strong ? 700 : 400}" fill="${colour}">${escapeText(line)}</text>`);
  return { art: rows.join(''), high: lines.length * size * 1.3 };
}

function thing(object: string, x: number, y: number, side: number) {
  const kind = learningObjectKind(object);
  const text = object === '?' ? '?' : isWritten(kind) ? kind : null;
  if (text) return `<rect x="${x}" y="${y}" width="${side}" height="${side}" rx="8" fill="#fff" stroke="#d9b98c"/><text x="${x + side / 2}" y="${y + side * 0.72}" text-anchor="middle" font-family="sans-serif" font-size="${side * 0.6}" font-weight="700">${text}</text>`;
  try {
    return thingIn(kind, x, y, side);
  } catch {
    return `<rect x="${x}" y="${y}" width="${side}" height="${side}" fill="#f33"/><text x="${x}" y="${y + side / 2}" font-size="12" font-family="sans-serif">no ${escapeText(object)}</text>`;
  }
}

function thingsRow(objects: readonly string[], room: number, most = 54): Drawn {
  const across = Math.min(objects.length, 10);
  const side = Math.min(most, (room - 8) / across);
  const left = (room - across * side) / 2;
  return { art: objects.map((object, place) => thing(object, left + (place % across) * side + 2, Math.floor(place / across) * side + 2, side - 4)).join(''), high: Math.ceil(objects.length / across) * side };
}

const beside = (pieces: readonly Drawn[], room: number): Drawn => ({ art: pieces.map(({ art }, place) => moved((place * room) / pieces.length, 0, art)).join(''), high: Math.max(...pieces.map(({ high }) => high)) });
const repeated = ({ object, count }: { object: string; count: number }) => Array<string>(count).fill(object);

function whole(xml: string, room: number, most: number): Drawn {
  const [, , across = 1, down = 1] = (/viewBox="([^"]*)"/.exec(xml)?.[1] ?? '').split(/[\s,]+/).map(Number);
  const high = Math.min(most, (room * down) / across);
  return { art: xml.replace('<svg ', `<svg x="0" y="0" width="${room}" height="${high}" `), high };
}

function sceneArt(scene: LearningScene, room: number, most = 170): Drawn {
  const note = (text: string) => words(text, { size: 13, room, colour: '#777' });
  const drawn = (): Drawn => {
    switch (scene.kind) {
      case 'groups':
        return beside(scene.groups.map((group) => thingsRow(repeated(group), room / scene.groups.length, scene.groups.length === 1 && group.count === 1 && !scene.uniformUnits ? most * 0.7 : 54)), room);
      case 'growing-groups':
        return stack([...scene.groups.map((group) => thingsRow(repeated(group), room, 22)), note('? (rows of blocks grow)')], 2);
      case 'join-tens':
        return stack([...scene.groups.map((group) => thingsRow(repeated(group), room, 20)), note('packs of ten to touch')], 4);
      case 'pattern':
        return thingsRow(scene.sequence, room);
      case 'panels':
        return stack(scene.panels.map(({ objects, caption }) => stack([thingsRow(objects, room, objects.length === 1 ? 80 : 48), caption ? note(caption) : nothing], 2)));
      case 'fingers':
        return note('[a hand: one finger can be folded]');
      case 'plant':
      case 'take-away': {
        const { initial = 5, planted = 1 } = scene;
        const { object = 'seed', from = 'Basket', to = 'Soil' } = scene.kind === 'plant' ? {} : scene;
        return stack([thingsRow(Array<string>(initial).fill(object), room, 36), note(`${planted} may move: ${from} → ${to}`)]);
      }
      case 'lend-packs':
        return note(`[${scene.packs} packs of ${scene.perPack}, ${scene.loose} loose; ${scene.take} may be lent]`);
      case 'share':
        return stack([thingsRow(Array<string>(scene.total ?? 1).fill(scene.object ?? 'grape'), room, 36), note(`shared into ${scene.friends} baskets, no answers to choose`)]);
      case 'illustration':
        return whole(scene.xml ?? '', room, most);
    }
  };
  return stack([drawn(), scene.caption ? note(scene.caption) : nothing]);
}

const partsArt = (parts: readonly VisualPart[], room: number, most = 170): Drawn =>
  stack(
    parts.map((part) => {
      switch (part.type) {
        case 'text':
          return words(part.text, { room });
        case 'svg':
          return whole(part.xml, room, most);
        case 'learning-scene':
          return sceneArt(part.scene, room, most);
        case 'object-groups':
          return sceneArt({ kind: 'groups', groups: part.groups.map((count) => ({ object: part.object, count })) }, room, most);
        case 'image':
          return thingsRow([/scene-(\w+)-v1/.exec(part.src)?.[1] ?? '?'], room, 90);
        default:
          return nothing;
      }
    }),
  );

/** A line whose emoji are pictures; one without words is a row of them. */
function lineArt(text: string, room: number, size = 17, side = 54): Drawn {
  if (hasWords(text)) return words(text, { size, room });
  const tokens = pictureParts(text, EMOJI_PICTURES, { illustrated: true }).flatMap((part) => (part.kind === 'picture' ? [part.token] : (part.text.match(/[?_]+|\S/g) ?? []).map((sign) => (/[?_]/.test(sign) ? '?' : sign))));
  return tokens.every((token) => token === '?' || EMOJI_PICTURES.has(token)) ? thingsRow(tokens, room, side) : words(text, { size: 24, room });
}

const framed = (name: string, pieces: readonly Drawn[], ground = '#fffdf8'): SheetPicture => ({
  name,
  svg: picture(width, height, `<rect width="${width}" height="${height}" rx="18" fill="${ground}"/>${moved(margin, margin, stack(pieces, 12).art)}`),
});

function taught(activity: WeeklyActivity, classId: ClassLevel): SheetPicture {
  const { id, title, teaching, art, away, away_steps: steps = [] } = activity;
  const film = storyMotionForActivity(id);
  const parts = weeklyArtwork(id)?.teaching ?? [];
  const scene = learningScenes(id)?.teaching;
  const shown = scene ? sceneArt(scene, inner, 130) : parts.length ? partsArt(parts, inner, 130) : lineArt(art, inner);
  const model = film ? `film “${film}” alone` : littleIdeas(activity, classId).length ? 'little ideas, one for each question' : (sharedIdea(id) ?? 'the picture and the teaching text');
  const line = weeklyModelLine(activity);
  const step = inner / Math.max(1, steps.length);
  const tried = beside(steps.map(({ caption, scene: shows }, place) => stack([words(`${place + 1}. ${caption}`, { size: 13, room: step - 8 }), sceneArt(shows, step - 8, 80)], 4)), inner);
  return framed(
    id,
    [
      words(title, { size: 21, strong: true }),
      shown,
      words(teaching, { size: 16 }),
      words(`Learning step: ${model}${line && line !== teaching ? `. Spoken: “${line}”` : ''}`, { size: 13, colour: '#8a5a36' }),
      steps.length ? tried : words(away, { size: 14, colour: '#3f8f5f' }),
    ],
    '#f1f7ea',
  );
}

function asked(activity: WeeklyActivity, classId: ClassLevel, place: number): SheetPicture {
  const { id, questions } = activity;
  const { prompt, scene, choices, answer, hint, event } = questions[place]!;
  const entry = assessmentScene(id, place);
  const art = weeklyArtwork(id)?.questions[place];
  const source = assessmentVisualSource(entry, { event: event !== undefined, artwork: (art?.visual.length ?? 0) > 0, authored: scene !== '' });
  const shown = {
    semantic: () => sceneArt(entry!.scene!, inner),
    event: () => stack([thingsRow(Array<string>(event!.initial + event!.arriving).fill('bird'), inner, 40), words(`${event!.initial} birds, ${event!.arriving} fly in`, { size: 13, colour: '#777' })]),
    artwork: () => partsArt(art!.visual, inner),
    authored: () => lineArt(scene, inner),
    empty: () => nothing,
  }[source]();
  const shares = entry?.scene?.kind === 'share';
  const column = inner / choices.length - 8;
  const pictureOf = (index: number) => {
    const own = entry?.choices?.[index];
    const parts = entry ? [] : (art?.choices[index] ?? []);
    return own ? sceneArt(own, column, 90) : parts.length ? partsArt(parts, column, 90) : null;
  };
  const answers = choices.map((choice, index) => {
    const pictured = pictureOf(index);
    const text = pictured && !hasWords(choice) ? nothing : lineArt(choice, column, 15, 46);
    const { art: both, high } = stack([pictured ?? nothing, text], 4);
    return { art: `<rect width="${column}" height="${high + 14}" rx="10" fill="#fff" stroke="${index === answer ? '#46a093' : '#ddd'}" stroke-width="${index === answer ? 4 : 2}"/>${moved(0, 7, both)}`, high: high + 14 };
  });
  const { model, numberKind } = littleIdeas(activity, classId)[place] ?? {};
  return framed(`${place + 1} · ${activityQuestionFamily(id, place) ?? 'answers at a tap'} · ${source}`, [
    shown,
    ...(source !== 'authored' && scene && scene !== prompt ? [words(`heard, too: ${scene}`, { size: 13, colour: '#777' })] : []),
    words(prompt, { size: 19, strong: true }),
    shares ? nothing : beside(answers, inner),
    words(`Hint: ${hint}`, { size: 14, colour: '#777' }),
    words(model || numberKind ? `Little idea before: ${model?.kind ?? numberKind}` : '', { size: 15, colour: '#b94860', strong: true }),
  ]);
}

const [, , , wantedClass, wantedWeek] = process.argv;
const classes = ALL_CLASSES.filter(({ id }) => !wantedClass || id === wantedClass);
const weeks = wantedWeek ? [Number(wantedWeek)] : [1, 2, 3, 4, 5, 6];

export const layout: SheetLayout = { columns: 4, width, height, small: 0 };
export default classes.flatMap(({ id: classId }) =>
  weeks.flatMap((week) =>
    weeklyActivities(classId, week).flatMap((written) => {
      const activity = presentWeeklyActivity(written, classId);
      return [taught(activity, classId), ...activity.questions.map((_, place) => asked(activity, classId, place))];
    }),
  ),
);
