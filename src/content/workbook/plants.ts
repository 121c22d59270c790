/*
 * Supplies eight activities for class-1, from a first look at a whole plant to testing what an AI
 * helper says about watering. The steps vary in how the child answers: pointing at the plant,
 * choosing in one or two parts, touching cards in order, tracing a path, or telling what can be
 * seen. Answers that several steps need are built once and shared, so a change to one of them
 * reaches all its steps. The order of the activities carries meaning, since a first guess is asked
 * before the water path is taught, and later prompts, hints and prerequisites build on that path.
 */
import { both } from './bothLanguages';
import {
  choice,
  inOrder,
  part,
  parts,
  PLANT_CARE_CHOICES,
  pointAtPlant,
  SAME_DIFFERENT_CHOICES,
  type StepAnswering,
} from './interaction';
import type { StepScene } from './scenes';
import type { WrittenActivity } from './written';

/**
 * Builds the scene from the activity's id and the step's place in it, counted from 1. So
 * plant('PL02', 3) gives mode 'PL02' and groups [3], where the 3 is a step number and not an
 * amount of things, unlike the groups of the pairing scenes. Neither value is taken from the
 * surrounding activity: when a step is inserted, moved or copied, its call has to be changed by
 * hand, or it will ask for the scene of another step. The mode is a plain string, so a mistyped id
 * passes the type check of this helper.
 */
const plant = (mode: string, step: number): StepScene => ({ family: 'plant', mode, groups: [step] });

/**
 * Both steps of PL06 share this object, so a change to its choices has to suit a plain look at the
 * plant as well as telling apart what was seen and what was learned. It is written out in full
 * because it needs its own kind and the realObservation mark. part() is given 'leaf' as the
 * answer, yet a child may truthfully have noticed the stem or a colour, or have seen nothing, and
 * there is a choice for each. Renaming the id 'leaf' means changing the last argument as well. The
 * choices carry no picture names, just the two labels.
 */
const lookAtPlant: StepAnswering = {
  kind: 'observation',
  parts: [
    part(
      'feature',
      both('Choose a visible feature you noticed', 'दिखाई दिया कौन-सा भाग?'),
      [
        choice('leaf', 'A visible leaf', 'दिखाई देती पत्ती'),
        choice('stem', 'A visible stem', 'दिखाई देता तना'),
        choice('colour', 'A visible colour', 'दिखाई देता रंग'),
        choice('notseen', 'I could not see it', 'मुझे नहीं दिखा'),
      ],
      'leaf',
    ),
  ],
  realObservation: true,
};

/**
 * Shared by the second steps of PL03 and PL07, where somebody wants to pour more water on the
 * plant; in both, the answer is to check first, whatever amount is offered. 'check' has to stay an
 * id in PLANT_CARE_CHOICES. The first step of PL08 builds its own part from that list, adding
 * 'not-sure' and keeping 'check' as the answer, so a change to the list reaches three steps.
 * Spreading the list there makes a new array, which keeps 'not-sure' out of the two steps served
 * from here. This constant has to stand above the workbook, whose steps read it while the module
 * loads.
 */
const care = parts(part('care', both('What should we do?', 'हमें क्या करना चाहिए?'), PLANT_CARE_CHOICES, 'check'));

/** One journey: follow the water through a plant, then find it again in a new plant, on another day and in a machine's claim. */
export const plantWorkbook: readonly WrittenActivity[] = [
  {
    id: 'PL01',
    level: 'class-1',
    title: 'Notice a plant',
    minutes: 2,
    goal: 'Look at a whole plant, below the soil too, and make a first guess.',
    prerequisite: 'None.',
    steps: [
      {
        setup: 'Notice; show labelled-free plant cutaway',
        prompt: both(
          'Here is a whole plant, and you can even see what is under the soil. Point to a part that you like.',
          'यह पूरा पौधा है, मिट्टी के नीचे का हिस्सा भी दिख रहा है। जो भाग तुम्हें अच्छा लगे, उस पर उँगली रखो।',
        ),
        hint: both('Start at the top. Let your eyes climb down, right into the soil.', 'सबसे ऊपर से शुरू करो। आँखों से धीरे-धीरे नीचे उतरो, मिट्टी के अंदर तक।'),
        model: both('Here is a leaf, and here is the stem. Down in the soil are the roots.', 'यह रही पत्ती, और यह रहा तना। नीचे मिट्टी में जड़ें हैं।'),
        answering: pointAtPlant,
        scene: plant('PL01', 1),
      },
      {
        setup: 'Predict before teaching; no right-answer reveal yet',
        prompt: both(
          'It rained, and the soil is wet. Which part of the plant takes in the water first? Show me your guess.',
          'बारिश हुई और मिट्टी गीली हो गई। पौधे का कौन-सा भाग सबसे पहले पानी लेता है? अपना अंदाज़ा दिखाओ।',
        ),
        hint: both('A guess may turn out wrong, and that’s fine. Look at the wet soil, then at the whole plant.', 'अंदाज़ा गलत निकले, तो भी कोई बात नहीं। गीली मिट्टी देखो, फिर पूरा पौधा देखो।'),
        model: both(
          'Leaf, stem or roots: one of them drinks first. Soon we will follow the water and find out.',
          'पत्ती, तना या जड़ें: इनमें से एक सबसे पहले पानी पीता है। हम पानी के पीछे-पीछे चलकर पता करेंगे।',
        ),
        answering: pointAtPlant,
        scene: plant('PL01', 2),
      },
    ],
  },
  {
    id: 'PL02',
    level: 'class-1',
    title: 'Roots and the water path',
    minutes: 3,
    goal: 'Tell how water gets from the soil into the leaves.',
    prerequisite: 'Knows soil, roots, stem and leaves by sight.',
    steps: [
      {
        setup: 'Teach; authored root-to-stem water diagram',
        // The drops in the picture move along with these sentences.
        prompt: both(
          'Watch the blue drops. They go from the wet soil into the roots. Then they climb up the stem, higher and higher. At last they reach the leaves. Did you follow them?',
          'नीली बूँदों को देखो। वे गीली मिट्टी से जड़ों में जाती हैं। फिर तने में ऊपर चढ़ती हैं, और ऊपर। आखिर में पत्तियों तक पहुँच जाती हैं। क्या तुमने पूरा रास्ता देखा?',
        ),
        hint: both('The drops start in the soil. Look there first.', 'बूँदें मिट्टी से चलती हैं। पहले वहीं देखो।'),
        model: both('Soil, roots, stem, leaves: that is the way of the water.', 'मिट्टी, जड़ें, तना, पत्तियाँ: पानी का यही रास्ता है।'),
        answering: parts(
          part('watch', both('Follow the water model', 'पानी का मॉडल देखो'), [choice('noticed', 'I followed the picture', 'मैंने चित्र देखा')], 'noticed'),
        ),
        scene: plant('PL02', 1),
      },
      {
        setup: 'Existing core practice; roots/leaves/flower',
        prompt: both('This plant is thirsty. Which part takes in water from the soil? Point to it.', 'इस पौधे को प्यास लगी है। मिट्टी से पानी कौन-सा भाग लेता है? उस पर उँगली रखो।'),
        hint: both('The water is down in the soil. See what reaches into it.', 'पानी नीचे मिट्टी में है। देखो, मिट्टी के अंदर क्या फैला है।'),
        model: both('The roots take in the water. From there it goes up the stem.', 'पानी जड़ें लेती हैं। वहाँ से वह तने में ऊपर जाता है।'),
        answering: pointAtPlant,
        scene: plant('PL02', 2),
      },
      {
        setup: 'Simple explanation; alternate response format',
        prompt: both(
          'You are a drop of water! Where are you first, where next, and where after that? Put the cards in that order.',
          'तुम पानी की एक बूँद हो! पहले तुम कहाँ हो, फिर कहाँ, और उसके बाद कहाँ? कार्ड उसी क्रम में छुओ।',
        ),
        hint: both('Rain falls down. Which card shows the place where it soaks in?', 'बारिश नीचे गिरती है। जहाँ पानी समा जाता है, वह कार्ड कौन-सा है?'),
        model: both('First in the soil, then in the roots, then in the stem.', 'पहले मिट्टी में, फिर जड़ों में, फिर तने में।'),
        answering: inOrder(
          [choice('stem', 'Stem', 'तना', 'plant-stem'), choice('soil', 'Soil', 'मिट्टी', 'soil'), choice('roots', 'Roots', 'जड़ें', 'plant-root')],
          'soil',
          'roots',
          'stem',
        ),
        scene: plant('PL02', 3),
        onlyTold: true,
      },
    ],
  },
  {
    id: 'PL03',
    level: 'class-1',
    title: 'Choose suitable care',
    minutes: 3,
    goal: 'Choose care by what a plant needs, not by “the more, the better”.',
    prerequisite: 'Has followed the water path.',
    steps: [
      {
        setup: 'Neutral care choice: suitable bright place, dark cupboard, dry closed box',
        prompt: both('A little plant has come to live with us. Choose a good place for it, and then the reason.', 'एक छोटा पौधा हमारे घर रहने आया है। उसके लिए अच्छी जगह चुनो, और फिर कारण।'),
        hint: both('Look into all three places. Where can light and water reach the plant?', 'तीनों जगहों में झाँको। रोशनी और पानी पौधे तक कहाँ पहुँच सकते हैं?'),
        model: both('The bright place is good. Light and suitable water help this plant.', 'रोशनी वाली जगह अच्छी है। रोशनी और सही पानी से इस पौधे को मदद मिलती है।'),
        answering: parts(
          part(
            'place',
            both('Choose a suitable place', 'सही जगह चुनो'),
            [
              choice('bright', 'Bright place with appropriate care', 'सही देखभाल के साथ रोशनी वाली जगह'),
              choice('cupboard', 'Dark cupboard', 'अँधेरी अलमारी'),
              choice('drybox', 'Dry closed box', 'सूखा बंद डिब्बा'),
            ],
            'bright',
          ),
          part(
            'reason',
            both('Choose a reason', 'कारण चुनो'),
            [
              choice('needs', 'Light and suitable water help this plant', 'रोशनी और सही पानी इस पौधे की मदद करते हैं'),
              choice('all', 'All plants need the harshest sun', 'हर पौधे को सबसे तेज़ धूप चाहिए'),
            ],
            'needs',
          ),
        ),
        scene: plant('PL03', 1),
      },
      {
        setup: 'Water follow-up; reject more-is-always-better',
        prompt: both(
          'Our plant stands in its bright place now. It got water this morning, and the soil is still wet. Kabir comes with one more jug. What should we do?',
          'हमारा पौधा अब रोशनी वाली जगह पर है। सुबह उसे पानी मिला, और मिट्टी अभी भी गीली है। कबीर एक और जग पानी लाया है। हमें क्या करना चाहिए?',
        ),
        hint: both('You have just drunk a big glass of water. Here comes a whole jug! Do you want it?', 'तुमने अभी-अभी बड़ा गिलास पानी पिया। अब पूरा जग आ गया! क्या पियोगे?'),
        model: both('More is not always better. We check what this plant needs.', 'ज़्यादा हमेशा अच्छा नहीं होता। हम देखते हैं कि इस पौधे को क्या चाहिए।'),
        answering: care,
        scene: plant('PL03', 2),
        onlyTold: true,
      },
    ],
  },
  {
    id: 'PL04',
    level: 'class-1',
    title: 'Try a new picture',
    minutes: 2,
    goal: 'Find the roots and draw the water path on a plant that looks different.',
    prerequisite: 'Has practised the water path.',
    steps: [
      {
        setup: 'Fresh drawing; hide names/arrows; change answer format',
        prompt: both('This plant is all dressed up with a flower! Where does water from the soil get into it? Point to that part.', 'इस पौधे पर तो फूल खिला है! मिट्टी का पानी इसके अंदर कहाँ से जाता है? उस भाग पर उँगली रखो।'),
        hint: both('Go down past the flower and the leaves, right under the ground.', 'फूल और पत्तियों से नीचे उतरो, ज़मीन के अंदर तक।'),
        model: both('With a flower or without one, a plant takes in water through its roots.', 'फूल हो या न हो, पौधा पानी जड़ों से ही लेता है।'),
        answering: pointAtPlant,
        scene: plant('PL04', 1),
      },
      {
        setup: 'Teach-back; blank path on same new picture',
        prompt: both('Now you are the teacher! Draw the way of the water, from the roots up into the stem.', 'अब तुम टीचर हो! पानी का रास्ता बनाओ, जड़ों से तने में ऊपर तक।'),
        hint: both('Begin on a root, deep in the ground. Then go up where the stem grows out.', 'ज़मीन के नीचे किसी जड़ से शुरू करो। फिर वहाँ से ऊपर जाओ जहाँ से तना निकलता है।'),
        model: both('The water starts at the roots and goes up the stem, up to the leaves.', 'पानी जड़ों से चलता है और तने से ऊपर जाता है, पत्तियों तक।'),
        answering: { kind: 'trace', parts: [] },
        scene: plant('PL04', 2),
      },
    ],
  },
  {
    id: 'PL05',
    level: 'class-1',
    title: 'Same, different, fair',
    minutes: 4,
    goal: 'Compare two pictures and see why a fair comparison changes one thing.',
    prerequisite: 'Knows what plants need.',
    steps: [
      {
        setup: 'Two prepared comparison pictures; same/different first',
        prompt: both('Look at the two windows, A and B. What is the same for both plants, and what is different?', 'दोनों खिड़कियाँ देखो, ए और बी। दोनों पौधों के लिए क्या एक जैसा है, और क्या अलग?'),
        hint: both('Compare the pots first, then the water drops, and then the windows.', 'पहले गमले मिलाओ, फिर पानी की बूँदें, और फिर खिड़कियाँ।'),
        model: both('Plant, pot, soil and water are the same. Only the light is different.', 'पौधा, गमला, मिट्टी और पानी एक जैसे हैं। सिर्फ रोशनी अलग है।'),
        answering: parts(
          part('plant', both('Plant/pot/soil/water/time shown', 'दिखाए गए पौधे, गमले, मिट्टी, पानी और समय'), SAME_DIFFERENT_CHOICES, 'same'),
          part('light', both('Amount of light', 'रोशनी की मात्रा'), SAME_DIFFERENT_CHOICES, 'different'),
        ),
        scene: plant('PL05', 1),
      },
      {
        setup: 'Optional fair comparison; no home deprivation task',
        prompt: both('We want to know what light does for a plant. What do we change in our test, and why?', 'हमें जानना है कि रोशनी से पौधे को क्या फ़र्क पड़ता है। इस जाँच में हम क्या बदलें, और क्यों?'),
        hint: both('Count how many things are different in the two pictures.', 'गिनो, दोनों चित्रों में कितनी बातें अलग हैं।'),
        model: both('Change only the light. Then we can tell that the light made the difference.', 'सिर्फ रोशनी बदलो। तब पता चलेगा कि फ़र्क रोशनी से पड़ा।'),
        answering: parts(
          part(
            'change',
            both('What do we change?', 'हम क्या बदलें?'),
            [choice('light', 'Only the light', 'सिर्फ रोशनी'), choice('many', 'Light, water and soil', 'रोशनी, पानी और मिट्टी')],
            'light',
          ),
          part(
            'why',
            both('Choose the reason', 'कारण चुनो'),
            [
              choice('tell', 'So we can tell which change mattered', 'ताकि पता चले, फ़र्क किस बदलाव से पड़ा'),
              choice('fast', 'More changes make a better comparison', 'ज़्यादा बदलाव से तुलना अच्छी होती है'),
            ],
            'tell',
          ),
        ),
        scene: plant('PL05', 2),
        onlyTold: true,
      },
    ],
  },
  {
    id: 'PL06',
    level: 'class-1',
    title: 'Look at a real plant',
    minutes: 5,
    goal: 'Say what can be seen on a plant, and what is known only from the model.',
    prerequisite: 'A grown-up nearby for a real plant, or the picture.',
    steps: [
      {
        setup: 'Adult-set safe off-screen observation or picture alternative',
        prompt: both(
          'Look closely at the plant in the picture, or at a real one with Mummy or Papa. What can you see on it?',
          'चित्र वाले पौधे को ध्यान से देखो, या मम्मी-पापा के साथ कोई असली पौधा। तुम्हें उस पर क्या दिख रहा है?',
        ),
        hint: both('Look just above the pot, and then higher up.', 'गमले के ठीक ऊपर देखो, और फिर उससे ऊपर।'),
        model: both('Here is a leaf, and here is the stem. What is inside the plant, we can’t see.', 'यह रही पत्ती, और यह रहा तना। पौधे के अंदर क्या है, वह हमें नहीं दिखता।'),
        answering: lookAtPlant,
        scene: plant('PL06', 1),
      },
      {
        setup: 'Draw or explain observation; separate seen from learned',
        prompt: both(
          'Choose something that you see on the plant. Then tell me: what did your own eyes see, and what did our water model explain?',
          'पौधे पर जो दिखे, उसे चुनो। फिर बताओ: कौन-सी बात तुम्हारी आँखों ने देखी, और कौन-सी हमारे पानी वाले मॉडल ने समझाई?',
        ),
        hint: both('Look at the stem from outside. Is any water moving there?', 'तने को बाहर से देखो। क्या वहाँ पानी चलता दिख रहा है?'),
        model: both('A leaf or a stem we can see. The water inside, we know from the model.', 'पत्ती और तना हम देख सकते हैं। अंदर के पानी के बारे में मॉडल ने बताया।'),
        answering: lookAtPlant,
        scene: plant('PL06', 2),
      },
    ],
  },
  {
    id: 'PL07',
    level: 'class-1',
    title: 'Come back later',
    minutes: 3,
    goal: 'Find out on another day what has stayed.',
    prerequisite: 'Some days since the water path.',
    steps: [
      {
        setup: 'Delayed fresh roots item; no pre-answer recap',
        prompt: both('This plant has three branches. Which part takes in the water from the soil? Point to it.', 'इस पौधे की तीन डालियाँ हैं। मिट्टी से पानी कौन-सा भाग लेता है? उस पर उँगली रखो।'),
        hint: both('See which part has soil all around it.', 'देखो, कौन-सा भाग चारों ओर मिट्टी से घिरा है।'),
        model: both('The roots take in the water, here as in every plant we met.', 'पानी जड़ें लेती हैं, जैसे उन सब पौधों में जिनसे हम मिले।'),
        answering: pointAtPlant,
        scene: plant('PL07', 1),
      },
      {
        setup: 'Delayed care item; check needs before adding more water',
        prompt: both('Tara wants to give this plant a whole bucket of water, so that it grows fast. What should we do?', 'तारा इस पौधे को पूरी बाल्टी पानी देना चाहती है, ताकि वह जल्दी बढ़े। हमें क्या करना चाहिए?'),
        hint: both('Tip a whole bucket over a flower pot in your mind. Where does the water go?', 'मन में पूरी बाल्टी एक गमले पर उलट दो। पानी कहाँ जाएगा?'),
        model: both('The roots take in water bit by bit. How much is right, the plant’s carer knows.', 'जड़ें पानी थोड़ा-थोड़ा लेती हैं। कितना सही है, यह पौधे की देखभाल करने वाले को पता है।'),
        answering: care,
        scene: plant('PL07', 2),
        onlyTold: true,
      },
    ],
  },
  {
    id: 'PL08',
    level: 'class-1',
    title: 'Check the AI helper',
    minutes: 3,
    goal: 'Treat what a machine says as a claim that can be checked.',
    prerequisite: 'Knows the water path.',
    steps: [
      {
        setup: 'Own idea first; pretend AI claim about watering',
        prompt: both(
          'An AI helper is a computer program, and it can make mistakes. It says that every plant needs lots and lots of water. What is your idea?',
          'एआई सहायक एक कंप्यूटर प्रोग्राम है, और उससे गलती भी हो सकती है। वह कहता है कि हर पौधे को बहुत सारा पानी चाहिए। तुम्हारा क्या विचार है?',
        ),
        hint: both('Read all three answers. “Not sure” is an answer, too.', 'तीनों जवाब पढ़ो। “पक्का नहीं” भी चुन सकते हो।'),
        model: both('An AI helper is software. A grown-up who cares for the plant can help us check.', 'एआई सहायक सॉफ़्टवेयर है। पौधे की देखभाल करने वाले बड़े जाँचने में हमारी मदद कर सकते हैं।'),
        answering: parts(
          part(
            'idea',
            both('What is your idea?', 'तुम्हारा विचार क्या है?'),
            [...PLANT_CARE_CHOICES, choice('not-sure', 'Not sure', 'पक्का नहीं')],
            'check',
          ),
        ),
        scene: plant('PL08', 1),
        onlyTold: true,
      },
      {
        setup: 'Pretend AI claim about watering; check it before following it',
        prompt: both(
          'The AI helper still says: every plant needs lots and lots of water. What do we do with that claim, and why?',
          'एआई सहायक फिर कहता है: हर पौधे को बहुत सारा पानी चाहिए। हम इस बात का क्या करें, और क्यों?',
        ),
        hint: both('A cactus lives in dry sand, and rice stands in a wet field. Both are plants.', 'कैक्टस सूखी रेत में रहता है, और धान पानी भरे खेत में। दोनों पौधे हैं।'),
        model: both('We check it first. One plant needs little water, another needs more.', 'पहले हम जाँचते हैं। किसी पौधे को कम पानी चाहिए, किसी को ज़्यादा।'),
        answering: parts(
          part(
            'check',
            both('What do we do with this claim?', 'इस दावे का क्या करें?'),
            [choice('check', 'Check it before following it', 'मानने से पहले जाँचें'), choice('follow', 'Follow it now', 'अभी मान लें')],
            'check',
          ),
          part(
            'reason',
            both('Choose a reason', 'कारण चुनो'),
            [
              choice('needs', 'Plants can need different amounts of water', 'पौधों को अलग-अलग मात्रा में पानी चाहिए हो सकता है'),
              choice('always', 'The AI is always right', 'एआई हमेशा सही होता है'),
            ],
            'needs',
          ),
        ),
        scene: plant('PL08', 2),
        onlyTold: true,
      },
      {
        setup: 'Pretend AI claim about roots; match it to the water diagram',
        prompt: both(
          'Now the AI helper says that roots take up water from the soil. Check it with the plant in the picture. What do you find?',
          'अब एआई सहायक कहता है कि जड़ें मिट्टी से पानी लेती हैं। चित्र के पौधे से मिलाकर जाँचो। क्या पता चला?',
        ),
        hint: both('Look where the roots are. What lies all around them?', 'देखो, जड़ें कहाँ हैं। उनके चारों ओर क्या है?'),
        model: both('The arrow goes from the soil into a root. This claim matches, and the next one we check again.', 'तीर मिट्टी से जड़ में जाता है। यह दावा सही मिला, और अगला हम फिर जाँचेंगे।'),
        answering: parts(
          part(
            'claim',
            both('“Roots take up water from the soil.”', '“जड़ें मिट्टी से पानी लेती हैं।”'),
            [choice('matches', 'It matches the diagram', 'यह चित्र से मिलता है'), choice('reject', 'Reject every AI claim', 'एआई का हर दावा गलत मानो')],
            'matches',
          ),
        ),
        scene: plant('PL08', 3),
      },
    ],
  },
];
