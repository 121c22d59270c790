import type { NurseryConfigs, NurseryKind, NurseryText } from '../../content/nursery/activity';
import type { Content } from '../../lib/page/element';
import type { Point, Touch } from '../../lib/page/touch';
import type { NurseryBootData, NurseryResult } from '../pageMessages';
import type { Hand, Held } from './hand';

/** What the child would do next: press one thing, carry it somewhere, or follow a line with the finger. */
export type Move = { press: Element } | { carry: Element; to: Element } | { follow: readonly Point[] };

export interface Picture {
  /** What a screen reader says; the key's own words when absent. */
  label?: string;
  className?: string;
}

export interface Answer extends Picture {
  /** It can be carried as well, to a place that takes answers. */
  movable?: boolean;
}

/** The page as a kind of activity sees it. */
export interface Scene<Kind extends NurseryKind = NurseryKind, Data = unknown> {
  readonly boot: NurseryBootData;
  readonly config: NurseryConfigs[Kind];
  readonly round: number;
  /** The round's own progress; a new round begins with a fresh one. */
  readonly data: Data;
  readonly won: boolean;
  /** False while nothing may be touched. */
  readonly free: boolean;
  readonly touch: Touch;
  readonly hand: Hand;
  readonly element: HTMLElement;

  words(text: NurseryText): string;
  /** A keyed picture as an element that fills its parent. */
  art(key: string): Element;

  /** A picture to tap. */
  picture(key: string, onTap: () => void, options?: Answer): HTMLButtonElement;
  /** A picture to carry or to tap and then place. */
  item(key: string, options?: Picture & { inside?: Content; onTap?: () => void; onDrop?: (held: Held, point: Point) => void }): HTMLButtonElement;
  /** An area that takes what the child carries. */
  target(label: string, className: string, put: (held: Held) => void, options?: { margin?: number; onTap?: () => void }, ...inside: Content[]): HTMLElement;
  button(text: NurseryText, onTap: () => void, options?: { quiet?: boolean; disabled?: boolean; icon?: string }): HTMLButtonElement;
  /** Makes any other element answer a tap, unless the page is paused or the round is over. */
  onTap(element: HTMLElement, tap: () => void): void;

  redraw(): void;
  /** The child's first real move; later calls change nothing. */
  attempted(): void;
  /** A wrong try: the thing itself shakes its head, and the companion gives the hint or the kind's own words. */
  wrong(thing?: Element, text?: NurseryText): void;
  tell(text: NurseryText | string): void;
  win(value: NurseryResult[number]): void;

  say(clip: string): void;
  tone(pitch: number, seconds?: number): void;
  pour(): void;
  later(milliseconds: number, step: () => void): void;
  move(moving: Element, frames: Keyframe[], milliseconds: number, onEnd: () => void): void;
  /** The clue that repeats until the round is won; only kinds with a `clue` have one. */
  readonly clue: { readonly playing: boolean; restart(delay?: number): void; stop(): void };

  /** The answers in a new order; the right one never stands where it stood the last time. */
  answers(candidates: readonly string[], correct: string): string[];
  /** A place among `count` that was not used in the round before. */
  freshPlace(count: number): number;
}

/** One kind of activity: everything the page needs to know about it. */
export interface Kind<Name extends NurseryKind, Data = undefined> {
  /** One when absent. */
  rounds?: (config: NurseryConfigs[Name]) => number;
  /** What a round's progress starts as. */
  begin?: (scene: Omit<Scene<Name, Data>, 'data'>) => Data;
  draw(scene: Scene<Name, Data>): Content[];
  /** The next right move of the child. */
  nextMove(scene: Scene<Name, Data>): Move | undefined;
  /** What "Show me" shows where that is not the next move: another gesture, or only the hint. */
  shows?: 'hint' | ((scene: Scene<Name, Data>) => Move | undefined);
  /** What happens to things half done when the page pauses or the system takes the touch away. */
  letGo?: (scene: Scene<Name, Data>) => void;
  clue?: (scene: Scene<Name, Data>) => string;
  /** A spoken question before the activity itself: the toolbar repeats it as long as there is one. */
  question?: (scene: Scene<Name, Data>) => string | undefined;
}
