/*
 * Wires the buttons around the house to what the caller hands in, and keeps the room list, the
 * credits panel and the sound button in step with their ARIA states. Whether a panel is open is
 * read from its element's hidden flag, while muting is remembered in a variable. The caller gets
 * back two functions, to close the list and to mark the current room.
 */
import { element } from '../../../lib/page/element';
import { isFramed, isInApp, tellHost } from '../../../lib/page/host';
import type { Touch } from '../../../lib/page/touch';
import { alongTour, floorPlan, rooms } from '../rooms';
import { clips } from '../sounds';
import { icons, roomIcons } from './icons';

const part = (id: string) => document.getElementById(id)!;

interface Parts {
  touch: Touch;
  currentRoom(): number;
  visit(room: number): void;
  unlock(): void;
  mute(muted: boolean): void;
}

/** Where each sound comes from, for whoever looks into the page. */
function giveCredits() {
  const credits = Object.entries(clips).map(([sound, duration]) => ({
    sound,
    author: 'Tembari',
    recording: `Our Home: ${sound}`,
    source: 'Made for this house',
    license: 'LicenseRef-Tembari',
    excerptStart: 0,
    duration,
  }));
  document.body.append(element('script', { type: 'application/json', id: 'sound-credits' }, JSON.stringify(credits)));
}

/** The buttons around the house. */
export function showControls({ touch, currentRoom, visit, unlock, mute }: Parts) {
  // The buttons follow the floor plan, not the room numbers, so name, wall and icon are looked up
  // by id.
  const roomButtons = floorPlan.map((id) => {
    const { name, wall } = rooms[id]!;
    const button = element('button', { 'aria-label': name, style: `background:${wall}` });
    button.innerHTML = roomIcons[id]!;
    touch.answer(button, { tap: () => go(id) });
    return button;
  });
  let muted = false;

  function showRights(shown: boolean) {
    part('soundRights').hidden = !shown;
    part('rights').setAttribute('aria-expanded', String(shown));
  }

  // Either way the credits panel is closed, so it never stands open when the list is shown again.
  function showRooms(shown: boolean) {
    part('rooms').hidden = part('rights').hidden = !shown;
    part('mapToggle').setAttribute('aria-expanded', String(shown));
    showRights(false);
  }

  function go(room: number) {
    // Browsers let a page sound only after a gesture, so the tap that leads to a room is used for
    // it.
    unlock();
    showRooms(false);
    visit(room);
  }

  function leave() {
    // A host is told to close the page; otherwise the browser goes back, and with no earlier page
    // the house shows room 1.
    if (isFramed() || isInApp()) tellHost('exit');
    else if (history.length > 1) history.back();
    else visit(1);
  }

  function switchSound() {
    muted = !muted;
    part('sound').innerHTML = muted ? icons.muted : icons.sound;
    part('sound').setAttribute('aria-pressed', String(muted));
    part('sound').setAttribute('aria-label', muted ? 'Turn sounds on' : 'Mute sounds');
    mute(muted);
  }

  const presses = {
    back: leave,
    sound: switchSound,
    previous: () => go(alongTour(currentRoom(), -1)),
    mapToggle() {
      unlock();
      // A hidden list is shown and a shown one hidden: the flag is passed on as the wish.
      showRooms(part('rooms').hidden);
    },
    next: () => go(alongTour(currentRoom(), 1)),
    rights: () => showRights(part('soundRights').hidden),
    closeRights: () => showRights(false),
  };
  // Each key must be the id of an element in the page, since part does not check for a missing
  // one.
  for (const [id, tap] of Object.entries(presses)) touch.answer(part(id), { tap });
  for (const id of ['back', 'sound', 'previous', 'mapToggle', 'next'] as const) part(id).innerHTML = icons[id];
  part('back').hidden = isInApp();
  part('rooms').append(...roomButtons);
  giveCredits();

  return {
    closeRooms: () => showRooms(false),
    // The index counts places in the floor plan, so it is turned into a room id before it is
    // compared.
    markRoom: () => roomButtons.forEach((button, index) => button.toggleAttribute('aria-current', floorPlan[index] === currentRoom())),
  };
}
