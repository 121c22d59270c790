/** The book that reads itself: what happens when on each page, whatever draws it and whatever sounds. */
import { beats, letterPages, letters, type Letter } from './letters';
import { movesOf, type Moves } from './motions';
import { mouthAt, mouthTrack, type Mouth, type MouthShape } from './mouth';

export interface Stage {
  turnTo(index: number): void;
  greet(): void;
  speak(mouth: Mouth): void;
  move(letter: Letter, moves: Moves): void;
  /** Asked for anew in every frame: the family may change it while the book is open. */
  isCalm(): boolean;
}

export interface Speaker {
  readonly isAwake: boolean;
  /** Raised by every silence, which also drops the sounds that were about to begin. */
  readonly round: number;
  /** The speaker's own clock, in milliseconds. */
  now(): number;
  has(key: string): boolean;
  /** Uvi's words make the music step back, and tell how long they last when they begin. */
  say(key: string, begun: (lasts: number) => void): void;
  play(key: string, volume: number): void;
  hush(): void;
}

const greetsAt = 150;
const actsAt = 2600;
const turnsAt = 5600;
const breath = 220;
const stays = 2450;
const longestFrame = 100;
const millisecondsAShape = 135;

export function createBook(stage: Stage, speaker: Speaker) {
  let index = 0;
  let clock = 0;
  let runs = true;
  let greeted = false;
  let act = { at: actsAt, heard: 0 };
  let turn = turnsAt;
  let speech = { track: [] as MouthShape[], from: 0, lasts: 0 };
  /** The speaker's time when Uvi's words began. */
  let voicedAt: number | undefined;
  let wordsWait = false;
  let askedIn: number | undefined;

  const letter = () => letters[index]!;

  function prepareSpeech() {
    const { name, says } = letterPages[letter()];
    const track = mouthTrack(name, says);
    speech = { track, from: clock, lasts: millisecondsAShape * track.length };
    voicedAt = undefined;
  }

  /** Uvi speaks as soon as she can be heard, once after every silence. */
  function sayWords() {
    const key = `uvi${letter()}`;
    if (!wordsWait || !runs || !speaker.isAwake || !speaker.has(key) || askedIn === speaker.round) return;
    askedIn = speaker.round;
    prepareSpeech();
    speaker.say(key, (lasts) => {
      wordsWait = false;
      voicedAt = speaker.now();
      speech.lasts = lasts;
      act = { at: Math.max(act.at, clock + lasts + breath), heard: 0 };
      turn = Math.max(turn, act.at + stays);
    });
  }

  /** Words that were cut off wait to be said again from their start. */
  function hush() {
    if (voicedAt !== undefined) {
      const heard = speaker.now() - voicedAt;
      speech.from = clock - heard;
      wordsWait ||= heard < speech.lasts;
      voicedAt = undefined;
    }
    speaker.hush();
  }

  function paintMouth() {
    const since = voicedAt === undefined ? clock - speech.from : speaker.now() - voicedAt;
    stage.speak(mouthAt(speech.track, since / speech.lasts));
  }

  function actOut() {
    const time = clock - act.at;
    const { sounds } = letterPages[letter()];
    while (act.heard < sounds.length && time >= beats[act.heard]!) {
      speaker.play(sounds[act.heard]!, letter() === 'B' ? 0.6 : 0.56);
      act.heard += 1;
    }
    stage.move(letter(), movesOf(letter(), time, stage.isCalm()));
  }

  function open(page: number) {
    hush();
    index = page;
    clock = 0;
    greeted = false;
    wordsWait = false;
    act = { at: actsAt, heard: 0 };
    turn = turnsAt;
    speech = { track: [], from: 0, lasts: 1 };
    stage.turnTo(index);
    paintMouth();
    actOut();
  }

  open(0);
  return {
    get runs() {
      return runs;
    },
    /** Held by the child, or out of sight. */
    run(next: boolean) {
      runs = next;
      if (!runs) hush();
    },
    /** The speaker woke up, or the book goes on. */
    sayWords,
    step(milliseconds: number) {
      if (!runs) return;
      clock += Math.min(longestFrame, milliseconds);
      if (!greeted && clock >= greetsAt) {
        greeted = true;
        stage.greet();
        prepareSpeech();
        wordsWait = true;
        sayWords();
      }
      paintMouth();
      actOut();
      if (clock >= turn) open((index + 1) % letters.length);
    },
  };
}
