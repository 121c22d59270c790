/*
 * Turns the state of the house into SVG and finds the way back from a touched shape to its item or
 * station. The backdrop is drawn once, while stations and items keep their nodes and get new
 * markup when a text of the facts behind it differs from the last one. Painting goes from the
 * stations to the items, then to foreground and lighting, and ends by marking the rooms out of
 * sight. The carried item is shared state: it must be set by carry() before a paint, as it decides
 * layer, room mark and gliding.
 */
import type { View } from '../../../lib/page/camera';
import { arrange } from '../../../lib/page/layers';
import { reducedMotion } from '../../../lib/page/motion';
import type { Point } from '../../../lib/page/touch';
import { at } from '../../../pictures/shapes';
import { houseBackdrop } from '../drawings/backdrops';
import { wildAnimal } from '../drawings/backdrops/outside';
import { foreground } from '../drawings/foreground';
import { itemLooks } from '../drawings/itemLooks';
import { lighting } from '../drawings/lighting';
import { shownBy } from '../drawings/look';
import { groundShadow, itemMarks, selectionArc } from '../drawings/marks';
import { definitions } from '../drawings/patterns';
import { puffs } from '../drawings/puffs';
import { stationLooks } from '../drawings/stationLooks';
import { tableFront } from '../drawings/stations/diningRoom';
import { contentsOf, hitBox, isHidden, isOpen, isPartOf, itemNamed, scaleOf, type Home, type Item, type Puff } from '../home';
import { isAlive } from '../kinds';
import { people } from '../people';
import { originOf, roomAt, roomHeight, rooms, roomWidth } from '../rooms';
import type { Target } from '../rules/carrying';
import type { Touched } from '../rules/hand';
import { stationAt, stations, type StationKey } from '../stations';
import { wildlife, type WildAnimal } from '../wildlife';
import { stack } from './stacking';

const layer = (id: string) => document.getElementById(id)!;

function group(attributes: Record<string, string>) {
  // SVG shapes need the SVG namespace; a g made by plain createElement would not be drawn.
  const node = document.createElementNS('http://www.w3.org/2000/svg', 'g');
  for (const [name, value] of Object.entries(attributes)) node.setAttribute(name, value);
  return node;
}

/** Draws again only when what the drawing tells of has changed. */
function createCanvas(node: Element) {
  // Nothing has been drawn at first, so even an empty text of facts leads to a first drawing.
  let drawn: string | undefined;
  return (facts: string, draw: () => string) => {
    if (facts === drawn) return false;
    drawn = facts;
    // This replaces all children, so callers look up an inner node afresh each time and do not
    // keep it.
    node.innerHTML = draw();
    return true;
  };
}

/** How far a thing may reach out of its own room. */
const overhang = 80;

interface Shown {
  node: SVGGElement;
  show: ReturnType<typeof createCanvas>;
  /** Where it was painted last; nowhere while it is hidden. */
  place?: string;
}

function markup(home: Home, item: Item, isCarried: boolean) {
  // The transparent box takes touches in the gaps of the drawing, which a fill of none would let
  // through.
  const box = hitBox(item);
  const selected = home.selected === item && !isCarried;
  return (
    `<rect x="${box.left}" y="${box.top}" width="${box.width}" height="${box.height}" fill="transparent"/>` +
    (!item.in && item.pose !== 'sleep' ? groundShadow(isAlive(item) ? 28 : 22, selected) : '') +
    itemLooks[item.kind].draw(item, home) +
    itemMarks(item) +
    (selected ? selectionArc : '')
  );
}

function nameOf(item: Item) {
  if (item.kind === 'person') return `${people[item.family!]!.id}, ${item.pose}`;
  return (item.prep === 'whole' ? '' : `${item.prep} `) + (item.label ?? item.kind);
}

/** Shows the house as it is. Every station and every item has one node for good. */
export function createScene(home: Home) {
  layer('fills').innerHTML = definitions;
  layer('background').innerHTML = houseBackdrop() + wildlife.map((animal) => at(animal.x, animal.y, `<g>${wildAnimal(animal)}</g>`)).join('');
  // greet() finds an animal's node by its position in wildlife. These nodes must therefore come in
  // that order, and nothing in the house backdrop may match the selector.
  const wildNodes = [...layer('background').querySelectorAll(':scope > g > g')];
  const table = stationAt('dinetable');
  layer('tableLip').innerHTML = `<g transform="translate(${table.x} ${table.y})">${tableFront()}</g>`;

  const stationNodes = stations.map((station) => {
    const { key, room, x, y, width, height, label } = station;
    const node = group({ 'data-room': String(room), 'data-station': key, role: 'button', tabindex: '0', 'aria-label': label, transform: `translate(${x} ${y})` });
    layer('stations').append(node);
    const look = stationLooks[key];
    const tells = shownBy(look);
    // The contents go in as whole items, so a change to a held thing redraws its holder too, but
    // just for looks that say they hold something.
    const facts = () => JSON.stringify([tells.map((flag) => home.state[flag]), look.holds && contentsOf(home, key)]);
    // The drawing sits in a g of its own, last in the node. Animations move that g, since a
    // transform animated on the node itself would override the one that puts the station in its
    // place.
    const draw = () => `<rect width="${width}" height="${height}" fill="transparent"/><g>${look.draw(home, station)}</g>`;
    return { key, node, facts, draw, show: createCanvas(node) };
  });

  const itemNodes = new Map<Item, Shown>();
  const showForeground = createCanvas(layer('foreground'));
  const showLighting = createCanvas(layer('lighting'));
  let carried: Item | undefined;
  let seen = new Set<string>();

  function restUnseen() {
    for (const node of layer('house').querySelectorAll<SVGElement>('[data-room]')) node.classList.toggle('unseen', !seen.has(node.dataset.room!));
  }

  const nodeOf = (item: Item) => {
    const known = itemNodes.get(item);
    if (known) return known;
    // The new node is not in the document yet: paintItems hands it to arrange with the rest of its
    // layer.
    const node = group({ 'data-item': item.id, role: 'button', tabindex: '0' });
    const made: Shown = { node, show: createCanvas(node) };
    itemNodes.set(item, made);
    return made;
  };

  /** What is let go falls, flies or runs to its new place; what hangs on a finger is there at once. */
  function place(item: Item, glides: boolean) {
    const shown = nodeOf(item);
    const scale = scaleOf(item);
    // The same place is written twice: with px for the keyframes, which are CSS, and without units
    // for the SVG attribute below.
    const to = `translate(${item.x}px,${item.y}px) scale(${scale})`;
    if (to === shown.place) return;
    // Without an earlier place there is nowhere to glide from, so a thing that has just come into
    // sight appears at once.
    if (glides && shown.place && !reducedMotion()) {
      shown.node.animate([{ transform: shown.place }, { transform: to }], item.scamper ? { duration: 85 } : { duration: 190, easing: 'cubic-bezier(.5,0,.8,.6)' });
    }
    // The attribute takes the new place at once. The animation merely covers it while it runs, and
    // the thing stays right when it ends.
    shown.place = to;
    shown.node.setAttribute('transform', `translate(${item.x} ${item.y}) scale(${scale})`);
  }

  function paintStations() {
    for (const { key, node, facts, draw, show } of stationNodes) {
      show(facts(), draw);
      const open = isOpen(home, key);
      // Undefined stands for a station that does not open, which gets no aria-expanded at all.
      if (open === undefined || node.ariaExpanded === String(open)) continue;
      // On the first paint there is no earlier value, so the house does not flicker when it is
      // first shown.
      if (node.ariaExpanded && !reducedMotion()) node.lastElementChild!.animate([{ opacity: 0.8 }, { opacity: 1 }], 160);
      node.ariaExpanded = String(open);
    }
  }

  function describe(node: SVGGElement, item: Item) {
    node.setAttribute('aria-label', nameOf(item));
    node.setAttribute('aria-pressed', String(item === home.selected));
    if (item.kind === 'jar') node.setAttribute('aria-expanded', String(!!item.open));
  }

  function paintItems() {
    // A drawing may depend on whether something lies in the item, and the item's own fields do not
    // tell that. Its id in this set does.
    const holders = new Set(home.items.map((item) => item.in));
    for (const item of home.items) {
      const shown = nodeOf(item);
      const { node, show } = shown;
      const hidden = isHidden(home, item);
      node.classList.toggle('hidden', hidden);
      // What hangs on a finger is in sight wherever it comes from.
      if (carried && isPartOf(home, item, carried)) delete node.dataset.room;
      else node.dataset.room = String(roomAt(item.x, item.y));
      if (hidden) {
        // Forgetting the place keeps the thing from gliding across the house from where it was
        // hidden.
        shown.place = undefined;
        continue;
      }
      const facts = JSON.stringify([item, item === home.selected, item === carried, holders.has(item.id)]);
      // Name and pressed state rest on the same facts as the drawing, so they are renewed together
      // with it.
      if (show(facts, () => markup(home, item, item === carried))) describe(node, item);
      place(item, item !== carried);
    }
    // The keys that stack() answers are the ids of the layers in the page, so renaming one means
    // renaming both.
    for (const [id, items] of Object.entries(stack(home, carried))) arrange(layer(id), items.map((item) => nodeOf(item).node));
  }

  /** The item or the station that a part of the drawing belongs to. */
  function meant(part: Element | null): Touched {
    // The nearest marked ancestor counts. A shape outside all items and stations, or no shape at
    // all, gives two undefined fields.
    const { item, station } = part?.closest<SVGGElement>('[data-item],[data-station]')?.dataset ?? {};
    return { item: item ? itemNamed(home, item) : undefined, station: station as StationKey | undefined };
  }

  return {
    paint() {
      paintStations();
      paintItems();
      const front = foreground(home);
      // For foreground and lighting the finished markup is itself the fact compared, so equal text
      // leaves the nodes alone.
      const light = lighting(home);
      showForeground(front, () => front);
      showLighting(light, () => light);
      // This has to follow paintItems, which may have given items another room.
      restUnseen();
    },
    /** Draws the rooms that come into sight, and rests all others. */
    look({ x, y, span, extent }: View) {
      const inSight = rooms.filter(({ id }) => {
        const origin = originOf(id);
        // Distances run from middle to middle. With x at 1350 and a span of 900 the limit across
        // is (900 + 900) / 2 + 80 = 980: the next column, 900 away, is in sight, and the one after
        // it, 1800 away, is not.
        const [across, down] = [Math.abs(origin.x + roomWidth / 2 - x), Math.abs(origin.y + roomHeight / 2 - y)];
        return across < (roomWidth + span) / 2 + overhang && down < (roomHeight + extent) / 2 + overhang;
      });
      // Equal size and no newcomer mean the same set, which spares a walk through all nodes at
      // each small move of the camera.
      if (inSight.length === seen.size && inSight.every(({ id }) => seen.has(String(id)))) return;
      seen = new Set(inSight.map(({ id }) => String(id)));
      restUnseen();
    },
    /** What hangs on the finger lies above everything. */
    carry: (item: Item | undefined) => void (carried = item),
    /** Shows where a carried thing is now, with all that it holds. */
    follow(item: Item) {
      place(item, false);
      // Held things can hold others, so this goes down the whole chain. It calls itself through
      // this, so follow must be called on the scene and not taken out of it.
      for (const held of home.items) if (held.in === item.id) this.follow(held);
    },
    puff(x: number, y: number, kind: Puff = 'drops') {
      // The outer g keeps the place while the inner one rises and fades; the whole node removes
      // itself at the end.
      const node = group({ transform: `translate(${x} ${y})` });
      node.innerHTML = `<g>${puffs[kind]}</g>`;
      layer('effects').append(node);
      node.firstElementChild!.animate([{ opacity: 1 }, { opacity: 0, transform: 'translateY(-23px)' }], { duration: 650, easing: 'ease-out' }).onfinish = () => node.remove();
    },
    jolt(key: StationKey) {
      if (reducedMotion()) return;
      // An item's node carries its own place, which the animated transform would replace, so each
      // keyframe repeats it. The inner g of a station has none and needs no prefix.
      const hop = (node: Element, place = '') =>
        node.animate([{ transform: `${place} translateY(0)` }, { transform: `${place} translateY(-6px)`, easing: 'ease-in' }, { transform: `${place} translateY(0)` }], { duration: 240, easing: 'ease-out' });
      const hopOn = (container: string) => {
        for (const item of contentsOf(home, container)) {
          hop(nodeOf(item).node, nodeOf(item).place);
          hopOn(item.id);
        }
      };
      hop(stationNodes.find((station) => station.key === key)!.node.lastElementChild!);
      hopOn(key);
    },
    /** Pigeons flutter up, rabbits hop in their burrow. */
    greet(animal: WildAnimal) {
      if (reducedMotion()) return;
      const [high, duration, flaps] = animal.kind === 'pigeon' ? [62, 1100, 6] : [12, 620, 2];
      // Two keyframes make one flap. A rabbit's 2 flaps give 5 steps with heights 0, 1, 0, 1, 0,
      // so two hops. A pigeon's 6 give 13 steps along half a sine wave, highest at step 6 with 62
      // units.
      const steps = Array.from({ length: flaps * 2 + 1 }, (_, step) => {
        const up = animal.kind === 'pigeon' ? Math.sin((Math.PI * step) / (flaps * 2)) : step % 2;
        return { transform: `translateY(${-high * up}px) scaleY(${step % 2 ? 1.12 : 0.94})` };
      });
      // The first and last step would leave the animal squashed to 0.94, so plain rest takes their
      // place.
      wildNodes[wildlife.indexOf(animal)]!.animate([{ transform: 'none' }, ...steps.slice(1, -1), { transform: 'none' }], duration);
    },
    touchedAt({ x, y }: Point) {
      const touched = document.elementFromPoint(x, y);
      return { ...meant(touched), part: touched?.closest<SVGElement>('[data-part]')?.dataset.part as 'handle' | 'lid' | undefined };
    },
    /** Everything under a point of the window, the topmost first. */
    under: ({ x, y }: Point) => document.elementsFromPoint(x, y).flatMap((touched): Target[] => {
      // An item with several shapes under the point comes up several times, and shapes that belong
      // to nothing are left out.
      const { item, station } = meant(touched);
      return item ? [item] : station ? [stationAt(station)] : [];
    }),
    focused: () => meant(document.activeElement),
  };
}

export type Scene = ReturnType<typeof createScene>;
