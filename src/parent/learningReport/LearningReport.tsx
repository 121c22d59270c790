/*
 * Shows a parent the learning records of the current child, one language at a time. `useLoad` is
 * keyed by parent and child, and `fetchLearningReport` delivers a checked report that holds both
 * languages, from which the chosen chip picks one. The language is not part of that key. Which
 * skill is unfolded is kept here rather than in the rows, so opening one closes another. Nothing
 * is rendered until the settings are unlocked and both a session and a child exist.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLoad } from '../../api/useLoad';
import { errorSentence } from '../../lib/errorSentence';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Chip } from '../../ui/Chip';
import { Notice } from '../../ui/Notice';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { fetchLearningReport, type LanguageReport, type ReadingObservation, type SkillReport, type SkillState } from './learningReport';

/**
 * Each pair is spread into `t` as its English and Hindi arguments, so the order matters. The
 * Record type makes a new skill state a type error until it has words here.
 */
const stateWords: Readonly<Record<SkillState, readonly [english: string, hindi: string]>> = {
  getting_to_know: ['Getting to know', 'समझना शुरू कर रहे हैं'],
  practising: ['Practising', 'अभ्यास जारी है'],
  independent: ['Independent choices', 'अपने आप सही चुनाव'],
  retained: ['Remembered later', 'बाद में याद रहा'],
  not_assessed: ['Not assessed', 'आकलन नहीं हुआ'],
  observed: ['Grown-up observations', 'बड़ों के अवलोकन'],
};

/**
 * These words say what a grown-up noted, not what the app measured; the note below the list makes
 * the same distinction.
 */
const observationWords: Readonly<Record<ReadingObservation['observation'], readonly [english: string, hindi: string]>> = {
  alone: ['Grown-up noted: tried alone', 'बड़े ने बताया: अपने आप कोशिश की'],
  helped: ['Grown-up noted: tried with help', 'बड़े ने बताया: मदद से कोशिश की'],
  practice: ['Grown-up noted: more practice', 'बड़े ने बताया: और अभ्यास'],
};

/**
 * The ids have to match the language values in the report, since `report` is found by comparing
 * them. Each label is written in its own language and is not passed through `t`.
 */
const languages = [
  { id: 'en-IN', label: 'English' },
  { id: 'hi-IN', label: 'हिन्दी' },
] as const;

/**
 * Used as a negative slice start, so it counts from the end of the list.
 */
const latestObservations = 8;

/** What the service has seen of the child’s learning, in one language at a time. */
export function LearningReport() {
  const { session, child, parentUnlocked } = useAccount();
  const { t } = useAppLanguage();
  const [language, setLanguage] = useState<LanguageReport['language']>('en-IN');
  // Holds the `skill` key of the unfolded row, or null when all are folded.
  const [open, setOpen] = useState<string | null>(null);
  // Becomes null as soon as the settings are locked or the session or child is gone. A string here
  // means that `child` is set, which is what the `child!` in the fetcher relies on.
  const owner = parentUnlocked && session && child ? `${session.user.id}/${child.id}` : null;
  const { value, failure, loading, reload } = useLoad(owner, (signal) => fetchLearningReport(child!.id, signal));
  // This return has to stay below the hooks above, because React needs the same hooks in the same
  // order on every render.
  if (!owner) return null;

  // While loading or after a failure the report is left out, even if `value` still holds an
  // earlier one, so old figures never stand beside the loading line or the error.
  const report = loading || failure !== null ? undefined : value?.languages.find((one) => one.language === language);
  // With 11 observations the first 3 are dropped and the 4th to 11th are shown; with 8 or fewer
  // all stay. They are the latest ones as long as the service lists the oldest first. Without a
  // report the list is empty and the section below disappears.
  const reading = report?.foundations.reading.slice(-latestObservations) ?? [];
  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        {t('Learning insights', 'सीखने की झलक')}
      </AppText>
      <AppText style={s.small}>
        {t(
          'English and Hindi have separate evidence. Completed activities and independent understanding are different.',
          'अंग्रेज़ी और हिंदी के प्रमाण अलग हैं। गतिविधि पूरी करना और अपने आप समझना अलग बातें हैं।',
        )}
      </AppText>
      {loading && (
        <AppText style={s.body}>{t('Loading your child’s learning records…', 'बच्चे के सीखने के रिकॉर्ड लोड हो रहे हैं…')}</AppText>
      )}
      {failure !== null && <Notice tone="error">{errorSentence(failure, 'The learning report could not load.')}</Notice>}
      <View style={s.wrap}>
        {languages.map(({ id, label }) => (
          <Chip
            key={id}
            label={label}
            selected={id === language}
            onPress={() => {
              setLanguage(id);
              // Both languages may use the same skill key, so without this a row opened in one
              // language could appear unfolded in the other.
              setOpen(null);
            }}
          />
        ))}
      </View>
      {report && (
        <View>
          {report.skills.map((skill) => (
            <Skill key={skill.skill} skill={skill} open={skill.skill === open} onPress={() => setOpen(skill.skill === open ? null : skill.skill)} />
          ))}
        </View>
      )}
      {reading.length > 0 && (
        <>
          <AppText accessibilityRole="header" style={s.label}>
            {t('Reading observations', 'पढ़ने के अवलोकन')}
          </AppText>
          {reading.map(({ item_id: id, text, observation }) => (
            <View key={id}>
              <AppText translate={false} style={s.body}>
                {text}
              </AppText>
              <AppText style={s.small}>{t(...observationWords[observation])}</AppText>
            </View>
          ))}
          <AppText style={s.small}>
            {t(
              'These are grown-up observations, not automatic pronunciation scores.',
              'ये बड़ों के अवलोकन हैं, अपने-आप दिए उच्चारण के अंक नहीं।',
            )}
          </AppText>
        </>
      )}
      <Button title={t('Refresh insights', 'नई जानकारी देखें')} variant="secondary" icon="refresh" loading={loading} onPress={reload} />
    </Card>
  );
}

/**
 * One row that unfolds. It keeps no state of its own: `open` comes from the report, and pressing
 * asks the report to change it. `stateColor` and `styles` are declared further down, which works
 * because they are read only when the row renders, after the module has been evaluated.
 */
function Skill({ skill, open, onPress }: { skill: SkillReport; open: boolean; onPress: () => void }) {
  const { t } = useAppLanguage();
  // Worked out once, so that the visible text and the accessibility label say the same.
  const state = t(...stateWords[skill.state]);
  // The last two numbers are parts of the first and may overlap, so they need not add up to it.
  // The line is shown only when there was at least one opportunity, which spares a new skill a row
  // of zeros.
  const counts = [
    `${skill.opportunities} ${t('first usable attempts', 'पहली उपयोगी कोशिशें')}`,
    `${skill.independent_successes} ${t('independent successes', 'अपने आप सफल')}`,
    `${skill.helped} ${t('with help', 'मदद से')}`,
  ];
  // Unclear attempts have a line of their own that does not depend on the opportunities, so it can
  // appear without the counts. The tip is shown whenever the row is open.
  return (
    <View style={styles.skill}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${skill.label}, ${state}`}
        aria-expanded={open}
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <View style={styles.fill}>
          <AppText translate={false} style={s.label}>
            {skill.label}
          </AppText>
          <AppText translate={false} style={[s.small, { color: stateColor[skill.state] }]}>
            {state}
          </AppText>
        </View>
        <AppText translate={false} style={styles.sign}>
          {open ? '−' : '+'}
        </AppText>
      </Pressable>
      {open && (
        <View style={styles.details}>
          {skill.opportunities > 0 && (
            <AppText translate={false} style={s.small}>
              {counts.join(' · ')}
            </AppText>
          )}
          {skill.inconclusive > 0 && (
            <AppText translate={false} style={s.small}>
              {`${skill.inconclusive} ${t('unclear attempts; these are not counted as mistakes.', 'अस्पष्ट कोशिशें; इन्हें गलती नहीं माना गया।')}`}
            </AppText>
          )}
          <AppText translate={false} style={s.body}>
            {skill.tip}
          </AppText>
        </View>
      )}
    </View>
  );
}

/** What was seen stands out from what nobody knows yet. */
const stateColor: Readonly<Record<SkillState, string>> = {
  getting_to_know: C.accent,
  practising: C.accent,
  independent: C.purple,
  retained: C.purple,
  observed: C.accent,
  not_assessed: C.muted,
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  skill: { borderTopWidth: 1, borderTopColor: C.line },
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  pressed: { opacity: 0.7 },
  sign: { fontFamily: F.display, fontSize: 22, lineHeight: 28, color: C.accent },
  details: { gap: 8, paddingBottom: 14 },
});
