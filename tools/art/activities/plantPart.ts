/** A plant of which one part is bright; the others only tell where it sits. */
import { inks } from '../../../src/pictures/palette';
import { box, line, path } from '../../../src/pictures/shapes';
import { at, leaf } from '../shapes';
import { framed } from './places';

const { leaf: green, sky } = inks;

const parts = {
  roots: line('M80 96Q62 108 44 112M80 96Q74 122 58 142M80 96Q84 126 80 150M80 96Q92 120 106 140M80 96Q100 106 120 112', '#F7E7CF', 7),
  stem: line('M80 98Q84 64 80 26', green[2], 11),
  leaves: leaf(82, 72, 48, green[1], green[2], -62) + leaf(82, 66, 48, green[1], green[2], 62) + leaf(80, 40, 42, green[1], green[2], -34) + leaf(80, 38, 42, green[1], green[2], 38),
};

/** A wide one is lower on the screen. */
export const plantPart = (bright: keyof typeof parts, width = 160) =>
  framed(
    width, 160,
    box(0, 0, width, 160, 22, sky[0]) + path(`M0 98Q${width / 2} 90 ${width} 98V138Q${width} 160 ${width - 22} 160H22Q0 160 0 138Z`, '#B98553') +
      at(width / 2 - 80, 0, (Object.keys(parts) as (keyof typeof parts)[]).map((name) => (name === bright ? parts[name] : `<g opacity=".2">${parts[name]}</g>`)).join('')),
  );
