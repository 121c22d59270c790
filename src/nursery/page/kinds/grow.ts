/*
 * Grows a seed through four turns of weather, redrawing the garden after every one. The two sky
 * pictures call bring, which compares the weather with the one due at the current stage, updates
 * the seed and redraws; draw then picks the picture and caption from that stage. Weather out of
 * turn is still shown, but the stage stays and a hint follows.
 */
import '../garden.css';
import './grow.css';
import type { NurseryText } from '../../../content/nursery/activity';
import { gardenCaption, gardenPicture } from '../garden';
import type { Kind, Scene } from '../kind';

type Weather = 'rain' | 'sun';
interface Seed {
  stage: number;
  weather?: Weather;
  grewNow: boolean;
}

/**
 * The stage is the index of the weather due next, so 4 means grown. The captions need one entry
 * more than this list, for stages 0 to 4.
 */
const needed: readonly Weather[] = ['rain', 'sun', 'rain', 'sun'];

const captions: readonly NurseryText[] = [
  { en: 'The seed is tucked in the soil.', hinglish: 'Beej mitti mein hai.' },
  { en: 'A tiny root grows down.', hinglish: 'Chhoti jad neeche badhi.' },
  { en: 'Days later, a shoot reaches up.', hinglish: 'Kuchh din baad ankur upar nikla.' },
  { en: 'The little plant opens its leaves.', hinglish: 'Paudhe ke patte khul gaye.' },
  { en: 'Later, a flower opens!', hinglish: 'Baad mein phool khil gaya!' },
];

/**
 * Keyed by the weather that was brought, not by the one that is due.
 */
const notYet: Readonly<Record<Weather, NurseryText>> = {
  sun: { en: 'Sunshine! The seed still needs a drink.', hinglish: 'Dhoop aa gayi! Beej ko abhi paani chahiye.' },
  rain: { en: 'The soil is damp. Try some sunshine.', hinglish: 'Mitti geeli hai. Ab dhoop lao.' },
};

function bring(scene: Scene<'grow', Seed>, weather: Weather) {
  const { data } = scene;
  // At stage 0 rain is due: rain leads to stage 1, while sun leaves it at 0 and brings the hint
  // about a drink.
  const due = needed[data.stage] === weather;
  if (due) {
    scene.attempted();
    data.stage += 1;
  }
  // Set on every turn, so a turn out of order clears the mark left by the last growth.
  data.grewNow = due;
  data.weather = weather;
  if (weather === 'rain') scene.pour();
  scene.redraw();
  if (!due) scene.tell(notYet[weather]);
  // Only weather in its turn raises the stage, so this list is also the order in which the child's
  // helpful turns came.
  if (data.stage === needed.length) scene.win(needed);
}

/** A seed that grows by rain and sun, turn by turn. */
export const grow: Kind<'grow', Seed> = {
  begin: () => ({ stage: 0, grewNow: false }),
  draw(scene) {
    const { stage, weather, grewNow } = scene.data;
    const garden = gardenPicture({ potted: false, stage, wet: stage > 0, effect: weather, fresh: grewNow });
    garden.append(gardenCaption(scene.words(captions[stage]!)));
    // A grown plant is drawn without the sky pictures, so they can't call bring past the last
    // stage.
    if (stage === needed.length) return [garden];
    scene.hand.takesAnswers(garden);
    return [
      garden,
      scene.picture('rain', () => bring(scene, 'rain'), { className: 'sky-tool', movable: true, label: scene.words({ en: 'Bring the rain cloud', hinglish: 'Baarish ka baadal lao' }) }),
      scene.picture('sun', () => bring(scene, 'sun'), { className: 'sky-tool', movable: true, label: scene.words({ en: 'Bring the sun', hinglish: 'Suraj lao' }) }),
    ];
  },
  nextMove: ({ element: drawn, data }) => ({ press: drawn.querySelector(`[data-key="${needed[data.stage]}"]`)! }),
};
