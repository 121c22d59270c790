/** While a child asks a companion for help, the conversation speaks through every stage that shows this companion. */
import { useSyncExternalStore } from 'react';
import type { WordTiming } from '../audio/wordTiming';
import { createState } from '../lib/state';
import type { CompanionPresentation } from './channel';

export interface ActivityHelpPresentation {
  /** Names the step that the help belongs to, and whose it is. */
  key: string;
  buddy: string;
  active: boolean;
  /** Where the conversation is: "listening" while the child speaks. */
  phase: string;
  message: string;
  reply: string;
  speech?: { text: string; position: number; duration: number; words: readonly WordTiming[]; playing: boolean };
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

interface Played extends CompanionPresentation {
  onPress?: () => void;
  onPlay?: (...played: never[]) => void;
}

export function withActivityHelp<Stage extends Played>(stage: Stage, help: ActivityHelpPresentation | undefined): Stage {
  if (!help?.active) return stage;
  const { key, phase, speech, action } = help;
  return {
    ...stage,
    state: speech?.playing ? 'speaking' : phase === 'listening' ? 'reaction-listen' : 'reaction-think',
    text: speech?.text ?? '',
    position: speech?.position,
    duration: speech?.duration,
    timing: speech?.words,
    playing: speech?.playing,
    utteranceId: `help/${key}/${speech?.text ?? ''}`,
    onPress: action,
    onPlay: () => action(),
  };
}
