/*
 * Holds the class 3 exercises as plain data: measuring ribbons on a ruler, reading and making
 * picture charts with a key, and telling what a short story states from what it leaves open. Each
 * step describes the same task twice: `answering` carries the options and the ids of the right
 * ones, while `scene` carries the figures or the story behind the question. Nothing here derives
 * one from the other, and the hint and the model sentence repeat the same facts in words. A
 * changed number or sentence therefore has to be followed through all of them, in English and in
 * Hindi.
 */
import { both } from './bothLanguages';
import { choice, numbers, part, parts } from './interaction';
import type { WrittenActivity } from './written';

/**
 * Builds the single question of a ruler step. `numbers` turns every value into an option whose id
 * and wording in both languages are its digits, so 6 becomes the id '6'. The right answer is
 * turned into a string the same way, and `part` wraps it in a list, giving `correct: ['6']`. The
 * two meet only through that text, so `correct` has to be one of `values`; the types accept any
 * number, and a missing one would leave a question whose right id belongs to no option. The values
 * keep the order in which they are passed, without sorting or removing duplicates.
 */
const length = (label: ReturnType<typeof both>, values: readonly number[], correct: number) => parts(part('length', label, numbers(...values), `${correct}`));

/**
 * Rows shared by the first two steps of C3A02, so that both questions are about one and the same
 * chart. The counts are books, not dots: with a key of 2 they come to 3, 2 and 4 dots. Fact books
 * lead poem books by 8 - 4 = 4 books, which is 2 dots, and both 2 and 4 are among the options, so
 * a child who forgets the key finds a plausible wrong answer. Changing a count means working out
 * that answer and the model sentence again. Counts that divide evenly by the key keep the dots
 * whole.
 */
const library = [
  { label: 'Storybooks', count: 6 },
  { label: 'Poem books', count: 4 },
  { label: 'Fact books', count: 8 },
];

/**
 * The order of activities and steps carries meaning: the ruler steps go from tiles to a start at
 * zero and then to a start at two, where the length is `end - start`, 8 - 2 = 6, and the options
 * also offer the start 2, the end mark 8 and the sum 10. In the chart-making step `buildObjects`
 * runs parallel to `parts`, one star counter for each, and the answers are count divided by key: 6
 * / 2 = 3 and 4 / 2 = 2. In the story steps the right ids rest on the wording of `sourceText`, so
 * rewording a story can change which option is right.
 */
export const classThreeWorkbook: readonly WrittenActivity[] = [
  {
    id: 'C3A01',
    level: 'class-3',
    title: 'Measure from the start',
    minutes: 6,
    goal: 'Measure by counting equal units without gaps, wherever the thing begins.',
    prerequisite: 'Has held a ruler.',
    steps: [
      {
        setup: 'A strip, touching tiles and tiles with gaps',
        prompt: both(
          'A paper ribbon lies on the ruler. Below it are two rows of tiles, each tile one centimetre wide. How long is the ribbon in centimetres?',
          'कागज़ की एक पट्टी स्केल पर रखी है। नीचे टाइलों की दो पंक्तियाँ हैं, हर टाइल एक सेंटीमीटर चौड़ी है। पट्टी कितने सेंटीमीटर लंबी है?',
        ),
        hint: both('In one row the tiles leave gaps. Use the row that covers the whole ribbon.', 'एक पंक्ति में टाइलों के बीच खाली जगह है। वह पंक्ति लो जो पूरी पट्टी ढकती है।'),
        model: both('Six tiles touch each other and cover it all. The ribbon is six centimetres long.', 'छह टाइलें सटकर पूरी पट्टी ढकती हैं। पट्टी छह सेंटीमीटर लंबी है।'),
        answering: length(both('How long is the ribbon? (cm)', 'पट्टी कितनी लंबी है? (सेमी)'), [5, 6, 7, 8], 6),
        scene: { family: 'ruler', start: 0, end: 6, mode: 'gaps-versus-touching' },
      },
      {
        setup: 'A strip that starts at zero',
        prompt: both('Now without tiles. This ribbon starts at zero. How many centimetres long is it?', 'अब बिना टाइलों के। यह पट्टी शून्य से शुरू होती है। यह कितने सेंटीमीटर लंबी है?'),
        hint: both('Go down from the right end of the ribbon to the ruler. Which mark is there?', 'पट्टी के दाएँ सिरे से सीधे स्केल पर उतरो। वहाँ कौन-सा निशान है?'),
        model: both('From zero to seven are seven steps: seven centimetres.', 'शून्य से सात तक सात कदम हैं: सात सेंटीमीटर।'),
        answering: length(both('How long is this ribbon? (cm)', 'यह पट्टी कितनी लंबी है? (सेमी)'), [6, 7, 8, 9], 7),
        scene: { family: 'ruler', start: 0, end: 7, mode: 'ruler' },
      },
      {
        setup: 'A strip that starts at two; the end mark alone misleads',
        prompt: both(
          'Ravi was in a hurry! His ribbon doesn’t start at zero, but at two. How many centimetres long is it?',
          'रवि जल्दी में था! उसकी पट्टी शून्य से नहीं, दो से शुरू होती है। पट्टी कितने सेंटीमीटर लंबी है?',
        ),
        hint: both('Put your finger on two and hop to the end. Count the hops, not the marks.', 'दो पर उँगली रखो और आखिर तक कूदो। निशान नहीं, छलाँगें गिनो।'),
        model: both('From two to eight are six hops. The ribbon is six centimetres long.', 'दो से आठ तक छह छलाँगें हैं। पट्टी छह सेंटीमीटर लंबी है।'),
        answering: length(both('How long is Ravi’s ribbon? (cm)', 'रवि की पट्टी कितनी लंबी है? (सेमी)'), [2, 6, 8, 10], 6),
        scene: { family: 'ruler', start: 2, end: 8, mode: 'ruler' },
      },
    ],
  },
  {
    id: 'C3A02',
    level: 'class-3',
    title: 'Read the picture key',
    minutes: 6,
    goal: 'Use the key of a picture chart to read and to make it.',
    prerequisite: 'Counts in twos.',
    steps: [
      {
        setup: 'A pictograph of books with its key',
        prompt: both('This chart shows the books on our class shelf. How many books does one dot stand for?', 'यह चार्ट हमारी कक्षा की किताबें दिखाता है। एक बिंदी कितनी किताबों के लिए है?'),
        hint: both('Every chart has a key. Read the line at the very top.', 'हर चार्ट का एक संकेत होता है। सबसे ऊपर वाली लाइन पढ़ो।'),
        model: both('The key tells it: one dot stands for two books.', 'संकेत बताता है: एक बिंदी यानी दो किताबें।'),
        answering: parts(part('difference', both('Books for one dot', 'एक बिंदी की किताबें'), numbers(1, 2, 4, 8), '2')),
        scene: { family: 'pictograph', key: 2, rows: library, mode: 'read-key' },
      },
      {
        setup: 'Compare two rows of the same chart',
        prompt: both('We love facts! How many more fact books than poem books are on our shelf?', 'हमें नई बातें जानना पसंद है! कविता की किताबों से तथ्य वाली किताबें कितनी ज़्यादा हैं?'),
        hint: both('Count how many more dots the fact books have. Then read the key again.', 'देखो, तथ्य वाली किताबों की कितनी बिंदियाँ ज़्यादा हैं। फिर संकेत दोबारा पढ़ो।'),
        model: both('Two dots more, and each dot is two books. That makes four books more.', 'दो बिंदियाँ ज़्यादा, और हर बिंदी दो किताबों की। यानी चार किताबें ज़्यादा।'),
        answering: parts(part('difference', both('How many more fact books than poem books?', 'कविता से तथ्य की किताबें कितनी ज़्यादा?'), numbers(1, 2, 4, 8), '4')),
        scene: { family: 'pictograph', key: 2, rows: library, mode: 'read-key' },
      },
      {
        setup: 'Make a chart from a table with the same key',
        prompt: both(
          'Now you make the chart! One star stands for two cards. How many stars do the six square cards need, and how many the four circle cards?',
          'अब चार्ट तुम बनाओ! एक तारा यानी दो कार्ड। छह चौकोर कार्ड के लिए कितने तारे चाहिए, और चार गोल कार्ड के लिए कितने?',
        ),
        hint: both('Lay the cards down in pairs in your mind. Each pair gets one star.', 'मन में कार्ड जोड़ियों में रखो। हर जोड़ी को एक तारा मिलता है।'),
        model: both('Six cards are three pairs, so three stars. Four cards are two pairs, so two stars.', 'छह कार्ड यानी तीन जोड़ियाँ, तो तीन तारे। चार कार्ड यानी दो जोड़ियाँ, तो दो तारे।'),
        answering: {
          kind: 'build',
          parts: [
            part('squares', both('Stars for six square cards', 'छह चौकोर कार्ड के लिए तारे'), numbers(2, 3, 4, 6), '3'),
            part('circles', both('Stars for four circle cards', 'चार गोल कार्ड के लिए तारे'), numbers(1, 2, 3, 4), '2'),
          ],
          buildObjects: ['star', 'star'],
        },
        scene: {
          family: 'pictograph',
          key: 2,
          rows: [
            { label: 'Square cards', count: 6 },
            { label: 'Circle cards', count: 4 },
          ],
          mode: 'construct-from-table',
        },
      },
    ],
  },
  {
    id: 'C3A03',
    level: 'class-3',
    title: 'A reason from the story',
    minutes: 6,
    goal: 'Say what a story tells, what it lets us guess, and what it leaves open.',
    prerequisite: 'Reads three short sentences.',
    steps: [
      {
        setup: 'A short story; a possible reason and the detail behind it',
        prompt: both(
          'Read the story of Tara and her book. Why did she move, perhaps? And which detail of the story speaks for it?',
          'तारा और उसकी किताब की कहानी पढ़ो। वह शायद क्यों उठकर गई? और कहानी की कौन-सी बात यह बताती है?',
        ),
        hint: both('Read the first sentence again. How was it in the room?', 'पहला वाक्य फिर पढ़ो। कमरे में कैसा था?'),
        model: both('Perhaps Tara wanted more light. The room was dim, says the story.', 'तारा को शायद और रोशनी चाहिए थी। कहानी कहती है, कमरे में कम रोशनी थी।'),
        answering: parts(
          part(
            'reason',
            both('Choose a possible reason', 'एक संभव कारण चुनो'),
            [
              choice('light', 'For better light to read', 'पढ़ने के लिए अच्छी रोशनी चाहिए थी'),
              choice('certain', 'We know every thought she had', 'हमें उसका हर विचार पता है'),
            ],
            'light',
          ),
          part(
            'detail',
            both('Which detail supports it?', 'कौन-सी बात इसका साथ देती है?'),
            [
              choice('dim', 'The room was dim, and she moved beside the window', 'कमरे में कम रोशनी थी, और वह खिड़की के पास गई'),
              choice('outside', 'Someone was outside', 'बाहर कोई था'),
            ],
            'dim',
          ),
        ),
        scene: {
          family: 'story-evidence',
          sourceText: 'The room was dim. Tara moved her book beside the window. She read there.',
          claims: [],
        },
        onlyTold: true,
      },
      {
        setup: 'A short story; what is stated and what stays open',
        prompt: both(
          'Read what happened to Ravi. Does the story say that the bell rang? And does it say who was outside?',
          'पढ़ो, रवि के साथ क्या हुआ। क्या कहानी में लिखा है कि घंटी बजी? और क्या लिखा है कि बाहर कौन था?',
        ),
        hint: both('For each question, look for the sentence that answers it. Maybe there is none.', 'हर सवाल का जवाब देने वाला वाक्य ढूँढो। हो सकता है, वह हो ही नहीं।'),
        model: both('That the bell rang is written there. Who was outside, we can’t know.', 'घंटी बजी, यह लिखा है। बाहर कौन था, यह हमें नहीं पता।'),
        answering: parts(
          part(
            'bell',
            both('The bell rang', 'घंटी बजी'),
            [choice('stated', 'The story says so', 'कहानी में लिखा है'), choice('notstated', 'The story does not say so', 'कहानी में नहीं लिखा')],
            'stated',
          ),
          part(
            'person',
            both('Who was outside?', 'बाहर कौन था?'),
            [choice('known', 'The story says who', 'कहानी में लिखा है कि कौन'), choice('unknown', 'The story does not say', 'कहानी में नहीं बताया')],
            'unknown',
          ),
        ),
        scene: {
          family: 'story-evidence',
          sourceText: 'The doorbell rang. Ravi put down his book and walked to the door.',
          claims: ['The bell rang', 'Ravi put his book down', 'Who is outside?'],
        },
      },
      {
        setup: 'A short story with words spoken; plan or finished work',
        prompt: both(
          'Nila puts her pencil down. Has she finished, or does she want to go on? And how do you know?',
          'नीला ने पेंसिल रख दी। उसका काम पूरा हो गया, या वह आगे करेगी? और तुम्हें कैसे पता?',
        ),
        hint: both('Read what she says herself, between the speech marks.', 'पढ़ो, वह खुद क्या कहती है। वह छोटे निशानों के बीच लिखा है।'),
        model: both('Nila plans to go on. “I will finish this after the break,” she says.', 'नीला आगे करने वाली है। वह कहती है, “छुट्टी के बाद इसे पूरा करूँगी।”'),
        answering: parts(
          part(
            'plan',
            both('Which claim fits?', 'कौन-सी बात सही बैठती है?'),
            [choice('continue', 'She plans to continue', 'वह आगे करने वाली है'), choice('finished', 'She has finished everything', 'उसने सब पूरा कर लिया')],
            'continue',
          ),
          part(
            'evidence',
            both('Choose the detail that shows it', 'वह बात चुनो जो यह दिखाती है'),
            [
              choice('finish', 'Her words that she will finish after the break', 'उसके शब्द, कि छुट्टी के बाद पूरा करेगी'),
              choice('pencil', 'Only the pencil beside the notebook', 'सिर्फ कॉपी के पास रखी पेंसिल'),
            ],
            'finish',
          ),
        ),
        scene: {
          family: 'story-evidence',
          sourceText: 'Nila put her pencil beside her notebook. “I will finish this after the break,” she said.',
          claims: ['Plans to continue', 'Has finished everything'],
        },
      },
    ],
  },
];
