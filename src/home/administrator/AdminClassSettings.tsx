/*
 * Lets the designated administrator move the current child to another class, in steps: choose a
 * class, read the warning, confirm. Nothing is drawn until the service has confirmed the admin,
 * and leaving the app withdraws that until it is asked again. The move itself asks once more
 * before sending the request, then refreshes the account. A round counter ties each answer to the
 * moment it was asked for, so late ones are dropped.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { ClassLevel } from '../../account/profileRules';
import { authorizedRequest } from '../../api/client';
import { CLASSES, classLabel } from '../../content/classes';
import { errorSentence } from '../../lib/errorSentence';
import { onAppActive } from '../../platform/appState';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Chip } from '../../ui/Chip';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { designatedAdminAccess } from './designatedAdmin';

/** Moves the child to another class. Another parent, child or class begins anew. */
export function AdminClassSettings() {
  const { session, child, classLevel } = useAccount();
  // As a React key, a change in any part remounts ClassSwitch, which clears the chosen class, the
  // confirmation and any error. A successful move does this too once the refreshed account carries
  // the new class.
  const key = [session?.user.id, child?.id, classLevel].join('/');
  return <ClassSwitch key={key} />;
}

function ClassSwitch() {
  const { session, child, classLevel, refresh } = useAccount();
  const [verified, setVerified] = useState(false);
  const [chosen, setChosen] = useState<ClassLevel>(classLevel);
  const [confirming, setConfirming] = useState(false);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  // Raised by each check, each change of app activity and unmounting. If a check starts as round 1
  // and the app is left, the counter reads 2 and the answer for 1 is ignored.
  const round = useRef(0);
  // A ref changes at once, whereas `busy` changes with the next render, so two quick presses
  // cannot both start a move.
  const switching = useRef(false);
  const userId = session?.user.id;

  /** The service’s word counts until the app is left. */
  const verify = useEffectEvent(async () => {
    const mine = ++round.current;
    const allowed = await designatedAdminAccess(userId);
    if (mine === round.current) setVerified(allowed);
  });
  useEffect(() => {
    void verify();
    const stop = onAppActive((active) => {
      // Raised before anything else, so an answer still on its way cannot set `verified` again
      // after this has cleared it.
      round.current += 1;
      setVerified(false);
      setConfirming(false);
      if (active) void verify();
    });
    return () => {
      stop();
      round.current += 1;
    };
  }, []);
  if (!verified) return null;

  const [from, to] = [classLabel(classLevel), classLabel(chosen)];
  async function move() {
    if (switching.current || !child) return;
    switching.current = true;
    setBusy(true);
    setError('');
    // Only read, not raised: the move belongs to the current round and stops if that round ends
    // while access is being checked.
    const mine = round.current;
    try {
      // Another child or class, or a moment away from the app, ends it as well.
      if (!(await designatedAdminAccess(userId)) || mine !== round.current) {
        setVerified(false);
        setError('Admin access could not be verified.');
      } else {
        // `previous_class` is the class this render showed in the warning, sent along with the
        // chosen one.
        const json = { child_id: child.id, previous_class: classLevel, class_level: chosen, confirmed: true };
        await authorizedRequest('/api/learning/designated-admin/class-switch', { method: 'POST', json });
        setConfirming(false);
        await refresh();
      }
    } catch (failure) {
      setError(errorSentence(failure, 'Class change could not complete. Refresh the saved profile.'));
    }
    // Reached after success, refusal and failure alike, because the catch lets nothing through;
    // otherwise the buttons would stay disabled.
    switching.current = false;
    setBusy(false);
  }

  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>Verified admin · class switch</AppText>
      <AppText style={s.body}>{`Current class: ${from}. No parent password is needed for these admin controls.`}</AppText>
      <View style={s.wrap}>
        {CLASSES.filter(({ id }) => id !== classLevel).map(({ id, label }) => (
          <Chip
            key={id}
            label={label}
            selected={id === chosen}
            onPress={() => {
              // Keeps the chosen class fixed while a move is running.
              if (busy) return;
              setChosen(id);
              setConfirming(false);
            }}
          />
        ))}
      </View>
      {error !== '' && <Notice tone="error">{error}</Notice>}
      {confirming ? (
        <>
          <Notice>
            {`Switch from ${from} to ${to}? This uses the existing request and admin approval flow. It permanently resets learning positively attributed to the previous class for this child. Unattributed history, shared reading, stories, account and companion choices remain.`}
          </Notice>
          <Button title="Confirm class switch and reset" disabled={busy} onPress={() => void move()} />
          <Button variant="secondary" title="Keep current class" disabled={busy} onPress={() => setConfirming(false)} />
        </>
      ) : (
        <Button title="Review admin class switch" disabled={busy || chosen === classLevel || !child} onPress={() => setConfirming(true)} />
      )}
    </Card>
  );
}
