import type { Mark } from '../rigs/marks';
import type { Pose } from '../rigs/pose';

/** A movement that repeats while an act lasts: to and fro, or up and down like a ball. */
interface Wave {
  part: keyof Pose;
  size: number;
  perSecond: number;
  /** Where in its round it begins, from 0 to 1. */
  from?: number;
  bounce?: boolean;
  /** Over after so many rounds; without it, it goes on as long as the act. */
  rounds?: number;
}

export interface Act {
  pose: Partial<Pose>;
  waves?: readonly Wave[];
  mark?: Mark;
}

type Hand = readonly [out: number, high: number, shape?: 'point' | 'open'];

export const leftHand = ([out, high, shape]: Hand): Partial<Pose> => ({
  leftOut: out,
  leftHigh: high,
  leftPoint: shape === 'point' ? 1 : 0,
  leftOpen: shape === 'open' ? 1 : 0,
});

export const rightHand = ([out, high, shape]: Hand): Partial<Pose> => ({
  rightOut: out,
  rightHigh: high,
  rightPoint: shape === 'point' ? 1 : 0,
  rightOpen: shape === 'open' ? 1 : 0,
});

export const hands = (left: Hand, right: Hand = left): Partial<Pose> => ({ ...leftHand(left), ...rightHand(right) });

/** How far a wave has carried its part after so many seconds. */
export function waveAt({ size, perSecond, from = 0, bounce, rounds = Infinity }: Wave, seconds: number): number {
  if (seconds * perSecond > rounds) return 0;
  const swing = Math.sin((seconds * perSecond + from) * Math.PI * 2);
  return size * (bounce ? Math.abs(swing) : swing);
}
