/*
 * Shows the family’s cards in two modes taken from game.mode: in one a press opens the member, in
 * the other it is a guess at who is wanted. The game is not kept here. Each press on a chip or a
 * guess works out a new game with the findingGame functions and passes it to onGame, and the next
 * render shows the outcome. FamilyMemberPage is the larger view of one member, with its own way
 * back.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { FamilyMember } from '../../storage/familyNames';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Chip } from '../../ui/Chip';
import { Icon } from '../../ui/Icon';
import { IconButton } from '../../ui/IconButton';
import { useMoves } from '../../ui/lesson/useMoves';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { FamilyPortrait } from './FamilyPortrait';
import { findNext, guess, learnNames, wanted, type FindingGame } from './findingGame';

interface FamilyPeopleProps {
  members: readonly FamilyMember[];
  game: FindingGame;
  /**
   * Has to bring the given game back in through the game prop; otherwise neither the mode nor the
   * answer changes on screen.
   */
  onGame: (game: FindingGame) => void;
  /**
   * Called in names mode only, since in find mode the same press is a guess.
   */
  onOpen: (member: FamilyMember) => void;
  onEdit: () => void;
}

/** The family’s cards: to learn the names from, and to find someone among. */
export function FamilyPeople({ members, game, onGame, onOpen, onEdit }: FamilyPeopleProps) {
  const { t } = useAppLanguage();
  const finding = game.mode === 'find';
  // Worked out on each render and compared with the cards by identity, so it has to be one of the
  // objects in members.
  const target = wanted(game, members);
  // The second chip both starts the search and moves it on, and reads 'Next' only once someone is
  // found. In the question, feedback takes the place of 'Find' in front of the name, and the live
  // region lets a screen reader speak the change.
  return (
    <>
      <View style={styles.choices}>
        <Chip label="Names" selected={!finding} onPress={() => onGame(learnNames(game))} />
        <Chip label={finding && game.found ? 'Next' : 'Find'} selected={finding} onPress={() => onGame(findNext(game))} />
        <View style={styles.fill} />
        <IconButton name="pencil" label="Grown-up: edit names" onPress={onEdit} />
      </View>
      {finding && (
        <AppText translate={false} accessibilityRole="header" aria-live="polite" style={styles.question}>
          {`${t(game.feedback ?? 'Find')} ${target.name}`}
        </AppText>
      )}
      <View style={styles.cards}>
        {members.map((member) => {
          const { id, role, name, color } = member;
          // True for one card at most, the wanted one after a right guess. It drives both the
          // green frame and the hop.
          const right = finding && game.found && member === target;
          const choose = () => (finding ? onGame(guess(game, member === target)) : onOpen(member));
          // While finding, the name stays out of both the visible line and the spoken label, or
          // the card would give the answer away; the role stands in its place.
          return (
            <Pressable
              key={id}
              accessibilityRole="button"
              accessibilityLabel={finding ? role : `${role} · ${name}`}
              onPress={choose}
              style={({ pressed }) => [styles.card, right && styles.found, pressed && styles.pressed]}
            >
              <View style={[styles.picture, { backgroundColor: color }]}>
                <LivelyPortrait member={member} joy={right} />
              </View>
              <View style={styles.fill}>
                {!finding && (
                  <AppText translate={false} style={styles.role}>
                    {role}
                  </AppText>
                )}
                <AppText translate={false} style={styles.name}>
                  {finding ? role : name}
                </AppText>
              </View>
              <Icon name="chevron-forward" size={20} color={C.accent} />
            </Pressable>
          );
        })}
        {/* Nobody’s place: it keeps the last card as wide as the others. */}
        <View style={styles.nobody} />
      </View>
    </>
  );
}

/** Whoever is found jumps for joy. */
function LivelyPortrait({ member, joy }: { member: FamilyMember; joy: boolean }) {
  const { style, play } = useMoves();
  // An effect event calls the latest play without making it a dependency. The effect then runs on
  // a change of joy alone, and an ordinary render cannot set off another hop.
  const jump = useEffectEvent(() => play('hop'));
  // Hops when joy turns true, and also when the card is mounted with joy already true. Staying
  // true does not repeat it, and turning false does nothing.
  useEffect(() => {
    if (joy) jump();
  }, [joy]);
  return (
    <Animated.View style={style}>
      <FamilyPortrait member={member} size={63} />
    </Animated.View>
  );
}

/**
 * Name and role are the family’s own words, so both are shown with translate off, as on the cards.
 */
export const FamilyMemberPage = ({ member, onBack }: { member: FamilyMember; onBack: () => void }) => (
  <>
    <View style={[styles.page, { backgroundColor: member.color }]}>
      <FamilyPortrait member={member} size={120} />
      <AppText translate={false} accessibilityRole="header" style={styles.bigName}>
        {member.name}
      </AppText>
      <AppText translate={false} style={styles.bigRole}>
        {member.role}
      </AppText>
    </View>
    <Button title="Back" variant="secondary" icon="arrow-back" onPress={onBack} />
  </>
);

/**
 * Cards start at 260 and grow to fill their row. In a width of 560 two fit, as 260 + 12 + 260 is
 * 532, and each grows to 274. The filler nobody must keep the same basis and growth as card, or a
 * lone last card would come out wider. The found style changes colours only, so a right guess does
 * not shift the layout.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  choices: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  question: { fontFamily: F.display, fontSize: 27, lineHeight: 35, letterSpacing: -0.5, textAlign: 'center' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  nobody: { flexGrow: 1, flexBasis: 260 },
  card: {
    flexGrow: 1,
    flexBasis: 260,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 10,
    paddingRight: 14,
    borderRadius: 24,
    borderWidth: 2,
    borderColor: C.line,
    backgroundColor: C.paper,
  },
  found: { borderColor: '#258254', backgroundColor: '#E7F6E8' },
  pressed: { transform: [{ scale: 0.98 }] },
  picture: { width: 79, height: 79, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  role: { fontFamily: F.body, fontSize: 14, lineHeight: 20, color: C.muted },
  name: { fontFamily: F.display, fontSize: 20, lineHeight: 27, color: C.ink },
  page: { alignItems: 'center', gap: 4, paddingVertical: 30, paddingHorizontal: 18, borderRadius: 32 },
  bigName: { fontFamily: F.display, fontSize: 36, lineHeight: 46, letterSpacing: -0.8, textAlign: 'center', marginTop: 12 },
  bigRole: { fontFamily: F.body, fontSize: 20, lineHeight: 28, textAlign: 'center' },
});
