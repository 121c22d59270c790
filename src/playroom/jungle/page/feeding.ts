/** The basket: food that a child gives to whoever likes it. */
import { drawing, element } from '../../../lib/page/element';
import type { Piece } from '../../../lib/page/pathArt';
import type { Load, Point, Touch } from '../../../lib/page/touch';
import { foodPieces } from '../drawings/food';
import type { Posed } from '../rules/animal';
import type { PropEvent, WildProp } from '../rules/food';
import { N_DIET, N_FOOD, type Food } from '../rules/species';
import type { Effects } from './effects';
import { engine } from './engine';
import { animals, camera, placeOf, props, sites } from './jungle';

/**
 * A piece with a third number is drawn as a line of that width, one without it is filled.
 */
const svg = (pieces: readonly Piece[], box: string) =>
  drawing(`<svg viewBox="${box}" aria-hidden="true">${pieces.map(([colour, path, line]) => `<path d="${path}" ${line ? `fill="none" stroke="${colour}" stroke-width="${line}" stroke-linecap="round"` : `fill="${colour}"`}/>`).join('')}</svg>`);

const basket: readonly Piece[] = [
  ['#a8703f', 'M10 26Q30-14 50 26', 5], ['#8fb35c', 'M14 24Q8 10 22 12Q26 20 24 26Z'], ['#e9973f', 'M22 25a9 9 0 1 1 18 0Z'], ['#d0615a', 'M35 25a7 7 0 1 1 14 0Z'],
  ['#c98f53', 'M7 24H53L47 50Q46 54 42 54H18Q14 54 13 50Z'], ['#e2b67a', 'M5 22H55Q57 29 52 29H8Q3 29 5 22Z'], ['#a8703f', 'M12 37H48M14 45H46', 2.4],
];
const most = 24;

export function createFeeding(root: HTMLElement, touch: Touch, effects: Effects) {
  let count = 0;
  // nStepProp puts in what happened to the food; the end of each step empties it again.
  const events: PropEvent[] = [];
  const tray = element('div', { id: 'food-tray', hidden: true });
  const open = element('button', { id: 'food-basket', 'aria-label': 'Food basket', 'aria-expanded': 'false' }, svg(basket, '0 0 60 60'));

  // Takes a point of the window and puts the food on the land beneath it. It joins the shared
  // `props` at once, so the next step already handles it.
  function make(kind: Food, at: Point): WildProp {
    const { x, y } = engine.nMapWorld(camera, at.x, at.y);
    const prop = engine.nProp(kind, x, y, `food${(count += 1)}`);
    props.push(prop);
    // The 25th pushes out the one that has lain there longest.
    if (props.length > most) props.splice(0, 1);
    return prop;
  }

  // Somebody still hiding, or with its mouth full, doesn't count, even if it likes the food.
  const isHungry = (animal: Posed, kind: Food) => engine.nFound(animal) && N_DIET[animal.kind].some((food) => food === kind) && animal.eating <= 0;

  function carry(kind: Food): Load {
    let prop: WildProp | undefined;
    function move(at: Point) {
      // The food comes into being with the first move, so a touch that never moves leaves nothing
      // behind. Later moves push the same one along, and `held` marks it as being in the child's
      // hand until drop.
      prop ??= Object.assign(make(kind, at), { held: true });
      tray.classList.add('is-giving');
      Object.assign(prop, engine.nMapWorld(camera, at.x, at.y + 18), { z: 0 });
    }
    function away() {
      tray.classList.remove('is-giving');
      if (prop) props.splice(props.indexOf(prop), 1);
    }
    return {
      move,
      drop(at) {
        // Makes the food if there was no move before, which the lines below rely on, and puts it
        // where the finger let go.
        move(at);
        prop!.held = false;
        tray.classList.remove('is-giving');
        // Right into the mouth of somebody who likes it; whoever doesn't shakes its head.
        const near = animals.filter((animal) => engine.nFound(animal)).map((animal) => ({ animal, ...placeOf(animal) })).filter(({ x, y }) => Math.hypot(x - at.x, y - 20 - at.y) < 64);
        // The first hungry one in the order of `animals`, not the nearest: everybody within 64
        // pixels is close enough. If none is hungry, the first of those nearby declines.
        const eater = near.find(({ animal }) => isHungry(animal, kind))?.animal;
        if (eater) Object.assign(prop!, { x: engine.nMouth(eater).x, y: eater.y, targetId: eater.id, wet: false });
        else if (near[0]) near[0].animal.decline = 1.1;
      },
      back: away,
    };
  }

  /** Thrown to whoever is nearest and likes it. */
  function throwFood(kind: Food) {
    // Nearness is measured from a point a little below the middle of the window, and the food
    // flies there if nobody in sight wants it.
    const middle = { x: camera.width / 2, y: camera.height * 0.6 };
    const prop = make(kind, { x: camera.width / 2, y: camera.height - 90 });
    let [target, nearest] = [undefined as Posed | undefined, Infinity];
    for (const animal of animals) {
      const { x, y } = placeOf(animal);
      const far = Math.hypot(x - middle.x, y - middle.y);
      // Only those in sight are thrown to. `nearest` starts at Infinity, so the first who fits is
      // taken until somebody closer turns up.
      if (!isHungry(animal, kind) || x < 20 || x > camera.width - 20 || y < 40 || y > camera.height || far > nearest) continue;
      [target, nearest] = [animal, far];
    }
    const to = target ? { x: engine.nMouth(target).x, y: target.y + 6 } : engine.nMapWorld(camera, middle.x, middle.y);
    // Dividing by 0.78 gives the speed that covers the way in 0.78 seconds: 156 units become 200 a
    // second. Without a target the food has no targetId and is nobody's in particular.
    Object.assign(prop, { vx: (to.x - prop.x) / 0.78, vy: (to.y - prop.y) / 0.78, vz: 180, z: 4, targetId: target?.id });
  }

  // A food added to N_FOOD gets its button here by itself, as long as foodPieces can draw it.
  for (const kind of Object.keys(N_FOOD) as Food[]) {
    const button = element('button', { 'aria-label': N_FOOD[kind].name }, svg(foodPieces(kind), '-34 -50 70 58'));
    touch.answer(button, { tap: () => throwFood(kind), carry: () => carry(kind), everyTap: true });
    tray.append(button);
  }

  // The tray, the button's spoken state and the page's class change together here; setting one
  // elsewhere would leave the others behind.
  function show(next: boolean) {
    tray.hidden = !next;
    open.setAttribute('aria-expanded', String(next));
    root.classList.toggle('is-feeding', next);
  }
  touch.answer(open, { tap() {
    engine.nUnlock();
    show(tray.hidden);
  } });
  root.append(open, tray);

  return {
    nCloseFood: () => show(false),
    step(seconds: number, near: readonly Posed[]) {
      // Whoever sits in a tree doesn't come down for food; it has to be thrown up to it.
      for (const animal of near) if (!animal.treeId && props.length) engine.nApproachFood(animal, props, seconds);
      for (let index = props.length - 1; index >= 0; index--) {
        const prop = props[index]!;
        engine.nStepProp(prop, seconds, events);
        // What was thrown to somebody in a crown is caught there.
        const caught = prop.targetId && prop.z < 18 && !prop.eatenBy ? animals.find(({ id }) => id === prop.targetId) : undefined;
        // Has to happen before nOfferFood, which then finds the food at the animal's own place
        // instead of on the ground below.
        if (caught) Object.assign(prop, { x: caught.x, y: caught.y, wet: false, z: 0 });
        const eater = engine.nOfferFood(prop, near);
        if (eater) {
          engine.nSound('crunch', { from: eater });
          // Hunger brings anybody out.
          const site = !engine.nFound(eater) && sites.find((one) => one.animals.includes(eater));
          // Goes through the engine with its sound on, so the whole site counts as found, not only
          // the one who ate.
          if (site) engine.nReveal(site);
          effects.burst('heart', eater.x, eater.y, 3, 120);
        }
        if (prop.sunk >= 1) props.splice(index, 1);
      }
      // `splice(0)` hands over all events and empties the list in one go, so none is heard twice.
      // The kind of event is also the name of its sound.
      for (const { kind, x, y } of events.splice(0)) {
        engine.nSound(kind, { from: { x, y }, volume: 0.4 });
        if (kind === 'splash') effects.burst('drop', x, y, 8);
      }
    },
  };
}
