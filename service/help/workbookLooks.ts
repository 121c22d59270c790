/** Where to look and what to try, for every kind of workbook step. The lines fit all its steps, and none of them tells an answer. */
import type { BothLanguages } from '../../src/content/workbook/bothLanguages';
import type { SceneFamily } from '../../src/content/workbook/scenes';

/**
 * English comes first and Hindi second. Both are plain strings, so the type check can't notice a
 * swapped pair, and a child with the language “hi” would then get the English line. Both halves
 * should ask for the same thing, since workbookHelp picks one of them by the language of the scope
 * and never shows them together.
 */
const look = (en: string, hi: string): BothLanguages => ({ en, hi });
/**
 * Exactly two, so a missing or a third line doesn't compile. Their order counts, because
 * workbookHelp puts both into its answers as they stand: a child who wants the step read gets the
 * prompt, the hint, the first look and the second, four lines in all, and one who asks whether it
 * is right gets three. Each look has to make sense without the other.
 */
type Looks = readonly [BothLanguages, BothLanguages];

/**
 * A new scene family doesn't compile until it has its pair here; plants are left out because
 * looksAt sends them to plantLooks. A line may name a way of working, but no result: on the ruler,
 * a ribbon from mark 2 to mark 6 touches five marks and takes four hops, and the line says only to
 * count hops. Some lines lean on how the steps are built, such as the two questions in features,
 * the two pictures in the Hindi line of actions or the two at each place in whole-packs. Check
 * these before adding a step that differs.
 */
export const familyLooks: Readonly<Record<Exclude<SceneFamily, 'plant'>, Looks>> = {
  matching: [
    look('Say what you see in each picture. Which name comes twice?', 'हर तस्वीर का नाम बोलो। कौन-सा नाम दो बार आया?'),
    look('First look into the frame. Now look for its twin!', 'पहले घेरे के अंदर देखो। अब उसका जुड़वाँ ढूँढो!'),
  ],
  quantity: [
    look('Show it with your fingers first. Then look for the picture with just as many.', 'पहले अपनी उँगलियों से दिखाओ। फिर उतने ही वाली तस्वीर ढूँढो।'),
    look('Look at each thing once, and count along.', 'हर चीज़ को एक बार देखो, और साथ-साथ गिनो।'),
  ],
  actions: [
    look('Stand up and do what each picture does. Which one was it?', 'खड़े होकर दोनों तस्वीरों जैसा करो। किसमें वही हुआ?'),
    look('First look at the hands, and then at the eyes.', 'पहले हाथ देखो, और फिर आँखें।'),
  ],
  pairing: [
    look('One after the other. Where can the first one sit?', 'एक-एक करके चलो। सबसे पहला कहाँ बैठ सकता है?'),
    look('Where somebody sits, the place is taken. Look for the next one.', 'जहाँ कोई बैठ गया, वह जगह भर गई। अब अगली जगह देखो।'),
  ],
  'shape-sort': [
    look('If this card were a wheel, would it roll?', 'अगर यह कार्ड पहिया होता, तो क्या लुढ़कता?'),
    look('A ball, or a book? Which one does the card’s edge look like?', 'गेंद, या किताब? कार्ड का किनारा किसके जैसा है?'),
  ],
  'event-order': [
    look('Play the little story with your hands, slowly. What did your hands do first?', 'यह छोटी कहानी हाथों से धीरे-धीरे करो। हाथों ने सबसे पहले क्या किया?'),
    look('Look for the picture where the work is just beginning.', 'वह तस्वीर ढूँढो जिसमें काम अभी शुरू हो रहा है।'),
  ],
  features: [
    look('Look into the thick frame. Tell me one thing, and then one more.', 'मोटे घेरे के अंदर देखो। एक बात बताओ, और फिर एक और।'),
    look('There are two questions. Take one of them, and let the other wait.', 'सवाल दो हैं। एक को पहले लो, दूसरा रुक जाएगा।'),
  ],
  composition: [
    look('Put up one finger for each thing. How many fingers are up?', 'हर चीज़ के लिए एक उँगली उठाओ। कितनी उँगलियाँ उठीं?'),
    look('When the first place is counted, go on counting at the next.', 'एक जगह गिन ली, तो दूसरी जगह आगे गिनते जाओ।'),
  ],
  fold: [
    look('A standing line stands like a tree. A lying line sleeps like a cat.', 'खड़ी रेखा पेड़ जैसी खड़ी रहती है। लेटी रेखा बिल्ली जैसी सोती है।'),
    look('Show me the line with your arm: standing, or lying?', 'अपनी बाँह से रेखा दिखाओ: खड़ी, या लेटी?'),
  ],
  'place-value': [
    look('Go in jumps of ten first. Then walk on, one by one.', 'पहले दस-दस की छलाँग लगाओ। फिर एक-एक करके आगे चलो।'),
    look('Write the number in the air: first the tens, then the ones.', 'हवा में संख्या लिखो: पहले दहाई, फिर इकाई।'),
  ],
  'instruction-order': [
    look('Say the instruction aloud, and stop after its first part. Do just that.', 'निर्देश ज़ोर से बोलो, और पहले हिस्से के बाद रुको। बस उतना करो।'),
    look('Draw it in the air. What did you draw first?', 'हवा में बनाकर देखो। पहले क्या बना?'),
  ],
  'visible-hidden': [
    look('Find it in the picture with your eyes. Could you show it to somebody?', 'आँखों से उसे चित्र में ढूँढो। क्या तुम उसे किसी को दिखा सकते हो?'),
    look('Take one thing at a time, and look at the picture after each.', 'एक बार में एक ही बात लो, और हर बात के बाद चित्र देखो।'),
  ],
  ruler: [
    look('See where the ribbon begins. From there, hop from mark to mark to its end.', 'देखो, पट्टी कहाँ से शुरू होती है। वहाँ से हर निशान पर कूदते हुए सिरे तक जाओ।'),
    look('Count your hops, not the marks. Each hop is one centimetre.', 'निशान नहीं, अपनी छलाँगें गिनो। हर छलाँग एक सेंटीमीटर की है।'),
  ],
  pictograph: [
    look('Look for the sign in the top line. Which number stands with it?', 'सबसे ऊपर वाली लाइन में निशान ढूँढो। उसके साथ कौन-सी संख्या है?'),
    look('Draw one sign on paper, and beside it as many things as the top line says.', 'कागज़ पर एक निशान बनाओ, और पास में उतनी चीज़ें, जितनी सबसे ऊपर लिखी हैं।'),
  ],
  'story-evidence': [
    look('Read the story aloud. Stop where it speaks about your question.', 'कहानी ज़ोर से पढ़ो। जहाँ तुम्हारे सवाल की बात आए, वहाँ रुको।'),
    look('Is it written there, or did your head make it up? Show me the words.', 'क्या यह वहाँ लिखा है, या मन ने खुद बना लिया? मुझे वे शब्द दिखाओ।'),
  ],
  fractions: [
    look('Look at the whole first. Into how many equal parts is it cut?', 'पहले पूरे को देखो। वह कितने बराबर हिस्सों में बँटा है?'),
    look('Fold a strip of paper, and then once more. Is it like the picture?', 'कागज़ की पट्टी मोड़ो, और फिर एक बार और। क्या वह चित्र जैसी है?'),
  ],
  'fair-comparison': [
    look('Put the two side by side, and compare them bit by bit.', 'दोनों को साथ-साथ देखो, और एक-एक बात मिलाओ।'),
    look('Build it at home: two books, and a paper across. What do you see?', 'घर पर बनाकर देखो: दो किताबें, और ऊपर एक कागज़। क्या दिखा?'),
  ],
  'source-check': [
    look('Put your finger on each day in the notice. Is it open then, or closed?', 'सूचना में एक-एक दिन पर उँगली रखो। उस दिन खुला रहता है, या बंद?'),
    look('What the notice doesn’t say, it doesn’t say. You need not guess.', 'जो सूचना में नहीं लिखा, वह नहीं लिखा। अंदाज़ा लगाना ज़रूरी नहीं।'),
  ],
  'whole-packs': [
    look('Go step by step: first the children, then the cards, then the packs.', 'एक-एक कदम चलो: पहले बच्चे, फिर कार्ड, फिर पैक।'),
    look('Draw the tables on paper, and write a two at each place.', 'कागज़ पर मेज़ें बनाओ, और हर जगह पर दो लिखो।'),
  ],
  'data-and-cause': [
    look('Say what was counted here. Is that everything?', 'बोलो, यहाँ क्या-क्या गिना गया? क्या बस इतना ही है?'),
    look('First look at everything from before, then at everything from after.', 'पहले वाला सब एक साथ देखो, फिर बाद वाला सब।'),
  ],
  'check-ai-claim': [
    look('Work it out yourself, on paper or on your fingers. Then compare.', 'पहले खुद करके देखो, कागज़ पर या उँगलियों पर। फिर मिलाओ।'),
    look('Ask yourself: what does anybody need to know for this sum?', 'खुद से पूछो: इस हिसाब के लिए किसी को क्या जानना ज़रूरी है?'),
  ],
};

/** The plants are answered in many ways. */
export const plantLooks: Readonly<Record<'plant' | 'parts' | 'order' | 'trace' | 'observation', Looks>> = {
  plant: [
    look('Let your eyes climb down the plant: leaf, stem, and on into the soil.', 'आँखों से पौधे पर नीचे उतरो: पत्ती, तना, और फिर मिट्टी के अंदर।'),
    look('Take your time. Look at one part after the other.', 'आराम से देखो, एक भाग के बाद दूसरा।'),
  ],
  parts: [
    look('Look at the picture first. Then take one question after the other.', 'पहले चित्र देखो। फिर एक-एक सवाल लो।'),
    look('Read each answer aloud, and look at the plant after each.', 'हर जवाब ज़ोर से पढ़ो, और हर बार पौधे को देखो।'),
  ],
  order: [
    look('Look for the first card only. The others can wait.', 'पहले सिर्फ पहला कार्ड ढूँढो। बाकी रुक जाएँगे।'),
    look('Tell it like a story: first, then, and after that.', 'कहानी की तरह बोलो: पहले, फिर, और उसके बाद।'),
  ],
  trace: [
    look('Go slowly, and let your finger stay on the picture until you arrive.', 'धीरे-धीरे चलो, और पहुँचने तक उँगली चित्र पर ही रहने दो।'),
    look('Draw as often as you like. The new line takes the place of the old one.', 'जितनी बार चाहो, बनाओ। नई रेखा पुरानी की जगह आ जाती है।'),
  ],
  observation: [
    look('Tell me one thing that your eyes see right now.', 'एक चीज़ बताओ, जो तुम्हारी आँखें अभी देख रही हैं।'),
    look('Go very close, like an ant on the leaf. What is there?', 'बिल्कुल पास जाओ, जैसे पत्ती पर चींटी। वहाँ क्या है?'),
  ],
};
