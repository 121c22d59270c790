/** No screen shows this yet. */
import * as v from 'valibot';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { authorizedRequest } from '../../api/client';
import type { ConversationEntry } from '../conversation/conversation';
import { assertCompanion } from '../conversation/synthesizeLine';
import { assertConversationLanguage, type ConversationLanguage } from '../listening/turn';
import { conversationActivities, type ConversationActivity } from './utterance';

export interface CompanionAnswer {
  answer: string;
  /** Something to do that the answer suggests. */
  activity?: ConversationActivity;
}

/**
 * Counted after trimming, in UTF-16 units: 600 passes and 601 is refused before any request.
 */
const longestQuestion = 600;
const entries = v.array(v.object({ role: v.picklist(['user', 'assistant']), content: v.string() }));
/**
 * The length is checked before trimming, so surrounding spaces count towards the 3000. An activity
 * that is not in the list becomes undefined and the answer survives; an answer of spaces alone
 * fails the whole reply.
 */
const reply = v.object({ answer: v.pipe(v.string(), v.maxLength(3000), v.trim(), v.nonEmpty()), activity: v.fallback(v.optional(v.picklist(conversationActivities)), undefined) });

/** A companion's answer to anything that a child asks at home. */
export async function answerTurn(
  question: string,
  companion: string,
  language: ConversationLanguage,
  history: readonly ConversationEntry[],
  headers: VoiceConsentHeaders,
  signal: AbortSignal,
): Promise<CompanionAnswer> {
  assertConversationLanguage(language);
  assertCompanion(companion);
  const asked = question.trim();
  if (!asked || asked.length > longestQuestion) throw new ApiError('Ask one short question.', 0, 'invalid_question');
  // The whole history is checked here, so one malformed old entry refuses the question even if it
  // would not have been sent.
  if (!v.is(entries, history)) throw new ApiError('Start a new short conversation.', 0, 'invalid_history');
  // Of ten entries the first two are left out, and each of the other eight is cut to 1400 units. A
  // request that rejects keeps its own error; only a body of the wrong shape becomes
  // 'invalid_answer' below.
  const answered = v.safeParse(
    reply,
    await authorizedRequest('/api/gk', {
      method: 'POST',
      headers,
      json: {
        question: asked,
        companion,
        language,
        history: history.slice(-8).map(({ role, content }) => ({ role, content: content.slice(0, 1400) })),
        context: { page: 'home-child', title: 'A child’s learning conversation: kind, age-appropriate explanations and questions' },
      },
      timeoutMs: 32_000,
      signal,
    }),
  );
  if (!answered.success) throw new ApiError('Your companion could not answer. Please try again.', 0, 'invalid_answer');
  const { answer, activity } = answered.output;
  // Without a suggestion the key is left out altogether.
  return activity ? { answer, activity } : { answer };
}
