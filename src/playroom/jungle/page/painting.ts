/** Draws what the child sees, from the ground up. */
import { glide } from '../../../lib/easing';
import type { Surface } from '../../../lib/page/pathArt';
import { sharpenStamps } from '../../../lib/page/stamps';
import { holdsMeal, rigScale } from '../drawings/animals/drawAnimal';
import { drawFood } from '../drawings/food';
import { prepareGround } from '../drawings/ground';
import { drawPerch } from '../drawings/plants';
import type { Standing } from '../drawings/standing';
import { drawWeather } from '../drawings/weather';
import type { Posed } from '../rules/animal';
import type { WildCell } from '../rules/cell';
import type { DiscoverySite } from '../rules/discovery';
import type { WildProp } from '../rules/food';
import { N_SIZE } from '../rules/land';
import type { Effects } from './effects';
import { engine } from './engine';
import type { Finding } from './finding';
import { animals, camera, cells, hangs, liftOf, props, sites, trees } from './jungle';
import { state } from './keeping';

/** One thing in its turn: what stands farther down covers the rest. */
interface Actor {
  /**
   * The place down the screen in CSS pixels, with small additions that settle who is in front at
   * the same spot.
   */
  depth: number;
  x: number;
  y: number;
  standing?: Standing;
  animal?: Posed;
  /** The branch of somebody who lives in a crown. */
  perch?: Posed;
  site?: DiscoverySite;
  prop?: WildProp;
}

export function createPainting(surface: Surface, finding: Finding, effects: Effects) {
  // The pool keeps its objects from frame to frame, while actors lists those used in this one.
  // Sorting reorders only actors, so the pool can be filled from its start again.
  const pool: Actor[] = [];
  const actors: Actor[] = [];
  /** Boxes of the animals in sight, which nothing may hide. */
  const seen: { animal: Posed; left: number; right: number; top: number; bottom: number }[] = [];
  let ratio = 1;
  // No real sharpness is 0, so the first draw sets the stamps.
  let sharpness = 0;
  /** From 0 among the animals to 1 high above the land. */
  let above = 0;

  function add(x: number, y: number, depth: number): Actor {
    const actor = (pool[actors.length] ??= { depth, x, y });
    actor.depth = depth;
    actor.x = x;
    actor.y = y;
    // An object from the last frame may have been something else, and drawActor takes the first
    // kind it finds set.
    actor.standing = actor.animal = actor.perch = actor.site = actor.prop = undefined;
    actors.push(actor);
    return actor;
  }

  /** Only who stands behind it is hidden by it; those who live in a crown look out of it. */
  function hides({ covers, id }: Standing, x: number, y: number) {
    const { across, up, down } = covers!;
    const { zoom } = camera;
    for (const { animal, left, right, top, bottom } of seen) {
      // Passes over animals that stand in front or do not overlap the plant's box. With the plant
      // at 300, feet at 310 are in front, while feet at 305 still count as behind.
      if (bottom >= y + 6 || right <= x - across * zoom || left >= x + across * zoom || bottom <= y - up * zoom || top >= y + down * zoom) continue;
      // An animal in a crown never thins its own tree, but it does thin another plant that has an
      // id.
      if (!animal.treeId || (id && animal.treeId !== id)) return true;
    }
    return false;
  }

  function gather() {
    const { x: cameraX, y: cameraY, zoom, width, height, bearing, pitch } = camera;
    // These turn land into screen pixels, and the pitch flattens only the way down. At bearing 0,
    // zoom 1 and pitch 0.72, a spot 100 below the camera appears 72 pixels below the middle.
    const [c, s] = [Math.cos(bearing) * zoom, Math.sin(bearing) * zoom];
    const across = (x: number, y: number) => width / 2 + c * (x - cameraX) + s * (y - cameraY);
    const down = (x: number, y: number) => height / 2 + (c * (y - cameraY) - s * (x - cameraX)) * pitch;
    actors.length = seen.length = 0;
    for (const animal of animals) {
      const x = across(animal.x, animal.y);
      const ground = down(animal.x, animal.y);
      const y = ground - liftOf(animal) * zoom;
      const size = 100 * rigScale(animal) * zoom;
      if (x < -1.4 * size || x > width + 1.4 * size || y < -size || y > height + 2.4 * size + 300 * zoom) continue;
      const shown = finding.shownOf(animal);
      // Somebody not yet shown is left out, but whoever lives in a tree still needs its branch
      // drawn.
      if (!shown && !animal.treeId) continue;
      const tree = animal.treeId ? trees.get(animal.treeId) : undefined;
      // Whoever lives in a crown sorts by its tree and not by its own height. With the tree at
      // 300, the branch comes at 301, the animal at 301.1 and a site at 302.
      const depth = tree ? down(tree.x, tree.y) + 1 : ground;
      // It stays when somebody flies away.
      if (tree) add(across(animal.hx, animal.hy), down(animal.hx, animal.hy) - (liftOf(animal) + hangs(animal)) * zoom, depth).perch = animal;
      if (shown) add(x, y, depth + 0.1).animal = animal;
      // An animal whose box is 24 pixels wide or less is not entered, so no plant thins for it.
      if (shown && 1.4 * size > 24) seen.push({ animal, left: x - 0.7 * size, right: x + 0.7 * size, top: y - size, bottom: y });
    }
    // Plants come after the animals, because hides needs the finished list of boxes.
    for (const cell of cells.values()) {
      for (const one of cell.standing) {
        const x = across(one.x, one.y);
        const y = down(one.x, one.y);
        const room = 110 * one.size * zoom;
        if (x < -room || x > width + room || y < -30 || y > height + 1.6 * room + 40) continue;
        // Goes 12 percent of the remaining way in each frame. From 1 towards 0.4 the first step
        // gives 0.928. Outside the detail mode it goes back to 1.
        if (one.covers) one.opacity += ((state.mode === 'detail' && hides(one, x, y) ? one.thinnest : 1) - one.opacity) * 0.12;
        add(x, y, y).standing = one;
      }
    }
    for (const site of sites) {
      // A found site stays until its opening has run to 1, so that the opening can be seen.
      if (finding.isFound(site.key) && finding.momentOf(site).opening >= 1) continue;
      const { primary } = site;
      const x = across(primary.hx, primary.hy);
      const ground = down(primary.hx, primary.hy);
      const y = ground - liftOf(primary) * zoom;
      if (x < -120 * zoom || x > width + 120 * zoom || y < 0 || y > height + 120 * zoom) continue;
      const tree = primary.treeId ? trees.get(primary.treeId) : undefined;
      add(x, y, (tree ? down(tree.x, tree.y) : ground) + 2).site = site;
    }
    for (const prop of props) {
      // When the eater is no longer among the open cells' animals, nobody is found and the food is
      // drawn as usual.
      const eater = prop.eatenBy && animals.find(({ id }) => id === prop.eatenBy);
      if (eater && holdsMeal(eater)) continue;
      const ground = down(prop.x, prop.y);
      // What is in the hand is in front of everybody.
      add(across(prop.x, prop.y), ground - prop.z * zoom, prop.held ? 1e9 : ground + 1).prop = prop;
    }
    actors.sort((one, other) => one.depth - other.depth);
  }

  function drawActor({ x, y, standing, animal, perch, site, prop }: Actor, t: number, calm: boolean) {
    const scale = camera.zoom * ratio;
    // Puts the origin on the actor's place, so everything below draws around 0, 0. It replaces the
    // whole matrix, so no shear, turn or scale of the actor before is left over.
    surface.setTransform(scale, 0, 0, scale, x * ratio, y * ratio);
    if (standing) {
      // A lean that grows with height: at a full shake, a point 100 above the foot sways by up to
      // 5.
      if (standing.shakes > 0) surface.transform(1, 0, 0.05 * standing.shakes * Math.sin(26 * t), 1, 0, 0);
      // Blends the plant into its crown as seen from above. At 0.25 the plant keeps three quarters
      // of its opacity and the crown gets one quarter; a plant without a crown stays as it is.
      const crown = standing.crown === undefined ? 0 : above;
      surface.globalAlpha = standing.opacity * (1 - crown);
      if (crown < 1) standing.draw(surface);
      surface.globalAlpha = standing.opacity * crown;
      if (crown) engine.nOverviewCrown(surface, 0, 0, standing.crown!, standing.size);
      surface.globalAlpha = 1;
    } else if (perch) drawPerch(surface, 0, 0, 0, rigScale(perch));
    else if (animal) {
      const shown = finding.shownOf(animal);
      if (shown < 1) {
        // Grows a little too far and settles: 0 at the start, 0.95 halfway, about 1.15 at 0.8 and
        // exactly 1 at the end.
        const grown = 1 + 0.4 * Math.sin(Math.PI * shown) * shown - (1 - shown) ** 2;
        surface.scale(grown, grown);
      }
      engine.nDrawAnimal(surface, animal, t);
    } else if (site) {
      surface.scale(1.35, 1.35);
      engine.nDrawClue(surface, engine.nSiteKind(site), { ...finding.momentOf(site), t: calm ? 0 : t, calm });
    } else if (prop) {
      surface.rotate(prop.angle);
      drawFood(surface, 0, 0, prop.kind, 1.1 * (1 - prop.sunk));
    }
  }

  return {
    resize: (next: number) => (ratio = next),
    draw(t: number, calm: boolean) {
      const { x, y, zoom, width, height, bearing, pitch } = camera;
      // With a ratio of 2, zoom 1 wants 3 and gets step 3, while zoom 0.8 wants 2.4 and gets step
      // 2.
      const wanted = Math.min(4, Math.max(1.5, 1.5 * zoom * ratio));
      // Whoever comes near sees finer drawings; they are painted anew at two steps only.
      const next = wanted > 2.6 ? 3 : 2;
      if (next !== sharpness) sharpenStamps((sharpness = next));
      prepareGround(cells.values(), engine.niSample);
      const high = state.mode === 'overview' ? 1 : 0;
      // The last hundredth is jumped, so that it truly reaches 0 or 1. Only then are the overview
      // or the hidden plants skipped altogether.
      above = Math.abs(high - above) < 0.01 ? high : above + (high - above) * 0.12;

      const [c, s] = [Math.cos(bearing) * zoom * ratio, Math.sin(bearing) * zoom * ratio];
      // The same turn, flattening and zoom as in gather, but in canvas pixels, so the land lies
      // exactly under its actors. The camera's own spot falls in the middle.
      surface.setTransform(c, -s * pitch, s, c * pitch, (width / 2) * ratio - c * x - s * y, (height / 2) * ratio + (s * x - c * y) * pitch);
      // Half the diagonal of the view in land units, which is enough however the view is turned.
      const reach = Math.hypot(width, height / pitch) / zoom / 2;
      const sight = { left: x - reach, right: x + reach };
      const near = glide(zoom, 0.7, 1.45);
      const moment = calm ? 0 : t;
      // Water waits until the ground of the cells in sight is painted, or a neighbouring cell's
      // ground could cover it.
      const watered: WildCell[] = [];
      for (const cell of cells.values()) {
        if (cell.x > sight.right || cell.x + N_SIZE.width < sight.left || cell.y > y + reach || cell.y + N_SIZE.height < y - reach) continue;
        engine.nGround(surface, cell, engine.niSample);
        if (above) engine.nDrawOverview(surface, cell, above);
        if (Math.abs(engine.nRiver(x, cell.row) - y) < reach + 420) watered.push(cell);
      }
      engine.nDrawLivingGround(surface, watered, camera, moment, sight);
      for (const cell of watered) engine.npDrawTerrainDetails(surface, cell, moment, sight, near);

      gather();
      for (const actor of actors) drawActor(actor, t, calm);
      // Back to plain CSS pixels, since the last actor left its own matrix behind.
      surface.setTransform(ratio, 0, 0, ratio, 0, 0);
      effects.draw(surface);
      drawWeather(surface, state, camera, moment);
    },
  };
}
