/*
 * Joins each companion's text with its poster and looks companions up by id.
 */
import type { ImageSourcePropType } from 'react-native';
import { companions, type CompanionId } from './companions';

export interface CompanionRecord {
  id: CompanionId;
  name: string;
  image: ImageSourcePropType;
  description: string;
  color: string;
}

/**
 * The type demands a poster for every companion id. The paths are written out because the bundler
 * has to find them at build time.
 */
const posters: Record<CompanionId, ImageSourcePropType> = {
  tavro: require('../../assets/content/companions/tavro-home-poster.webp'),
  pelu: require('../../assets/content/companions/pelu-home-poster.webp'),
  rupo: require('../../assets/content/companions/rupo-poster.png'),
  uvi: require('../../assets/content/companions/uvi-poster.png'),
  'space-fox': require('../../assets/content/companions/space-fox.png'),
};

/**
 * Keeps the order of companions, whose first entry is the fallback below.
 */
export const COMPANIONS: readonly CompanionRecord[] = companions.map((companion) => ({ ...companion, image: posters[companion.id] }));

/** Anyone unknown is Tavro. */
export const companionById = (id?: string | null) => COMPANIONS.find((companion) => companion.id === id) ?? COMPANIONS[0]!;
