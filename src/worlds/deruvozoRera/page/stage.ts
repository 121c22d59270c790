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

/** Flowers laid in a ring on the ground. Each letter has its share of them, and they open when it has come. */
function garland(letters: number) {
  const share = Math.ceil(26 / letters);
  return Array.from({ length: letters }, (_, letter) => {
    const flowers = Array.from({ length: share }, (_flower, index) => {
      const turn = (360 * (letter * share + index)) / (letters * share) - 90;
      return `<circle cx="44" r="${index % 2 ? 2.6 : 4}" transform="rotate(${turn})"/>`;
    });
    return `<g>${flowers.join('')}</g>`;
  }).join('');
}

/** Where the letters dance, and their toy with them. */
export function createStage(guide: Guide, answer: (letter: HTMLButtonElement, index: number) => void) {
  let frame = 0;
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
      button.className = ['letter', isIncoming ? 'incoming' : phase !== 'letter' || index < letter ? 'placed' : 'waiting', phase, index === hand.echo && 'echoing'].filter(Boolean).join(' ');
      button.disabled = !hasArrived(guide, index);
      rangoli.children[index]!.classList.toggle('open', phase !== 'letter' || index < letter);
      if (isIncoming) return;
      glyph.removeAttribute('style');
      ring.removeAttribute('style');
    });
    status.textContent = hand.echo === undefined ? (phase === 'letter' ? word[letter]! : word) : word[hand.echo]!;
  }

  /** A letter that stands there answers with a little jump. */
  function hop(index: number, wait = 0, height = 0.16) {
    if (reducedMotion()) return;
    letters[index]!.glyph.animate(
      [{}, { transform: 'scale(1.08, 0.88)', offset: 0.2 }, { transform: `translateY(${-height}em) scale(0.96, 1.05)`, offset: 0.55 }, { transform: 'scale(1.06, 0.92)', offset: 0.85 }, {}],
      { duration: 380, delay: wait, easing: 'ease-in-out' },
    );
  }

  function drawToy(arrival: number, depart: number) {
    const calm = reducedMotion();
    const { time, bump, hand } = guide;
    frame += 1;
    const isAtRest = arrival === 1 && !depart && !bump && time >= hand.until && Math.abs(hand.offset) < 0.001;
    // A tail that wags or steam that rises is just as smooth in half of the frames.
    if (isAtRest && frame % 2) return;
    const { clientWidth, clientHeight } = canvas;
    const [width, height] = [Math.round(clientWidth * density()), Math.round(clientHeight * density())];
    if (canvas.width !== width) canvas.width = width;
    if (canvas.height !== height) canvas.height = height;
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, width, height);
    const touched = Math.min(1, Math.max(0, (hand.until - time) / 1150));
    const pulse = calm ? (touched ? 0.6 : 0) : Math.max(Math.sin(Math.PI * bump), Math.sin(Math.PI * touched));
    const slide = calm ? 0 : (1 - arrival - depart) * 0.22 + hand.offset;
    const scale = Math.min(width / 170, height / 150);
    canvas.style.opacity = String((0.2 + 0.8 * arrival) * (1 - depart));
    context.setTransform(scale, 0, 0, scale, width * (0.5 + slide), 0.83 * height);
    painters[wordOf(guide)]!(context, pulse, calm ? 0 : time / 1000);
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
    if (fallen) ring.style.transform = `translateY(${fallen.y}px) scale(${0.5 + fallen.part})`;
  }

  return {
    open,
    mark,
    hop,
    /** The letters that are there already feel each step of the one that comes. */
    beat(letter: number, beat: number) {
      for (let index = 0; index < letter; index += 1) hop(index, 35 * (letter - index), beat === 3 ? 0.14 : 0.06);
    },
    cheer: () => letters.forEach((_, index) => hop(index, 90 * index, 0.3)),
    draw() {
      const { phase, letter, age } = guide;
      if (phase === 'choose' || !innerWidth) return;
      const arrival = phase === 'letter' && letter === 0 ? eased(age / 550) : 1;
      const depart = phase === 'travel' ? eased(age / 820) : 0;
      drawToy(arrival, depart);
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
      street.removeAttribute('style');
      status.textContent = 'Choose an object';
    },
  };
}
