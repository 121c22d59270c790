/*
 * Tests how a child is heard, answered and helped, with the app's own client code calling the real
 * service routes in memory. Before each test a new store, service and signed-in family are made,
 * and fetch is replaced by a direct call into the routes. The client functions then run as they
 * would in the app, so the headers, the consent checks, the replies and the client's own checks
 * are tested together. The later tests go through the lessons and the workbook step by step, to
 * see that help fits the step and does not repeat itself too soon.
 */
import { Hono } from 'hono';
import { beforeEach, expect, test, vi } from 'vitest';
import type { VoiceConsentHeaders, VoicePurpose } from '../src/account/voiceConsent';
import type { ConversationEntry } from '../src/companion/conversation/conversation';
import type { ActivityHelpRequest, ActivityHelpScope } from '../src/companion/help/activityHelpClient';
import { foundationManifest } from '../src/content/foundation/foundations';
import { languageManifest } from '../src/content/journey/journey';
import { WORKBOOK_EDITION, workbookSteps } from '../src/content/workbook/steps';
import { api } from './api';
import { database } from './database';
import { exampleParents, type Family } from './families';
import { createRecordings } from './recordings';
import type { Service } from './service';
import { createStore } from './store';
import { openSession, sessionReply } from './tokens';

// The client has to address the same origin that the routes below are asked under.
vi.mock('../src/platform/serviceOrigin', () => ({ serviceOrigin: 'http://localhost', allowsLocalService: true }));
/**
 * These are loaded here and not at the top, so that they are evaluated with the replaced origin in
 * place.
 */
const { authorizedRequest, bindAuthorization } = await import('../src/api/client');
const { synthesizeLine } = await import('../src/companion/conversation/synthesizeLine');
const { answerActivityHelp, checkActivityHelp } = await import('../src/companion/help/activityHelpClient');
const { transcribeTurn } = await import('../src/companion/listening/transcribeTurn');

const version = 'v2';
/**
 * The client functions ask for a signal; this one is never aborted.
 */
const { signal } = new AbortController();
let service: Service;
let family: Family;
let asha: Family;
vi.spyOn(console, 'warn').mockReturnValue();
vi.spyOn(console, 'info').mockReturnValue();

// Everything that a test may change, such as consents, transcripts and the disclosure version, is
// built anew, so the order of the tests does not matter.
beforeEach(() => {
  const store = createStore();
  const settings = { voiceDisclosureVersion: version, readingVoiceDisclosureVersion: version } as Service['settings'];
  // Asking for readings throws, so a test that strays into them fails loudly.
  service = { store, settings, now: () => new Date(), transcripts: [], recordings: createRecordings(), readings: () => never() };
  const app = new Hono().route('/api', api(service)).route('/rest/v1', database(service));
  // The address and options go straight to the router, without a network or a port.
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => app.request(address, init));
  const familyOf = (id: string) => store.kept.families.find((one) => one.id === id)!;
  family = familyOf(exampleParents['Kabir (6 years, Class 1)']);
  asha = familyOf(exampleParents['Asha (3 years, Nursery)']);
  // The session is opened in the same store that the service reads, or its token would not be
  // known there.
  const { access_token: token } = sessionReply(store, openSession(store, family));
  bindAuthorization(async () => ({ token, owner: family.id, epoch: 1 }), () => true);
});
const never = () => {
  throw new Error('Not part of this test.');
};

/**
 * Gives the headers that go with a consent, and first records that consent if the family has none
 * for the purpose. A second call finds the same record and so sends the same id. A withdrawn
 * record is also found again, which lets a test withdraw a consent and still send its headers.
 */
function consent(purpose: VoicePurpose = 'tavro_conversation'): VoiceConsentHeaders {
  const child = family.children[0]!.id;
  const granted = family.consents.find((one) => one.purpose === purpose);
  const id = granted?.id ?? crypto.randomUUID();
  if (!granted) family.consents.push({ id, child_id: child, purpose, disclosure_version: version, granted_at: '', withdrawn_at: null });
  return { 'X-Tembari-Child': child, 'X-Tembari-Purpose': purpose, 'X-Tembari-Consent-Id': id, 'X-Tembari-Consent-Version': version };
}
/**
 * One byte stands for the recording, since the words come from the transcripts of the service.
 */
const turn = (headers: VoiceConsentHeaders) => transcribeTurn(new Uint8Array([1]), 'en', headers, signal);

test('a child is heard with the words that the service was given, and otherwise not understood', async () => {
  // One transcript serves one turn: the first turn gets it without the outer spaces, and the
  // second finds none left and gets an empty text.
  service.transcripts.push('  Which letter is this?  ');
  const headers = consent();
  expect(await turn(headers)).toBe('Which letter is this?');
  expect(await turn(headers)).toBe('');
  expect(await turn(consent('reading_practice'))).toBe('');
  // A JSON body in place of a recording is an input error, even with a valid consent.
  await expect(authorizedRequest('/api/stt', { method: 'POST', headers, json: {} })).rejects.toMatchObject({ status: 422 });
});

// A change either returns headers that replace the good ones, or alters the stored state and
// returns nothing. Wrong headers and a changed state can thus share one test.
test.each<[string, () => object | void, number, string]>([
  ['of another family', () => ({ 'X-Tembari-Child': asha.children[0]!.id }), 400, 'invalid_child'],
  ['for another purpose', () => ({ 'X-Tembari-Purpose': 'reading_practice' }), 403, 'voice_consent_required'],
  ['that was withdrawn', () => void (family.consents[0]!.withdrawn_at = 'now'), 403, 'voice_consent_required'],
  ['to an older text', () => void (service.settings.voiceDisclosureVersion = 'v3'), 403, 'voice_consent_required'],
  ['that was withdrawn and given anew', () => ({ 'X-Tembari-Consent-Id': crypto.randomUUID() }), 409, 'voice_consent_changed'],
])('consent %s lets no child be heard', async (_, change, status, code) => {
  const headers = consent();
  // The headers are made before the change runs, so there is a consent to withdraw and the headers
  // still name the older version. Spreading an empty result adds nothing.
  await expect(turn({ ...headers, ...change() })).rejects.toMatchObject({ status, code });
});

test('a companion says its answer, with the time of every word', async () => {
  const line = await synthesizeLine(' Look at the first letter. ', 'pelu', 'en', consent(), signal);
  expect(line).toMatchObject({ text: 'Look at the first letter.', aligned: true });
  // The sentence has five words, so five timings are expected.
  expect(line.words).toHaveLength(5);
});

/** A step as it lies before a child: of a reading lesson, or of the daily journey. */
const step = (activityId: string, number: string, revision = '2/null/'): ActivityHelpRequest => ({
  scope: {
    ...(activityId.startsWith('lj-')
      ? { experience: 'journey', contentVersion: languageManifest.version }
      : { experience: 'foundation', contentVersion: foundationManifest.version }),
    activityId,
    classId: 'class-1',
    language: activityId.includes('-hi-') ? 'hi' : 'en',
    companion: 'pelu',
    stepId: `${activityId}-${number}`,
    revision,
  },
  visible: {},
  attempt: { selected: null },
  support: [],
});
/**
 * Takes the activity from the front of the step's id: NUR01-S01 belongs to NUR01. The rest of the
 * request is borrowed from the reading step below, with the scope rewritten for the workbook.
 */
const workbookStep = (stepId: string, language: 'en' | 'hi' = 'en', support: string[] = []): ActivityHelpRequest => {
  const [activityId] = stepId.split('-') as [string];
  return { ...findCat, scope: { ...findCat.scope, experience: 'workbook', contentVersion: WORKBOOK_EDITION, activityId, stepId, language, revision: '0/0' }, support };
};
/**
 * Must be set before the table of questions further down, which is built while the module loads
 * and already calls workbookStep.
 */
const findCat = step('lf-v1-en-04', '03');
/**
 * Every question carries a valid consent, so a refusal in these tests comes from the help itself.
 */
const ask = (request: ActivityHelpRequest, question: string, history: ConversationEntry[] = []) => answerActivityHelp(request, question, history, consent(), signal);

test('there is help with the steps that are known, and with no others', async () => {
  await checkActivityHelp(findCat.scope, consent(), signal);
  // Each change spoils one part of a scope that was just accepted. The name constructor is one
  // that plain objects inherit, so it shows that an experience is not looked up carelessly.
  for (const change of [{ stepId: 'x' }, { contentVersion: 'foundations-v2' }, { experience: 'constructor' }]) {
    await expect(checkActivityHelp({ ...findCat.scope, ...change } as ActivityHelpScope, consent(), signal)).rejects.toMatchObject({ code: 'activity_help_unavailable' });
  }
});

test('an answer for another step, or with more in its scope, is refused', async () => {
  // Keeps the fetch that reaches the service. The replacement below calls it; calling fetch there
  // would call the replacement itself without end.
  const send = fetch;
  for (const change of [{ revision: '2/1/' }, { also: 'this' }]) {
    vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
      const reply = (await (await send(address, init)).json()) as { scope: object };
      // The service answers correctly and only the scope is altered on the way back, so it is the
      // client that must notice. A different revision and an additional key are both enough for a
      // refusal.
      return Response.json({ ...reply, scope: { ...reply.scope, ...change } });
    });
    await expect(ask(findCat, 'Which one?')).rejects.toMatchObject({ code: 'activity_help_scope_changed' });
  }
});

// Each row is a question, the step it is asked about and the exact answer. The attempt, the
// support already given and the revision all steer the answer: on step 04 the revision 3/null/0 is
// told that C is in place, and 3/null/1 that the pieces got mixed up. For the workbook step, no
// support, a hint, and a hint with the model lead to three different answers. The last row takes
// its prompt from the workbook, so that a new wording there needs no change here.
test.each<[string, ActivityHelpRequest, string]>([
  ['Which one is it?', findCat, 'Two words start with C. Now look in the middle.'],
  ['Why?', { ...findCat, attempt: { selected: 0 } }, 'That one says mat. Two words start with C. Now look in the middle.'],
  ['Is it cot?', findCat, 'That one says cot. Two words start with C. Now look in the middle.'],
  ['Is it cat?', findCat, 'I think so too. Tap it!'],
  ['Which one?', { ...findCat, support: ['authored-hint'] }, 'Two words start with C. Now look in the middle.'],
  ['What does mat mean?', findCat, 'Mat! It is soft and flat, and we sit on it.'],
  ['Why is the sky blue?', findCat, 'What a good question! Ask it at home tonight. Two words start with C. Now look in the middle.'],
  ['My tummy hurts.', findCat, 'Oh dear! Tell your grown-up now. I will wait right here.'],
  ['Aage kya?', step('lf-v1-en-04', '04', '3/null/0'), 'You have C. Say the word slowly: what comes next?'],
  ['What now?', step('lf-v1-en-04', '04', '3/null/1'), 'The pieces got mixed up! Start again, with C first.'],
  ['What is O?', step('lf-v1-en-04', '01'), 'O is round like an orange. Make your lips round too!'],
  ['Which one?', step('lj-v1-en-3', '1'), 'T has a bar across, and a foot that curls.'],
  ['And now?', step('lj-v1-en-4', '0', '0/null/3'), 'You have M. Say the word slowly: what comes next?'],
  ['Is it right?', step('lj-v1-en-3', '1', '1/true/'), 'Yes, that is it! On we go.'],
  ['कौन-सा?', step('lf-v1-hi-04', '03'), 'बोलकर देखो: मा, ला। दोनों के साथ एक डंडी है।'],
  ['मुझे भूख लगी है', step('lf-v1-hi-04', '03'), 'अरे! अभी अपने बड़े को बताओ। मैं यहीं हूँ।'],
  ['Which one?', workbookStep('NUR01-S01'), 'Look at its shape. Which one is just as round?'],
  ['Which one?', workbookStep('NUR01-S01', 'en', ['hint']), 'Say what you see in each picture. Which name comes twice?'],
  ['Why?', workbookStep('NUR01-S01', 'en', ['hint', 'model']), 'A ball and a ball. They are the same!'],
  ['फिर से बोलो', workbookStep('LKG01-S01', 'hi'), `एक बार और, धीरे-धीरे। ${workbookSteps.find(({ id }) => id === 'LKG01-S01')!.speech.prompt.hi}`],
])('“%s” is answered for the very step', async (question, request, answer) => {
  expect(await ask(request, question)).toBe(answer);
});

// Asks twice about each step, in English and then in Hindi, whatever the language of the lesson.
// Misses are collected and compared at the end, so that one run names them all.
test.each([foundationManifest, languageManifest])('no step of $version is left without help, and asking again helps further', async ({ lessons }) => {
  const found: string[] = [];
  for (const { id, language, steps } of lessons) {
    // The range is the Devanagari script. An answer in a Hindi lesson may hold no Latin letter,
    // and one in another lesson no Devanagari, even when the question came in the other language.
    const strange = language === 'hi-IN' ? /[a-z]/i : /[\u0900-\u097f]/;
    for (const { id: stepId, type } of steps) {
      const history: ConversationEntry[] = [];
      for (const question of ['Help!', 'मदद करो']) {
        // The lesson's id and the hyphen are cut off because step puts them back: lf-v1-en-04-03
        // becomes 03.
        const answer = await ask(step(id, stepId.slice(id.length + 1)), question, history);
        // A story is read whole, and what is done away from the screen takes more words.
        const tooLong = answer.length > 90 && type !== 'story' && type !== 'talk';
        if (tooLong || strange.test(answer) || history.some(({ content }) => content === answer)) found.push(`${stepId}: ${answer}`);
        // The service learns what was already said from this history alone, so both sides of the
        // talk are added after each answer.
        history.push({ role: 'user', content: question }, { role: 'assistant', content: answer });
      }
    }
  }
  expect(found).toEqual([]);
});

// Nine questions go three times through the same three answers.
test('who asks on and on hears everything in turn', async () => {
  const heard: string[] = [];
  const history: ConversationEntry[] = [];
  for (let time = 0; time < 9; time += 1) {
    const answer = await ask(findCat, 'Help!', history);
    heard.push(answer);
    history.push({ role: 'user', content: 'Help!' }, { role: 'assistant', content: answer });
  }
  const [first, second, third] = heard;
  // Without this, one answer given nine times would also pass the comparison below.
  expect(new Set(heard).size).toBe(3);
  expect(heard).toEqual([first, second, third, first, second, third, first, second, third]);
});

// Both languages are tried for each step, with no support given yet. An answer counts as a miss if
// it equals the model sentence, which gives the solution away, or anything heard before.
test('who asks three times about a step of the workbook hears three things, and never its answer', async () => {
  const found: string[] = [];
  for (const { id, speech } of workbookSteps) {
    for (const language of ['en', 'hi'] as const) {
      const history: ConversationEntry[] = [];
      for (const question of ['Help!', 'मदद करो', 'Help!']) {
        const answer = await ask(workbookStep(id, language), question, history);
        if (answer === speech.model[language] || history.some(({ content }) => content === answer)) found.push(`${id}: ${answer}`);
        history.push({ role: 'user', content: question }, { role: 'assistant', content: answer });
      }
    }
  }
  expect(found).toEqual([]);
});
