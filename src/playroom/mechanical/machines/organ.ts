/** Bellows blow air through pipes. On each sits a bird, who sings as long as she is awake. */
import { draw, type Surface } from '../../../lib/page/pathArt';
import { drawBird } from '../drawings/friends';
import { drawRope } from '../drawings/lines';
import { tones, type Tone } from '../drawings/tones';
import { disc, drawGear, drawKnob, plate } from '../drawings/wheels';
import { LOWER, type Friend, type Machine, type Room } from '../machine';

/**
 * One pipe with its bird. Position and note stay fixed; awake and sings change during play.
 */
interface Pipe {
  x: number;
  /**
   * Upper edge of the pipe. The y axis points down, so a smaller number makes a taller pipe.
   */
  top: number;
  tone: Tone;
  note: number;
  awake: boolean;
  /**
   * Set to 1 when the pipe sounds and run down to 0 by update; it is handed to drawBird.
   */
  sings: number;
  bird: Friend;
}

/**
 * Upper edge of the wind chest, where the pipes end.
 */
const chest = 948;
/**
 * Distance of the pin from the centre of the crank. It must stay below rodLong, or the root in
 * drawBellows would have no real value.
 */
const reach = 30;
const rodLong = 150;

/**
 * Builds the organ. The crank angle alone drives it: update turns it into strokes, and each
 * downward stroke calls blow once.
 */
export function createOrgan(room: Room) {
  const { works } = room;
  const crank = works.shaft(92, 656, { heavy: 2.4, rubs: 0.8 });
  // Each entry holds colour, upper edge and note. The place sets x, 76 units apart: 214, 290, 366
  // and 442. The second bird starts asleep, so the full choir needs a tap first.
  const pipes = ([['rose', 760, 0], ['honey', 716, 2], ['teal', 742, 4], ['violet', 690, 5]] as const).map(([tone, top, note], place): Pipe => {
    const x = 214 + 76 * place;
    // Held in a constant before it is returned, so that greeted can change the very object that
    // blow and draw read.
    const pipe: Pipe = {
      x,
      top,
      tone,
      note,
      awake: place !== 1,
      sings: 0,
      bird: room.friend({
        name: 'A bird',
        x,
        y: top - 34,
        r: 39,
        voice: 'tweet',
        note: place,
        // Flips the bird between sleep and song; the next stroke takes the change into account.
        greeted() {
          pipe.awake = !pipe.awake;
          room.hear('switch', x, { note: pipe.awake ? 1 : 0 });
        },
      }),
    };
    return pipe;
  });
  /** The upper board of the bellows, and whether it goes down. */
  let board = 0;
  // Remembers the direction of the last real movement, so a standing crank leaves it as it was.
  let sinks = false;
  // Counts the strokes that had at least one singer, and so decides whose turn it is.
  let next = 0;
  let breath = 0;
  // Strokes in a row with every bird awake.
  let choir = 0;

  // One stroke of the bellows: picks the singers, sounds their pipes and keeps the count for the
  // cheer.
  function blow() {
    const awake = pipes.filter((pipe) => pipe.awake);
    room.hear('puff', 92, { volume: 0.6 });
    breath = 1;
    // With all birds asleep the puff is still heard. Leaving here also keeps the remainder below
    // from dividing by zero.
    if (!awake.length) return;
    next += 1;
    // They take turns, and now and then sing together.
    const all = next % 4 === 0;
    // With three awake, strokes 1, 2 and 3 pick places 1, 2 and 0, and stroke 4 is sung by all.
    // Places count within the awake birds, so waking or tapping one to sleep shifts the turns.
    for (const pipe of all ? awake : [awake[next % awake.length]!]) {
      pipe.sings = 1;
      room.hear('pipe', pipe.x, { note: pipe.note, volume: all ? 0.6 : 0.9 });
      room.burst(pipe.x + 34, pipe.top - 60, 'note', 1);
    }
    // One sleeping bird at a stroke sets the row back to 0. The eighth full stroke brings the
    // cheer, and the count starts afresh.
    choir = awake.length === pipes.length ? choir + 1 : 0;
    if (choir !== 8) return;
    choir = 0;
    room.hear('cheer', 330);
    for (const { x, top, bird } of pipes) {
      bird.cheer();
      room.burst(x, top - 40, 'paper', 6);
    }
  }

  const machine: Machine = {
    handles: [
      room.wheel(crank, { name: 'The crank of the bellows', r: 62, flick: 5, teeth: 8 }),
      { name: 'The bellows', x: 92, y: 910, r: 64, tap: () => works.shove(crank, 4), everyTap: true },
      ...pipes.map(({ bird }) => bird),
      ...pipes.map(({ x, bird }, place) => ({ name: `The pipe of bird ${place + 1}`, x, y: 850, r: 38, tap: () => bird.tap!(bird) })),
    ],
    // Uses nothing that changes during play; the moving bellows, birds and lights belong to draw.
    wall(surface) {
      const [light, main, dark, deep] = tones.earth;
      draw(surface, [
        ['#6B2C2633', 'M92 1010H190', 28], [tones.iron[3], 'M92 1004H196', 26], [tones.iron[2], 'M92 1001H196', 18], [tones.iron[1], 'M96 996H190', 4],
        plate('#6B2C2633', 176, chest + 10, 308, 80, 14), plate(deep, 172, chest, 308, 86, 14), plate(dark, 172, chest, 308, 74, 14), plate(main, 180, chest + 8, 292, 54, 9), plate(light, 186, chest + 10, 280, 4, 2),
        ...pipes.flatMap(({ x }) => [disc(deep, 15, x, chest + 36), disc(dark, 13, x, chest + 35)]),
        plate(deep, 84, 656, 16, 60, 4), plate(deep, 34, LOWER - 16, 118, 16, 5), plate(dark, 34, LOWER - 16, 118, 8, 4),
      ]);
      // Painted after the chest, so that the feet of the pipes cover its upper edge.
      for (const { x, top, tone } of pipes) {
        const [pale, bright, shade, darkest] = tones[tone];
        draw(surface, [
          plate('#6B2C2633', x - 15, top + 6, 44, chest - top, 8), plate(darkest, x - 22, top, 44, chest - top, 8), plate(bright, x - 22, top, 38, chest - top, 8), plate(pale, x - 16, top + 6, 7, chest - top - 12, 3),
          plate(shade, x - 26, top - 2, 52, 12, 6), [darkest, `M${x - 13} ${chest - 44}Q${x} ${chest - 62} ${x + 13} ${chest - 44}Z`], plate(shade, x - 26, chest - 16, 52, 16, 5),
        ]);
      }
    },
    update(seconds) {
      const before = board;
      // The sine follows the height of the pin. As y points down, a growing value means a sinking
      // board, whichever way the crank turns.
      board = Math.sin(crank.angle);
      // The small margin keeps a crank that barely creeps from counting as a stroke.
      const falls = board > before + 0.0004;
      // Has to come before sinks is updated, since it compares the new direction with the old one.
      if (falls && !sinks) blow();
      // If the crank stops halfway down, sinks stays true, so going on does not puff again. A rise
      // has to come in between.
      if (Math.abs(board - before) > 0.0004) sinks = falls;
      // Fades from 1 to 0 in about 0.7 seconds.
      breath = Math.max(0, breath - seconds * 1.4);
      for (const pipe of pipes) pipe.sings = Math.max(0, pipe.sings - seconds * 1.5);
    },
    draw(surface) {
      drawBellows(surface);
      for (const { x, top, tone, sings, awake, bird } of pipes) {
        // The bird gets another colour than her pipe so that she stands out. A sleeping one is
        // drawn smaller and with her eyes shut.
        drawBird(surface, x, top - 1, tone === 'rose' ? 'sky' : tone === 'honey' ? 'leaf' : tone === 'teal' ? 'peach' : 'rose', sings, { size: awake ? 0.86 : 0.8, joy: bird.joy * 0.6, blinks: bird.blinks || !awake });
        if (!awake && !bird.joy) drawDream(surface, x + 24, top - 62);
        surface.fillStyle = awake ? tones[tone][0] : tones.earth[3];
        surface.beginPath();
        surface.arc(x, chest + 35, 10, 0, 7);
        surface.fill();
        // A patch of air at the mouth of each awake pipe, shrinking as breath runs down.
        if (breath && awake) {
          surface.fillStyle = '#FFFFFF66';
          surface.beginPath();
          surface.ellipse(x, chest - 50, 9 * breath, 4 * breath, 0, 0, 7);
          surface.fill();
        }
      }
    },
  };

  // A letter Z that drifts up, grows and fades, then starts again every 2.5 seconds.
  function drawDream(surface: Surface, x: number, y: number) {
    const rise = (room.time * 0.4 + x) % 1;
    surface.strokeStyle = '#FFF6E6';
    surface.globalAlpha = 1 - rise;
    surface.lineWidth = 3;
    surface.lineCap = 'round';
    surface.lineJoin = 'round';
    surface.beginPath();
    const [left, top, size] = [x + 8 * rise, y - 20 * rise, 6 + 5 * rise];
    surface.moveTo(left, top);
    surface.lineTo(left + size, top);
    surface.lineTo(left, top + size);
    surface.lineTo(left + size, top + size);
    surface.stroke();
    // Put back by hand, as there is no save and restore here; otherwise whatever is drawn next
    // would be faint.
    surface.globalAlpha = 1;
  }

  /** The crank pushes a rod, and the rod the upper board. */
  function drawBellows(surface: Surface) {
    const pin = { x: crank.x + reach * Math.cos(crank.angle), y: crank.y + reach * Math.sin(crank.angle) };
    // The lower end of the rod stays under the crank, so its drop follows from Pythagoras. With
    // the pin at the side that is √(150² - 30²) ≈ 147, giving 656 + 147 + 34 = 837; over a full
    // turn the lid moves between 810 and 870.
    const lid = pin.y + Math.sqrt(rodLong ** 2 - (pin.x - crank.x) ** 2) + 34;
    const [light, main, dark, deep] = tones.rose;
    const folds = 4;
    // The same height as the upper edge of the floor board painted in wall.
    const floor = LOWER - 16;
    // The space between lid and floor is shared out equally, so the folds flatten as the lid
    // sinks. Each bulges at its middle, and its lower half is painted darker.
    for (let fold = 0; fold < folds; fold += 1) {
      const from = lid + ((floor - lid) * fold) / folds;
      const to = lid + ((floor - lid) * (fold + 1)) / folds;
      surface.fillStyle = main;
      surface.beginPath();
      surface.moveTo(48, from);
      surface.lineTo(136, from);
      surface.lineTo(150, (from + to) / 2);
      surface.lineTo(136, to);
      surface.lineTo(48, to);
      surface.lineTo(34, (from + to) / 2);
      surface.fill();
      surface.fillStyle = dark;
      surface.beginPath();
      surface.moveTo(34, (from + to) / 2);
      surface.lineTo(150, (from + to) / 2);
      surface.lineTo(136, to);
      surface.lineTo(48, to);
      surface.fill();
    }
    surface.fillStyle = deep;
    surface.beginPath();
    surface.roundRect(30, lid - 12, 124, 16, 7);
    surface.fill();
    surface.fillStyle = light;
    surface.fillRect(38, lid - 10, 100, 4);
    drawGear(surface, crank, 7, 'teal');
    // The rod is drawn twice, dark and wide and then light and narrow, which gives it an edge.
    drawRope(surface, [[pin.x, pin.y], [crank.x, lid - 8]], tones.iron[3], 13);
    drawRope(surface, [[pin.x, pin.y], [crank.x, lid - 8]], tones.iron[1], 8);
    drawKnob(surface, pin.x, pin.y, room.beckons);
  }

  return { ...machine, crank };
}
