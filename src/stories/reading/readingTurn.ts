/**
 * A page that a child reads aloud, line by line: the story's voice reads a line first, then the child does, and one missed word
 * gets a turn of its own. Every word also has its help. All of it goes on without a voice and without a microphone.
 */
import type { AccountContext } from '../../account/accountContext';
import type { WordTiming } from '../../audio/lesson/wordTiming';
import { createState } from '../../lib/state';
import type { ReadingComparison } from './compareReadingLine';
import { spokenGuidance, tongueOf, type guidance } from './practiceWords';
import { readingLines, savedReadingClip, type ReadingClip } from './readingLines';
import { createReadingPractice, isAttempt, type ReadingPracticeState } from './readingPractice';
import { readingWordSpans, type ReadingWordSpan } from './readingWords';

export interface ReadablePage {
  text: string;
  /** When each word is said in the story's recording; none where nobody knows. */
  words: readonly WordTiming[];
  language: string;
}

/** What the turn needs of the story around it. */
export interface StoryAround {
  /** As it is now. */
  account: () => AccountContext;
  /** The companion's own words. True once they were heard. */
  say: (line: string) => Promise<boolean>;
  /** A stretch of the story's recording, slowly for a single word. True once it was heard to its end. */
  playExcerpt: (clip: ReadingClip, slow: boolean) => Promise<boolean>;
  /** Silences both. */
  hush: () => void;
  /** The turn opens or closes. */
  onOpen: (open: boolean) => void;
}

export interface ReadingTurnState {
  open: boolean;
  /** The line that is read, from 0. */
  line: number;
  /** The one word that is practised by itself; its place is in the line. */
  target: ReadingWordSpan | null;
  /** Where the story's voice says that word, or else the line. */
  clip: ReadingClip | null;
  /** The word that was touched for help; its place is in the page. */
  helped: ReadingWordSpan | null;
  /** The voice reads to the child. */
  hearing: boolean;
  /** What the companion says about it. */
  guide: keyof typeof guidance.en | null;
  practice: ReadingPracticeState;
}

const beforeWordMs = 550;
const afterWordMs = 650;
/** For the companion's own words, which the service may still have to speak. */
const longestWaitMs = 8000;

const moved = (span: ReadingWordSpan, by: number): ReadingWordSpan => ({ ...span, at: span.at + by, endAt: span.endAt + by });

const rest = (milliseconds: number, then = true) => new Promise<boolean>((resolve) => setTimeout(resolve, milliseconds, then));

export function createReadingTurn({ text, words, language }: ReadablePage) {
  const tongue = tongueOf(language);
  const says = spokenGuidance[tongue];
  const lines = readingLines(text);
  let story: StoryAround;
  let leading: AbortController | undefined;
  const practice = createReadingPractice(tongue, () => story.account());
  const { current, change, subscribe } = createState<ReadingTurnState>({
    open: false,
    line: 0,
    target: null,
    clip: null,
    helped: null,
    hearing: false,
    guide: null,
    practice: practice.current(),
  });
  practice.subscribe(() => change({ practice: practice.current() }));

  const lineNow = () => lines[current().line];
  const isBusy = () => isAttempt(practice.current());
  const clipOf = ({ at, endAt }: { at: number; endAt: number }) => savedReadingClip(text, words, at, endAt);

  function quiet() {
    leading?.abort();
    leading = undefined;
    change({ hearing: false });
    story.hush();
  }
  /** Whatever the child was doing here ends. */
  function leave() {
    quiet();
    void practice.stop();
  }

  /** Reads the line, or one word of it, to the child, who then has a turn. */
  async function lead(word: ReadingWordSpan | null) {
    const line = lineNow();
    if (!current().open || isBusy() || !line) return;
    leave();
    const clip = clipOf(word ? moved(word, line.at) : line);
    change({ target: word, clip });
    if (!clip) return change({ guide: word ? 'wordAlone' : 'lineAlone' });

    const { signal } = (leading = new AbortController());
    /** Ends the lead when a step fails, and also when the child has gone on meanwhile. */
    const step = async (work: Promise<boolean>) => {
      if (!(await work) || signal.aborted) throw new Error();
    };
    const say = (prompt: string) => step(Promise.race([story.say(prompt), rest(longestWaitMs, false)]));
    change({ hearing: true, guide: word ? 'hearWord' : 'hearLine' });
    try {
      if (word) {
        await say(says.before);
        await step(rest(beforeWordMs));
      }
      await step(story.playExcerpt(clip, word !== null));
      if (word) await step(rest(afterWordMs));
      change({ guide: word ? 'sayWord' : 'readLine' });
      await say(says.after);
    } catch {
      if (signal.aborted) return;
      // What comes late would speak into the child's own turn.
      story.hush();
      change({ guide: 'unheard' });
    }
    change({ hearing: false });
  }

  /** A line begins with the voice, where that can read it. */
  function showLine(line: number) {
    leave();
    const clip = clipOf(lines[line]!);
    change({ line, target: null, clip, helped: null, guide: null });
    if (clip) void lead(null);
  }
  function open(line: number) {
    change({ open: true });
    story.onOpen(true);
    showLine(line);
  }
  function close(line = current().line) {
    leave();
    change({ open: false, line, target: null, helped: null, guide: null });
    story.onOpen(false);
  }

  function answer({ correct, unclear, targetIndex }: ReadingComparison) {
    const { target, clip } = current();
    if (unclear || (target && !correct)) return change({ guide: clip ? 'againOrOn' : 'turnOrOn' });
    if (target) return void lead(null);
    if (correct) return change({ guide: null });
    const missed = readingWordSpans(lineNow()!.text).find(({ readingIndices }) => readingIndices.some((index) => index === targetIndex));
    if (missed) return void lead(missed);
    change({ guide: clip ? 'listenOrOn' : 'turnOrOn' });
  }

  return {
    current,
    subscribe,
    lines,
    tongue,
    language,
    listener: practice.listener,
    clipOf,

    /** Takes its place in a story. Returns how to leave it. */
    join(joined: StoryAround) {
      story = joined;
      return () => {
        if (current().open) close();
      };
    },
    /** Goes on where the child was last on this page. */
    open: () => open(current().line),
    close: () => close(),
    /** Nobody reads to a covered screen, or listens for it. */
    pause() {
      if (!current().open) return;
      leave();
      change({ guide: null });
    },

    previousLine: () => showLine(current().line - 1),
    nextLine: () => (current().line < lines.length - 1 ? showLine(current().line + 1) : close(0)),

    hearAgain: () => void lead(current().target),
    async listen() {
      const { open, hearing, target } = current();
      const line = lineNow();
      if (!open || hearing || !line) return;
      quiet();
      change({ helped: null, guide: null });
      const result = await practice.hear(target?.word ?? line.text);
      if (result) answer(result);
    },
    send: practice.send,
    discard: leave,

    /** Opens the help for a word of the page, or of the line that is read. */
    help(word: ReadingWordSpan) {
      const { open } = current();
      leave();
      change({ helped: open ? moved(word, lineNow()!.at) : word });
    },
    endHelp() {
      story.hush();
      change({ helped: null });
    },
    hearWord(word: ReadingWordSpan) {
      const clip = clipOf(word);
      if (clip && !isBusy()) void story.playExcerpt(clip, false);
    },
    /** Reads the line in which the word stands. */
    readItsLine: (word: ReadingWordSpan) => open(lines.findIndex(({ at, endAt }) => word.at >= at && word.at < endAt)),
  };
}
export type ReadingTurn = ReturnType<typeof createReadingTurn>;
