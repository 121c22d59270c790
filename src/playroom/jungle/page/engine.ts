/**
 * The jungle's engine. Every script of the page finds these functions by their names on `globalThis`, and may put its own in their
 * place: so the page, too, asks here whenever it needs one. Rules and drawings call one another directly.
 */
import { clamp } from '../../../lib/clamp';
import { nRestore } from '../../saves/jungleState';
import { nDrawAnimal, nDrawWildAnimal, nMouth, villageDrawAnimal, villageHead } from '../drawings/animals/drawAnimal';
import { nDrawClue } from '../drawings/clue';
import { nGround, niSample } from '../drawings/ground';
import { nDrawOverview, nOverviewCrown } from '../drawings/overview';
import { nDrawWaterDetails, npDrawTerrainDetails } from '../drawings/river';
import { nlAddHabitatActors } from '../drawings/standing';
import { nDrawLivingGround, villageDrawGround, villageDrawProps } from '../drawings/villageScene';
import { nActivate, nNewAnimal, nPet, nStartFollow, type Posed } from '../rules/animal';
import { nCell } from '../rules/cell';
import { nDiscoveryKey, nDiscoverySites, nHabitatOf, nSiteKind, nSiteLabel, type DiscoverySite } from '../rules/discovery';
import { nApproachFood, nOfferFood, nProp, nStepProp } from '../rules/food';
import { nResolveHerdSpace } from '../rules/herd';
import { N_SIZE, nInWater, nRiver, nRiverRow, nSeed } from '../rules/land';
import { N_ACTIONS, N_DIET, N_FOOD, N_SPECIES } from '../rules/species';
import { nStepAnimal } from '../rules/stepAnimal';
import { niMakeCell, type VillageKind } from '../rules/village';
import * as mapView from './view';

const rules = {
  N_SIZE, N_SPECIES, N_ACTIONS, N_FOOD, N_DIET, nRestore,
  nClamp: clamp, nSeed, nRiver, nRiverRow, nInWater, nCell, niMakeCell, nNewAnimal, nProp,
  nActivate, nPet, nStartFollow, nStepAnimal, nResolveHerdSpace, nOfferFood, nApproachFood, nStepProp,
  nDiscoveryKey, nDiscoverySites, nSiteKind, nSiteLabel, nHabitatOf,
  ...mapView, nMapOverviewZoom: mapView.nClosestZoom,
  niSample, nGround, npDrawTerrainDetails, nDrawWaterDetails, nDrawLivingGround, nlAddHabitatActors, nDrawAnimal, nDrawWildAnimal, nMouth, nDrawClue, nDrawOverview, nOverviewCrown,
  villageHead, villageDrawAnimal, villageDrawGround, villageDrawProps,
};

interface Spot {
  x: number;
  y: number;
}

interface Place extends Spot {
  zoom: number;
}

export type Country = 'canopy' | 'river' | 'grassland' | 'forest';

/** What the page itself puts there as it opens. */
export interface PageParts {
  N_AUDIO_DATA: Readonly<Record<string, string>>;
  openJungle(): void;
  frameJungle(seconds: number): void;
  /** Opens the cells that come near, and closes those that were left behind. */
  nEnsure(): void;
  /** Keeps where the child looks, whom it has found and what lies there. */
  nRemember(): void;
  nSay(line: string): void;
  nCloseFood(): void;
  nFound(animal: Posed): boolean;
  nReveal(site: DiscoverySite, loud?: boolean): void;
  /** "animal:lion" is a lion's voice. */
  nSound(kind: string, heard?: { from?: Spot; volume?: number; rate?: number }): void;
  /** Called in every touch. */
  nUnlock(): void;
  nTravel(to: Place, lasts?: number): void;
  /** Where the view shows all of them, as large as it may. */
  nFitAnimals(shown: readonly Posed[], closest: number, basket?: boolean): Place;
  nShowOverview(): void;
  nRememberView(): void;
  nUpdateNavigation(): void;
  nVisitHabitat(kind: Country | 'village'): void;
  /** Whom a country shows first, with its neighbours as large as the window allows. */
  nHabitatPoint(kind: Country): { camera: Place; id: string; kind: Country } | undefined;
  villageEnter(kind?: VillageKind): void;
  villageLeave(): void;
  villageSync(): void;
}

export const engine: typeof rules & PageParts = Object.assign(globalThis as unknown as PageParts, rules);
