/*
 * Paints the fixed ground of one district from north to south and back to the river, as a
 * generator that pauses after each group of layers. Later layers cover the ends and edges of
 * earlier ones, so their order matters. All coordinates are local to the district, and the shore,
 * street and track come from functions of `x` and the row. The scattered details draw their places
 * from numbered salts. The caller has to resume the generator until it is done, and the line cap
 * and join set at the start must survive the pauses.
 */
import { box, draw, oval, type Surface } from '../../../lib/page/pathArt';
import type { HarborDistrict } from '../land/district';
import { rand } from '../land/hash';
import { HEIGHT, northShore, riverCentre, riverHalf, southShore, streetLine, trackLine, WIDTH } from '../land/lines';
import { busStops } from '../rules/updateStreet';
import { brick, cream, gold, grass, leaf, pink, sand, stone, water, wood } from './colours';
import { drawPlot, wildflowers } from './plots';

type Line = (x: number) => number;
/** Lines begin and end outside, so that neighbours meet without a gap. */
const beyond = 6;

/** The ground between two lines, both seen from the north. */
function strip(upper: Line, lower: Line, from = -beyond, to = WIDTH + beyond) {
  // Runs along the upper line eastwards and back along the lower one, which closes the outline.
  // The width is divided evenly, so the last point falls exactly on `to`: 100 units give 8 steps
  // of 12.5. `to` must be greater than `from`, or there are no steps to divide by.
  const path = new Path2D();
  const steps = Math.ceil((to - from) / 14);
  const at = (step: number) => from + ((to - from) * step) / steps;
  for (let step = 0; step <= steps; step++) path.lineTo(at(step), upper(at(step)));
  for (let step = steps; step >= 0; step--) path.lineTo(at(step), lower(at(step)));
  path.closePath();
  return path;
}

function line(along: Line, from = -beyond, to = WIDTH + beyond) {
  const path = new Path2D();
  // Points lie 12 apart counted from `from`, so the path ends at the last whole step: from 312 to
  // 680 it stops at 672.
  for (let x = from; x <= to; x += 12) path.lineTo(x, along(x));
  return path;
}

/** One layer of the ground after another: each is little enough work for one frame. */
export function* paintLandscape(surface: Surface, { column, row, x: west, bridge: { x: bridgeX }, crane, bed, style }: HarborDistrict) {
  const random = (salt: number) => rand(column, row, salt);
  // The bridge is given in the coordinates of the whole town; taking off `west` makes it local,
  // like everything else painted here.
  const bridge = bridgeX - west;
  const shore: Line = (x) => northShore(x, row);
  const southern: Line = (x) => southShore(x, row);
  const fill = (path: Path2D, colour: string) => {
    surface.fillStyle = colour;
    surface.fill(path);
  };
  const trace = (path: Path2D, colour: string, width: number) => {
    surface.strokeStyle = colour;
    surface.lineWidth = width;
    surface.stroke(path);
  };
  surface.lineCap = 'round';
  surface.lineJoin = 'round';

  surface.fillStyle = grass[1];
  surface.fillRect(-beyond, -beyond, WIDTH + 2 * beyond, HEIGHT + 2 * beyond);
  // Every property has its own range of salts, here 20 apart, so the 13 patches cannot share a
  // number between width and place. A count larger than the gap would tie two properties together.
  // The waves and clumps below follow the same scheme.
  for (let patch = 0; patch < 13; patch++) {
    const [rx, ry] = [46 + 50 * random(100 + patch), 20 + 22 * random(120 + patch)];
    // The radius is kept free on both sides, so that no patch is cut off at the border to a
    // neighbour.
    const x = rx + (WIDTH - 2 * rx) * random(140 + patch);
    const y = ry + (HEIGHT - 2 * ry) * random(160 + patch);
    surface.globalAlpha = 0.55;
    draw(surface, [[patch % 3 ? grass[0] : grass[2], oval(x, y, rx, ry)]]);
    surface.globalAlpha = 1;
  }
  yield;

  // Red earth, trodden smooth by many feet.
  const avenue = new Path2D(`M420 -8C420 60 ${bridge} 120 ${bridge} ${shore(bridge)}M${bridge} ${southern(bridge)}C${bridge} 440 ${bridge - 52} 450 ${bridge - 52} 501V650C${bridge - 52} 706 420 690 420 758`);
  // The same path three times, from wide to narrow: 46 under 41 leaves an edge of 2.5 on each
  // side, and 27 marks the worn middle.
  trace(avenue, `${brick[2]}66`, 46);
  trace(avenue, '#e9b78c', 41);
  trace(avenue, '#f1c69c', 27);
  const lane = strip(() => 36, () => 65);
  fill(strip(() => 35, () => 68), `${stone[2]}77`);
  fill(lane, sand[1]);
  // Dashes of 1 with round caps become dots, one every 14 units. The pattern has to be cleared
  // afterwards, or the next strokes would be dotted too.
  surface.setLineDash([1, 13]);
  for (const y of [43, 50.5, 58]) trace(line(() => y), sand[0], 3.4);
  surface.setLineDash([]);
  yield;

  // Four plots, centred at 79, 290, 501 and 712. Their paths end 44 above the shore, within the
  // promenade's band from 58 to 22 above it, so the next layer covers the loose ends.
  for (let plot = 0; plot < 4; plot++) {
    const x = 79 + 211 * plot;
    const top = 96 + 3 * Math.sin(plot * 2 + row);
    const gate = Math.max(x - 20, Math.min(x + 20, x));
    draw(surface, [
      [`${sand[2]}99`, `M${gate} ${top + 64}C${gate} ${top + 90} ${gate + 8} ${top + 96} ${gate + 8} ${shore(gate) - 44}`, 17],
      [sand[1], `M${gate} ${top + 64}C${gate} ${top + 90} ${gate + 8} ${top + 96} ${gate + 8} ${shore(gate) - 44}`, 13],
      [`${leaf[3]}55`, box(x - 65, top + 3, 133, 75, 20)],
      [leaf[1], box(x - 66.5, top, 133, 75, 20)],
      [grass[0], box(x - 61, top + 5, 122, 65, 16)],
      [`${cream[0]}33`, box(x - 61, top + 5, 122, 14, 7)],
    ]);
  }
  yield;

  // The northern promenade, the quay wall under it, and the steps on the southern bank.
  fill(strip((x) => shore(x) - 58, (x) => shore(x) - 22), stone[1]);
  fill(strip((x) => shore(x) - 56, (x) => shore(x) - 24), sand[0]);
  fill(strip((x) => southern(x) + 12, (x) => southern(x) + 51), stone[1]);
  fill(strip((x) => southern(x) + 14, (x) => southern(x) + 49), sand[0]);
  const joints = new Path2D();
  // The southern joints are shifted by half a step, so the two banks do not mirror each other.
  for (let x = 10; x < WIDTH; x += 20) {
    joints.moveTo(x, shore(x) - 55);
    joints.lineTo(x, shore(x) - 25);
    joints.moveTo(x + 10, southern(x + 10) + 15);
    joints.lineTo(x + 10, southern(x + 10) + 48);
  }
  trace(joints, `${sand[1]}cc`, 1.4);
  trace(line((x) => shore(x) - 40), `${sand[1]}cc`, 1.4);
  trace(line((x) => southern(x) + 31), `${sand[1]}cc`, 1.4);
  yield;

  const road = (x: number) => streetLine(x, row);
  const lanePath = line(road, 312, 680);
  trace(lanePath, stone[2], 27);
  trace(lanePath, '#b7a294', 23.5);
  surface.setLineDash([11, 11]);
  // Round caps would lengthen each dash by the line's width, from 11 to 12.8, and eat into the
  // gaps. The later layers count on the round cap being set again.
  surface.lineCap = 'butt';
  trace(lanePath, cream[1], 1.8);
  surface.setLineDash([]);
  surface.lineCap = 'round';
  const zebra = new Path2D();
  for (let bar = -2; bar <= 2; bar++) zebra.addPath(new Path2D(box(462, road(481) + bar * 4.7 - 1.5, 36, 3, 1)));
  // A plain patch of road first wipes out the centre dashes, then the five bars go on top. Both
  // are centred on x 480.
  fill(new Path2D(box(459, road(481) - 12, 42, 24)), '#b7a294');
  fill(zebra, cream[0]);
  // The posts stand 13 north of the road's middle, just clear of its surface, which is 11.75 wide
  // on either side.
  drawPlot(surface, 'busStop', busStops.west - 24, road(busStops.west) - 13);
  drawPlot(surface, 'busStop', busStops.east + 24, road(busStops.east) - 13);
  yield;

  const track = (x: number) => trackLine(x, row);
  fill(strip((x) => track(x) - 27, (x) => track(x) + 27), `${stone[2]}55`);
  fill(strip((x) => track(x) - 26, (x) => track(x) + 26), '#dcc6a2');
  fill(strip((x) => track(x) - 14, (x) => track(x) + 14), '#cfb48e');
  const sleepers = new Path2D();
  for (let x = 8; x < WIDTH; x += 16) {
    sleepers.moveTo(x, track(x) - 9);
    sleepers.lineTo(x, track(x) + 9);
  }
  trace(sleepers, wood[2], 4.4);
  for (const side of [-5, 5]) {
    trace(line((x) => track(x) + side + 0.9), stone[3], 2.6);
    trace(line((x) => track(x) + side), '#e7edf0', 1.5);
  }
  yield;

  // Wall, water and steps. The deep lies under the northern quay, the light on the southern shallows.
  fill(strip((x) => shore(x) - 24, shore), stone[1]);
  trace(line((x) => shore(x) - 23), stone[0], 3.4);
  fill(strip((x) => shore(x) - 13, shore), stone[2]);
  const blocks = new Path2D();
  for (let x = 4; x < WIDTH; x += 21) {
    blocks.moveTo(x, shore(x) - 12);
    blocks.lineTo(x, shore(x) - 7);
    blocks.moveTo(x + 10, shore(x + 10) - 6);
    blocks.lineTo(x + 10, shore(x + 10));
  }
  trace(blocks, `${stone[3]}88`, 1.2);
  trace(line((x) => shore(x) - 6.5), `${stone[3]}66`, 1.2);
  fill(strip((x) => shore(x) - 3, (x) => shore(x) + 2), '#6f8561');
  fill(strip(shore, southern), water[2]);
  // Gives a line along the river by its share of the half width: -1 is the northern side, 0 the
  // middle and 1 the southern side. The bands below overlap, each narrower than the last, so the
  // order from broad to narrow makes the shades.
  const part = (of: number): Line => (x) => riverCentre(x, row) + of * riverHalf(x, row);
  fill(strip(shore, part(-0.45)), water[3]);
  fill(strip(shore, part(-0.86)), water[4]);
  fill(strip(part(0.5), southern), water[1]);
  fill(strip(part(0.83), southern), water[0]);
  fill(strip(southern, (x) => southern(x) + 14), stone[1]);
  // `down` counts southwards from the southern shore. The first line, at -3, still lies in the
  // water, and the rest alternate dark and light as edges of the steps.
  for (const [down, colour, width] of [[-3, `${stone[1]}77`, 5], [1.5, stone[2], 2.6], [3.6, stone[0], 2.4], [7, stone[2], 1.6], [8.8, stone[0], 2.2], [12.4, stone[2], 1.2]] as const) {
    trace(line((x) => southern(x) + down), colour, width);
  }
  yield;

  const [light, dark] = [new Path2D(), new Path2D()];
  // Each wave is a crest followed by an equal trough, `long` units apiece. Every third one goes
  // into the dark path, 18 of 53, so that two strokes are enough for them all.
  for (let wave = 0; wave < 53; wave++) {
    const x = 14 + (WIDTH - 40) * random(200 + wave);
    const across = -0.86 + 1.66 * random(260 + wave);
    const y = part(across)(x);
    const long = 5 + 9 * random(320 + wave);
    const path = wave % 3 ? light : dark;
    path.moveTo(x, y);
    path.quadraticCurveTo(x + long / 2, y - 2.4, x + long, y);
    path.quadraticCurveTo(x + long * 1.5, y + 2.4, x + long * 2, y);
  }
  trace(light, '#d9f5e455', 1.6);
  trace(dark, '#135a6455', 1.6);
  yield;

  // The crane and the bed are moved from town to district coordinates; the plots after them have
  // fixed places in every district.
  drawPlot(surface, 'jetty', crane.x - west, crane.y - row * HEIGHT);
  drawPlot(surface, 'garden', bed.x - west, bed.y - row * HEIGHT);
  drawPlot(surface, 'tomatoes', 80, 616);
  drawPlot(surface, 'maize', 141, 627);
  drawPlot(surface, 'aubergines', 202, 616);
  drawPlot(surface, 'picnic', 521, 666);
  kolam(surface, bridge, 92, style);
  yield;

  // What grows by itself, never on water, roads or rails.
  const isFree = (x: number, y: number) => {
    const onAvenue = Math.abs(x - bridge) < 34 || Math.abs(x - bridge + 52) < 30 || Math.abs(x - 420) < 30;
    const onRoad = y > 30 && y < 74;
    const onBed = Math.abs(x - 442) < 62 && Math.abs(y - 480) < 28;
    return !onAvenue && !onRoad && !onBed && (y < shore(x) - 62 || y > southern(x) + 55) && Math.abs(y - track(x)) > 32 && y < HEIGHT - 6;
  };
  // A place that is not free is given up and not tried again, so 60 is an upper limit and
  // districts differ in how much grows.
  for (let clump = 0; clump < 60; clump++) {
    const x = 10 + (WIDTH - 20) * random(400 + clump);
    const y = 10 + (HEIGHT - 20) * random(470 + clump);
    if (isFree(x, y)) drawPlot(surface, wildflowers[Math.floor(wildflowers.length * random(540 + clump))]!, x, y);
  }
}

/** Drawn with rice flour before each day: another pattern in every part of the town. */
function kolam(surface: Surface, x: number, y: number, style: number) {
  const petals = 4 + style;
  surface.save();
  surface.translate(x, y);
  // Flattening comes before the turns, so the finished figure lies on the ground as a whole
  // instead of each petal being squeezed alike.
  surface.scale(1, 0.62);
  surface.strokeStyle = '#fffaf0d0';
  surface.lineWidth = 1.6;
  for (let petal = 0; petal < petals; petal++) {
    // The turns add up to one full circle: style 2 gives 6 petals, 60 degrees apart. With an odd
    // number the first and the last dot are both pink and stand side by side.
    surface.rotate((2 * Math.PI) / petals);
    surface.stroke(new Path2D('M0 0C-7 -5 -6 -13 0 -16C6 -13 7 -5 0 0'));
    draw(surface, [[petal % 2 ? gold[1] : pink[1], oval(0, -10, 2.2)]]);
  }
  surface.restore();
}
