/*
 * Draws the dance: the toy on a canvas, the letters as buttons above a ring of flowers, and the
 * street behind them. open() builds what belongs to the word and has to come before mark(), which
 * sets classes and labels when the state changes, and before draw(), which places the moving
 * things anew each frame. Both read the guide and never change it. hop() plays short animations of
 * its own beside them. With reduced motion the flights, slides and hops fall away, while fades and
 * marks remain.
 */
import { clamp } from '../../../lib/clamp';
import { element } from '../../../lib/page/element';
import { reducedMotion } from '../../../lib/page/motion';
import { places } from '../places';
import { hasArrived, isHeldUp, wordOf, type Guide } from '../rules/guide';
import { journey } from '../rules/journey';
import { eased, footfall, letterPose } from '../rules/letterPose';
import { painters } from '../toys/painters';
import { showStreet } from './backdrop';
import { density } from './density';

const part = (id: string) => document.getElementById(id)!;
const [street, row, area, rangoli, status] = [part('street'), part('letters'), part('touch'), part('rangoli'), part('status')];
const canvas = part('toy') as HTMLCanvasElement;
const context = canvas.getContext('2d')!;

/** These move even when nobody touches them; all others are drawn once and then stand still. */
const restless: ReadonlySet<string> = new Set(['tea', 'kettle', 'dog', 'flag', 'kite', 'leaf', 'flower', 'windmill']);

/** Flowers laid in a ring on the ground. Each letter has its share of them, and they open when it has come. */
function garland(letters: number) {
  // Rounded up, so that every letter has equally many: three letters get 9 each, 27 in all instead
  // of 26.
  const share = Math.ceil(26 / letters);
  return Array.from({ length: letters }, (_, letter) => {
    const flowers = Array.from({ length: share }, (_flower, index) => {
      // The ring begins at the top, hence the 90 degrees taken off. With three letters the second
      // one's first flower stands at 360 * 9 / 27 - 90 = 30 degrees.
      const turn = (360 * (letter * share + index)) / (letters * share) - 90;
      return `<circle cx="44" r="${index % 2 ? 2.6 : 4}" transform="rotate(${turn})"/>`;
    });
    // One group for each letter, in their order: mark() finds a letter's flowers by its index.
    return `<g>${flowers.join('')}</g>`;
  }).join('');
}

/** Where the letters dance, and their toy with them. */
export function createStage(guide: Guide, answer: (letter: HTMLButtonElement, index: number) => void) {
  // What the canvas shows at present, so that drawToy() can leave an unchanged picture alone.
  let drawn = '';
  let letters: { button: HTMLButtonElement; glyph: HTMLElement; ring: HTMLElement }[] = [];

  function open() {
    const { word, place } = journey[guide.visit]!;
    document.body.classList.remove('choosing');
    showStreet(place);
    letters = Array.from(word, (letter, index) => {
      const glyph = element('span', { class: 'glyph' }, letter);
      const ring = element('i', { class: 'ring' });
      const button = element('button', { class: 'letter', 'aria-label': `Hear letter ${letter.toUpperCase()}` }, ring, glyph);
      answer(button, index);
      return { button, glyph, ring };
    });
    row.replaceChildren(...letters.map(({ button }) => button));
    row.style.setProperty('--count', String(word.length));
    rangoli.innerHTML = garland(word.length);
    part('stage').style.setProperty('--colour', places[place].letters);
    area.setAttribute('aria-label', `Play with ${word}`);
  }

  /** Shows which letters are there, which one is coming and which one is heard again. */
  function mark() {
    const { phase, letter, hand } = guide;
    const word = wordOf(guide);
    letters.forEach(({ button, glyph, ring }, index) => {
      const isIncoming = phase === 'letter' && index === letter;
      const isPlaced = phase !== 'letter' || index < letter;
      button.className = `letter ${isIncoming ? 'incoming' : isPlaced ? 'placed' : 'waiting'}`;
      button.classList.toggle('whole', phase !== 'letter');
      button.classList.toggle('echoing', index === hand.echo);
      button.disabled = !hasArrived(guide, index);
      rangoli.children[index]!.classList.toggle('open', isPlaced);
      // The incoming letter's styles belong to drawLetter(). From the others they are taken away,
      // or a letter would keep the last pose of its flight.
      if (isIncoming) return;
      glyph.removeAttribute('style');
      ring.removeAttribute('style');
    });
    status.textContent = hand.echo === undefined ? (phase === 'letter' ? word[letter]! : word) : word[hand.echo]!;
  }

  /** A letter that stands there answers with a little jump; one that still dances has its own. */
  function hop(index: number, wait = 0, height = 0.3) {
    // An animation would override the transform that drawLetter() gives the dancing letter in each
    // frame.
    if (reducedMotion() || (guide.phase === 'letter' && index === guide.letter)) return;
    letters[index]!.glyph.animate(
      [{}, { transform: 'scale(1.08, 0.88)', offset: 0.2 }, { transform: `translateY(${-height}em) scale(0.96, 1.05)`, offset: 0.55 }, { transform: 'scale(1.06, 0.92)', offset: 0.85 }, {}],
      { duration: 380, delay: wait, easing: 'ease-in-out' },
    );
  }

  function drawToy(arrival: number, depart: number) {
    const calm = reducedMotion();
    const word = wordOf(guide);
    const { time, bump, hand } = guide;
    const [width, height] = [canvas.clientWidth, canvas.clientHeight].map((side) => Math.round(side * density())) as [number, number];
    // Falls from 1 to 0 in the 1150 milliseconds before the touch runs out; the sine below makes
    // of it a pulse that is strongest halfway and nothing at both ends.
    const touched = clamp((hand.until - time) / 1150, 0, 1);
    const pulse = calm ? (touched ? 0.6 : 0) : Math.max(Math.sin(Math.PI * bump), Math.sin(Math.PI * touched));
    // In shares of the canvas width: the toy comes in from 0.22 on the right, stands at 0 and
    // leaves to 0.22 on the left. The hand's own offset is added to that.
    const slide = calm ? 0 : (1 - arrival - depart) * 0.22 + hand.offset;
    // Steam and wagging tails are as smooth at half of the frames.
    const clock = calm ? 0 : pulse ? time / 1000 : restless.has(word) ? Math.floor(time / 33) * 0.033 : 0;
    canvas.style.opacity = String((0.2 + 0.8 * arrival) * (1 - depart));

    // Everything the picture depends on has to be in this text; what is missing here would change
    // without being drawn. Opacity is a style of the canvas and needs no new drawing.
    const look = [word, width, height, pulse, slide.toFixed(4), clock].join(' ');
    if (look === drawn) return;
    drawn = look;
    // Setting a canvas size, even to the same value, throws away its picture and memory, so it is
    // done only on a change.
    if (canvas.width !== width) canvas.width = width;
    if (canvas.height !== height) canvas.height = height;
    const scale = Math.min(width / 170, height / 150);
    // Clearing counts in plain pixels, so the scale of the last drawing has to go first.
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, width, height);
    // Toys are drawn in a space of 170 by 150, with their origin in the middle and 83 percent of
    // the way down.
    context.setTransform(scale, 0, 0, scale, width * (0.5 + slide), 0.83 * height);
    painters[word]!(context, pulse, clock);
  }

  function drawLetter() {
    const { age, letter } = guide;
    const { button, glyph, ring } = letters[letter]!;
    button.classList.toggle('held', isHeldUp(guide));
    const calm = reducedMotion();
    const pose = calm ? undefined : letterPose(age, innerHeight, letter);
    const fallen = calm ? undefined : footfall(age, innerHeight);
    glyph.style.opacity = String(0.2 + 0.8 * eased(age / 420));
    glyph.style.transform = pose ? `translate(${pose.x}px, ${pose.y}px) rotate(${pose.turn}deg) scale(${pose.wide}, ${pose.tall})` : '';
    ring.style.opacity = fallen ? String(0.6 * (1 - fallen.part)) : '';
    // Without a footfall the ring keeps its last transform, but its inline opacity is gone by
    // then.
    if (fallen) ring.style.transform = `translateY(${fallen.y}px) scale(${0.5 + fallen.part})`;
  }

  return {
    open,
    mark,
    hop,
    /** The letters that are there already feel each step of the one that comes. */
    beat(letter: number, beat: number) {
      // The nearest letter feels it first: when the third one steps, the second hops after 35
      // milliseconds and the first after 70. The last beat lifts them higher.
      for (let index = 0; index < letter; index += 1) hop(index, 35 * (letter - index), beat === 3 ? 0.14 : 0.06);
    },
    cheer: () => letters.forEach((_, index) => hop(index, 90 * index)),
    draw() {
      const { phase, letter, age } = guide;
      // A window without width has nothing to show and would give the canvas no size.
      if (phase === 'choose' || !innerWidth) return;
      // The toy comes in with the first letter only; through the later ones and the whole word it
      // stands there fully.
      const arrival = phase === 'letter' && letter === 0 ? eased(age / 550) : 1;
      const depart = phase === 'travel' ? eased(age / 820) : 0;
      drawToy(arrival, depart);
      // The street moves the same way as the toy but less, from 4 percent on the right to 4 on the
      // left, which makes it seem further away.
      street.style.transform = reducedMotion() ? '' : `translateX(${4 * (1 - arrival - depart)}%)`;
      street.style.opacity = String(1 - 0.85 * depart - 0.65 * (1 - arrival));
      row.style.opacity = String(1 - depart);
      rangoli.style.opacity = String(arrival - depart);
      if (phase === 'letter') drawLetter();
    },
    hasFocus: () => area === document.activeElement || row.contains(document.activeElement),
    /** The street lies still behind the toys to choose from. */
    close() {
      document.body.classList.add('choosing');
      // draw() leaves the street shifted and nearly faded out; without this it would stay so
      // behind the toys.
      street.removeAttribute('style');
      status.textContent = 'Choose an object';
    },
  };
}
