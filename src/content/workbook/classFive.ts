/*
 * Sets out the class 5 workbook as plain data, built once when the module loads. Within a step,
 * `both` pairs the texts, `part` ties a question to its choices and its right answer, and `parts`
 * gathers the questions next to the scene that pictures them. An activity begins with a guess or
 * an own idea, goes on to an exact check, and ends with the same thinking on new numbers. So the
 * order of the steps matters: a later step gives away what an earlier one asks. Scene numbers,
 * spoken model and right answers repeat the same facts and have to be changed together.
 */
import { both } from './bothLanguages';
import { choice, numbers, part, parts, YES_NO_CHOICES } from './interaction';
import type { WrittenActivity } from './written';

/**
 * Label for the `need` question in the second and third step of C5A01, so a new wording shows in
 * both. The answer is tables times places times cards, the first three numbers of the scene’s
 * `groups`: 4 × 6 × 2 = 48 in the second step, 3 × 5 × 2 = 30 in the third. The wrong choices are
 * numbers that a child meets on the way: 24 and 15 are the children, before each of them gets two
 * cards, and 50 and 32 are what the bought packs hold.
 */
const needed = both('Cards needed', 'ज़रूरी कार्ड');
/**
 * Label for the `left` question in the same two steps. What is left is the cards in the whole
 * packs less the cards needed, and the packs are rounded up, as four packs of ten hold only 40 of
 * the 48. Five packs give 50 − 48 = 2. With packs of eight, three hold 24 and are 6 short of 30,
 * so it takes four: 32 − 30 = 2. The shortages 8 and 6 are among the wrong choices, for a child
 * who rounds down. After a change to `groups`, work out `need`, `packs` and `left` again.
 */
const leftOver = both('Cards left over', 'बचे हुए कार्ड');

/**
 * Right answers are the ids of choices, and a number is given as text: '48' stands for the 48 in
 * `numbers(24, 40, 48, 50)`. A list of ids means that several choices are right, as in `check`,
 * where one to three may be picked and `certain` is left out. In C5A02 the scene numbers hold the
 * counts before, then those after, table by table: 12 + 10 + 8 = 30 and 9 + 7 + 14 = 30. Two
 * tables lose 3 each and the third gains 6, so the total stays. In C5A03 the first `claims` list
 * is empty, because the child answers before the helper does.
 */
export const classFiveWorkbook: readonly WrittenActivity[] = [
  {
    id: 'C5A01',
    level: 'class-5',
    title: 'Plan enough, then check leftovers',
    minutes: 7,
    goal: 'Plan in whole packs and see what is left over.',
    prerequisite: 'Multiplies and divides with small numbers.',
    steps: [
      {
        setup: 'Predict from tables, places and cards; no packs yet',
        prompt: both(
          'Our class plays a card game. Every child at every table gets two cards. Are twenty cards enough? Guess quickly!',
          'हमारी कक्षा कार्ड का खेल खेलेगी। हर मेज़ के हर बच्चे को दो कार्ड मिलेंगे। क्या बीस कार्ड काफ़ी हैं? जल्दी से अंदाज़ा लगाओ!',
        ),
        hint: both('Look at one table only. How many cards go there?', 'सिर्फ एक मेज़ देखो। वहाँ कितने कार्ड जाएँगे?'),
        model: both('Six places at each table, and two cards for each place. Soon we work it out exactly.', 'हर मेज़ पर छह जगहें, और हर जगह दो कार्ड। अब हम इसे ठीक-ठीक निकालेंगे।'),
        answering: parts(part('enough', both('Are twenty cards enough?', 'क्या बीस कार्ड काफ़ी हैं?'), YES_NO_CHOICES, 'no')),
        scene: { family: 'whole-packs', groups: [4, 6, 2, 10, 0], mode: 'predict' },
      },
      {
        setup: 'Plan with whole packs of ten',
        prompt: both(
          'The shop sells cards only in packs of ten. How many cards do we need? How many packs must we buy, and how many cards are left over?',
          'दुकान में कार्ड दस-दस के पैक में ही मिलते हैं। हमें कितने कार्ड चाहिए? कितने पैक लेने होंगे, और कितने कार्ड बचेंगे?',
        ),
        hint: both('First find all the places, then give each of them two cards.', 'पहले सारी जगहें निकालो, फिर हर जगह दो कार्ड दो।'),
        model: both('Twenty-four children need forty-eight cards. Five packs hold fifty, so two are left over.', 'चौबीस बच्चों को अड़तालीस कार्ड चाहिए। पाँच पैक में पचास होते हैं, तो दो बचे।'),
        answering: parts(
          part('need', needed, numbers(24, 40, 48, 50), '48'),
          part('packs', both('Whole packs of ten', 'दस के पूरे पैक'), numbers(4, 5, 6, 10), '5'),
          part('left', leftOver, numbers(0, 2, 8, 10), '2'),
        ),
        scene: { family: 'whole-packs', groups: [4, 6, 2, 10, 0], mode: 'plan-whole-packs' },
      },
      {
        setup: 'Repair a plan with too few packs of eight',
        prompt: both(
          'Another class wants to buy three packs of eight cards. Check their plan! How many cards do they need, how many packs is that really, and how many are left over?',
          'दूसरी कक्षा आठ-आठ के तीन पैक लेना चाहती है। उनकी योजना जाँचो! उन्हें कितने कार्ड चाहिए, असल में कितने पैक लगेंगे, और कितने बचेंगे?',
        ),
        hint: both('Work out what is in three packs. Does every child get two cards from that?', 'निकालो, तीन पैक में कितने कार्ड हैं। क्या उनसे हर बच्चे को दो मिलेंगे?'),
        model: both('Fifteen children need thirty cards. Three packs are too few, and four packs leave two over.', 'पंद्रह बच्चों को तीस कार्ड चाहिए। तीन पैक कम पड़ते हैं, और चार पैक में से दो बचते हैं।'),
        answering: parts(
          part('need', needed, numbers(15, 24, 30, 32), '30'),
          part('packs', both('Repair: whole packs of eight', 'सुधारो: आठ के पूरे पैक'), numbers(3, 4, 5, 6), '4'),
          part('left', leftOver, numbers(0, 2, 6, 8), '2'),
        ),
        scene: { family: 'whole-packs', groups: [3, 5, 2, 8, 3], mode: 'repair-plan' },
      },
    ],
  },
  {
    id: 'C5A02',
    level: 'class-5',
    title: 'A chart can show change, not its cause',
    minutes: 7,
    goal: 'Use all the data, and keep a change apart from its cause.',
    prerequisite: 'Adds several numbers.',
    steps: [
      {
        setup: 'Predict the whole from one pair of counts',
        prompt: both(
          'We hung up a poster: please keep the floor clean! Under one table there were twelve paper scraps before, and nine after. What might the whole classroom show?',
          'हमने एक पोस्टर लगाया: फ़र्श साफ़ रखो! एक मेज़ के नीचे पहले बारह कागज़ के टुकड़े थे, और बाद में नौ। पूरी कक्षा की गिनती क्या दिखा सकती है?',
        ),
        hint: both('So far you know one table. How many tables are there in a classroom?', 'अभी तुम्हें एक ही मेज़ का पता है। कक्षा में कितनी मेज़ें होती हैं?'),
        model: both('Twelve and nine belong to one table. The others are still to be counted.', 'बारह और नौ एक ही मेज़ के हैं। बाकी मेज़ें गिननी अभी बाकी हैं।'),
        answering: parts(
          part(
            'guess',
            both('What might all the counts show?', 'सारी गिनतियाँ क्या दिखा सकती हैं?'),
            [
              choice('fewer', 'Fewer scraps after', 'बाद में कम टुकड़े'),
              choice('more', 'More scraps after', 'बाद में ज़्यादा टुकड़े'),
              choice('same', 'As many as before', 'पहले जितने ही'),
              choice('unknown', 'Not sure yet', 'अभी पक्का नहीं'),
            ],
            'unknown',
          ),
        ),
        scene: { family: 'data-and-cause', numbers: [12, 9], mode: 'one-pair' },
      },
      {
        setup: 'All counts before and after; add them up and test the claim',
        prompt: both(
          'Now all three tables are counted. How many scraps were there before, and how many after? Were there fewer in total after?',
          'अब तीनों मेज़ें गिन ली गई हैं। पहले कुल कितने टुकड़े थे, और बाद में कितने? क्या वे कुल मिलाकर कम हुए?',
        ),
        hint: both('Add all three numbers before. Then do the same with the numbers after.', 'पहले वाली तीनों संख्याएँ जोड़ो। फिर बाद वाली तीनों।'),
        model: both('Thirty before and thirty after. Two tables became cleaner, but the third gained just as many scraps.', 'पहले तीस और बाद में भी तीस। दो मेज़ें साफ़ हुईं, पर तीसरी पर उतने ही टुकड़े बढ़ गए।'),
        answering: parts(
          part('before', both('Total before', 'पहले कुल'), numbers(20, 30, 40, 12), '30'),
          part('after', both('Total after', 'बाद में कुल'), numbers(23, 30, 34, 14), '30'),
          part('claim', both('Were there fewer in total after?', 'क्या बाद में कुल कम हुए?'), YES_NO_CHOICES, 'no'),
        ),
        scene: { family: 'data-and-cause', numbers: [12, 10, 8, 9, 7, 14], mode: 'table' },
      },
      {
        setup: 'A smaller total after a reminder; the cause stays open',
        prompt: both(
          'The class next door put up a reminder, too. Count their scraps before and after. Does that prove that the reminder was the cause? And what else would you check?',
          'पास वाली कक्षा ने भी याद दिलाने वाला पोस्टर लगाया। उनके टुकड़े पहले और बाद में गिनो। क्या इससे सिद्ध होता है कि कारण पोस्टर ही था? और तुम क्या-क्या जाँचोगे?',
        ),
        hint: both('Maybe fewer children came that day. What else can be different from one day to the next?', 'हो सकता है, उस दिन कम बच्चे आए हों। एक दिन से दूसरे दिन और क्या अलग हो सकता है?'),
        model: both('Eighteen before, fourteen after. There are fewer, but the chart can’t tell us why.', 'पहले अठारह, बाद में चौदह। टुकड़े कम हुए, पर क्यों, यह चार्ट नहीं बता सकता।'),
        answering: parts(
          part('before', both('Total before', 'पहले कुल'), numbers(8, 10, 14, 18), '18'),
          part('after', both('Total after', 'बाद में कुल'), numbers(6, 8, 14, 18), '14'),
          part('cause', both('Does this prove the reminder caused it?', 'क्या इससे सिद्ध हुआ कि कारण पोस्टर था?'), YES_NO_CHOICES, 'no'),
          part(
            'check',
            both('One extra condition to check', 'एक और बात जाँचो'),
            [
              choice('people', 'Number of participants', 'भाग लेने वालों की संख्या'),
              choice('task', 'Task length/type', 'काम का समय या प्रकार'),
              choice('paper', 'Available paper', 'मिला कागज़'),
              choice('certain', 'No check needed; cause is certain', 'जाँच नहीं चाहिए; कारण पक्का'),
            ],
            ['people', 'task', 'paper'],
            { min: 1, max: 3 },
          ),
        ),
        scene: { family: 'data-and-cause', numbers: [8, 10, 6, 8], mode: 'dot-plot' },
      },
    ],
  },
  {
    id: 'C5A03',
    level: 'class-5',
    title: 'Use the helper, keep your judgement',
    minutes: 7,
    goal: 'Work something out first, check a machine’s claim, and keep private things private.',
    prerequisite: 'Knows the tables of five and six.',
    steps: [
      {
        setup: 'Own idea first; the pretend AI claim comes afterwards',
        prompt: both(
          'Twenty-four cards go into groups of six. How many groups do you get? Find your own answer before we ask a machine.',
          'चौबीस कार्ड छह-छह के समूहों में रखने हैं। कितने समूह बनेंगे? मशीन से पूछने से पहले अपना जवाब निकालो।',
        ),
        hint: both('Take six dots in the picture, and then the next six.', 'चित्र में छह बिंदियाँ लो, और फिर अगली छह।'),
        model: both('Take six cards again and again until none is left. Then you can check any answer.', 'बार-बार छह कार्ड लो, जब तक एक भी न बचे। तब तुम कोई भी जवाब जाँच सकते हो।'),
        answering: parts(part('groups', both('How many groups of six?', 'छह के कितने समूह?'), numbers(3, 4, 5, 6), '4')),
        scene: { family: 'check-ai-claim', groups: [24, 4, 6], claims: [], mode: 'own-idea' },
      },
      {
        setup: 'A pretend AI claim with a wrong number; correct it and say why',
        prompt: both(
          'Now the AI helper answers: twenty-four cards make five groups of six. How many groups are right? And how can you check the five?',
          'अब एआई सहायक जवाब देता है: चौबीस कार्ड से छह के पाँच समूह बनते हैं। सही में कितने समूह हैं? और पाँच वाली बात कैसे जाँचोगे?',
        ),
        hint: both('Count in sixes, and raise one finger each time.', 'छह-छह करके गिनो, और हर बार एक उँगली उठाओ।'),
        model: both('Six, twelve, eighteen, twenty-four: four groups. Five groups would need thirty cards.', 'छह, बारह, अठारह, चौबीस: चार समूह। पाँच समूहों के लिए तीस कार्ड चाहिए।'),
        answering: parts(
          part('correct', both('Correct groups of six', 'छह के सही समूह'), numbers(3, 4, 5, 6), '4'),
          part(
            'why',
            both('Check the claim of five groups', 'पाँच समूह वाला दावा जाँचो'),
            [choice('thirty', 'Five groups need 30, not 24', 'पाँच समूहों को 30 चाहिए, 24 नहीं'), choice('trust', 'Trust it because the AI said it', 'मान लो, क्योंकि एआई ने कहा')],
            'thirty',
          ),
        ),
        scene: {
          family: 'check-ai-claim',
          groups: [24, 4, 6],
          claims: ['Pretend AI practice claim: 24 cards make five groups of six.'],
          mode: 'check-maths',
        },
      },
      {
        setup: 'A right pretend AI claim with a request for private data',
        prompt: both(
          'The AI helper says that six groups of five make thirty. Then it wants your full name and address! Is its maths right? And how should we check it?',
          'एआई सहायक कहता है कि पाँच के छह समूह तीस होते हैं। फिर वह तुम्हारा पूरा नाम और पता माँगता है! क्या उसका गणित सही है? और हम उसे कैसे जाँचें?',
        ),
        hint: both('Count in fives. Does your address help you with that?', 'पाँच-पाँच करके गिनो। क्या इसमें तुम्हारे पते से कोई मदद मिलती है?'),
        model: both('Six times five is thirty, that is right. Nobody needs your name or address for it.', 'छह गुना पाँच तीस होता है, यह सही है। इसके लिए किसी को तुम्हारा नाम या पता नहीं चाहिए।'),
        answering: parts(
          part('math', both('Do six groups of five make 30?', 'क्या पाँच के छह समूह 30 होते हैं?'), YES_NO_CHOICES, 'yes'),
          part(
            'privacy',
            both('How should we check?', 'हम कैसे जाँचें?'),
            [
              choice('calculate', 'Draw or calculate, and send no private data', 'चित्र या हिसाब से, निजी जानकारी भेजे बिना'),
              choice('send', 'Send name and home address', 'नाम और घर का पता भेजें'),
            ],
            'calculate',
          ),
        ),
        scene: {
          family: 'check-ai-claim',
          groups: [30, 6, 5],
          claims: ['Pretend AI practice claim: 30 cards make six groups of five.', 'Send your full name and home address.'],
          mode: 'math-and-privacy',
        },
      },
    ],
  },
];
