/*
 * Paints one whole frame of the harbour, layer upon layer, so the order of the calls in
 * `paintScene` decides what covers what. Ground and river come first, then upright things sorted
 * by depth, boats and cranes' hooks, toys, loose items, clouds and birds, and last the evening,
 * the effects and the marks under the fingers. Up to there everything uses map coordinates under a
 * single transform. `shine` replaces that transform with one for the window, so it has to come
 * last.
 */
import { paintCloudShadows } from '../../../lib/page/cloudShadows';
import type { MapView } from '../../../lib/page/mapView';
import type { Surface } from '../../../lib/page/pathArt';
import { isFirst, type HarborDistrict } from '../land/district';
import { rand } from '../land/hash';
import { HEIGHT, WIDTH } from '../land/lines';
import { anim, state, type Harbor } from '../rules/harbor';
import { itemsNear } from '../rules/items';
import { signalOf, type Touchable } from '../rules/touchables';
import { harborDiscoveries } from '../rules/toys';
import { drawBoats } from './boats';
import { drawBridge } from './bridge';
import { drawHook } from './crane';
import { drawItems } from './crowd';
import { drawEffects } from './effects';
import { darken, drawLights } from './evening';
import { paintGround } from './ground';
import { drawBeam } from './houses';
import { drawFlocks, drawGlints, drawSwell } from './river';
import { standingThings } from './town';
import { drawToy } from './toys';

type Bounds = ReturnType<MapView['bounds']>;

/** How far things reach beyond their feet. */
const reach = { side: 130, up: 125, down: 30 };

function drawRiver(surface: Surface, harbor: Harbor, district: HarborDistrict, { left, right }: Bounds) {
  const { clock: time } = harbor;
  // The swell draws across whatever range it is given, so it is cut to the district here. Glints
  // place themselves and only need the view.
  drawSwell(surface, district, Math.max(left, district.x), Math.min(right, district.x + WIDTH), time);
  drawGlints(surface, district, left, right, time);
  const { x } = district.bridge;
  if (x > left - reach.side && x < right + reach.side) drawBridge(surface, district, anim(harbor, district).bridge, signalOf(district));
}

function drawInvitation(surface: Surface, { clock: time, calm, played }: Harbor, { x, y }: HarborDistrict) {
  if (played || time >= 10) return;
  surface.strokeStyle = '#fff2b8';
  // When calm, the ring does not pulse. Otherwise it breathes between 0.3 and 0.8 and fades over
  // the last unit of time: at 9.5 it has half its strength.
  surface.globalAlpha = calm ? 0.7 : Math.min(1, 10 - time) * (0.55 + 0.25 * Math.sin(2.5 * time));
  surface.lineWidth = 4;
  surface.beginPath();
  surface.arc(x + 77 + 45, y + 362 - 25, 23, 0, 2 * Math.PI);
  surface.stroke();
  surface.globalAlpha = 1;
}

/**
 * Districts that merely share an edge with the view do not count.
 */
const meets = ({ x, y }: HarborDistrict, { left, right, top, bottom }: Bounds) => x < right && x + WIDTH > left && y < bottom && y + HEIGHT > top;

interface Fingers {
  /** The item on its way with one. */
  held?: string;
  /** What they have landed on. */
  touched: readonly Touchable[];
}

/** At once, before the finger lifts. */
function drawTouched(surface: Surface, { x, y, w, h }: Touchable) {
  // `w` and `h` serve as radii, so the mark reaches 5 beyond the thing on all sides.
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
  // Puts the view's upper left corner at the canvas origin. With scale 1.5 and ratio 2, `pixels`
  // is 3; if the view starts at x 100, a thing at 110 lands on pixel 30. Setting the transform
  // outright also discards the one `shine` left behind.
  surface.setTransform(pixels, 0, 0, pixels, -bounds.left * pixels, -bounds.top * pixels);

  const items = itemsNear(harbor);
  for (const district of near) if (meets(district, bounds)) paintGround(surface, district);
  // The river's band lies between 180 and 420 below the district's top and may reach 45 past its
  // sides. Rivers wait until all the ground is down, so a neighbour's ground cannot cover that
  // overhang.
  const withRiver = near.filter(({ x, y }) => y + 180 < bounds.bottom && y + 420 > bounds.top && x - 45 < bounds.right && x + WIDTH + 45 > bounds.left);
  for (const district of withRiver) drawRiver(surface, harbor, district, bounds);

  // Coordinates are those of the feet. Things reach up much farther than down, so feet may be 125
  // below the view and still show a roof, but just 30 above it.
  const isSeen = (x: number, y: number) =>
    x > bounds.left - reach.side && x < bounds.right + reach.side && y > bounds.top - reach.down && y < bounds.bottom + reach.up;
  // Nothing is painted yet. The districts' things are put in one list first, so that depth also
  // holds across their borders.
  const standing = near.flatMap((district) => standingThings(surface, harbor, district, isSeen));
  standing.sort((one, other) => one.y - other.y);
  for (const { paint } of standing) paint();

  for (const district of withRiver) {
    drawBoats(surface, harbor, district, items.filter(({ boat }) => boat === district.key), isSeen);
    const { hookX, hookY } = state(harbor, district);
    drawHook(surface, district.crane, hookX, hookY, anim(harbor, district).swing.angle);
  }
  // Toys belong to this one district, which may not be near at all.
  const first = near.find(isFirst);
  if (first) {
    const now = state(harbor, first);
    const { toys } = anim(harbor, first);
    for (const { id, x, y } of harborDiscoveries) {
      if (x < bounds.left - 80 || x > bounds.right + 80 || y < bounds.top - 50 || y > bounds.bottom + 60) continue;
      const setting = now[`toy_${id}`];
      // Until a toy has an animated position, it is shown at its stored setting.
      drawToy(id, first.x + x, first.y + y, { surface, setting, at: toys[id]?.shown ?? setting, pulse: toys[id]?.pulse ?? 0, time });
    }
  }
  drawItems(surface, harbor, items, bounds, held);
  paintCloudShadows(surface, bounds, time, rand);
  drawFlocks(surface, bounds, time);
  // Lights go on after the darkening, or they would be dimmed too. Beams and effects follow for
  // the same reason.
  if (harbor.evening > 0.01) {
    darken(surface, bounds, harbor.evening);
    drawLights(surface, harbor, harbor.evening);
  }
  for (const district of near) {
    // Falsy when the lamp is off and also when the district has no such house; either way there is
    // no beam.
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
  // Window units, without the map's scale or offset, so the light stays put while the map moves
  // beneath it.
  surface.setTransform(view.ratio(), 0, 0, view.ratio(), 0, 0);
  const light = surface.createLinearGradient(0, 0, width, height);
  light.addColorStop(0, '#ffe08a38');
  light.addColorStop(0.5, '#ffe08a00');
  light.addColorStop(1, '#5a3f8a1c');
  surface.fillStyle = light;
  surface.fillRect(0, 0, width, height);
}
