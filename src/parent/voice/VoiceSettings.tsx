/*
 * Lets a parent turn each voice purpose on or off for the current child. Each purpose has its own
 * card, built in three layers: the outer one finds the disclosure and remembers whether the card
 * is open, the middle one reads the consent through useVoiceChoice and draws the header, and the
 * inner one offers the actions that fit the current state. Turning voice on needs a ticked
 * attestation first, while turning it off does not.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { VoicePurpose } from '../../account/voiceConsent';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Icon } from '../../ui/Icon';
import { Notice } from '../../ui/Notice';
import { Pressable } from '../../ui/Pressable';
import { C, s } from '../../ui/theme';
import { useVoiceChoice } from './useVoiceChoice';
import { offeredDisclosure, voicePurposes } from './voicePurposes';

/**
 * The two purposes share no state here, so opening or changing one leaves the other alone.
 */
export const VoiceSettings = () => (
  <>
    <VoiceConsentCard purpose="tavro_conversation" />
    <VoiceConsentCard purpose="reading_practice" />
  </>
);

/**
 * The key joins the disclosure, user and child. When one of them changes, VoiceConsent mounts anew
 * with fresh hook state, so a tick or result given for one child or one disclosure is not carried
 * to another. JSON.stringify compares the disclosure by content, so an equal object rebuilt on a
 * later render does not cause a remount.
 */
export function VoiceConsentCard({ purpose }: { purpose: VoicePurpose }) {
  const { config, session, child } = useAccount();
  // Kept above the keyed component on purpose: a remount clears the consent state but leaves the
  // card open or closed as the parent had it.
  const [expanded, setExpanded] = useState(false);
  // Null means there is nothing to consent to at present; the card then shows a notice in place of
  // the controls.
  const disclosure = offeredDisclosure(config, purpose);
  return (
    <VoiceConsent
      key={JSON.stringify([disclosure, session?.user.id, child?.id])}
      purpose={purpose}
      offered={disclosure !== null}
      expanded={expanded}
      onExpand={setExpanded}
    />
  );
}

/**
 * The disclosure itself is not passed down, only whether there is one.
 */
interface VoiceConsentProps {
  purpose: VoicePurpose;
  offered: boolean;
  expanded: boolean;
  onExpand: (expanded: boolean) => void;
}

/**
 * The header shows On or Off only when the choice is known; null shows neither, so an unconfirmed
 * state is not mistaken for Off. It is disabled while saving, which keeps the card from being
 * folded in the middle of a change.
 */
function VoiceConsent({ purpose, offered, expanded, onExpand }: VoiceConsentProps) {
  const { child } = useAccount();
  // Hooks cannot be called conditionally, so the need for both a disclosure and a child goes in as
  // an argument. The same two conditions guard ConsentChoice below.
  const choice = useVoiceChoice(purpose, offered && child !== null);
  const { icon, title, about, data, scope } = voicePurposes[purpose];
  const saving = choice.step === 'saving';
  return (
    <Card style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={expanded}
        aria-disabled={saving}
        disabled={saving}
        onPress={() => {
          // Clears the tick on opening and on closing, so an attestation left behind in a folded
          // card cannot be used later without being ticked again.
          choice.attest(false);
          onExpand(!expanded);
        }}
        style={styles.header}
      >
        <View aria-hidden style={styles.tile}>
          <EmojiPicture emoji={icon} size={25} />
        </View>
        <View style={styles.fill}>
          <AppText style={styles.title}>{title}</AppText>
          {choice.active !== null && <AppText style={[s.small, choice.active && styles.on]}>{choice.active ? 'On' : 'Off'}</AppText>}
        </View>
        <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={20} color={C.muted} />
      </Pressable>
      {expanded && (
        <View style={styles.body}>
          <AppText style={s.body}>{about}</AppText>
          <AppText style={s.small}>{data}</AppText>
          <AppText style={s.small}>{scope}</AppText>
          {!offered && <Notice>{`${title} settings are temporarily unavailable. Please retry later.`}</Notice>}
          {offered && !child && <Notice>{`Save your child’s profile to choose ${title.toLowerCase()}.`}</Notice>}
          {offered && child && <ConsentChoice purpose={purpose} nickname={child.nickname} {...choice} />}
          <AppText style={s.small}>You can withdraw this choice here at any time. Your device will ask separately before opening its microphone.</AppText>
        </View>
      )}
    </Card>
  );
}

/**
 * Built from the hook's return type because its whole result is spread in; a field added to the
 * hook reaches this type by itself.
 */
type ConsentChoiceProps = ReturnType<typeof useVoiceChoice> & { purpose: VoicePurpose; nickname: string };

/**
 * Works from three values of active. Null offers only a retry, and only once checking has ended;
 * false offers the attestation box and the enable button; true offers only the turn-off button.
 * With active null and step 'checking', the parent sees just the checking text and no control.
 * Comparing with false and true explicitly keeps the unknown state from falling into the Off
 * branch.
 */
function ConsentChoice({ purpose, nickname, active, step, attested, error, changed, attest, choose, retry }: ConsentChoiceProps) {
  // Busy covers other account work, so the controls are also blocked when something other than
  // this choice is being saved.
  const { busy } = useAccount();
  const { title, attestation } = voicePurposes[purpose];
  // Shows the enable or turn-off button as loading and locks the tick box, so the attestation
  // cannot change while it is being saved.
  const saving = step === 'saving';
  return (
    <>
      <AppText aria-live="polite" style={s.label}>
        {step === 'checking'
          ? 'Checking your saved voice choice…'
          : active === null
            ? 'Voice choice could not be confirmed.'
            : `${nickname} · ${active ? 'On' : 'Off'}`}
      </AppText>
      {error && <Notice tone="error">{error}</Notice>}
      {changed && <Notice>{`${title} is ${active ? 'enabled' : 'off'} for this child.`}</Notice>}
      {active === null && step !== 'checking' && (
        <Button title="Retry voice settings" variant="secondary" icon="refresh" disabled={saving || busy} onPress={retry} />
      )}
      {active === false && (
        <>
          <Pressable
            accessibilityRole="checkbox"
            accessibilityLabel={attestation}
            aria-checked={attested}
            aria-disabled={saving || busy}
            disabled={saving || busy}
            onPress={() => attest(!attested)}
            style={styles.attestation}
          >
            <View style={[styles.box, attested && styles.ticked]}>
              <AppText translate={false} style={styles.tick}>
                {attested ? '✓' : ''}
              </AppText>
            </View>
            <AppText style={[s.body, styles.fill]}>{attestation}</AppText>
          </Pressable>
          <Button title={`Enable ${title.toLowerCase()}`} loading={saving} disabled={!attested || busy} onPress={() => void choose(true)} />
        </>
      )}
      {active === true && (
        <Button title={`Turn off ${title.toLowerCase()}`} variant="secondary" loading={saving} disabled={busy} onPress={() => void choose(false)} />
      )}
    </>
  );
}

/**
 * The card drops its own padding and gap so that the pressable header reaches the edges; header
 * and body bring their own padding instead.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { padding: 0, gap: 0, overflow: 'hidden' },
  header: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 13, paddingVertical: 12, paddingHorizontal: 16 },
  tile: { width: 44, height: 44, borderRadius: 15, alignItems: 'center', justifyContent: 'center', backgroundColor: C.learning },
  title: { ...s.label, fontSize: 16, lineHeight: 22 },
  on: { color: '#176644', fontWeight: '700' },
  body: { gap: 14, padding: 18, paddingTop: 4 },
  attestation: { flexDirection: 'row', gap: 12, padding: 14, borderRadius: 16, backgroundColor: C.cream, borderWidth: 1, borderColor: C.line },
  box: { width: 26, height: 26, borderRadius: 8, borderWidth: 2, borderColor: C.muted, alignItems: 'center', justifyContent: 'center' },
  ticked: { backgroundColor: C.accent, borderColor: C.accent },
  tick: { fontSize: 15, lineHeight: 20, fontWeight: '800', color: C.paper },
});
