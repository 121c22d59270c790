/** How the companion looks at this moment of an activity. */
interface Moment {
  stage: string;
  voicePhase?: string;
  outcome?: string | null;
  error?: boolean;
  paused?: boolean;
  acknowledged?: boolean;
}

/**
 * The first line that fits decides, so the order ranks the signs: a pause beats the voice, a
 * listening voice beats the stage, and a finished activity stays a celebration even with an error.
 */
function reactionOf({ stage, voicePhase = '', outcome, error, paused, acknowledged }: Moment) {
  if (paused) return 'calm';
  if (voicePhase === 'listening') return 'listen';
  if (voicePhase === 'checking' || voicePhase === 'loading') return 'think';
  if (stage === 'complete') return 'celebrate';
  if (stage === 'prayer') return 'prayer';
  if (stage === 'question' && outcome === 'correct') return 'approve';
  if (stage === 'question' && outcome === 'incorrect') return 'encourage';
  // Stands below the answers, so an error at a correct question still gives `approve`, while
  // during teaching it gives `encourage` instead of `present`.
  if (error || voicePhase === 'unavailable') return 'encourage';
  if (stage === 'loading') return 'calm';
  if (stage === 'manners') return acknowledged ? 'gratitude' : 'heart';
  if (stage === 'away') return acknowledged ? 'approve' : 'encourage';
  if (stage === 'intro' || voicePhase === 'greeting' || voicePhase === 'introduction') return 'welcome';
  if (stage === 'teaching') return 'present';
  return voicePhase === 'responding' || voicePhase === 'help' ? 'encourage' : 'think';
}

export function selectCompanionReaction(moment: Moment) {
  const id = reactionOf(moment);
  return { id, state: `reaction-${id}` as const };
}
