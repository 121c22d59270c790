/*
 * Draws an animal whose face, movement and spoken label follow the mood of an activity. Three
 * hooks supply the parts that change with time: whether speech is being heard, whether the eyes
 * are shut, and how far the body has risen. The component combines them into one picture frame and
 * one transform. Movement stops when the app is not active or when reduced motion is asked for,
 * while the label still tells the state.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { appIsActive, onAppActive } from '../platform/appState';
import { glide } from '../ui/motion';
import { useReduceMotion } from '../ui/useReduceMotion';
import { FriendArtwork } from './artwork/ActivityObjectArtwork';
import type { FriendKind } from './artwork/sheets';

type Mood = 'waiting' | 'speaking' | 'celebrating' | 'listening';

interface ActivityFriendProps {
  kind?: FriendKind;
  mood?: Mood;
  size?: number;
  /** Its own speech, and how many seconds of it have been heard. */
  playing?: boolean;
  position?: number;
  language?: string;
}

/**
 * Frame numbers for FriendArtwork; the entries of mouth below are frame numbers too.
 */
const [rest, blink, listening, happy] = [0, 3, 4, 6];
const mouth = [1, 2, 1, 0, 1, 2, 1, 0];
const names = { rabbit: { en: 'Rabbit', hi: 'खरगोश' }, bird: { en: 'Bird', hi: 'चिड़िया' } };
const states = {
  speaking: { en: 'is speaking', hi: 'बोल रहा है' },
  celebrating: { en: 'is happy', hi: 'खुश है' },
  listening: { en: 'is listening', hi: 'सुन रहा है' },
  waiting: { en: 'is waiting for your turn', hi: 'तुम्हारी बारी का इंतज़ार कर रहा है' },
};

/** On for half a second after each report of the speech: a voice that stands still moves no mouth. */
function useSpeechBurst(playing: boolean, position: number) {
  const [heard, setHeard] = useState<number | null>(null);
  useEffect(() => {
    const begin = setTimeout(() => setHeard(playing ? position : null));
    // A new position clears this timer before it fires, so reports less than 500 ms apart keep the
    // mouth moving without a gap.
    const end = setTimeout(() => setHeard(null), 500);
    return () => {
      clearTimeout(begin);
      clearTimeout(end);
    };
  }, [playing, position]);
  // Testing playing here ends the burst in the same render in which playback stops, without
  // waiting for a timer.
  return playing && heard !== null;
}

function useBlink(awake: boolean) {
  const [closed, setClosed] = useState(false);
  useEffect(() => {
    if (!awake) return;
    let opens: ReturnType<typeof setTimeout>;
    const blinks = setInterval(() => {
      setClosed(true);
      opens = setTimeout(() => setClosed(false), 140);
    }, 4200);
    return () => {
      clearInterval(blinks);
      clearTimeout(opens);
      // Without this, a friend that starts to speak in the middle of a blink would keep closed
      // set, since the timer that opens the eyes has just been cleared.
      setClosed(false);
    };
  }, [awake]);
  return closed;
}

/** Breathes while it waits, and hops three times for joy. */
function useBob(moves: boolean, joyful: boolean) {
  const [bob] = useState(() => new Animated.Value(0));
  useEffect(() => {
    bob.setValue(0);
    if (!moves) return;
    const ease = Easing.inOut(Easing.sin);
    const [up, down] = joyful ? [450, 550] : [1500, 1700];
    // Joy ends after three rounds; -1 repeats until the cleanup stops it.
    const run = Animated.loop(Animated.sequence([glide(bob, 1, up, ease), glide(bob, 0, down, ease)]), { iterations: joyful ? 3 : -1 });
    run.start();
    return () => run.stop();
  }, [bob, moves, joyful]);
  return bob;
}

/** Rabbit or Bird, who takes part in an activity. */
export function ActivityFriend({ kind = 'rabbit', mood = 'waiting', size = 132, playing = false, position = 0, language }: ActivityFriendProps) {
  const active = useSyncExternalStore(onAppActive, appIsActive, appIsActive);
  // The hook stands before && so that it runs on every render; behind active it would be skipped
  // at times, which React forbids.
  const moves = !useReduceMotion() && active;
  const speaking = useSpeechBurst(playing, position) && active && mood === 'speaking';
  const joyful = mood === 'celebrating';
  const closed = useBlink(moves && !speaking && !joyful);
  const bob = useBob(moves, joyful);

  const face = () => {
    // Seven steps for each second of speech: at 1.5 seconds floor(10.5) = 10, 10 % 8 = 2, and
    // mouth[2] is frame 1. A negative position counts as 0, so the index stays within the list.
    if (speaking && moves) return mouth[Math.floor(7 * Math.max(0, position)) % 8];
    if (closed) return blink;
    if (joyful) return happy;
    return mood === 'listening' ? listening : rest;
  };
  const side = language === 'hi' ? 'hi' : 'en';
  // A mood of "speaking" with no speech heard is announced as waiting.
  const state = speaking || mood !== 'speaking' ? mood : 'waiting';
  const along = (outputRange: [number, number] | [string, string]) => bob.interpolate({ inputRange: [0, 1], outputRange: outputRange as string[] });
  // At size 132 a joyful hop rises about 5.9, and a breath about 1.2.
  const transform = [{ translateY: along([0, size * (joyful ? -0.045 : -0.009)]) }, { rotate: along(['0deg', mood === 'listening' ? '-2deg' : '0.5deg']) }];
  return (
    <View accessible role="img" aria-label={`${names[kind][side]} ${states[state][side]}`} style={{ width: size, height: size }}>
      <View style={[styles.shadow, { width: size * 0.58, height: size * 0.065, left: size * 0.21, bottom: size * 0.018, borderRadius: size }]} />
      <Animated.View style={{ transform }}>
        <FriendArtwork kind={kind} size={size} frame={face()} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ shadow: { position: 'absolute', backgroundColor: '#4E746820' } });
