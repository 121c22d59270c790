/*
 * Holds the authored activities of the level 'ukg': picking one thing out by two clues, finding
 * that four stays four, and guessing and then observing a paper crease. The constants and small
 * functions at the top build the questions that several steps share, and the exported array puts
 * them together with speech and scene. `steps.ts` flattens that array into the app's steps and
 * derives each id from the position, so the third step of UKG02 becomes UKG02-S03. Moving or
 * inserting a step therefore gives other steps new ids. The wording of `setup` matters as well,
 * because it is searched for words that decide whether an answer is marked.
 */
import { both, type BothLanguages } from './bothLanguages';
import { amount, choice, numbers, part, parts, type StepAnswering, type WorkbookChoice } from './interaction';
import type { WrittenActivity } from './written';

/**
 * Each swatch uses the same 'circle', so two of them differ in words and colour alone and give no
 * hint about the pattern that is asked for next. `color` is added after the spread and so wins
 * over one that `choice` might set.
 */
const swatch = (id: string, en: string, hi: string, color: string): WorkbookChoice => ({ ...choice(id, en, hi, 'circle'), color });

/**
 * Shared by the cup and the bag. The ball step asks for size instead, with a question of its own.
 */
const whichColour = both('Which colour is it?', 'उसका रंग क्या है?');
/**
 * Asked as the second clue in all three steps of UKG01.
 */
const whatIsOnIt = both('What is on it?', 'उस पर क्या है?');
/**
 * The id stays 'plain' whatever the object is, while the caller passes the picture that fits its
 * step. That picture should differ from the other choice in the pattern alone: the cup step sets
 * 'yellow-plain-cup' beside 'yellow-star-cup', so colour can't decide the second question.
 */
const nothing = (object: string) => choice('plain', 'Nothing', 'कुछ नहीं', object);

/**
 * The position is the number less one: “Three books” stands at index 2 and becomes id '3' with an
 * amount of 3. A name inserted in the middle would shift the ids and amounts after it.
 */
const books = ['One book', 'Two books', 'Three books', 'Four books'] as const;
/**
 * Runs parallel to `books` and must keep its length and order. The lookup below silences the type
 * check with `!`, so a missing entry would hand over undefined as the Hindi label.
 */
const booksInHindi = ['एक किताब', 'दो किताबें', 'तीन किताबें', 'चार किताबें'] as const;

/**
 * One answer object serves the first two steps of UKG02, whose shelves hold 1 + 3 and 2 + 2 books,
 * so '4' is right for both. It names a choice id, not a number: index 3 gives the id '4' and four
 * books. A step whose groups add up to something else needs its own answer, and changing this
 * shared object in place would change both steps.
 */
const countBooks = parts(
  part(
    'total',
    both('How many altogether?', 'कुल कितनी?'),
    books.map((en, index) => amount(`${index + 1}`, both(en, booksInHindi[index]!), 'book', index + 1)),
    '4',
  ),
);

/**
 * The ids 'vertical' and 'horizontal' are the ones that `crease` accepts as correct, so they have
 * to stay the same in both places. 'not-sure' is offered in each fold step, even with the sheet
 * open, but the parameter type of `crease` keeps it from being named as the right answer.
 */
const creases: readonly (readonly [string, BothLanguages])[] = [
  ['vertical', both('Side-to-side aligned edges: vertical crease', 'किनारे मिलाने पर खड़ी रेखा')],
  ['horizontal', both('Top-to-bottom aligned edges: horizontal crease', 'ऊपर-नीचे मिलाने पर आड़ी रेखा')],
  ['not-sure', both('Not sure', 'पक्का नहीं')],
];

/**
 * Builds the answer form for all three fold steps, which differ only in the right line and in
 * whether a guess comes first. The open sheet passes false because its crease can already be seen;
 * the other two pass true. The first step names 'vertical' as correct although its setup makes it
 * unscored, so the child's guess there is not marked.
 */
const crease = (correct: 'vertical' | 'horizontal', predictionFirst: boolean): StepAnswering => ({
  kind: 'fold-observe',
  parts: [
    part(
      'line',
      both('Which line do you predict/observe?', 'कौन-सी रेखा का अंदाज़ा है या दिख रही है?'),
      creases.map(([id, label]) => ({ id, ...label })),
      correct,
    ),
  ],
  predictionFirst,
});

/**
 * In UKG01 each wrong object shares exactly one clue with the target: “big” fits the large dotted
 * and the large plain ball, “dots” fits the large and the small dotted one, and both together
 * leave one ball. A new object must keep this, or the two answers no longer single one out. The
 * sharing step of UKG02 starts with groups 4 and 0, and its total stays 4 wherever the toys go. In
 * UKG03 the second setup has no guess word and is marked; the third has one, but is marked through
 * the exception for its id.
 */
export const ukgWorkbook: readonly WrittenActivity[] = [
  {
    id: 'UKG01',
    level: 'ukg',
    title: 'Give a helpful clue',
    minutes: 4,
    goal: 'Join two clues so that only one thing fits.',
    prerequisite: 'Names colours and simple patterns.',
    steps: [
      {
        setup: 'Two clues for one cup; each clue alone fits two cups',
        prompt: both(
          'Papa wants the cup in the thick frame. Help him find it! Is it yellow or blue? And what is on it: a star, or nothing?',
          'पापा को मोटे घेरे वाला कप चाहिए। उन्हें बताओ! वह पीला है या नीला? और उस पर क्या है: तारा, या कुछ नहीं?',
        ),
        hint: both('If you only say its colour, Papa finds two cups. Look what is painted on it, too.', 'सिर्फ रंग बताओगे, तो पापा को दो कप मिलेंगे। यह भी देखो कि उस पर क्या बना है।'),
        model: both('Yellow, and with a star. Only one cup is both!', 'पीला, और तारे वाला। ऐसा कप बस एक ही है!'),
        answering: parts(
          part('colour', whichColour, [swatch('yellow', 'Yellow', 'पीला', '#F3CF67'), swatch('blue', 'Blue', 'नीला', '#75B3D2')], 'yellow'),
          part('pattern', whatIsOnIt, [choice('star', 'A star', 'तारा', 'yellow-star-cup'), nothing('yellow-plain-cup')], 'star'),
        ),
        scene: { family: 'features', objects: ['yellow-star-cup', 'yellow-plain-cup', 'blue-star-cup'], target: 'yellow-star-cup' },
      },
      {
        setup: 'Two clues for one bag at the station',
        prompt: both(
          'Nani left her bag at the station. It is the one in the thick frame. Is it red or blue? Does it have stripes, or nothing on it?',
          'नानी का बैग स्टेशन पर रह गया। मोटे घेरे वाला बैग उन्हीं का है। वह लाल है या नीला? उस पर धारियाँ हैं, या कुछ नहीं?',
        ),
        hint: both('Look at the other two bags. Which two things does only Nani’s bag have?', 'बाकी दोनों बैग से मिलाओ। कौन-सी दो बातें एक साथ सिर्फ नानी के बैग में हैं?'),
        model: both('Red, and with stripes. There is Nani’s bag!', 'लाल, और धारियों वाला। यह रहा नानी का बैग!'),
        answering: parts(
          part('colour', whichColour, [swatch('red', 'Red', 'लाल', '#D98778'), swatch('blue', 'Blue', 'नीला', '#82BCD5')], 'red'),
          part('pattern', whatIsOnIt, [choice('stripes', 'Stripes', 'धारियाँ', 'red-striped-bag'), nothing('red-plain-bag')], 'stripes'),
        ),
        scene: { family: 'features', objects: ['red-striped-bag', 'red-plain-bag', 'blue-striped-bag'], target: 'red-striped-bag' },
      },
      {
        setup: 'Two clues for one ball; size takes the place of colour',
        prompt: both(
          'Our ball rolled into the neighbours’ garden! It is the one in the thick frame. Is it big or small? Does it have dots, or nothing on it?',
          'हमारी गेंद पड़ोसी के बगीचे में चली गई! मोटे घेरे वाली गेंद हमारी है। वह बड़ी है या छोटी? उस पर बिंदियाँ हैं, या कुछ नहीं?',
        ),
        hint: both('Look at all three balls. Say two things that are true for ours alone.', 'तीनों गेंदें देखो। दो बातें बोलो, जो सिर्फ हमारी गेंद में हैं।'),
        model: both('Big, and with dots. That one is ours. Thank you!', 'बड़ी, और बिंदियों वाली। वही हमारी है। धन्यवाद!'),
        answering: parts(
          part(
            'size',
            both('How big is it?', 'वह कितनी बड़ी है?'),
            [choice('large', 'Big', 'बड़ी', 'large-plain-ball'), choice('small', 'Small', 'छोटी', 'small-plain-ball')],
            'large',
          ),
          part('pattern', whatIsOnIt, [choice('dots', 'Dots', 'बिंदियाँ', 'large-dotted-ball'), nothing('large-plain-ball')], 'dots'),
        ),
        scene: { family: 'features', objects: ['large-dotted-ball', 'large-plain-ball', 'small-dotted-ball'], target: 'large-dotted-ball' },
      },
    ],
  },
  {
    id: 'UKG02',
    level: 'ukg',
    title: 'Four in two places',
    minutes: 4,
    goal: 'Find out that four stays four, however it is shared out.',
    prerequisite: 'Counts to five.',
    steps: [
      {
        setup: 'Count one and three books across two shelves',
        prompt: both(
          'Some books are up here, and some are down there. How many are there altogether: one, two, three or four?',
          'कुछ किताबें ऊपर रखी हैं, और कुछ नीचे। सब मिलाकर कितनी हैं: एक, दो, तीन या चार?',
        ),
        hint: both('Start on the upper shelf, and go on counting when you come down.', 'ऊपर वाली किताब से शुरू करो, और नीचे आकर गिनते जाओ।'),
        model: both('One book and three books make four books.', 'एक किताब और तीन किताबें, कुल चार किताबें।'),
        answering: countBooks,
        scene: { family: 'composition', objects: ['book'], groups: [1, 3], mode: 'count-all' },
      },
      {
        setup: 'Count two and two books; the same total in new places',
        prompt: both(
          'Somebody has moved a book. How many books are there altogether now: one, two, three or four?',
          'किसी ने एक किताब की जगह बदल दी। अब सब मिलाकर कितनी किताबें हैं: एक, दो, तीन या चार?',
        ),
        hint: both('Count every book once, first above and then below.', 'हर किताब एक बार गिनो, पहले ऊपर और फिर नीचे।'),
        model: both('Two books and two books make four, too. Nobody took one away.', 'दो किताबें और दो किताबें, ये भी चार हैं। किसी ने कोई ली नहीं।'),
        answering: countBooks,
        scene: { family: 'composition', objects: ['book'], groups: [2, 2], mode: 'count-all' },
      },
      {
        setup: 'Share four toys between two mats, then say the total',
        prompt: both(
          'Here are four toys and two mats. Put all the toys on the mats: some here, some there, just as you like. How many toys are there altogether then: two, three, four or five?',
          'यहाँ चार खिलौने और दो चटाइयाँ हैं। सारे खिलौने चटाइयों पर रख दो: कुछ इस पर, कुछ उस पर, जैसे तुम्हें अच्छा लगे। फिर बताओ, कुल कितने खिलौने हैं: दो, तीन, चार या पाँच?',
        ),
        hint: both('Is one mat still empty? When all toys are placed, count them on both mats.', 'क्या कोई चटाई खाली है? सब खिलौने रखकर दोनों चटाइयों पर गिनो।'),
        model: both('One and three are four. Two and two are four. The toys only change places.', 'एक और तीन चार होते हैं। दो और दो भी चार। खिलौने बस जगह बदलते हैं।'),
        answering: {
          kind: 'allocation',
          parts: [part('total', both('How many toys altogether now?', 'अब कुल कितने खिलौने हैं?'), numbers(2, 3, 4, 5), '4')],
        },
        scene: { family: 'composition', objects: ['toy'], groups: [4, 0], mode: 'allocate-to-two-mats' },
      },
    ],
  },
  {
    id: 'UKG03',
    level: 'ukg',
    title: 'Fold, open and notice',
    minutes: 5,
    goal: 'Guess first, then look and say what is really there.',
    prerequisite: 'Tells a standing line from a lying one.',
    steps: [
      {
        setup: 'Predict the crease; the sheet stays folded',
        prompt: both(
          'I fold the paper from one side to the other and press it flat. What line will be there when we open it? A standing line, a lying line, or are you not sure?',
          'मैं कागज़ को एक तरफ से दूसरी तरफ मोड़ती हूँ और दबा देती हूँ। खोलेंगे तो कैसी रेखा दिखेगी? खड़ी रेखा, लेटी रेखा, या पक्का नहीं?',
        ),
        hint: both('Watch the arrow. Then fold your own hands together like a book.', 'तीर को देखो। फिर अपने दोनों हाथ किताब की तरह मिलाओ।'),
        model: both('Keep your guess in your pocket! Soon we open the paper and look.', 'अपना अंदाज़ा जेब में रख लो! अब हम कागज़ खोलकर देखेंगे।'),
        answering: crease('vertical', true),
        scene: { family: 'fold', mode: 'side-fold-unopened' },
      },
      {
        setup: 'The sheet is open; say which crease can be seen',
        prompt: both(
          'Open it! Now look at the line in the middle of the paper. Is it standing, or is it lying?',
          'खुल गया! अब कागज़ के बीच की रेखा देखो। वह खड़ी है, या लेटी है?',
        ),
        hint: both('Let your eyes walk along the line. Do they go up and down, or from side to side?', 'आँखों से रेखा पर चलो। वे ऊपर-नीचे जाती हैं, या इस तरफ से उस तरफ?'),
        model: both('The line is standing. It goes from top to bottom.', 'रेखा खड़ी है। वह ऊपर से नीचे जाती है।'),
        answering: crease('vertical', false),
        scene: { family: 'fold', mode: 'side-fold-open' },
      },
      {
        setup: 'Fold from top to bottom: predict, open, then record the crease',
        prompt: both(
          'This time I fold the top down to the bottom. Guess first: a standing line, a lying line, or not sure? Then open the paper and show me the line that you see.',
          'इस बार मैं ऊपर का किनारा नीचे तक मोड़ती हूँ। पहले अंदाज़ा: खड़ी रेखा, लेटी रेखा, या पक्का नहीं? फिर कागज़ खोलो और जो रेखा दिखे, वह बताओ।',
        ),
        hint: both('When the paper is open, look only at the line. Your guess may be different.', 'कागज़ खुल जाए, तो बस रेखा को देखो। अंदाज़ा कुछ और भी हो सकता है।'),
        model: both('We folded from top to bottom, and the line is lying down.', 'हमने ऊपर से नीचे मोड़ा, और रेखा लेटी हुई है।'),
        answering: crease('horizontal', true),
        scene: { family: 'fold', mode: 'top-bottom' },
      },
    ],
  },
];
