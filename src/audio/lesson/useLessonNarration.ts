/*
 * Connects the narration controller to a React screen: it loads a clip for each sentence, plays
 * it, and publishes the state. A clip comes from a packaged recording, from the service, or from
 * the choice between service and device, depending on the feature and the family. The line is
 * spoken by an effect, and `speakText` guards each start against a disabled, unfocused or inactive
 * screen. Losing focus, leaving the app or changing the line's scope stops the controller, which
 * aborts the signal that loading and playing share.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { familyScope } from '../../account/family';
import { LEARNING_NARRATOR } from '../../account/profileRules';
import { accountChanged, ApiError } from '../../api/ApiError';
import { createState } from '../../lib/state';
import { appIsActive, onAppActive } from '../../platform/appState';
import { alphabetOfflineReading } from '../packaged/alphabetOfflineReading';
import { nurseryRecording } from '../packaged/nurseryRecordings';
import type { AuthoredAudioContext, AuthoredAudioPolicy } from '../served/authoredAudio';
import { getLessonNarration, type NarrationLanguage } from '../served/lessonNarration';
import { companionPace } from './companionPace';
import { createLessonNarrationController, emptyLessonNarration, type NarrationProgressReport } from './narrationController';
import { playNarration } from './playNarration';
import { getReadingVoice, supportsReadingFallback } from './readingVoice';
import { chooseSentenceVoice, createLocalReading, type NarrationClip } from './sentenceVoice';
import { createVoicePlace } from './voicePlace';

interface LessonNarrationOptions {
  /** Spoken by itself whenever it changes; may be empty. */
  line: string;
  language: NarrationLanguage;
  buddy: string;
  enabled: boolean;
  /** Names the step on screen. */
  scopeKey: string;
  requireSaved?: boolean;
  audioPolicy?: AuthoredAudioPolicy;
  authoredAudio?: Omit<AuthoredAudioContext, 'authorizationScope'>;
}

type Controller = ReturnType<typeof createLessonNarrationController<NarrationClip>>;

/** The one way a learning screen makes the companion speak. Whoever leaves the screen or the app hears nothing more. */
export function useLessonNarration(options: LessonNarrationOptions) {
  const { line, language, buddy, enabled, scopeKey, requireSaved = false, audioPolicy, authoredAudio } = options;
  const account = useAccount();
  const { companion, profileLanguage, classLevel } = account;
  // Kept apart from `spoken` because the hook subscribes to that one and not to this.
  const [voice] = useState(createVoicePlace);
  const [spoken] = useState(() => createState(emptyLessonNarration()));
  const state = useSyncExternalStore(spoken.subscribe, spoken.current, spoken.current);
  const [localReading] = useState(createLocalReading);
  const controller = useRef<Controller | null>(null);
  // True from the start, so the first line isn't held back if its effect runs before the screen
  // reports focus.
  const focused = useRef(true);

  const feature = authoredAudio?.feature;
  const family = familyScope(account);
  const readsLocally =
    !requireSaved && audioPolicy === 'saved_first_dynamic' && buddy === LEARNING_NARRATOR && supportsReadingFallback(feature);
  // 'language_journey' may be read by the device but still needs a family. For the other features
  // that read locally, a signed-out listener passes the check.
  const needsFamily = !readsLocally || feature === 'language_journey';

  // Makes the check for one line: it throws once the signal is aborted, or at once when a family
  // is needed and there is none.
  const checkFor = (signal: AbortSignal) => () => {
    if (signal.aborted) throw new ApiError('Companion narration stopped.', 0, 'cancelled');
    if (!family && needsFamily) throw accountChanged('Your learning space changed. Tap to hear this step again.');
  };

  // An effect event, so the controller, made once, still loads with the language, family and
  // options of the latest render.
  const load = useEffectEvent(async (text: string, signal: AbortSignal): Promise<NarrationClip> => {
    const check = checkFor(signal);
    check();
    if (buddy === LEARNING_NARRATOR && (readsLocally || feature === 'weekly')) {
      // A packaged recording is taken before the service or the device is asked. It names no
      // voiceSource, so the controller shows it as 'saved'.
      const recording = nurseryRecording(buddy, language.startsWith('en') ? 'en' : 'hinglish', text);
      if (recording) return { text, words: [], asset: recording.source };
    }
    const fetchRecording =
      family &&
      (async (fetchSignal: AbortSignal) => {
        const authorizationScope = `${family.owner}/${family.child}`;
        const clip = await getLessonNarration(text, buddy, language, { 'X-Tembari-Child': family.child }, fetchSignal, {
          requireSaved,
          audioPolicy,
          authoredAudio: authoredAudio && { ...authoredAudio, authorizationScope },
        });
        // The line may have been left while the service was answering; the clip is then dropped.
        check();
        return clip;
      });
    // Without local reading the service's error reaches the listener as it is. A missing family
    // can't slip past this line, because `check` has thrown for it above.
    if (!readsLocally && fetchRecording) return fetchRecording(signal);
    return chooseSentenceVoice({
      signal,
      check,
      text,
      fetchRecording: fetchRecording ?? undefined,
      voice: getReadingVoice(language),
      offline: feature === 'alphabet_practice' ? alphabetOfflineReading(text, language) : undefined,
      missing: `Install the ${language.startsWith('hi') ? 'Hindi' : 'English'} text-to-speech voice in device settings, then tap Listen.`,
      localReading,
      scope: JSON.stringify([family, language]),
    });
  });

  const play = useEffectEvent((clip: NarrationClip, signal: AbortSignal, onProgress: NarrationProgressReport) =>
    playNarration(clip, { buddy, rate: companionPace(classLevel), signal, check: checkFor(signal), onProgress }),
  );

  // The controller is made here and not during render, so that each mount gets its own and its
  // cleanup stops it. This effect must stay above the one that speaks the line, which needs
  // `controller.current` on the first run.
  useEffect(() => {
    const made = createLessonNarrationController<NarrationClip>({
      load: (text, signal) => load(text, signal),
      play: (clip, signal, onProgress) => play(clip, signal, onProgress),
      // Splits the state: the fast-changing position and duration go to `voice`, the rest to
      // `spoken`.
      onState({ position, duration, ...line }) {
        voice.change({ position, duration });
        spoken.change(line);
      },
    });
    controller.current = made;
    // Coming back to the app does not start the line again; the listener has to ask for it.
    const forgetApp = onAppActive((active) => {
      if (!active) made.stop();
    });
    return () => {
      forgetApp();
      made.stop();
    };
  }, [spoken, voice]);

  // The empty dependency list keeps the callback the same between renders. A new one each time
  // would run the cleanup and cut off the voice.
  useFocusEffect(
    useCallback(() => {
      focused.current = true;
      return () => {
        focused.current = false;
        controller.current?.stop();
      };
    }, []),
  );

  // Gives false when speaking isn't allowed now or no controller exists yet, the same answer as
  // for a line that was cut off.
  const speakText = async (text: string) => {
    if (!enabled || !focused.current || !appIsActive()) return false;
    return (await controller.current?.speak(text)) ?? false;
  };

  // Reads the line and `enabled` of the latest render without becoming a dependency of the effect
  // that calls it.
  const speakLine = useEffectEvent(() => {
    if (line) void speakText(line);
  });
  // A line belongs to its step, its family and its voice: when any of them changes it is cut off, and the new one begins.
  const scope = JSON.stringify([family, companion, profileLanguage, scopeKey, language, buddy, requireSaved, audioPolicy, authoredAudio]);
  // `scope` is a string, so an authoredAudio object that is rebuilt with the same content doesn't
  // restart the line. On a real change the cleanup stops the old line before the new one is
  // spoken.
  useEffect(() => {
    speakLine();
    return () => controller.current?.stop();
  }, [enabled, line, scope]);

  return {
    ...state,
    status: state.phase,
    timing: state.words,
    voice,
    // Right at any moment, but a screen is not redrawn for it: whoever follows it listens to `voice`.
    get position() {
      // Stands after the spread of `state` so that it replaces the position there, which `onState`
      // doesn't update.
      return voice.current().position;
    },
    get duration() {
      return voice.current().duration;
    },
    speak: () => speakText(line),
    speakText,
    pause: () => controller.current?.pause(),
    stop: () => controller.current?.stop(),
  };
}
