/*
 * Answers two HTTP routes: one describes the spoken audio on offer, the other returns a recording
 * of a single sentence with the timing of its words. Both rest on one offer computed at load time,
 * whose hashes a client has to send back. A recording request is tied to a parent and child,
 * parsed, compared with the offer, and then looked up or spoken through the service's recordings.
 * A sentence from the workbook also starts speaking ahead, even when its own recording is missing.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { lessonSpeechSegments, longestSentence } from '../src/audio/lesson/lessonSpeech';
import { AUTHORED_AUDIO_CAPABILITY, audioPolicies, contentScopes } from '../src/audio/served/authoredAudio';
import { SELECTABLE_COMPANIONS } from '../src/lib/companionIds';
import { sha256Utf8 } from '../src/lib/sha256';
import { voiceRevision } from '../tools/voices/speak';
import { childOf } from './families';
import { isKindnessLine } from './kindnessLines';
import { observationOffer } from './observations';
import { clipKey } from './recordings';
import { Refusal } from './refusal';
import type { Service } from './service';
import { createSpeakingAhead } from './speakAhead';
import { signedIn } from './tokens';

/**
 * Computed once at load, so its hashes hold for the life of the process. voice_revision hashes the
 * revisions of all companions together: a change to one companion's revision changes the value for
 * the others too.
 */
const offer = {
  schema_version: AUTHORED_AUDIO_CAPABILITY,
  format: 'mp3_44100_128',
  voice_revision: sha256Utf8(SELECTABLE_COMPANIONS.map(voiceRevision).join()),
  model_id: 'flite-slt, espeak-ng',
  voices: Object.fromEntries(SELECTABLE_COMPANIONS.map((companion) => [companion, `tembari-${companion}`])),
  // Any sentence of the app may be asked for, so these catalogues never change.
  catalogs: Object.fromEntries(contentScopes.map((scope) => [scope, { available: true, edition: sha256Utf8(scope) }])),
  supported_policies: audioPolicies,
  max_text_characters: longestSentence,
};
/**
 * The hash covers the offer before the revision is added to it. A new sentence limit, for example,
 * gives a new revision, and check then answers 409 to requests that quote the old one.
 */
const audio = { ...offer, policy_revision: sha256Utf8(JSON.stringify(offer)) };

const recordingRequest = v.object({
  schema_version: v.literal(audio.schema_version),
  policy_revision: v.string(),
  audio_policy: v.picklist(audioPolicies),
  content_scope: v.picklist(contentScopes),
  content_edition: v.string(),
  text: v.pipe(v.string(), v.maxLength(longestSentence)),
  text_sha256: v.string(),
  language: v.picklist(['en', 'hi']),
  companion: v.picklist(SELECTABLE_COMPANIONS),
  voice_id: v.string(),
  voice_revision: v.string(),
  model_id: v.string(),
  format: v.literal(audio.format),
  profile: v.literal('warm'),
  performance: v.literal('plain'),
});

/**
 * Throws at the first difference, so the order decides which code a request with several gets. The
 * 409 codes mean the client's copy of the offer differs, the 422 codes that the text doesn't pass.
 */
function check(asked: v.InferOutput<typeof recordingRequest>) {
  const { text, companion, content_scope: scope } = asked;
  if (asked.policy_revision !== audio.policy_revision) throw new Refusal(409, 'audio_policy_revision_mismatch');
  if (asked.content_edition !== audio.catalogs[scope]!.edition) throw new Refusal(409, 'content_update_required');
  const sameVoice = asked.voice_id === audio.voices[companion] && asked.voice_revision === audio.voice_revision;
  if (!sameVoice || asked.model_id !== audio.model_id) throw new Refusal(409, 'audio_identity_mismatch');
  if (asked.text_sha256 !== sha256Utf8(text)) throw new Refusal(422, 'text_digest_mismatch');
  const sentences = lessonSpeechSegments(text);
  // The splitter must return the text unchanged as its one segment. Two sentences, or a text it
  // would trim, are refused.
  if (sentences.length !== 1 || sentences[0] !== text) throw new Refusal(422, 'unauthored_text');
}

/** Recordings of the companions, one sentence at a time, with the time of every word. */
export function companionVoice({ store, recordings, settings }: Service) {
  const routes = new Hono();
  const speakAhead = createSpeakingAhead(recordings);
  const checkChild = (authorization?: string, child?: string) => childOf(signedIn(store, authorization).family, child);

  // Anyone may ask what the service can do; whoever gives a name must give a true one.
  routes.get('/capabilities', (c) => {
    const authorization = c.req.header('Authorization');
    if (authorization) checkChild(authorization, c.req.header('X-Tembari-Child'));
    return c.json({ schema_version: 'learning_capabilities.v2', audio, observations: observationOffer(settings.observations) });
  });

  routes.post('/recording', async (c) => {
    checkChild(c.req.header('Authorization'), c.req.header('X-Tembari-Child'));
    const asked = v.parse(recordingRequest, await c.req.json());
    check(asked);

    const { audio_policy: policy, content_edition: edition, ...echo } = asked;
    const line = { text: asked.text, speaker: asked.companion, language: asked.language };
    const saved = recordings.saved(line);
    // Kindness lines count as kept before they are first recorded: they are spoken under any
    // policy, and generation_performed stays false for them.
    const kept = saved !== undefined || isKindnessLine(asked.text);
    const recording = await (saved ?? (kept || policy === 'saved_first_dynamic' ? recordings.speak(line) : undefined));
    const reply = {
      ...echo,
      policy_applied: policy,
      catalog_edition: edition,
      clip_key: clipKey(line),
      generation_performed: Boolean(recording && !kept),
    };
    if (asked.content_scope === 'workbook') speakAhead(asked.text, asked.language);
    // A missing recording is an ordinary 200 answer, told apart by its status field.
    if (!recording) return c.json({ ...reply, status: 'missing', timing_status: 'unavailable', words: [] });
    return c.json({
      ...reply,
      status: 'ready',
      source: 'saved_local',
      prior_generation: Boolean(saved && recording.generated),
      audio_base64: recording.base64,
      audio_sha256: recording.digest,
      bytes: recording.bytes,
      timing_status: 'aligned',
      timing_offsets: 'utf-16',
      words: recording.words,
    });
  });

  return routes;
}
