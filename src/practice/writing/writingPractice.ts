/*
 * Holds the state of the writing screen and computes the next state for each move, without
 * changing the old one. The trail is an index into WRITING_TRAILS, and it survives free drawing,
 * so "next" goes on from the trail that was left.
 */
import { WRITING_TRAILS } from './writingTrails';

interface WritingPractice {
  /** A picture of one's own instead of a trail. */
  free: boolean;
  trail: number;
  /** The picture hangs on the wall. */
  framed: boolean;
  /** What covers the paper: help, or the trails from this page on. */
  panel: 'help' | number | null;
}

type Move = { type: 'next' | 'draw' | 'frame' | 'choose' | 'help' | 'close' } | { type: 'trail'; trail: number } | { type: 'page'; page: number };

export const trailsOnPage = 6;

export const writingStart = (mode?: string): WritingPractice => ({ free: mode === 'free', trail: 0, framed: false, panel: null });

/**
 * Opens the page that holds the current trail: trail 17 is on page floor(17 / 6) = 2, counted from
 * 0.
 */
const choosing = (now: WritingPractice): WritingPractice => ({ ...now, panel: Math.floor(now.trail / trailsOnPage) });
const onTrail = (trail: number): WritingPractice => ({ free: false, trail, framed: false, panel: null });

export function playWriting(now: WritingPractice, move: Move): WritingPractice {
  switch (move.type) {
    case 'next':
      // After the last trail there is no index to go to, so the chooser opens instead.
      return now.trail === WRITING_TRAILS.length - 1 ? choosing(now) : onTrail(now.trail + 1);
    case 'trail':
      return onTrail(move.trail);
    case 'draw':
      return { ...now, free: true, framed: false, panel: null };
    case 'frame':
      return { ...now, framed: !now.framed };
    case 'choose':
      return choosing(now);
    case 'page':
      return { ...now, panel: move.page };
    case 'help':
      return { ...now, panel: 'help' };
    case 'close':
      return { ...now, panel: null };
  }
}
