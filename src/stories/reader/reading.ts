/** One story being read: its page, its voice, and who turns the pages. Nothing of it waits for a screen to be drawn. */
import {
  companionPlaybackWindow,
  passageAtTime,
  storyPlaybackRequest,
  type PlaybackWindow,
  type ReadingMode,
} from '../../audio/story/storyPassages';
import { narrationStatus, type StoryPlayer } from '../../audio/story/storyPlayer';
import type { AuthoredScenePlan } from '../../content/stories/scenes/scenePlan';
import { sceneForPage } from '../../content/stories/scenes/scenePlans';
import { createState } from '../../lib/state';
import { markedPosition, placeToKeep, type ResumeMark } from './resumeMark';
import type { ReadingPlace } from './storyKeeping';
import type { StoryVoice } from './storyVoice';

export interface Book {
  voice: StoryVoice;
  plan: AuthoredScenePlan | null;
  /** How fast the voice speaks to this child. */
  pace: number;
}

interface ReadingState {
  page: number;
  /** The last page was finished. */
  completed: boolean;
  mode: ReadingMode;
  /** A turned page goes on being read by the companion. */
  following: boolean;
  /** What the companion reads in one go. */
  window: PlaybackWindow | null;
  /** Where the voice was last started; -1 before that. */
  heardPage: number;
  mark: ResumeMark | null;
}

interface Reader {
  player: Pick<StoryPlayer, 'current' | 'subscribe' | 'play' | 'pause'>;
  keepPlace: (place: ReadingPlace) => void;
}

const unopened = { completed: false, following: false, window: null, heardPage: -1, mark: null };

/** A single word is said no faster than this. */
const wordPace = 0.78;

/** Small fingers tap twice, and tap for a page that the voice has just turned. */
const together = 350;

const holds = (window: PlaybackWindow | null, page: number): window is PlaybackWindow =>
  window !== null && page >= window.fromPage && page < window.toPageExclusive;

/** Pages whose scene asks the child something. */
const interactivePages = ({ plan, voice }: Book) =>
  voice.pages.flatMap((_, page) => {
    const scene = sceneForPage(plan, page)?.scene;
    return scene?.question || scene?.action ? [page] : [];
  });

function companionWindow(book: Book, page: number) {
  const { passages, pages } = book.voice;
  const match = sceneForPage(book.plan, page);
  if (!match) return null;
  return companionPlaybackWindow({
    passages,
    page,
    sceneEndExclusive: match.scene.range[1],
    wordCounts: pages.map(({ text }) => text.trim().split(/\s+/).length),
    interactivePages: interactivePages(book),
  });
}

export function createReading(first: Book, start: { page: number; completed: boolean; mark: ResumeMark | null }, { player, keepPlace }: Reader) {
  /** An edition may turn out to be longer than the one that was shown at first. A damaged bookmark names no page at all. */
  let wanted = Math.max(0, Math.trunc(start.page) || 0);
  const { current, change, subscribe } = createState<ReadingState>({
    ...unopened,
    mode: 'story',
    ...start,
    page: Math.min(wanted, first.voice.pages.length - 1),
  });
  let book = first;
  let greet = () => {};
  let awake = true;
  let keeping = false;
  /** The child reads aloud: the place stays where it is. */
  let aloud = false;
  /** The voice says a word or a line for the child, and turns no page. */
  let helping = false;
  let kept = '';
  /** The recording that was last started, and how far it was heard. A player that closes forgets that. */
  let playedKey = '';
  let heardSeconds = 0;
  let turned = { step: 0, at: 0 };
  let voiceUsedAt = -Infinity;

  const lastPage = () => book.voice.pages.length - 1;
  const status = () => narrationStatus(player.current());
  const heard = () => (playedKey === book.voice.key ? heardSeconds : 0);

  function goTo(page: number, news: Partial<ReadingState> = {}) {
    const step = Math.sign(page - current().page);
    if (step) turned = { step, at: performance.now() };
    wanted = page;
    change({ page, ...news });
  }

  function hush() {
    change({ following: false });
    player.pause();
  }

  function startReading({ page = current().page, mode = current().mode, fromStart = false } = {}) {
    if (!awake) return;
    const { voice, pace } = book;
    if (!voice.source) return greet();
    const { mark, window: before } = current();
    const marked = markedPosition(mark, voice);
    const position = marked ?? heard();
    const goesOn = !fromStart && status() === 'paused' && holds(before, page) && position >= before.start && position < before.end;
    const window = mode === 'story' ? null : goesOn ? before : companionWindow(book, page);
    const passage = voice.pages[page]?.passage;
    const stretch = window
      ? { start: goesOn ? position : window.start, end: window.end }
      : storyPlaybackRequest(mode, passage, position, fromStart || (marked === undefined && status() === 'ended'));
    goTo(page, { completed: false, mode, window, following: mode === 'companion' && passage !== undefined, heardPage: page, mark: null });
    playedKey = voice.key;
    heardSeconds = stretch.start;
    helping = false;
    void player.play({ from: stretch.start, to: stretch.end, rate: pace });
  }

  function turnTo(target: number) {
    if (!awake) return;
    const page = Math.min(Math.max(0, target), lastPage());
    const goesOn = current().following && book.voice.pages[page]?.passage !== undefined;
    player.pause();
    goTo(page, { completed: false, mark: { turnedTo: page } });
    if (goesOn) startReading({ mode: 'companion', fromStart: true });
  }

  const isStray = (step: number) => turned.step === step && performance.now() - turned.at < together;

  /** A story that was heard to its end has no last word left to say: the next time it begins anew. */
  function forgetEnd() {
    const { window } = current();
    const toEnd = !window || window.end === book.voice.passages.at(-1)?.end;
    if (!toEnd || !heardSeconds) return;
    heardSeconds = 0;
    kept = '';
  }

  function followVoice() {
    const { mode, following, window, page } = current();
    if (helping || playedKey !== book.voice.key) return;
    if (status() === 'ended') forgetEnd();
    if (!awake || status() !== 'playing') return;
    heardSeconds = player.current().position;
    const spoken = passageAtTime(book.voice.passages, heardSeconds);
    if (spoken < 0 || spoken === page) return;
    if (mode === 'story' || (following && holds(window, spoken))) goTo(spoken);
  }

  function notePlace() {
    const place = keeping && !aloud ? placeToKeep(current(), book.voice, heard()) : null;
    if (!place) return;
    const { key, bound } = book.voice;
    const now = JSON.stringify([place.page, place.completed, place.revision, current().mark, key, bound, Math.floor(heard() / 5)]);
    if (now === kept) return;
    kept = now;
    keepPlace(place);
  }

  return {
    current,
    subscribe,
    startReading,
    hush,
    turnTo,

    /** Follows the voice until it is told to stop. The companion greets when there is no voice to start. */
    listen(onGreet: () => void) {
      greet = onGreet;
      const stops = [player.subscribe(followVoice), player.subscribe(notePlace), subscribe(notePlace)];
      return () => stops.forEach((stop) => stop());
    },
    /** Another edition or another voice takes the place of the last one. */
    show(next: Book) {
      if (next.voice.key !== book.voice.key) {
        player.pause();
        const { page, mark } = current();
        // Its seconds mean nothing now, but its page does.
        change({ following: false, window: null, mark: mark ?? (playedKey ? { turnedTo: page } : null) });
        playedKey = '';
      }
      book = next;
      const page = Math.min(wanted, lastPage());
      if (page !== current().page) change({ page });
      notePlace();
    },
    /** From now on the place is kept: what the device knew of this story has been read. */
    keepPlaces() {
      keeping = true;
      notePlace();
    },
    /** On another edition nothing has been read yet. */
    startOver() {
      player.pause();
      goTo(0, unopened);
    },

    /** The main button, and a tap on the companion. */
    useVoice() {
      if (!awake || performance.now() - voiceUsedAt < together) return;
      voiceUsedAt = performance.now();
      const { mode, following, window, page } = current();
      if (status() === 'playing' || status() === 'loading') return hush();
      const again = mode === 'companion' && following && status() === 'ended' && holds(window, page);
      startReading(again ? { page: window.fromPage, fromStart: true } : {});
    },
    replay: () => startReading({ page: 0, mode: 'story', fromStart: true }),
    changeMode(mode: ReadingMode) {
      if (mode === 'companion') return startReading({ mode, fromStart: true });
      hush();
      change({ mode, window: null });
    },

    /** The child takes over, or gives the page back. */
    readAloud(on: boolean) {
      hush();
      change({ window: null });
      aloud = on;
      notePlace();
    },
    /** Says a line or a word for a child who reads by itself. True once it was heard to its end. */
    async playExcerpt(from: number, to: number, slow: boolean) {
      if (!awake || !book.voice.source) return false;
      helping = true;
      // The story goes on from this page, not from the word.
      change({ following: false, mark: current().mark ?? { turnedTo: current().page } });
      return player.play({ from, to, rate: slow ? Math.min(wordPace, book.pace) : book.pace });
    },

    back() {
      if (current().page > 0 && !isStray(-1)) turnTo(current().page - 1);
    },
    advance() {
      if (!awake || isStray(1)) return;
      if (current().page < lastPage()) turnTo(current().page + 1);
      else {
        change({ completed: true, following: false, mark: null });
        player.pause();
      }
    },

    wake: () => void (awake = true),
    /** The screen is covered. */
    rest() {
      hush();
      awake = false;
    },
    /** Without learning access a companion reads to nobody. */
    endReadAlong() {
      if (current().following) player.pause();
      change({ following: false, window: null, mode: 'story' });
    },
  };
}
