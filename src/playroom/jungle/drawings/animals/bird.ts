/** Everybody with feathers: some walk about the yard, some live in the crowns and fly. */
import { draw, type Piece } from '../../../../lib/page/pathArt';
import { stamp } from '../../../../lib/page/stamps';
import type { Posed } from '../../rules/animal';
import { drawMeal, eye, limb, mouthOf, nodOf, oval, turned, type Spot, type Surface } from './parts';

/**
 * The parts of the head are measured from its middle and the wing from its root, while `head`,
 * `tail` and `body` share the ground's origin, with y negative upwards.
 */
export interface BirdBuild {
  coat: string;
  shade: string;
  accent: string;
  face?: string;
  head: Spot;
  skull?: number;
  /** Around the middle of the head. */
  behind?: readonly Piece[];
  before?: readonly Piece[];
  /** The upper and the lower half of its beak. */
  beak: readonly [upper: Piece, lower: Piece];
  neck?: number;
  neckMark?: string;
  legs?: number;
  toes?: boolean;
  tail: readonly Piece[];
  body?: readonly Piece[];
  /** Of the open wing, from its root. */
  wing?: readonly Piece[];
}

const { sin } = Math;
const builds: BirdBuild[] = [];
/**
 * Builds are told apart by identity, and the number stands for the build in the three stamps. Keep
 * them as lasting objects: one made anew for each call would lengthen the list each time.
 */
const indexOf = (build: BirdBuild) => (builds.includes(build) ? builds.indexOf(build) : builds.push(build) - 1);

/**
 * The painter gets nothing but the number, so whatever depends on the pose has to be drawn in
 * `drawBird`.
 */
const trunk = stamp<number>({ left: -130, right: 44, top: -74, bottom: 34 }, (surface, index) => {
  const { coat, tail, body = [] } = builds[index]!;
  draw(surface, tail);
  oval(surface, coat, -8, -40, 40, 26, -0.15);
  surface.save();
  surface.globalAlpha = 0.2;
  oval(surface, '#ffffff', -8, -53, 26, 9, -0.15);
  surface.restore();
  draw(surface, body);
});
/**
 * Only the upper half of the beak belongs here. The lower one turns with the mouth, so `drawBird`
 * paints it separately.
 */
const face = stamp<number>({ left: -34, right: 62, top: -46, bottom: 40 }, (surface, index) => {
  const { coat, face: colour = coat, skull = 16, behind = [], before = [], beak } = builds[index]!;
  draw(surface, behind);
  draw(surface, [beak[0]]);
  oval(surface, colour, 0, 0, 16, skull);
  draw(surface, before);
});
const openWing = stamp<number>({ left: -64, right: 24, top: -112, bottom: 10 }, (surface, index) => draw(surface, builds[index]!.wing!));

export function drawBird(surface: Surface, animal: Posed, t: number, build: BirdBuild) {
  const { coat, shade, accent, head, legs = 5, toes, neck, neckMark, wing } = build;
  const index = indexOf(build);
  const [shake, dip] = nodOf(animal, t, 26);
  // Walking birds hold the head still and let the body catch up.
  const jerk = animal.motion * 5 * sin(2 * animal.gait);
  const at: Spot = [head[0] + shake + jerk + 0.25 * dip, head[1] + dip * 1.1 - 5 * animal.wave];
  const flies = wing ? animal.wing : 0;
  // Seen from its edge, a wing would be gone for a moment.
  const swing = sin(15 * t);
  // Jumps from -0.2 to 0.2 where the swing changes sign and reaches -1 and 1 at its ends, so the
  // wing keeps at least a fifth of its height.
  const beat = 0.8 * swing + (swing < 0 ? -0.2 : 0.2);
  // The far wing goes down before the trunk and the near one after it, so the body lies between
  // them.
  if (flies > 0.3) turned(surface, 2, -50, 0.15, () => openWing(surface, 0, 0, index), 0.8, 0.9 * beat);
  if (flies < 0.3) {
    surface.strokeStyle = accent;
    surface.lineWidth = legs;
    surface.lineCap = surface.lineJoin = 'round';
    surface.beginPath();
    for (const side of [-1, 1]) {
      // The feet move in opposite directions: at full motion they range from 21 on either side to
      // a slight crossing at the middle.
      const foot = 10 * side + side * sin(animal.gait * 1.6) * animal.motion * 11;
      surface.moveTo(10 * side - 2, -20);
      surface.lineTo(foot, -2);
      surface.lineTo(foot + 9, -2);
      if (toes) {
        surface.moveTo(foot, -2);
        surface.lineTo(foot - 5, -2);
      }
    }
    surface.stroke();
  }
  trunk(surface, 0, 0, index);
  // The neck is bent anew for each pose, from a fixed foot to the moving head, and the face
  // painted later hides its upper end.
  if (neck) limb(surface, coat, neck, [10, -44], [head[0] - 4, -52], [at[0] - 1, at[1] + 4]);
  if (neckMark) oval(surface, neckMark, 0.5 * (at[0] + 12), 0.5 * (at[1] - 44) + 4, 12, 10, 0.5);
  if (flies > 0.3) turned(surface, -8, -46, 0, () => openWing(surface, 0, 0, index), 1, beat);
  else turned(surface, -13, -39, -0.12 - 0.55 * animal.wing * beat, () => oval(surface, shade, 0, 0, 26, 17));
  const open = mouthOf(animal);
  turned(surface, at[0], at[1], 0.014 * dip - 0.35 * animal.sing, () => {
    turned(surface, 10, 2, 0.5 * open, () => draw(surface, [build.beak[1]]));
    face(surface, 0, 0, index);
    eye(surface, animal, t, 5, -3, 3.5);
  });
  drawMeal(surface, animal, at[0] + 25, at[1] + 9);
}
