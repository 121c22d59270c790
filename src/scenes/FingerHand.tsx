import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useObjectSound } from '../audio/useObjectSound';
import { box, line } from '../pictures/shapes';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Instruction } from './Instruction';
import { useLearningSizes } from './LearningVisual';

const [skin, edge, shade] = ['#D99C6E', '#9C6240', '#C98A5C'];
const tops = [40, 20, 30, 52];
const thumb = 4;

function hand(folded: number | null) {
  const finger = (top: number, index: number) => {
    const [x, y, height] = [94 + 22 * index, folded === index ? 90 : top, folded === index ? 30 : 110 - top];
    const nail = folded === index ? line(`M${x + 4} 104h12`, edge, 2, 'opacity=".6"') : box(x + 5, y + 4, 10, 10, 5, '#F4CDB0');
    return box(x, y, 20, height + 8, 10, skin, `stroke="${edge}" stroke-width="2.5"`) + nail;
  };
  const way = folded === thumb ? 'M106 133L84 124' : 'M107 127L64 84';
  const fingers = tops.map(finger);
  const [behind, before] = [fingers.filter((_, index) => index !== folded), fingers.filter((_, index) => index === folded)];
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 180">' +
    behind.join('') +
    line(way, edge, 27) +
    box(92, 86, 88, 82, 28, skin, `stroke="${edge}" stroke-width="2.5"`) +
    line(way, skin, 22) +
    line('M112 140C126 150 148 150 160 138M118 122C134 128 150 126 162 116', shade, 3) +
    before.join('') +
    '</svg>'
  );
}

const words = {
  en: { instruction: 'Tap one finger to fold it. Count the fingers still up.', finger: 'Finger' },
  hi: { instruction: 'एक उँगली मोड़ने के लिए उसे छुओ। फिर खड़ी उँगलियाँ गिनो।', finger: 'उँगली' },
};

/** A hand that folds one finger at a time. */
export function FingerHand() {
  const text = words[useLearningSizes()?.language === 'hi' ? 'hi' : 'en'];
  const { grow } = useLessonRoom();
  const sounds = useObjectSound();
  const [folded, setFolded] = useState<number | null>(null);
  const places = tops.map((top, index) => ({ left: 82 + 22 * index, top: folded === index ? 83 : top - 15 })).concat({ left: 43, top: 65 });
  return (
    <>
      <Instruction>{text.instruction}</Instruction>
      <View style={[styles.hand, { width: 240 * grow, height: 180 * grow }]}>
        <SvgXml xml={hand(folded)} width={240 * grow} height={180 * grow} />
        {places.map(({ left, top }, finger) => (
          <View key={finger} style={[styles.finger, { left: left * grow, top: top * grow }]}>
            <LivelyButton
              accessibilityRole="checkbox"
              aria-checked={folded === finger}
              aria-label={`${text.finger} ${finger + 1}`}
              disabled={folded !== null && folded !== finger}
              onPress={() => {
                sounds.play('hands');
                setFolded(folded === finger ? null : finger);
              }}
              style={{ width: 42 * grow, height: 56 * grow }}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  hand: { alignSelf: 'center' },
  finger: { position: 'absolute' },
});
