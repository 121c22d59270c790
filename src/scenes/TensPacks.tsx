/*
 * Shows each group's count as packs of ten followed by loose ones, so that tens and ones can be
 * seen and ticked off. A press plays the object's sound and switches that unit's mark. The marks
 * are kept here and reported to nobody; they do not affect the counts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import type { ObjectGroup } from '../content/learningScene';
import { AppText } from '../ui/AppText';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { C, F } from '../ui/theme';
import { Instruction } from './Instruction';
import { LearningObject } from './LearningObject';
import { useLearningLanguage } from './LearningVisual';

/**
 * The Hindi pack and loose take no object, as their wording is the same for every thing; the
 * callers pass one in either language.
 */
const words = {
  en: {
    instruction: 'Each pack = 10. Each loose object = 1.',
    group: (place: number) => `Group ${place}`,
    pack: (object: string) => `Ten ${object}s in two rows of five`,
    loose: (object: string) => `One ${object}`,
  },
  hi: {
    instruction: 'हर पैकेट में दस चीज़ें हैं। अलग चीज़ें इकाइयाँ हैं।',
    group: (place: number) => `समूह ${place}`,
    pack: () => 'दस चीज़ें, पाँच की दो पंक्तियाँ',
    loose: () => 'एक चीज़',
  },
};
/**
 * Ten fixed positions to draw one pack from; their values serve as keys.
 */
const ten = Array.from({ length: 10 }, (_, place) => place);

/** Numbers of things, with every ten of them packed. */
export function TensPacks({ groups }: { groups: readonly ObjectGroup[] }) {
  const text = words[useLearningLanguage()];
  const sounds = useObjectSound();
  // Holds the keys of the marked units, for example "1/0" for the first unit of the second group.
  const [selected, setSelected] = useState<readonly string[]>([]);
  return (
    <>
      <Instruction>{text.instruction}</Instruction>
      {groups.map(({ object, count }, group) => {
        // A count of 23 gives 2 packs and 23 % 10 = 3 loose ones, so 5 units in all. A count of 40
        // has 4 packs and nothing loose, and 0 leaves the title alone.
        const packs = Math.floor(count / 10);
        return (
          <View key={group} style={[styles.group, group % 2 === 1 && styles.other]}>
            <AppText style={styles.title}>{text.group(group + 1)}</AppText>
            <View style={styles.units}>
              {Array.from({ length: packs + (count % 10) }, (_, place) => {
                // The group belongs in the key, since places start from 0 in every group and would
                // otherwise be marked together.
                const unit = `${group}/${place}`;
                const checked = selected.includes(unit);
                // Packs come first: with 23, places 0 and 1 are packs and 2 to 4 are loose.
                const packed = place < packs;
                return (
                  <LivelyButton
                    key={place}
                    answers="hop"
                    accessibilityRole="checkbox"
                    aria-checked={checked}
                    aria-label={packed ? text.pack(object) : text.loose(object)}
                    onPress={() => {
                      sounds.play(object);
                      // Builds on the latest list, so quick presses on different units do not
                      // overwrite each other. A new array is made each time, because React skips a
                      // render when it gets the same one back.
                      setSelected((before) => (checked ? before.filter((other) => other !== unit) : [...before, unit]));
                    }}
                    style={[styles.unit, packed ? styles.pack : styles.loose, checked && styles.selected]}
                  >
                    {packed ? (
                      <View aria-hidden style={styles.packed}>
                        <View style={styles.ten}>
                          {ten.map((one) => (
                            <View key={one} style={styles.cell}>
                              <LearningObject object={object} size={18} />
                            </View>
                          ))}
                        </View>
                        <AppText translate={false} style={styles.number}>
                          10
                        </AppText>
                      </View>
                    ) : (
                      <View aria-hidden>
                        <LearningObject object={object} size={34} />
                      </View>
                    )}
                  </LivelyButton>
                );
              })}
            </View>
          </View>
        );
      })}
    </>
  );
}

/**
 * Each unit has a border even when it is transparent, so marking one changes the colour without
 * shifting its neighbours; selected comes last in the style list to win over the pack's own
 * border. The ten are 100 wide with cells of 20%, which breaks them into two rows of five.
 */
const styles = StyleSheet.create({
  // As low as it can be: three numbers and their answers share a phone's screen.
  group: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 18, backgroundColor: '#FFFFFFA6' },
  other: { backgroundColor: '#E1F1F5CC' },
  title: { fontFamily: F.strong, fontSize: 14, lineHeight: 18, textAlign: 'center' },
  units: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 4, rowGap: 1 },
  unit: { alignItems: 'center', justifyContent: 'center', borderWidth: 2.5, borderColor: 'transparent', borderRadius: 12 },
  pack: { width: 114, minHeight: 68, backgroundColor: '#FFF6E2', borderColor: '#D9B98C' },
  loose: { width: 44, minHeight: 48 },
  selected: { borderColor: C.accent },
  packed: { alignItems: 'center' },
  ten: { width: 100, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', height: 23, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: F.display, fontSize: 14, lineHeight: 18 },
});
