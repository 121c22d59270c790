/** What a teaching film shows and takes, as its page reports it. */
import type { TeachingMessage } from './channel';

/**
 * The stage goes from opening through ready to configured, or from wherever it is to posters.
 */
interface PlayerState {
  /** The posters stay for good once the page has failed. */
  stage: 'opening' | 'ready' | 'configured' | 'posters';
  playing: boolean;
  ended: boolean;
  /**
   * Set by the page's reports while it works, and by step once the posters have taken over.
   */
  beat: 0 | 1 | 2;
  /** Which shells the child has tapped. */
  selected: readonly number[];
}

export const closedPlayer: PlayerState = { stage: 'opening', playing: false, ended: false, beat: 0, selected: [] };

type PlayerEvent = TeachingMessage | { type: 'pause' | 'restart' | 'step' } | { type: 'tap'; index: number };

/**
 * Takes in both the page's messages and the app's own events. Without changing the old state it
 * returns the next one, or the same object where an event has no effect.
 */
export function nextPlayer(state: PlayerState, event: PlayerEvent): PlayerState {
  switch (event.type) {
    case 'ready':
      // A ready that comes later than the first can't set a configured player back.
      return state.stage === 'opening' ? { ...state, stage: 'ready' } : state;
    case 'configured':
      // The page may answer after the app has given up waiting; the posters stay all the same.
      return state.stage === 'posters' ? state : { ...state, stage: 'configured' };
    case 'beat':
      // A new beat means that the film is running or has been moved, so it no longer counts as
      // ended.
      return { ...state, beat: event.beat, ended: false };
    case 'state':
      return { ...state, playing: event.playing };
    case 'selection':
      return { ...state, selected: event.selected };
    case 'ended':
      return { ...state, ended: true, playing: false };
    case 'error':
      // Beat and selection are kept, so the posters carry on from where the film was.
      return { ...state, stage: 'posters', playing: false };
    case 'pause':
      return { ...state, playing: false };
    case 'restart':
      return { ...state, ended: false, beat: 0, selected: [] };
    case 'step':
      return { ...state, beat: ((state.beat + 1) % 3) as PlayerState['beat'] };
    case 'tap':
      // A second tap on the same shell takes it out again: [1, 3] with a tap on 1 becomes [3].
      return { ...state, selected: state.selected.includes(event.index) ? state.selected.filter((one) => one !== event.index) : [...state.selected, event.index] };
  }
}
