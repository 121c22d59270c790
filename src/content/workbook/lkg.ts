/*
 * Supplies three activities for the lkg level: pairing toys with places, sorting shapes by
 * outline, and putting two heard events in order. The array is built once when the module loads,
 * and each step joins three things: the texts in English and Hindi, an answering that holds the
 * right answer, and a scene that names the pictures. Pairing answers come from the local helper,
 * while sorting and ordering answers come from imported builders. Answering and scene are written
 * side by side without being derived from each other, so a change of amounts or pictures has to be
 * made in both. The steps of an activity also lean on one another, as later texts may pick up
 * where an earlier one ended.
 */
import { both } from './bothLanguages';
import { choice, inOrder, part, sortShapes, YES_NO_CHOICES, type StepAnswering } from './interaction';
import type { WrittenActivity } from './written';

/**
 * Works out the yes/no answer from the two amounts, so a step cannot state an answer that
 * disagrees with its counts. More toys than seats gives 'no', and equal amounts or spare seats
 * give 'yes', since each toy then has a place. For places(3, 2) the test 3 > 2 holds, so the
 * answer is 'no' and pairCounts is [3, 2]; for places(2, 2) it fails and the answer is 'yes'. Both
 * parameters are plain numbers, so swapping them compiles but turns 3 toys on 2 seats into a
 * 'yes'. Keep the same pair, in the same order, in the scene's groups.
 */
const places = (toys: number, seats: number): StepAnswering => ({
  kind: 'pairing',
  parts: [part('places', both('Does each toy have one place?', 'क्या हर खिलौने की एक जगह है?'), YES_NO_CHOICES, toys > seats ? 'no' : 'yes')],
  pairCounts: [toys, seats],
});

/**
 * Order matters here. The second bear step says that a third bear comes along while there are
 * still two mats, which makes sense just after the step with two of each. The strings given to
 * sortShapes, such as 'LKG02-S03', hold the activity id and the step's position, so moving a step
 * means changing its string too. inOrder takes the choices first and then their ids in the right
 * order: with the choices 'open' and 'pick' followed by 'pick', 'open', picking up comes first. In
 * all three story steps the later event is listed first, so reading off the list does not give the
 * answer.
 */
export const lkgWorkbook: readonly WrittenActivity[] = [
  {
    id: 'LKG01',
    level: 'lkg',
    title: 'A place for every toy',
    minutes: 4,
    goal: 'Pair things one to one, and see when they don’t come out even.',
    prerequisite: 'Counts to three.',
    steps: [
      {
        setup: 'Pair two bears with two mats',
        prompt: both(
          'Two bears are tired, and there are two mats. Touch a bear, then touch the mat where it may sit. Each bear gets a mat of its own.',
          'दो भालू थक गए हैं, और चटाइयाँ भी दो हैं। एक भालू छुओ, फिर वह चटाई छुओ जहाँ वह बैठे। हर भालू को अपनी चटाई दो।',
        ),
        hint: both('Look at the mats. Is one of them still free?', 'चटाइयाँ देखो। क्या कोई अभी खाली है?'),
        model: both('One bear, one mat. The other bear, the other mat. Nobody has to stand!', 'एक भालू, एक चटाई। दूसरा भालू, दूसरी चटाई। किसी को खड़ा नहीं रहना पड़ा!'),
        answering: places(2, 2),
        scene: { family: 'pairing', objects: ['bear', 'mat'], groups: [2, 2] },
      },
      {
        setup: 'Pair three bears with two mats; one bear is left over',
        prompt: both(
          'A third bear comes along, but there are still only two mats! Give each mat to one bear. Touch the bear without a mat, then press the cross.',
          'एक और भालू आ गया, पर चटाइयाँ अब भी दो ही हैं! हर चटाई एक भालू को दो। जिस भालू को चटाई न मिले, उसे छुओ, फिर क्रॉस दबाओ।',
        ),
        hint: both('Count the mats. That many bears can sit.', 'चटाइयाँ गिनो। उतने ही भालू बैठ सकते हैं।'),
        model: both('Two mats, so two bears sit. One bear has no mat yet.', 'चटाइयाँ दो, तो दो भालू बैठे। एक भालू को अभी चटाई नहीं मिली।'),
        answering: places(3, 2),
        scene: { family: 'pairing', objects: ['bear', 'mat'], groups: [3, 2] },
      },
      {
        setup: 'Pair three dolls with three chairs; new things, the same idea',
        prompt: both(
          'The dolls have a tea party. Three dolls come, and three chairs are ready. Give each doll a chair of her own.',
          'गुड़ियों की चाय-पार्टी है। तीन गुड़ियाँ आई हैं, और तीन कुर्सियाँ लगी हैं। हर गुड़िया को अपनी कुर्सी दो।',
        ),
        hint: both('Two dolls on one chair? Look for the chair that is free.', 'एक कुर्सी पर दो गुड़ियाँ? देखो, कौन-सी कुर्सी खाली है।'),
        model: both('Three dolls, three chairs. Now the tea can come!', 'तीन गुड़ियाँ, तीन कुर्सियाँ। अब चाय आने दो!'),
        answering: places(3, 3),
        scene: { family: 'pairing', objects: ['doll', 'seat'], groups: [3, 3] },
      },
    ],
  },
  {
    id: 'LKG02',
    level: 'lkg',
    title: 'Sort by one feature',
    minutes: 4,
    goal: 'Stay with the shape while colour and size try to mislead.',
    prerequisite: 'Knows circle and square.',
    steps: [
      {
        setup: 'Sort four cards by outline; colours are mixed',
        prompt: both(
          'The wind has mixed up our cards. Look at each card: does it belong to the circles, or to the squares?',
          'हवा ने हमारे कार्ड मिला दिए। हर कार्ड देखो: वह गोल वालों में जाएगा, या चौकोर वालों में?',
        ),
        hint: both('Follow the edge with your eyes. Is there a corner?', 'आँखों से किनारे-किनारे चलो। क्या कोई कोना आया?'),
        model: both('Round cards go to the circles. Cards with corners go to the squares.', 'गोल कार्ड गोल वालों में। कोने वाले कार्ड चौकोर वालों में।'),
        answering: sortShapes('LKG02-S01'),
        scene: { family: 'shape-sort', mode: 'different-colour', objects: ['circle', 'square', 'circle', 'square'] },
      },
      {
        setup: 'Sort by outline again; colour is a trap',
        prompt: both(
          'A yellow square wants to go with the yellow circle. Don’t be fooled by the colour! Circle group or square group: where does each card go?',
          'पीला चौकोर कहता है: मैं पीले गोले के साथ जाऊँगा। रंग की बातों में मत आना! गोल समूह या चौकोर समूह: हर कार्ड कहाँ जाएगा?',
        ),
        hint: both('Draw the edge in the air. Does your finger turn around a corner?', 'हवा में किनारा बनाओ। क्या उँगली किसी कोने पर मुड़ी?'),
        model: both('Yellow or blue, a square stays a square. It goes to the squares.', 'पीला हो या नीला, चौकोर तो चौकोर ही रहता है। वह चौकोर वालों में जाता है।'),
        answering: sortShapes('LKG02-S02'),
        scene: { family: 'shape-sort', mode: 'different-colour', objects: ['circle', 'square', 'circle', 'square'] },
      },
      {
        setup: 'Sort by outline; now sizes differ, too',
        prompt: both(
          'Now some cards are big like plates, and some are small like buttons. Circle group or square group: where does each one go?',
          'अब कुछ कार्ड थाली जैसे बड़े हैं, और कुछ बटन जैसे छोटे। गोल समूह या चौकोर समूह: हर कार्ड कहाँ जाएगा?',
        ),
        hint: both('Plate or button, would this card roll like a wheel?', 'थाली हो या बटन, क्या यह कार्ड पहिए की तरह लुढ़केगा?'),
        model: both('A small circle is a circle, too. Big or small, we look for corners.', 'छोटा गोला भी गोला ही है। बड़ा हो या छोटा, हम कोने देखते हैं।'),
        answering: sortShapes('LKG02-S03'),
        scene: { family: 'shape-sort', mode: 'different-size', objects: ['circle', 'square', 'circle', 'square'] },
      },
    ],
  },
  {
    id: 'LKG03',
    level: 'lkg',
    title: 'Listen and put the story in order',
    minutes: 4,
    goal: 'Hold two events in mind and tell which came first.',
    prerequisite: 'Listens to two sentences.',
    steps: [
      {
        setup: 'Two picture cards of a heard story; reading time',
        prompt: both(
          'Mira picks up her book. Then she opens it. Touch the two pictures just like that: first picking up, then opening.',
          'मीरा ने किताब उठाई। फिर उसने किताब खोली। दोनों तस्वीरें वैसे ही छुओ: पहले उठाना, फिर खोलना।',
        ),
        hint: both('Play it with your hands. The book still lies there, closed.', 'हाथों से करके देखो। किताब अभी बंद पड़ी है।'),
        model: both('First she picks up the book. Then she opens it.', 'पहले उसने किताब उठाई। फिर उसने किताब खोली।'),
        answering: inOrder(
          [choice('open', 'Open the book', 'किताब खोलना', 'open-book'), choice('pick', 'Pick up the book', 'किताब उठाना', 'pick-book')],
          'pick',
          'open',
        ),
        scene: { family: 'event-order', objects: ['pick-book', 'open-book'] },
      },
      {
        setup: 'Two picture cards; the story is told once',
        prompt: both(
          'Kabir puts paper on the table. Then he draws. Drawing, and putting the paper down: which picture comes first, and which comes next?',
          'कबीर ने मेज़ पर कागज़ रखा। फिर उसने चित्र बनाया। चित्र बनाना, और कागज़ रखना: कौन-सी तस्वीर पहले आएगी, और कौन-सी फिर?',
        ),
        hint: both('Look at the two papers. One of them is still empty.', 'दोनों कागज़ देखो। एक अभी खाली है।'),
        model: both('First the empty paper lies there. Then Kabir draws on it.', 'पहले खाली कागज़ रखा है। फिर कबीर ने उस पर चित्र बनाया।'),
        answering: inOrder(
          [choice('draw', 'Draw', 'चित्र बनाना', 'draw-paper'), choice('place', 'Put paper on table', 'कागज़ मेज़ पर रखना', 'place-paper')],
          'place',
          'draw',
        ),
        scene: { family: 'event-order', objects: ['draw-paper', 'place-paper'] },
      },
      {
        setup: 'Two picture cards; the second event hides the first',
        prompt: both(
          'Asha tidies up. The teddy goes into the box, and then the lid goes on. Closing the lid, putting the teddy in: touch them in the right order.',
          'आशा खिलौने समेट रही है। टेडी डिब्बे में गया, और फिर ढक्कन लगा। ढक्कन लगाना, टेडी रखना: दोनों को सही क्रम में छुओ।',
        ),
        hint: both('Try it with your hands. Can teddy get in under a closed lid?', 'हाथों से करके देखो। बंद ढक्कन के नीचे टेडी कैसे जाएगा?'),
        model: both('First teddy goes in. Then the lid closes. Sleep well in there!', 'पहले टेडी अंदर गया। फिर ढक्कन बंद हुआ। वहाँ आराम से सोना!'),
        answering: inOrder(
          [choice('close', 'Close the lid', 'ढक्कन बंद करना', 'close-box'), choice('put', 'Put toy in box', 'खिलौना डिब्बे में रखना', 'toy-in-box')],
          'put',
          'close',
        ),
        scene: { family: 'event-order', objects: ['close-box', 'toy-in-box'] },
      },
    ],
  },
];
