/*
 * Shows the close of a journey in two independent pieces: the narrator's parting words, and notes
 * on the child's answers for a grown-up. The first follows the finished flag; the second appears
 * only while the account is unlocked for a parent and turns the session's evidence into lines of
 * text. Both pick their wording by language.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { LEARNING_NARRATOR } from '../account/profileRules';
import { CompanionInScene } from '../companion/CompanionInScene';
import { companionById } from '../content/companionPosters';
import type { WorkbookLanguage } from '../content/workbook/narration';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { LargeText } from '../ui/lesson/LargeText';
import { s } from '../ui/theme';
import { workbookEvidenceText } from './evidenceText';
import type { WorkbookSessionState } from './session/evidence';
import { activityWords as words } from './workbookWords';

/** Varumi ends a journey, or puts it off until another day. */
export function JourneyEndGuide({ finished, language }: { finished: boolean; language: WorkbookLanguage }) {
  // One flag chooses pose, heading and text together, so they can't disagree: finished gives
  // 'celebrating' with words.finished, otherwise 'waving' goes with words.deferred.
  return (
    <CompanionInScene whole buddyId={LEARNING_NARRATOR} state={finished ? 'celebrating' : 'waving'} accessibilityLabel={companionById(LEARNING_NARRATOR).name}>
      <LargeText size={20} accessibilityRole="header" style={styles.left}>
        {(finished ? words.finished : words.deferred)[language]}
      </LargeText>
      <LargeText size={16} font="body" style={styles.left}>
        {(finished ? words.finishedMore : words.deferredMore)[language]}
      </LargeText>
    </CompanionInScene>
  );
}

/** What a grown-up can read about a finished journey. */
export function LearningNotes({ evidence, language }: Pick<WorkbookSessionState, 'evidence'> & { language: WorkbookLanguage }) {
  const { parentUnlocked } = useAccount();
  const [open, setOpen] = useState(false);
  // Has to come after the hooks, which React needs in the same order on each render. The open
  // state outlives a lock while the component stays mounted.
  if (!parentUnlocked) return null;
  // Lines are numbered by their position in the evidence, so index 0 reads as step 1. The stepId
  // serves as key and must therefore be unique within the evidence.
  return (
    <View style={styles.notes}>
      <Button variant="secondary" title={(open ? words.hideNotes : words.notes)[language]} icon="information-circle-outline" onPress={() => setOpen(!open)} />
      {open && (
        <Card>
          <AppText style={s.body}>{words.aboutNotes[language]}</AppText>
          {evidence.map((entry, index) => (
            <AppText key={entry.stepId} translate={false} style={s.small}>
              {`${words.step[language]} ${index + 1}: ${workbookEvidenceText(entry, language)}`}
            </AppText>
          ))}
        </Card>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ left: { textAlign: 'left' }, notes: { gap: 12 } });
