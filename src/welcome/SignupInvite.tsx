/*
 * Lets a parent add a referral code to a sign-up. It shows one of three views: the applied code, a
 * button that opens the form, or the form itself. The parent holds the applied code, while
 * useSignupInvite keeps the rest and supplies the handlers.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Field } from '../ui/Field';
import { s } from '../ui/theme';
import { useSignupInvite, type SignupInviteProps } from './useSignupInvite';

export function SignupInvite(props: SignupInviteProps) {
  const { applied, disabled } = props;
  // Called before the early returns, because hooks must run in the same order at each render.
  const { open, value, message, checking, type, drop, show, apply } = useSignupInvite(props);
  // An applied code goes before the open form, whatever the hook says; an empty string counts as
  // none.
  if (applied) {
    return (
      <View style={styles.invite}>
        <AppText style={[s.label, styles.applied]}>
          {'✓ Invite applied · '}
          {applied}
        </AppText>
        <Button title="Remove code" variant="ghost" disabled={disabled} onPress={drop} />
      </View>
    );
  }
  if (!open) return <Button title="Have a referral code?" variant="ghost" disabled={disabled} onPress={show} />;
  // The field takes the focus only when it is empty, so a code that is already filled in does not
  // bring up the keyboard.
  return (
    <View style={styles.invite}>
      <Field
        label="Referral code"
        value={value}
        onChangeText={type}
        editable={!disabled}
        maxLength={16}
        autoCapitalize="characters"
        autoCorrect={false}
        autoFocus={value === ''}
      />
      {message !== '' && (
        <AppText aria-live="polite" style={s.small}>
          {message}
        </AppText>
      )}
      <Button title="Apply code" variant="secondary" loading={checking} disabled={disabled || value === ''} onPress={apply} />
      <Button title="Skip code" variant="ghost" disabled={disabled} onPress={drop} />
    </View>
  );
}

const styles = StyleSheet.create({
  invite: { gap: 10 },
  applied: { textAlign: 'center', color: '#176644' },
});
