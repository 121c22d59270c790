/*
 * Checks for each station that its `states` name every flag its drawing was seen to read, and that
 * a drawing which changes with its contents declares `holds`.
 */
import { expect, test } from 'vitest';
import { openHouse } from '../pretendHome';
import { stations } from '../stations';
import { shownBy } from './look';
import { stationLooks } from './stationLooks';

test.each(stations)('the sheet shows everything that changes how “$label” looks', (station) => {
  const look = stationLooks[station.key];
  const { home, item } = openHouse();
  const read = new Set<string>();
  // Notes each flag read during drawing. The states below are written to `home.state` itself, so
  // they leave no trace in `read`.
  const state = new Proxy(home.state, { get: (flags, flag) => (read.add(String(flag)), Reflect.get(flags, flag)) });
  for (const shown of look.states ?? [{}]) {
    // The states add up: a flag set by one stays set until a later one changes it.
    Object.assign(home.state, shown);
    look.draw({ ...home, state }, station);
  }
  expect([...read].filter((flag) => !shownBy(look).includes(flag as 'tv'))).toEqual([]);

  const empty = look.draw(home, station);
  item('apple').in = station.key;
  expect(!look.holds && look.draw(home, station) !== empty).toBe(false);
});
