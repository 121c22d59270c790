import { createContext, use, useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { Platform, View, type GestureResponderEvent, type ScrollView, type ViewProps } from 'react-native';
import { createFingerAreas, type Box, type Finger, type FingerEvents } from '../lib/fingerAreas';

type Ground = ReturnType<typeof createFingerAreas<GestureResponderEvent>>;
const Context = createContext<Ground | null>(null);

interface FingerGroundProps extends ViewProps {
  /** In a window of its own. */
  apart?: boolean;
}

/** Below a whole screen, so that it hears every finger on it. A ground on another one is part of that, unless it stands apart. */
export function FingerGround({ apart = false, ...props }: FingerGroundProps) {
  const below = use(Context);
  return below && !apart ? <View {...props} /> : <LowestGround {...props} />;
}

function LowestGround(props: ViewProps) {
  const [ground] = useState<Ground>(createFingerAreas<GestureResponderEvent>);
  // What covers another screen keeps its touches to itself.
  const hear = (tell: (event: GestureResponderEvent) => void) => (event: GestureResponderEvent) => {
    event.stopPropagation();
    tell(event);
  };
  return (
    <Context value={ground}>
      <View {...props} onTouchStart={hear(ground.start)} onTouchMove={hear(ground.move)} onTouchEnd={hear(ground.end)} onTouchCancel={hear(ground.cancel)} />
    </Context>
  );
}

interface Opening {
  view: RefObject<View | null>;
  scroller?: RefObject<ScrollView | null>;
}

const Window = createContext<Opening | null>(null);

interface FingerWindowProps extends ViewProps {
  /** Stands still while a finger draws or carries something in it: an iPhone would scroll all the same, and take the finger away. */
  scroller?: RefObject<ScrollView | null>;
}

/** Around what scrolls: a finger touches only what shows there, and nothing that has gone below the screen's other parts. */
export function FingerWindow({ scroller, ...props }: FingerWindowProps) {
  const view = useRef<View>(null);
  return (
    <Window value={{ view, scroller }}>
      <View {...props} ref={view} />
    </Window>
  );
}

const isIn = (view: View | null, { target }: GestureResponderEvent) => view?.contains(target) ?? false;

function boxOf(view: View | null | undefined): Box | null {
  let box: Box | null = null;
  // Answers at once.
  view?.measure((_x, _y, width, height, left, top) => (box = { left, top, width, height }));
  return box;
}

/** Holds its touches against everything that scrolls or wants to take them over. */
const keepsTouches: ViewProps = {
  onStartShouldSetResponder: () => true,
  onMoveShouldSetResponder: () => true,
  // Android's own scrolling waits for this answer, which the type doesn't know.
  onResponderGrant: () => true,
  onResponderTerminationRequest: () => false,
};

/** What a view needs to follow each finger that lands on it. `events` stays the same. */
export function useFingers(view: RefObject<View | null>, events: FingerEvents): ViewProps {
  const ground = use(Context);
  const window = use(Window);
  const scroller = window?.scroller;
  useEffect(() => {
    const fingers = new Set<Finger>();
    const scrolls = (on: boolean) => scroller?.current?.setNativeProps({ scrollEnabled: on });
    const leave = (finger: Finger) => {
      fingers.delete(finger);
      if (fingers.size === 0) scrolls(true);
    };
    const remove = ground?.add({
      box: () => boxOf(view.current),
      window: () => boxOf(window?.view.current),
      isNamed: (event) => isIn(view.current, event),
      start(_, { identifier, pageX, pageY }, { left, top }) {
        fingers.add(identifier);
        scrolls(false);
        events.begin(identifier, { x: pageX - left, y: pageY - top });
      },
      move: (_, { identifier, pageX, pageY }, { left, top }) => events.move(identifier, [{ x: pageX - left, y: pageY - top }]),
      end(_, { identifier }) {
        leave(identifier);
        events.end(identifier);
      },
      cancel(_, finger) {
        leave(finger);
        events.cancel(finger);
      },
    });
    return () => {
      remove?.();
      if (fingers.size > 0) scrolls(true);
    };
  }, [ground, window, scroller, view, events]);
  return keepsTouches;
}

type Hear = (event: GestureResponderEvent) => void;
type TouchHandlers = Record<'onTouchStart' | 'onTouchEnd' | 'onTouchCancel', Hear>;

/** The touch handlers of a view, such that they hear the fingers that landed on it and no others. */
export function useOwnTouches(view: RefObject<View | null>, handlers: TouchHandlers): Partial<TouchHandlers> {
  const ground = use(Context);
  const window = use(Window);
  const needsGround = Platform.OS === 'android' && ground !== null;
  const start = useEffectEvent<Hear>((event) => handlers.onTouchStart(event));
  const end = useEffectEvent<Hear>((event) => handlers.onTouchEnd(event));
  const cancel = useEffectEvent<Hear>((event) => handlers.onTouchCancel(event));
  useEffect(() => {
    if (!needsGround) return;
    return ground.add({
      box: () => boxOf(view.current),
      window: () => boxOf(window?.view.current),
      isNamed: (event) => isIn(view.current, event),
      start: (event) => start(event),
      end: (event) => end(event),
      cancel: (event) => cancel(event),
    });
  }, [needsGround, ground, window, view]);
  return needsGround ? {} : handlers;
}
