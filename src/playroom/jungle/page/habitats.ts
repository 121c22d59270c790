/** For a page by itself: from country to country by buttons, and the whole land from above. The app has its own ways. */
import { element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import { cellAt, N_SIZE } from '../rules/land';
import { N_SPECIES } from '../rules/species';
import { engine, type Country } from './engine';
import { camera, cells } from './jungle';
import { state } from './keeping';
import { ground, isTravelling } from './travel';

/**
 * The greatest zoom that nHabitatPoint asks for when it shows a country's group.
 */
const closest: Readonly<Record<Country, number>> = { canopy: 1.6, river: 1.6, grassland: 0.8, forest: 1.25 };

/** Whom a country shows first, with its neighbours as large as the window allows. */
export function nHabitatPoint(kind: Country) {
  // The cell under the camera, or else the first one open. With none open there is nothing to
  // show, and the caller has to cope with undefined.
  const cell = cells.get(cellAt(camera.x, camera.y).join()) ?? [...cells.values()][0];
  if (!cell) return undefined;
  const { animals, trees } = cell;
  const adult = (wanted: string) => animals.find((animal) => animal.kind === wanted && !animal.baby);
  const primary =
    kind === 'canopy' ? animals.find((animal) => animal.kind === 'toucan' && animal.treeId === trees[1]?.id)
    : kind === 'river' ? adult('dolphin')
    : kind === 'grassland' ? adult('lion')
    : (adult('jaguar') ?? animals.find((animal) => N_SPECIES[animal.kind].habitat === 'forest'));
  if (!primary) return undefined;
  const group = animals.filter((animal) => {
    if (kind === 'canopy') return animal.treeId === primary.treeId;
    if (kind === 'river') return animal.kind === 'dolphin' || animal.kind === 'otter';
    if (kind === 'grassland') return animal === primary || (animal.kind === 'deer' && !animal.baby);
    return animal.kind === primary.kind && Math.hypot(animal.x - primary.x, animal.y - primary.y) < 250;
  });
  // Only the grassland's group is shortened, to three in a window narrower than 650 and five in a
  // wider one.
  const shown = kind === 'grassland' ? group.slice(0, camera.width < 650 ? 3 : 5) : group;
  const all = engine.nFitAnimals(shown, closest[kind]);
  // If the whole group would look too small, only the first animal is shown: a river group that
  // fits at 0.6 gives way to the dolphin alone, at 1.3 or less. The grassland is left out because
  // its own limit of 0.8 is already below 0.85.
  const view = all.zoom < 0.85 && kind !== 'grassland' ? engine.nFitAnimals([primary], kind === 'river' ? 1.3 : 1.6) : all;
  return { camera: view, id: primary.id, kind };
}

export function createHabitats(root: HTMLElement, touch: Touch, clearFocus: () => void) {
  /** Where the child was before it rose above the land. */
  const history: { x: number; y: number; zoom: number }[] = [];
  function nRememberView() {
    const { x, y, zoom } = camera;
    // Replaces whatever was there, so one view at most is remembered.
    history.splice(0, history.length, { x, y, zoom });
  }
  /** Whoever comes nearer by hand has left the overview, too. */
  function nUpdateNavigation() {
    // The journey up begins closer than this limit, so without the question about travelling the
    // overview would be called off as soon as it started.
    if (state.mode === 'overview' && !isTravelling() && camera.zoom > 1.25 * engine.nClosestZoom(camera)) state.mode = 'detail';
    root.querySelector('.n-overview')?.setAttribute('aria-pressed', String(state.mode === 'overview'));
  }

  function nShowOverview() {
    // Before anything moves, as the way back leads to the view that is kept here.
    engine.nRememberView();
    clearFocus();
    state.mode = 'overview';
    const [column, row] = cellAt(camera.x, camera.y);
    // The place is counted from the corner of the cell the camera is in, so the overview shows the
    // land around the child and not always the first cell.
    engine.nTravel({ x: column * N_SIZE.width + 1450, y: row * N_SIZE.height + 2200, zoom: engine.nMapOverviewZoom(camera) });
    engine.nUpdateNavigation();
  }
  function leaveOverview() {
    clearFocus();
    state.mode = 'detail';
    // A child who opened the world up here, or already looked from above, comes down where it is.
    const nearest = 1.45 * engine.nClosestZoom(camera);
    // Taking the view out empties the history. Without one, the camera's own place serves.
    const { x, y, zoom } = history.pop() ?? camera;
    // A remembered zoom may itself be that of the overview. The lower limit of 1.45 times the
    // closest zoom lies above the 1.25 in nUpdateNavigation, so the child visibly comes down.
    engine.nTravel({ x, y, zoom: Math.max(zoom, nearest) });
    engine.nUpdateNavigation();
  }
  function nVisitHabitat(kind: Country | 'village') {
    if (kind === 'village') return engine.villageEnter();
    // If the country has nobody to show, the view, the focus and the mode all stay as they are.
    const found = engine.nHabitatPoint(kind);
    if (!found) return;
    clearFocus();
    state.mode = 'detail';
    engine.nTravel(found.camera);
    engine.nUpdateNavigation();
  }

  // Builds one bar of buttons and hangs it into the page; each is a text, a spoken name and what a
  // tap does.
  const row = (className: string, label: string, buttons: readonly (readonly [text: string, label: string, act: () => void])[]) =>
    root.append(
      element('nav', { class: className, 'aria-label': label }, ...buttons.map(([text, name, tap]) => {
        const button = element('button', { 'aria-label': name }, text);
        touch.answer(button, { tap });
        return button;
      })),
    );
  row('n-habitats', 'Places', [
    ['🌳', 'Canopy', () => engine.nVisitHabitat('canopy')],
    ['🐾', 'Forest', () => engine.nVisitHabitat('forest')],
    ['🌊', 'River', () => engine.nVisitHabitat('river')],
    ['🦁', 'Grassland', () => engine.nVisitHabitat('grassland')],
    ['🏡', 'Village & farm', () => engine.nVisitHabitat('village')],
  ]);
  // The two steps undo each other: 1.4 times closer, then the same farther. The last button goes
  // up or comes down, depending on the mode at the moment of the tap.
  row('n-zoom', 'Look closer', [['+', 'Closer', () => ground.zoomBy(1.4)], ['−', 'Farther', () => ground.zoomBy(1 / 1.4)], ['🗺', 'See the whole land', () => (state.mode === 'overview' ? leaveOverview() : engine.nShowOverview())]]);
  // Marks the map button, by which nUpdateNavigation finds it to show whether it is pressed. It
  // has to remain the last in its row.
  root.querySelector('.n-zoom button:last-child')!.classList.add('n-overview');
  return { nShowOverview, nRememberView, nUpdateNavigation, nVisitHabitat, nHabitatPoint };
}
