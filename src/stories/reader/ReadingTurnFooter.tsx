/*
 * The footer for reading a line aloud, with one of two sets of controls. While the practice counts
 * as an attempt, it shows the listening bubble or a message, with buttons to send or discard.
 * Between attempts it offers to play the line or word and to start listening. What is shown is
 * derived from the state passed in and taps go straight to methods of the turn, so the progress of
 * the turn is not kept here.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ActivityFooter } from '../../ui/ActivityFooter';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import type { IconName } from '../../ui/Icon';
import { useMoves } from '../../ui/lesson/useMoves';
import { s } from '../../ui/theme';
import { canBeHeard, isAttempt } from '../reading/readingPractice';
import type { ReadingTurn, ReadingTurnState } from '../reading/readingTurn';
import { useReaderRoom } from '../reading/useReaderRoom';
import { ListeningBubble } from './ListeningBubble';

interface ReadingTurnFooterProps {
  turn: ReadingTurn;
  state: ReadingTurnState;
}

/**
 * Both tongues need the same keys, because the two footers look up turn.tongue and take the texts
 * out by name. The short forms are for tiny rooms; there the long form still serves as the
 * accessibility label.
 */
const says = {
  en: {
    send: 'I’ve finished reading — send',
    sendShort: 'Send',
    discard: 'Stop — discard recording',
    discardShort: 'Discard',
    hearLine: 'Hear this line',
    hearWord: 'Hear this word again',
    readLine: 'Listen to me read',
    sayWord: 'Try the word',
  },
  hi: {
    send: 'मैंने पढ़ लिया — भेजें',
    sendShort: 'भेजें',
    discard: 'रोकें — रिकॉर्डिंग रद्द करें',
    discardShort: 'रद्द करें',
    hearLine: 'पंक्ति सुनो',
    hearWord: 'शब्द फिर सुनो',
    readLine: 'मुझे पढ़ते सुनो',
    sayWord: 'शब्द बोलो',
  },
} as const;

/** What the companion and the child do with the line in turns. */
export const ReadingTurnFooter = (props: ReadingTurnFooterProps) => (
  <ActivityFooter>{isAttempt(props.state.practice) ? <WhileRecording {...props} /> : <BetweenTurns {...props} />}</ActivityFooter>
);

function WhileRecording({ turn, state: { practice } }: ReadingTurnFooterProps) {
  const { tiny, flat } = useReaderRoom();
  const { send, sendShort, discard, discardShort } = says[turn.tongue];
  // An attempt has phases other than listening. In those the message takes the place of the bubble
  // and the send button goes, but discard stays, so the child can still get out.
  const listening = practice.phase === 'listening';
  return (
    <View style={[styles.column, flat && styles.beside]}>
      <View style={flat && styles.news}>
        {listening ? (
          <ListeningBubble listener={turn.listener} language={turn.tongue} compact={tiny || flat} />
        ) : (
          <AppText translate={false} accessibilityLiveRegion="polite" style={styles.status}>
            {practice.message}
          </AppText>
        )}
      </View>
      <View style={[styles.row, flat && styles.rest]}>
        {listening && <Choice title={tiny ? sendShort : send} label={send} primary onTap={turn.send} />}
        <Choice title={tiny ? discardShort : discard} label={discard} onTap={turn.discard} />
      </View>
    </View>
  );
}

/**
 * Both buttons rest while something is being heard; the first also needs a clip, the second a line
 * with words that can be heard. A missing line counts as empty text. The microphone is the primary
 * button until a result is correct, so it is primary before the first try too.
 */
function BetweenTurns({ turn, state: { target, clip, hearing, line, guide, practice } }: ReadingTurnFooterProps) {
  // A target word changes the titles only. The same hearAgain and listen run for a line and for a
  // word, so the turn itself must know which is meant.
  const { hearLine, hearWord, readLine, sayWord } = says[turn.tongue];
  return (
    <View style={[styles.column, styles.row]}>
      <Choice title={target ? hearWord : hearLine} icon="volume-high-outline" disabled={hearing || !clip} onTap={turn.hearAgain} />
      <Choice
        title={target ? sayWord : readLine}
        icon="mic-outline"
        primary={!practice.result?.correct}
        beckons={!hearing && (guide === 'readLine' || guide === 'sayWord')}
        disabled={hearing || !canBeHeard(turn.lines[line]?.text ?? '')}
        onTap={turn.listen}
      />
    </View>
  );
}

interface ChoiceProps {
  title: string;
  label?: string;
  icon?: IconName;
  primary?: boolean;
  disabled?: boolean;
  /** It is the child's turn to press this. */
  beckons?: boolean;
  onTap: () => void;
}

function Choice({ title, label = title, icon, primary = false, disabled = false, beckons = false, onTap }: ChoiceProps) {
  const { style: moving, press: give, play } = useMoves();
  // An effect event sees the latest play without being a dependency, so the hop comes when beckons
  // turns true and not at each render. If the guide went straight from 'readLine' to 'sayWord',
  // beckons would stay true and there would be no second hop.
  const beckon = useEffectEvent(() => play('hop'));
  useEffect(() => {
    if (beckons) beckon();
  }, [beckons]);
  return (
    <Animated.View style={[styles.choice, moving]}>
      <Button
        variant={primary ? 'primary' : 'secondary'}
        title={title}
        accessibilityLabel={label}
        icon={icon}
        disabled={disabled}
        onPress={onTap}
        onTouch={give}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 10 },
  beside: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  news: { width: '30%' },
  rest: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  choice: { flex: 1 },
  status: { ...s.body, textAlign: 'center' },
});
