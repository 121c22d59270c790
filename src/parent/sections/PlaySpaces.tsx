/*
 * Offers the play spaces as large tiles that open their route, and below them chips that pick
 * which home experience opens first next time. The tiles only navigate, whereas the chips save a
 * learning stage through the account and report the result with onMessage. Both lists are fixed
 * tables, so a new space or home is added there rather than in the markup.
 */
import { useRouter } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import type { LearningStage } from '../../account/profileRules';
import { companionById } from '../../content/companionPosters';
import { nurseryLearner } from '../../nursery/learner';
import { AppText } from '../../ui/AppText';
import { Card } from '../../ui/Card';
import { Chip } from '../../ui/Chip';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, s } from '../../ui/theme';
import { PictureHeading } from '../PictureHeading';

/**
 * The const assertion keeps each companion and route as a literal type, which lets the compiler
 * check them where they are used. Names also serve as list keys and so must stay distinct.
 */
const spaces = [
  {
    name: 'Nursery',
    label: 'Open Nursery activities',
    detail: 'Short activities with Varumi, Rupo & Uvi.',
    companion: 'pelu',
    color: C.lilac,
    route: '/this-week',
  },
  {
    name: 'Dadova Ravidivi',
    label: 'Open Dadova Ravidivi',
    detail: 'Four worlds to touch, try and discover.',
    companion: 'rupo',
    color: C.mint,
    route: '/dadova-ravidivi',
  },
] as const;

/**
 * The stage is the stored value and the label is what the parent reads; they need not match, as
 * 'school' appears as Nursery.
 */
const homes: readonly { stage: LearningStage; label: string }[] = [
  { stage: 'dadova-ravidivi', label: 'Dadova Ravidivi' },
  { stage: 'school', label: 'Nursery' },
];

export function PlaySpaces({ onMessage }: { onMessage: (message: string | null) => void }) {
  const router = useRouter();
  const learningOpen = useLearningAccess();
  const account = useAccount();
  const { busy, learningStage, setLearningStage, setPreviewClass } = account;
  // Every space needs learning access, and the Nursery route also needs an account that
  // nurseryLearner accepts. With access open but no nursery learner, '/this-week' is closed while
  // '/dadova-ravidivi' stays open. The route string here must match the one in the table above, or
  // the extra check silently stops applying.
  const isOpen = (route: string) => learningOpen && (route !== '/this-week' || nurseryLearner(account));

  // The chips are not disabled while the account is busy, so this early return is what stops a
  // second save from starting. The old message is cleared before the attempt, so a failure cannot
  // leave an earlier success text on screen.
  async function chooseHome(stage: LearningStage) {
    if (busy) return;
    onMessage(null);
    try {
      await setLearningStage(stage);
      // Runs only once the stage is saved. If the save throws, a class preview in progress stays
      // as it is.
      setPreviewClass(null);
      onMessage('Your child’s home experience is saved.');
    } catch {
      // The account says why, above the section.
    }
  }

  return (
    <Card>
      <PictureHeading text="🌍 Choose a play space" />
      {spaces.map(({ name, label, detail, companion, color, route }) => (
        <Pressable
          key={name}
          accessibilityRole="button"
          accessibilityLabel={label}
          aria-disabled={!isOpen(route)}
          disabled={!isOpen(route)}
          onPress={() => router.push(route)}
          style={({ pressed }) => [styles.space, { backgroundColor: color }, (pressed || !isOpen(route)) && styles.faded]}
        >
          <Image aria-hidden source={companionById(companion).image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
          <View style={styles.fill}>
            <AppText style={s.label}>{name}</AppText>
            <AppText style={styles.detail}>{detail}</AppText>
          </View>
          <Icon name="chevron-forward" size={19} />
        </Pressable>
      ))}
      <PictureHeading text="🏡 Open first next time" style={s.label} />
      <View style={s.wrap}>
        {homes.map(({ stage, label }) => (
          <Chip key={stage} label={label} selected={stage === learningStage} onPress={() => void chooseHome(stage)} />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  faded: { opacity: 0.55 },
  space: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 18 },
  companion: { width: 60, height: 60 },
  detail: { ...s.small, color: C.ink },
});
