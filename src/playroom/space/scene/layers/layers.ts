/*
 * Turns a scene's list of styles into layers that can be painted, in the order of the list. The
 * kind of a style picks its builder from a table, and the builder gets the style along with a
 * random source and the stretch to cover. The stretch runs from -900 to 900 beyond W times the
 * layer's p.
 */
import type { Place } from '../../land/planets';
import type { LayerStyle, SceneStyle } from '../../land/styles';
import { rng, strSeed } from '../../rules/numbers';
import type { Layer } from '../scenery';
import { W } from '../surroundings';
import { bands } from './bands';
import { boulders } from './boulders';
import { chunks } from './chunks';
import { cirrus } from './cirrus';
import { cliffsides } from './cliffsides';
import { clouds, haze } from './clouds';
import { cyclones } from './cyclones';
import { dunes } from './dunes';
import { dustband } from './dustband';
import { icebergs } from './icebergs';
import { kelp } from './kelp';
import type { Bed, Build } from './layer';
import { mountains } from './mountains';
import { peak } from './peak';
import { puffs } from './puffs';
import { reef } from './reef';
import { ridges } from './ridges';
import { scarps } from './scarps';
import { shield } from './shield';
import { terraces } from './terraces';
import { volcano } from './volcano';
import { wall } from './wall';

/**
 * The mapped type asks for an entry for each kind, so a new kind without a builder does not
 * compile.
 */
const LAYER: { [Kind in LayerStyle['kind']]: Build<Kind> } = {
  ridges, scarps, dunes, mountains, icebergs, volcano, peak, shield, wall, cliffsides, terraces, clouds, haze, bands, puffs, cirrus, reef, kelp, cyclones,
  chunks, boulders, dustband,
};

/**
 * The compiler cannot tell that kind and style belong together, hence the cast. It holds as long
 * as the caller takes both from one style.
 */
const build = <Kind extends LayerStyle['kind']>(kind: Kind, style: LayerStyle, bed: Bed) => (LAYER[kind] as (style: LayerStyle, bed: Bed) => Omit<Layer, 'p'>)(style, bed);

export const layLayers = ({ id }: Place, { layers }: SceneStyle): Layer[] =>
  layers.map((style, index) => {
    // The place in the list goes into the seed, so moving a layer deals it a new layout. At index
    // 2 with seed 5, 67 is added to the place's number.
    const seed = 'seed' in style ? style.seed : 0;
    return { p: style.p, ...build(style.kind, style, { r: rng(strSeed(id) + 31 * index + seed), x0: -900, x1: W * style.p + 900 }) };
  });
