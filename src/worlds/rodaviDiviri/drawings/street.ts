/*
 * Maps the names of the street's things to their drawing functions and joins the motions of
 * stalls, vehicles and workers. A motion name used in two of these tables would resolve to the one
 * spread last.
 */
import type { PlaceArt } from './placeArt';
import { chaiSeller, fruitCart, stallMotions, sugarcanePress, trafficLight } from './street/stalls';
import { auto, bicycle, bus, car, passengerTrain, schoolVan, scooter, tractor, vehicleMotions } from './street/vehicles';
import { fireEngine, postbox, trafficOfficer, workerMotions } from './street/workers';

export const streetArt: PlaceArt = {
  drawings: {
    traffic: trafficLight,
    postbox,
    chaiwala: chaiSeller,
    press: sugarcanePress,
    'fruit-cart': fruitCart,
    auto,
    bus,
    car,
    guard: trafficOfficer,
    'school-van': schoolVan,
    bicycle,
    scooter,
    train: passengerTrain,
    tractor,
    'fire-engine': fireEngine,
  },
  motions: { ...stallMotions, ...vehicleMotions, ...workerMotions },
};
