/*
 * Puts together a class 4 lesson on how hills, town, river and desert shape the way to school.
 * Five pictures are made first, and the exported `lesson` then reuses them in its teaching steps,
 * guide, worked example and questions. Because the object reads these constants while the module
 * loads, they have to stand above it. The teaching follows three children, Tashi, Meher and Lata,
 * and two of them return later with a puzzle about time.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught, wide } from '../writing';

/**
 * Tashi's picture, used in his teaching step, in the guide, as the opening of the worked example
 * and as a wrong choice for Harpreet. Its caption speaks of a path and not of snow, so the worked
 * example can ask why he leaves earlier without showing the reason.
 */
const mountain = wide('mountain', 'A path to a village in the mountains');
const bus = wide('bus', 'A bus at its stop');
/**
 * The caption names the life jackets because the step shown with it tells children to put the
 * jacket on before they get in. Keep the two in agreement if the picture changes.
 */
const boat = wide('boat', 'Children in a boat, all with life jackets');
/**
 * Shown in the guide and as the right choice for Harpreet. That question gives no picture of its
 * own; the three choices bring theirs.
 */
const desert = square('desert', 'A camel in the desert');
const river = square('river', 'A river through the fields');

/**
 * Lata's question has one sum behind it: 10 minutes by boat and 20 on foot make 30, and 30 minutes
 * before nine is 8:30. The wrong choices come from counting one part only, 8:50 for the boat and
 * 8:40 for the walk. Change a number and all three times must be worked out again. For picture
 * choices, `right` holds the name given first to `pictured`, here 'desert', and not the caption.
 */
export const lesson: WrittenLesson = {
  id: 'evs-la-c4-ch01-g01',
  title: 'Many ways to school',
  grade: 'class-4',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how land and weather decide the way to school.',
  away: 'Ask your grandparents how they got to school. Draw their way beside your own.',
  teaching: [
    taught({
      title: 'On foot up the hill',
      text: 'Tashi lives high in the hills. No bus can climb his narrow path, so he walks for forty minutes.',
      cues: [points('path', { across: 0.65 })],
      participation: { en: 'Walk uphill on the spot. Puff, puff!', hi: 'अपनी जगह पर चढ़ाई चढ़ो। हाँफ, हाँफ!' },
      visual: [mountain],
    }),
    taught({
      title: 'At the bus stop',
      text: 'In Meher’s town the road is flat and wide. Her bus comes at eight, unless there is a traffic jam.',
      cues: [points('bus')],
      participation: { en: 'Hold on tight: the bus is braking!', hi: 'कसकर पकड़ो: बस ब्रेक लगा रही है!' },
      visual: [bus],
    }),
    taught({
      title: 'Across the water',
      text: 'Lata’s village has a river on both sides. A boat takes the children across.',
      cues: [points('boat')],
      participation: { en: 'First the life jacket, then the boat: click!', hi: 'पहले लाइफ जैकेट, फिर नाव: क्लिक!' },
      visual: [boat],
    }),
  ],
  guide: [
    { title: 'Hills', text: 'Narrow paths. Snow and rain make them slippery.', visual: [mountain] },
    { title: 'Town', text: 'Roads and buses, and sometimes a traffic jam.', visual: [bus] },
    { title: 'River', text: 'Boats and bridges. High water stops them.', visual: [boat] },
    { title: 'Desert', text: 'Soft sand, and hot afternoons.', visual: [desert] },
  ],
  worked: {
    title: 'Half an hour earlier',
    text: 'Tashi’s school always starts at nine. In winter he leaves home half an hour earlier. Why?',
    revealedText: 'Snow lies on his path, and it is slippery. He walks slowly, so the same way takes longer.',
    visual: [mountain],
    revealedVisual: [illustratedScene(['cold', 'coat'], 'Snow, and a warm coat')],
  },
  questions: [
    asks({
      prompt: 'Harpreet’s school starts at seven, when the sand is still cool. Where does she live?',
      choices: [pictured('mountain', mountain), pictured('desert', desert), pictured('river', river)],
      right: 'desert',
      hint: 'By noon the ground there burns your feet. Where is it all sand, and no shade?',
      explanation: 'In the desert. By noon everybody is back in the shade.',
    }),
    asks({
      prompt: 'In May Ravi crosses the dry river bed on foot. In July he must go round by the bridge. What has changed?',
      choices: ['The bridge is new', 'The rains have come', 'School has moved'],
      right: 'The rains have come',
      hint: 'What falls from the sky between May and July?',
      explanation: 'The monsoon has filled the river. The long way is the safe one.',
      visual: [river],
    }),
    asks({
      prompt: 'Lata goes 10 minutes by boat, then 20 on foot. School starts at nine. When must she leave?',
      choices: ['at 8:40', 'at 8:50', 'at 8:30'],
      right: 'at 8:30',
      hint: 'Put both parts of her way together. Then go back from nine o’clock.',
      explanation: 'Half an hour before nine. And the boat won’t wait for her!',
      visual: [boat],
    }),
    asksElsewhere({
      prompt: 'Every morning a big boat takes people and bicycles across the river. How do they travel?',
      choices: ['by ferry', 'by houseboat', 'by fishing boat'],
      right: 'by ferry',
      hint: 'Nobody lives on this boat, and nobody fishes from it. It goes across and comes back.',
      explanation: 'A ferry takes people across the water.',
      visual: [river],
    }),
  ],
};
