/*
 * Holds one week of nursery content as plain data: six activities, each with a teaching text, a
 * task for home and three questions. The answer is a position in choices, counted from 0, so for
 * the choices 2, 3, 1 the answer 0 means “2”. Pictures and artwork for the choices follow the same
 * order, so moving a choice means moving its picture and perhaps the answer too. Drawings used
 * more than once are built at the top and shared. Wording matters beyond the text: ideaOf in
 * littleIdeas.ts reads the prompt and scene of the numbers questions to choose the idea shown
 * before them.
 */
import { choicePicture, plantPicture, seedlingPicture } from '../../../pictures/conceptPictures';
import type { ClassWeek } from '../activity';
import { animal, answers, concept, objects, story, toExplore } from '../artwork';
import { counted } from '../scenes';

/** Three to four years old. Nobody reads yet: every sentence is heard, and most answers are pictures. */

const plant = plantPicture('A young plant stands on the soil. Its roots reach down below.');
/**
 * Shown with the first and the third notice question, while plant belongs to the teaching step and
 * the second. It gets toExplore where plant has a written sentence. The first question asks what
 * can be seen on the plant, and its answer is the leaf at position 2, so a sentence here that
 * named the leaves would give the answer away.
 */
const seedling = seedlingPicture(toExplore);
/** Each answer is one thing. */
const things = (...names: readonly string[]) => answers(...names.map((name) => [`nursery-week1/${name}`, name] as const));
/**
 * One picture for the teaching step and all three create questions, so a change to it shows in
 * four places. Its sentence mentions the empty plate but neither how Asha feels nor what Kabir
 * has. Those are the answers to the first two questions, 😟 at position 0 and 🍌 at position 1, and
 * a fuller sentence would tell them too early. In these questions the names given to things()
 * repeat the choices in the same order, which keeps each picture with its answer.
 */
const friends = story('tiffin-time', 'Two friends sit side by side. One plate is empty.');

/** A little garden, and the number two. */
export const nurseryWeek1: ClassWeek = {
  numbers: {
    title: 'Two little apples',
    description: 'Finding two, counting two, and seeing which group has more.',
    teaching: 'You have two eyes. You have two hands. One, two! Today we look for two.',
    artwork: [concept({ kind: 'count', groups: [2], label: 'Groups containing 2 counters.' })],
    away: 'Find two things that go together, like your shoes. Put them side by side and say: one, two.',
    questions: [
      {
        prompt: 'Where are two apples?',
        scene: 'You have two eyes. You have two hands. One, two!',
        choices: ['2', '3', '1'],
        answer: 0,
        hint: 'Count one picture first. Then count the next picture.',
        explanation: 'One, two. Just like your eyes!',
        pictures: { choices: [counted([2, 'apple']), counted([3, 'apple']), counted([1, 'apple'])] },
        artwork: { visual: [objects('apple', 1)] },
      },
      {
        prompt: 'How many stars can you see?',
        scene: '⭐ ⭐',
        choices: ['2', '1', '3'],
        answer: 0,
        hint: 'Say “one” for the first star. Then go on to the next star.',
        explanation: 'One, two. You can see two stars.',
        pictures: { scene: counted([2, '⭐']) },
        artwork: { visual: [objects('star', 2)] },
      },
      {
        prompt: 'Which has more berries? How many are there?',
        scene: 'Two little mats with berries. Look at both.',
        choices: ['1', '2', '4'],
        answer: 1,
        hint: 'Find the mat with more berries. Count only those.',
        explanation: 'Two berries are more than one berry.',
        pictures: { scene: counted([1, 'berry'], [2, 'berry']), choices: [counted([1, 'berry']), counted([2, 'berry']), null] },
        artwork: { visual: [concept({ kind: 'count', object: 'strawberry', groups: [1, 2] })] },
      },
    ],
  },
  notice: {
    title: 'A thirsty little plant',
    description: 'A plant drinks with its roots, and we can give it water.',
    teaching: 'The plant is thirsty! Its roots sit in the soil and drink the water. Then the leaves get some too.',
    artwork: [plant],
    away: 'Take a little cup of water to a plant with a grown-up. Pour it slowly on the soil.',
    questions: [
      {
        prompt: 'What can you see on this little plant?',
        scene: '🌱',
        choices: ['🌸', '🍎', '🍃'],
        answer: 2,
        hint: 'Look at the top of the plant.',
        explanation: 'It has little green leaves. It is still a baby plant.',
        artwork: { visual: [seedling] },
      },
      {
        prompt: 'The plant is thirsty. What can we give it?',
        scene: '🌱',
        choices: ['💧', '🥛', '🍌'],
        answer: 0,
        hint: 'Look at the roots, down in the soil. Slurp like they do!',
        explanation: 'Plants drink water, not milk.',
        artwork: { visual: [plant] },
      },
      {
        prompt: 'Who else gets thirsty?',
        scene: '🌱',
        choices: ['🧸', '🪨', '🐶'],
        answer: 2,
        hint: 'Look for someone who can really drink.',
        explanation: 'A dog needs water too. Teddy only drinks in a game.',
        artwork: { visual: [seedling] },
      },
    ],
  },
  pattern: {
    title: 'Flower, leaf, flower',
    description: 'Two things that take turns, in pictures and in claps.',
    teaching: 'Flower, leaf, flower, leaf. They take turns! Say it like a song, and you know what comes next.',
    away: 'Clap, stamp, clap, stamp around the room. Then stop, and let your grown-up do the next one.',
    questions: [
      {
        prompt: 'Flower, leaf, flower, leaf. What comes now?',
        scene: '🌸 🍃 🌸 🍃 ?',
        choices: ['🍃', '🍌', '🌸'],
        answer: 2,
        hint: 'Start at the beginning and say the row like a song.',
        explanation: 'After the leaf, it is the flower’s turn.',
      },
      {
        prompt: 'They are walking in a line. Who comes now?',
        scene: '🐱 🐶 🐱 🐶 🐱 ?',
        choices: ['🐱', '🐶', '🐘'],
        answer: 1,
        hint: 'See who walks behind the first cat.',
        explanation: 'Behind each cat walks a dog.',
      },
      {
        prompt: 'Clap, stamp, clap, stamp. What do we do now?',
        scene: '👏 🦶 👏 🦶 ?',
        choices: ['🦶', '👏', '👂'],
        answer: 1,
        hint: 'Do it with your hands and feet, from the beginning.',
        explanation: 'After the stamp, we clap again.',
      },
    ],
  },
  create: {
    title: 'One for you, one for me',
    description: 'A friend has nothing to eat, and we find something to share.',
    teaching: 'It is tiffin time. Kabir has two bananas. Asha has none. One for you, one for me!',
    artwork: [friends],
    away: 'Share a snack with someone at home. Say: one for you, one for me.',
    questions: [
      {
        prompt: 'Asha’s plate is empty. How does she feel?',
        scene: 'Oh no! Look at Asha.',
        choices: ['😟', '😄', '😴'],
        answer: 0,
        hint: 'Make the face you make when there is no snack for you.',
        explanation: 'She is hungry and a little sad.',
        artwork: { visual: [friends], choices: things('😟', '😄', '😴') },
      },
      {
        prompt: 'Asha is hungry. What is on Kabir’s plate to share?',
        scene: 'Kabir sees her empty plate.',
        choices: ['🍎', '🍌', '🥛'],
        answer: 1,
        hint: 'Look at Kabir’s plate. Say what lies there.',
        explanation: 'He has two bananas. That is enough for two friends!',
        artwork: { visual: [friends], choices: things('🍎', '🍌', '🥛') },
      },
      {
        prompt: 'Kabir gives Asha a banana. How does she feel now?',
        scene: 'One for you, one for me!',
        choices: ['😄', '😴', '😟'],
        answer: 0,
        hint: 'Take a pretend banana from a friend. Show us your face!',
        explanation: 'Now both friends munch, and both are glad.',
        artwork: { visual: [friends], choices: things('😄', '😴', '😟') },
      },
    ],
  },
  english: {
    title: 'Listen! Who is it?',
    description: 'Hearing a sound, and saying the name that goes with it.',
    teaching: 'Fish! Say it with me: fish. The fish goes swish, swish in the water.',
    artwork: [concept({ kind: 'swim', label: 'A fish swims through water using its fins.', word: 'Swish, swish!' })],
    away: 'Sit close to a grown-up. Close your eyes and listen. Say one thing that you hear.',
    questions: [
      {
        prompt: 'Who says meow, meow?',
        scene: '',
        choices: ['dog', 'rabbit', 'cat'],
        answer: 2,
        hint: 'Say hello to each animal. Then answer with its own sound.',
        explanation: 'Meow, meow! That is how a cat says hello.',
        artwork: { choices: [[animal('dog')], [animal('rabbit')], [animal('cat')]] },
      },
      {
        prompt: 'What makes this sound?',
        scene: 'Vroom, vroom! Beep, beep!',
        choices: ['car', 'chair', 'banana'],
        answer: 0,
        hint: 'Hold a steering wheel and drive along: vroom! What are you sitting in?',
        explanation: 'Vroom goes the engine. Beep goes the horn.',
        artwork: { choices: [[choicePicture('car')], [choicePicture('chair')], [choicePicture('banana')]] },
      },
      {
        prompt: 'Who walks like this?',
        scene: 'Thump! Thump! Thump!',
        choices: ['fish', 'bird', 'elephant'],
        answer: 2,
        hint: 'Stamp as hard as you can. Now look at everybody’s feet.',
        explanation: 'Big, heavy feet! Here comes the elephant.',
        artwork: { choices: [[choicePicture('fish')], [choicePicture('bird')], [choicePicture('elephant')]] },
      },
    ],
  },
  hindi: {
    title: 'चिड़िया उड़, तोता उड़!',
    description: 'नाम सुनना, सोचना और उँगली उठाना: बच्चों का पुराना खेल।',
    teaching: 'चलो, “चिड़िया उड़” खेलें! जो सच में उड़ता है, उसके नाम पर उँगली ऊपर!',
    artwork: [story('up-with-the-finger', 'एक चिड़िया उड़ती है। तीन बच्चे उँगली ऊपर उठाते हैं।')],
    away: 'घर में सबके साथ “चिड़िया उड़” खेलो। जो सच में उड़ता है, उसी पर उँगली ऊपर करो।',
    questions: [
      {
        prompt: 'सच में कौन उड़ता है?',
        scene: 'कुत्ता उड़! चिड़िया उड़! कुर्सी उड़!',
        choices: ['कुत्ता', 'चिड़िया', 'कुर्सी'],
        answer: 1,
        hint: 'देखो, पंख किसके हैं।',
        explanation: 'चिड़िया पंख फैलाकर फुर्र से उड़ जाती है।',
      },
      {
        prompt: 'अरे! इनमें से कौन नहीं उड़ता?',
        scene: 'तितली उड़! पतंग उड़! हाथी उड़!',
        choices: ['🦋', '🪁', '🐘'],
        answer: 2,
        hint: 'तीनों को हाथ से उड़ाकर देखो। किस पर हँसी आई?',
        explanation: 'हाथी तो ज़मीन पर चलता है, धम-धम!',
      },
      {
        prompt: 'चिड़िया का घर कौन-सा है?',
        scene: 'शाम हो गई। चिड़िया घर लौट आई।',
        choices: ['🏠', '🪺', '🧺'],
        answer: 1,
        hint: 'चिड़िया पेड़ पर सोती है। देखो, डाल पर क्या है।',
        explanation: 'चिड़िया अपने घोंसले में सोती है।',
      },
    ],
  },
};
