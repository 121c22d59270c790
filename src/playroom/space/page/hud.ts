/** The controls over the picture: where one is, where one can go, and whom one has met. */
import { byId, drawing, element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import type { App, BeltView, PlanetView, Scene, SystemView } from '../app';
import { creaturePortrait } from '../creatures/portrait';
import { icon, type IconName } from '../drawings/icons';
import { CREATURES, type CreatureId } from '../land/creatures';
import { PLANET, PLANETS, type Place, type Planet } from '../land/planets';
import { shade } from '../rules/colours';

/**
 * What the app shows now, told apart by `mode`. The planet and belt levels carry their planet
 * beside the view, whereas a scene tells its place through `env`.
 */
export type Level =
  | { mode: 'system'; view: SystemView }
  | { mode: 'planet'; view: PlanetView; planet: Planet }
  | { mode: 'belt'; view: BeltView; planet: Planet }
  | { mode: 'scene'; view: Scene };

interface Parts {
  touch: Touch;
  app: App;
  level(): Level;
  /** Any press may open the sound. */
  wakeSound(): void;
}


const unfound = '#3d4a63';

export function createHud({ touch, app, level, wakeSound }: Parts) {
  const [bar, tools, title, field, hint, pill] = ['bar', 'tools', 't-title', 'cv', 'gesture-hint', 'place-name'].map((id) => byId(id)) as [
    HTMLElement, HTMLElement, HTMLElement, HTMLElement, HTMLElement, HTMLElement,
  ];
  let pillEnds: ReturnType<typeof setTimeout> | undefined;
  // Goes from false to true once and stays so, which keeps the hint away for the rest of the
  // visit.
  let interacted = false;

  // The common way to make a control here. Sound is woken before `press` runs, so that a press
  // which plays something can already be heard. The label serves both as the spoken name and as
  // the title.
  function button(className: string, label: string, inside: Node, press: () => void) {
    const made = element('button', { class: className, 'aria-label': label, title: label }, inside);
    touch.answer(made, {
      tap() {
        wakeSound();
        press();
      },
    });
    return made;
  }
  const picture = (name: IconName) => drawing(icon(name));

  function planetChip(planet: Planet, view: SystemView) {
    const dot = element('span', { class: 'dot' }, planet.type === 'belt' && picture('belt'));
    dot.style.background = `radial-gradient(circle at 35% 30%, ${shade(planet.color, 0.35)}, ${planet.color} 55%, ${shade(planet.color, -0.3)})`;
    return button('chip', `Fly to ${planet.name}`, dot, () => view.flyTo(planet));
  }

  const placeChip = (place: Place, view: PlanetView | BeltView) => button('chip', `Land at ${place.name}`, picture(place.icon), () => view.land(place));

  // Draws a slot from what the store says at this moment. It runs when the slot is made and again
  // when a sticker arrives, and it keeps a creature's name secret until it has been found.
  function showFriend(slot: HTMLElement, id: CreatureId) {
    const found = app.store.has(id);
    const label = found ? CREATURES[id].name : 'Find a hidden friend';
    slot.replaceChildren(creaturePortrait(CREATURES[id], 46, found, unfound));
    slot.classList.toggle('got', found);
    slot.setAttribute('aria-label', label);
    slot.title = label;
  }

  function slotOf(id: CreatureId, scene: Scene) {
    // The empty label is filled in by `showFriend` just below. `data-friend` must hold the bare
    // id, because `stickerFly` looks the slot up by it.
    const slot = button('slot', '', element('span'), () => scene.findFriend(id));
    slot.dataset['friend'] = id;
    showFriend(slot, id);
    return slot;
  }

  function nextChip({ env }: Scene) {
    const next = placeAfter(env);
    // `celebrateUI` finds this chip by its `next` class, so the two have to change together.
    const chip = button('chip next', `Go to ${next.name}`, picture(next.icon), () => {
      app.sound.tap();
      app.nextPlace();
    });
    chip.append('›');
    return chip;
  }

  function motionButton(view: SystemView): HTMLElement {
    // Picture and label tell what a press will do, not what the planets are doing now. `fill` then
    // makes the button anew with the opposite pair.
    const [name, label] = view.paused ? (['play', 'Start the planets moving'] as const) : (['pause', 'Stop the planets moving'] as const);
    return button('', label, picture(name), () => {
      view.paused = !view.paused;
      app.sound.tap();
      fill();
    });
  }

  /** Shows what belongs to the level. */
  function fill() {
    // The level is read afresh here, so whoever changes it has to assign the new one before
    // calling `fill`. All chips are replaced, and anything added to the old ones, such as a glow,
    // goes with them.
    const now = level();
    const [name, told, chips, side] = contentOf(now);
    title.textContent = name;
    field.setAttribute('aria-label', told);
    bar.replaceChildren(...chips);
    // A bar scrolled far along for one level would otherwise hide the first chips of the next.
    bar.scrollLeft = 0;
    tools.replaceChildren(...side);
    tools.hidden = !side.length;
    byId('b-back').hidden = now.mode === 'system';
    showHint();
  }

  function contentOf(now: Level): [title: string, told: string, bar: HTMLElement[], tools: HTMLElement[]] {
    switch (now.mode) {
      case 'system':
        return ['Solar System', 'The Solar System. Choose a planet.', PLANETS.map((planet) => planetChip(planet, now.view)), [motionButton(now.view)]];
      case 'scene': {
        const { env, species } = now.view;
        const told = `${env.name} on ${PLANET[env.planet]!.name}. Tap creatures to say hello.`;
        return [env.name, told, [...species.map((id) => slotOf(id, now.view)), nextChip(now.view)], []];
      }
      // Planet and belt share this case, as both carry a planet whose places can be landed on.
      default:
        return [now.planet.name, `${now.planet.name}. Choose a place to land.`, now.planet.envs.map((place) => placeChip(place, now.view)), []];
    }
  }

  const showHint = () => void (hint.style.opacity = !interacted && level().mode === 'system' ? '1' : '0');

  return {
    fill,
    /** The child has found out how to look around. */
    interact() {
      interacted = true;
      showHint();
    },
    showName(text: string) {
      pill.textContent = text;
      pill.style.opacity = '1';
      // Without this, the timer of an earlier name would hide a new one before its 1.7 seconds are
      // over.
      clearTimeout(pillEnds);
      pillEnds = setTimeout(() => (pill.style.opacity = '0'), 1700);
    },
    // Sends a portrait from a point of the window to the creature's slot, and only then shows the
    // slot as found. Without such a slot, or with a bar that takes up no room, nothing flies.
    stickerFly(id: CreatureId, x: number, y: number) {
      const slot = bar.querySelector<HTMLElement>(`[data-friend="${id}"]`);
      // The app may hide the whole bar.
      const box = slot?.getBoundingClientRect();
      if (!slot || !box?.width) return;
      const flyer = element('div', { class: 'flyer' }, creaturePortrait(CREATURES[id], 64, true));
      // Half of the portrait's 64 pixels, so that its middle lies on the given point.
      flyer.style.left = `${x - 32}px`;
      flyer.style.top = `${y - 32}px`;
      document.body.append(flyer);
      // It sets out from where it is, once the page has seen it there.
      flyer.getBoundingClientRect();
      // The way from the starting point to the middle of the slot: for a slot at 100, 46 wide, and
      // a start at 300, it is 100 + 23 - 300 = -177 pixels across.
      flyer.style.transform = `translate(${box.x + box.width / 2 - x}px, ${box.y + box.height / 2 - y}px) scale(0.7)`;
      flyer.style.opacity = '0.9';
      setTimeout(() => {
        flyer.remove();
        showFriend(slot, id);
        slot.classList.add('pop');
        // Taken off again so that the same slot can pop another time.
        setTimeout(() => slot.classList.remove('pop'), 700);
      }, 900);
    },
    celebrateUI: () => bar.querySelector('.chip.next')?.classList.add('glow'),
  };
}

/**
 * The next place on the same planet, starting over after the last: of three places, index 2 leads
 * to 3 % 3 = 0. A planet with one place leads back to it, and an id that is not found gives the
 * first.
 */
export function placeAfter({ planet, id }: Place) {
  const { envs } = PLANET[planet]!;
  return envs[(envs.findIndex((place) => place.id === id) + 1) % envs.length]!;
}
