/*
 * Builds the parent's landing view: a button into the Nursery activities for the current child, a
 * menu of parent sections and, when expansionMenu is on, a story studio card. Menu rows report the
 * chosen section through onOpen, while the activity and studio buttons push a route themselves.
 * Both of those buttons stay disabled until learning access is open.
 */
import { useRouter } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { companionById } from '../../content/companionPosters';
import { nurseryLearner } from '../../nursery/learner';
import { expansionMenu } from '../../platform/settings';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { MenuRow } from '../../ui/MenuRow';
import { C, s } from '../../ui/theme';
import { parentSections, type ParentSection } from '../parentSections';

/**
 * Menu rows follow the key order of parentSections, and entries without a card get no row. The
 * reviews entry needs both expansionMenu and an administrator, so an administrator with
 * expansionMenu off still does not see it. Object.entries types its keys as plain strings, hence
 * the cast before onOpen.
 */
export function DashboardSection({ onOpen }: { onOpen: (section: ParentSection) => void }) {
  const router = useRouter();
  const learningOpen = useLearningAccess();
  const account = useAccount();
  const { child, previewClassLevel, setPreviewClass } = account;
  // Comparing with true turns an account that is not loaded yet into false, so administrator-only
  // parts stay hidden until the entitlement is known.
  const administrator = account.account?.entitlement.is_admin === true;
  // A preview level alone is not enough: without administrator rights the notice and the exit
  // button stay hidden. The level is compared with null, the value that the exit button sets to
  // end a preview.
  const previewing = previewClassLevel !== null && administrator;
  return (
    <>
      {child && (
        <Card style={styles.child}>
          <View style={styles.play}>
            <Image aria-hidden source={companionById('pelu').image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
            <View style={styles.fill}>
              <Button
                title="Open Nursery activities"
                disabled={!learningOpen || !nurseryLearner(account)}
                onPress={() => router.push('/this-week')}
              />
            </View>
          </View>
          {previewing && (
            <>
              <AppText style={s.small}>Administrator preview: progress is kept separate from your child’s saved class.</AppText>
              <Button title="Exit class preview" variant="secondary" onPress={() => setPreviewClass(null)} />
            </>
          )}
        </Card>
      )}
      <View style={styles.rows}>
        {Object.entries(parentSections).map(
          ([section, { title, ...shown }]) =>
            'card' in shown &&
            (section !== 'reviews' || (expansionMenu && administrator)) && (
              <MenuRow key={section} icon={shown.card.icon} color={C[shown.card.color]} title={title} onPress={() => onOpen(section as ParentSection)} />
            ),
        )}
      </View>
      {expansionMenu && (
        <Card>
          <AppText accessibilityRole="header" style={s.h2}>
            Family Story Studio
          </AppText>
          <AppText style={s.body}>Make a private story for your family.</AppText>
          <Button title="Open Story Studio" icon="pencil-outline" disabled={!learningOpen} onPress={() => router.push('/story-studio')} />
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  child: { backgroundColor: '#E7F1FA', borderWidth: 0 },
  play: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  companion: { width: 84, height: 84 },
  rows: { backgroundColor: C.paper, borderRadius: 22, borderWidth: 1, borderColor: C.line, paddingVertical: 6, overflow: 'hidden' },
});
