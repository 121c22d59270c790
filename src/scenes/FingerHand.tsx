/*
 * Draws a hand as one SVG string and lays a checkbox over each finger; a press folds that finger,
 * and a second press raises it again. A single state, the index of the folded finger or null,
 * feeds the drawing as well as the places of the buttons. Both use the same 240 by 180 box, so
 * coordinates in the drawing and in the places have to be changed together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import { box, line } from '../pictures/shapes';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { Instruction } from './Instruction';
import { useLearningLanguage } from './LearningVisual';

const [skin, edge, shade] = ['#D99C6E', '#9C6240', '#C98A5C'];
/**
 * The height at which each of the four fingers ends, from left to right. Y grows downwards, so the
 * smallest number is the longest finger.
 */
const tops = [40, 20, 30, 52];
/**
 * The index after the four fingers. The thumb has no entry in tops, and its button is added last
 * so that the two agree.
 */
const thumb = 4;

/** First all edges and then all skin, so that palm and fingers are one hand. */
function hand(folded: number | null) {
  // The filter comes after the map, so that a missing finger doesn't shift the others. Finger 2
  // gives M148 118V40, from inside the palm up to ten below its top.
  const fingers = tops.map((top, index) => `M${104 + 22 * index} 118V${top + 10}`).filter((_, index) => index !== folded);
  // The thumb stays in the list even when folded, with a shorter way.
  const parts = [...fingers.map((way) => [way, 20] as const), [folded === thumb ? 'M106 133L84 124' : 'M107 127L64 84', 22] as const];
  // The margin goes on each side: 2.5 for the edge matches the fingers, whose lines are 5 wider in
  // all.
  const palm = (colour: string, more: number) => box(92 - more, 86 - more, 88 + 2 * more, 82 + 2 * more, 28 + more, colour);
  const nails = tops.map((top, index) => (index === folded ? '' : box(99 + 22 * index, top + 4, 10, 10, 5, '#F4CDB0'))).join('');
  // Only the four fingers get a stub, drawn last so that it lies over the palm.
  const stub = folded === null || folded === thumb ? '' : box(94 + 22 * folded, 90, 20, 30, 10, skin, `stroke="${edge}" stroke-width="2.5"`) + line(`M${99 + 22 * folded} 110h10`, edge, 2, 'opacity=".5"');
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 180">' +
    parts.map(([way, width]) => line(way, edge, width + 5)).join('') +
    palm(edge, 2.5) +
    parts.map(([way, width]) => line(way, skin, width)).join('') +
    palm(skin, 0) +
    nails +
    line('M112 140C126 150 148 150 160 138M118 124C134 130 150 128 162 118', shade, 3) +
    stub +
    '</svg>'
  );
}

const words = {
  en: { instruction: 'Tap one finger to fold it. Count the fingers still up.', finger: 'Finger' },
  hi: { instruction: 'एक उँगली मोड़ने के लिए उसे छुओ। फिर खड़ी उँगलियाँ गिनो।', finger: 'उँगली' },
};

/** A hand that folds one finger at a time. */
export function FingerHand() {
  const text = words[useLearningLanguage()];
  const sounds = useObjectSound();
  const [folded, setFolded] = useState<number | null>(null);
  const places = tops.map((top, index) => ({ left: 82 + 22 * index, top: folded === index ? 83 : top - 15 })).concat({ left: 43, top: 65 });
  return (
    <>
      <Instruction>{text.instruction}</Instruction>
      <View style={styles.hand}>
        <SvgXml xml={hand(folded)} width={240} height={180} />
        {places.map(({ left, top }, finger) => (
          <View key={finger} style={[styles.finger, { left, top }]}>
            <LivelyButton
              accessibilityRole="checkbox"
              aria-checked={folded === finger}
              aria-label={`${text.finger} ${finger + 1}`}
              disabled={folded !== null && folded !== finger}
              onPress={() => {
                sounds.play('hands');
                // While one finger is folded the others are disabled, so four or five are up to be
                // counted.
                setFolded(folded === finger ? null : finger);
              }}
              style={styles.touch}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  hand: { alignSelf: 'center', width: 240, height: 180 },
  finger: { position: 'absolute' },
  touch: { width: 42, height: 56 },
});
