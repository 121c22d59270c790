/** The drawings around the books. */
import type { ImageSourcePropType } from 'react-native';
import type { Shelf } from './shelves';

export const shelfButtons: Record<Shelf, ImageSourcePropType> = {
  all: require('../../../assets/stories/button-all.webp'),
  family: require('../../../assets/stories/button-family.webp'),
  saved: require('../../../assets/stories/button-saved.webp'),
};

/** They stand where a row has room left. */
export const ornaments: readonly ImageSourcePropType[] = [
  require('../../../assets/stories/cat.webp'),
  require('../../../assets/stories/plant.webp'),
  require('../../../assets/stories/elephant.webp'),
  require('../../../assets/stories/lantern.webp'),
  require('../../../assets/stories/teddy.webp'),
  require('../../../assets/stories/globe.webp'),
];

/** Each shelf has its own favourite: a bear that reads stands with the family's stories, a globe with those for the road. */
export const firstOrnament: Record<Shelf, number> = { all: 0, family: 4, saved: 5 };

export const shelfScenes = {
  notFound: require('../../../assets/stories/not-found.webp'),
  all: require('../../../assets/stories/language.webp'),
  family: require('../../../assets/stories/family.webp'),
  saved: require('../../../assets/stories/saved.webp'),
  moonGarden: require('../../../assets/stories/moon-garden.webp'),
  indoors: require('../../../assets/stories/indoors.webp'),
} satisfies Record<string, ImageSourcePropType>;
