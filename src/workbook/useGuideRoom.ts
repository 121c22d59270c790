import { useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';

/** What the bars take, less the flowers or the check button, which may lie below the edge at first. */
const bars = 80;

/** What lies between the picture and the rest. */
const gaps = 24;

/** Smaller pictures show nothing. */
const smallest = 88;

/**
 * Whether Varumi can stay while a child answers. What is asked about and the answers go first: on many phones there is no room for
 * all three. Where she alone tells what is asked, the picture makes room instead.
 */
export function useGuideRoom(answering: boolean, onlyTold: boolean) {
  const { width, height } = useWindowDimensions();
  const { beside, flat } = useLessonRoom();
  const [picture, setPicture] = useState(0);
  /** Varumi and the answers, as they stood when she spoke or the phone was turned, and how wide the window was. */
  const [rest, setRest] = useState({ high: 0, wide: 0 });
  const fit = picture + rest.high <= height - bars;
  // Once the phone is turned, they are measured anew.
  const known = rest.wide === width;
  const whole = !onlyTold || (beside ? !flat : !answering || (fit && known));
  return {
    stays: onlyTold || !answering || (beside ? !flat : fit),
    /** How high the picture may be where it makes room for her; undefined where it needn't. */
    room: whole ? undefined : Math.max(smallest, known ? height - bars - gaps - rest.high : 0),
    // A picture that has made room doesn't tell how high it was.
    onPicture: ({ nativeEvent }: LayoutChangeEvent) => whole && setPicture(nativeEvent.layout.height),
    onRest: ({ nativeEvent }: LayoutChangeEvent) => (!answering || (onlyTold && !known)) && setRest({ high: nativeEvent.layout.height, wide: width }),
  };
}
