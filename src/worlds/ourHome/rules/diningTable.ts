/*
 * Gives the chairs of room 5 their order and positions, and keeps what is put on the table within
 * its edges.
 */
import { clamp } from '../../../lib/clamp';
import { putAt, type Home, type Item } from '../home';
import { originOf } from '../rooms';

const { x: left, y: top } = originOf(5);

export const chairs = ['seat0', 'seat1', 'seat2', 'seat3'] as const;
export type Chair = (typeof chairs)[number];

export const isChair = (key: string | undefined): key is Chair => chairs.includes(key as Chair);
/**
 * Chairs stand 120 apart, so seat2 is at left + 247 + 240.
 */
export const chairX = (chair: Chair) => left + 247 + 120 * chairs.indexOf(chair);

export const putOnTable = (home: Home, item: Item, x: number, y: number) => putAt(home, item, clamp(x, left + 183, left + 682), clamp(y, top + 305, top + 346), 'dinetable');
