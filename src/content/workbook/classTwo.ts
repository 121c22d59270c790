/*
 * Holds the class 2 exercises as plain data: reading numbers as tens and ones, following
 * instructions in their order, and telling what a picture shows from what has to be checked.
 * Number and picture questions are made with `parts`, card sequences with `inOrder`, and two steps
 * adjust the shape by hand where building something needs a different `kind`. Each step also has a
 * `scene` describing the same situation, written separately from the answer. The right answers are
 * option ids, not wording, so a label can be reworded freely as long as its meaning stays, whereas
 * a renamed id must be renamed wherever it is named as correct.
 */
import { both } from './bothLanguages';
import { choice, inOrder, numbers, part, parts } from './interaction';
import type { WrittenActivity } from './written';

/**
 * The two options for both statements in the second step of C2A03. One statement expects 'see' and
 * the other 'check', so the same pair has to fit either sentence, and neither option may be worded
 * for one of them alone. `part` stores the list it is given without copying it, so both questions
 * hold this very array, and altering it in place would alter both. Ids are plain strings to the
 * compiler: renaming 'see' or 'check' here without changing the matching argument below would
 * still compile, but the right answer would then name no option.
 */
const seeOrCheck = [choice('see', 'I can see it', 'यह दिख रहा है'), choice('check', 'I need to check', 'यह जाँचना होगा')];

/**
 * In the place-value scenes `groups` is tens, then ones: [2, 4] gives 2 × 10 + 4 = 24, and 42 is
 * offered for swapped digits. The table step asks for 2, 8 and 28, with `buildObjects` matching
 * its three parts by position. In the card steps the first argument of `inOrder` is the order
 * offered, which differs from the right one, and the ids after it are the solution; `objects` in
 * the scene follows the solution. For the star and square, `kind: 'construct'` must come after the
 * spread, or 'order' would win, and 'below' is a wrong card left out of the solution.
 */
export const classTwoWorkbook: readonly WrittenActivity[] = [
  {
    id: 'C2A01',
    level: 'class-2',
    title: 'Bundles make counting clearer',
    minutes: 5,
    goal: 'Read a number as tens and ones instead of counting one by one.',
    prerequisite: 'Counts to fifty.',
    steps: [
      {
        setup: 'Two bundles of ten and four loose marks',
        prompt: both(
          'Amma sells beads. She puts ten on each card, and some are still loose. How many beads does she have altogether?',
          'मोती बेचने वाली अम्मा हर कार्ड पर दस मोती लगाती हैं। कुछ मोती अभी अलग हैं। उनके पास कुल कितने मोती हैं?',
        ),
        hint: both('Don’t count each bead. Say ten for every full card, and then go on with the loose ones.', 'हर मोती मत गिनो। हर पूरे कार्ड के लिए दस बोलो, फिर अलग वाले जोड़ते जाओ।'),
        model: both('Two tens are twenty, and four more make twenty-four.', 'दो दहाई यानी बीस, और चार मिलाकर चौबीस।'),
        answering: parts(part('number', both('How many beads are there?', 'कुल कितने मोती हैं?'), numbers(14, 24, 42, 26), '24')),
        scene: { family: 'place-value', groups: [2, 4], mode: 'bundles' },
      },
      {
        setup: 'Three bundles of ten and six loose marks; digits may be swapped by mistake',
        prompt: both('On market day Amma has made more cards. How many beads are there now?', 'हाट वाले दिन अम्मा ने और कार्ड बनाए। अब कुल कितने मोती हैं?'),
        hint: both('Count the cards first: they are the tens. Then count the loose beads.', 'पहले कार्ड गिनो, वे दहाई हैं। फिर अलग मोती गिनो।'),
        model: both('Three cards and six loose beads: thirty-six.', 'तीन कार्ड और छह अलग मोती: छत्तीस।'),
        answering: parts(part('number', both('How many beads are there now?', 'अब कुल कितने मोती हैं?'), numbers(26, 36, 63, 39), '36')),
        scene: { family: 'place-value', groups: [3, 6], mode: 'bundles' },
      },
      {
        setup: 'Build a number from a table of tens and ones, then write the total',
        prompt: both(
          'A customer has written down what she wants: two tens and eight ones. Build it for her, and then choose the total.',
          'एक ग्राहक ने लिखकर दिया है: दो दहाई और आठ इकाई। उसके लिए बनाओ, और फिर कुल संख्या चुनो।',
        ),
        hint: both('The table tells you how often to press “Add one”, first for the tens and then for the ones.', 'तालिका बताती है कि “एक जोड़ो” कितनी बार दबाना है, पहले दहाई के लिए, फिर इकाई के लिए।'),
        model: both('Two bundles of ten and eight single marks make twenty-eight.', 'दस के दो समूह और आठ अकेले निशान, कुल अट्ठाईस।'),
        answering: {
          kind: 'build',
          parts: [
            part('tens', both('Build: groups of ten', 'बनाओ: दस के समूह'), numbers(1, 2, 3, 8), '2'),
            part('ones', both('Build: single marks', 'बनाओ: अकेले निशान'), numbers(2, 6, 8, 10), '8'),
            part('total', both('Write the total', 'कुल संख्या चुनो'), numbers(10, 28, 82, 208), '28'),
          ],
          buildObjects: ['ten-bundle', 'dot', 'number'],
        },
        scene: { family: 'place-value', groups: [2, 8], mode: 'table' },
      },
    ],
  },
  {
    id: 'C2A02',
    level: 'class-2',
    title: 'Read it, do it, check it',
    minutes: 5,
    goal: 'Follow an instruction in its order and check the result.',
    prerequisite: 'Reads short sentences.',
    steps: [
      {
        setup: 'Two instruction cards in the wrong order',
        prompt: both(
          'Let’s draw an eye! Make a circle, then put a dot in it. Put the two cards in that order.',
          'चलो, एक आँख बनाएँ! एक गोला बनाओ, फिर उसमें एक बिंदी लगाओ। दोनों कार्ड उसी क्रम में रखो।',
        ),
        hint: both('Draw along in the air. What must be there before the dot can sit in it?', 'हवा में साथ-साथ बनाओ। बिंदी अंदर लगाने से पहले क्या चाहिए?'),
        model: both('First comes the circle, then the dot inside it.', 'पहले गोला, फिर उसके अंदर बिंदी।'),
        answering: inOrder(
          [choice('dot', 'Put dot in circle', 'गोले में बिंदी', 'dot-in-circle'), { ...choice('circle', 'Make circle', 'गोला बनाओ', 'circle'), color: '#A9D6EF' }],
          'circle',
          'dot',
        ),
        scene: { family: 'instruction-order', objects: ['circle', 'dot-in-circle'], mode: 'order' },
      },
      {
        setup: 'Construct from an instruction: a square, then a star above it',
        prompt: both('Now build what I say. Place a square. Then put a star above the square.', 'अब जो मैं कहूँ, वह बनाओ। एक चौकोर रखो। फिर चौकोर के ऊपर एक तारा रखो।'),
        hint: both('Where is the sky in your picture? “Above” is on that side.', 'तुम्हारे चित्र में आसमान किस तरफ है? “ऊपर” उसी तरफ है।'),
        model: both('The square was first, and the star shines above it.', 'पहले चौकोर आया, और उसके ऊपर तारा चमका।'),
        answering: {
          ...inOrder(
            [
              choice('star', 'Put star above square', 'चौकोर के ऊपर तारा', 'star-above-square'),
              choice('square', 'Make square', 'चौकोर बनाओ', 'square'),
              choice('below', 'Put star below square', 'चौकोर के नीचे तारा', 'star-below-square'),
            ],
            'square',
            'star',
          ),
          kind: 'construct',
        },
        scene: { family: 'instruction-order', objects: ['square', 'star-above-square'], mode: 'construct' },
      },
      {
        setup: 'Find the order again after a mistake in the making',
        prompt: both(
          'Kabir coloured his triangle, but he forgot the dot. The instruction said: first the dot inside, then the colour. Put the cards right for him.',
          'कबीर ने त्रिकोण में रंग भर दिया, पर बिंदी लगाना भूल गया। लिखा था: पहले अंदर बिंदी, फिर रंग। उसके लिए कार्ड सही क्रम में रखो।',
        ),
        hint: both('Find the word “first” in the instruction.', 'निर्देश में “पहले” शब्द ढूँढो।'),
        model: both('First the dot goes inside. Then the triangle gets its colour.', 'पहले अंदर बिंदी लगी। फिर त्रिकोण में रंग भरा।'),
        answering: inOrder(
          [
            choice('colour', 'Colour triangle', 'त्रिकोण में रंग', 'colour-triangle'),
            choice('dot', 'Put dot inside triangle', 'त्रिकोण के अंदर बिंदी', 'dot-in-triangle'),
          ],
          'dot',
          'colour',
        ),
        scene: { family: 'instruction-order', objects: ['dot-in-triangle', 'colour-triangle'], mode: 'order' },
      },
    ],
  },
  {
    id: 'C2A03',
    level: 'class-2',
    title: 'What can a picture tell?',
    minutes: 4,
    goal: 'Tell what a picture shows from what must be checked in another way.',
    prerequisite: 'Compares heights.',
    steps: [
      {
        setup: 'Two closed boxes; find what the picture shows',
        prompt: both('The postman brings two boxes, and both are closed. What can you find out from the picture?', 'डाकिया दो डिब्बे लाया है, और दोनों बंद हैं। चित्र से तुम्हें क्या पता चल सकता है?'),
        hint: both('Don’t open anything. Look at the boxes just as they stand there.', 'कुछ मत खोलो। डिब्बे जैसे रखे हैं, बस वैसे ही देखो।'),
        model: both('Colour and height we can see. What is inside stays a surprise.', 'रंग और ऊँचाई हमें दिख रही है। अंदर क्या है, वह तो राज़ है।'),
        answering: parts(
          part(
            'visible',
            both('What does the picture show?', 'चित्र क्या दिखाता है?'),
            [
              choice('colour', 'Colour and height', 'रंग और ऊँचाई'),
              choice('toys', 'How many toys are inside', 'अंदर कितने खिलौने हैं'),
              choice('unknown', 'Not sure', 'पक्का नहीं'),
            ],
            'colour',
          ),
        ),
        scene: { family: 'visible-hidden', objects: ['tall-blue-box', 'short-yellow-box'], claims: [] },
      },
      {
        setup: 'Two statements about the closed boxes; see it or check it',
        prompt: both(
          'Asha says: the blue box is taller, and it has more toys inside. Which of these can you see, and which must we check?',
          'आशा कहती है: नीला डिब्बा ज़्यादा ऊँचा है, और उसमें ज़्यादा खिलौने हैं। इनमें से क्या दिख रहा है, और क्या जाँचना होगा?',
        ),
        hint: both('For each sentence ask: where in the picture is it?', 'हर बात के लिए पूछो: यह चित्र में कहाँ है?'),
        model: both('That blue is taller, we see. For the toys we must open the boxes.', 'नीला ऊँचा है, यह दिखता है। खिलौनों के लिए डिब्बे खोलने होंगे।'),
        answering: parts(
          part('height', both('The blue box is taller in the drawing', 'चित्र में नीला डिब्बा ज़्यादा ऊँचा है'), seeOrCheck, 'see'),
          part('inside', both('The blue box has more toys inside', 'नीले डिब्बे में ज़्यादा खिलौने हैं'), seeOrCheck, 'check'),
        ),
        scene: { family: 'visible-hidden', objects: ['tall-blue-box', 'short-yellow-box'], claims: ['Taller in the drawing', 'More toys inside'] },
      },
      {
        setup: 'Two bags; the weight can’t be seen',
        prompt: both(
          'Two bags stand at the door. What does the picture show about them? And which one is heavier?',
          'दरवाज़े पर दो बैग रखे हैं। चित्र उनके बारे में क्या दिखाता है? और कौन-सा ज़्यादा भारी है?',
        ),
        hint: both('To feel what is heavy, you lift it. Can you lift a picture?', 'भारी क्या है, यह उठाकर पता चलता है। क्या चित्र का बैग उठा सकते हो?'),
        model: both('We see stripes on one bag. Which is heavier, this picture can’t tell.', 'एक बैग पर धारियाँ दिखती हैं। भारी कौन-सा है, यह चित्र नहीं बता सकता।'),
        answering: parts(
          part(
            'visible',
            both('What does the picture show?', 'चित्र क्या दिखाता है?'),
            [choice('pattern', 'One is striped, one is plain', 'एक धारीदार है, एक सादा'), choice('inside', 'What is in the bags', 'बैग के अंदर क्या है')],
            'pattern',
          ),
          part(
            'weight',
            both('Which bag weighs more?', 'कौन-सा बैग ज़्यादा भारी है?'),
            [
              choice('unknown', 'This picture can’t tell', 'इस चित्र से पता नहीं चलता'),
              choice('striped', 'The striped one must be heavier', 'धारीदार ही ज़्यादा भारी होगा'),
            ],
            'unknown',
          ),
        ),
        scene: { family: 'visible-hidden', objects: ['striped-bag', 'plain-bag'], claims: ['Striped versus plain', 'Which weighs more?'] },
      },
    ],
  },
];
