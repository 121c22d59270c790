/*
 * Loads the signed-in parent's invite code and counts, and lets them share the code as a
 * ready-made message. The load result decides whether the ticket and share button appear, while
 * two local states track the outcome of the last share and whether the reward details are open.
 * All wording comes from inviteWords in the app language, so those texts are marked
 * translate={false} to keep AppText from translating them again.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { getFamilyInvites } from '../../account/invites';
import { useLoad } from '../../api/useLoad';
import { companionById } from '../../content/companionPosters';
import { shareText } from '../../platform/share';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { C, F, s } from '../../ui/theme';
import { inviteMessage, inviteWords } from './inviteWords';

/**
 * Compared with the qualified count alone; pending invites do not help. With 49 qualified the card
 * still shows the reward line, and with 50 it shows the unlocked line. The number is also written
 * out in the details label below and in the reward texts of inviteWords, so change them together.
 */
const familiesForReward = 50;

export function FamilyInviteCard() {
  const { session } = useAccount();
  const { language } = useAppLanguage();
  const say = inviteWords[language];
  // The user id is the load key and is null without a session. The session! in the loader relies
  // on this: it must not run while the key is null.
  const { value: invites, failure, reload } = useLoad(session?.user.id ?? null, () => getFamilyInvites(session!));
  // Null covers both "not shared yet" and a share that needs no message, so a result other than
  // the clipboard fallback leaves the card as it was.
  const [sharing, setSharing] = useState<'failed' | 'copied' | null>(null);
  const [details, setDetails] = useState(false);

  // Clears the previous outcome first, so an old "copied" notice does not stay up while a new
  // share is under way.
  async function share(code: string) {
    setSharing(null);
    try {
      // Only the clipboard result needs a notice, because the parent still has to paste the text
      // somewhere.
      if ((await shareText(inviteMessage(language, code))) === 'clipboard') setSharing('copied');
    } catch {
      // Brings up the same retry button that a failed load shows.
      setSharing('failed');
    }
  }
  // Serves failed loads and failed shares alike. It resets the card and fetches the invites again,
  // but does not resend the message: the parent presses share once more.
  const retry = () => {
    setSharing(null);
    setDetails(false);
    reload();
  };

  return (
    <Card>
      <View style={styles.row}>
        <Image aria-hidden source={companionById('pelu').image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
        <View style={styles.fill}>
          <AppText translate={false} accessibilityRole="header" style={s.h2}>
            {say.title}
          </AppText>
          <AppText translate={false} style={s.small}>
            {(invites?.qualified ?? 0) < familiesForReward ? say.reward : say.unlocked}
          </AppText>
        </View>
      </View>
      {invites && (
        <>
          <View style={styles.ticket}>
            <AppText translate={false} selectable maxFontSizeMultiplier={1} style={styles.code}>
              {invites.code}
            </AppText>
            <AppText translate={false} style={s.small}>{`${say.qualified} ${invites.qualified} · ${say.pending} ${invites.pending}`}</AppText>
          </View>
          <Button title={say.share} icon="share-social-outline" onPress={() => void share(invites.code)} />
          {sharing === 'copied' && <Notice>{say.copied}</Notice>}
        </>
      )}
      {(failure !== null || sharing === 'failed') && <Button title={say.retry} variant="secondary" icon="refresh" onPress={retry} />}
      <Button title={details ? say.hide : say.how} variant="ghost" onPress={() => setDetails(!details)} />
      {details && (
        <>
          <AppText translate={false} style={s.body}>
            {say.details}
          </AppText>
          <AppText translate={false} style={s.label}>
            50 → Vivu Ziruvu
          </AppText>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  companion: { width: 72, height: 72 },
  ticket: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderRadius: 18,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: '#C9BDF0',
    backgroundColor: C.learning,
  },
  code: { fontFamily: F.display, fontSize: 25, lineHeight: 34, letterSpacing: 3, textAlign: 'center', color: C.purple },
});
