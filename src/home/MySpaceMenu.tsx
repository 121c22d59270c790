/*
 * Lays out the profile menu: the child's profile at the top, two shortcut cards, then rows for
 * progress, learning, preferences and the family account. Account state shapes what appears, such
 * as the age line, the profile row and the admin controls, and it also picks the target of some
 * presses. Nearly everything here just pushes a route. The exceptions are closing the menu, the
 * sound button and the admin toggle, which unfolds its panel in place.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { useLearningAccess } from '../account/learningAccess';
import { companionById } from '../content/companionPosters';
import type { CompanionId } from '../content/companions';
import { nurseryEntryRoute } from '../nursery/learner';
import { expansionMenu } from '../platform/settings';
import { KidProfileIcon } from '../shell/KidProfileIcon';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Heading } from '../ui/Heading';
import { Icon } from '../ui/Icon';
import { IconButton } from '../ui/IconButton';
import { MenuRow, MenuSection, MenuSetting } from '../ui/MenuRow';
import { Pressable } from '../ui/Pressable';
import { Screen } from '../ui/Screen';
import { C, F, s } from '../ui/theme';
import { useClose } from '../ui/useClose';
import { AdminClassSettings } from './administrator/AdminClassSettings';
import { TapSoundButton } from './TapSoundButton';

export function MySpaceMenu() {
  const router = useRouter();
  const { width, fontScale } = useWindowDimensions();
  const { language } = useAppLanguage();
  // A previewed class takes precedence over the saved one when the Nursery card's route is built.
  // childAge is compared with null rather than tested for truth, so an age of 0 would still be
  // shown.
  const { account, child, childAge, classLevel, previewClassLevel } = useAccount();
  // The panel is mounted only while this is true, so hiding it discards its state, and opening it
  // again starts its admin check afresh.
  const [adminOpen, setAdminOpen] = useState(false);
  // Decides where My Week leads: the weekly progress page when learning is open, otherwise the
  // progress section of the parent page.
  const learningOpen = useLearningAccess();
  // Both conditions must hold. Text scaled to 1.5 on a window 360 wide puts the two shortcut cards
  // under each other; the same text at 400 wide leaves them side by side.
  const stacked = fontScale > 1.4 && width < 380;
  // `||` rather than `??`, because a nickname of spaces trims to an empty string and must fall
  // back too. With no child the chain stops before trim and gives undefined, which also falls
  // back.
  const name = child?.nickname.trim() || 'Dadova ravidivi';
  // Returns a handler instead of navigating. The rows call open(...) while rendering, so pushing
  // here directly would change the route during render.
  const open = (route: string) => () => router.push(route);
  const close = useClose();

  return (
    <Screen style={styles.page}>
      <Heading title="My space" right={<IconButton name="close" label="Close profile menu" onPress={close} />} />

      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Open ${name}’s profile`}
        onPress={open('/parent?section=profile')}
        style={({ pressed }) => [styles.profile, pressed && styles.pressed]}
      >
        <KidProfileIcon />
        <View style={styles.fill}>
          <AppText translate={false} style={styles.name}>
            {name}
          </AppText>
          {childAge !== null && (
            <AppText style={s.small}>
              {childAge}
              {' years old'}
            </AppText>
          )}
        </View>
        <Icon name="pencil" size={18} color={C.accent} />
      </Pressable>

      <View style={[styles.quick, stacked && styles.stacked]}>
        <QuickCard
          title="Nursery"
          companion="pelu"
          color={C.lilac}
          onPress={open(nurseryEntryRoute(previewClassLevel ?? classLevel, childAge))}
        />
        <QuickCard title="Dadova Ravidivi" companion="rupo" color={C.mint} onPress={open('/dadova-ravidivi')} />
      </View>

      <View style={styles.week}>
        <MenuRow
          icon="calendar-outline"
          color={C.lilac}
          title="My Week"
          onPress={open(learningOpen ? '/weekly-progress' : '/parent?section=progress')}
        />
      </View>

      <MenuSection label="Learn together">
        <MenuRow icon="book-outline" color={C.peach} title="Read & Write" onPress={open('/read-speak')} />
        <MenuRow icon="heart-outline" color={C.lilac} title="Family" onPress={open('/family-names')} />
      </MenuSection>

      <MenuSection label="Preferences">
        {child && <MenuRow icon="happy-outline" color={C.mint} title="Profile & learning" onPress={open('/parent?section=profile')} />}
        <MenuRow
          icon="language-outline"
          color={C.blue}
          title="App language"
          detail={language === 'hi' ? 'Hinglish' : 'English'}
          onPress={open('/language')}
        />
        <MenuRow icon="chatbubbles-outline" color={C.lilac} title="Voice & language" onPress={open('/parent?section=voice')} />
        <MenuSetting icon="musical-notes-outline" color={C.peach} title="Playful sounds">
          <TapSoundButton />
        </MenuSetting>
      </MenuSection>

      <MenuSection label="Family & account">
        <MenuRow icon="people-outline" color={C.yellow} title="Family dashboard" onPress={open('/parent')} />
        <MenuRow icon="shield-checkmark-outline" color={C.mint} title="Privacy & help" onPress={open('/parent?section=privacy')} />
      </MenuSection>

      {expansionMenu && account?.entitlement.is_admin && (
        <>
          <Button variant="secondary" title={adminOpen ? 'Hide admin controls' : 'Admin controls'} onPress={() => setAdminOpen(!adminOpen)} />
          {adminOpen && <AdminClassSettings />}
        </>
      )}
    </Screen>
  );
}

interface QuickCardProps {
  title: string;
  companion: CompanionId;
  color: string;
  onPress: () => void;
}

/**
 * The picture is hidden from screen readers and the title serves as the label, so the card is
 * announced once. `companion` only selects the poster; it has no part in where the press leads.
 */
const QuickCard = ({ title, companion, color, onPress }: QuickCardProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={onPress}
    style={({ pressed }) => [styles.card, { backgroundColor: color }, pressed && styles.pressed]}
  >
    <Image aria-hidden source={companionById(companion).image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
    <AppText style={styles.cardTitle}>{title}</AppText>
  </Pressable>
);

/**
 * Later entries in a style array win, which is how `stacked` turns the row of `quick` into a
 * column and `pressed` dims a card without touching its colour. `flex: 1` on `card` gives both
 * shortcuts equal width in a row.
 */
const styles = StyleSheet.create({
  page: { maxWidth: 600, gap: 18 },
  fill: { flex: 1 },
  pressed: { opacity: 0.8 },
  profile: { flexDirection: 'row', alignItems: 'center', gap: 13, padding: 15, borderRadius: 22, backgroundColor: '#EFF6EE' },
  name: { fontFamily: F.display, fontSize: 20, lineHeight: 27 },
  quick: { flexDirection: 'row', gap: 12 },
  stacked: { flexDirection: 'column' },
  card: { flex: 1, minHeight: 140, borderRadius: 22, paddingTop: 14, paddingHorizontal: 14, paddingBottom: 13, alignItems: 'center', gap: 8 },
  companion: { width: 84, height: 84 },
  cardTitle: { fontFamily: F.strong, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  week: { backgroundColor: C.paper, borderRadius: 22, borderWidth: 1, borderColor: C.line, overflow: 'hidden' },
});
