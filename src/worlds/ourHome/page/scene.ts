import { arrange } from '../../../lib/page/layers';
import type { Point } from '../../../lib/page/touch';
import { houseBackdrop } from '../drawings/backdrops';
import { foreground } from '../drawings/foreground';
import { itemLooks } from '../drawings/itemLooks';
import { lighting } from '../drawings/lighting';
import { groundShadow, itemMarks, selectionArc } from '../drawings/marks';
import { definitions } from '../drawings/patterns';
import { puffs } from '../drawings/puffs';
import { stationLooks } from '../drawings/stationLooks';
import { tableFront } from '../drawings/stations/diningRoom';
import { hitBox, isHidden, isOpen, itemNamed, scaleOf, type Home, type Item, type Puff } from '../home';
import { isAlive } from '../kinds';
import { people } from '../people';
import type { Target } from '../rules/carrying';
import type { Touched } from '../rules/hand';
import { stationAt, stations, type StationKey } from '../stations';

const layer = (id: string) => document.getElementById(id)!;

function group(attributes: Record<string, string>) {
  const node = document.createElementNS('http://www.w3.org/2000/svg', 'g');
  for (const [name, value] of Object.entries(attributes)) node.setAttribute(name, value);
  return node;
}

/** Writes only what has changed: the browser would parse and paint it anew. */
function rewriter(node: Element) {
  let written = '';
  return (markup: string) => {
    if (markup === written) return false;
    node.innerHTML = written = markup;
    return true;
  };
}

const inDish = ['plate', 'breakfastBowl', 'spoon', 'ladle', 'colander'];
const inVessel = ['pan', 'pot', 'jar'];

/** What lies in front of what; the lower number is drawn first. */
function priority(home: Home, item: Item) {
  if (isAlive(item)) return item.seated ? 20 : 2000 + item.y;
  const holder = item.in && itemNamed(home, item.in);
  if (!holder) return 1000;
  return inDish.includes(holder.kind) ? 1600 : inVessel.includes(holder.kind) ? 1500 : 1000;
}

const onTable = (home: Home, item: Item) => item.in === 'dinetable' || (!!item.in && itemNamed(home, item.in)?.in === 'dinetable');

function markup(home: Home, item: Item, isCarried: boolean) {
  const box = hitBox(item);
  const selected = home.selected === item;
  return (
    `<rect x="${box.left}" y="${box.top}" width="${box.width}" height="${box.height}" fill="transparent"/>` +
    (!item.in && item.pose !== 'sleep' ? groundShadow(isAlive(item) ? 28 : 22, selected) : '') +
    itemLooks[item.kind].draw(item, home) +
    itemMarks(item) +
    (selected && !isCarried ? selectionArc : '')
  );
}

function nameOf(item: Item) {
  if (item.kind === 'person') return `${people[item.family!]!.id}, ${item.pose}`;
  return (item.prep === 'whole' ? '' : `${item.prep} `) + (item.label ?? item.kind);
}

/** Shows the house as it is. Every station and every item has one node for good. */
export function createScene(home: Home) {
  layer('fills').innerHTML = definitions;
  layer('background').innerHTML = houseBackdrop();
  const table = stationAt('dinetable');
  layer('tableLip').innerHTML = `<g transform="translate(${table.x} ${table.y})">${tableFront()}</g>`;

  const stationNodes = stations.map((station) => {
    const { key, x, y, width, height, label } = station;
    const node = group({ 'data-station': key, role: 'button', tabindex: '0', 'aria-label': label, transform: `translate(${x} ${y})` });
    const touched = `<rect width="${width}" height="${height}" fill="transparent"/>`;
    layer('stations').append(node);
    return { key, node, draw: () => `${touched}<g>${stationLooks[key].draw(home, station)}</g>`, write: rewriter(node) };
  });

  const itemNodes = new Map<Item, { node: SVGGElement; write: (markup: string) => boolean }>();
  const writeForeground = rewriter(layer('foreground'));
  const writeLighting = rewriter(layer('lighting'));
  let carried: Item | undefined;

  const nodeOf = (item: Item) => {
    const known = itemNodes.get(item);
    if (known) return known;
    const node = group({ 'data-item': item.id, role: 'button', tabindex: '0' });
    const made = { node, write: rewriter(node) };
    itemNodes.set(item, made);
    return made;
  };

  const place = (item: Item) => {
    const scale = scaleOf(item);
    nodeOf(item).node.setAttribute('transform', `translate(${item.x} ${item.y})${scale === 1 ? '' : ` scale(${scale})`}`);
  };

  function paintStations() {
    for (const { key, node, draw, write } of stationNodes) {
      write(draw());
      const open = isOpen(home, key);
      if (open !== undefined) node.setAttribute('aria-expanded', String(open));
    }
  }

  function paintItems() {
    const layers = { objects: [] as Item[], settings: [] as Item[], frontItems: [] as Item[] };
    for (const item of home.items) {
      const { node, write } = nodeOf(item);
      const hidden = isHidden(home, item);
      node.toggleAttribute('hidden', hidden);
      node.classList.toggle('away', hidden);
      layers[item === carried ? 'frontItems' : onTable(home, item) ? 'settings' : 'objects'].push(item);
      if (hidden) continue;
      write(markup(home, item, item === carried));
      place(item);
      node.setAttribute('aria-label', nameOf(item));
      node.setAttribute('aria-pressed', String(item === home.selected));
      if (item.kind === 'jar') node.setAttribute('aria-expanded', String(!!item.open));
    }
    for (const [id, items] of Object.entries(layers)) {
      const order = new Map(items.map((item) => [item, priority(home, item)]));
      arrange(layer(id), [...items].sort((one, other) => order.get(one)! - order.get(other)!).map((item) => nodeOf(item).node));
    }
  }

  /** The item or the station that a part of the drawing belongs to. */
  function meant(part: Element | null): Touched {
    const { item, station } = part?.closest<SVGGElement>('[data-item],[data-station]')?.dataset ?? {};
    return { item: item ? itemNamed(home, item) : undefined, station: station as StationKey | undefined };
  }

  return {
    paint() {
      paintStations();
      paintItems();
      writeForeground(foreground(home));
      writeLighting(lighting(home));
    },
    /** What hangs on the finger lies above everything. */
    carry: (item: Item | undefined) => void (carried = item),
    /** Shows where a carried thing is now, with all that it holds. */
    follow(item: Item) {
      place(item);
      for (const held of home.items) if (held.in === item.id) this.follow(held);
    },
    puff(x: number, y: number, kind: Puff = 'drops') {
      const node = group({ transform: `translate(${x} ${y})` });
      node.innerHTML = `<g>${puffs[kind]}</g>`;
      layer('effects').append(node);
      node.firstElementChild!.animate([{ opacity: 1 }, { opacity: 0, transform: 'translateY(-23px)' }], { duration: 650, easing: 'ease-out' }).onfinish = () => node.remove();
    },
    touchedAt({ x, y }: Point) {
      const touched = document.elementFromPoint(x, y);
      return { ...meant(touched), part: touched?.closest<SVGElement>('[data-part]')?.dataset.part as 'handle' | 'lid' | undefined };
    },
    /** Everything under a point of the window, the topmost first. */
    under: ({ x, y }: Point) => document.elementsFromPoint(x, y).flatMap((touched): Target[] => {
      const { item, station } = meant(touched);
      return item ? [item] : station ? [stationAt(station)] : [];
    }),
    focused: () => meant(document.activeElement),
  };
}

export type Scene = ReturnType<typeof createScene>;
