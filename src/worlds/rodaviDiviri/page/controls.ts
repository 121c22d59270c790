/*
 * Builds the sound, zoom and places buttons with the dialog of places, and appends them to the
 * page's `controls` element. Choosing a place closes the dialog, sends the camera off and calls
 * `changed`, so that frames run and carry the journey on. The sound button flips its own copy of
 * `muted` and reports the new value to the page and to the host.
 */
import { post } from '../../../lib/page/bridge';
import { drawing, element } from '../../../lib/page/element';
import { tellHost } from '../../../lib/page/host';
import { art } from '../drawings/art';
import { nearest, placeHeight, placeWidth, sheetHeight, sheetWidth, zoneAt } from '../sheet';
import { ZONES, type Zone } from '../zones';
import { closer } from './keys';
import type { SheetView } from './view';

interface Parts {
  view: SheetView;
  hindi: boolean;
  /**
   * The state at the start; later changes go out through `mute`.
   */
  muted: boolean;
  /** The sounds' sources, for whoever asks. */
  archive: string;
  clips: readonly string[];
  mute(muted: boolean): void;
  /** Everything pauses while the places are shown. */
  interrupt(): void;
  /**
   * Called after the camera was told to move or zoom, to get frames running.
   */
  changed(): void;
}

const hintLasts = 6500;

/** Sound, places and zoom for a place that shows them. The app hides them all: it has its own way back, and its own sound button. */
export function layControls({ view, hindi, muted, archive, clips, mute, interrupt, changed }: Parts) {
  const { camera } = view;
  const button = (label: string, text: string, press: () => void) => {
    const made = element('button', { 'aria-label': label }, text);
    made.addEventListener('click', press);
    return made;
  };
  const nameOf = (zone: Zone) => (hindi ? zone.hi : zone.name);

  const hint = element('p', {}, hindi ? 'Duniya ghumaao' : 'Drag to explore');
  // May run twice, by the timer and by a first gesture, without harm.
  const clearHint = () => void (hint.hidden = true);
  setTimeout(clearHint, hintLasts);

  const sound = button('', '', () => {
    // Flipped first, because the three steps after it read the new value.
    muted = !muted;
    mute(muted);
    showSound();
    post({ type: 'world-mute', muted });
  });
  function showSound() {
    // The label names what the next press does, while `aria-pressed` tells the present state: true
    // means muted.
    sound.setAttribute('aria-label', muted ? 'Turn sound on' : 'Mute sound');
    sound.setAttribute('aria-pressed', String(muted));
  }
  showSound();

  function visit({ col, row }: Zone) {
    places.close();
    const upright = window.innerWidth < window.innerHeight;
    // The sheet repeats, so this takes the copy of the place nearest to the camera, not one a
    // whole sheet away. An upright window aims at 328 from the place's left edge, a wide one at
    // 400.
    const x = nearest(col * placeWidth + (upright ? 328 : 400), camera.view.x, sheetWidth);
    camera.travelTo({ x, y: nearest(row * placeHeight + placeHeight / 2, camera.view.y, sheetHeight) }, performance.now());
    changed();
  }

  const title = element('h2', {}, hindi ? 'Jagahen' : 'Places');
  // Keeps the order of `ZONES`; marking the current place relies on equal indices.
  const zones = ZONES.map((zone) => {
    const choice = button(nameOf(zone), nameOf(zone), () => visit(zone));
    choice.prepend(drawing(`<svg viewBox="0 0 120 120" aria-hidden="true">${art(zone.icon)}</svg>`));
    return choice;
  });
  const credits = element(
    'section',
    { hidden: true },
    element('p', {}, 'Every sound of this world was made for it, by Tembari.'),
    element('a', { download: 'Rodavi-Diviri-audio-sources.zip', href: `data:application/zip;base64,${archive}` }, 'Original audio and licence'),
    element('dl', {}, ...clips.flatMap((clip) => [element('dt', {}, clip), element('dd', {}, 'Tembari · LicenseRef-Tembari')])),
  );
  const places = element('dialog', {}, title, button('Close map', '×', () => places.close()), ...zones, button('Sound credits', 'Sound credits', () => void (credits.hidden = false)), credits);

  const open = button('Open places map', '', () => {
    // Sounds, touches and the camera are stopped before the dialog covers the sheet.
    interrupt();
    clearHint();
    // Credits opened last time are folded away again.
    credits.hidden = true;
    const here = zoneAt(camera.view.x, camera.view.y);
    // Compared by identity, so `zoneAt` has to return an entry of `ZONES` itself.
    ZONES.forEach((zone, index) => zones[index]!.toggleAttribute('aria-current', zone === here));
    places.showModal();
  });

  document.getElementById('controls')!.append(
    element('h1', {}, 'Rodavi Diviri'),
    sound,
    open,
    hint,
    button('Zoom out', '−', () => (camera.zoomBy(1 / closer), changed())),
    button('Zoom in', '+', () => (camera.zoomBy(closer), changed())),
    places,
  );
  // Going back first closes an open dialog, and leaves the world only when there is none.
  window.TembariHostBack = () => (places.open ? places.close() : tellHost('exit'));

  return {
    clearHint,
    isOpen: () => places.open,
    // Called whenever the sheet is laid anew, so the text is written only when the name has
    // changed. The button starts empty and gets its first name this way.
    showPlace() {
      const name = nameOf(zoneAt(camera.view.x, camera.view.y));
      if (open.textContent !== name) open.textContent = name;
    },
  };
}
