/** Three small frogs sleep among the reeds. Each one that wakes sings its own part, and they keep in time. */
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import { inks } from '../../../../pictures/palette';
import { eyes } from '../../friends/face';
import type { SoundName } from '../../page/sounds';
import { rateOf } from '../../rules/tune';
import { near, type MakeToy } from '../../stage';

const { leaf, honey, violet, sky } = inks;
/**
 * Seconds for one beat, so a round of eight takes 2.16.
 */
const beat = 0.27;
/**
 * An x in beats is a croak. Steps are the notes of the tune, taken one for each croak and begun
 * again at the end.
 */
interface Part {
  colours: readonly [string, string];
  size: number;
  sound: SoundName;
  /** Eight beats; a song of three parts has room for all. */
  beats: string;
  steps: readonly number[];
}
/**
 * Each part has as many steps as croaks, 2, 3 and 5, so every tune fits one round. A different
 * count would make the tune wander against its rhythm.
 */
const parts: readonly Part[] = [
  { colours: [violet[2], violet[1]], size: 1.15, sound: 'croakLow', beats: 'x...x...', steps: [-5, -3] },
  { colours: [honey[2], honey[1]], size: 0.9, sound: 'croakMid', beats: '..x..xx.', steps: [0, 2, 1] },
  { colours: [sky[2], sky[1]], size: 0.68, sound: 'croakHigh', beats: 'xx.x.x.x', steps: [5, 7, 6, 8, 9] },
];
/**
 * In the same order as the parts, since drawing looks them up by index.
 */
const pieces = parts.map(({ colours: [deep, light] }): readonly Piece[] => [
  [deep, 'M-30 1Q-33 -11 -22 -13Q-10 -12 -10 1ZM30 1Q33 -11 22 -13Q10 -12 10 1Z'],
  [light, 'M-25 -14Q-27 -40 0 -40T25 -14Q24 1 0 1T-25 -14Z'],
  [light, oval(-13, -38, 9) + oval(13, -38, 9)],
  [leaf[0], 'M-15 -10Q-14 -22 0 -22T15 -10Q13 -1 0 -1T-15 -10Z'],
]);

export const frogChoir: MakeToy = (stage) => {
  const back = stage.floor - 44;
  const singers = parts.map((part, index) => ({ ...part, x: stage.width * [0.2, 0.81, 0.35][index]!, y: back + [4, 0, -10][index]!, awake: false, throat: 0, heard: 0 }));
  // No beat has this number, so the first update already counts as a new one.
  let last = -1;

  // Both tapping and pressing come through here to wake a frog. Whichever frog completes the
  // three, Frog cheers.
  function toggle(singer: (typeof singers)[number]) {
    singer.awake = !singer.awake;
    singer.throat = 1;
    stage.sound(singer.awake ? singer.sound : 'hum', { x: singer.x });
    if (singers.every(({ awake }) => awake)) stage.friend.cheer(2.4);
  }

  return {
    play() {
      // Each press wakes the first sleeper in the order of the parts: low, middle, high. With all
      // awake, the next press sends them back to sleep together.
      const sleeper = singers.find(({ awake }) => !awake);
      if (sleeper) return toggle(sleeper);
      // Nobody can sing for ever.
      for (const singer of singers) singer.awake = false;
      stage.sound('puff', { x: singers[0]!.x });
      stage.later(500, () => stage.sound('giggle', { x: stage.friend.x }));
    },
    update(seconds) {
      // A full throat empties in a quarter of a second, just inside one beat, so two croaks in a
      // row still show as two.
      for (const singer of singers) singer.throat = Math.max(0, singer.throat - seconds * 4);
      // All singers count on the stage's one clock, not from the moment they woke. That keeps them
      // together: at 1 second it is beat 3 for everybody, and a frog that wakes late joins in the
      // middle of the round.
      const now = Math.floor(stage.time / beat);
      if (now === last) return;
      last = now;
      for (const singer of singers) {
        if (!singer.awake || singer.beats[now % 8] !== 'x') continue;
        singer.throat = 1;
        stage.sound(singer.sound, { x: singer.x, volume: 0.34 });
        // heard moves only when the frog croaks, so after a sleep it goes on with the next note of
        // its tune.
        stage.sound('marimba', { x: singer.x, volume: 0.22, rate: rateOf(singer.steps[singer.heard % singer.steps.length]!) });
        singer.heard += 1;
      }
    },
    drawBehind(surface) {
      for (const [index, { x, y, size, awake, throat, colours }] of singers.entries()) {
        surface.save();
        surface.translate(x, y);
        // A croak makes the body up to 7 percent wider and as much flatter. The index shifts the
        // slow breathing, so the three do not breathe as one.
        surface.scale(size * (1 + throat * 0.07), size * (1 - throat * 0.07 + Math.sin(stage.time * 2 + index) * 0.015));
        draw(surface, pieces[index]!);
        surface.fillStyle = colours[1];
        surface.beginPath();
        surface.ellipse(0, -15, 10 + throat * 13, 6 + throat * 11, 0, 0, 2 * Math.PI);
        surface.fill();
        // The eyes borrow the pose of the stage's friend, but blink comes after the spread and
        // replaces it: 1 while asleep, 0 while awake.
        eyes(surface, { ...stage.friend.pose, blink: awake ? 0 : 1 }, [13, -39, 4.6, 6.6], colours[0]);
        surface.restore();
      }
    },
    touch(at) {
      // The middle of the touch area lies above the feet and follows the size. The smallest frog
      // is treated as 0.9, giving 28.8 instead of about 21.8, so it is easier to hit.
      const singer = singers.find(({ x, y, size }) => near(at, { x, y: y - 22 * size }, 32 * Math.max(0.9, size)));
      return singer && { tap: () => toggle(singer) };
    },
  };
};
