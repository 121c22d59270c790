/** A house without a screen: what happens in it is written down. */
import { createPageClock } from '../../lib/page/pageClock';
import { createHome, hitBox, itemNamed } from './home';
import { leave, type Target } from './rules/carrying';
import { drop, press, tap } from './rules/hand';
import { stationAt, type StationKey } from './stations';

/**
 * Opens a house whose effects are written into two lists for tests to read. Its clock moves by
 * wait() alone, so nothing timed happens between two calls unless a test asks for it.
 */
export function openHouse() {
  const clock = createPageClock();
  const heard: string[] = [];
  const said: string[] = [];
  // Jolts and greetings share a list with the sounds, so a test can also check their order.
  const home = createHome(clock, { sound: (clip) => heard.push(clip), puff() {}, jolt: (station) => heard.push(`jolt ${station}`), greet: ({ kind }) => heard.push(`greet ${kind}`), say: (text) => said.push(text), visit: (room) => said.push(`room ${room}`) });
  const item = (id: string) => itemNamed(home, id)!;
  // An item wins over a station of the same name.
  const find = (name: string): Target => itemNamed(home, name) ?? stationAt(name as StationKey);

  function middleOf(target: Target) {
    // A station's x and y are its upper left corner, whereas an item's hit box is measured from
    // the item's own point.
    if ('key' in target) return { x: target.x + target.width / 2, y: target.y + target.height / 2 };
    const { left, top, width, height } = hitBox(target);
    return { x: target.x + left + width / 2, y: target.y + top + height / 2 };
  }
  const touched = (target: Target) => ('key' in target ? { station: target.key } : { item: target });

  return {
    home,
    state: home.state,
    heard,
    said,
    item,
    /** Carries a thing to another one or to a station, and lets it go there. */
    give(id: string, to: string, at = middleOf(find(to))) {
      // Arguments are worked out first: the target's middle is taken and the item has left its old
      // place before drop begins.
      drop(home, item(id), at, [find(to)], leave(home, item(id)));
    },
    /** Lets it go over a bare spot of the house. */
    letGo(id: string, x: number, y: number) {
      drop(home, item(id), { x, y }, [], leave(home, item(id)));
    },
    tap: (name: string) => tap(home, touched(find(name)), middleOf(find(name)), [find(name)]),
    tapFloor: (x: number, y: number) => tap(home, {}, { x, y }, []),
    press: (name: string) => press(home, touched(find(name))),
    wait(milliseconds: number) {
      // Time passes in steps of at most 50, as in frames: 120 becomes 50, 50 and 20.
      for (let left = milliseconds; left > 0; left -= 50) clock.advance(Math.min(50, left));
    },
  };
}

export type House = ReturnType<typeof openHouse>;
