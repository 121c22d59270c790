/*
 * Supplies three activities for the nursery level, where each step asks one question with two
 * pictures to choose from: the same thing again, the right amount, or the right action. Small
 * helpers fix the question and the id of the part for each kind of activity, so that a step adds
 * just its choices and, where it varies, the id of the right one. The choices are compared by id
 * and not by place, which lets the right picture move from side to side between steps. The scene
 * lists its pictures separately, in the same order as the choices, and the two have to be changed
 * together.
 */
import { both, type BothLanguages } from './bothLanguages';
import { amount, choice, part, parts, type WorkbookChoice } from './interaction';
import type { WrittenActivity } from './written';

/**
 * The right answer is fixed as the id 'same', so the caller has to give that id to exactly one
 * choice, wherever it stands. In the third step the choices are 'shoe' and 'same', which makes the
 * second picture, the hat, the right one. The ids of the wrong choices are free, as 'different'
 * and 'shoe' show. Without a choice called 'same' the step would have no picture that matches its
 * answer, and this signature would not reveal it.
 */
const samePicture = (...choices: readonly WorkbookChoice[]) => parts(part('match', both('Find the same picture', 'वही चित्र खोजो'), choices, 'same'));

/**
 * The right id comes first and the choices follow in the order in which the step offers them. The
 * type limits the right id to 'one' or 'two', but does not tie it to the choices, so the caller
 * has to see that a choice with that id is there. With 'one' as the answer and the choices 'two',
 * 'one', the second group is right.
 */
const groups = (correct: 'one' | 'two', ...choices: readonly WorkbookChoice[]) =>
  parts(part('quantity', both('Choose the picture group', 'चित्रों का समूह चुनो'), choices, correct));

/**
 * The label names no particular thing, so the cushion step and the book step can share it. The hat
 * step writes its own labels instead. A change of wording here reaches both sharing steps.
 */
const oneObject = both('One object', 'एक चीज़');
/**
 * Belongs to the id 'two' and the amount 2 in the same two steps; id, label and amount are given
 * separately to amount(), so they have to agree by hand.
 */
const twoObjects = both('Two objects', 'दो चीज़ें');

/**
 * The ids 'wave' and 'sleep' stand for the action and not for who does it. That is why the teddy
 * step can use the same helper with its own labels and pictures, and 'sleep' as the right answer.
 * As with the amounts, the type checks the right id but not that one of the choices carries it.
 */
const action = (correct: 'wave' | 'sleep', ...choices: readonly WorkbookChoice[]) =>
  parts(part('action', both('Choose the action picture', 'काम वाला चित्र चुनो'), choices, correct));

/**
 * Unpacks a pair of texts into the separate English and Hindi arguments that choice() takes. The
 * last argument is the picture's name, and the same name has to appear among the scene's objects.
 */
const picture = (id: string, { en, hi }: BothLanguages, object: string) => choice(id, en, hi, object);
/**
 * Used as it is by the first two steps of the action activity, which differ in the order of the
 * two children. 'wave' is right in both, first as the first choice and then as the second, so a
 * child who just touches the same place again gets the second one wrong.
 */
const waving = picture('wave', both('Waving', 'हाथ हिलाना'), 'child-wave');
/**
 * Shared by the same two steps as the wrong choice. The teddy step does not use it, since a
 * sleeping teddy needs another picture and label under the same id.
 */
const sleeping = picture('sleep', both('Sleeping', 'सोना'), 'child-sleep');

/**
 * Each scene repeats its choices in their order. A matching scene puts the picture in the frame
 * first: 'hat', 'shoe', 'hat' means that the hat is to be found again among shoe and hat. An
 * amount scene gives the thing once and the sizes in groups, so [2, 1] goes with the choices
 * 'two', 'one'. When you swap choices, swap these too, and read the prompt again, because several
 * prompts name the choices in the same order. In each activity the third step puts the right
 * answer in another place or asks for another one, so the steps are not interchangeable.
 */
export const nurseryWorkbook: readonly WrittenActivity[] = [
  {
    id: 'NUR01',
    level: 'nursery',
    title: 'Find a matching picture',
    minutes: 3,
    goal: 'Find the same thing again by looking at its shape.',
    prerequisite: 'None.',
    steps: [
      {
        setup: 'Match one reference picture; two choices of different shape',
        prompt: both(
          'Look at the picture in the frame. Where is the same one? Is it the ball, or is it the book?',
          'घेरे वाली तस्वीर देखो। वैसी ही तस्वीर कहाँ है? गेंद है, या किताब है?',
        ),
        hint: both('Look at its shape. Which one is just as round?', 'उसका आकार देखो। वैसी ही गोल कौन-सी है?'),
        model: both('A ball and a ball. They are the same!', 'गेंद और गेंद। दोनों एक जैसी हैं!'),
        answering: samePicture(choice('same', 'Ball', 'गेंद', 'ball'), choice('different', 'Book', 'किताब', 'book')),
        scene: { family: 'matching', objects: ['ball', 'ball', 'book'] },
      },
      {
        setup: 'Match a new reference picture; both choices belong to a meal',
        prompt: both('Now we lay the table. Find the thing from the frame. Is it the cup, or the spoon?', 'अब हम मेज़ सजाएँगे। घेरे वाली चीज़ ढूँढो। कप है, या चम्मच?'),
        hint: both('Look right into it. There is something to drink!', 'उसके अंदर झाँको। उसमें कुछ पीने को है!'),
        model: both('A cup and a cup. One for you, one for me!', 'कप और कप। एक तुम्हारा, एक मेरा!'),
        answering: samePicture(choice('same', 'Cup', 'कप', 'cup'), choice('different', 'Spoon', 'चम्मच', 'spoon')),
        scene: { family: 'matching', objects: ['cup', 'cup', 'spoon'] },
      },
      {
        setup: 'Match a third picture; the right choice has changed its place',
        prompt: both('We want to go out! What is in the frame? Find it again: is it the shoe, or the hat?', 'चलो, बाहर चलें! घेरे में क्या है? उसे फिर ढूँढो। जूता है, या टोपी?'),
        hint: both('Put it on with your hands. Does it go on your foot, or on your head?', 'हाथों से पहनकर देखो। वह पैर में जाता है, या सिर पर?'),
        model: both('A hat and a hat. How fine we look!', 'टोपी और टोपी। वाह, क्या ठाठ हैं!'),
        answering: samePicture(choice('shoe', 'Shoe', 'जूता', 'shoe'), choice('same', 'Hat', 'टोपी', 'hat')),
        scene: { family: 'matching', objects: ['hat', 'shoe', 'hat'] },
      },
    ],
  },
  {
    id: 'NUR02',
    level: 'nursery',
    title: 'One and two, touch and count',
    minutes: 3,
    goal: 'Tell one thing from two, and say one number for each.',
    prerequisite: 'Says “one, two”.',
    steps: [
      {
        setup: 'Choose two cushions for two friends; groups of one and two',
        prompt: both(
          'Two friends want to sit, and each one needs a cushion. Which picture is right: one cushion, or two cushions?',
          'दो दोस्त बैठेंगे, और हर एक को गद्दी चाहिए। कौन-सी तस्वीर सही है: एक गद्दी, या दो गद्दियाँ?',
        ),
        hint: both('One friend sits down. Now where does the other one sit?', 'एक दोस्त बैठ गया। अब दूसरा कहाँ बैठेगा?'),
        model: both('One, two! Two cushions for two friends.', 'एक, दो! दो दोस्तों के लिए दो गद्दियाँ।'),
        answering: groups('two', amount('one', oneObject, 'cushion', 1), amount('two', twoObjects, 'cushion', 2)),
        scene: { family: 'quantity', objects: ['cushion'], groups: [1, 2] },
        onlyTold: true,
      },
      {
        setup: 'Choose two books; the same amounts with another thing',
        prompt: both(
          'Asha has a book, and Kabir has a book. They put them together. Is that one book, or two books?',
          'आशा के पास एक किताब है, और कबीर के पास भी एक। दोनों ने किताबें साथ रख दीं। यह एक किताब है, या दो किताबें?',
        ),
        hint: both('First count Asha’s book, and then Kabir’s.', 'पहले आशा की किताब गिनो, और फिर कबीर की।'),
        model: both('One from Asha, one from Kabir. Two books!', 'एक आशा की, एक कबीर की। दो किताबें!'),
        answering: groups('two', amount('one', oneObject, 'book', 1), amount('two', twoObjects, 'book', 2)),
        scene: { family: 'quantity', objects: ['book'], groups: [1, 2] },
        onlyTold: true,
      },
      {
        setup: 'Choose one hat; now the smaller group is right',
        prompt: both('Only Meher dresses up today. Which picture is right for her: two hats, or one hat?', 'आज सिर्फ मेहर सज रही है। उसके लिए कौन-सी तस्वीर सही है: दो टोपियाँ, या एक टोपी?'),
        hint: both('Put a hat on Meher’s head. Is one left over?', 'मेहर के सिर पर टोपी रखो। क्या कोई बच गई?'),
        model: both('One hat! Meher has just one head.', 'एक टोपी! मेहर का सिर भी तो एक है।'),
        answering: groups('one', amount('two', both('Two hats', 'दो टोपियाँ'), 'hat', 2), amount('one', both('One hat', 'एक टोपी'), 'hat', 1)),
        scene: { family: 'quantity', objects: ['hat'], groups: [2, 1] },
        onlyTold: true,
      },
    ],
  },
  {
    id: 'NUR03',
    level: 'nursery',
    title: 'Find the action',
    minutes: 3,
    goal: 'Read from arms and eyes what somebody is doing.',
    prerequisite: 'Knows waving and sleeping.',
    steps: [
      {
        setup: 'Choose the waving child; the other one sleeps',
        prompt: both('Hello, hello! One child is waving, and one is sleeping. Find the child who waves to you.', 'नमस्ते, नमस्ते! एक बच्चा हाथ हिला रहा है, और एक सो रहा है। हाथ हिलाने वाले बच्चे को ढूँढो।'),
        hint: both('Look for a hand that is high up.', 'देखो, किसका हाथ ऊपर है।'),
        model: both('This child waves. The hand goes up high!', 'यह बच्चा हाथ हिला रहा है। हाथ ऊपर गया!'),
        answering: action('wave', waving, sleeping),
        scene: { family: 'actions', objects: ['child-wave', 'child-sleep'] },
        onlyTold: true,
      },
      {
        setup: 'Choose the waving child again; the places are swapped',
        prompt: both(
          'Oh, the children have changed places! One is sleeping, and one is waving. Who is calling you to play?',
          'अरे, बच्चों ने जगह बदल ली! एक सो रहा है, और एक हाथ हिला रहा है। खेलने के लिए तुम्हें कौन बुला रहा है?',
        ),
        hint: both('Look at the eyes. Who can see you?', 'आँखें देखो। कौन तुम्हें देख रहा है?'),
        model: both('This child waves: come and play! The other one sleeps. Shh!', 'यह बच्चा हाथ हिला रहा है: आओ, खेलें! दूसरा सो रहा है। श्श!'),
        answering: action('wave', sleeping, waving),
        scene: { family: 'actions', objects: ['child-sleep', 'child-wave'] },
        onlyTold: true,
      },
      {
        setup: 'Find the same action with teddies instead of children',
        prompt: both('Our teddies play, too. One teddy is sleeping, and one is waving. Shh! Which teddy must we not wake up?', 'हमारे टेडी भी खेल रहे हैं। एक टेडी सो रहा है, और एक हाथ हिला रहा है। श्श! किस टेडी को जगाना नहीं है?'),
        hint: both('Look who is lying down.', 'देखो, कौन लेटा हुआ है।'),
        model: both('This teddy sleeps. Good night, teddy!', 'यह टेडी सो रहा है। शुभ रात्रि, टेडी!'),
        answering: action(
          'sleep',
          choice('sleep', 'Sleeping teddy', 'सोता टेडी', 'teddy-sleep'),
          choice('wave', 'Waving teddy', 'हाथ हिलाता टेडी', 'teddy-wave'),
        ),
        scene: { family: 'actions', objects: ['teddy-sleep', 'teddy-wave'] },
        onlyTold: true,
      },
    ],
  },
];
