/*
 * Lets the child move parcels from a quay to a boat, by dragging one or by choosing one and then
 * tapping the deck. Both ways end in place, which asks the parent to accept the action; only then
 * does the parcel leave the quay and fly as Cargo. The attempt knows a parcel as placed at once,
 * while aboard follows later, when it has come to rest. The parcels between those two counts are
 * the ones in the air, and the boat waits for them.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useObjectSound } from '../../audio/useObjectSound';
import type { Spot } from '../../lib/fingerAreas';
import { FingerTaps } from '../../ui/FingerTaps';
import { Pressable } from '../../ui/Pressable';
import { Cargo } from './Cargo';
import { CountingArt } from './CountingArt';
import type { CountingSceneProps } from './CountingPlay';
import { Gull } from './Gull';
import { harborPlan, isOnDeck } from './harborPlan';
import { nearWaves, quayPicture, sea, skyAndShore } from './harborScenery';
import { Parcel } from './Parcel';
import { Picture } from './Picture';
import { practiceWords } from './practiceWords';
import { shownOrder } from './turns';
import { useBoat } from './useBoat';

/** Three parcels on the quay, and a boat that waits for them. */
export function HarborScene({ attempt, language, room, enabled, suggested, onAct, onCount }: CountingSceneProps) {
  const { width, height } = useWindowDimensions();
  const { placed, round, checked } = attempt;
  const words = practiceWords[language];
  const sounds = useObjectSound();
  const [selected, setSelected] = useState<number | null>(null);
  const [lifted, setLifted] = useState<number | null>(null);
  /** How many have come to rest on the deck; the others are on their way. */
  const [aboard, setAboard] = useState({ round, count: placed.length });
  // Where each parcel left from, by parcel index; placing it again overwrites the entry.
  const [hands, setHands] = useState<Readonly<Record<number, Spot>>>({});
  // A counter and not a flag, so that every landing gives the gull a new value.
  const [alarm, setAlarm] = useState(0);

  const plan = harborPlan(room);
  const { unit, boat, slots } = plan;
  // The count is stamped with its round, so a replay starts at 0 without a reset: 3 aboard from
  // round 1 read as 0 in round 2. Parcels already placed when the scene mounts count as resting
  // and do not fly again.
  const resting = aboard.round === round ? aboard.count : 0;
  // The boat leaves only when the round is checked and nothing is in the air; checked alone would
  // send it off under the last parcel.
  const { knock, style } = useBoat({ unit, cargo: resting, leaves: checked && resting === placed.length, across: width, enabled });

  const order = shownOrder(round);
  // The position in the round's order picks the slot: with the order 2, 0, 1, parcel 0 stands in
  // the second slot. The index must occur in that order.
  const slotOf = (index: number) => slots[order.indexOf(index)]!;

  /** From where it was let go, or else from its place on the quay. */
  const place = (index: number, at?: Spot) => {
    const slot = slotOf(index);
    setSelected(null);
    // A refusal returns false, which sends a dragged parcel back to the quay.
    if (!onAct({ type: 'place', target: index })) return false;
    // The spot is the parcel's middle, while a flight starts from a top left corner. Let go at
    // 200, 300 with a slot size of 80, it starts at 160, 260.
    setHands({ ...hands, [index]: at ? { x: at.x - slot.size / 2, y: at.y - slot.size / 2 } : slot });
    return true;
  };
  // Takes the parcel's position among the placed ones plus one, so the second parcel says 2 even
  // if the first has not settled yet.
  const land = (count: number) => {
    knock(1);
    setAlarm((times) => times + 1);
    sounds.play('wood');
    onCount(count);
  };
  const wanted = selected !== null || lifted !== null;
  // The pictures are drawn in scene units and multiplied by unit again when shown, so window sizes
  // are divided first: a width of 800 at unit 2 becomes 400.
  const sight = { width: width / unit, height: height / unit, horizon: plan.horizon / unit, quay: plan.quay / unit, middle: (room.x + room.width / 2) / unit };
  const layer = { ...sight, unit };
  // Uses all placed parcels, not just the resting ones, so the marked spot is not one that a
  // flying parcel is heading for.
  const next = plan.cargo(placed.length);
  return (
    <View style={styles.scene}>
      <Picture {...layer}>{skyAndShore(sight) + sea(sight)}</Picture>
      <Animated.View style={[styles.boat, { left: boat.x, top: boat.y }, style]}>
        <FingerTaps
          onTap={() => {
            // Without a chosen parcel a tap only rocks the boat. Otherwise the parcel is placed
            // with no spot given, so it flies from its slot.
            if (selected === null) knock(0.5);
            else place(selected);
          }}
          disabled={!enabled}
        >
          {(press) => (
            <Pressable accessibilityRole="button" accessibilityLabel={words.deck} onPress={press}>
              <CountingArt kind="parcels" loaded={placed.slice(0, resting)} width={boat.width} height={boat.height} />
            </Pressable>
          )}
        </FingerTaps>
        <View style={styles.aboard}>
          {wanted && <View style={[styles.wanted, { left: next.x, top: next.y, width: next.size, height: next.size, borderRadius: next.size * 0.2 }]} />}
          <Gull x={236 * unit} y={40 * unit} size={30 * unit} alarm={alarm} />
          {placed.slice(resting).map((index, flying) => {
            // The start is made relative to the boat, because the flying parcel is drawn inside
            // the boat's view.
            const hand = hands[index] ?? slotOf(index);
            // The goal stays put while others settle: the second parcel has 0 + 1 at first and 1 +
            // 0 once the first one rests. The round in the key mounts a fresh flight after a
            // replay.
            return (
              <Cargo
                key={`${round}/${index}`}
                index={index}
                from={{ x: hand.x - boat.x, y: hand.y - boat.y, size: slots[0]!.size }}
                to={plan.cargo(resting + flying)}
                onLand={() => land(placed.indexOf(index) + 1)}
                onRest={() => setAboard({ round, count: placed.indexOf(index) + 1 })}
              />
            );
          })}
        </View>
      </Animated.View>
      <Picture width={sight.width} height={60} unit={unit} top={boat.y + 129 * unit}>
        {nearWaves(sight.width)}
      </Picture>
      <Picture {...layer}>{quayPicture(sight)}</Picture>
      {order.map(
        (index) =>
          !placed.includes(index) && (
            <Parcel
              key={`${round}/${index}`}
              index={index}
              label={words.parcel + (index + 1)}
              place={slotOf(index)}
              selected={selected === index}
              suggested={suggested === index}
              enabled={enabled && !checked}
              onSelect={() => setSelected(index)}
              onLift={(up) => setLifted(up ? index : null)}
              onDrop={(at) => isOnDeck(plan, at) && place(index, at)}
            />
          ),
      )}
    </View>
  );
}

/**
 * The layer with cargo, marker and gull covers the deck, so it must let touches through to the
 * pressable beneath.
 */
const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  boat: { position: 'absolute' },
  aboard: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  wanted: { position: 'absolute', backgroundColor: '#FFF0B8', opacity: 0.8 },
});
