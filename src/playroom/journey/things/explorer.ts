/** How the things of the catalogue come into the garden and live there. */
import { clamp } from '../../../lib/clamp';
import type { JourneyBody, JourneyChunk, ThingState } from '../rules/chunk';
import { EXPLORER_CATALOG, explorerSpec } from './catalogue';
import { families } from './families';
import { DRIVE, LEVEL, PULSE, SWITCH, type Spawn } from './family';
import { deskFan, pinwheel } from './named';

/** The number of a cell on a square spiral around home. */
export function explorerSpiral(col: number, row: number) {
  const r = Math.max(Math.abs(col), Math.abs(row));
  if (!r) return 0;
  const base = (2 * r - 1) ** 2;
  if (row === -r) return base + col + r;
  if (col === r) return base + 2 * r + row + r;
  if (row === r) return base + 4 * r + r - col;
  return base + 6 * r + r - row;
}

/** The things of a cell, dealt out four at a time along the spiral, over and over again; the rooms around home have none. */
export function catalogIdsForCell(col: number, row: number) {
  const dealt = explorerSpiral(col, row) - 9;
  if (dealt < 0) return [];
  const first = 4 * (dealt % Math.ceil(EXPLORER_CATALOG.length / 4)) + 1;
  return [first, first + 1, first + 2, first + 3].filter(explorerSpec);
}

/** Whether it stays where it was put. */
export const isRooted = (id: number) => !!explorerSpec(id)?.fixed || id === pinwheel || id === deskFan;

export function decorateExplorerBody(body: JourneyBody, id: number, saved?: readonly unknown[] | null) {
  const entry = explorerSpec(id);
  if (!entry) return body;
  const { material, family, number } = entry;
  const state = [0, 0.45, 0, 0, 0, 0, 0, 0].map((usual, slot) => {
    const value = saved?.[slot];
    return typeof value === 'number' && Number.isFinite(value) ? clamp(value, -100, 100) : usual;
  }) as ThingState;
  return Object.assign(body, {
    catalogId: id,
    r: 33 + 4 * (number % 3),
    anchored: isRooted(id),
    catalogState: state,
    mass: material === 'stone' ? 4 : material === 'leaf' ? 0.12 : 1.4,
    density: material === 'stone' ? 2.6 : family === 'float' ? 0.3 : 0.6,
    bounce: material === 'rubber' ? 0.7 : material === 'stone' ? 0.12 : 0.3,
  });
}

const actingOf = (chunk: JourneyChunk, body: JourneyBody) => {
  const entry = explorerSpec(body.catalogId);
  return entry && body.catalogState && { chunk, body, entry, state: body.catalogState };
};

/** A tap. Sometimes it brings a loose body forth. */
export function activateExplorer(chunk: JourneyChunk, body: JourneyBody): Spawn | null {
  const acting = actingOf(chunk, body);
  if (!acting) return null;
  acting.state[SWITCH] = 1 - acting.state[SWITCH];
  acting.state[PULSE] = 1;
  return families[acting.entry.family].tap?.(acting) ?? null;
}

export function stepExplorer(chunk: JourneyChunk, body: JourneyBody, dt: number) {
  const acting = actingOf(chunk, body);
  if (!acting) return;
  const { entry, state } = acting;
  const ease = (shown: number | undefined, value: number, rate: number) => (shown === undefined ? value : shown + (value - shown) * (1 - Math.exp(-rate * dt)));
  body.visualOpen = ease(body.visualOpen, state[SWITCH], 9);
  body.visualGrowth = ease(body.visualGrowth, state[LEVEL], 5);
  state[PULSE] *= Math.exp(-5 * dt);
  state[DRIVE] *= Math.exp(-1.4 * dt);
  const family = families[entry.family];
  family.always?.(acting, dt);
  if (!body.held || family.worksInHand) family.step?.(acting, dt);
}
