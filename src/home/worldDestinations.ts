/*
 * Builds the list of worlds for the menu from two sources: entries written out here, each with its
 * own route, and the playrooms of EXPLORER_WORLDS, which share one route and differ in its
 * parameter. Both take the same shape, so whoever reads the list need not tell them apart.
 */
import { EXPLORER_WORLDS } from '../content/explorerWorlds';

/** A bubble of the Worlds menu, in both interface languages. `spoken` is what a screen reader says, where that is more than the label. */
interface WorldDestination {
  id: string;
  label: { en: string; hi: string };
  spoken?: { en: string; hi: string };
  route: string;
}

/**
 * Checked against WorldDestination without losing the names of its keys, so that the list below
 * can pick each entry by name and place it freely.
 */
const hostedWorlds = {
  harbour: {
    id: 'harbor-town',
    label: { en: 'Zirodu Vovo', hi: 'Bandargaah' },
    spoken: {
      en: 'Zirodu Vovo. Turn the handle and watch the boat rise.',
      hi: 'Bandargaah. Hattha ghumao aur naav ko upar uthte dekho.',
    },
    route: '/harbor-town',
  },
  spelling: {
    id: 'deruvozo-rera',
    label: { en: 'Deruvozo Rera', hi: 'Deruvozo Rera' },
    spoken: {
      en: 'Deruvozo Rera. Play with everyday objects and spell their names.',
      hi: 'Deruvozo Rera. Cheezon se khelo aur akshar lagaao.',
    },
    route: '/deruvozo-rera',
  },
  listening: {
    id: 'rodavi-diviri',
    label: { en: 'Rodavi Diviri', hi: 'Rodavi Diviri' },
    spoken: {
      en: 'Rodavi Diviri. Touch the people, animals and everyday objects to hear them.',
      hi: 'Rodavi Diviri. Cheezon ko chhoo kar unki awaazein suno.',
    },
    route: '/rodavi-diviri',
  },
  dinosaurs: {
    id: 'dinosaur-world',
    label: { en: 'Dinosaur World', hi: 'Dinosaur ki Duniya' },
    spoken: {
      en: 'Dinosaur World. Find food and follow the dinosaurs.',
      hi: 'Dinosaur ki duniya. Khana dhoondho aur dinosaur ke saath chalo.',
    },
    route: '/dinosaur-world',
  },
  home: {
    id: 'our-home',
    label: { en: 'Our Home', hi: 'Hamara Ghar' },
    spoken: {
      en: 'Our Home. Explore two floors, cook dinner, and collect honey in the garden.',
      hi: 'Hamara Ghar. Do manzil ghoomo, khana banao aur bageeche se shahad lao.',
    },
    route: '/our-home',
  },
} satisfies Record<string, WorldDestination>;

/**
 * Looked up by id when the playrooms are mapped, so its keys have to stay in step with
 * EXPLORER_WORLDS.
 */
const playroomHinglish: Record<(typeof EXPLORER_WORLDS)[number]['id'], string> = {
  journey: 'Dazaro Vudur',
  jungle: 'Jungle',
  space: 'Antariksh',
  mechanical: 'Machines',
  duradovu: 'Duradovu',
};

/**
 * The first playroom is split off so that it can stand apart from the rest. The id 'space' becomes
 * the Hindi label 'Antariksh' and the route '/playroom?world=space'; playrooms have no spoken text
 * of their own.
 */
const [firstPlayroom, ...otherPlayrooms] = EXPLORER_WORLDS.map(
  ({ id, title }): WorldDestination => ({ id, label: { en: title, hi: playroomHinglish[id] }, route: `/playroom?world=${id}` }),
);

/**
 * This is the order of the destinations. It relies on EXPLORER_WORLDS having at least one entry,
 * since the first playroom is taken as present.
 */
export const worldDestinations: readonly WorldDestination[] = [
  hostedWorlds.harbour,
  hostedWorlds.spelling,
  hostedWorlds.listening,
  hostedWorlds.dinosaurs,
  firstPlayroom!,
  hostedWorlds.home,
  ...otherPlayrooms,
];
