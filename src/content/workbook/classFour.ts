/*
 * Sets out the class 4 workbook as plain data: fractions, fair tests, and claims held against a
 * source. Choices and texts that more than one question needs are made once above the list and
 * passed in by name; the others stand where they are used. `part` joins a question to its choices
 * and the id of the right one, and the scene beside it carries the numbers or the text that the
 * question is about. Prompt, hint, model, answer and scene of a step describe one and the same
 * case, in two languages, so a change to one of them has to be carried through the others.
 */
import { both } from './bothLanguages';
import { choice, numbers, part, parts, YES_NO_CHOICES } from './interaction';
import type { WrittenActivity } from './written';

/**
 * Offered in two places: for the bar with equal fourths in C4A01, and for plan A in the fair test
 * of C4A02. So it must keep a label that fits a bar as well as a plan. It is the right answer both
 * times, and those parts name it by its id 'A'; a new id here has to be written there, too. The
 * label is the Latin letter in both languages, although the Hindi prompts write the letter out in
 * Devanagari.
 */
const barA = choice('A', 'A', 'A');
/**
 * The other choice in the same two questions, and the wrong one in both: bar B has four pieces
 * that are not equal, and plan B changes more than one thing. Four pieces alone don’t make
 * fourths, which is why both bars are cut into four. If the pictures of A and B ever change
 * places, the right answers, the models and the Hindi texts that name A have to follow.
 */
const barB = choice('B', 'B', 'B');

/**
 * The three verdicts on a claim, passed to three parts in the last step of C4A03. The source there
 * says “open Monday and Thursday; closed Wednesday”, and each verdict is right once: “Open
 * Thursday” matches, “Closed Monday” contradicts, and “Open Saturday” is unknown, as Saturday is
 * not named. `unknown` has to stay apart from `contradicts`, because telling a silent source from
 * a disagreeing one is the goal of the activity. The parts receive the same array, so a choice
 * added here appears under all three claims, and the ids are repeated there as right answers.
 */
const againstSign = [
  choice('matches', 'Matches', 'मेल खाता है'),
  choice('contradicts', 'Disagrees', 'उलटा है'),
  choice('unknown', 'Not stated', 'नहीं बताया'),
];

/**
 * The source for the first two steps of C4A03, kept once so that both ask about the same words.
 * Its days decide the answers: Tuesday and Thursday are closed, so `tu` and `th` are right, while
 * Saturday is not named at all and `sa` is wrong. The second step’s claim, open on Tuesday, fails
 * against the same sentence. The evidence choices quote “Closed Tuesday and Thursday” and “Open
 * after lunch” from it, and a hint asks what stands before Tuesday, so a new wording or order of
 * days reaches the choices, hints and models as well.
 */
const libraryHours = 'Practice library: Open after lunch Monday, Wednesday, Friday. Closed Tuesday and Thursday.';

/**
 * On the number line of C4A01 the choices 0 to 4 count fourths from zero, not whole numbers: 1/2
 * is two of four steps and so is 2/4, so both answers are '2' and the points fall together. In
 * C4A02 five of the six `controls` are right and two are enough, hence `min: 2, max: 5`;
 * `geometry` is left out because folding changes a sheet’s measures. The id `gap` is wrong under
 * `change` and right under `controls`. The results [3, 5, 4, 5] are read in pairs, flat first: 3
 * against 5, then 4 against 5, so `folded` wins both trials.
 */
export const classFourWorkbook: readonly WrittenActivity[] = [
  {
    id: 'C4A01',
    level: 'class-4',
    title: 'Fair shares need equal parts',
    minutes: 6,
    goal: 'See a fraction as equal parts of one whole, under more than one name.',
    prerequisite: 'Knows half and quarter.',
    steps: [
      {
        setup: 'Two bars in four pieces; equal and unequal',
        prompt: both(
          'Four friends share a bar of chikki. Bar A and bar B are both cut into four pieces. Which one has equal fourths?',
          'चार दोस्त चिक्की की पट्टी बाँटेंगे। पट्टी ए और पट्टी बी, दोनों के चार टुकड़े हैं। बराबर चौथाई किसमें हैं?',
        ),
        hint: both('Find the smallest piece in each bar. Would you take it?', 'हर पट्टी का सबसे छोटा टुकड़ा ढूँढो। क्या तुम उसे लोगे?'),
        model: both('Fourths need four equal parts. Bar A has them.', 'चौथाई के लिए चार बराबर हिस्से चाहिए। वे पट्टी ए में हैं।'),
        answering: parts(part('quarters', both('Which bar has equal fourths?', 'किस पट्टी में बराबर चौथाई हैं?'), [barA, barB], 'A')),
        scene: { family: 'fractions', mode: 'equal-versus-unequal', numbers: [] },
      },
      {
        setup: 'One half and one quarter of the same whole',
        prompt: both('Two bars of the same length. In A one half is coloured, in B one quarter. Which coloured part is greater?', 'दो बराबर लंबी पट्टियाँ हैं। ए में आधा हिस्सा रंगा है, बी में एक चौथाई। कौन-सा रंगा हिस्सा बड़ा है?'),
        hint: both('Four is more than two. But look how far the colour reaches.', 'चार तो दो से बड़ा है। पर देखो, रंग कहाँ तक पहुँचता है।'),
        model: both('One half is greater. Two quarters fit into it.', 'आधा बड़ा है। उसमें दो चौथाई आ जाते हैं।'),
        answering: parts(
          part(
            'greater',
            both('Which amount is greater?', 'कौन-सी मात्रा बड़ी है?'),
            [choice('half', 'One half', 'आधा'), choice('quarter', 'One quarter', 'एक चौथाई'), choice('same', 'They are the same', 'दोनों बराबर हैं')],
            'half',
          ),
        ),
        scene: { family: 'fractions', mode: 'half-versus-quarter', numbers: [] },
      },
      {
        setup: 'Place one half and two quarters on a number line',
        prompt: both(
          'Walk from zero to one. Where is one half? Where are two quarters? And how do the two points compare?',
          'शून्य से एक तक चलो। आधा कहाँ है? दो चौथाई कहाँ है? और दोनों बिंदुओं में क्या बात है?',
        ),
        hint: both('The way has four equal steps. Half the way is how many of them?', 'रास्ते में चार बराबर कदम हैं। आधा रास्ता कितने कदम का हुआ?'),
        model: both('One half and two quarters end at the same point. It has two names.', 'आधा और दो चौथाई एक ही बिंदु पर हैं। उसके दो नाम हैं।'),
        answering: parts(
          part('half', both('Place 1/2', '1/2 रखो'), numbers(0, 1, 2, 3, 4), '2', { pointLine: true }),
          part('quarters', both('Place 2/4', '2/4 रखो'), numbers(0, 1, 2, 3, 4), '2', { pointLine: true }),
          part(
            'relation',
            both('How do the two points compare?', 'दोनों बिंदुओं में क्या बात है?'),
            [
              choice('same', 'Together: the same distance from zero', 'एक जगह: शून्य से समान दूरी'),
              choice('apart', 'Apart: different distances', 'अलग: अलग दूरियाँ'),
            ],
            'same',
          ),
        ),
        scene: { family: 'fractions', mode: 'number-line', numbers: [1, 2, 4, 3] },
      },
    ],
  },
  {
    id: 'C4A02',
    level: 'class-4',
    title: 'Change one thing in a comparison',
    minutes: 7,
    goal: 'Plan a fair test and say what its results can and can’t show.',
    prerequisite: 'Compares lengths.',
    steps: [
      {
        setup: 'Two plans for testing paper bridges; one changes only the form',
        prompt: both(
          'Does folded paper carry more than flat paper? Here are two plans, A and B. Which one changes only one thing?',
          'क्या मुड़ा हुआ कागज़ चपटे कागज़ से ज़्यादा भार उठाता है? यहाँ दो योजनाएँ हैं, ए और बी। किसमें सिर्फ एक बात बदलती है?',
        ),
        hint: both('In each plan compare the two gaps between the blocks.', 'हर योजना में दोनों सहारों के बीच की दूरी मिलाओ।'),
        model: both('Plan A is fair. The paper and the gap are the same, only the form changes.', 'योजना ए सही है। कागज़ और दूरी समान हैं, सिर्फ रूप बदलता है।'),
        answering: parts(part('fair', both('Which comparison changes one thing?', 'किस तुलना में एक ही बात बदलती है?'), [barA, barB], 'A')),
        scene: { family: 'fair-comparison', mode: 'compare-plans', numbers: [12, 6, 8] },
      },
      {
        setup: 'The chosen plan; name what changes and what is kept alike',
        prompt: both(
          'Let’s read our plan closely. What is the one thing that changes? And what do we keep alike? Choose at least two things.',
          'अपनी योजना ध्यान से पढ़ो। कौन-सी एक बात बदलती है? और हम क्या-क्या एक जैसा रखते हैं? कम से कम दो बातें चुनो।',
        ),
        hint: both('When a flat sheet gets folded, which of its measures change, too?', 'चपटा कागज़ मोड़ने पर उसके कौन-से माप भी बदल जाते हैं?'),
        model: both('Only the form changes. Paper, gap, tokens, loading and stopping stay alike.', 'सिर्फ रूप बदलता है। कागज़, दूरी, टोकन, रखने का तरीका और रोकने का नियम एक जैसे रहते हैं।'),
        answering: parts(
          part(
            'change',
            both('What changes?', 'क्या बदलता है?'),
            [choice('form', 'Flat or folded form', 'चपटा या मुड़ा रूप'), choice('gap', 'The gap between the supports', 'सहारों के बीच की दूरी')],
            'form',
          ),
          part(
            'controls',
            both('Choose any two kept alike', 'कोई दो एक जैसी रखी बातें चुनो'),
            [
              choice('paper', 'Original paper type and size', 'मूल कागज़ का प्रकार और माप'),
              choice('gap', '8 cm gap', '8 सेमी दूरी'),
              choice('tokens', 'Identical tokens', 'एक जैसे टोकन'),
              choice('method', 'Same centre loading method', 'बीच में रखने का एक तरीका'),
              choice('stop', 'Same stopping rule', 'रोकने का एक नियम'),
              choice('geometry', 'Every post-fold dimension identical', 'मोड़ने के बाद हर माप एक जैसा'),
            ],
            ['paper', 'gap', 'tokens', 'method', 'stop'],
            { min: 2, max: 5 },
          ),
        ),
        scene: { family: 'fair-comparison', mode: 'controlled-plan', numbers: [12, 6, 8] },
      },
      {
        setup: 'Results of two trials; what they show and what they don’t prove',
        prompt: both(
          'We tested the bridges two times. What do the results show? And do they prove it for every bridge in the world?',
          'हमने पुलों को दो बार जाँचा। नतीजे क्या दिखाते हैं? और क्या इससे दुनिया के हर पुल की बात सिद्ध होती है?',
        ),
        hint: both('Read trial one, then trial two. Both times the first number belongs to the flat paper.', 'पहली कोशिश पढ़ो, फिर दूसरी। दोनों बार पहली संख्या चपटे कागज़ की है।'),
        model: both('Both times the folded paper held more. But two small tests don’t speak for every bridge.', 'दोनों बार मुड़े कागज़ ने ज़्यादा उठाया। पर दो छोटी जाँचें हर पुल के बारे में नहीं बतातीं।'),
        answering: parts(
          part(
            'result',
            both('What do the trials show?', 'कोशिशें क्या दिखाती हैं?'),
            [choice('folded', 'Folded held more in both trials', 'दोनों बार मुड़े ने ज़्यादा उठाया'), choice('flat', 'Flat held more', 'चपटे ने ज़्यादा उठाया')],
            'folded',
          ),
          part('limit', both('Does this prove it for every bridge?', 'क्या यह हर पुल के लिए सिद्ध हुआ?'), YES_NO_CHOICES, 'no'),
        ),
        scene: { family: 'fair-comparison', mode: 'results', numbers: [3, 5, 4, 5] },
      },
    ],
  },
  {
    id: 'C4A03',
    level: 'class-4',
    title: 'Check the summary against the notice',
    minutes: 6,
    goal: 'Hold a claim against its source and keep “not stated” apart from “wrong”.',
    prerequisite: 'Reads the days of the week.',
    steps: [
      {
        // The sheet on the door is never called by its name here: that word would make the steps guesses.
        setup: 'The library’s sheet of opening days; pick out all closed days',
        prompt: both(
          'This notice hangs at the library door. On which days does it say that the library is closed? Choose all of them.',
          'पुस्तकालय के दरवाज़े पर यह सूचना लगी है। इसमें किन दिनों को बंद लिखा है? वे सब दिन चुनो।',
        ),
        hint: both('Find the word “closed”, and read on to the full stop.', '“बंद” शब्द ढूँढो, और पूरा वाक्य पढ़ो।'),
        model: both('Closed on Tuesday and Thursday, says the notice. Saturday is not there at all.', 'सूचना में लिखा है: मंगलवार और गुरुवार को बंद। शनिवार का नाम ही नहीं है।'),
        answering: parts(
          part(
            'closed',
            both('Choose the stated closed days', 'लिखे हुए बंद दिन चुनो'),
            [choice('tu', 'Tuesday', 'मंगलवार'), choice('th', 'Thursday', 'गुरुवार'), choice('sa', 'Saturday', 'शनिवार')],
            ['tu', 'th'],
          ),
        ),
        scene: { family: 'source-check', sourceText: libraryHours, claims: [] },
      },
      {
        setup: 'A pretend AI claim against the same sheet of opening days',
        prompt: both(
          'An AI helper tells us that the library is open on Tuesday. What does the notice say about Tuesday? And which words show it?',
          'एआई सहायक कहता है कि पुस्तकालय मंगलवार को खुला है। सूचना में मंगलवार के लिए क्या लिखा है? और किन शब्दों से पता चला?',
        ),
        hint: both('Put your finger on the word Tuesday. What stands before it?', 'मंगलवार शब्द पर उँगली रखो। उस वाक्य में क्या लिखा है?'),
        model: both('The notice says closed on Tuesday. So the AI helper was wrong here.', 'सूचना में मंगलवार को बंद लिखा है। तो एआई सहायक यहाँ गलत था।'),
        answering: parts(
          part('correct', both('Tuesday in the notice', 'सूचना में मंगलवार'), [choice('closed', 'Closed', 'बंद'), choice('open', 'Open', 'खुला')], 'closed'),
          part(
            'evidence',
            both('Which words check it?', 'किन शब्दों से जाँच हुई?'),
            [
              choice('closed', '“Closed Tuesday and Thursday”', '“मंगलवार और गुरुवार को बंद”'),
              choice('after', '“Open after lunch”', '“दोपहर के भोजन के बाद खुलता है”'),
            ],
            'closed',
          ),
        ),
        scene: { family: 'source-check', sourceText: libraryHours, claims: ['Pretend AI practice claim: The library is open on Tuesday.'] },
      },
      {
        setup: 'Three claims against a new sheet: matches, disagrees or not stated',
        prompt: both(
          'Here is a new notice, and three claims about the drawing room. Does each one match the notice, does it disagree, or is it not stated? Then choose the line that really is in the notice.',
          'यह नई सूचना है, और चित्र-कक्ष के बारे में तीन दावे। हर दावा सूचना से मेल खाता है, उलटा है, या बताया ही नहीं गया? फिर वह लाइन चुनो जो सचमुच सूचना में लिखी है।',
        ),
        hint: both('Look for the day first. If it is not there, nobody can know.', 'पहले वह दिन ढूँढो। अगर वह लिखा ही नहीं, तो कोई नहीं जान सकता।'),
        model: both('Open Thursday matches. Closed Monday disagrees. About Saturday nothing is written.', 'गुरुवार खुला: मेल खाता है। सोमवार बंद: उलटा है। शनिवार के बारे में कुछ नहीं लिखा।'),
        answering: parts(
          part('thursday', both('“Open Thursday”', '“गुरुवार खुला”'), againstSign, 'matches'),
          part('monday', both('“Closed Monday”', '“सोमवार बंद”'), againstSign, 'contradicts'),
          part('saturday', both('“Open Saturday”', '“शनिवार खुला”'), againstSign, 'unknown'),
          part(
            'evidence',
            both('Choose one supporting line', 'साथ देने वाली एक लाइन चुनो'),
            [choice('open', 'Open Monday and Thursday', 'सोमवार और गुरुवार को खुला'), choice('sat', 'Saturday is closed', 'शनिवार को बंद है')],
            'open',
          ),
        ),
        scene: {
          family: 'source-check',
          sourceText: 'Drawing room open Monday and Thursday; closed Wednesday.',
          claims: ['Open Thursday', 'Closed Monday', 'Open Saturday'],
        },
      },
    ],
  },
];
