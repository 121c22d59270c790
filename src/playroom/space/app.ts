/** What the parts of Space World know of each other: the page around them, and each level as the page shows it. */
import type { Surface } from '../../lib/page/pathArt';
import type { Point } from '../../lib/page/touch';
import type { CreatureId } from './land/creatures';
import type { Place, Planet } from './land/planets';
import type { Store } from './rules/discoveries';
import type { Sound } from './sounds/sound';

/** One level as it is drawn and touched. All places are pixels of the window. */
export interface View {
  update(seconds: number): void;
  draw(surface: Surface): void;
  tap?(x: number, y: number): void;
  /** A finger slid on, so many seconds after its last move. Keys and wheels have no swing. */
  drag?(dx: number, dy: number, seconds?: number): void;
  zoomBy?(factor: number, x: number, y: number): void;
  /** Shows everything again. */
  fit?(): void;
  /** The last finger has lifted. */
  release?(): void;
  /** Whatever a finger set going stands still. */
  stop?(): void;
  /** The window has another size. */
  resize?(): void;
  /** What the zoom buttons come closer to; otherwise the middle of the window. */
  centre?(): Point;
}

/** The map of the planets. */
export interface SystemView extends View {
  enter(): void;
  flyTo(planet: Planet): void;
  paused: boolean;
  /** Any touch ends the flight with which the first visit begins. */
  endOpening(): void;
}

/** One planet to turn. */
export interface PlanetView extends View {
  /** It grows into view, from a part of its size on the way back from a place. */
  enter(planet: Planet, grown?: number): void;
  land(place: Place): void;
}

export interface BeltView extends View {
  enter(): void;
  land(place: Place): void;
}

/** Where on its planet a child landed: things lie there as the seed says, and the view begins at x. */
export interface Site {
  lat: number;
  lon: number;
  seed: number;
  x: number;
}

/** One place. It is made anew for each visit. */
export interface Scene extends View {
  readonly env: Place;
  /** Everyone who lives here, once. */
  readonly species: readonly CreatureId[];
  settle(site: Site): void;
  /** Brings a friend into view and greets it. */
  findFriend(id: CreatureId): void;
  /** The speaker may have opened: what the place sounds like begins, unless it does already. */
  startBed(): void;
  stopBed(): void;
}

/** The page around the levels. */
export interface App {
  /** The window, in its own pixels, and pixels of the canvas to each of them. */
  readonly vw: number;
  readonly vh: number;
  readonly dpr: number;
  readonly store: Store;
  readonly sound: Sound;
  /** Somebody asked for little movement. */
  readonly calm: boolean;
  /** The place on show. */
  readonly scene: Scene | undefined;
  /** Where the last picked landing was. */
  lastLanding?: { planet: string; place: string; lat: number; lon: number };
  /** Until then, as `performance.now()` counts, a pinch goes no further than the level that it has just opened. */
  zoomBlock: number;
  /** A finger is on the picture. */
  isTouched(): boolean;
  /** One level gives way to another: until then nothing answers. */
  isChanging(): boolean;
  openPlanet(planet: Planet, from?: Point): void;
  openScene(place: Place, from?: Point): Scene;
  back(): void;
  home(): void;
  nextPlace(): void;
  /** The name of what was just touched, for a moment. */
  showName(text: string): void;
  /** A new friend's picture flies to its place in the bar. */
  stickerFly(id: CreatureId, x: number, y: number): void;
  /** Everyone here is found: the way on glows. */
  celebrateUI(): void;
}
