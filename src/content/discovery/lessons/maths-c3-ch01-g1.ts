/*
 * Builds a class 3 lesson on solids and the flat shapes they show from different sides. Two local
 * helpers draw shapes by name, one with a label for teaching and one without for questions. The
 * pages start with the faces of a cube, go on to the two looks of a tin and end with a view from
 * the ceiling, and the questions ask the child to imagine such views or to count hidden faces.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

/**
 * Any number of shape names after the label go into one picture, so 'circle', 'rectangle' are
 * drawn together as the two looks of the tin. Despite the name it serves flat shapes too. The
 * label is free text: the worked example calls a 'cuboid' "A brick".
 */
const solid = (label: string, ...shapes: string[]) => conceptPicture(label, { kind: 'shape', shapes });
/**
 * Leaves out the label, which could name the shape that the child is meant to recognise.
 */
const asked = (...shapes: string[]) => askedPicture({ kind: 'shape', shapes });

/**
 * The explorer labels name the solid, not the shape seen from above, so the ant's question stays
 * open: a square for the cube, a circle for sphere and cylinder, a rectangle for the cuboid. The
 * reveal of the hidden faces calls conceptPicture directly because it needs labels for the single
 * shapes, one for each of the three rectangles, which solid doesn't take. Both counts start from
 * six faces: 6 − 3 = 3 for the brick and 6 − 1 = 5 for the dice, where the wrong choice 6 forgets
 * the visible face. With picture choices, right has to equal the name given to pictured.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c3-ch01-g1',
  title: 'From above, from the side',
  grade: 'class-3',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how one thing can show two different shapes.',
  away: 'Look at a tin from above, then from the side. Draw both shapes! Then try a bowl.',
  teaching: [
    taught({
      title: 'Flat sides',
      text: 'A cube has six flat sides. We call them faces. Look straight at any face: it is a square!',
      cues: [points('cube')],
      participation: { en: 'Find a box at home. Count its faces, the hidden ones, too.', hi: 'घर में एक डिब्बा ढूँढो। उसके छिपे फलक भी गिनो।' },
      visual: [solid('A cube', 'cube')],
    }),
    taught({
      title: 'A tin has two looks',
      text: 'From above, a tin is a circle. From the side, it is a rectangle.',
      cues: [points('circle', { across: 0.27 }), points('rectangle', { across: 0.73 })],
      participation: { en: 'Look down on a tin, then crouch beside it.', hi: 'डिब्बे पर झुककर देखो, फिर उसके सामने बैठकर।' },
      visual: [solid('A cylinder', 'cylinder'), solid('A circle and a rectangle', 'circle', 'rectangle')],
    }),
    taught({
      title: 'An ant on the ceiling',
      text: 'You are an ant on the ceiling, and you look down. Which shape do you see from up there?',
      participation: { en: 'Draw each shape in the air.', hi: 'हर आकार हवा में बनाओ।' },
      visual: [],
      explorer: [[solid('A cube', 'cube')], [solid('A sphere', 'sphere')], [solid('A cylinder', 'cylinder')], [solid('A cuboid', 'cuboid')]],
    }),
  ],
  guide: [
    { title: 'Cube', text: 'Six faces, all of them squares.', visual: [solid('A cube', 'cube')] },
    { title: 'Cuboid', text: 'Six faces, like a brick or a matchbox.', visual: [solid('A cuboid', 'cuboid')] },
    { title: 'Cylinder', text: 'A circle above, a circle below, and a curved side.', visual: [solid('A cylinder', 'cylinder')] },
    { title: 'Sphere', text: 'No flat face and no corner. Round like a ball.', visual: [solid('A sphere', 'sphere')] },
  ],
  worked: {
    title: 'The hidden faces',
    text: 'A brick lies on the table. You see three of its faces. How many are hidden?',
    revealedText: 'A brick has six faces. Three are hidden: one below, one behind, and one on the other side.',
    visual: [solid('A brick', 'cuboid')],
    revealedVisual: [conceptPicture('The three hidden faces', { kind: 'shape', shapes: ['rectangle', 'rectangle', 'rectangle'], labels: ['Below', 'Behind', 'Other side'] })],
  },
  questions: [
    asks({
      prompt: 'A crow flies over a brick and looks straight down. Which shape does it see?',
      choices: [pictured('square', asked('square')), pictured('circle', asked('circle')), pictured('rectangle', asked('rectangle')), pictured('triangle', asked('triangle'))],
      right: 'rectangle',
      hint: 'Lay your hand flat on a box. Two sides are longer than the others.',
      explanation: 'The crow sees only the top: a rectangle, longer than it is wide.',
    }),
    asks({
      prompt: 'Which one is always a circle, from above and from each side?',
      choices: [pictured('cylinder', asked('cylinder')), pictured('sphere', asked('sphere')), pictured('cube', asked('cube')), pictured('cuboid', asked('cuboid'))],
      right: 'sphere',
      hint: 'Look at each one twice: from above, and then from the side.',
      explanation: 'The sphere! A cylinder is a circle from above, but not from the side.',
    }),
    asks({
      prompt: 'You hold a dice close to your eye, and see just one face. How many are hidden?',
      choices: ['5', '6', '3'],
      right: '5',
      hint: 'A dice is a cube. Take away the face that you see.',
      explanation: 'Six faces, and you see one. Five are hiding.',
      visual: [asked('square')],
    }),
    asksElsewhere({
      prompt: 'From the roof it is a circle, from the gate a rectangle. What stands in the yard?',
      choices: ['a football', 'a brick', 'a water drum'],
      right: 'a water drum',
      hint: 'Look for the thing that has two looks.',
      explanation: 'The drum is round from above, and straight from the side.',
    }),
  ],
};
