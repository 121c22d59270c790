/*
 * Lists the weeks of the plan for a parent as rows that unfold one at a time. The list owns which
 * week is unfolded and passes each row a toggle, so rows keep no state of their own. A row and its
 * details both ask weekReport for the same week, the row for the short fraction and the details
 * for the full account. Whether the figures may be counted and whether the week is open are
 * separate questions, and each changes a different part of the details.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import { nurseryTheme } from '../../content/nursery/plan';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { Notice } from '../../ui/Notice';
import { Pressable } from '../../ui/Pressable';
import { Progress } from '../../ui/Progress';
import { C, F, s } from '../../ui/theme';
import { nurseryWeeksForAge } from '../ages';
import type { NurseryProgress } from '../progressRecord';
import { homeIdea } from './homeIdeas';
import { weekReport } from './weekReport';
import { WeekScene } from './WeekScene';
import { weekColors } from './weekScenes';
import { noWeeks } from './weekWords';

/**
 * Each language must offer the same keys with the same argument order, since callers pick the
 * language first and then call blindly. Only the sentence may turn the numbers round.
 */
const words = {
  en: {
    preview: 'Preview mode. Family progress is hidden.',
    finished: (done: number, total: number) => `${done} of ${total} weekly activities finished`,
    started: (started: number, waiting: number) => `${started} started · ${waiting} yet to start`,
    // The total is the second argument although three numbers are passed: optional(1, 4, 2) reads
    // 1 of 4 finished, 2 started.
    optional: (done: number, total: number, started: number) => `Optional discoveries: ${done} of ${total} finished · ${started} started`,
    last: 'Last finished',
    prompt: 'Activity prompt',
    together: 'Try together at home',
    contents: (total: number, optional: number) => `${total} weekly activities and ${optional} optional discoveries`,
    open: (week: number) => `Open Week ${week}`,
    // Takes the last week that must be finished, not the closed one. The caller passes week - 1,
    // so the closed Week 4 says 'through Week 3'.
    waits: (week: number) => `Finish the weekly path through Week ${week} to open this week.`,
    unpublished: 'Awaiting service update',
  },
  hinglish: {
    preview: 'Preview mode. Family ki progress yahaan nahi dikhti.',
    // finished(2, 5) reads '5 mein se 2': the total is spoken first here, but the arguments keep
    // the English order.
    finished: (done: number, total: number) => `${total} mein se ${done} weekly activities poori hui`,
    started: (started: number, waiting: number) => `${started} shuru hui · ${waiting} abhi shuru karni hain`,
    optional: (done: number, total: number, started: number) => `Aur discoveries: ${total} mein se ${done} poori · ${started} shuru hui`,
    last: 'Aakhri baar poori ki',
    prompt: 'Khel mein kaha gaya',
    together: 'Ghar par saath karo',
    contents: (total: number, optional: number) => `${total} weekly activities aur ${optional} aur discoveries`,
    open: (week: number) => `Week ${week} kholo`,
    waits: (week: number) => `Week ${week} tak ki weekly activities poori karo.`,
    unpublished: 'Service update ka intezaar',
  },
} as const;

interface ParentWeekReportProps {
  /**
   * Must be loaded already; NurseryWeekReport shows its own loading and error states before it
   * gets this far.
   */
  progress: NurseryProgress;
  language: NurseryLanguage;
  onOpen: (week: NurseryWeek) => void;
}

export function ParentWeekReport({ progress, language, onOpen }: ParentWeekReportProps) {
  // One value for the whole list, so unfolding week 3 folds week 2. Pressing the unfolded week
  // again sets null, which folds them all.
  const [expanded, setExpanded] = useState<NurseryWeek | null>(null);
  // The age is the one stored with the progress, not the one in the account, so the rows belong to
  // the same plan as the figures in them. An age without weeks leaves only the notice.
  const weeks = nurseryWeeksForAge(progress.activity_age);
  return (
    <View style={styles.list}>
      {progress.preview && <Notice>{words[language].preview}</Notice>}
      {weeks.length === 0 && <Notice>{noWeeks(language)}</Notice>}
      {weeks.map((week) => (
        <WeekRow
          key={week}
          week={week}
          progress={progress}
          language={language}
          expanded={week === expanded}
          onToggle={() => setExpanded(week === expanded ? null : week)}
          onOpen={() => onOpen(week)}
        />
      ))}
    </View>
  );
}

interface WeekRowProps {
  week: NurseryWeek;
  progress: NurseryProgress;
  language: NurseryLanguage;
  /**
   * Owned by the list, which is what keeps two rows from being unfolded together.
   */
  expanded: boolean;
  onToggle: () => void;
  onOpen: () => void;
}

function WeekRow({ week, progress, language, expanded, onToggle, onOpen }: WeekRowProps) {
  // Only the weekly activities make up the row's fraction; optional discoveries appear in the
  // details alone.
  const { core, counted } = weekReport(progress, week);
  const { paper, accent } = weekColors[week];
  const theme = nurseryTheme[week][language];
  // Empty when the figures may not be counted. The spoken label tests it before adding a comma, so
  // it ends with ', 3/5' or directly after the theme.
  const fraction = counted ? `${core.completed}/${core.total}` : '';
  return (
    <View testID={`nursery-week-report-${week}`} style={styles.week}>
      <Pressable
        testID={`nursery-parent-toggle-${week}`}
        accessibilityRole="button"
        accessibilityLabel={`Week ${week}, ${theme}${fraction && `, ${fraction}`}`}
        aria-expanded={expanded}
        onPress={onToggle}
        style={styles.summary}
      >
        <View aria-hidden style={[styles.thumbnail, { backgroundColor: paper }]}>
          <WeekScene week={week} />
        </View>
        <View style={styles.fill}>
          <AppText translate={false} style={[styles.eyebrow, { color: accent }]}>{`Week ${week}`}</AppText>
          <AppText translate={false} style={s.label}>
            {theme}
          </AppText>
        </View>
        <AppText translate={false} style={s.label}>
          {fraction}
        </AppText>
        <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={20} color={C.muted} />
      </Pressable>
      {expanded && <WeekDetails week={week} progress={progress} language={language} onOpen={onOpen} />}
    </View>
  );
}

/**
 * Mounted only while its row is unfolded, so it needs neither the flag nor the toggle.
 */
function WeekDetails({ week, progress, language, onOpen }: Pick<WeekRowProps, 'week' | 'progress' | 'language' | 'onOpen'>) {
  // With counted false the details give just the size of the week, without dividing for the bar or
  // naming a last activity. The last line has three cases: an open week gets the button, a
  // published but closed one says what to finish first, and any other says it awaits an update.
  // The home idea appears for an open week even if nothing is finished, because homeIdea then
  // falls back to the week's own text.
  const { core, optional, counted, published, open, lastFinished } = weekReport(progress, week);
  const say = words[language];
  // The texts passed in are already in the chosen language, so AppText is told not to translate
  // them.
  const line = (text: string, style: object = s.small) => (
    <AppText translate={false} style={style}>
      {text}
    </AppText>
  );
  return (
    <View style={styles.details}>
      {counted ? (
        <>
          {line(say.finished(core.completed, core.total), s.label)}
          <Progress value={core.completed / core.total} />
          {line(say.started(core.attempted, core.notStarted))}
          {line(say.optional(optional.completed, optional.total, optional.attempted))}
          {lastFinished && (
            <View>
              {line(`${say.last} · ${lastFinished.title[language]}`, s.label)}
              {line(`${say.prompt} · ${lastFinished.steps[0][language]}`)}
            </View>
          )}
          {(open || lastFinished) && (
            <View style={[styles.idea, { backgroundColor: weekColors[week].paper }]}>
              {line(say.together, s.label)}
              {line(homeIdea(week, lastFinished)[language], s.body)}
            </View>
          )}
        </>
      ) : (
        line(say.contents(core.total, optional.total))
      )}
      {open ? <Button variant="secondary" title={say.open(week)} onPress={onOpen} /> : line(published ? say.waits(week - 1) : say.unpublished)}
    </View>
  );
}

/**
 * Clipping on the week and the thumbnail keeps the coloured scene and the details inside the
 * rounded corners.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  week: { borderRadius: 20, borderWidth: 1, borderColor: '#DFE5DC', backgroundColor: '#FFFEFA', overflow: 'hidden' },
  summary: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10, paddingRight: 16 },
  thumbnail: { width: 68, height: 52, borderRadius: 12, overflow: 'hidden' },
  fill: { flex: 1 },
  eyebrow: { fontFamily: F.strong, fontSize: 12, lineHeight: 17 },
  details: { gap: 10, padding: 16, borderTopWidth: 1, borderTopColor: '#DFE5DC' },
  idea: { borderRadius: 16, padding: 14, gap: 4 },
});
