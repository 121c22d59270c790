/** The play mat: draws what lies on it, and lets fingers lift, carry and drop it. */
import { element } from '../../../lib/page/element';
import { reducedMotion, replay } from '../../../lib/page/motion';
import { away, isWithin, type Load, type Point, type Touch } from '../../../lib/page/touch';
import type { Toy } from '../drawings/toys';
import type { Holder, Mat, Piece, Thing } from '../mats/mat';
import type { Answer, Move } from '../play';
import type { Sound } from '../sounds';
import type { Toy as ToyBox } from '../tasks';
import { driveOff, flyIn, glideHome, hopInTurn, middleOf, setDown, shakeHead, takeOff, tryInVain } from './flights';
import { scatterPetals } from './petals';
import type { Soundbox } from './soundbox';

/**
 * The table knows no rules. It hands each move to `act`, which must paint the mat before it
 * answers if anything has changed, and the answer decides how the piece comes back.
 */
interface Parts {
  touch: Touch;
  soundbox: Soundbox;
  /** Heard when a piece finds its place. */
  landing: Sound;
  toy: ToyBox;
  label: string;
  /** A touch on a piece only chooses it, since several places could take it. */
  choosesTray: boolean;
  chosen: () => void;
  knock: () => void;
  isOver: () => boolean;
  act: (move: Move) => Answer;
}

const svgNamespace = 'http://www.w3.org/2000/svg';
/** A piece may be let go this far outside its tray, in pixels. */
const trayMargin = 26;
/** The clock's hand follows a finger from here on. */
const turnsAfter = 7;

function drawn(markup: string, box: string) {
  // The namespace is needed: a plain `createElement('svg')` makes an unknown HTML element that
  // draws nothing.
  const svg = document.createElementNS(svgNamespace, 'svg');
  svg.setAttribute('viewBox', box);
  svg.setAttribute('aria-hidden', 'true');
  svg.innerHTML = markup;
  return svg;
}

/**
 * A toy's art has its origin in the middle, so the box begins at minus half its size: 40 by 30
 * gives “-20 -15 40 30”.
 */
const toySvg = ({ width, height, art }: Toy) => drawn(art, `${-width / 2} ${-height / 2} ${width} ${height}`);
/**
 * `--u` is the number of pixels in one mat unit. `fit` changes it alone, and everything drawn
 * follows without being painted again.
 */
const units = (value: number) => `calc(var(--u) * ${value.toFixed(1)})`;

/** Draws again only what has changed. */
function redraw(node: HTMLElement, layer: string, markup: string | undefined, draw: () => SVGSVGElement) {
  // Only a direct child counts, for a holder also contains things that have drawings of their own.
  const known = node.querySelector<SVGSVGElement>(`:scope > .${layer}`);
  if (known?.dataset.drawn === markup) return;
  const made = draw();
  made.classList.add(layer);
  made.dataset.drawn = markup;
  if (known) known.replaceWith(made);
  else node.append(made);
}

/**
 * A tap or a drop ends in `put` or `touchThing`, which call `act`; that calls `paint`, which
 * matches things by key and adds, moves or removes them. During a `put`, `origin` tells `paint`
 * where new things should fly in from.
 */
export function createTable({ touch, soundbox, landing, toy, label, choosesTray, chosen, knock, isOver, act }: Parts) {
  const track = element('div', { class: 'track' });
  const scene = element('div', { class: 'scene' });
  const rack = element('div', { class: 'rack' });
  const lay = element('div', { class: 'lay' }, track, scene, rack);
  const mat = element('section', { class: `mat ${toy}`, role: 'group', 'aria-label': label }, lay);
  // Both lists are filled once, in `open`, in the order of the mat's own lists, so that an index
  // means the same in each. Later mats may therefore not have more holders or pieces than the
  // first.
  const holders: HTMLElement[] = [];
  const pieces: HTMLElement[] = [];
  const things = new Map<string, HTMLElement>();
  let now: Mat = { holders: [], things: [], pieces: [] };
  let selected: number | undefined;
  /** Where the piece in play is, as its thing leaves it. */
  let origin: DOMRect | undefined;

  // A tray's number need not be its holder's index: a holder that takes nothing has no tray and
  // may stand between two others. A move without a tray means tray 0. If none matches, the result
  // is undefined.
  const holderOf = (tray = 0) => holders[now.holders.findIndex((holder) => holder.tray === tray)];
  // A thing that names no holder lies in the first.
  const lyingIn = (holder: number) => now.things.filter((thing) => (thing.holder ?? 0) === holder).map(({ key }) => things.get(key)!);

  function select(piece: number | undefined) {
    selected = piece;
    // What shows a state hears only the first of a row of brisk taps, and other pieces are played by the tap itself.
    if (choosesTray) pieces.forEach((node, index) => node.setAttribute('aria-pressed', String(index === piece)));
    mat.classList.toggle('choosing', piece !== undefined);
  }

  /** Shows why: what already lies there is counted once more. */
  function explain({ piece, tray }: Move) {
    // On a mat without holders the parts drawn on the piece itself are counted; otherwise it is
    // what lies in the tray, and an empty tray shakes instead.
    soundbox.play('no', 120);
    const node = pieces[piece];
    const parts = node && !now.holders.length ? [...node.querySelectorAll('.part')] : [];
    if (parts.length) return hopInTurn(parts, 200, 7);
    const holder = holderOf(tray);
    const lying = holder ? lyingIn(holders.indexOf(holder)) : [];
    if (lying.length) hopInTurn(lying, 330);
    else if (holder) shakeHead(holder);
  }

  /** One piece is put somewhere; `left` is how far it has been carried from its place. */
  function put(piece: number, tray: number | undefined, left?: Point) {
    const node = pieces[piece]!;
    // Measured before `act`, while the piece still hangs where the finger left it, because the
    // painting inside `act` needs this spot. Taking the shift away first would make new things fly
    // in from the rack.
    origin = node.querySelector('.toy')!.getBoundingClientRect();
    node.style.transform = '';
    const made = { piece, tray };
    const answer = act(made);
    // Cleared, so that a painting with no piece in play lets things appear where they stand.
    origin = undefined;
    select(undefined);
    // A right piece needs no way back: its thing flies in from where it was, and the piece simply
    // shows anew in the rack.
    if (answer === 'right') return isOver() || replay(node, 'renewed');
    const place = holderOf(tray);
    // A piece that was dropped glides home from there, one that was tapped goes to the tray and
    // returns, and without a tray it shakes where it is.
    if (left) glideHome(node, left);
    else if (place) {
      const [from, to] = [middleOf(node.getBoundingClientRect()), middleOf(place.getBoundingClientRect())];
      tryInVain(node, { x: to.x - from.x, y: to.y - from.y });
    } else shakeHead(node);
    if (answer === 'miss') explain(made);
  }

  function trayAt(at: Point, node: HTMLElement) {
    const middle = middleOf(node.getBoundingClientRect());
    // It is enough that the finger or the middle of the piece is near, since a piece taken by its
    // edge hangs beside the finger. Holders without a tray are passed over.
    const under = holders.filter((holder, index) => now.holders[index]!.tray !== undefined && [at, middle].some((point) => isWithin(point, holder.getBoundingClientRect(), trayMargin)));
    const far = (holder: HTMLElement) => away(at, middleOf(holder.getBoundingClientRect()));
    // Where the margins overlap, the tray whose middle is nearest to the finger wins. The filter
    // has made a new list, so sorting leaves the order of `holders` as it was.
    return under.sort((one, other) => far(one) - far(other))[0];
  }

  /** Hangs on a finger until `drop` decides where it goes. */
  function carrying(node: HTMLElement, drop: (at: Point, left: Point) => void): Load {
    let start: Point | undefined;
    let left = { x: 0, y: 0 };
    node.classList.add('lifted');
    // Called without a tray it matches no holder, and so takes every mark away.
    const markTray = (tray?: HTMLElement) => holders.forEach((holder) => holder.classList.toggle('ready', holder === tray));
    const letGo = () => {
      node.classList.remove('lifted');
      markTray();
    };
    return {
      move(to) {
        // Carrying is measured from the first move reported here, so the piece starts without a
        // jump: from (100, 200) to (130, 180) shifts it by (30, -20).
        start ??= to;
        left = { x: to.x - start.x, y: to.y - start.y };
        node.style.transform = `translate(${left.x}px,${left.y}px)`;
        markTray(trayAt(to, node));
      },
      // The shift is left on the piece for `drop` to clear, since `put` has to measure it where it
      // hangs.
      drop(at) {
        letGo();
        drop(at, left);
      },
      back() {
        letGo();
        node.style.transform = '';
        glideHome(node, left);
      },
    };
  }

  function carryPiece(piece: number): Load | undefined {
    if (isOver()) return;
    const node = pieces[piece]!;
    return carrying(node, (at, left) => {
      const tray = trayAt(at, node);
      // Outside all trays no move is made; the piece just glides home.
      if (tray) return put(piece, now.holders[holders.indexOf(tray)]!.tray, left);
      node.style.transform = '';
      glideHome(node, left);
    });
  }

  function touchPiece(piece: number) {
    if (isOver()) return;
    // With one possible place a tap plays the piece at once. Otherwise it waits as `selected`
    // until a tray is touched.
    if (!choosesTray) return put(piece, undefined);
    select(piece);
    chosen();
  }

  function touchTray(tray: number) {
    if (isOver()) return;
    // With nothing chosen yet, up to eight of the pieces still to be had hop, to show what can be
    // taken.
    if (selected !== undefined) put(selected, tray);
    else hopInTurn(pieces.filter((node) => !node.matches('.gone')).slice(0, 8));
  }

  /** The hand of the clock turns with the finger, and stays at the nearest hour. */
  function turning(): Load | undefined {
    const hand = things.get('hand');
    if (isOver() || !hand) return;
    const centre = middleOf(holders[0]!.getBoundingClientRect());
    // Degrees clockwise from the top, hence x before y and y turned over: right of the centre is
    // 90, straight below 180 and left of it -90.
    const angleTo = ({ x, y }: Point) => (Math.atan2(x - centre.x, centre.y - y) * 180) / Math.PI;
    let hour: number | undefined;
    // One hour is 30 degrees. Adding 11, taking the rest by 12 and adding 1 makes the top 12
    // instead of 0: 95 degrees round to 3, and -90 gives -3, then 8, then 9.
    const hourAt = (at: Point) => ((Math.round(angleTo(at) / 30) + 11) % 12) + 1;
    hand.classList.add('turned');
    return {
      move(to) {
        turn(hand, angleTo(to));
        // The first move only notes the hour, so a tick is heard just when the hand passes on to
        // another.
        if (hour !== undefined && hour !== hourAt(to)) soundbox.play('tick');
        hour = hourAt(to);
      },
      drop(at) {
        hand.classList.remove('turned');
        touchThing(hourAt(at));
      },
      back() {
        hand.classList.remove('turned');
        // A touch that is lost makes no move, and the hand returns to the angle of the mat last
        // painted.
        turn(hand, now.things.find(({ key }) => key === 'hand')!.turn!);
      },
    };
  }

  // `made` is a thing's `move` or an hour of the clock, and goes to `act` in the place of a piece.
  function touchThing(made: number) {
    if (isOver()) return;
    const answer = act({ piece: made });
    if (answer !== 'miss') return;
    soundbox.play('no', 260);
    // Whoever answers “miss” here must have a thing on the mat with the key `hour-` and this
    // number.
    hopInTurn([things.get(`hour-${made}`)!], 200);
  }

  /** Turns the short way round. */
  function turn(node: HTMLElement, degrees: number) {
    // The angle is kept without a limit, so that the hand never runs back across the top. From 330
    // to 0 the remainder is 210, and 330 + 210 - 180 = 360: a turn of 30 onward instead of 330
    // back.
    const shown = Number(node.dataset.turn ?? degrees);
    const next = shown + ((((degrees - shown + 180) % 360) + 360) % 360) - 180;
    node.dataset.turn = String(next);
    (node.firstElementChild as SVGElement).style.transform = `rotate(${next}deg)`;
  }

  function addHolder({ label: name, tray }: Holder) {
    // Only a holder that can take something is a button; the others are plain, and form a group if
    // they have a label.
    const node = element(tray === undefined ? 'div' : 'button', { class: 'holder', 'aria-label': name, role: tray === undefined && name ? 'group' : undefined });
    if (tray !== undefined) touch.answer(node, { tap: () => touchTray(tray) });
    holders.push(node);
    scene.append(node);
  }

  function addPiece(index: number) {
    const node = element('button', { class: 'piece' });
    // The listeners keep the index, not the piece, since a later mat may show another toy on the
    // same button.
    touch.answer(node, { tap: () => touchPiece(index), carry: () => carryPiece(index) });
    pieces.push(node);
    rack.append(node);
  }

  function carryThing(thing: Thing, node: HTMLElement): Load | undefined {
    if (isOver()) return;
    // On a clock, whatever is dragged turns the hand; nothing is carried away.
    if (things.has('hand')) return turning();
    const holder = holders[thing.holder ?? 0]!;
    return carrying(node, (at, left) => {
      // A thing let go outside its holder counts as a tap on it. Here there is no margin: inside
      // the edge it glides back.
      if (!isWithin(at, holder.getBoundingClientRect(), 0)) return touchThing(thing.move!);
      node.style.transform = '';
      glideHome(node, left);
    });
  }

  // Runs once for each new key. The listeners, the name and the holder come from this first thing,
  // so none of them may change in later mats under the same key.
  function addThing(thing: Thing) {
    const node = element(thing.move === undefined ? 'span' : 'button', { class: 'thing', 'aria-label': thing.name });
    if (thing.move !== undefined) touch.answer(node, { tap: () => touchThing(thing.move!), carry: () => carryThing(thing, node) });
    holders[thing.holder ?? 0]!.append(node);
    things.set(thing.key, node);
    return node;
  }

  function showPiece(node: HTMLElement, { toy, name, gone = false }: Piece) {
    node.setAttribute('aria-label', name);
    node.classList.toggle('gone', gone);
    // A used piece is disabled but keeps its button, so that the indices of the others hold.
    node.toggleAttribute('disabled', gone);
    // Handed to the stylesheet: the width in mat units, and the height as a share of it. A toy of
    // 40 by 30 gives 40.0 and 0.750.
    node.style.setProperty('--w', toy.width.toFixed(1));
    node.style.setProperty('--tall', (toy.height / toy.width).toFixed(3));
    redraw(node, 'toy', toy.art, () => toySvg(toy));
  }

  function showThing(node: HTMLElement, { toy, x, y, scale = 1, turn: degrees }: Thing) {
    redraw(node, 'toy', toy.art, () => toySvg(toy));
    // `x` and `y` are the middle of the thing. A toy 40 wide at scale 0.9 takes 36, and at x 60
    // its left edge is at 42.
    const [width, height] = [toy.width * scale, toy.height * scale];
    Object.assign(node.style, { left: units(x - width / 2), top: units(y - height / 2), width: units(width), height: units(height) });
    // Comes after the drawing, since `turn` rotates the node's first child, and a fresh drawing
    // has lost its angle.
    if (degrees !== undefined) turn(node, degrees);
  }

  function showHolder(node: HTMLElement, { width, height, back, front }: Holder) {
    Object.assign(node.style, { width: units(width), height: units(height) });
    // The box is in the same units as the holder's things, so one pair of numbers means the same
    // spot in both.
    const box = `0 0 ${width} ${height}`;
    redraw(node, 'under', back, () => drawn(back, box));
    if (front) redraw(node, 'front', front, () => drawn(front, box));
  }

  /** Puts everything where it belongs now; what is new comes from the piece in the child's hand. */
  function paint(next: Mat) {
    now = next;
    next.holders.forEach((holder, index) => showHolder(holders[index]!, holder));
    next.pieces.forEach((piece, index) => showPiece(pieces[index]!, piece));
    if (next.track) {
      const plates = next.track.map((text) => element('span', {}, text));
      // The old text is compared before it is replaced, and an empty track, as at the first
      // painting, marks nothing.
      if (track.textContent && track.textContent !== next.track.join('')) plates[0]!.classList.add('changed');
      track.replaceChildren(...plates);
    }

    const kept = new Set(next.things.map(({ key }) => key));
    for (const [key, node] of things) {
      if (kept.has(key)) continue;
      // The key is free at once, though the node stays until its fall has ended. The same key may
      // thus come back as a new node meanwhile.
      things.delete(key);
      takeOff(node);
      soundbox.play('soft', 60);
    }
    let arrivals = 0;
    for (const thing of next.things) {
      const known = things.get(thing.key);
      const node = known ?? addThing(thing);
      showThing(node, thing);
      // Things already known just take their new place, and without a piece in play new ones do
      // too.
      if (known || !origin) continue;
      // Can be measured only now that `showThing` has given it a size.
      const width = node.getBoundingClientRect().width;
      // It starts at the size of the piece, at most doubled: a piece 60 wide and a thing 40 wide
      // give 1.5. A thing that slides does so for 90% of its width, up to 46 pixels, and several
      // arrive 90 milliseconds apart.
      const landed = flyIn(node, { from: middleOf(origin), scale: Math.min(2, origin.width / width), slides: thing.slides ? Math.min(46, width * 0.9) : undefined, after: arrivals * 90 });
      // Delayed by the time `flyIn` gives back, so that it is heard at the landing; with reduced
      // motion that is 0.
      soundbox.play(landing, landed);
      arrivals += 1;
    }
  }

  /** The largest unit, in pixels, with which everything fits. */
  function largest() {
    // Halves the range nine times, which leaves 5.7 / 512, about 0.01 of a pixel. `small` is the
    // largest size known to fit, or 0.3 if none did.
    let [small, large] = [0.3, 6];
    const fits = () => lay.scrollHeight <= lay.clientHeight && lay.scrollWidth <= lay.clientWidth;
    for (let step = 0; step < 9; step += 1) {
      const size = (small + large) / 2;
      mat.style.setProperty('--u', `${size}px`);
      if (fits()) small = size;
      else large = size;
    }
    return small;
  }

  /** The pieces lie below their trays, or beside them where that leaves more room for both. */
  function fit() {
    mat.classList.add('fitting');
    mat.classList.remove('beside');
    const below = largest();
    mat.classList.add('beside');
    const beside = largest();
    // Lying beside must gain more than 8%, so that a slight difference doesn't move the pieces:
    // with 2 below, 2.1 beside stays below, while 2.2 changes over.
    const isBeside = beside > below * 1.08;
    mat.classList.toggle('beside', isBeside);
    // Needed even for the arrangement measured last, since `largest` leaves the size it tried
    // last, which may not have fitted.
    mat.style.setProperty('--u', `${isBeside ? beside : below}px`);
    mat.classList.remove('fitting');
  }

  mat.addEventListener('pointerdown', knock, { capture: true });
  // A click from the keyboard has a `detail` of 0 and no pointer before it. With a finger or mouse
  // the listener above has already knocked.
  mat.addEventListener('click', ({ detail }) => detail || knock(), { capture: true });

  return {
    element: mat,
    open(first: Mat) {
      now = first;
      mat.classList.toggle('stacked', !!first.stacked);
      mat.classList.toggle('abreast', !!first.abreast);
      // Holders come before the painting, because `addThing` hangs each thing on one of them.
      first.holders.forEach(addHolder);
      first.pieces.forEach((_, index) => addPiece(index));
      paint(first);
      track.hidden = !first.track;
      scene.hidden = !first.holders.length;
      rack.hidden = !first.pieces.length;
      if (things.has('hand')) {
        touch.follow(holders[0]!, (start) => {
          let load: Load | undefined;
          return {
            move(to) {
              // Up to 7 pixels it stays a tap, and the hand doesn't move. It turns only once the
              // touch has also been taken; until then `load` is missing, and lifting or losing the
              // finger does nothing.
              if (!load && away(start, to) > turnsAfter && start.take()) load = turning();
              load?.move(to);
            },
            lift: (at) => load?.drop(at),
            lose: () => load?.back(),
          };
        });
      }
      // It tells the first size, too, before anything is painted.
      new ResizeObserver(fit).observe(mat);
      setDown([...holders, ...pieces]);
    },
    paint,
    /** `piece` has solved it. */
    celebrate(piece: number) {
      const lying = [...things.values()];
      // Only a train has a thing with this key. Driving off and hopping both add to the transform,
      // so the two can run together.
      if (things.has('engine')) driveOff(lying, 620);
      mat.classList.add('solved');
      if (!reducedMotion()) scatterPetals(mat);
      // Where nothing is left, the nought itself is glad.
      if (holders.length) return hopInTurn(lying.length ? lying : [...track.children], 480, 14);
      // Without holders the piece that solved it is itself the answer, and is marked and hops.
      const answer = pieces[piece]!;
      answer.classList.add('answer');
      hopInTurn([answer], 480, 14);
    },
  };
}
