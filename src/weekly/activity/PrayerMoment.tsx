/*
 * Shows a short thank-you prayer in two halves: a companion who says it before a morning picture,
 * and the prayer's words one phrase at a time. Neither half owns the sound. Both read the
 * narration around them and ask their parent for a replay or a pause through callbacks. The phrase
 * view follows the voice and the child's arrow taps alike, and whichever acted last decides what
 * is shown.
 */
import { useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { CompanionStage } from '../../companion/CompanionStage';
import { SpokenText, useNarrationHere, useSpokenWord } from '../../companion/SpokenText';
import type { CompanionRecord } from '../../content/companionPosters';
import { LargeText } from '../../ui/lesson/LargeText';
import { RoundButton } from '../../ui/RoundButton';
import { C } from '../../ui/theme';
import { prayerPhraseAt, prayerPhrases } from './prayerPhrases';

/** A morning: the sun with its ring of light, two soft hills, a heart and a star. */
const morning = '<svg viewBox="0 0 380 224" xmlns="http://www.w3.org/2000/svg"><rect width="380" height="224" fill="#FDEFD9"/><circle cx="190" cy="118" r="96" fill="#FDE3B8"/><circle cx="190" cy="118" r="74" fill="#FFF6E4"/><circle cx="190" cy="118" r="60" fill="#FBCF7F"/><path d="M0 168Q70 122 150 156Q216 182 250 224H0Z" fill="#BBDCC0"/><path d="M380 160Q300 118 226 168Q186 196 178 224H380Z" fill="#9CCBAA"/><path d="M62 76c-7-12-24-5-18 9c3 7 10 11 18 17c8-6 15-10 18-17c6-14-11-21-18-9Z" fill="#F2A58E"/><path d="M314 40l5 12l13 1l-10 8l3 13l-11-7l-11 7l3-13l-10-8l13-1Z" fill="#F6BE4F"/></svg>';

const words = {
  en: {
    title: 'A little thank-you', with: (name: string) => `With ${name}`, hear: (name: string) => `Hear the prayer with ${name}`, nothing: 'Share a quiet moment together.',
    back: 'Previous prayer line', next: 'Next prayer line', place: (at: number, all: number) => `Prayer line ${at} of ${all}`, silent: 'Read together. Listening is optional.', listen: 'Listen, or say it together.',
  },
  hi: {
    title: 'एक प्यारा-सा धन्यवाद', with: (name: string) => `${name} के साथ`, hear: (name: string) => `${name} के साथ फिर सुनो`, nothing: 'मिलकर एक शांत पल बिताएँ।',
    back: 'पिछली पंक्ति', next: 'अगली पंक्ति', place: (at: number, all: number) => `पंक्ति ${at}, कुल ${all}`, silent: 'साथ में पढ़ें। सुनना ज़रूरी नहीं है।', listen: 'सुनो या साथ में बोलो।',
  },
} as const;

/**
 * Both halves use this one test, so they shrink together. A window 361 wide and 800 high gets the
 * full size; 360 wide or 799 high is enough for the small one.
 */
const useCompact = () => {
  const { width, height } = useWindowDimensions();
  return height < 800 || width <= 360;
};

interface PrayerStageProps {
  language: 'en' | 'hi';
  buddy: CompanionRecord;
  onReplay: () => void;
}

/** A quiet moment before the lesson: the companion says the thank-you in the morning sun. */
export function PrayerStage({ language, buddy, onReplay }: PrayerStageProps) {
  const compact = useCompact();
  const narration = useNarrationHere();
  const playing = narration.phase === 'speaking';
  const say = words[language];
  // The companion has to fit its card, which clips what overflows: 174 in a height of 180, or 216
  // in 224. It stands on the card's bottom edge, so the spare 6 or 8 is left above.
  const stage = compact ? 174 : 216;
  return (
    <View style={styles.moment}>
      <LargeText size={compact ? 25 : 30} translate={false} accessibilityRole="header">
        {say.title}
      </LargeText>
      <LargeText size={15} font="strong" translate={false} style={styles.quiet}>
        {say.with(buddy.name)}
      </LargeText>
      <View style={[styles.card, { height: compact ? 180 : 224 }]}>
        <View aria-hidden style={styles.sky}>
          <SvgXml xml={morning} width="100%" height="100%" preserveAspectRatio="xMidYMax slice" />
        </View>
        <CompanionStage
          buddyId={buddy.id}
          state={playing ? 'speaking' : 'idle'}
          text={narration.text}
          voice={narration.voice}
          timing={narration.words}
          playing={playing}
          utteranceId={`prayer/${buddy.id}/${narration.text}`}
          teacherMode
          onPress={onReplay}
          accessibilityLabel={say.hear(buddy.name)}
          style={{ width: stage, height: stage }}
        />
      </View>
    </View>
  );
}

interface PrayerLinesProps {
  text: string;
  language: 'en' | 'hi';
  onPause: () => void;
}

/** One breath of the thank-you at a time, spoken or read together. */
export function PrayerLines({ text, language, onPause }: PrayerLinesProps) {
  const compact = useCompact();
  const narration = useNarrationHere();
  const word = useSpokenWord(narration);
  const phrases = prayerPhrases(text);
  // An index into phrases, or null while no word is being spoken. The prayer and the narration's
  // own text are both passed, since they reach this component by different ways.
  const spoken = word ? prayerPhraseAt(text, phrases, narration.text, narration.words, narration.position) : null;
  const [chosen, setChosen] = useState(0);
  const [heard, setHeard] = useState(spoken);
  // The view stays with the phrase that was said last, or with the one that the child turned to meanwhile.
  if (spoken !== heard) {
    // Setting state while rendering makes React run the component again at once, and this line
    // makes the two values equal so that the next pass skips the block. If phrase 1 was heard and
    // 2 begins, the view goes to 2; if the child then turns back to 1, it stays there until spoken
    // changes.
    setHeard(spoken);
    // Silence leaves the last phrase in view, yet heard still becomes null. So phrase 2, then
    // silence, then phrase 2 again counts as a change and brings the view back.
    if (spoken !== null) setChosen(spoken);
  }
  // With four phrases a chosen 6 becomes 3. With none the inner bound is -1 and the result 0,
  // which shows the fallback words and disables both arrows.
  const place = Math.max(0, Math.min(chosen, phrases.length - 1));
  const say = words[language];
  const step = (by: number) => () => {
    // The voice is paused before the step, because its next phrase would otherwise pull the view
    // away from the child's choice.
    onPause();
    setChosen(place + by);
  };
  return (
    <View style={styles.moment}>
      <View aria-live="polite" style={[styles.phrase, { minHeight: compact ? 106 : 128 }]}>
        <SpokenText size={compact ? 24 : 28} strong within={phrases[place] && { text, start: phrases[place].start }}>
          {phrases[place]?.text ?? say.nothing}
        </SpokenText>
      </View>
      <View style={styles.steps}>
        <RoundButton name="chevron-back" label={say.back} disabled={place === 0} onPress={step(-1)} />
        <View accessible aria-label={say.place(place + 1, phrases.length)} style={styles.marks}>
          {phrases.map((phrase, index) => (
            <View key={phrase.start} style={[styles.mark, index === place && styles.here]} />
          ))}
        </View>
        <RoundButton name="chevron-forward" label={say.next} disabled={place >= phrases.length - 1} onPress={step(1)} />
      </View>
      <LargeText size={14} font="body" translate={false} style={styles.quiet}>
        {narration.error ? say.silent : say.listen}
      </LargeText>
    </View>
  );
}

/**
 * The current mark is 24 wide and the others 8, so the place shows without colour too. With gaps
 * of 6, eleven marks take 164 of the 170 allowed; a twelfth wraps to a new row.
 */
const styles = StyleSheet.create({
  moment: { alignItems: 'center', gap: 10 },
  quiet: { color: C.muted },
  card: { width: '100%', maxWidth: 380, borderRadius: 30, overflow: 'hidden', alignItems: 'center', justifyContent: 'flex-end' },
  sky: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  phrase: { width: '100%', maxWidth: 460, justifyContent: 'center', borderRadius: 26, padding: 16, backgroundColor: C.paper, boxShadow: '0 1px 7px rgba(46, 42, 59, 0.14)' },
  steps: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  marks: { maxWidth: 170, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  mark: { width: 8, height: 8, borderRadius: 4, backgroundColor: C.line },
  here: { width: 24, backgroundColor: C.accent },
});
