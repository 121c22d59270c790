/** While a child asks a companion for help, the conversation speaks through every stage that shows this companion. */
import { useSyncExternalStore } from 'react';
import { createState } from '../lib/state';
import type { CompanionPresentation } from './channel';
import type { ConversationPhase } from './conversation/moments';
import type { Talk } from './conversation/talk';

export interface ActivityHelpPresentation extends Talk {
  /** Names the step that the help belongs to, and whose it is. */
  key: string;
  buddy: string;
  active: boolean;
  /** What touching the companion does meanwhile. */
  action: () => void;
}

const { current, change, subscribe } = createState<{ help?: ActivityHelpPresentation }>({});

export const publishActivityHelp = (help: ActivityHelpPresentation) => change({ help });

/** The help of another step stays: a button that leaves late must not silence its successor. */
export function clearActivityHelp(key: string) {
  if (current().help?.key === key) change({ help: undefined });
}

export function useActivityHelpPresentation(buddy: string) {
  const { help } = useSyncExternalStore(subscribe, current, current);
  return help?.buddy === buddy ? help : undefined;
}

/** For whoever needs no more than that: a voice changes the rest ten times a second. */
export const useActivityHelpPhase = (key: string): ConversationPhase => {
  const phase = () => {
    const { help } = current();
    return help?.key === key ? help.phase : 'idle';
  };
  return useSyncExternalStore(subscribe, phase, phase);
};

interface Played extends CompanionPresentation {
  onPress?: () => void;
  onPlay?: (...played: never[]) => void;
}

export function withActivityHelp<Stage extends Played>(stage: Stage, help: ActivityHelpPresentation | undefined): Stage {
  if (!help?.active) return stage;
  const { key, phase, speech, volume, action } = help;
  return {
    ...stage,
    state: speech?.playing ? 'speaking' : phase === 'listening' ? 'reaction-listen' : 'reaction-think',
    text: speech?.text ?? '',
    position: speech?.position,
    duration: speech?.duration,
    timing: speech?.words,
    playing: speech?.playing,
    // Silent herself, she follows the child's voice.
    speechEnergy: phase === 'listening' ? (volume ?? 0) : stage.speechEnergy,
    utteranceId: `help/${key}/${speech?.text ?? ''}`,
    onPress: action,
    onPlay: () => action(),
  };
}
