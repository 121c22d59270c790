/*
 * Shows a lesson on lending as two places, a library and a tray, with one list of lent pack
 * indexes as the only state. Pressing a pack plays the book sound and replaces that list, and both
 * rows are drawn from it again. Loose books stay in the library, since they have no way into the
 * list. With the defaults there are 6 × 10 + 1 = 61 books, and lending two packs leaves 41.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import type { SceneOf } from '../content/learningScene';
import { AppText } from '../ui/AppText';
import { Arrives } from '../ui/lesson/Arrives';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { F } from '../ui/theme';
import { Instruction } from './Instruction';
import { LearningObject } from './LearningObject';
import { useLearningLanguage } from './LearningVisual';
import { movePlantingSeed } from './movePlantingSeed';
import { SoundObject } from './SoundObject';

const words = {
  en: {
    instruction: (take: number) => `Tap ${take} packs to lend them.`,
    library: 'Our library',
    tray: 'Lending tray',
    books: (count: number) => `${count} books`,
    lend: (pack: number, count: number) => `Lend pack ${pack} of ${count} books`,
    return: (pack: number, count: number) => `Return pack ${pack} of ${count} books`,
  },
  hi: {
    instruction: (take: number) => `${take} पैकेट उधार देने के लिए छुओ।`,
    library: 'हमारी लाइब्रेरी',
    tray: 'उधार देने की ट्रे',
    books: (count: number) => `${count} किताबें`,
    // Hindi says the count before the pack number, but the parameters keep the English order,
    // because one call serves both languages.
    lend: (pack: number, count: number) => `${count} किताबों का पैकेट ${pack} उधार दो`,
    return: (pack: number, count: number) => `${count} किताबों का पैकेट ${pack} वापस रखो`,
  },
};

/** Books in packs, some of which can be lent. */
export function LendingPacks({ scene: { packs = 6, take = 2, perPack = 10, loose = 1 }, interactive }: { scene: SceneOf<'lend-packs'>; interactive: boolean }) {
  const text = words[useLearningLanguage()];
  const sounds = useObjectSound();
  // Holds indexes from 0, while the labels say index + 1. The tray shows the packs in the order of
  // this list, not in the order of their numbers.
  const [lent, setLent] = useState<readonly number[]>([]);
  // Draws a pack for either place. Once enough packs are lent, those in the library are disabled
  // but those in the tray stay open, so a choice can still be changed. A pack that changes place
  // gets a new parent, so React mounts it afresh and its arrival starts anew.
  const pack = (index: number, away: boolean) => (
    <Arrives key={index} sign>
      <LivelyButton
        aria-label={text[away ? 'return' : 'lend'](index + 1, perPack)}
        disabled={!interactive || (!away && lent.length >= take)}
        onPress={() => {
          sounds.play('book');
          setLent(movePlantingSeed(lent, index, packs, take));
        }}
        style={styles.pack}
      >
        <View aria-hidden style={styles.books}>
          <LearningObject object="book" size={28} />
          <AppText translate={false} maxFontSizeMultiplier={1} style={styles.number}>
            {text.books(perPack)}
          </AppText>
        </View>
      </LivelyButton>
    </Arrives>
  );
  // Derived from the lent list rather than stored, so no pack can be in both places or in neither.
  // With six packs and [2] lent, 0, 1, 3, 4 and 5 remain, in their usual order.
  const kept = Array.from({ length: packs }, (_, index) => index).filter((index) => !lent.includes(index));
  return (
    <>
      <Instruction>{text.instruction(take)}</Instruction>
      <View style={[styles.place, styles.library]}>
        <AppText style={styles.title}>{text.library}</AppText>
        <View style={styles.row}>
          {kept.map((index) => pack(index, false))}
          {Array.from({ length: loose }, (_, book) => (
            <SoundObject key={`loose ${book}`} object="book" size={36} />
          ))}
        </View>
      </View>
      <View style={[styles.place, styles.tray]}>
        <AppText style={styles.title}>{text.tray}</AppText>
        <View style={styles.row}>{lent.map((index) => pack(index, true))}</View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  place: { padding: 6, gap: 4, borderRadius: 18 },
  library: { backgroundColor: '#FFFFFFA6', borderBottomWidth: 7, borderColor: '#CF9961' },
  tray: { minHeight: 98, backgroundColor: '#DDF1D9', borderWidth: 2.5, borderStyle: 'dashed', borderColor: '#7DB37A' },
  title: { fontFamily: F.strong, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 4 },
  pack: { width: 40, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: '#FFF6E2', borderWidth: 1.5, borderColor: '#D9B98C' },
  books: { alignItems: 'center' },
  number: { fontFamily: F.strong, fontSize: 11, lineHeight: 13, textAlign: 'center' },
});
