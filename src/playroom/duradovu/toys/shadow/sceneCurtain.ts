/** Behind the curtain lies another place each time: a wood, the sea, a town, a night of rain. */
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import { inks } from '../../../../pictures/palette';
import { glow, stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';
import { theatreOf } from './theatre';

const { rose, honey, violet, earth } = inks;
/**
 * The last two digits are opacity, a third and two fifths, so the lamp's colour shines through and
 * nearer things look darker.
 */
const far = '#8D70CB55';
const nearer = '#5B449466';
/**
 * Drawn around the middle of the cloth, in this order, so the nearer shapes cover the far ones.
 */
const scenes: readonly (readonly Piece[])[] = [
  [[far, 'M-210 130V20Q-170 -30 -130 20T-50 14T30 22T110 10T210 26V130Z'], [nearer, 'M-106 130V-20H-94V130ZM88 130V-34H102V130Z'], [nearer, oval(-100, -36, 34, 40) + oval(95, -50, 36, 42)]],
  [[far, oval(96, -62, 24)], [far, 'M-210 130V58Q-190 46 -170 58T-130 58T-90 58T-50 58T-10 58T30 58T70 58T110 58T150 58T210 58V130Z'], [nearer, 'M-130 52H-70L-82 70H-118ZM-102 48V0L-72 44Z']],
  [[far, 'M-210 130V40H-170V10H-150Q-130 -34 -110 10H-90V40H-40V-10H-30Q0 -70 30 -10H40V40H96V14H110Q126 -20 142 14H156V40H210V130Z'], [nearer, 'M-12 130V66Q0 44 12 66V130ZM-134 130V74H-122V130ZM120 130V74H132V130Z']],
  [[far, oval(-90, -72, 40, 18) + oval(-56, -78, 34, 22) + oval(84, -66, 46, 20) + oval(52, -74, 30, 20)], [nearer, 'M-210 130V84Q-100 66 0 84T210 80V130Z'], [nearer, 'M-120 -40L-128 -18M-76 -46L-84 -24M-30 -34L-38 -12M24 -46L16 -24M70 -34L62 -12M116 -40L108 -18M-98 4L-106 26M-8 10L-16 32M92 6L84 28', 5]],
];
const folds = 5;

export const sceneCurtain: MakeToy = (stage) => {
  const theatre = theatreOf(stage);
  const { cloth, lamp } = theatre;
  // The part of each half that is uncovered: 0 is shut. It follows wanted in update(), and rests
  // at 0.86 so that some curtain always shows at the sides.
  let open = 0.86;
  let wanted = 0.86;
  let scene = Math.floor(Math.random() * scenes.length);
  let hand = false;

  // Shuts the curtain, and changes the scene at 620, when only about two hundredths are still
  // open, so the change itself is hidden.
  function pull() {
    stage.sound('curtain', { x: cloth.x });
    wanted = 0;
    stage.later(620, () => {
      scene = (scene + 1) % scenes.length;
      wanted = 0.86;
      stage.note(scene + 2, cloth);
      stage.sound('curtain', { x: cloth.x, volume: 0.4, rate: 1.1 });
      stage.friend.jump(24);
    });
  }
  const left = () => cloth.x - cloth.width / 2;
  const hold = () => {
    hand = true;
    // Kept because moving the finger overwrites wanted.
    const before = wanted;
    return {
      // The finger's distance from the middle as a share of half the cloth. With a width of 400, a
      // finger 100 from the middle on either side gives 0.5, and both curtains move together.
      move: ({ x }: { x: number }) => void (wanted = Math.min(0.9, Math.abs(x - cloth.x) / (cloth.width / 2))),
      drop() {
        hand = false;
        // Pulled most of the way shut, letting go brings the next scene. Let go further out, the
        // old one stays.
        if (wanted < 0.4) scene = (scene + 1) % scenes.length;
        // Caught while pull() was closing it, before is 0, and the curtain still opens to 0.86.
        wanted = Math.max(before, 0.86);
        stage.sound('curtain', { x: cloth.x, volume: 0.4 });
      },
    };
  };

  return {
    play: pull,
    carry: hold,
    // Follows a hand more than twice as quickly as it moves by itself.
    update: (seconds) => void (open += (wanted - open) * Math.min(1, seconds * (hand ? 14 : 6))),
    drawBehind(surface) {
      const [w, h] = [cloth.width, cloth.height];
      surface.save();
      // From here 0, 0 is the middle of the cloth, which the scenes and the lamp's x count on.
      surface.translate(cloth.x, cloth.y);
      stroke(surface, earth[3], 12);
      surface.beginPath();
      for (const side of [-1, 1]) {
        surface.moveTo((side * w) / 2, -h / 2);
        surface.lineTo((side * w) / 2, stage.floor + 8 - cloth.y);
      }
      surface.stroke();
      surface.beginPath();
      surface.rect(-w / 2, -h / 2, w, h);
      surface.fillStyle = '#4A3A78';
      surface.fill();
      // The same rectangle that was filled now cuts off everything up to the matching restore, so
      // no light, scenery or puppet spills over the edge.
      surface.clip();
      surface.globalAlpha = lamp.shines;
      surface.fillStyle = lamp.colour;
      surface.fillRect(-w / 2, -h / 2, w, h);
      glow(surface, lamp.x, 20, 190 - lamp.close * 60, '#FFFDF8', 0.85 * lamp.shines);
      draw(surface, scenes[scene]!);
      // With the lamp out the scenery is gone altogether, but puppets keep a quarter of their
      // strength.
      surface.globalAlpha = 0.25 + 0.75 * lamp.shines;
      // Shadow positions are given in stage coordinates, so the shift to the cloth is undone. The
      // clip stays as it was.
      surface.translate(-cloth.x, -cloth.y);
      for (const puppet of theatre.puppets) {
        const { x, y } = theatre.shadowOf(puppet);
        surface.save();
        surface.translate(x, y);
        // A way of -1 mirrors the puppet, so each needs drawing facing one way only.
        surface.scale(theatre.size() * puppet.way, theatre.size());
        puppet.draw(surface);
        surface.restore();
      }
      surface.restore();

      for (const side of [-1, 1]) {
        // Cloth still hanging on each side. With a width of 400 and open at 0.86 that is 28, split
        // into five folds of 5.6.
        const wide = (w / 2) * (1 - open);
        for (let fold = 0; fold < folds; fold += 1) {
          surface.fillStyle = rose[fold % 2 ? 2 : 1];
          // The extra 0.7 lets each fold overlap the next, so no thin gaps show between them.
          const [from, to] = [(wide / folds) * fold, (wide / folds) * (fold + 1) + 0.7];
          const sway = Math.sin(stage.time * 1.6 + fold) * 2 + stage.wind * 12;
          surface.beginPath();
          surface.moveTo(cloth.x + side * (w / 2 - from), cloth.y - h / 2);
          surface.lineTo(cloth.x + side * (w / 2 - to), cloth.y - h / 2);
          // Only the hem moves, and the inner edge twice as far as the outer, as the top is fixed
          // to the rail.
          surface.lineTo(cloth.x + side * (w / 2 - to) + sway, cloth.y + h / 2 + 3);
          surface.lineTo(cloth.x + side * (w / 2 - from) + sway * 0.5, cloth.y + h / 2 + 3);
          surface.fill();
        }
      }
      surface.fillStyle = rose[2];
      surface.beginPath();
      surface.moveTo(left() - 8, cloth.y - h / 2 - 12);
      for (let wave = 0; wave < 6; wave += 1) {
        const x = left() + (w / 6) * wave;
        // Six scallops across the width, each starting and ending 6 below the top of the cloth.
        surface.quadraticCurveTo(x + w / 12, cloth.y - h / 2 + 36, x + w / 6, cloth.y - h / 2 + 6);
      }
      surface.lineTo(left() + w + 8, cloth.y - h / 2 - 12);
      surface.fill();
      stroke(surface, honey[1], 9);
      surface.beginPath();
      surface.moveTo(left() - 12, cloth.y - h / 2 - 12);
      surface.lineTo(left() + w + 12, cloth.y - h / 2 - 12);
      surface.stroke();
      stroke(surface, violet[3], 10);
      surface.beginPath();
      surface.moveTo(left() - 4, cloth.y + h / 2 + 5);
      surface.lineTo(left() + w + 4, cloth.y + h / 2 + 5);
      surface.stroke();
    },
    touch(at) {
      // Using the finger's own height leaves only the sideways distance to compare; height is
      // checked on the next line. The reach is the hanging cloth plus 16, so 44 for a width of 400
      // at rest, and the whole width once shut. The open middle is left free for the puppets.
      const onCurtain = [-1, 1].some((side) => near(at, { x: cloth.x + (side * cloth.width) / 2, y: at.y }, 16 + (cloth.width / 2) * (1 - open)));
      return onCurtain && Math.abs(at.y - cloth.y) < cloth.height / 2 + 16 ? { tap: pull, hold } : undefined;
    },
  };
};
