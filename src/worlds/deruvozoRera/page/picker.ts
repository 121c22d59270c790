/*
 * Fills the tray with toys that drift, bump and rock, and hands the chosen one's visit to
 * `choose`. Each frame step() first fits the grid and the pictures to the tray, then moves the
 * toys, and last writes their places into the buttons' styles. Touch handlers only set `held` on
 * the same toy objects, which the next step reads. After a dance, offer() puts a new toy in the
 * danced one's slot and starts all of them afresh from their cells.
 */
import { element } from '../../../lib/page/element';
import { reducedMotion } from '../../../lib/page/motion';
import { isWithin, tapMargin, type Touch } from '../../../lib/page/touch';
import { cellOf, drift, gridFor, setAfloat, type Float } from '../rules/floats';
import { createToyBox, journey } from '../rules/journey';
import { measurePickerToy } from '../toys/measure';
import { painters } from '../toys/painters';
import { density } from './density';

interface Parts {
  touch: Touch;
  mayChoose(): boolean;
  /** Keys and screen readers want to be led on to the dance. */
  choose(visit: number, byKeys: boolean): void;
}

interface Toy extends Float {
  visit: number;
  button: HTMLButtonElement;
  canvas: HTMLCanvasElement;
  /** How far a bump has tipped it, and how fast it tips on. */
  tilt: number;
  spin: number;
  /** It comes a little nearer to the finger that holds it. */
  near: number;
}

const tray = document.getElementById('tray')!;
/**
 * After a slow frame the toys move on by this many seconds at most; a long step would carry them
 * through each other and make the rocking spring overshoot.
 */
const longestStep = 0.06;

/**
 * Centres the measured middle of the toy and lets its span fill nine tenths of the canvas: with
 * 200 pixels and a span of 100 the scale is 1.8, so the drawing covers 180. Setting the canvas
 * size also wipes the old picture.
 */
function paint({ canvas, visit }: Toy, pixels: number) {
  const { word } = journey[visit]!;
  canvas.width = canvas.height = pixels;
  const { x, y, span } = measurePickerToy(word);
  const scale = (0.9 * pixels) / span;
  const context = canvas.getContext('2d')!;
  context.setTransform(scale, 0, 0, scale, pixels / 2 - x * scale, pixels / 2 - y * scale);
  painters[word]!(context, 0, 0);
}

/** A toy that was bumped rocks until it is upright again. */
function rock(toy: Toy, seconds: number) {
  // Closes the same share of the gap in the same time at any frame rate: about 63 percent in 0.05
  // seconds.
  toy.near += ((toy.held ? 1 : 0) - toy.near) * (1 - Math.exp(-seconds / 0.05));
  // A damped spring: the tilt pulls back, the spin brakes itself. The tilt is moved by the new
  // spin, which keeps the swing from growing.
  toy.spin += (-60 * toy.tilt - 5 * toy.spin) * seconds;
  toy.tilt += toy.spin * seconds;
}

/** Twelve toys that drift over the street, to be chosen from. */
export function createPicker({ touch, mayChoose, choose }: Parts) {
  const box = createToyBox();
  const toys = box.choices.map(createToy);
  let layout = { width: 0, height: 0, density: 0, columns: 1, size: 0 };

  function createToy(visit: number, slot: number): Toy {
    const { word } = journey[visit]!;
    // No picture is ever 0 pixels wide, so this width makes layOut() paint the new toy.
    const canvas = element('canvas', { width: 0, style: `animation-delay:${30 * slot}ms` });
    const button = element('button', { class: 'float', 'aria-label': word }, canvas);
    const toy: Toy = { ...setAfloat(slot), visit, button, canvas, tilt: 0, spin: 0, near: 0 };
    // A toy that has been replaced is no longer in the page and can't be chosen by a late touch.
    const choosing = (byKeys: boolean) => mayChoose() && button.isConnected && choose(visit, byKeys);

    const letGo = () => void (toy.held = false);
    touch.follow(button, (start) => {
      if (!mayChoose()) return undefined;
      const place = button.getBoundingClientRect();
      toy.held = true;
      return {
        // Once the finger has slid off, `held` stays false even if it comes back, so lifting it
        // there chooses nothing.
        move: (to) => void (toy.held &&= isWithin(to, place, tapMargin)),
        lift() {
          const tapped = toy.held && !start.second;
          letGo();
          if (tapped) choosing(false);
        },
        lose: letGo,
      };
    });
    touch.hearClicks(button, () => choosing(true));
    return toy;
  }

  function layOut() {
    const { clientWidth: width, clientHeight: height } = tray;
    // Only a changed tray or density sends the toys back to their cells; otherwise they would
    // never get away from them.
    if (layout.width !== width || layout.height !== height || layout.density !== density()) {
      layout = { width, height, density: density(), ...gridFor({ width, height }, toys.length) };
      tray.style.setProperty('--size', `${layout.size}px`);
      toys.forEach(goHome);
    }
    const pixels = Math.max(1, Math.round(layout.size * layout.density));
    for (const toy of toys) if (toy.canvas.width !== pixels) paint(toy, pixels);
  }

  const goHome = (toy: Toy) => Object.assign(toy, cellOf(layout, toys.length, layout.columns, toys.indexOf(toy)));

  function step(seconds: number) {
    // A tray that isn't laid out has no size to fit a grid into.
    if (!tray.clientWidth || !tray.clientHeight) return;
    layOut();
    if (reducedMotion()) toys.forEach(goHome);
    else {
      const moment = Math.min(seconds, longestStep);
      drift(toys, layout, layout.size, moment, (one, other) => {
        // The two are tipped opposite ways, by 60 degrees a second each, according to which stands
        // further left.
        const push = one.x < other.x ? 1 : -1;
        one.spin -= 60 * push;
        other.spin += 60 * push;
      });
      for (const toy of toys) rock(toy, moment);
    }
    for (const { button, x, y, tilt, near } of toys) {
      // x and y are the toy's middle, while the button is moved by its corner.
      button.style.transform = `translate(${x - layout.size / 2}px, ${y - layout.size / 2}px) rotate(${tilt}deg) scale(${1 + 0.12 * near})`;
    }
  }

  function show() {
    tray.replaceChildren(...toys.map(({ button }) => button));
    // setAfloat() also sets x and y to 0, so goHome() has to follow it.
    toys.forEach((toy, slot) => Object.assign(toy, setAfloat(slot), { tilt: 0, spin: 0, near: 0 }));
    toys.forEach(goHome);
    step(0);
  }

  show();
  return {
    step,
    /** Another toy stands in the place of the one that has danced. */
    offer(danced: number) {
      // Looked up before replace(), which puts another visit in this slot.
      const slot = box.choices.indexOf(danced);
      box.replace(danced);
      toys[slot] = createToy(box.choices[slot]!, slot);
      show();
    },
    focus: () => toys[0]!.button.focus({ preventScroll: true }),
  };
}
