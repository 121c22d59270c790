import { hands, type Act } from './act';

/**
 * A companion hears a child speak: eyes on the child, a hand behind the ear, and nearer with every word. The louder the child
 * is, from 0 to 1, the more of her listens.
 */
export const hearing = (voice: number): Act => ({
  pose: {
    ...hands([30, 316], [97, 186, 'open']),
    lookX: 0,
    lookY: 0.1,
    turn: 0,
    lean: 5 + voice * 5,
    tilt: 9 + voice * 7,
    squash: -0.2 - voice * 0.5,
    nod: 0.15 + voice * 0.25,
    ears: 0.6 + voice * 0.9,
    tail: 0.3 + voice * 0.5,
    wide: 0.2 + voice * 0.8,
    browRaise: 0.4 + voice * 0.6,
    smile: 0.8,
    mouthOpen: voice * 0.3,
    mark: 0.5 + voice * 0.6,
  },
  mark: 'sound',
});
