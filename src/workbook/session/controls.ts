/*
 * Works out, from a session's state and the kind of step, which main button to show and what else
 * the child may do. It keeps nothing between calls: the phase, the heard question, the locked
 * answer and the current step's evidence are read afresh. The main button can be 'next' while
 * canGoOn is still false, so a caller needs both.
 */
import type { WorkbookInteractionSpec } from '../../content/workbook/interaction';
import { wasTaught, type WorkbookSessionState } from './evidence';

export type MainAction = 'hearStep' | 'tryVoice' | 'pause' | 'resume' | 'seeHow' | 'tryAgain' | 'next';

export type Controls = ReturnType<typeof controlsOf>;

/** What a child can do now. */
export function controlsOf(state: WorkbookSessionState, { unscored, kind }: Pick<WorkbookInteractionSpec, 'unscored' | 'kind'>) {
  const { phase, role, promptHeard, responseLocked } = state;
  const entry = state.evidence[state.stepIndex]!;
  const busy = phase === 'loading' || phase === 'speaking' || phase === 'paused';
  const taught = wasTaught(entry);
  // A locked not_yet, uncertain or unobserved answer may be tried again.
  const mayRetry = responseLocked && entry.result !== 'target' && entry.result !== 'unscored';

  function main(): MainAction {
    if (phase === 'error') return 'tryVoice';
    if (phase === 'speaking') return 'pause';
    if (phase === 'paused') return 'resume';
    // After a hint or the model, the question comes again.
    if (phase === 'idle' || (!responseLocked && (role !== 'prompt' || !promptHeard))) return 'hearStep';
    // Asked before the retry, so on an unscored step even an uncertain answer leads to the
    // explanation first.
    if (responseLocked && unscored && !taught) return 'seeHow';
    return mayRetry ? 'tryAgain' : 'next';
  }

  return {
    entry,
    busy,
    loading: phase === 'loading',
    main: main(),
    /** The film of what was just said is there to watch. */
    hasFilm: phase === 'answer' && (role === 'model' || role === 'feedback') && entry.helpDelivered.includes(role),
    canAnswer: phase === 'answer' && promptHeard && !responseLocked,
    canReplay: !busy && phase !== 'idle',
    mayRetry,
    canGoOn: phase === 'answer' && responseLocked && (taught || !unscored || kind === 'observation'),
    over: phase === 'finished' || phase === 'deferred',
  };
}
