/*
 * Holds the example stories in English and Hindi as plain data, built once when the module loads.
 * Stories for the shared shelf and for single families go through one helper, which turns a number
 * into an id and a list of paragraphs into one text. The bedtime stories at the end skip that
 * helper: they have no id or cover, and their pages stay separate. Nothing here changes at run
 * time, and the readonly types make the compiler reject code that tries to add or replace stories
 * in these lists.
 */
import type { StoryCoverChoice } from '../src/stories/storyChoices';

/** What families have written, so that the shelves are not bare on the first day. */
export interface LibraryStory {
  /**
   * Has the layout of a UUID and is derived from the story's number, not drawn at random, so it is
   * the same after each start. Anything that stores this id keeps pointing at the same story as
   * long as the number stays.
   */
  id: string;
  /**
   * Not repeated in text, so code that shows or reads out a whole story has to take both fields.
   */
  title: string;
  /**
   * Describes title, text and excerpt together: in the examples all three are in this one
   * language. Nothing checks the words against it, so a Hindi story marked 'en' would compile.
   */
  language: 'en' | 'hi';
  /**
   * The whole story as one string, with a single line break between paragraphs and no blank line.
   * Splitting it at the line breaks gives the paragraphs back, provided that none of them contains
   * a line break itself.
   */
  text: string;
  /** Who tells it. */
  excerpt?: string;
  /**
   * Checked by the compiler against the choices the app knows, so a misspelt cover fails the type
   * check. The import is of a type and leaves nothing behind in the running program, which means
   * that nothing tests the value there.
   */
  cover_key: StoryCoverChoice;
}

/**
 * Builds a story from what an author writes by hand. The parameter type leaves out id and text,
 * since both are derived here, and asks for paragraphs instead, which keeps long stories readable
 * in the source. The number must be unique across the shared and the family stories together: it
 * is the one thing the id depends on, so using 3 twice would give two stories the same id.
 */
const story = (number: number, written: Omit<LibraryStory, 'id' | 'text'> & { paragraphs: string[] }): LibraryStory => {
  // Takes paragraphs out before the rest is spread into the result. Left in, the list would travel
  // along with each story as an extra property, and the compiler would not object, because it
  // doesn't report surplus properties that arrive through a spread.
  const { paragraphs, ...rest } = written;
  // The number fills the last group, padded with zeros to twelve digits: 1 ends in 000000000001
  // and 101 in 000000000101. padStart never shortens, so a number of more than twelve digits would
  // break the layout. Five paragraphs become one text with four line breaks, and an empty list
  // would give an empty text.
  return { id: `00000000-0000-4000-a000-${String(number).padStart(12, '0')}`, ...rest, text: paragraphs.join('\n') };
};

/**
 * English and Hindi take turns here, three stories each, and each has an excerpt that names the
 * family and its town; the family stories further down leave the excerpt out. Ids come from the
 * numbers and not from the position, so stories can be reordered freely, but renumbering one gives
 * it a new id. The shared stories use 1 to 6 and the family stories 101 to 103, which leaves room
 * to add to either without a clash.
 */
export const communityExamples: readonly LibraryStory[] = [
  story(1, {
    title: 'The Boat That Was Homework',
    language: 'en',
    excerpt: 'Told by Ammu’s family in Kochi.',
    cover_key: 'boat',
    paragraphs: [
      'It rained so hard in Kochi that the road became a river. Ammu needed a boat. She took a page from her bag, folded it once, twice, three times, and put it on the water. Off it sailed, past the tea shop, past two surprised hens, round the corner and away.',
      '‘Ammu,’ said Amma, ‘where is your homework?’ Ammu looked at her bag. Ammu looked at the road. ‘At sea,’ said Ammu.',
      'All night she thought about her seven sums. Next morning she walked to school very slowly, and stood behind the tallest girl.',
      'Teacher came in with wet shoes. In her hand was a small paper boat. ‘This was waiting for me at the gate,’ she said. She unfolded it once, twice, three times. Then she took her red pen and wrote: All correct. Also, it floats.',
      'Since that day, the whole class hopes for rain on Mondays.',
    ],
  }),
  story(2, {
    title: 'टोपी किसको चाहिए?',
    language: 'hi',
    excerpt: 'लखनऊ से मुन्नी के घर की कहानी।',
    cover_key: 'hat',
    paragraphs: [
      'सर्दी आई। संदूक से निकली एक लाल टोपी। दादाजी ने पहनी। चर्र! बहुत छोटी। पापा ने पहनी। चर्र! फिर छोटी। भैया ने पहनी, तो कान बाहर रह गए।',
      'मुन्नी ने पहनी। अरे वाह! पर टोपी सरककर आँखों पर आ गई। ‘रात हो गई क्या?’ मुन्नी ने पूछा। सब हँस पड़े।',
      'अब टोपी किसकी? बिल्ली को पहनाई, तो बिल्ली उसी में सो गई। मटके को पहनाई, तो मटका शरमा गया।',
      'तभी दादी चाय लाईं। ‘लो, चाय तो ठंडी हो गई!’ मुन्नी ने कुछ सोचा। फिर टोपी उठाई और केतली को पहना दी।',
      'उस दिन से हमारे घर में सबसे गरम चाय मिलती है। और जो भी आता है, पहले केतली को नमस्ते करता है।',
    ],
  }),
  story(3, {
    title: 'The Frog Who Came for a Bath',
    language: 'en',
    excerpt: 'Told by Mimi’s family in Pune.',
    cover_key: 'frog',
    paragraphs: [
      'Every morning there was a frog in our bathroom bucket. Every morning Papa carried him out to the garden. And every morning he was back before the soap was wet.',
      '‘He is thirsty,’ said Papa, and put out a bowl of water. The frog sat in the bucket. ‘He is lonely,’ said Didi, and put out a green sock with eyes. The frog sat in the bucket.',
      'Then Mimi, who is four, said, ‘Hush. Listen to him.’ So we all stood in the bathroom and listened. ‘Krrk,’ said the frog. And the walls said, ‘Krrk, krrk, krrk!’ The frog puffed up like a balloon. He did not want a bath at all. He had come to sing!',
      'Papa knew just how he felt. Now the frog has the bathroom from six to seven, and Papa has it from seven to eight. On Sundays they sing together. The neighbours have asked for fewer Sundays.',
    ],
  }),
  story(4, {
    title: 'बारिश को पकौड़े पसंद हैं',
    language: 'hi',
    excerpt: 'इंदौर से चीकू के घर की कहानी।',
    cover_key: 'rain',
    paragraphs: [
      'हमारे घर में सबको एक बात पता है। जब बारिश होती है, माँ पकौड़े बनाती हैं। छन-छन-छन!',
      'पर इस साल बारिश आई ही नहीं। आम का पेड़ उदास। मेंढक चुप। दादाजी रोज़ आसमान देखते और कहते, ‘कल आएगी।’',
      'चीकू बोला, ‘माँ, आज पकौड़े बनाओ।’ ‘बिना बारिश के?’ ‘हाँ! बारिश को खुशबू भेजनी है।’',
      'माँ हँसीं। कड़ाही चढ़ी। छन-छन-छन! खुशबू खिड़की से निकली, छत पर चढ़ी, और ऊपर, और ऊपर। टप! चीकू की नाक पर एक बूँद गिरी। टप-टप! फिर तो झमाझम! दादाजी आँगन में नाचे।',
      'तीन दिन हो गए। बारिश अब भी हो रही है। माँ ने पूछा, ‘अब इसे रोकें कैसे?’ चीकू बोला, ‘आज लौकी बना दो।’',
    ],
  }),
  story(5, {
    title: 'Seven O’Clock at the Window',
    language: 'en',
    excerpt: 'Told by Veda’s family in Hyderabad.',
    cover_key: 'window',
    paragraphs: [
      'Ammamma lives two trains and a bus away. So every evening at seven o’clock Veda goes to her window, and Ammamma goes to hers, and they both look at the same star. ‘Good evening, star,’ says Veda. ‘Tell Ammamma I ate my beans.’',
      'One evening there were clouds. No star. Veda waited. Still no star. ‘She will think I forgot!’ said Veda.',
      'So she breathed on the glass, and with one finger she drew a star. It was a bit fat, and it had six legs. ‘Tell Ammamma I ate my beans,’ said Veda. ‘Nearly all of them.’',
      'Then the phone rang. It was Ammamma. ‘So many clouds here,’ she said. ‘I had to draw our star on my window. It came out a little fat.’ ‘How many legs?’ asked Veda. Ammamma counted. ‘Six.’',
    ],
  }),
  story(6, {
    title: 'शेर की म्याऊँ',
    language: 'hi',
    excerpt: 'देहरादून से टिम्मी के घर की कहानी।',
    cover_key: 'lion',
    paragraphs: [
      'एक सुबह शेर ने मुँह खोला, और निकला… म्याऊँ। पूरा जंगल चुप। शेर ने फिर से मुँह खोला। म्याऊँ! बंदर हँसते-हँसते पेड़ से गिर पड़ा।',
      'शेर गुफा में छिप गया। तब नन्ही चुहिया टिम्मी आई और बोली, ‘कल रात आइसक्रीम खाई थी?’ शेर ने नज़रें झुका लीं। ‘तीन।’',
      'टिम्मी ने नानी वाला नुस्खा बनाया। थोड़ा अदरक, थोड़ा शहद और एक कहानी। शेर ने सब पी लिया, कहानी भी। फिर वह सो गया।',
      'अगली सुबह शेर ने मुँह खोला। सबने कान बंद किए। दहाड़! पहाड़ हिल गया।',
      'टिम्मी हँसकर बोली, ‘म्याऊँ वाला शेर ज़्यादा प्यारा था।’ शेर ने इधर देखा, उधर देखा, और उसके कान में धीरे से कहा, ‘म्याऊँ।’',
    ],
  }),
];

/** What the example families have written for themselves. */
export const familyExamples: Readonly<Record<string, readonly LibraryStory[]>> = {
  Asha: [
    story(101, {
      title: 'Asha’s Important Stones',
      language: 'en',
      cover_key: 'family',
      paragraphs: [
        'Asha found a stone in the park. ‘This is an important stone,’ she said, and put it in Papa’s pocket. Next day she found another. And another. All the way to the office, Papa’s pocket went clack, clack, clack.',
        'On Saturday the washing machine went CLACK! Mummy opened it. Inside were one shirt, two socks and nine important stones, very clean.',
        '‘Asha,’ said Mummy, ‘what are they important for?’ Asha thought. She put one on Papa’s papers, and the fan could not blow them away. She put one by the door, and it did not bang while Nani slept. She put one in Mummy’s hand. ‘This one is for holding,’ said Asha.',
        'Mummy still has it. It is very important.',
      ],
    }),
    story(102, {
      title: 'आशा की पहली रोटी',
      language: 'hi',
      cover_key: 'sun',
      paragraphs: [
        'आज आशा ने रोटी बनाई। अपने हाथों से! बेलन घूमा। आटा उड़ा। आशा की नाक सफ़ेद, पापा के बाल सफ़ेद।',
        '‘गोल बनी?’ आशा ने पूछा। माँ ने देखा। पापा ने देखा। नानी ने चश्मा लगाकर देखा। रोटी के दो कान थे। और एक पूँछ!',
        'आशा का मुँह उतर गया। ‘यह तो बिल्ली है।’',
        'नानी बोलीं, ‘अरे वाह! गोल रोटी तो मैं रोज़ बनाती हूँ। बिल्ली मुझसे आज तक नहीं बनी!’',
        'पापा ने पूँछ खाई। माँ ने एक कान खाया। और नानी ने पूछा, ‘कल हाथी बनाओगी?’',
      ],
    }),
  ],
  Kabir: [
    story(103, {
      title: 'Kabir’s Wobbly Tooth',
      language: 'en',
      cover_key: 'auto',
      paragraphs: [
        'Kabir had a wobbly tooth. It wobbled when he ran. It wobbled when he said Thursday. But it would not come out.',
        '‘Tie it to the door,’ said Dada. ‘No, thank you,’ said Kabir. ‘Bite a guava,’ said Chachu. ‘No, thank you,’ said Kabir.',
        'At dinner his little sister said, ‘I know a joke. Why did the tooth fall out?’ ‘Why?’ asked Kabir. She thought and thought. ‘I don’t know,’ she said. ‘It has not fallen out yet.’',
        'Kabir laughed so much that the tooth flew over the rice, over the pickle, and into Dada’s dal. Plop! Now when Kabir says Thursday, a little wind comes out.',
      ],
    }),
  ],
};

/** Little Vivu Ziruvu: bedtime stories for families who have brought many others. */
export const gardenStories: Readonly<Record<'en' | 'hi', readonly { title: string; pages: readonly string[] }[]>> = {
  en: [
    {
      title: 'The Star That Would Not Open',
      pages: [
        'On the moon lives a small hare with a big watering can.',
        'Every night he waters the stars. Some of them are still buds.',
        'Tonight one little star will not open. The hare hums to it. He tickles it. He tells it a joke about a carrot. Nothing.',
        'Then, far below, a child yawns. It is a big, wide, wonderful yawn.',
        'And the little star yawns too. And it opens.',
        'So if you yawn tonight, look up. That one is yours.',
      ],
    },
    {
      title: 'The Seed That Fell Up',
      pages: [
        'Ravi dropped a pumpkin seed. It fell up.',
        'It fell past the roof and past a surprised crow, and landed in the moon’s garden. Pop!',
        'Up there, nobody had ever seen a pumpkin. ‘Is it a chair?’ asked the snail, and sat on it. ‘Is it a drum?’ asked the hare, and played it. Dum, dum, dum!',
        'When they were tired, they sent it home on a cloud, with a note. Thank you for the drum. It is also a good chair.',
        'Ravi’s mother made halwa. And if you hold your ear very close to the bowl, you can hear it still. Dum. Dum. Dum.',
      ],
    },
  ],
  hi: [
    {
      title: 'खरगोश की फटी झोली',
      pages: [
        'चाँद पर रहता है एक खरगोश। उसके पास है एक झोली, तारों के बीजों वाली।',
        'रोज़ रात वह तारे बोता है। एक यहाँ, एक वहाँ, एक तुम्हारी छत के ठीक ऊपर।',
        'एक रात झोली फट गई। सर्र! सारे बीज एक साथ बिखर गए।',
        'खरगोश ने सिर पकड़ लिया। ‘अब इतने तारे कौन समेटे?’',
        'नीचे से एक बच्ची बोली, ‘रहने दो ना! कितना सुंदर रास्ता बन गया!’',
        'वह रास्ता आज भी चमकता है। सब उसे आकाशगंगा कहते हैं। बस खरगोश कहता है, ‘मेरी फटी झोली।’',
      ],
    },
    {
      title: 'चाँद की चप्पल',
      pages: [
        'चाँद की एक चप्पल खो गई। बाईं वाली।',
        'बादल के नीचे देखा। नहीं मिली। पहाड़ के पीछे देखा। नहीं मिली।',
        '‘एक चप्पल में पूरा आसमान कैसे पार करूँ?’ झींगुर बोला, ‘कूदकर!’',
        'चाँद कूदा। छप! तालाब में उसकी परछाईं भी कूदी। छप! छप!',
        'और तालाब में क्या दिखा? चप्पल! उसमें मेंढक के तीन बच्चे सो रहे थे।',
        'चाँद धीरे से बोला, ‘सोने दो। मैं कूद लूँगा।’ इसीलिए तालाब में चाँद आज भी हिलता है।',
      ],
    },
  ],
};
