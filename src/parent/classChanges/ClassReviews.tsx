/*
 * Lists the requests that came back for an administrator, each with approve and decline. Approving
 * erases data and so goes through a question first, while declining acts at once. Until the first
 * answer the list is null and nothing is shown. The sentence about an empty list needs an answer
 * without an error.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { ClassChangeRequest } from '../../account/classChanges';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { C, s } from '../../ui/theme';
import { ClassChangeQuestion } from './ClassChangeQuestion';
import { ClassMove, ReviewBy } from './ClassMove';
import type { ClassChanges } from './useClassChanges';

/** Every family’s open requests, for an administrator. */
export function ClassReviews({ changes: { requests, error, refusal, working, act } }: { changes: ClassChanges }) {
  // This is the saved class of the account in use, not a class named in the request.
  const { savedClassLevel: classLevel } = useAccount();
  // The request that the open question is about. Null means that no question is open.
  const [asked, setAsked] = useState<ClassChangeRequest | null>(null);

  async function approve(request: ClassChangeRequest) {
    // A refusal leaves the question open, where the administrator can read the reason and try
    // again or keep the class.
    if (await act('approve', { requestId: request.id, classLevel, confirmed: true })) setAsked(null);
  }

  return (
    <>
      {requests?.length === 0 && error === null && <AppText style={s.body}>There are no class-change requests waiting for review.</AppText>}
      {requests?.map((request) => (
        <View key={request.id} style={styles.request}>
          <ClassMove request={request} />
          <ReviewBy request={request} />
          <AppText style={s.body}>
            This parent has confirmed that learning data attributed to their child’s previous class will be permanently erased on approval.
          </AppText>
          <Button title="Review & approve" loading={working} onPress={() => setAsked(request)} />
          <Button
            title="Decline request"
            variant="secondary"
            disabled={working}
            onPress={() => void act('reject', { requestId: request.id, classLevel })}
          />
        </View>
      ))}
      {asked && <ClassChangeQuestion admin working={working} error={refusal} onKeep={() => setAsked(null)} onGo={() => void approve(asked)} />}
    </>
  );
}

const styles = StyleSheet.create({ request: { gap: 12, padding: 14, borderRadius: 18, backgroundColor: C.learning } });
