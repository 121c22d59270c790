import { between, cap, wave } from './curves';
import { turn, type Motions } from './motions';

/** The visitor lifts her hand once she is seen, and waves twice. */
export const visitorMotions: Motions = {
  'visitor-wave': ({ u, from, to }, [x = 0, y = 0]) => {
    const seen = from === to ? from : to > from ? between(u, 0.35, 0.62) : 1 - between(u, 0, 0.24);
    return { transform: turn(seen * (-12 + 27 * wave(cap((u - 0.39) / 0.61), 2)), x, y) };
  },
};
