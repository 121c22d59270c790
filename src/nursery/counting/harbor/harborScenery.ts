/** A harbour town in the morning light: the sky and the far shore, the sea, and the quay in front. */
import { at, box, dot, line, path } from '../../../pictures/shapes';

/**
 * The same measures serve the sky, the sea and the quay, so the pictures meet without a seam when
 * laid over each other.
 */
interface Sight {
  /** All in units of the boat's drawing. */
  width: number;
  height: number;
  /**
   * The shore stands on this line and the sea starts from it.
   */
  horizon: number;
  quay: number;
  /** Everything on the shore stands around it. */
  middle: number;
}

/**
 * One decimal keeps the path strings short: 12.345 becomes 12.3.
 */
const round = (value: number) => Math.round(value * 10) / 10;

/**
 * Stands on y 0 and reaches up to minus height, with 2 units below the line for the sea to cover.
 * The right 28 hundredths are shaded. Windows come every 8 units, so n of them need a width of 8n:
 * three take 24 and fit a house of 26.
 */
const house = (x: number, width: number, height: number, tone: string, shade: string, windows: number) =>
  box(x, -height, width, height + 2, 2, tone) +
  path(`M${x + width * 0.72} ${-height}H${x + width}V2H${x + width * 0.72}Z`, shade) +
  box(x - 1.5, -height - 2.5, width + 3, 4, 1.5, shade) +
  Array.from({ length: windows }, (_, place) => box(x + 4 + place * 8, -height + 7, 4, 6, 2, '#7C6A8C', 'opacity=".55"')).join('');

/**
 * The lean shifts the crown away from the foot, and the bend of the trunk lies mostly in its upper
 * part. Each pair tells how far a leaf's tip lies from the crown; the second curve takes back
 * exactly what the first one went, so the leaf closes where it began.
 */
const palm = (x: number, height: number, lean: number) =>
  line(`M${x} 2Q${x + lean * 0.2} ${-height * 0.6} ${x + lean} ${-height}`, '#9A7B66', 2.6) +
  [[-15, 1], [-12, -9], [-2, -12], [9, -9], [15, 0], [10, 7], [-9, 7]]
    .map(([across, down]) => path(`M${x + lean} ${-height}q${across! * 0.5} ${down! - 5} ${across} ${down! + 2}q${-across! * 0.4} ${-2} ${-across!} ${-down! - 2}Z`, '#6C9F7C'))
    .join('');

/**
 * Drawn around x 0 with its foot at y 2, so that at() can set it on the shore. The darker right
 * side is painted over the light shape and must follow it.
 */
const temple =
  path('M-13 2V-16H13V2Z', '#F0C39B') +
  path('M5 2V-16H13V2Z', '#DBA37C') +
  path('M-11 -16C-11 -34 -4 -44 0 -50C4 -44 11 -34 11 -16Z', '#F4CDA6') +
  path('M4 -16C6 -30 4 -42 0 -50C4 -44 11 -34 11 -16Z', '#DDA883') +
  line('M-9.500 -23H9.500M-8 -31H8', '#D99F7B', 1.6) +
  line('M0 -50V-60', '#9A7B66', 1.4) +
  path('M0 -60L10 -57L0 -53Z', '#E8743B') +
  path('M-4 2V-8Q0 -13 4 -8V2Z', '#9B6E63');

/**
 * Built like the temple, light shape first and then its shaded right side. The two bands come
 * after the shade and run across it.
 */
const lighthouse =
  path('M-9 2L-5.500 -52H5.500L9 2Z', '#FFF6E6') +
  path('M2 2L2 -52H5.500L9 2Z', '#E6D3BC') +
  path('M-8.200 -10L-7.200 -24H7.200L8.200 -10Z', '#DD7A62') +
  path('M-6.600 -34L-6 -45H6L6.600 -34Z', '#DD7A62') +
  box(-7.5, -55, 15, 4, 2, '#8C5B56') +
  box(-4.5, -64, 9, 9, 1.5, '#FFE08A') +
  path('M-7 -63Q0 -74 7 -63Z', '#C75F4B');

/**
 * Drawn around its own zero, so one outline serves for clouds of several sizes.
 */
const cloud = (x: number, y: number, size: number) =>
  at(x, y, path('M-30 8a10 10 0 0 1 2 -19a16 16 0 0 1 30 -3a12 12 0 0 1 20 7a8 8 0 0 1 4 15Z', '#FFFFFF', 'opacity=".82"'), size);

/** Hills, ghats and boathouses, small and pale with the distance. */
export function skyAndShore({ width, height, horizon, middle }: Sight) {
  // The order of the pieces is their depth: the sun's glow before the sun, far hills before near
  // ones, houses before the steps. All that stands on the shore is placed from middle and horizon,
  // so it moves as one when the window changes.
  return (
    '<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#BFE2F0"/><stop offset=".62" stop-color="#E3F1EC"/><stop offset="1" stop-color="#FFEBD2"/></linearGradient></defs>' +
    `<rect width="${round(width)}" height="${round(height)}" fill="url(#sky)"/>` +
    dot(middle - 104, horizon - 74, 40, '#FFF3D6', 'opacity=".5"') +
    dot(middle - 104, horizon - 74, 25, '#FFF0C4') +
    cloud(middle + 88, horizon - 118, 1) +
    cloud(middle - 30, horizon - 150, 0.7) +
    cloud(middle - 210, horizon - 110, 1.1) +
    cloud(middle + 270, horizon - 92, 0.9) +
    at(
      middle,
      horizon,
      path('M-600 2V-20C-500 -48 -420 -20 -330 -34C-250 -46 -200 -30 -150 -40C-96 -52 -60 -22 -10 -30C50 -42 90 -18 150 -44C210 -58 260 -26 330 -38C420 -50 500 -24 600 -34V2Z', '#C9DCE0') +
        path('M-600 2V-12C-480 -30 -400 -8 -300 -18C-220 -26 -160 -8 -80 -20C0 -30 40 -8 120 -20C200 -32 280 -10 380 -20C460 -28 540 -10 600 -16V2Z', '#AFCFC6') +
        house(-150, 22, 22, '#F3D6BE', '#DDB79D', 2) +
        house(-126, 16, 30, '#EBC6C0', '#D0A5A2', 1) +
        at(-92, 0, temple) +
        house(-74, 26, 18, '#F7E4C4', '#E0C6A0', 3) +
        house(-46, 18, 26, '#D8E0D8', '#B9C7BF', 2) +
        house(-26, 24, 16, '#F3D0B0', '#DBB08F', 2) +
        palm(-160, 30, -5) + palm(-108, 38, 5) + palm(4, 30, 6) +
        house(150, 20, 20, '#F3D6BE', '#DDB79D', 2) + house(-200, 30, 18, '#D8E0D8', '#B9C7BF', 3) + house(230, 26, 24, '#F7E4C4', '#E0C6A0', 3) +
        palm(176, 32, -6) + palm(-236, 34, 6) + palm(268, 30, 5) +
        at(134, 0, lighthouse, 1.05) +
        // Steps lead down to the water.
        path('M-178 2V-3H26V2Z', '#E9D9C3') + path('M-182 2V-0.500H32V2Z', '#D6C1A8'),
    )
  );
}

/**
 * A wavy line that begins left of the window and ends beyond its right edge. A width of 400 with
 * waves of 40 and a start of 0 gives 12 steps, so 13 waves from -40 to 480. A start above one
 * length would leave a gap at the left.
 */
const wave = (y: number, width: number, length: number, depth: number, start: number) => {
  const steps = Math.ceil((width + 2 * length) / length);
  // Each repeat is one crest and, by the mirrored second curve, one trough. A quadratic curve gets
  // halfway to its control point, so a depth of 6 rises 3 units.
  return `M${round(start - length)} ${round(y)}${`q${length / 4} ${-depth} ${length / 2} 0t${length / 2} 0`.repeat(steps + 1)}`;
};

/**
 * From far to near. Each tone needs its own share in the list of starts in sea().
 */
const seaTones = ['#A9DAD3', '#8ACBC2', '#72BFB5', '#63B5AB'];

/** Bands that grow deeper towards the quay, with the sun on them. */
export function sea({ width, height, horizon, quay, middle }: Sight) {
  const deep = quay - horizon;
  return (
    seaTones
      .map((tone, band) => {
        // Shares of the way from horizon to quay: with 116 units between them, the third band
        // begins about 37 below the horizon.
        const y = horizon + deep * [0, 0.14, 0.32, 0.54][band]!;
        // Each band is filled down to the lower edge and the next is painted over it, so no gap
        // can open between the wavy edges. The first has a straight edge, as it is the horizon.
        return path(`${band === 0 ? `M0 ${round(y)}H${round(width)}` : wave(y, width, 40 + band * 18, 2 + band, -band * 13)}V${round(height)}H${-100}Z`, tone);
      })
      .join('') +
    [[0.05, 30], [0.1, 44], [0.17, 26], [0.26, 40], [0.4, 22]]
      .map(([down, length], place) => {
        // The glints lie below the sun, which also stands 104 left of the middle, and step aside
        // by turns, 5 to the left and 7 to the right.
        const x = middle - 104 - length! / 2 + (place % 2 ? 7 : -5);
        return line(`M${round(x)} ${round(horizon + deep * down!)}h${length}`, '#FFF6DC', 2.4, 'opacity=".75"');
      })
      .join('')
  );
}

/** Over the lower end of the boat, so that a heavy one lies deeper. */
export const nearWaves = (width: number) =>
  path(`${wave(8, width, 76, 6, -20)}V60H-100Z`, '#63B5AB') +
  line(wave(8, width, 76, 6, -20), '#D9F1EC', 2.2, 'opacity=".8"') +
  line(`M${round(width * 0.2)} 26q8 -4 16 0t16 0M${round(width * 0.62)} 32q8 -4 16 0t16 0`, '#D9F1EC', 2, 'opacity=".55"');

/** The planks that parcels stand on, each in its chalk mark, down to the lower edge of the window. */
export function quayPicture({ width, height, quay, middle }: Sight, marks: readonly number[]) {
  // The planks' front edge. The quay starts 40 units above the room's lower end, so this lies 4
  // units below it.
  const front = quay + 44;
  // While a device is being turned, the quay is still where the longer window had it.
  const depth = Math.max(0, height - front);
  // Seams lie 37 apart and are counted from the middle, so that the middle parcel stands on a
  // plank and not on a gap: with the middle at 200 the nearest are at 182 and 219. Their far ends
  // are drawn in by 7 hundredths towards the middle, which gives the quay its depth.
  const seams = Array.from({ length: Math.ceil(width / 37) + 1 }, (_, place) => (middle % 37) - 18 + place * 37);
  return (
    path(`M0 ${round(quay)}H${round(width)}V${round(height)}H0Z`, '#E3BE8F') +
    path(`M0 ${round(quay)}H${round(width)}v3H0Z`, '#F4D9AF') +
    seams.map((x) => line(`M${round(middle + (x - middle) * 0.93)} ${round(quay + 4)}L${round(x)} ${round(front)}`, '#CDA270', 1.8)).join('') +
    marks.map((x) => line(`M${round(x - 38)} ${round(quay + 18)}l38 -12l38 12l-38 14Z`, '#FFF6E6', 2.6, 'opacity=".8"')).join('') +
    box(-4, front, width + 8, 10, 2, '#B98655') +
    path(`M0 ${round(front + 10)}H${round(width)}V${round(height)}H0Z`, '#946544') +
    path(`M0 ${round(front + 10)}H${round(width)}v7H0Z`, '#7B5138', 'opacity=".55"') +
    seams.filter((_, place) => place % 2 === 0).map((x) => box(x - 8, front + 4, 16, depth, 4, '#A87650') + box(x + 3, front + 4, 5, depth, 2, '#8A5C3D')).join('')
  );
}
