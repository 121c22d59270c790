/** The way to the village, to each of its animals, and back. */
import { drawing, element } from '../../../lib/page/element';
import { blankImage } from '../../../lib/page/images';
import type { Point, Touch } from '../../../lib/page/touch';
import { rigScale } from '../drawings/animals/drawAnimal';
import { isInVillage, VILLAGE, VILLAGE_ANIMALS, villageKinds, type VillageKind } from '../rules/village';
import { riverView } from './arrival';
import { engine } from './engine';
import { animals, camera, cells } from './jungle';
import { isHinglish } from './keeping';
import { showPlace } from './travel';

const icon = (inside: string) => `<svg viewBox="0 0 32 32" aria-hidden="true">${inside}</svg>`;
const barn = icon('<path fill="#c06f52" d="M3 15 16 4l13 11-3 2H6Z"/><path fill="#edc68c" d="M6 16h20v12H6Z"/><path fill="#7a634b" d="M12 28v-8h8v8Z"/>');
const back = icon('<path fill="none" stroke="#5a7a45" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" d="M13 7 5 15l8 8M6 15h12q9 0 9 9"/>');
const plains = icon('<path fill="#b9cc7c" d="M2 24q14-9 28 0v5H2Z"/><path fill="#c98a55" d="M9 14h12q4 0 4-5l3 3-2 5-2 2v6h-3v-5h-8v5h-3v-6Q8 18 9 14Z"/>');

/** Drawn as the child meets it: not every phone has a sign for a goose. */
function portrait(kind: VillageKind) {
  const [width, height] = [70, 48];
  const { image, surface } = blankImage(width, height, 2);
  // A seed of 0.3 would make nNewAnimal face it the other way, so the facing is set afterwards.
  const animal = Object.assign(engine.nNewAnimal(kind, 0, 0, 0.3, kind), { facing: 1 });
  // The larger the animal's own scale, the smaller the factor: a scale of 1.4 gives 0.3.
  const size = 0.42 / rigScale(animal);
  surface.translate(width / 2 - 2, height - 5);
  surface.scale(size, size);
  engine.nDrawAnimal(surface, animal, 0.5);
  image.setAttribute('aria-hidden', 'true');
  return image;
}

export function createVillage(root: HTMLElement, touch: Touch, clearFocus: () => void) {
  const say = (en: string, hinglish: string) => (isHinglish ? hinglish : en);
  // The view from before the visit, kept from entering until leaving. Without one, the way back
  // leads to riverView.
  let villageReturn: (Point & { zoom: number; bearing: number; pitch: number }) | undefined;
  const isHere = () => isInVillage(camera.x, camera.y);

  const button = (id: string, art: string, label: string, tap: () => void) => {
    const made = element('button', { id }, drawing(art), element('span', {}, label));
    touch.answer(made, { tap() {
      engine.nUnlock();
      tap();
    } });
    return made;
  };
  const picker = element('div', { id: 'village-picker', role: 'group', 'aria-label': say('Village & farm', 'Gaon ke jaanwar'), hidden: true });
  // Each tap turns the picker's present state round, so the hidden attribute is the only record of
  // whether it is open.
  const meet = button('village-meet', plains, say('Meet the animals', '12 jaanwar dekho'), () => showPicker(picker.hidden));
  const group = element(
    'div', { id: 'village-controls' },
    button('village-enter', barn, say('Village & farm', 'Gaon ke jaanwar'), () => engine.villageEnter()),
    button('village-return', back, say('Back to the wild', 'Jungle mein lauto'), villageLeave),
    meet, picker,
  );

  function showPicker(open: boolean) {
    picker.hidden = !open;
    meet.setAttribute('aria-expanded', String(open));
  }
  // The picker is already made hidden; this call gives the button its first aria-expanded.
  showPicker(false);
  for (const kind of villageKinds) {
    const { name, hinglish } = VILLAGE_ANIMALS[kind];
    const one = element('button', {}, portrait(kind), say(name, hinglish));
    touch.answer(one, { tap() {
      engine.nUnlock();
      showPicker(false);
      // The tapped button has just been hidden with the picker, so the focus goes to the one that
      // opened it.
      meet.focus({ preventScroll: true });
      engine.villageEnter(kind);
    } });
    picker.append(one);
  }
  // Listens on the whole picker, as key presses bubble up from the buttons in it.
  picker.addEventListener('keydown', ({ key }) => {
    if (key !== 'Escape') return;
    showPicker(false);
    meet.focus();
  });
  root.append(group);

  function villageEnter(kind?: VillageKind) {
    const { x, y, zoom, bearing, pitch } = camera;
    // Must be read before the camera is moved below, or the answer would be about the new place.
    const wasHere = isHere();
    // Only a view from outside is kept. Picking a second animal inside the village would otherwise
    // replace the way back with a view of the village.
    if (!wasHere) villageReturn = { x, y, zoom, bearing, pitch };
    clearFocus();
    // Also taken when the camera is here but the village's cell is not among the cells.
    if (!wasHere || !cells.has(VILLAGE.key)) {
      // showPlace writes only x, y and zoom, so the turn is set apart. It comes first because
      // nFitAnimals below measures with this bearing and pitch.
      Object.assign(camera, { bearing: 0, pitch: 0.73 });
      showPlace({ x: VILLAGE.x + 22, y: VILLAGE.y + 48, zoom: camera.width < 600 ? 0.66 : 0.6 });
    }
    // Without a kind, or when no such animal is found, the visit just ends at the general view.
    const animal = kind && animals.find((one) => one.kind === kind);
    if (animal) {
      engine.nTravel(engine.nFitAnimals([animal], 1.6));
      engine.nSound(`animal:${kind}`, { from: animal });
    }
    engine.nRemember();
    engine.villageSync();
  }

  function villageLeave() {
    clearFocus();
    // The turn is split off because showPlace does not carry it; the rest is just what showPlace
    // takes.
    const { bearing, pitch, ...place } = villageReturn ?? riverView();
    Object.assign(camera, { bearing, pitch });
    // Used up, so that leaving once more does not go back to an old view.
    villageReturn = undefined;
    showPlace(place);
    engine.nRemember();
    engine.villageSync();
  }

  // Compares where the camera is with the class on the controls, and changes the page only when
  // the two differ. It can therefore be called after any move. Going out also closes the picker.
  function villageSync() {
    const here = isHere();
    if (group.classList.contains('in-village') === here) return;
    group.classList.toggle('in-village', here);
    if (!here) showPicker(false);
  }

  return { villageEnter, villageLeave, villageSync };
}
