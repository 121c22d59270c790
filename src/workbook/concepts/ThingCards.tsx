/*
 * Shows the objects of a scene as separate drawings: on cards, as shapes to be made, or as closed
 * boxes and bags. All three components walk the objects in order and use the position as key, so
 * an object may occur twice. Thing turns an object's name into art, and only the boxes bypass it.
 */
import { StyleSheet, View } from 'react-native';
import type { SceneOf } from '../../content/workbook/scenes';
import { inks } from '../../pictures/palette';
import { box } from '../../pictures/shapes';
import { C } from '../../ui/theme';
import { closedBox } from '../drawing/boxes';
import { Sketch } from '../drawing/Sketch';
import { firstShapes, thingArt } from '../drawing/things';
import type { Drawn } from './drawn';
import { panel } from './panel';

/** Without a size it fills its card. */
const Thing = ({ kind, color, size }: { kind: string; color?: string; size?: number }) => (
  <Sketch art={thingArt(kind, color)} wide={100} high={100} width={size} height={size} />
);

export function ThingCards({ scene }: { scene: SceneOf<'actions' | 'event-order' | 'features'> }) {
  // Only features has a target. With null no object matches, so the other families show no
  // highlighted card.
  const target = scene.family === 'features' ? scene.target : null;
  // Three that are compared stay side by side on a small phone, too.
  const close = scene.objects.length > 2;
  // Two objects get a fixed size of 112 and may wrap. From three on, the cards share one row and
  // the drawings take their size from the card.
  return (
    <View style={[styles.row, close && styles.close]}>
      {scene.objects.map((object, place) => (
        <View key={place} style={[styles.card, close && styles.share, object === target && styles.target]}>
          <Thing kind={object} size={close ? undefined : 112} />
        </View>
      ))}
    </View>
  );
}

const emptyPage = box(5, 5, 350, 120, 18, C.paper, `stroke="${inks.sky[2]}" stroke-width="3" stroke-dasharray="7 5"`);

export function InstructionPicture({ scene, say }: Drawn<'instruction-order'>) {
  // In construct mode the objects are not drawn at all, only the dashed empty page.
  if (scene.mode === 'construct') {
    return <Sketch art={emptyPage} high={130} label={say('Blank canvas for constructing the instructed shapes', 'निर्देश के अनुसार बनाने के लिए खाली जगह')} />;
  }
  return (
    <View style={[styles.row, styles.apart]}>
      {scene.objects.map((object, place) => (
        <Thing key={place} kind={object} color={firstShapes[object]} size={110} />
      ))}
    </View>
  );
}

/**
 * Boxes are picked by position, not by name: the first place gets the blue one and any later place
 * the yellow one, so a box after a bag is yellow. The second and fourth numbers add up to 183 in
 * both, 20 + 163 and 83 + 100.
 */
const boxes = [closedBox('blue', 15, 20, 115, 163, 35), closedBox('yellow', 15, 83, 115, 100, 98)] as const;

/** Boxes and bags that stay closed. */
export const ClosedThings = ({ scene }: { scene: SceneOf<'visible-hidden'> }) => (
  <View style={styles.floor}>
    {scene.objects.map((object, place) =>
      object.includes('bag') ? (
        <Thing key={place} kind={object} size={135} />
      ) : (
        <Sketch key={place} art={boxes[place ? 1 : 0]} wide={145} high={190} width={145} />
      ),
    )}
  </View>
);

/**
 * The target's border is 2 wider than a card's, 3 against 1, and its margin of -2 takes that back,
 * so highlighting does not push the neighbours away.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  close: { flexWrap: 'nowrap', gap: 8 },
  share: { flex: 1, maxWidth: 118 },
  apart: { ...panel, gap: 14, padding: 14, backgroundColor: '#FFE9DA' },
  card: { padding: 8, borderRadius: 20, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  target: { margin: -2, borderWidth: 3, borderColor: C.accent },
  floor: { ...panel, minHeight: 170, paddingVertical: 10, flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'flex-end' },
});
