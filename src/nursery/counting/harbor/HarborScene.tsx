/*
 * Draws the harbor and turns touches into placements: a parcel is chosen by a tap and sent by a
 * tap on the deck, or carried there and let go. Both ways go through place(), which asks onAct;
 * once the attempt lists the parcel as placed it leaves the quay, and while it is in coming a
 * Flight carries it to the boat. Landing knocks the boat, plays the sound and reports the count,
 * and coming to rest calls arrive. The boat sails when the attempt is checked and no flight is
 * left.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useObjectSound } from '../../../audio/shortSounds/useObjectSound';
import type { Spot } from '../../../lib/fingerAreas';
import { ownLayer } from '../../../ui/motion';
import { Pressable } from '../../../ui/Pressable';
import { CountingArt } from '../CountingArt';
import { parcelPlace } from '../countingPictures';
import type { CountingSceneProps } from '../CountingPlay';
import { Flight } from '../Flight';
import { Picture } from '../Picture';
import { practiceWords } from '../practiceWords';
import { shownOrder } from '../turns';
import { useArrivals } from '../useArrivals';
import { FarBoat } from './FarBoat';
import { Gull } from './Gull';
import { harborPlan, isOnDeck } from './harborPlan';
import { nearWaves, quayPicture, sea, skyAndShore } from './harborScenery';
import { Parcel } from './Parcel';
import { useBoat } from './useBoat';

/** Three parcels on the quay, and a boat that waits for them. */
export function HarborScene({ attempt, language, room, enabled, suggested, onAct, onCount }: CountingSceneProps) {
  const { width, height } = useWindowDimensions();
  const { placed, round, checked } = attempt;
  const words = practiceWords[language];
  const sounds = useObjectSound();
  const [selected, setSelected] = useState<number | null>(null);
  const [lifted, setLifted] = useState<number | null>(null);
  const { arrived, coming, arrive } = useArrivals(attempt);
  const [hands, setHands] = useState<Readonly<Record<number, Spot>>>({});
  // A counter and not a flag, so that each landing changes the gull's prop, even when two follow
  // closely.
  const [alarm, setAlarm] = useState(0);

  const plan = harborPlan(room);
  const { unit, boat, slots } = plan;
  // Checked alone is not enough: the last parcel may still be on its way to the deck.
  const leaves = checked && coming.length === 0;
  // Cargo counts arrivals and not placements, so the boat does not sink for a parcel that is still
  // in flight.
  const { knock, style } = useBoat({ unit, cargo: arrived.length, leaves, across: width, enabled });

  const order = shownOrder(round);
  // The round decides who stands where: with an order of 2, 0, 1 parcel 0 is found at position 1
  // and gets the middle slot. The order must hold the index, or there is no slot to return.
  const slotOf = (index: number) => slots[order.indexOf(index)]!;

  /** From where it was let go, or else from its place on the quay. */
  const place = (index: number, at?: Spot) => {
    const slot = slotOf(index);
    // The choice is dropped before the answer is known, so a refused placement leaves no parcel
    // selected either.
    setSelected(null);
    // The refusal travels back through onDrop, and the carried parcel then swings home.
    if (!onAct({ type: 'place', target: index })) return false;
    // The spot becomes the corner of a slot-sized square around it: let go at 200, 150 with a slot
    // of 92, the flight starts from 154, 104. A tap on the deck brings no spot.
    setHands({ ...hands, [index]: at ? { x: at.x - slot.size / 2, y: at.y - slot.size / 2 } : slot });
    return true;
  };
  const land = (count: number) => {
    knock(1);
    setAlarm((times) => times + 1);
    sounds.play('wood');
    onCount(count);
  };
  const wanted = selected !== null || lifted !== null;
  // The window measured in units of the boat's drawing: at a unit of 2, 800 points are 400.
  // Picture gets the same unit to scale it back.
  const sight = { width: width / unit, height: height / unit, horizon: plan.horizon / unit, quay: plan.quay / unit, middle: (room.x + room.width / 2) / unit };
  const layer = { ...sight, unit };
  // The next free place on deck, as places fill from 0 in the order of placing. With one parcel
  // placed it is place 1, 55 + 33 = 88 units from the boat's left edge.
  const next = plan.cargo(placed.length);
  // Shared by the boat and the layer of flights, which also share the moving style, so a flight's
  // target stays on the deck while the boat sways.
  const boatBox = { left: boat.x, top: boat.y, width: boat.width, height: boat.height };
  return (
    <View style={styles.scene}>
      <Picture {...layer}>{skyAndShore(sight) + sea(sight)}</Picture>
      <FarBoat key={round} cargo={placed} sails={leaves} unit={unit} horizon={plan.horizon} across={width} />
      <Animated.View style={[styles.boat, ownLayer, boatBox, style]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={words.deck}
          disabled={!enabled}
          onPress={() => {
            // With nothing chosen the boat just answers with half the knock of a landing.
            if (selected === null) knock(0.5);
            else place(selected);
          }}
          // Where a parcel stands before the boat, a finger means the parcel.
          style={{ height: Math.min(boat.height, slots[0]!.y - boat.y) }}
        >
          <CountingArt kind="parcels" loaded={arrived} width={boat.width} height={boat.height} />
        </Pressable>
        <View style={styles.aboard}>
          {wanted && (
            <Picture width={100} height={100} unit={next.size / 100} left={next.x} top={next.y}>
              {parcelPlace}
            </Picture>
          )}
          <Gull x={194 * unit} y={40 * unit} size={30 * unit} alarm={alarm} />
        </View>
      </Animated.View>
      <Picture width={sight.width} height={60} unit={unit} top={boat.y + 129 * unit}>
        {nearWaves(sight.width)}
      </Picture>
      <Picture {...layer}>{quayPicture(sight, slots.map((slot) => (slot.x + slot.size / 2) / unit))}</Picture>
      {/* In front of the waves, and as unsteady as the boat. */}
      {coming.length > 0 && (
        <Animated.View style={[styles.boat, ownLayer, styles.flights, boatBox, style]}>
          {coming.map((index) => {
            // Both are corners in points of the window; taking off the boat's corner turns them
            // into points of the flights' layer. A parcel that place() has not sent from here has
            // no entry in hands, so it starts from its slot.
            const { x, y } = hands[index] ?? slotOf(index);
            return (
              <Flight
                key={`${round}/${index}`}
                from={{ x: x - boat.x, y: y - boat.y, size: slotOf(index).size }}
                to={plan.cargo(placed.indexOf(index))}
                onLand={() => land(placed.indexOf(index) + 1)}
                onRest={() => arrive(index)}
              >
                <CountingArt kind="box" index={index} height={next.size} />
              </Flight>
            );
          })}
        </Animated.View>
      )}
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
 * The layers for flights and for things aboard let touches through to what lies beneath. Flights
 * also lie above the parcels, which use 1 and 2.
 */
const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  boat: { position: 'absolute' },
  flights: { zIndex: 3, pointerEvents: 'none' },
  aboard: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
