/** Asks the service about the very step that a child has in front of it. */
import * as v from 'valibot';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { authorizedRequest } from '../../api/client';
import type { ConversationEntry } from '../conversation/conversation';
import { turnCancelled } from '../listening/turn';

/** Names what help is asked about; an answer for anything else is refused. */
export interface ActivityHelpScope extends Record<string, string> {
  experience: 'weekly' | 'uvi' | 'journey' | 'foundation' | 'workbook';
  activityId: string;
  classId: string;
  language: 'en' | 'hi';
  companion: string;
  stepId: string;
  contentVersion: string;
  /** What the child has done on this step, joined by slashes. */
  revision: string;
}

export interface ActivityHelpRequest {
  scope: ActivityHelpScope;
  /** What the child sees. */
  visible: Readonly<Record<string, unknown>>;
  /** What the child has tried. */
  attempt: Readonly<Record<string, unknown>>;
  /** The help that was given already. */
  support: readonly string[];
}

const capabilities = v.object({ enabled: v.literal(true), contract: v.literal('activity_help.v1'), grounding: v.literal('server-owned') });
const answerReply = v.object({
  scope: v.record(v.string(), v.unknown()),
  answer: v.pipe(v.string(), v.maxLength(1200), v.trim(), v.nonEmpty()),
});

/** Fails unless the companion can help with this activity. */
export async function checkActivityHelp(scope: ActivityHelpScope, headers: VoiceConsentHeaders, signal: AbortSignal) {
  const reply = await authorizedRequest('/api/activity-help/capabilities', { method: 'POST', headers, json: { scope }, timeoutMs: 20_000, signal });
  if (v.is(capabilities, reply)) return;
  throw new ApiError('Your companion could not open this activity. You can still use Hint.', 503, 'activity_help_unavailable');
}

const isSameScope = (asked: ActivityHelpScope, answered: Record<string, unknown>) => {
  const fields = Object.entries(asked);
  return Object.keys(answered).length === fields.length && fields.every(([field, value]) => answered[field] === value);
};

export async function answerActivityHelp(
  request: ActivityHelpRequest,
  question: string,
  history: readonly ConversationEntry[],
  headers: VoiceConsentHeaders,
  signal: AbortSignal,
) {
  if (!question.trim() || question.length > 600) throw new ApiError('Ask one short question.', 422, 'invalid_question');
  const reply = v.safeParse(
    answerReply,
    await authorizedRequest('/api/activity-help/answer', {
      method: 'POST',
      headers,
      json: { ...request, question, history: history.slice(-8) },
      timeoutMs: 35_000,
      signal,
    }),
  );
  if (signal.aborted) throw turnCancelled('Conversation ended.');
  if (!reply.success || !isSameScope(request.scope, reply.output.scope)) {
    throw new ApiError('That explanation did not match this step. Ask again.', 409, 'activity_help_scope_changed');
  }
  return reply.output.answer;
}
