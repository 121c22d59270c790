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

export const shelfScenes = {
  notFound: require('../../../assets/stories/not-found.webp'),
  all: require('../../../assets/stories/language.webp'),
  family: require('../../../assets/stories/family.webp'),
  saved: require('../../../assets/stories/saved.webp'),
  moonGarden: require('../../../assets/stories/moon-garden.webp'),
  indoors: require('../../../assets/stories/indoors.webp'),
} satisfies Record<string, ImageSourcePropType>;
