/*
 * Lets a child tap flowers to build a tune and then hear it again. Each tap sounds at once and,
 * while there is room, adds its note both to the data and to the drawn row of dots, without a
 * redraw. playBack lays the whole tune out in time through scene.later and ends in scene.win. The
 * playing flag keeps a second playback from starting on top of the first and silences the hint
 * meanwhile.
 */
import './music.css';
import { drawing, element } from '../../../lib/page/element';
import { replay } from '../../../lib/page/motion';
import { round } from '../../../pictures/svgText';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';
import { friendlyFace } from '../stage';

interface Tune {
  notes: number[];
  playing: boolean;
}

/**
 * When the tune is this long the flowers still sing, but their notes are no longer added.
 */
const longest = 12;
/**
 * The gap between two notes in the delays given to scene.later: a tune of three sounds at 0, 450
 * and 900 and ends at 1350.
 */
const beat = 450;

/** Four flowers that sing from low to high; a higher note has a longer stem. */
const flowers = [
  { pitch: 262, petal: '#F2A1B8', shade: '#E57F9C', stem: 112 },
  { pitch: 330, petal: '#BFC45C', shade: '#A0A63E', stem: 144 },
  { pitch: 392, petal: '#8CC4EA', shade: '#62A5D6', stem: 178 },
  { pitch: 523, petal: '#C3A7E8', shade: '#A283D2', stem: 212 },
] as const;

const meadow = `<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMid slice"><g ${round}><circle cx="300" cy="50" r="26" fill="#FFE08A"/><g fill="#fff" opacity=".8"><path d="M46 74c-16 0-18-20-3-22c2-15 23-17 29-5c15-4 22 11 15 20c-3 6-8 7-12 7Z"/><path d="M214 38c-12 0-14-15-3-17c2-11 17-13 22-4c11-3 17 9 11 15c-2 5-6 6-9 6Z"/></g><path fill="#C4E3A8" d="M0 282C70 236 150 246 210 270S320 250 360 258V440H0Z"/></g></svg>`;

const flowerArt = ({ petal, shade, stem }: (typeof flowers)[number]) => {
  // Measured down from the top, so a longer stem gives a smaller number: 112 puts the head's
  // centre at 162, and 212 puts it at 62, near the top.
  const top = 230 - stem;
  // The two tones alternate, but seven is odd, so the first and the last petal have the same tone
  // side by side.
  const petals = Array.from({ length: 7 }, (_, index) => `<ellipse cy="-27" rx="15" ry="18" fill="${index % 2 ? shade : petal}" transform="rotate(${(index * 360) / 7})"/>`);
  return drawing(`<svg viewBox="0 0 100 284" aria-hidden="true"><g ${round}><ellipse cx="50" cy="276" rx="30" ry="5" fill="#2E2A3B" opacity=".12"/>
<g class="sways"><path fill="none" stroke="#5F9E4A" stroke-width="8" d="M50 274C54 240 47 200 50 ${top + 48}"/><path fill="#8FC56B" d="M50 260C50 238 66 226 90 226C90 248 72 262 50 260Z"/><path fill="#6BA750" d="M50 268C48 248 34 238 12 240C14 260 30 272 50 268Z"/>
<g class="head" style="transform-origin:50px ${top + 44}px"><g transform="translate(50 ${top + 44})">${petals.join('')}<circle r="22" fill="#FFD871"/><g class="quiet-face">${friendlyFace(0, -2, 0.84)}</g><g class="singing-face">${friendlyFace(0, -4, 0.84, 'singing')}</g></g></g></g><text class="note" x="72" y="${top + 24}">${stem % 8 ? '♪' : '♫'}</text></g></svg>`);
};

/** The flower opens its mouth, nods and lets a note fly. */
function sing(scene: Scene<'music', Tune>, note: number) {
  scene.tone(flowers[note]!.pitch);
  replay(scene.element.querySelector(`[data-note="${note}"]`)!, 'sings');
}

function playBack(scene: Scene<'music', Tune>) {
  if (scene.data.playing) return;
  // A copy, so that notes struck during playback change neither what is heard nor what is reported
  // at the end.
  const tune = [...scene.data.notes];
  scene.data.playing = true;
  tune.forEach((note, index) =>
    scene.later(index * beat, () => {
      sing(scene, note);
      // Goes over all the dots, so lighting one also puts out the one before.
      scene.element.querySelectorAll('.tune i').forEach((dot, place) => dot.classList.toggle('sounds', place === index));
    }),
  );
  // One beat after the last note starts, so that note has its full time. An empty tune would win
  // at once, which is why the play button is disabled without notes.
  scene.later(tune.length * beat, () => {
    scene.data.playing = false;
    scene.win(tune.map(String));
  });
}

const dotOf = (note: number) => element('i', { style: `background:${flowers[note]!.petal}` });

/** Flowers that sing: the child makes a tune and hears it again. */
export const music: Kind<'music', Tune> = {
  begin: () => ({ notes: [], playing: false }),
  draw(scene) {
    const { data } = scene;
    const row = flowers.map((flower, note) => {
      const made = element('button', { type: 'button', class: 'singer', 'data-note': note, 'aria-label': `Flower note ${note + 1}` }, flowerArt(flower));
      // Uses tune and play, which are declared further down. That works because it runs only on a
      // tap, when draw has already made both.
      const strike = () => {
        if (!scene.free) return;
        // Not a redraw: the other hand may be on the next flower already.
        scene.tell('');
        scene.attempted();
        sing(scene, note);
        if (data.notes.length === longest) return;
        data.notes.push(note);
        tune.append(dotOf(note));
        play.disabled = false;
      };
      scene.touch.answer(made, { tap: strike, everyTap: true });
      return made;
    });
    const tune = element('div', { class: 'tune', 'aria-hidden': 'true' }, ...data.notes.map(dotOf));
    const play = scene.button({ en: '▶ My tune', hinglish: '▶ Meri tune' }, () => playBack(scene), { disabled: !data.notes.length });
    play.dataset.play = '';
    const anew = scene.button(
      { en: '↺ Try a new tune', hinglish: '↺ Nayi tune banao' },
      () => {
        data.notes = [];
        scene.redraw();
      },
      { quiet: true },
    );
    return [scenery('music-meadow', meadow), element('div', { class: 'singers' }, ...row), tune, element('div', { class: 'deeds' }, play, anew)];
  },
  letGo({ data }) {
    // If a playback is cut short before its last step, the flag would stay set and playBack would
    // refuse to start again.
    data.playing = false;
  },
  nextMove: ({ element: drawn, data }) => (data.playing ? undefined : { press: drawn.querySelector(data.notes.length ? '[data-play]' : '.singer')! }),
};
