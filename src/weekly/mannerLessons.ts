/*
 * Turns a habit, given as a sentence pair, into a full lesson. The English sentence is looked up
 * in `mannerOf`, which gives the habit's key, and the key picks a ready lesson from `written`. A
 * sentence that is not found gets a lesson built around it by `plainLesson`, so a caller has a
 * complete lesson in either case. Both tables are filled once, while the module loads, and have to
 * be ready before `mannerLesson` is first called.
 */
import type { TextPair } from '../content/weekly/activity';
import { manners, type Manner } from '../content/weekly/manners';

/** A kind habit as a picture with a question, and then as a little play. */
export interface MannerLesson {
  /**
   * A key of `lessons` when the habit has its own text. `kindness` comes only from `plainLesson`,
   * so it also tells a reader of the lesson that the habit's sentence was not found.
   */
  scene: Manner | 'kindness';
  context: TextPair;
  prompt: TextPair;
  /**
   * Both lists hold the same choices in the same order, because one `answer` serves both
   * languages. Moving a choice in one list alone would make the other language count a wrong
   * choice as right. The written lessons have three choices and the plain one has two, so the
   * number has to be read from the list.
   */
  choices: { en: readonly string[]; hi: readonly string[] };
  answer: number;
  hint: TextPair;
  feedback: TextPair;
  /**
   * In the plain lesson this is the caller's own pair, the same object and not a copy, so changing
   * it here would change the caller's data as well.
   */
  model: TextPair;
  /**
   * Ends with the promise to wait, in both languages and also in the plain lesson, where the
   * habit's sentence stands just before it. A new text should keep that ending.
   */
  practice: TextPair;
}

/**
 * The record type asks for a lesson for each `Manner`, so a new habit without one fails the type
 * check. `scene` is left out because it would repeat the key; `written` adds it. The languages do
 * not match word for word: in the practice of `please` the grown-up holds the water in English,
 * while in Hindi the child first hands it over. Where the Hindi model or practice speaks as “I”,
 * it uses feminine forms such as `कहती हूँ`, and new lines should match.
 */
const lessons: Readonly<Record<Manner, Omit<MannerLesson, 'scene'>>> = {
  include: {
    context: { en: 'Two friends are playing ball. One child stands there and watches.', hi: 'दो दोस्त गेंद खेल रहे हैं। एक बच्चा अकेला खड़ा देख रहा है।' },
    prompt: { en: 'What could the friends say?', hi: 'दोस्त उससे क्या कह सकते हैं?' },
    choices: {
      en: ['“Come and play with us!”', '“You can’t play.”', 'Say nothing and turn away.'],
      hi: ['“आओ, हमारे साथ खेलो!”', '“तुम नहीं खेल सकते।”', 'कुछ न कहें और मुँह फेर लें।'],
    },
    answer: 0,
    hint: { en: 'Look at the child who is watching. Nobody has called them yet.', hi: 'अकेले खड़े बच्चे को देखो। उसे अभी तक किसी ने नहीं बुलाया।' },
    feedback: { en: 'Now three friends can throw the ball, and nobody is alone.', hi: 'अब तीन दोस्त गेंद फेंकेंगे, और कोई अकेला नहीं है।' },
    model: { en: 'I see somebody watching. I wave and say, “Come and play with us!”', hi: 'मैं देखती हूँ कि कोई अकेला खड़ा है। मैं हाथ हिलाकर कहती हूँ, “आओ, हमारे साथ खेलो!”' },
    practice: { en: 'Your grown-up watches your game. Ask them to join in. I’ll wait.', hi: 'मम्मी या पापा तुम्हारा खेल देख रहे हैं। उन्हें भी बुलाओ! मैं इंतज़ार करती हूँ।' },
  },
  'offer-help': {
    context: { en: 'Oh! All the blocks fell out of your friend’s box. You are standing close by.', hi: 'अरे! दोस्त के डिब्बे से सारे ब्लॉक गिर गए। तुम पास ही खड़े हो।' },
    prompt: { en: 'What could you do?', hi: 'तुम क्या कर सकते हो?' },
    choices: {
      en: ['Take the box without asking.', '“Would you like some help?”', '“You have to let me help!”'],
      hi: ['बिना पूछे डिब्बा ले लूँ।', '“क्या मैं मदद करूँ?”', '“मुझे मदद करने ही दो!”'],
    },
    answer: 1,
    hint: { en: 'The blocks are your friend’s, so your friend decides.', hi: 'ब्लॉक दोस्त के हैं, इसलिए हाँ या ना दोस्त ही कहेगा।' },
    feedback: { en: 'You asked first, so your friend can say yes or no.', hi: 'तुमने पहले पूछा। अब दोस्त हाँ भी कह सकता है और ना भी।' },
    model: { en: 'I ask, “Would you like some help?” If my friend says no, I say, “All right!”', hi: 'मैं पूछती हूँ, “क्या मैं मदद करूँ?” दोस्त मना करे, तो मैं कहती हूँ, “ठीक है!”' },
    practice: { en: 'Ask your grown-up if they need help. This time they say no. What do you say? I’ll wait.', hi: 'किसी बड़े से पूछो कि मदद चाहिए क्या। इस बार वे मना करेंगे। तुम क्या कहोगे? मैं इंतज़ार करती हूँ।' },
  },
  please: {
    context: { en: 'You are thirsty. A grown-up stands by the jug, and there is a cup of water.', hi: 'तुम्हें प्यास लगी है। मेज़ पर पानी का कप है, और जग के पास मम्मी खड़ी हैं।' },
    prompt: { en: 'How could you ask?', hi: 'तुम पानी कैसे माँगोगे?' },
    choices: {
      en: ['“Give me water! Now!”', 'Grab the cup.', '“May I have some water, please?”'],
      hi: ['“पानी दो! अभी!”', 'कप छीन लूँ।', '“मुझे थोड़ा पानी देंगे, प्लीज़?”'],
    },
    answer: 2,
    hint: { en: 'Say each one aloud. Choose the words that you would like to hear.', hi: 'हर बात बोलकर देखो। जो तुम्हें सुनने में अच्छी लगे, वही चुनो।' },
    feedback: { en: '“Please” tells the other person that you are asking, not ordering.', hi: '“प्लीज़” से पता चलता है कि तुम पूछ रहे हो, हुक्म नहीं दे रहे।' },
    model: { en: 'My throat is dry. I look up and say, “May I have some water, please?”', hi: 'मेरा गला सूख रहा है। मैं कहती हूँ, “मुझे थोड़ा पानी देंगे, प्लीज़?”' },
    practice: { en: 'Your grown-up holds some water or a toy. Ask for it with “please”. I’ll wait as long as you need.', hi: 'घर के किसी बड़े को पानी या खिलौना पकड़ाओ। अब “प्लीज़” कहकर माँगो। मैं इंतज़ार करती हूँ।' },
  },
  'thank-you': {
    context: { en: 'The book was too high for you. Your friend got it down.', hi: 'किताब बहुत ऊपर रखी थी। तुम्हारे दोस्त ने उसे उतार दिया।' },
    prompt: { en: 'What could you say?', hi: 'अब तुम क्या कहोगे?' },
    choices: {
      en: ['“Thank you for getting my book!”', '“Now get me that one!”', 'Take the book and turn away.'],
      hi: ['“किताब उतारने के लिए थैंक यू!”', '“अब वह वाली भी दो!”', 'किताब लेकर मुँह फेर लूँ।'],
    },
    answer: 0,
    hint: { en: 'Your friend got the book down for you. Find the answer that shows you are glad.', hi: 'दोस्त ने तुम्हारे लिए किताब उतारी। वह जवाब ढूँढो, जिसमें तुम खुश लगते हो।' },
    feedback: { en: 'Now your friend knows that the help made you happy.', hi: 'अब दोस्त को पता है कि उसकी मदद से तुम खुश हुए।' },
    model: { en: 'I hold my book, look at my friend and say, “Thank you for helping me!”', hi: 'मैं किताब लेती हूँ, दोस्त को देखती हूँ और कहती हूँ, “मदद के लिए थैंक यू!”' },
    practice: { en: 'Your grown-up hands you a book. Say thank you, and say what for. I’ll wait.', hi: 'घर के किसी बड़े से एक किताब माँगो। थैंक यू कहो, और यह भी कि किसलिए। मैं इंतज़ार करती हूँ।' },
  },
  listen: {
    context: { en: 'Your friend is telling you about a kite. You have a story to tell, too.', hi: 'दोस्त अपनी पतंग की बात बता रहा है। तुम्हारे पास भी एक बात है।' },
    prompt: { en: 'What could you do?', hi: 'तुम क्या कर सकते हो?' },
    choices: {
      en: ['Talk louder than your friend.', 'Listen to the end, then tell yours.', 'Say that the kite story is boring.'],
      hi: ['दोस्त से भी ज़ोर से बोलूँ।', 'पूरी बात सुनूँ, फिर अपनी सुनाऊँ।', 'कह दूँ कि पतंग की बात बेकार है।'],
    },
    answer: 1,
    hint: { en: 'Can two people hear each other when both are talking?', hi: 'जब दोनों साथ बोलें, तो क्या कोई सुन पाता है?' },
    feedback: { en: 'First one story, then the other. Both of you are heard.', hi: 'पहले एक ने सुनाई, फिर दूसरे ने। दोनों की बात सुनी गई।' },
    model: { en: 'I keep my story in my pocket for a moment. I listen. When my friend stops, it is my turn.', hi: 'मैं अपनी बात थोड़ी देर सँभालकर रखती हूँ और सुनती हूँ। दोस्त की बात पूरी हो, तब मेरी बारी।' },
    practice: { en: 'Your grown-up tells you something they like. Listen to the end, then take your turn. I’ll wait.', hi: 'घर के किसी बड़े से पूछो कि उन्हें क्या पसंद है। पूरी बात सुनो, फिर अपनी सुनाओ। मैं इंतज़ार करती हूँ।' },
  },
  borrow: {
    context: { en: 'Your drawing needs some red. The red crayon is your friend’s.', hi: 'तुम्हारी तस्वीर में लाल रंग चाहिए। लाल क्रेयॉन दोस्त का है।' },
    prompt: { en: 'What could you do?', hi: 'तुम क्या कर सकते हो?' },
    choices: {
      en: ['Take it while your friend looks away.', 'Keep it and tell nobody.', 'Ask, and wait for the answer.'],
      hi: ['दोस्त इधर-उधर देखे, तब ले लूँ।', 'रख लूँ और किसी को न बताऊँ।', 'पूछूँ और जवाब का इंतज़ार करूँ।'],
    },
    answer: 2,
    hint: { en: 'Whose crayon is it?', hi: 'यह क्रेयॉन किसका है?' },
    feedback: { en: 'Your friend knows where the crayon is, and that it comes back.', hi: 'दोस्त को पता है कि क्रेयॉन कहाँ है, और वापस मिलेगा।' },
    model: { en: 'I ask, “May I use your red crayon?” I wait for the answer. When I’m done, I give it back.', hi: 'मैं पूछती हूँ, “क्या मैं तुम्हारा लाल क्रेयॉन ले लूँ?” जवाब सुनती हूँ। काम हो जाए, तो लौटा देती हूँ।' },
    practice: { en: 'Your grown-up holds a pencil. Ask if you may use it, then give it back. I’ll wait.', hi: 'घर के किसी बड़े के हाथ में पेंसिल है। पूछकर लो, फिर लौटा दो। मैं इंतज़ार करती हूँ।' },
  },
  tidy: {
    context: { en: 'Your drawing is done. The crayons lie all over the table, and another child is coming to draw.', hi: 'तुम्हारी तस्वीर बन गई। क्रेयॉन मेज़ पर बिखरे हैं, और एक और बच्चा चित्र बनाने आ रहा है।' },
    prompt: { en: 'What could you do?', hi: 'तुम क्या कर सकते हो?' },
    choices: {
      en: ['Put the crayons back in their pot.', 'Hide them in your bag.', 'Leave them on the floor.'],
      hi: ['क्रेयॉन उनके डिब्बे में वापस रखूँ।', 'उन्हें अपने बैग में छिपा दूँ।', 'उन्हें फ़र्श पर छोड़ दूँ।'],
    },
    answer: 0,
    hint: { en: 'Look at the empty pot. The next child will look there first.', hi: 'खाली डिब्बे को देखो। अगला बच्चा क्रेयॉन सबसे पहले वहीं ढूँढेगा।' },
    feedback: { en: 'The next child finds every colour and can begin at once.', hi: 'अगले बच्चे को सारे रंग मिल गए। वह तुरंत शुरू कर सकता है।' },
    model: { en: 'Red, blue, yellow, back into the pot! Now the table is ready for someone else.', hi: 'लाल, नीला, पीला, सब वापस डिब्बे में! अब मेज़ अगले बच्चे के लिए तैयार है।' },
    practice: { en: 'Take something that you and your grown-up both use. Put it back where they will find it. I’ll wait.', hi: 'कोई ऐसी चीज़ लो जो घर में सबके काम आती है। उसे उसकी जगह पर रखो। मैं इंतज़ार करती हूँ।' },
  },
  repair: {
    context: { en: 'Oops! You bumped into your friend’s block tower, and it fell. Your friend looks sad.', hi: 'ओह! तुम्हारा धक्का लगा और दोस्त का टावर गिर गया। दोस्त उदास है।' },
    prompt: { en: 'What could you do?', hi: 'अब तुम क्या कर सकते हो?' },
    choices: {
      en: ['Say that someone else did it.', 'Say sorry and build it again together.', 'Laugh and walk away.'],
      hi: ['कह दूँ कि किसी और ने गिराया।', 'सॉरी कहूँ और साथ मिलकर फिर बनाऊँ।', 'हँसकर वहाँ से निकल जाऊँ।'],
    },
    answer: 1,
    hint: { en: 'Two need your help now: the tower and your friend.', hi: 'अब दो को तुम्हारी मदद चाहिए: टावर को, और दोस्त को।' },
    feedback: { en: 'Sorry helps your friend, and four hands build fast.', hi: 'सॉरी से दोस्त का मन हल्का हुआ, और चार हाथों से टावर जल्दी बन जाता है।' },
    model: { en: 'I didn’t mean to, but it fell. I say, “I’m sorry. Shall we build it again?”', hi: 'मैंने जान-बूझकर नहीं किया, पर टावर गिर गया। मैं कहती हूँ, “सॉरी। चलो, फिर से बनाएँ?”' },
    practice: { en: 'Your grown-up is the friend whose tower fell. What do you say, and what do you do? I’ll wait.', hi: 'मान लो, तुमसे घर के किसी बड़े का टावर गिर गया। तुम क्या कहोगे और क्या करोगे? मैं इंतज़ार करती हूँ।' },
  },
};

/**
 * Turns the habits round, from English sentence to key: the sentence of `manners.please` leads to
 * `please`. The match is exact, so a straight quote in place of a curly one already makes another
 * sentence. If two habits had the same sentence, the later would replace the earlier, whose lesson
 * could then not be reached. A `Map` looks up no inherited keys, so a text such as `constructor`
 * finds nothing.
 */
const mannerOf = new Map(Object.entries(manners).map(([key, { en }]) => [en as string, key as Manner]));

/** For a habit that has no lesson of its own yet. */
const plainLesson = (manner: TextPair): MannerLesson => ({
  scene: 'kindness',
  context: {
    en: 'These friends are learning to take care of each other. Let’s try something kind together.',
    hi: 'ये दोस्त एक-दूसरे का ध्यान रखना सीख रहे हैं। आओ, हम भी साथ में एक अच्छी बात करके देखें।',
  },
  prompt: { en: `What could you do? ${manner.en}`, hi: `तुम क्या कर सकते हो? ${manner.hi}` },
  choices: { en: ['Try it gently.', 'Forget how the other person feels.'], hi: ['प्यार से करके देखूँ।', 'दूसरे के मन की बात भूल जाऊँ।'] },
  answer: 0,
  hint: { en: 'How do both people feel? Your grown-up can help you try.', hi: 'दोनों को कैसा लग रहा है? कोई बड़ा तुम्हारे साथ करके देख सकता है।' },
  feedback: { en: 'Taking care of each other is something we can practise.', hi: 'एक-दूसरे का ध्यान रखना हम सीख सकते हैं।' },
  model: manner,
  practice: { en: `Try this with your grown-up: ${manner.en} I’ll wait.`, hi: `अपने बड़े के साथ करके देखो: ${manner.hi} मैं इंतज़ार करती हूँ।` },
});

/** The lesson of an activity's habit, found by its English sentence. */
export function mannerLesson(manner: TextPair): MannerLesson {
  // Only `en` is compared. A pair with a known English sentence but other Hindi words still gets
  // the written lesson, and its own Hindi is not used.
  const scene = mannerOf.get(manner.en);
  // A known habit gives the same object at each call, shared by all who ask, so a caller must not
  // change it. An unknown one gives a new object each time, which matters where lessons are
  // compared by identity, as in the dependencies of a React hook.
  return scene ? written[scene] : plainLesson(manner);
}

/**
 * Copies each lesson with its key added, so `lessons.please` becomes one with `scene: 'please'`.
 * `Object.fromEntries` loses the type of the keys and the cast restores it, which holds because
 * `lessons` must have an entry for each `Manner`. This `const` stands below the function that
 * reads it, so calling `mannerLesson` with a known habit before the module has run to here would
 * throw.
 */
const written = Object.fromEntries(Object.entries(lessons).map(([scene, lesson]) => [scene, { scene, ...lesson }])) as Readonly<Record<Manner, MannerLesson>>;
