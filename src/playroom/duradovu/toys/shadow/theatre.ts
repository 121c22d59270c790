/** A cloth, a lamp in front of it, and the shadows of what stands between. The four toys of the island share it. */
import { clamp } from '../../../../lib/clamp';
import type { Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import type { Stage } from '../../stage';

export interface Puppet extends Point {
  /** 1 looks to the right. */
  way: number;
  draw(surface: Surface): void;
}

interface Lamp {
  /** Across, from the middle of the cloth. */
  x: number;
  /** 0 far from the puppets, 1 close to them: their shadows are large then. */
  close: number;
  colour: string;
  shines: number;
}

function createTheatre({ width, floor, wide }: Stage) {
  const cloth = { x: width / 2, y: floor - (wide ? 132 : 208), width: wide ? 400 : Math.min(306, width * 0.84), height: wide ? 190 : 236 };
  const lamp: Lamp = { x: 0, close: 0.2, colour: '#FFE9B0', shines: 1 };
  const puppets: Puppet[] = [];
  const size = () => 1 + lamp.close * 0.9;
  return {
    cloth,
    lamp,
    puppets,
    size,
    /** Where a puppet's shadow falls. */
    shadowOf: ({ x, y }: Point): Point => ({ x: cloth.x + lamp.x + (x - lamp.x) * size(), y: cloth.y + 40 + (y - 40) * size() }),
    /** Where a puppet must be held for its shadow to fall there. */
    puppetAt: (to: Point): Point => ({
      x: clamp((to.x - cloth.x - lamp.x) / size() + lamp.x, -cloth.width / 2, cloth.width / 2),
      y: clamp((to.y - cloth.y - 40) / size() + 40, -cloth.height / 2 + 24, cloth.height / 2 - 30),
    }),
  };
}

type Theatre = ReturnType<typeof createTheatre>;
const theatres = new WeakMap<Stage, Theatre>();

export function theatreOf(stage: Stage) {
  const known = theatres.get(stage) ?? createTheatre(stage);
  theatres.set(stage, known);
  return known;
}
