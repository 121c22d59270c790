/*
 * Gathers the toy drawings as functions under their own keys, some renamed, such as top for
 * spinningTop, and joins them with the games' table of motions.
 */
import type { PlaceArt } from './placeArt';
import { ball, blocks, bubbleWand, dhol, gameMotions, marbles, rings, spinningTop, tabla, toyTrain } from './toys/games';
import { kite, pinwheel, pullDuck, puppet, robot, rocker } from './toys/strings';

export const toysArt: PlaceArt = {
  drawings: {
    kite,
    puppet,
    pinwheel,
    robot,
    rocker,
    top: spinningTop,
    tabla,
    dhol,
    'toy-train': toyTrain,
    marbles,
    rings,
    blocks,
    'bubble-wand': bubbleWand,
    'pull-duck': pullDuck,
    ball,
  },
  motions: gameMotions,
};
