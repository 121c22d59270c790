/*
 * Hosts the film's page and carries messages both ways. Commands go in as a script call; what the
 * page says is parsed before `onMessage` gets it, and a page that fails is reported there as an
 * `error`.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { scriptJson } from '../../lib/page/json';
import { PageView, type PageHandle } from '../../platform/PageView';
import { parseTeachingMessage, TEACHING_CHANNEL, type TeachingCommand, type TeachingMessage } from './channel';

const page: number = require('../../../generated/pages/teaching-stage.html');

export interface TeachingStageHandle {
  /** Before the page is there, nobody hears it. */
  send(command: TeachingCommand): void;
}

interface TeachingStageProps {
  onMessage: (message: TeachingMessage) => void;
  label: string;
  ref?: Ref<TeachingStageHandle>;
}

/** The page that plays the films. It is clear: what lies beneath shows until it draws. */
export function TeachingStage({ onMessage, label, ref }: TeachingStageProps) {
  const view = useRef<PageHandle>(null);
  // The handle stays the same, because `view.current` is read anew at each call. The channel comes
  // after the spread, so a command can't replace it.
  useImperativeHandle(
    ref,
    () => ({ send: (command) => view.current?.run(`window.TembariTeaching?.receive(${scriptJson({ ...command, channel: TEACHING_CHANNEL })})`) }),
    [],
  );
  return (
    <PageView
      ref={view}
      source={{ file: page }}
      background="transparent"
      sound="touched"
      mayOpen={(address) => address === 'about:blank'}
      onMessage={(data) => {
        // Whatever doesn't parse is dropped without a word.
        const message = parseTeachingMessage(data);
        if (message) onMessage(message);
      }}
      onFail={() => onMessage({ type: 'error' })}
      label={label}
      style={StyleSheet.absoluteFill}
    />
  );
}
