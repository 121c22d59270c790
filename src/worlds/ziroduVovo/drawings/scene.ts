import { paintCloudShadows } from '../../../lib/page/cloudShadows';
import type { MapView } from '../../../lib/page/mapView';
import type { Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { isFirst, type HarborDistrict } from '../land/district';
import { rand } from '../land/hash';
import { HEIGHT, northShore, WIDTH } from '../land/lines';
import { hangs, hookAt } from '../rules/crane';
import { dinghyAt, ferryAt, gullAt, tramAt } from '../rules/ferry';
import { anim, state, type Harbor } from '../rules/harbor';
import { bob, displayPosition, itemsNear, type HarborItem } from '../rules/items';
import { applePlace } from '../rules/market';
import { rideAt, signalOf, streetAt, walkerAt, type Touchable } from '../rules/touchables';
import { harborDiscoveries } from '../rules/toys';
import { busStands, isWalking } from '../rules/updateStreet';
import { drawEffects } from './effects';
import { darken, drawLights } from './evening';
import { drawGreen, greenSpots } from './green';
import { paintGround } from './ground';
import { drawBeam, drawHouse, drawSails } from './houses';
import { drawFloating, drawItem } from './items';
import { drawPerson, kids, LOOKS } from './people';
import { drawBridge, drawCrane, drawCrossingSignal, drawHook, drawMailbox, drawPlants, drawPump, drawStall, drawWaitingGlow } from './quay';
import { drawRide } from './rides';
import { drawBuoy, drawDinghy, drawFishingNet, drawFlocks, drawGlints, drawGull, drawSmoke, drawSwell, drawWake } from './river';
import { drawToy } from './toys';
import { drawBunting, scenery, type Standing } from './trees';
import { drawBus, drawFerry, drawReflection, drawTram } from './vehicles';

type Bounds = ReturnType<MapView['bounds']>;

/** How far things reach beyond their feet. */
const reach = { side: 130, up: 125, down: 30 };

const buntingSpots = [[304, 154], [510, 84]] as const;
const grown = LOOKS.length - kids;
const lookOf = ({ seed }: HarborDistrict, salt: number) => ((seed >>> salt) & 0xff) % kids;
const grownLookOf = ({ seed }: HarborDistrict, salt: number) => kids + (((seed >>> salt) & 0xff) % grown);

/** People wave to boats and trams that pass, and now and then to whoever looks at them. */
function greets(harbor: Harbor, x: number, y: number) {
  const passes = (place: Point) => Math.abs(place.x - x) < 75 && Math.abs(place.y - y) < 115;
  const someonePasses = harbor.near.some((district) => {
    const { sailing, tram } = state(harbor, district);
    return (sailing && passes(ferryAt(harbor, district))) || (tram && passes(tramAt(harbor, district)));
  });
  return someonePasses || (harbor.clock + Math.abs(x) * 0.013) % 13 < 1.1;
}

function standingThings(surface: Surface, harbor: Harbor, district: HarborDistrict, isSeen: (x: number, y: number) => boolean): Standing[] {
  const { clock: time } = harbor;
  const motion = anim(harbor, district);
  const now = state(harbor, district);
  const things = scenery(surface, district, time, isSeen);
  const add = (x: number, y: number, paint: () => void) => void (isSeen(x, y) && things.push({ x, y, paint }));

  for (const house of district.houses) {
    const open = house.kind === 'light' ? now.lamp : now[`door${house.slot}`];
    add(house.x, house.y + 13, () => {
      drawHouse(surface, house, open);
      if (house.kind === 'mill') drawSails(surface, house, motion.sails);
      if (!open || house.kind === 'light' || house.kind === 'mill') return;
      const door = { shed: -12, market: 0, post: 0, depot: -22 }[house.kind];
      drawPerson(surface, house.x + door, house.y + 15, grownLookOf(district, house.slot * 4), true, time);
    });
  }
  const { post, crane, pump, bed, fair, market } = district;
  add(post.x + 48, post.y + 17, () => drawMailbox(surface, post.x + 48, post.y + 3, now.mail));
  add(crane.x, crane.y + 8, () => drawCrane(surface, crane, now.hookX, !!motion.hoist, time));
  add(pump.x, pump.y, () => drawPump(surface, pump, motion.pump));
  add(bed.x, bed.y, () => drawPlants(surface, bed, now.growth, time));
  const ride = { surface, fair, body: rideAt(harbor, district), phase: motion.ridePhase, level: motion.rideLevel, time };
  add(fair.x, fair.y + 4, () => drawRide(fair.kind, ride));

  const walking = isWalking(now);
  const stands = busStands(now);
  const bus = streetAt(district, now.busX);
  add(bus.x, bus.y + 5, () => drawBus(surface, bus.x, bus.y, now.busDir, stands, district.style));
  const signal = streetAt(district, 504);
  add(signal.x, signal.y - 1, () => drawCrossingSignal(surface, signal, now.walk || walking, now.walk));
  const walker = walkerAt(harbor, district);
  add(walker.x, walker.y, () => drawPerson(surface, walker.x, walker.y - (walking ? Math.abs(Math.sin(9 * time)) * 2 : 0), lookOf(district, 5), greets(harbor, walker.x, walker.y), time));

  add(market.x, market.y + 9, () => {
    drawStall(surface, market);
    if (!now.stock) {
      surface.globalAlpha = 0.3;
      drawItem(surface, market.x, market.y - 7, 'apple');
      surface.globalAlpha = 1;
    }
    for (let apple = 1; apple <= now.stock; apple++) {
      const place = applePlace(district, apple);
      const { arrival } = motion;
      const part = apple === now.stock && arrival && !harbor.calm ? Math.min(1, (time - arrival.since) / 0.52) : 1;
      const eased = part * part * (3 - 2 * part);
      const from = arrival ?? place;
      drawItem(surface, from.x + (place.x - from.x) * eased, from.y + (place.y - from.y) * eased - 24 * 4 * part * (1 - part), 'apple');
    }
  });
  for (const [dx, dy] of buntingSpots) add(district.x + dx, district.y + dy - 30, () => drawBunting(surface, district.x + dx, district.y + dy, time));
  for (const [dx, dy, turn] of greenSpots) add(district.x + dx, district.y + dy, () => drawGreen(surface, district.x + dx, district.y + dy, district.style + turn, time));
  const tram = tramAt(harbor, district);
  add(tram.x, tram.y + 3, () => drawTram(surface, tram.x, tram.y, now.tramDir, now.tram, time, district.style));
  return things;
}

function drawRiver(surface: Surface, harbor: Harbor, district: HarborDistrict, { left, right }: Bounds) {
  const { clock: time } = harbor;
  drawSwell(surface, district, Math.max(left, district.x), Math.min(right, district.x + WIDTH), time);
  drawGlints(surface, district, left, right, time);
  drawBridge(surface, district, anim(harbor, district).bridge, signalOf(district));
}

function drawBoats(surface: Surface, harbor: Harbor, district: HarborDistrict, aboard: readonly HarborItem[]) {
  const { clock: time } = harbor;
  const motion = anim(harbor, district);
  const now = state(harbor, district);
  const shore = district.y + northShore(district.x + 8, district.row);
  drawFishingNet(surface, district.x + 8, shore, time);
  const ferry = ferryAt(harbor, district);
  const sails = now.sailing && !motion.waits;
  // The wash of a passing ferry rocks what floats.
  const washes = ({ x }: Point) => sails && Math.abs(ferry.x - x) < 85;
  drawBuoy(surface, district.buoy.x, district.buoy.y, Math.max(motion.ringing, washes(district.buoy) ? 0.4 : 0), time);
  const dinghy = dinghyAt(harbor, district);
  drawDinghy(surface, dinghy.x, dinghy.y, motion.dinghyDir, time, now.sail || motion.wind > 0.6 || washes(dinghy));

  const y = ferry.y + bob(harbor, district) + motion.dip.depth;
  drawReflection(surface, ferry.x, ferry.y, 1);
  if (sails) drawWake(surface, ferry.x, ferry.y, now.dir, time);
  drawSmoke(surface, ferry.x, y, now.dir, time, sails);
  drawFerry(surface, ferry.x, y, now.dir, 0.018 * Math.sin(1.3 * time) + motion.dip.depth * 0.006 * -now.dir, () => {
    for (const item of aboard) {
      const place = displayPosition(harbor, item);
      const [dx, dy] = [place.x - ferry.x, place.y - ferry.y + 5];
      if (item.kind === 'box') drawItem(surface, dx, dy, 'box', 0.72);
      else drawSmallPerson(surface, harbor, item, dx, dy);
    }
  }, district.style);
  const gull = gullAt(harbor, district);
  const goal = now.gullOnBoat ? 1 : 0;
  const flies = motion.gull !== goal;
  drawGull(surface, gull.x, gull.y + (motion.gull === 1 ? bob(harbor, district) : 0), flies && !goal ? -1 : 1, flies, time);
  if (motion.waits) drawWaitingGlow(surface, signalOf(district), time);
}

const looksOfPeople = new Map<string, number>();
function personLook(harbor: Harbor, { id, kind }: HarborItem) {
  const known = looksOfPeople.get(id);
  if (known !== undefined) return known;
  const [column, row] = id.split('/')[0]!.split(',').map(Number);
  const pick = Math.abs(column! * 7 + row! * 3);
  const look = kind === 'kid' ? pick % kids : kids + (pick % grown);
  looksOfPeople.set(id, look);
  return look;
}

const waves = (harbor: Harbor, { waveUntil = 0 }: HarborItem, { x, y }: Point) => harbor.clock < waveUntil || greets(harbor, x, y);

function drawSmallPerson(surface: Surface, harbor: Harbor, item: HarborItem, x: number, y: number) {
  surface.save();
  surface.translate(x, y);
  surface.scale(0.74, 0.74);
  drawPerson(surface, 0, 0, personLook(harbor, item), waves(harbor, item, displayPosition(harbor, item)), harbor.clock);
  surface.restore();
}

function drawItems(surface: Surface, harbor: Harbor, items: readonly HarborItem[], bounds: Bounds, held: string | undefined) {
  for (const item of items) {
    if (item.boat) continue;
    const place = displayPosition(harbor, item);
    if (place.x < bounds.left - 70 || place.x > bounds.right + 70 || place.y < bounds.top - 70 || place.y > bounds.bottom + 70) continue;
    const { x } = place;
    const y = place.y - (item.id === held ? 3 : 0);
    if (item.kind === 'kid' || item.kind === 'keeper') drawPerson(surface, x, y, personLook(harbor, item), waves(harbor, item, place), harbor.clock);
    else if (item.kind !== 'box') drawItem(surface, x, y, item.kind);
    else if (item.floating && !harbor.calm) drawFloating(surface, x, y, harbor.clock);
    else {
      const swing = swingOf(harbor, item);
      drawItem(surface, x + swing * 52, y, 'box', 1, -swing);
    }
  }
}

/** A crate on a hook swings with it. */
function swingOf(harbor: Harbor, { x, y }: HarborItem) {
  for (const district of harbor.near) {
    const hook = hookAt(harbor, district);
    if (Math.abs(hook.x - x) < 0.01 && Math.abs(hook.y + hangs - y) < 0.01) return anim(harbor, district).swing.angle;
  }
  return 0;
}

function drawInvitation(surface: Surface, { clock: time, calm, played }: Harbor, { x, y }: HarborDistrict) {
  if (played || time >= 10) return;
  surface.strokeStyle = '#fff2b8';
  surface.globalAlpha = calm ? 0.7 : Math.min(1, 10 - time) * (0.55 + 0.25 * Math.sin(2.5 * time));
  surface.lineWidth = 4;
  surface.beginPath();
  surface.arc(x + 77 + 45, y + 362 + 25, 23, 0, 2 * Math.PI);
  surface.stroke();
  surface.globalAlpha = 1;
}

const meets = ({ x, y }: HarborDistrict, { left, right, top, bottom }: Bounds) => x < right && x + WIDTH > left && y < bottom && y + HEIGHT > top;

interface Fingers {
  /** The item on its way with one. */
  held?: string;
  /** What they have landed on. */
  touched: readonly Touchable[];
}

/** At once, before the finger lifts. */
function drawTouched(surface: Surface, { x, y, w, h }: Touchable) {
  surface.fillStyle = '#fff6c84a';
  surface.strokeStyle = '#fff6c8cc';
  surface.lineWidth = 2.4;
  surface.beginPath();
  surface.ellipse(x, y, w + 5, h + 5, 0, 0, 2 * Math.PI);
  surface.fill();
  surface.stroke();
}

/** The harbour as it is now, from the ground up. */
export function paintScene(surface: Surface, harbor: Harbor, view: MapView, { held, touched }: Fingers) {
  const { near, clock: time } = harbor;
  const bounds = view.bounds();
  const pixels = view.scale() * view.ratio();
  surface.setTransform(pixels, 0, 0, pixels, -bounds.left * pixels, -bounds.top * pixels);

  const items = itemsNear(harbor);
  for (const district of near) if (meets(district, bounds)) paintGround(surface, district);
  const withRiver = near.filter(({ x, y }) => y + 180 < bounds.bottom && y + 420 > bounds.top && x - 45 < bounds.right && x + WIDTH + 45 > bounds.left);
  for (const district of withRiver) drawRiver(surface, harbor, district, bounds);

  const isSeen = (x: number, y: number) =>
    x > bounds.left - reach.side && x < bounds.right + reach.side && y > bounds.top - reach.down && y < bounds.bottom + reach.up;
  const standing = near.flatMap((district) => standingThings(surface, harbor, district, isSeen));
  standing.sort((one, other) => one.y - other.y);
  for (const { paint } of standing) paint();

  for (const district of withRiver) {
    drawBoats(surface, harbor, district, items.filter(({ boat }) => boat === district.key));
    const { hookX, hookY } = state(harbor, district);
    drawHook(surface, district.crane, hookX, hookY, anim(harbor, district).swing.angle);
  }
  const first = near.find(isFirst);
  if (first) {
    const now = state(harbor, first);
    const { toys } = anim(harbor, first);
    for (const { id, x, y } of harborDiscoveries) {
      if (x < bounds.left - 80 || x > bounds.right + 80 || y < bounds.top - 50 || y > bounds.bottom + 60) continue;
      drawToy(id, first.x + x, first.y + y, { surface, at: toys[id]?.shown ?? now[`toy_${id}`], pulse: toys[id]?.pulse ?? 0, time });
    }
  }
  drawItems(surface, harbor, items, bounds, held);
  paintCloudShadows(surface, bounds, time, rand);
  drawFlocks(surface, bounds, time);
  if (harbor.evening > 0.01) {
    darken(surface, bounds, harbor.evening);
    drawLights(surface, harbor, harbor.evening);
  }
  for (const district of near) {
    const tower = state(harbor, district).lamp && district.houses.find(({ kind }) => kind === 'light');
    if (tower) drawBeam(surface, tower, time);
  }
  drawEffects(surface, harbor.effects);
  for (const thing of touched) drawTouched(surface, thing);
  if (first) drawInvitation(surface, harbor, first);
  shine(surface, view);
}

/** Morning light falls in from the upper left. */
function shine(surface: Surface, view: MapView) {
  const { width, height } = view.size();
  surface.setTransform(view.ratio(), 0, 0, view.ratio(), 0, 0);
  const light = surface.createLinearGradient(0, 0, width, height);
  light.addColorStop(0, '#ffe08a38');
  light.addColorStop(0.5, '#ffe08a00');
  light.addColorStop(1, '#5a3f8a1c');
  surface.fillStyle = light;
  surface.fillRect(0, 0, width, height);
}
