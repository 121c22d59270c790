import { useSyncExternalStore } from 'react';
import { View, useWindowDimensions } from 'react-native';
import type { VoicePlace } from '../audio/lesson/voicePlace';
import type { InteractionKind, WorkbookInteractionSpec } from '../content/workbook/interaction';
import type { WorkbookLanguage } from '../content/workbook/narration';
import type { SceneFamily, WorkbookScene } from '../content/workbook/scenes';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { useReduceMotion } from '../ui/useReduceMotion';
import { WorkbookConceptPicture } from './concepts/WorkbookConceptPicture';
import type { WorkbookSessionState } from './session/evidence';

/** The picture itself is touched, drawn on or folded: it lies among the answers, and nobody is to touch another one in vain. */
const handled: readonly InteractionKind[] = ['plant', 'trace', 'pairing', 'allocation', 'fold-observe', 'construct'];

/** They show cards that the answers lay out again, and those need the room. */
const cards: readonly SceneFamily[] = ['shape-sort', 'event-order', 'instruction-order'];

export const hasPicture = ({ kind }: WorkbookInteractionSpec, { family }: WorkbookScene) => !handled.includes(kind) && !cards.includes(family);

/** These say all without words beside them, at any size. */
const drawings: readonly SceneFamily[] = [
  'matching',
  'quantity',
  'composition',
  'pairing',
  'place-value',
  'ruler',
  'pictograph',
  'fractions',
  'data-and-cause',
];

/** As large as leaves room for the answers; where it has to make room for Varumi, too, no more than `room`. */
function useWidest(scene: WorkbookScene, room?: number) {
  const { height } = useWindowDimensions();
  const { low, flat } = useLessonRoom();
  if (room !== undefined && (drawings.includes(scene.family) || (scene.family === 'plant' && scene.mode !== 'PL05'))) return room;
  // Books are counted while their answers, four pictures, are in sight as well.
  if (scene.family === 'composition' && !flat) return height * 0.26;
  if (drawings.includes(scene.family)) return flat ? height * 0.72 : low ? height * 0.38 : Math.max(360, height * 0.32);
  if (scene.family !== 'plant' || scene.mode === 'PL03' || scene.mode === 'PL05') return undefined;
  return height * (flat ? 0.56 : scene.mode === 'PL06' ? 0.22 : 0.4);
}

interface StepPictureProps {
  scene: WorkbookScene;
  spec: WorkbookInteractionSpec;
  state: WorkbookSessionState;
  voice: VoicePlace;
  language: WorkbookLanguage;
  /** How high it may be where it makes room for Varumi. */
  room?: number;
}

/** What a step is about. It moves with the voice, while the rest of the screen is left alone. */
export function StepPicture({ scene, spec, state: { phase, speakingContentRole }, voice, language, room }: StepPictureProps) {
  const calm = useReduceMotion();
  // Whoever pauses wants to look: the water waits where it is.
  const told = phase === 'speaking' || phase === 'paused';
  const teaching = !calm && told && (speakingContentRole === 'model' || (speakingContentRole === 'prompt' && spec.unscored));
  const place = () => (teaching ? voice.current().position * 1000 : 0);
  const mediaPositionMs = useSyncExternalStore(voice.subscribe, place, place);
  return (
    <View style={{ width: '100%', maxWidth: useWidest(scene, room), alignSelf: 'center' }}>
      <WorkbookConceptPicture scene={scene} small={room !== undefined} language={language} teaching={teaching} mediaPositionMs={mediaPositionMs} />
    </View>
  );
}
