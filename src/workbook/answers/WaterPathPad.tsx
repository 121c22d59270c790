/*
 * Lets a finger draw a line over the plant and reports the whole line after each change. The line
 * lives in a store of its own, which takes the finger events and the pad's width; the component
 * subscribes to its path, draws it and passes it on. Disabling takes away the touch layer alone,
 * so what was drawn stays in sight.
 */
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';
import { both } from '../../content/workbook/bothLanguages';
import type { FingerEvents, Spot } from '../../lib/fingerAreas';
import { useFingers } from '../../platform/fingerGround';
import { PlantDiagram } from '../pictures/PlantDiagram';
import { createWaterLine } from './waterLine';

interface WaterPathPadProps {
  disabled: boolean;
  /** Receives the whole line. */
  onChange: (path: readonly Spot[]) => void;
  language: string;
}

const labels = both(
  'Draw the water path on the plant. You can point to two parts instead.',
  'पौधे के चित्र पर पानी का रास्ता बनाओ। बदले में दो भागों पर उँगली रख सकते हो।',
);

/** A plant to draw on with one finger, whatever the other fingers do. */
export function WaterPathPad({ disabled, onChange, language }: WaterPathPadProps) {
  // Passed as an initializer, so one store lasts as long as the pad.
  const [line] = useState(createWaterLine);
  const path = useSyncExternalStore(line.subscribe, line.path, line.path);
  // Reads the latest `onChange`, so a new callback alone doesn't report the same path again.
  const tell = useEffectEvent(() => onChange(path));
  // Runs after the first render too, so the parent also hears of the path the pad begins with.
  useEffect(() => tell(), [path]);
  const label = labels[language === 'hi' ? 'hi' : 'en'];
  return (
    <PlantDiagram transfer language={language}>
      <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => line.measure(nativeEvent.layout.width)}>
        <Line path={path} />
        {disabled ? <View accessible aria-label={label} style={StyleSheet.absoluteFill} /> : <Fingers fingers={line.fingers} label={label} />}
      </View>
    </PlantDiagram>
  );
}

/**
 * A component of its own, so the hook for touches comes and goes with it.
 */
function Fingers({ fingers, label }: { fingers: FingerEvents; label: string }) {
  const sheet = useRef<View>(null);
  const touches = useFingers(sheet, fingers);
  // `collapsable` keeps Android from dropping the view that the ref needs. `style` follows the
  // spread and merges both, or `touches.style` would replace the fill.
  return <View ref={sheet} collapsable={false} accessible aria-label={label} {...touches} style={[StyleSheet.absoluteFill, touches.style]} />;
}

function Line({ path }: { path: readonly Spot[] }) {
  // A first touch leaves a dot.
  const points = (path.length === 1 ? [path[0]!, path[0]!] : path).map(({ x, y }) => `${x.toFixed(1)},${y.toFixed(1)}`).join(' ');
  // The round cap is what makes a line of no length visible as a dot.
  const look = { points, fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  // The white line is 10 wide beneath a blue one of 6, which leaves a rim of 2 on each side
  // against the plant.
  return (
    <Svg viewBox="0 0 360 360" width="100%" height="100%" pointerEvents="none">
      <Polyline {...look} stroke="#FFFFFF" strokeWidth={10} />
      <Polyline {...look} stroke="#2E8FD0" strokeWidth={6} />
    </Svg>
  );
}
