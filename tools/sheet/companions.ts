import type { Act } from '../../src/companion/acting/act';
import { plays } from '../../src/companion/acting/plays';
import { states } from '../../src/companion/acting/states';
import { cast } from '../../src/companion/rigs/cast';
import { drawPortrait } from '../../src/companion/rigs/rig';
import type { SheetPicture } from './render';

const acts: [string, Act][] = [...Object.entries(states), ...Object.entries(plays).map(([name, act]): [string, Act] => [`play ${name}`, act])];

/** Every companion in every state and at play. A bouncing or wandering part is shown as far as it goes. */
const pictures: SheetPicture[] = Object.entries(cast).flatMap(([id, rig]) =>
  acts.map(([name, { pose, waves = [], mark }]) => {
    const away = Object.fromEntries(waves.filter(({ part }) => part === 'lift' || part === 'aside').map(({ part, size }) => [part, size]));
    return { name: `${id} ${name}`, svg: drawPortrait(rig, { ...pose, ...away }, undefined, mark) };
  }),
);
export default pictures;
