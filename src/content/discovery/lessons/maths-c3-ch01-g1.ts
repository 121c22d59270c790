import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

const solid = (label: string, ...shapes: string[]) => conceptPicture(label, { kind: 'shape', shapes });
const asked = (...shapes: string[]) => askedPicture({ kind: 'shape', shapes });

const lesson: WrittenLesson = {
  id: 'maths-c3-ch01-g1',
  title: 'From above, from the side',
  grade: 'class-3',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how one thing shows a different shape from each side.',
  away: 'Hold a glass above your head, then in front of you. Draw both shapes that you see!',
  teaching: [
    taught({
      title: 'Flat sides',
      text: 'A cube has six flat sides, called faces. Each face is a square, from wherever you look straight at it.',
      cues: [points('cube')],
      participation: { en: 'Find a box at home. Count its faces, the hidden ones, too.', hi: 'घर में एक डिब्बा ढूँढो। उसके छिपे फलक भी गिनो।' },
      visual: [solid('A cube', 'cube')],
    }),
    taught({
      title: 'A tin has two looks',
      text: 'From above a tin is a circle. From the side it looks like a rectangle.',
      cues: [points('circle'), points('rectangle')],
      participation: { en: 'Bend over your tin, then crouch before it.', hi: 'डिब्बे पर झुककर देखो, फिर उसके सामने बैठकर।' },
      visual: [solid('A cylinder', 'cylinder'), solid('A circle and a rectangle', 'circle', 'rectangle')],
    }),
    taught({
      title: 'Walk along the shelf',
      text: 'Which of these can roll, and which can stand? Turn the pictures and decide for each.',
      participation: { en: 'Say roll, stand, or both!', hi: 'बोलो: लुढ़केगा, खड़ा रहेगा, या दोनों!' },
      visual: [],
      explorer: [[solid('A cube', 'cube')], [solid('A sphere', 'sphere')], [solid('A cylinder', 'cylinder')], [solid('A cuboid', 'cuboid')]],
    }),
  ],
  guide: [
    { title: 'Cube', text: 'Six faces, all of them squares.', visual: [solid('A cube', 'cube')] },
    { title: 'Cuboid', text: 'Six faces. Most of them are long.', visual: [solid('A cuboid', 'cuboid')] },
    { title: 'Cylinder', text: 'Two round faces, and a curved side.', visual: [solid('A cylinder', 'cylinder')] },
    { title: 'Sphere', text: 'No face and no corner. Round on all sides.', visual: [solid('A sphere', 'sphere')] },
  ],
  worked: {
    title: 'The hidden faces',
    text: 'A brick lies on the table. You see three of its faces at once. How many are hidden?',
    revealedText: 'A brick has six faces. Six minus three: the other three are behind it and below.',
    visual: [solid('A brick', 'cuboid')],
    revealedVisual: [solid('A brick', 'cuboid')],
  },
  questions: [
    asks({
      prompt: 'A tin of ghee stands on the floor. You look straight down on it. What do you see?',
      choices: [pictured('rectangle', asked('rectangle')), pictured('triangle', asked('triangle')), pictured('circle', asked('circle')), pictured('square', asked('square'))],
      right: 'circle',
      hint: 'Think of the lid. Which shape does it have?',
      explanation: 'Only the lid can be seen: a circle.',
    }),
    asks({
      prompt: 'Which one looks the same from every side?',
      choices: [pictured('cube', asked('cube')), pictured('cylinder', asked('cylinder')), pictured('sphere', asked('sphere')), pictured('cuboid', asked('cuboid'))],
      right: 'sphere',
      hint: 'Walk around each of them once, and don’t forget to look from above.',
      explanation: 'The sphere! Above, below, left or right: always a circle.',
    }),
    asks({
      prompt: 'You hold a dice right before your eye and see just one face. How many are hidden?',
      choices: ['3', '5', '4'],
      right: '5',
      hint: 'A dice is a cube. How many faces has it altogether?',
      explanation: 'Six faces, and you see one. Five are hiding.',
    }),
    asksElsewhere({
      prompt: 'From the roof Ravi sees a circle in the yard. From the gate Asha sees a rectangle there. What is it?',
      choices: ['a football', 'a water drum', 'a brick'],
      right: 'a water drum',
      hint: 'Both are right! Find the thing that has two looks.',
      explanation: 'The drum is round from above, and straight from the side.',
    }),
  ],
};

export default lesson;
