/**
 * Where to look next, for every question of the reading lessons. Each line stands alone, and none of them picks the answer
 * before the last.
 */
export const choiceHints: Readonly<Record<string, readonly [string, string, string]>> = {
  'Which letter starts the word sun?': [
    'Sun, soup, samosa! They all start with the same letter.',
    'Look for the letter that curls one way, and then the other way.',
    'The one with two hills starts mat. So it is not that one.',
  ],
  'Find the word sat.': [
    'All three words end the same way. So look at the first letter.',
    'Sat starts like sun. Which word starts that way?',
    'Mat starts with M, and at starts with A. Which word is left?',
  ],
  'What can you roll out on the floor?': [
    'We roll it out to sit and eat together.',
    'The sun is up in the sky. Can you roll that out?',
    'It starts with M, like mango.',
  ],
  'Find the word pin.': [
    'Pin and pan look like sisters. Only the middle is different.',
    'Pin has the same middle as big and tin.',
    'We cook in a pan. Look for the other word that starts with P.',
  ],
  'What do we cook in?': [
    'Think of the kitchen. Where does the dosa go?',
    'We sit on a mat, and a pin is far too tiny!',
    'It starts with P, and it sounds like fan.',
  ],
  'Find the word cat.': [
    'Two words start with C. Now look in the middle.',
    'Cat sounds like hat and mat. But it starts with C.',
    'A cot is a little bed. Look for the other word with C.',
  ],
  'Where did the cat sit?': [
    'Where would a sleepy cat like to sit?',
    'A pan is hot, and a pin is sharp. Ouch!',
    'The story says: It sat on a mat.',
  ],
  'Find the word hug.': [
    'Hug and mug sound alike. Only the first letter is different.',
    'Hug starts like hen, and it ends like bag.',
    'You wear a hat on your head. Look for the other word with H.',
  ],
  'What can you drink milk from?': [
    'Milk in a hat? Oh no, your head would get wet!',
    'You hold it by its handle.',
    'It sounds like hug, and it starts with M.',
  ],
  'Find the word bed.': [
    'Bed and red sound alike. Look at the first letter.',
    'Bed starts like ball and banana.',
    'Hold up two fists with your thumbs up. That looks like the word bed!',
  ],
  'Who wags a tail?': [
    'Can a bed wag a tail? Who can?',
    'This friend runs to you and brings back the ball.',
    'Red is a colour, and we sleep in a bed. Who is left?',
  ],
  'Find the word ship.': [
    'Say hush, and then say ship. S and H make that sound together.',
    'Sip has no H. So it is not that one.',
    'Chip starts with C. Look for S and H, side by side.',
  ],
  'What carries people across the sea?': [
    'A fish swims in the sea. But can people sit in it?',
    'It has a deck, a flag and a captain.',
    'Ship and shop look alike. The one that floats has a dotted letter in the middle.',
  ],
  'Find the word feet.': [
    'All three start with F. Now look for the longest word.',
    'Feet has a long sound in the middle. You smile when you say it.',
    'Look for E and E, side by side like your two feet.',
  ],
  'What grows into a plant?': [
    'Plant a sheep? It would run away!',
    'There are many tiny ones inside a tomato.',
    'It starts with S, and it ends with D.',
  ],
  'Where is the sheep?': [
    'Think of the name of the story. It tells you!',
    'Ship and shop look alike. Ours has a round letter in the middle.',
    'The story says: It is in the shop!',
  ],
  'Which word means very, very small?': [
    'An elephant is big. So it is not that word.',
    'It starts like tap and tomato.',
    'A hat goes on your head, and big is large. Which word is left?',
  ],
  'Who had the tiny hat first?': [
    'Somebody big wore a tiny hat. That is why it is funny!',
    'There is no cat in this story.',
    'The story starts like this: Dad has a tiny hat.',
  ],
  'Which word means happy?': [
    'How do you feel when a friend comes to play?',
    'We put things in a bag and in a tin. The other word is a feeling.',
    'It starts with G, like goat.',
  ],
  'What did Naani bring?': [
    'Everybody wanted to eat it. Can you eat a kite?',
    'It was in the bag, and it smelled sweet.',
    'The story says: A tin of laddus!',
  ],

  'आम किस अक्षर से शुरू होता है?': [
    'आम, आलू, आँख! तीनों एक ही अक्षर से शुरू होते हैं।',
    'इ से इमली होती है। तो यह इ नहीं है।',
    'अ और आ को देखो। आम वाले अक्षर में एक डंडी ज़्यादा है।',
  ],
  'नल शब्द ढूँढो।': [
    'नल, नाक, नानी! सबका पहला अक्षर एक है।',
    'नल और कल दोनों ल पर रुकते हैं। अब पहला अक्षर देखो।',
    'कल में पहले क है, और मन में पहले म। कौन-सा बचा?',
  ],
  'तालाब में कौन-सा फूल खिलता है?': [
    'नल से तो पानी आता है, वह खिलता नहीं!',
    'यह फूल गुलाबी होता है, और पानी के ऊपर रहता है।',
    'यह सबसे लंबा शब्द है। इसमें तीन अक्षर हैं।',
  ],
  'बस शब्द ढूँढो।': [
    'सब और बस में वही दो अक्षर हैं। देखो, पहले कौन है।',
    'बस का पहला अक्षर ब है, जैसे बंदर का।',
    'जल मतलब पानी, और सब का पहला अक्षर स है। कौन-सा बचा?',
  ],
  'हम रात को कहाँ सोते हैं?': [
    'जल मतलब पानी। पानी में सोओगे, तो भीग जाओगे!',
    'हम बस से घूमने जाते हैं। फिर लौटकर कहाँ आते हैं?',
    'इसका पहला अक्षर घ है, जैसे घड़ी का।',
  ],
  'माला शब्द ढूँढो।': [
    'बोलकर देखो: मा, ला। दोनों के साथ एक डंडी है।',
    'नाला न से शुरू होता है। हमें म चाहिए।',
    'माल के ल के साथ डंडी नहीं है। माला में है।',
  ],
  'पानी पर क्या चलती है?': [
    'बस तो सड़क पर चलती है।',
    'हम कागज़ की बनाते हैं, और बारिश के पानी में छोड़ते हैं।',
    'इसका पहला अक्षर न है, जैसे नानी का।',
  ],
  'कील शब्द ढूँढो।': [
    'दो शब्द क से शुरू होते हैं। अब क की मात्रा देखो।',
    'काला एक रंग है। क वाला दूसरा शब्द देखो।',
    'कील खींचकर बोलो। क के बाद बड़ी ई की मात्रा आती है।',
  ],
  'हम कहानी किसमें पढ़ते हैं?': [
    'कील तो दीवार में लगती है। उसमें कहानी कहाँ!',
    'हम इसे खोलते हैं, और एक-एक पन्ना पलटते हैं।',
    'यह तीनों में सबसे लंबा शब्द है।',
  ],
  'फूल शब्द ढूँढो।': [
    'तीनों ल पर रुकते हैं। पहला अक्षर देखो, और उसके नीचे भी।',
    'पुल में पहले प है। हमें फ चाहिए।',
    'फल में फ के नीचे कुछ नहीं है। फूल में बड़ा ऊ झूलता है।',
  ],
  'नदी पार करने के लिए क्या बनाते हैं?': [
    'फूलों पर चलकर नदी पार होगी क्या?',
    'इसके ऊपर से गाड़ी जाती है, और रेल भी।',
    'इसका पहला अक्षर प है, जैसे पतंग का।',
  ],
  'पैर शब्द ढूँढो।': [
    'तीनों प से शुरू होते हैं। अब प की टोपियाँ गिनो।',
    'पार में कोई टोपी नहीं है। वह नहीं है।',
    'पेट में एक टोपी है, और पैर में दो।',
  ],
  'हम किताब किस पर रखते हैं?': [
    'सेब पर किताब रखोगे? लुढ़क जाएगी!',
    'स्कूल में हम इस पर कॉपी रखकर लिखते हैं।',
    'इसका पहला अक्षर म है, और उस पर एक टोपी है।',
  ],
  'मोर शब्द ढूँढो।': [
    'तीनों म से शुरू होते हैं। देखो, म के साथ क्या-क्या है।',
    'मोर बोलो। तुम्हारे होंठ गोल हो गए?',
    'मार में टोपी नहीं है, और मेला के म के साथ डंडी नहीं है।',
  ],
  'काँव-काँव कौन बोलता है?': [
    'सेब तो बोलता ही नहीं!',
    'यह छत पर आता है, और रोटी का टुकड़ा ले उड़ता है।',
    'इसका पहला अक्षर क है, और क पर दो टोपियाँ हैं।',
  ],
  'पके टमाटर का रंग कैसा होता है?': [
    'माला पहनते हैं, और खुश हम होते हैं। रंग कौन-सा है?',
    'सड़क पर इसी रंग की बत्ती देखकर गाड़ियाँ रुकती हैं।',
    'यह ल से शुरू होता है, और ल पर ही रुकता है।',
  ],
  'मीना क्या पहनती है?': [
    'कहानी का नाम याद करो। उसी में लिखा है।',
    'यह फूलों से बनती है, और गले में पहनते हैं।',
    'कहानी में लिखा है: मीना माला पहनती है।',
  ],
  'किस शब्द का मतलब है बहुत छोटा?': [
    'कूदना मतलब उछलना। वह नहीं है।',
    'जो पिल्ला अभी-अभी आया हो, वह कैसा होता है?',
    'इसका पहला अक्षर न है, जैसे नल का।',
  ],
  'दाना क्या बन गया?': [
    'वह मक्के का दाना था। गरम हुआ, और फट से कूदा!',
    'मेले में हम इसे खाते हैं। यह सफ़ेद और हल्का होता है।',
    'कहानी में लिखा है: वह पॉपकॉर्न बन गया!',
  ],
};
