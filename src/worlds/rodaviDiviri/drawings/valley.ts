/*
 * Gathers the valley's drawings under short keys, so that pterosaur leads to pteranodon, and
 * merges their motions into one table. The spread order matters if both tables ever hold the same
 * name: the entry from dinosaurMotions would win.
 */
import type { PlaceArt } from './placeArt';
import { dinosaurMotions } from './valley/dinosaur';
import { ankylosaurus, brachiosaurus, diplodocus, stegosaurus, triceratops } from './valley/fourFooted';
import { fern, fossil, landMotions, nest, pteranodon, volcano } from './valley/land';
import { pachycephalosaurus, parasaurolophus, trex, velociraptor } from './valley/upright';
import { baryonyx, spinosaurus } from './valley/water';

export const valleyArt: PlaceArt = {
  drawings: {
    volcano,
    pterosaur: pteranodon,
    fern,
    fossil,
    nest,
    trex,
    triceratops,
    stego: stegosaurus,
    brachio: brachiosaurus,
    ankylo: ankylosaurus,
    diplo: diplodocus,
    para: parasaurolophus,
    spino: spinosaurus,
    pachy: pachycephalosaurus,
    raptor: velociraptor,
    baryonyx,
  },
  motions: { ...landMotions, ...dinosaurMotions },
};
