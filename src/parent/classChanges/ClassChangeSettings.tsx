/*
 * Frames class changes in one card, for the parent who asks or for the administrator who answers.
 * A single useClassChanges serves the error on top and the list or form below, so both see the
 * same state.
 */
import { useAccount } from '../../account/AccountProvider';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { ClassRequest } from './ClassRequest';
import { ClassReviews } from './ClassReviews';
import { useClassChanges } from './useClassChanges';

/** A parent asks for another class here, and an administrator answers. Another parent, child or class begins anew. */
export function ClassChangeSettings({ admin = false }: { admin?: boolean }) {
  const { session, child, savedClassLevel } = useAccount();
  // A missing child leaves an empty part, as in "user//class". When a part changes, React mounts a
  // new card, and the old list, choice and refusal go with the old one.
  return <ClassChangeCard key={[session?.user.id, child?.id, savedClassLevel].join('/')} admin={admin} />;
}

/**
 * A component of its own, so that its hooks sit below the key and restart with it.
 */
function ClassChangeCard({ admin }: { admin: boolean }) {
  const changes = useClassChanges(admin);
  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        {admin ? 'Requests awaiting your review' : 'A fresh start in a new class'}
      </AppText>
      {changes.error !== null && (
        <>
          <Notice tone="error">{changes.error}</Notice>
          <Button title="Check request again" variant="ghost" onPress={changes.checkAgain} />
        </>
      )}
      {admin ? <ClassReviews changes={changes} /> : <ClassRequest changes={changes} />}
    </Card>
  );
}
