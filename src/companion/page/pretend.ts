/** Plays the app around the stage: a line of buttons for the states, and Varumi's voice as a made-up rhythm. */
import { companionStates, createCompanionSnapshot, PLAY_ACTIONS, playCommand } from '../channel';

const line = 'Put one red apple in the basket, and say its name aloud.';
/**
 * Letters for the place in the text, seconds for the sound: "one" is letters 4 to 7 and sounds
 * from 0.34 to 0.64.
 */
const timing = [...line.matchAll(/\S+/g)].map((word, index) => ({
  at: word.index,
  endAt: word.index + word[0].length,
  start: index * 0.34,
  end: index * 0.34 + 0.3,
}));

/**
 * The page's file name chooses who can appear, so it has to be one of these three.
 */
const buddies = { stage: ['pelu', 'tavro'], 'dot-stage': ['rupo', 'uvi'], 'fox-stage': ['space-fox'] }[
  window.location.pathname.split('/').pop()!.replace('.html', '') as 'stage'
];
let state = 'idle';
let buddyId = buddies[0]!;
/**
 * Sent as the reaction key, so that pressing the same state twice plays it twice.
 */
let replay = 0;
/**
 * 0 means that no voice has been started.
 */
let started = 0;

const send = () => {
  const position = started ? (performance.now() - started) / 1000 : 0;
  // Twelve words at 0.34 seconds each play for 4.08 seconds, less than the 5 that the snapshot
  // gives as duration.
  const playing = started > 0 && position < timing.length * 0.34;
  const snapshot = createCompanionSnapshot({ buddyId, state, reactionKey: replay, text: started ? line : '', timing, position, duration: 5, playing });
  window.TembariCompanion?.receive(JSON.stringify(snapshot));
  // Repeats the position while the voice plays; the last call reports that it has stopped.
  if (playing) setTimeout(send, 200);
};

window.ReactNativeWebView = {
  postMessage(text) {
    console.info(text);
    // The stage can take messages once it says "boot", so the first snapshot waits for that.
    if (text.includes('"boot"')) send();
  },
};

window.addEventListener('DOMContentLoaded', () => {
  const choices = document.createElement('nav');
  choices.style.cssText = 'position:fixed;inset:0 auto auto 0;max-width:30%;font:12px sans-serif';
  const offer = (name: string, act: () => void) => {
    const button = document.createElement('button');
    button.textContent = name;
    button.onclick = act;
    choices.append(button);
  };
  // Another id makes the stage mount a new figure and performer.
  for (const id of buddies) offer(id, () => ((buddyId = id), send()));
  offer('speak', () => ((state = 'speaking'), (started = performance.now()), send()));
  for (const name of companionStates) offer(name, () => ((state = name), (started = 0), (replay += 1), send()));
  for (const action of PLAY_ACTIONS) offer(`play ${action}`, () => window.TembariCompanion?.receive(JSON.stringify(playCommand(action))));
  // The stage listens on the document, so without this a press on a button would also count as a
  // finger on the companion.
  for (const type of ['pointerdown', 'pointerup']) choices.addEventListener(type, (event) => event.stopPropagation());
  document.body.append(choices);
});
