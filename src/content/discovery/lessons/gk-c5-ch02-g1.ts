/*
 * Holds a class 5 lesson on how animals, trees and people in a forest depend on each other. Each
 * teaching step shows one exchange: langurs and deer, leaves and soil, families and what they
 * gather. The questions then take a part of an exchange away or ask what keeps it going, as with
 * swept leaves or honey left for the bees. The forest floor picture comes in ready-made, and the
 * others are made here or where they are used.
 */
import { forestFloorPicture } from '../../../pictures/forestFloor';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught, wide } from '../writing';

/**
 * Five places share this picture, so all the animals in its description are needed. Langurs at 0.8
 * and deer at 0.55 are cue targets in the first step, and the hornbill is the hero of the worked
 * puzzle.
 */
const forest = wide('forest', 'A forest with deer, a langur and a hornbill');
/**
 * Used by the last guide entry, the meeting place where animals come to drink.
 */
const pond = wide('pond', 'A pond');

/**
 * The deer question has two right answers out of three, so right is a list, and its prompt says
 * that two fit. The third choice goes too far: the text says langurs shout when a tiger comes, not
 * that they chase it. The cues 'Langurs' and 'Leaves' have capitals because they are the first
 * words of their texts; keep the spelling in step if a sentence is turned around. The third step
 * has no cues at all. In the hornbill puzzle, the revealed scene lists seed, sprout and tree in
 * the order of growth, which fills in the years between the two visits.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c5-ch02-g1',
  title: 'Nobody lives alone here',
  grade: 'class-5',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how animals, trees and people in a forest help each other.',
  away: 'With a grown-up, sit under a tree for five minutes. Who lives, eats or rests there?',
  teaching: [
    taught({
      title: 'Friends above and below',
      text: 'Langurs in the trees drop leaves, and the deer below eat them. If a tiger comes, the langurs shout first.',
      cues: [points('Langurs', { across: 0.8 }), points('deer', { across: 0.55 })],
      participation: { en: 'You are the langur: warn the deer!', hi: 'तुम लंगूर हो: हिरनों को बताओ!' },
      visual: [forest],
    }),
    taught({
      title: 'Nothing is waste',
      text: 'Leaves fall and rot. Worms and mushrooms turn them into soil, and from that soil the tree eats again.',
      cues: [points('Leaves')],
      participation: { en: 'Fall like a leaf, and become soil: shhh.', hi: 'पत्ते की तरह गिरो, और मिट्टी बन जाओ: श्श।' },
      visual: [forestFloorPicture],
    }),
    taught({
      title: 'People of the forest',
      text: 'Many families live from the forest: they gather honey, mahua flowers and leaves for plates. They leave enough for the next year.',
      participation: { en: 'Take one flower, and leave the others.', hi: 'एक फूल लो, और बाकी रहने दो।' },
      visual: [forest],
    }),
  ],
  guide: [
    { title: 'High up', text: 'Fruit, nests and langurs.', visual: [forest] },
    { title: 'On the ground', text: 'Fallen leaves, worms and mushrooms.', visual: [forestFloorPicture] },
    { title: 'At the water', text: 'Sooner or later everybody comes to drink.', visual: [pond] },
  ],
  worked: {
    title: 'The hornbill’s garden',
    text: 'A hornbill eats figs and flies to the other side of the valley. Years later a fig tree stands there. Who planted it?',
    revealedText: 'The hornbill! The seeds fell down with its droppings, far from the old tree.',
    visual: [forest],
    revealedVisual: [illustratedScene(['seed', 'sprout', 'tree'], 'A seed, a sprout and a tree')],
  },
  questions: [
    asks({
      prompt: 'Why do deer like to stand under trees with langurs? Two answers fit.',
      choices: ['Leaves fall down to them', 'The langurs warn them', 'The langurs chase the tiger'],
      right: ['Leaves fall down to them', 'The langurs warn them'],
      hint: 'One answer fills the belly, and one saves its life.',
      explanation: 'Food from above, and a watchman as well!',
      visual: [forest],
    }),
    asks({
      prompt: 'Somebody sweeps away all fallen leaves, year after year. What will the trees miss?',
      choices: ['sunlight', 'fresh air', 'food in the soil'],
      right: 'food in the soil',
      hint: 'What did the worms make of the leaves?',
      explanation: 'No leaves, no new soil. The forest would go hungry.',
      visual: [forestFloorPicture],
    }),
    asks({
      prompt: 'A family takes only half of the honey. Why does it leave the other half?',
      choices: ['So that it gets sweeter', 'So that the tree grows', 'So that the bees stay'],
      right: 'So that the bees stay',
      hint: 'They want honey next year, too. Who makes it?',
      explanation: 'The bees keep enough to eat, and next year there is honey again.',
    }),
    asksElsewhere({
      prompt: 'No birds come to your bare school yard. What brings them back for many years?',
      choices: ['a fig tree', 'a bag of grain', 'bird songs from a phone'],
      right: 'a fig tree',
      hint: 'A bird wants to eat today, and next spring it wants to build a nest.',
      explanation: 'A fig tree feeds and hides them. Soon it won’t be alone!',
    }),
  ],
};
