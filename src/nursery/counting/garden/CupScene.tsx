/*
 * Seats three guests at a table and sends a cup to whichever one is pressed. A guest goes through
 * two stages: `placed` lists those already chosen, and `arrived` those whose cup has landed. A
 * press goes to `onAct`; once `placed` has grown, the tray shows one cup fewer and a `Flight`
 * carries that cup across, calling `arrive` when it rests. Guests, tray and flights take their
 * positions from the same `teaPlan`, so a cup leaves from the spot where it stood.
 */
import { StyleSheet, View, useWindowDimensions, type LayoutRectangle } from 'react-native';
import { useObjectSound } from '../../../audio/shortSounds/useObjectSound';
import { CountingArt } from '../CountingArt';
import type { CountingSceneProps } from '../CountingPlay';
import { Flight } from '../Flight';
import { Picture } from '../Picture';
import { practiceWords } from '../practiceWords';
import { shownOrder } from '../turns';
import { useArrivals } from '../useArrivals';
import { garden, gardenSight, kettle, snacks, tableCloth, teaTray } from './gardenScenery';
import { Guest } from './Guest';

/** Guests behind the table, cups in front on their tray. */
function teaPlan(room: LayoutRectangle) {
  // The smaller scale wins, so 322 by 222 units fit the room both ways. The width is that of the
  // guests: two steps of 105 plus one guest of 112. `spare` is the height left over, 0 when height
  // is the limit.
  const unit = Math.min(room.width / 322, room.height / 222);
  const spare = room.height - 222 * unit;
  const middle = room.x + room.width / 2;
  const guest = 112 * unit;
  const cup = 0.52 * guest;
  const top = room.y + 16 * unit + spare * 0.42;
  const tray = room.y + room.height - 80 * unit - spare * 0.1;
  const garland = top - 44 * unit;
  // Works out to 14 units plus 0.48 of `spare`, so a tight room gets no snacks. In a room of 322
  // by 322, `unit` is 1 and `spare` 100: `top` is 58, `tray` 232 and `between` 62, which is over
  // 40, and the garland fits too, at 14.
  const between = tray - top - guest;
  return {
    unit,
    garland: garland > room.y ? garland / unit : null,
    far: top + guest * 0.925,
    near: room.y + room.height + 2 * unit,
    guests: [0, 1, 2].map((place) => ({ x: middle + (place - 1) * 105 * unit - guest / 2, y: top, size: guest })),
    snacks: between > 40 * unit ? { left: middle - 104 * unit, top: top + guest + between / 2 - 34 * unit } : null,
    tray: { left: middle - 152 * unit, top: tray + cup * 0.72 },
    cups: [0, 1, 2].map((place) => ({ x: middle + (place * 62 - 144) * unit, y: tray, size: cup })),
    kettle: { left: middle + 62 * unit, top: tray - 16 * unit },
  };
}

export function CupScene({ attempt, language, room, enabled, suggested, onAct }: CountingSceneProps) {
  const { width, height } = useWindowDimensions();
  const sounds = useObjectSound();
  const { arrived, coming, arrive } = useArrivals(attempt);
  const { placed, round } = attempt;
  const words = practiceWords[language];
  const plan = teaPlan(room);
  const { unit, guests, cups } = plan;
  // Position in `order` is the seat, the value there is the guest. `placed`, `arrived` and
  // `suggested` speak of guests, `guests` in the plan of seats.
  const order = shownOrder(round);

  const sight = gardenSight({ width, height }, room, plan);
  const layer = { width: sight.width, height: sight.height, unit };
  return (
    <View style={styles.scene}>
      <Picture {...layer}>{garden(sight, plan.garland) + tableCloth(sight)}</Picture>
      {order.map((index, place) => (
        <Guest
          key={`${round}/${index}`}
          index={index}
          label={words.guest + (index + 1)}
          place={guests[place]!}
          served={placed.includes(index)}
          drinks={arrived.includes(index)}
          suggested={suggested === index}
          enabled={enabled}
          onServe={() => {
            // The tap sounds only if `onAct` accepts the move.
            if (onAct({ type: 'place', target: index })) sounds.play('tap');
          }}
        />
      ))}
      <View style={styles.table}>
        {plan.snacks && (
          <Picture width={208} height={60} unit={unit} {...plan.snacks}>
            {snacks}
          </Picture>
        )}
        <Picture width={204} height={42} unit={unit} {...plan.tray}>
          {teaTray(196)}
        </Picture>
        <Picture width={90} height={82} unit={unit} {...plan.kettle}>
          {kettle}
        </Picture>
        {cups.slice(placed.length).map(({ x, y, size }) => (
          <View key={x} style={[styles.thing, { left: x, top: y }]}>
            <CountingArt kind="cup" width={size} height={size} />
          </View>
        ))}
        {coming.map((index) => {
          // The seat comes from `order`, the starting cup from the guest's turn in `placed`. The
          // tray drops cups from the front by the same count, so the second guest chosen gets
          // `cups[1]`.
          const { x, y, size } = guests[order.indexOf(index)]!;
          // 0.52 is also the cup's share of a guest in `teaPlan`, so the cup keeps its size in
          // flight.
          const to = { x: x + 0.24 * size, y: y + 0.47 * size, size: 0.52 * size };
          return (
            <Flight key={`${round}/${index}`} from={cups[placed.indexOf(index)]!} to={to} onRest={() => arrive(index)}>
              <CountingArt kind="cup" width={to.size} height={to.size} />
            </Flight>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  thing: { position: 'absolute' },
  table: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
