import { useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';

/** What the bars take, less the flowers or the check button, which may lie below the edge at first. */
const bars = 80;

/** Whether Varumi can stay while a child answers. What is asked about and the answers go first: on many phones there is no room for all three. */
export function useGuideRoom(answering: boolean) {
  const { height } = useWindowDimensions();
  const { beside, flat } = useLessonRoom();
  const [picture, setPicture] = useState(0);
  /** Varumi and the answers, as they stood when she spoke. */
  const [rest, setRest] = useState(0);
  return {
    stays: !answering || (beside ? !flat : picture + rest <= height - bars),
    onPicture: ({ nativeEvent }: LayoutChangeEvent) => setPicture(nativeEvent.layout.height),
    onRest: ({ nativeEvent }: LayoutChangeEvent) => !answering && setRest(nativeEvent.layout.height),
  };
}
