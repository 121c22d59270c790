import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import type { ObjectGroup } from '../content/learningScene';
import { learningObjectKind } from '../pictures/pictureKinds';
import { AppText } from '../ui/AppText';
import { Arrives } from '../ui/lesson/Arrives';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { s } from '../ui/theme';
import { ArrivingBird, flockMs } from './ArrivingBird';
import { basketBack, basketFront } from './basketArt';
import { Beckons } from './Beckons';
import { Instruction } from './Instruction';
import { LearningObject } from './LearningObject';
import { useLearningLanguage } from './LearningVisual';
import { objectName } from './objectNames';
import { useReplay } from './useReplay';

interface GroupsProps {
  groups: readonly ObjectGroup[];
  /** How large the things of a group are. */
  sizeOf: (group: ObjectGroup) => number;
  /** They lie on nothing, as in an answer. */
  bare?: boolean;
  /** Each group has a box of its own, and may lie in a basket there. */
  boxed?: 'box' | 'basket';
}

/** Rows of three or four are seen at a glance. */
const inRow = (count: number) => (count <= 3 ? count : count === 4 ? 2 : count <= 6 || count === 9 ? 3 : count <= 8 ? 4 : 5);

const afloat = ['butterfly', 'star', 'moon', 'fish', 'lotus'];

/** What a thing stands on: birds on a wall, which grows with their row, and most others on their own shadow. */
function Foot({ object, size }: { object: string; size: number }) {
  const kind = learningObjectKind(object);
  if (afloat.includes(kind)) return null;
  if (kind !== 'bird') return <View style={[styles.shadow, { width: size * 0.62, height: size * 0.12, borderRadius: size }]} />;
  return (
    <View style={styles.wall}>
      <View style={styles.stone} />
      <View style={styles.stone} />
    </View>
  );
}

interface GroupBoxesProps extends GroupsProps {
  /** A thing of a group, by the group's place and its own. */
  children: (object: string, size: number, group: number, place: number) => ReactNode;
}

/** Half of the basket that a pile lies in; the front one hides the feet of the lowest row. */
const HalfBasket = ({ xml }: { xml: string }) => (
  <View aria-hidden style={styles.basket}>
    <SvgXml xml={xml} width="100%" height="100%" preserveAspectRatio="none" />
  </View>
);

function GroupBoxes({ groups, sizeOf, bare = false, boxed, children }: GroupBoxesProps) {
  const { width } = useWindowDimensions();
  const { low } = useLessonRoom();
  const inBaskets = boxed === 'basket';
  const box = boxed && [styles.box, bare ? styles.tight : low ? styles.fitted : width >= 360 && groups.length > 1 && styles.half];
  return (
    <View style={[styles.groups, boxed && !bare && (low ? styles.near : styles.apart)]}>
      {groups.map((group, index) => {
        const size = sizeOf(group);
        // An answer is touched as a whole: its things need no room for a finger each, and long rows move together to stay on it.
        const close = bare && groups.length > 1;
        const room = close ? size * (inRow(group.count) > 3 ? 0.78 : 1) : Math.max(size, 48);
        return (
          <View key={index} style={[styles.group, box ?? (groups.length === 1 ? styles.only : !bare && styles.oneOfSome)]}>
            {inBaskets && <HalfBasket xml={basketBack} />}
            <View style={[styles.things, { maxWidth: inRow(group.count) * room }, inBaskets && styles.inBasket]}>
              {Array.from({ length: group.count }, (_, place) => (
                <View key={place} testID={`count-object-${index}-${place}`} style={[styles.place, close ? { width: room } : { minWidth: room }]}>
                  {!bare && !inBaskets && <Foot object={group.object} size={size} />}
                  {children(group.object, size, index, place)}
                </View>
              ))}
            </View>
            {inBaskets && <HalfBasket xml={basketFront} />}
            {!!group.label && (
              <AppText translate={!!boxed} style={[s.small, styles.label]}>
                {group.label}
              </AppText>
            )}
          </View>
        );
      })}
    </View>
  );
}

export const ObjectGroups = (props: GroupsProps) => (
  <GroupBoxes {...props}>
    {(object, size) => <LearningObject object={object} size={size} />}
  </GroupBoxes>
);

const words = { en: 'Touch each object as you count.', hi: 'गिनते समय हर चीज़ छुओ।' };

/** Things that keep a mark when they are touched, so that none is counted twice. */
export function CountingGroups({ groups, sizeOf, boxed }: GroupsProps) {
  const language = useLearningLanguage();
  const sounds = useObjectSound();
  const [counted, setCounted] = useState<readonly string[]>([]);
  const way = useReplay('', flockMs(groups.at(-1)?.count ?? 0));
  const toggle = (thing: string) => setCounted((before) => (before.includes(thing) ? before.filter((other) => other !== thing) : [...before, thing]));
  return (
    <>
      {!boxed && <Instruction>{words[language]}</Instruction>}
      <GroupBoxes groups={groups} sizeOf={sizeOf} boxed={boxed}>
        {(object, size, group, place) => {
          const thing = `${group}/${place}`;
          const arrives = group > 0 && learningObjectKind(object) === 'bird';
          const checked = counted.includes(thing);
          return (
            <Beckons on={counted.length === 0 && group + place === 0}>
              <LivelyButton
                accessibilityRole="checkbox"
                aria-checked={checked}
                aria-label={objectName(object, language)}
                answers="hop"
                onPress={() => {
                  sounds.play(object);
                  toggle(thing);
                }}
                style={styles.thing}
              >
                {checked && <View style={styles.counted} />}
                {arrives ? (
                  <ArrivingBird size={size} way={way} place={place} birds={groups[group]!.count} />
                ) : (
                  // On its spot from the first moment: on its way from below it would lie over another thing, and take its touches.
                  <Arrives sign after={place * 90}>
                    <LearningObject object={object} size={size} />
                  </Arrives>
                )}
              </LivelyButton>
            </Beckons>
          );
        }}
      </GroupBoxes>
    </>
  );
}

const styles = StyleSheet.create({
  groups: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  group: { alignItems: 'center', justifyContent: 'flex-end', paddingVertical: 8, borderRadius: 18 },
  oneOfSome: { width: '48.5%', backgroundColor: '#FFFFFF8C' },
  only: { width: '100%' },
  apart: { width: '100%', gap: 12, padding: 10 },
  box: { width: '100%', minHeight: 104, paddingHorizontal: 6, borderWidth: 2, borderColor: '#F1E2C6', backgroundColor: '#FFF9EC' },
  half: { width: '47%' },
  // As wide as its things: more boxes stand in a row, and the answers below them stay in sight.
  near: { width: '100%', gap: 6, padding: 4 },
  fitted: { width: 'auto', flexGrow: 1, minHeight: 0, paddingHorizontal: 0 },
  tight: { width: 'auto', minHeight: 0, paddingVertical: 4 },
  basket: { position: 'absolute', bottom: 32, width: '100%', maxWidth: 132, height: 72, pointerEvents: 'none' },
  // Only as deep that each thing can still be counted.
  inBasket: { marginBottom: 36 },
  // The first row is the lowest, as in a wall that is built.
  things: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'center' },
  place: { alignItems: 'center' },
  wall: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 8, flexDirection: 'row', gap: 1, paddingHorizontal: 0.5 },
  stone: { flex: 1, borderRadius: 2.5, borderTopWidth: 2.5, borderColor: '#EBC4A0', backgroundColor: '#D39C77' },
  shadow: { position: 'absolute', bottom: 2, backgroundColor: '#4A2F1D', opacity: 0.12 },
  label: { textAlign: 'center' },
  thing: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
  counted: { ...StyleSheet.absoluteFill, margin: 1, borderRadius: 14, borderWidth: 3, borderColor: '#2F8F88', backgroundColor: '#D5F0EC' },
});
