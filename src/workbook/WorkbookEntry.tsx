/** No screen shows this yet. */
import { useRouter } from 'expo-router';
import { useAccount } from '../account/AccountProvider';
import { useLearningAccess } from '../account/learningAccess';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { C, s } from '../ui/theme';
import { entryWords as words } from './workbookWords';

/** The workbook's card among others. */
export function WorkbookEntry() {
  const { profileLanguage: language } = useAccount();
  const open = useLearningAccess();
  const router = useRouter();
  // Without access the card takes no room at all. This return has to stay below the three hooks,
  // since React needs the same hooks in the same order on each render.
  if (!open) return null;
  // The list is pushed, not put in place of this screen, so going back returns to the card.
  return (
    <Card style={{ backgroundColor: C.blue }}>
      <AppText accessibilityRole="header" style={s.h2}>
        {words.title[language]}
      </AppText>
      <AppText style={s.body}>{words.about[language]}</AppText>
      <Button title={words.browse[language]} icon="book-outline" onPress={() => router.push('/workbook')} />
    </Card>
  );
}
