/*
 * Lays out the answering part of a step: the teaching film if there is one, an offer to put the
 * step off, the answer controls, and feedback once the response is locked. The controls object
 * decides whether the film is shown and whether answers are accepted, while an effect brings the
 * one that matters into sight. Keys built from session, step and attempt separate one try from the
 * next. Answers and deferrals leave through onSubmit and onDefer; no session state is changed
 * here.
 */
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import type { InteractionKind, WorkbookInteractionSpec } from '../content/workbook/interaction';
import type { WorkbookLanguage } from '../content/workbook/narration';
import type { WorkbookScene } from '../content/workbook/scenes';
import { isForLater, type WorkbookStep } from '../content/workbook/steps';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Icon } from '../ui/Icon';
import { Sight } from '../ui/InSight';
import { Arrives } from '../ui/lesson/Arrives';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Notice } from '../ui/Notice';
import { C, s } from '../ui/theme';
import { useReduceMotion } from '../ui/useReduceMotion';
import type { WorkbookAnswer } from './answers/answer';
import { WorkbookInteractionView } from './answers/WorkbookInteractionView';
import { WorkbookTeachingView } from './film/WorkbookTeachingView';
import { leftAt, type WorkbookRecord } from './records/workbookRecord';
import type { Controls } from './session/controls';
import type { WorkbookEvidence, WorkbookSessionState } from './session/evidence';
import type { Stay } from './session/workbookVisit';
import { activityWords as words, answerWords } from './workbookWords';

/** What comes into sight by itself once there is an answer: until then the question needs the room. */
const checkButton = 68;
/**
 * Kinds without an entry pass undefined, so no additional room is asked for them.
 */
const lateButtons: { [Kind in InteractionKind]?: number } = { parts: checkButton, observation: checkButton, allocation: checkButton };

interface StepAnswerProps {
  step: WorkbookStep;
  scene: WorkbookScene;
  spec: WorkbookInteractionSpec;
  state: WorkbookSessionState;
  stay: Stay;
  controls: Controls;
  language: WorkbookLanguage;
  onSubmit: (answer: WorkbookAnswer) => void;
  onDefer: () => void;
}

/** Where a child answers, below whatever it has just been shown. */
export function StepAnswer({ step, scene, spec, state, stay, controls: { entry, hasFilm, canAnswer }, language, onSubmit, onDefer }: StepAnswerProps) {
  const { parentUnlocked } = useAccount();
  const { low } = useLessonRoom();
  const calm = useReduceMotion();
  const { stepIndex, phase, role, responseLocked } = state;
  // Names one try at one step: session 'a', step index 2 and 1 attempt give 'a:2:1'. A new try,
  // step or session therefore changes each key made from it.
  const attempt = [stay.sessionId, stepIndex, entry.attempts].join(':');
  // False without a film. The role is part of the key, so a change of role within the same try
  // mounts a fresh film.
  const filmKey = hasFilm && `${attempt}:${role}`;
  const film = useRef<View>(null);
  const answers = useRef<View>(null);
  const show = use(Sight);
  // As an effect event it reads the latest step and spec without making them triggers; otherwise a
  // mere change of those props could move the view under the child's hands.
  const showNext = useEffectEvent(() => {
    // A film comes before the answers, even when answering is already possible.
    if (filmKey) show(film.current);
    // Higher than any phone; its first part shows itself.
    else if (spec.kind !== 'build') show(answers.current, step.onlyTold ? checkButton : lateButtons[spec.kind]);
  });
  // What a child needs now: the film of what was just said, or else the answers.
  useEffect(() => {
    // Runs when the film changes or answering opens up. Once a film is gone and answers are
    // allowed, the same call shows the answers; with neither, the view stays where it is.
    if (filmKey || canAnswer) showNext();
  }, [filmKey, canAnswer]);
  // Putting off is offered only while the step is idle, and then either because an earlier session
  // is being revisited or because the step itself is meant for later.
  const mayWait = phase === 'idle' && (stay.revisited !== null || isForLater(step));
  // The two measured views are kept from being flattened away on Android, so that their refs point
  // to real native views. The attempt key given to the answers also holds the lock, going from
  // 'a:2:1:false' to 'a:2:1:true' when the response locks. Feedback is keyed by the try, so each
  // new one mounts and arrives afresh.
  return (
    <View style={[styles.answer, !low && styles.aboveFlowers]}>
      {filmKey && (
        <View ref={film} collapsable={false}>
          <WorkbookTeachingView key={filmKey} activityId={step.activityId} scene={scene} language={language} reduced={calm} />
        </View>
      )}
      {mayWait && <RevisitNotice revisited={stay.revisited} language={language} onDefer={onDefer} />}
      <View ref={answers} collapsable={false}>
        <WorkbookInteractionView
          spec={spec}
          language={language}
          disabled={!canAnswer}
          attemptKey={`${attempt}:${responseLocked}`}
          parentUnlocked={parentUnlocked}
          onSubmit={onSubmit}
        />
      </View>
      {responseLocked && <Feedback key={attempt} result={entry.result} language={language} />}
      {stay.restored && <AppText style={s.small}>{words.welcomeBack[language]}</AppText>}
    </View>
  );
}

interface RevisitNoticeProps {
  /**
   * Null for a step that is for later but has no earlier session; the line about elapsed time is
   * then left out.
   */
  revisited: WorkbookRecord | null;
  language: WorkbookLanguage;
  onDefer: () => void;
}

function RevisitNotice({ revisited, language, onDefer }: RevisitNoticeProps) {
  return (
    <Notice>
      <AppText style={s.body}>{words.revisit[language]}</AppText>
      {revisited && <AppText style={s.body}>{sinceText(revisited, language)}</AppText>}
      <Button variant="secondary" title={words.saveForLater[language]} icon="bookmark-outline" onPress={onDefer} />
    </Notice>
  );
}

function sinceText(revisited: WorkbookRecord, language: WorkbookLanguage) {
  // Counts full hours of 3,600,000 ms: 90 minutes give 1.5, shown as 1, and 59 minutes give 0. If
  // the device clock was set back the difference is negative, and the lower bound makes it 0.
  const hours = Math.max(0, Math.floor((Date.now() - leftAt(revisited)) / 3_600_000));
  return language === 'hi' ? `पिछले सत्र से डिवाइस की घड़ी के अनुसार ${hours} घंटे।` : `Time since earlier session (device clock): ${hours} hours.`;
}

/**
 * The keys also select the text in answerWords, so a new kind needs an entry in both tables. The
 * const assertion keeps the icon names as literals.
 */
const signs = {
  target: { icon: 'checkmark-circle', ink: '#2F7D5B', color: C.mint },
  unscored: { icon: 'heart-circle', ink: C.accent, color: C.lilac },
  uncertain: { icon: 'hand-left-outline', ink: C.coral, color: C.peach },
  other: { icon: 'eye-outline', ink: C.coral, color: C.peach },
} as const;

function Feedback({ result, language }: { result: WorkbookEvidence['result']; language: WorkbookLanguage }) {
  // A result without its own entry falls back to 'other', so icon, colours and words always come
  // from the same kind.
  const kind = result in signs ? (result as keyof typeof signs) : 'other';
  const { icon, ink, color } = signs[kind];
  return (
    <Arrives>
      <View aria-live="polite" style={[styles.feedback, { backgroundColor: color }]}>
        <Icon name={icon} size={44} color={ink} />
        <LargeText size={17} font="strong" style={styles.words}>
          {answerWords[kind][language]}
        </LargeText>
      </View>
    </Arrives>
  );
}

/**
 * The lower margin of 64 is applied only when the room is not low. In the feedback the words take
 * the width beside the icon and wrap there.
 */
const styles = StyleSheet.create({
  answer: { gap: 14 },
  aboveFlowers: { marginBottom: 64 },
  feedback: { flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 24, paddingVertical: 10, paddingHorizontal: 14 },
  words: { flex: 1, textAlign: 'left' },
});
