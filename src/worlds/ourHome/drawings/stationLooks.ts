/*
 * Joins the tables of the eight rooms into one, so that a look can be found by the key of its
 * station alone.
 */
import type { StationKey } from '../stations';
import type { StationLook } from './look';
import { bathroomStations } from './stations/bathroom';
import { bedroomStations } from './stations/bedroom';
import { commonRoomStations } from './stations/commonRoom';
import { diningRoomStations } from './stations/diningRoom';
import { gardenStations } from './stations/garden';
import { kitchenStations } from './stations/kitchen';
import { laundryStations } from './stations/laundry';
import { playLoftStations } from './stations/playLoft';

/**
 * The type fails to compile if a station has no look. Should two rooms use one key, the later
 * wins.
 */
export const stationLooks: Readonly<Record<StationKey, StationLook>> = {
  ...gardenStations,
  ...kitchenStations,
  ...bedroomStations,
  ...bathroomStations,
  ...laundryStations,
  ...diningRoomStations,
  ...commonRoomStations,
  ...playLoftStations,
};
