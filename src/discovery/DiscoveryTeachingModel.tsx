/*
 * Moves a handful of pictures from one spot to another to show an idea such as counting, sharing
 * or taking away. modelBoard works out size, spots and height from the measured width, and one
 * animated value for each spot carries its picture from 0, the start, to 1, the end. The phase
 * goes from ready through running to shown, and only then is the result written on the board. With
 * reduced motion, or when the app is left, it goes straight to the finished picture.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { TeachingModelSpec } from '../content/discovery/teachingModels';
import { onAppActive } from '../platform/appState';
import { ObjectPicture } from '../scenes/LearningObject';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Toy } from '../ui/lesson/Toy';
import { glide } from '../ui/motion';
import { C, F } from '../ui/theme';
import { useReduceMotion } from '../ui/useReduceMotion';
import { modelBoard, modelResult } from './modelBoard';

interface TeachingModelProps {
  model: TeachingModelSpec;
  language: 'en' | 'hi';
}

/**
 * The first three keys are the phases, and the button takes its title by phase. A new phase needs
 * a word in both languages.
 */
const words = {
  en: { ready: 'Show me', running: 'Watch what changes…', shown: 'Watch again', soil: 'Soil' },
  hi: { ready: 'मुझे दिखाओ', running: 'ध्यान से देखो…', shown: 'फिर से देखो', soil: 'मिट्टी' },
};
/**
 * The values are made before the spots are known, so this is the upper limit: a board with more
 * than 12 spots would find no value for the thirteenth.
 */
const most = 12;
const moveMs = 650;

/** Small things that show an idea by moving, as often as the child likes. */
export function DiscoveryTeachingModel({ model, language }: TeachingModelProps) {
  const text = words[language];
  const calm = useReduceMotion();
  // A guess until the board has been laid out. The measured width then gives new spots.
  const [width, setWidth] = useState(260);
  const [phase, setPhase] = useState<'ready' | 'running' | 'shown'>('ready');
  // Made once and kept, since new values on each render would lose the movement in progress.
  const [values] = useState(() => Array.from({ length: most }, () => new Animated.Value(0)));
  const running = useRef<Animated.CompositeAnimation>(null);
  const { size, spots, height } = modelBoard(model, width);

  // Every value is set to its end, whether its picture had started or not, so the board is
  // complete at any moment this is called.
  const rest = () => {
    running.current?.stop();
    running.current = null;
    values.forEach((value) => value.setValue(1));
    setPhase('shown');
  };
  const play = () => {
    if (calm) return rest();
    running.current?.stop();
    values.forEach((value) => value.setValue(0));
    setPhase('running');
    // The moves overlap. When five things are counted, the last sets off after 4 × 240 = 960 ms
    // and, at 650 ms a move, arrives at 1610 ms.
    const run = Animated.stagger(model.kind === 'share' ? 400 : 240, values.slice(0, spots.length).map((value) => glide(value, 1, moveMs, Easing.inOut(Easing.cubic))));
    running.current = run;
    run.start(({ finished }) => {
      // A run that was stopped reports that it did not finish, and one that was replaced is no
      // longer the current one. Neither may declare the picture shown.
      if (running.current === run && finished) setPhase('shown');
    });
  };

  // Whoever comes back finds the finished picture.
  const leave = useEffectEvent((active: boolean) => !active && rest());
  // Subscribes once, and what onAppActive returns serves as the cleanup. Leaving the app before
  // the first play also ends in shown.
  useEffect(() => onAppActive((active) => leave(active)), []);
  useEffect(
    () => () => {
      // The reference is cleared before the stop, so the callback of the stopped run no longer
      // matches and sets no state on a component that is going away.
      const run = running.current;
      running.current = null;
      run?.stop();
    },
    [],
  );

  const result = phase === 'shown' ? modelResult(model, language === 'hi') : '';
  // Touching the board starts only the first showing; after that the button repeats it. A screen
  // reader gets the expected outcome as one picture, and the moving things are hidden from it.
  return (
    <View style={styles.model}>
      <View
        accessible
        role="img"
        aria-label={model.expected}
        // Who can't read the button yet touches the things themselves.
        onTouchEnd={() => phase === 'ready' && play()}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.board, { height }]}
      >
        {model.kind === 'take' && (
          <View style={styles.soil}>
            <AppText translate={false} style={styles.soilName}>{text.soil}</AppText>
          </View>
        )}
        {spots.map(({ from, to }, place) => {
          const value = values[place]!;
          // Turns progress into a distance from the board's top left corner: from 20 to 120, a
          // value of 0.5 gives 70.
          const way = (axis: 'x' | 'y') => value.interpolate({ inputRange: [0, 1], outputRange: [from[axis], to[axis]] });
          return (
            <Animated.View key={place} aria-hidden style={[styles.thing, { width: size, transform: [{ translateX: way('x') }, { translateY: way('y') }] }]}>
              <Toy>
                <ObjectPicture kind={model.object} size={size} />
              </Toy>
              {model.kind === 'count' && <Animated.Text style={[styles.number, { opacity: value }]}>{place + 1}</Animated.Text>}
            </Animated.View>
          );
        })}
        {result !== '' && <AppText translate={false} style={styles.result}>{result}</AppText>}
      </View>
      <Button variant="secondary" title={text[phase]} disabled={phase === 'running'} onPress={play} />
    </View>
  );
}

/**
 * The soil starts at a fixed 128 from the top, while the height and the spots come from
 * modelBoard. A change to one needs a look at the other.
 */
const styles = StyleSheet.create({
  model: { gap: 10 },
  board: { borderRadius: 22, overflow: 'hidden', backgroundColor: '#EEF6DF' },
  soil: { position: 'absolute', left: 12, right: 12, top: 128, bottom: 12, borderRadius: 18, backgroundColor: '#CFAB7D' },
  soilName: { position: 'absolute', top: 42, left: 0, right: 0, textAlign: 'center', fontSize: 12, color: '#5B4028' },
  thing: { position: 'absolute', left: 0, top: 0, alignItems: 'center' },
  number: { fontFamily: F.strong, fontSize: 17, color: C.ink, textAlign: 'center' },
  result: { position: 'absolute', left: 8, right: 8, bottom: 8, textAlign: 'center', fontFamily: F.strong, fontSize: 16 },
});
