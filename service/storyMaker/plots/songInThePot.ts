import type { Plot } from '../plot';

/** The family's own dish never comes right, because something is missing that can't be bought. */
export const songInThePot: Plot = {
  themes: ['family', 'friendship'],
  cover: 'family',
  about:
    'cook cooking kitchen food recipe birthday festival diwali eid holi christmas pongal onam cake kheer halwa party rasoi pakana janamdin janmdin tyohar रसोई पका खीर हलवा जन्मदिन त्योहार त्यौहार दिवाली होली ईद केक',
  told: {
    en: {
      titles: ['The Song in the Pot', 'What Was Missing from the {Dish}'],
      details: [
        { dish: 'kheer', things: 'milk, rice and sugar' },
        { dish: 'carrot halwa', Dish: 'Carrot Halwa', things: 'carrots, milk and sugar' },
      ],
      start: [
        [
          'Tomorrow was the big day! There must be {dish}. <By|Round> the pot stood {all}. In went {things}. Stir, stir, stir! {hero} tasted it. Hmm. Something was missing!',
          'On every big day in this house there is {dish}. It is not a rule, it is more like the roof. So the evening before, <by|round> the big black pot stood {all}. In went {things}. {hero} took the first spoon. It was good. It was quite good. But it was not the {dish} of this house. Something was missing.',
          'It is hard to say what a missing thing tastes like. {hero} shut both eyes. It tasted like a photograph of {dish}.',
        ],
        [
          'Plop, said the pot. Plop, plop. What was in it? {Dish}! ‘Let me taste!’ called {all}. But oh. It did not taste like always.',
          'The recipe was written on the back of a wedding card, and half of it was under an oil stain. ‘Take {things},’ it said, ‘and then do not forget the’. There it stopped. The guests were coming tomorrow. In the kitchen stood {all}, and looked at the stain. ‘The what?’ said {hero}.',
          'They held the card up to the light. They held it over steam, as spies do. The stain kept its secret.',
        ],
      ],
      refrain: 'Is it good now? Hmm. No. Something is missing!',
      tries: {
        any: [
          [
            '{who} took a bigger pot. And then a BIGGER pot! Now there was a lot of it. And it was all wrong.',
            '{who} said that it was the pot. The old pot was black, and had a dent. So out came the new one, from the wedding, as shiny as a mirror. The {dish} saw itself in it, and was so pleased with its looks that it forgot to taste of anything.',
            '‘Back into the old one,’ said {who}. It had a dent, but it had experience.',
          ],
          [
            '{who} put in more sugar. And more! And MORE! Now even the spoon had a toothache.',
            '{who} said that it was the sugar. In went two more spoons, and one for luck. Now it was so sweet that an ant, who was only walking past, had to sit down.',
            '‘It isn’t the sugar,’ said {who}, and drank three glasses of water.',
          ],
          [
            '{who} put in cardamom. And nuts. And one raisin. It was nice! But it was not it.',
            '{who} opened all the little tins. Cardamom. Saffron. Something brown, which nobody knew. It smelled like a palace. ‘Very fine,’ said {hero}, and put down the spoon. ‘But we don’t live in a palace.’',
            'Afterwards somebody read the label of the brown thing. It was tea.',
          ],
          [
            '{who} telephoned an aunt. ‘How much milk?’ ‘Enough!’ said the aunt. ‘How long?’ ‘Till it is ready!’',
            '{who} telephoned the oldest aunt of the family, in Gorakhpur. ‘How much milk?’ ‘Enough,’ said the aunt. ‘And how long?’ ‘Until it’s done.’ ‘And what is missing?’ ‘Ah,’ said the aunt, ‘everybody knows that,’ and then the line was cut.',
            '{who} had written it all down. The page said: Enough. Done. Ah.',
          ],
        ],
        young: [
          [
            '{who} tasted it. And tasted it. And tasted it. Oh! Now the spoon could see the bottom!',
            '{who} said that it had to be tasted carefully, and tasted it carefully, eleven times. Then you could see the bottom of the pot, and it all had to begin again.',
          ],
        ],
      },
      worse: [
        'Psssh! It boiled over! On the stove, on the floor, on the cat. The cat was pleased.',
        'And while they were all thinking, it boiled over. It ran down the stove like a small white river, and the cat, who had been waiting for this all year, knew what to do.',
        'It was late. In the other houses the lights went out. ‘We could buy one,’ said {hero}, very quietly, and even the pot looked hurt.',
      ],
      idea: {
        old: [
          [
            '{who} listened. ‘It is too quiet in here! My mother always sang to the pot!’',
            '{who} stood by the stove with closed eyes. ‘My mother had no clock,’ said {who}. ‘She had a song. When it was finished, she had stirred long enough, and when she got it wrong, she had to begin again. I can taste it. It’s too quiet in here!’',
          ],
        ],
        young: [
          [
            '‘Why is nobody singing?’ asked {who}. ‘When there is {dish}, there is always singing!’',
            '‘It’s so quiet,’ said {who}. ‘When there’s {dish}, somebody always sings. I hear it through the door, and then I know.’ And now you could hear it, too: nothing at all. That was what was missing.',
          ],
        ],
        any: [
          [
            '{who} hummed a little. Hm-hm-hm. And the pot? Plop! It liked that!',
            '{who} was so tired that a song came out, the old one, without any words. The spoon began to go round with it, slowly, and not in a hurry any more. {who} stopped. ‘That is how long it takes,’ said {who}. ‘One whole song. We have been stirring without it!’',
          ],
        ],
      },
      together: 'So they sang, all of them, and the spoon went round from hand to hand.',
      help: [
        ['{who} sang low. Bom, bom, bom!', '{who} sang the low part, and the lids on the shelf joined in.'],
        ['{who} only knew ‘la’. La, la, la!', '{who} did not know the words, and sang ‘la’, with great feeling.'],
        ['{who} stirred the other way. Oops!', '{who} stirred the other way round, to be fair to both sides.'],
      ],
      works: [
        '{hero} sang, and stirred. Round and round and round. Then the song was over. {hero} tasted it. Oh! OH! That was it!',
        '{hero} took the spoon and sang it from the beginning, with all the verses, also the silly one about the parrot. At the last word the {dish} sighed, and was thick and shining. {hero} tasted it, and said nothing for a while. Then {hero} gave the spoon to the next one. That is how you could tell.',
        'It tasted of every big day that had ever been in this house, and a little of parrot.',
      ],
      later: [
        'Knock, knock! Who was there? The neighbours! ‘We heard the song,’ they said. And they had brought spoons.',
        'There was a knock at the door. Outside stood the neighbours, in their night things. ‘We heard the song,’ they said, ‘so we knew.’ Each of them held a bowl behind the back, so that nobody could see it, and everybody saw it.',
        'That was the end of half the pot. ‘Then we will have to sing again,’ said {hero}, and did not look sorry.',
      ],
      end: [
        [
          'What is in our {dish}? {Things}. And one song. Do not forget the song!',
          'Next day the guests asked for the recipe, as guests do. {hero} wrote it on the back of a card: ‘Take {things}, and do not forget the song.’ Then somebody put a bowl down on it. Now there’s a stain. But it’s all right. We know it.',
        ],
        [
          'Now the pot is empty. Lick, lick! But if you put your ear very near … hm-hm-hm. It is still singing.',
          'The pot hangs on its nail again, scrubbed and black. When {hero} walks past and knocks on it, it answers with one note, low and round. It is the first note of the song. The rest you have to bring yourself.',
        ],
      ],
    },
    hi: {
      titles: ['पतीले वाला गाना', '{dish} में क्या कम है?'],
      details: [
        { dish: 'खीर', things: 'दूध, चावल और चीनी' },
        { dish: 'सेवई', things: 'दूध, सेवइयाँ और चीनी' },
      ],
      start: [
        [
          'कल बड़ा दिन है! {dish} तो बनेगी ही। {all} ने पतीला चढ़ाया। {things} डाली। घुमाओ, घुमाओ, घुमाओ! {hero} ने चखा। हम्म। कुछ कम है!',
          'इस घर में हर बड़े दिन पर {dish} बनती है। यह कोई नियम नहीं है। यह तो छत जैसी बात है, होनी ही है। इसलिए एक रात पहले {all} ने बड़ा काला पतीला चढ़ाया और उसमें {things} डाली। पहला चम्मच {hero} ने चखा। अच्छी थी। काफ़ी अच्छी थी। पर यह इस घर वाली {dish} नहीं थी। कुछ कम था।',
          'जो चीज़ है ही नहीं, उसका स्वाद कैसे बताएँ? {hero} ने आँखें बंद करके सोचा। लगा, जैसे {dish} की फ़ोटो खा ली हो।',
        ],
        [
          'पतीला बोला, बुद-बुद। अंदर क्या है? {dish}! ‘ज़रा चखाओ तो!’ {all} ने कहा। पर अरे, रोज़ वाला स्वाद कहाँ गया?',
          'पकाने का तरीका एक पुराने शादी के कार्ड के पीछे लिखा था, और आधा हिस्सा तेल के दाग में डूबा था। ‘{things} लो,’ उस पर लिखा था, ‘और यह कभी मत भूलना:’ बस, आगे दाग। मेहमान कल आने वाले थे। {all} ने दाग को घूरकर देखा। ‘क्या मत भूलना?’ {hero} ने कहा।',
          'कार्ड को रोशनी में देखा गया। भाप में भी देखा गया, जैसे जासूस देखते हैं। दाग ने कुछ नहीं बताया।',
        ],
      ],
      refrain: 'अब ठीक है? हम्म। नहीं। कुछ कम है!',
      tries: {
        any: [
          [
            '{who} ने बड़ा पतीला लिया। फिर और बड़ा! अब {dish} बहुत सारी थी। पर बात वही थी।',
            '‘गड़बड़ पतीले में है,’ {who} ने कहा। पुराना पतीला काला था, और एक तरफ से पिचका हुआ। तो शादी वाला नया पतीला निकला, शीशे जैसा चमकता। {dish} ने उसमें अपना चेहरा देखा, और इतनी खुश हुई कि स्वाद देना ही भूल गई।',
            '‘वापस पुराने वाले में,’ {who} ने कहा। वह पिचका हुआ था, पर उसे सब आता था।',
          ],
          [
            '{who} ने चीनी डाली। और चीनी! और चीनी! अब तो चम्मच के भी दाँत दुखने लगे।',
            '‘चीनी कम है,’ {who} ने कहा और दो चम्मच और डाल दीं, और एक शगुन की। अब वह इतनी मीठी थी कि पास से गुज़रती एक चींटी को बैठ जाना पड़ा।',
            '‘चीनी की बात नहीं है,’ {who} ने कहा, तीन गिलास पानी के बाद।',
          ],
          [
            '{who} ने इलायची डाली। बादाम डाले। एक किशमिश भी। अच्छी लगी! पर वह बात नहीं आई।',
            '{who} ने सारी छोटी डिब्बियाँ खोल डालीं। इलायची। केसर। और एक भूरी-सी चीज़, जिसे कोई नहीं पहचानता था। महल जैसी खुशबू आई। ‘बहुत बढ़िया,’ {hero} ने चखकर कहा। ‘पर हमारा घर महल थोड़ी है।’',
            'बाद में किसी ने उस भूरी चीज़ की पर्ची पढ़ी। वह चाय पत्ती थी।',
          ],
          [
            '{who} ने बड़ी बुआजी को फ़ोन किया। ‘दूध कितना?’ ‘जितना चाहिए!’ ‘कितनी देर?’ ‘जब तक बन न जाए!’',
            '{who} ने गोरखपुर वाली सबसे बड़ी बुआजी को फ़ोन लगाया। ‘दूध कितना डालें?’ ‘अंदाज़ से,’ बुआजी बोलीं। ‘और पकाएँ कितनी देर?’ ‘जब तक पक न जाए।’ ‘और इसमें कम क्या है?’ ‘अरे, वह तो सब जानते हैं!’ बुआजी हँसीं, और फ़ोन कट गया।',
            '{who} ने सब लिख लिया था। कागज़ पर था: अंदाज़ से। पक न जाए। अरे।',
          ],
        ],
        young: [
          [
            '{who} ने चखा। फिर चखा। फिर चखा। अरे, पतीले का तला दिखने लगा!',
            '‘ठीक से चखना पड़ेगा,’ {who} ने कहा, और ठीक से चखा, ग्यारह बार। फिर पतीले का तला दिखने लगा, और सब कुछ दोबारा चढ़ाना पड़ा।',
          ],
        ],
      },
      worse: [
        'शूँऽऽ! सब उबल गया! चूल्हे पर, फ़र्श पर, बिल्ली पर। बिल्ली बहुत खुश हुई।',
        'सोचते-सोचते सब उबल गया। चूल्हे से एक छोटी, सफ़ेद नदी बह निकली। बिल्ली साल भर से इसी का इंतज़ार कर रही थी। उसे कुछ बताना नहीं पड़ा।',
        'रात बहुत हो गई थी। बाकी घरों की बत्तियाँ बुझ रही थीं। ‘बाज़ार से ले आएँ?’ {hero} ने बहुत धीरे से पूछा। पतीले तक को बुरा लगा।',
      ],
      idea: {
        old: [
          [
            '{who} ने कान लगाया। ‘यहाँ कितनी चुप्पी है! मेरी माँ तो पतीले को गाना सुनाती थीं!’',
            '{who} ने चूल्हे के पास आँखें बंद कर लीं। ‘मेरी माँ के पास घड़ी नहीं थी। उनके पास एक गाना था। गाना खत्म, तो {dish} तैयार। बीच में भूल जातीं, तो फिर शुरू से।’ फिर {who} की आँखें खुलीं। ‘कम कुछ नहीं है। यहाँ बस चुप्पी ज़्यादा है!’',
          ],
        ],
        young: [
          [
            '‘आज कोई गा क्यों नहीं रहा?’ {who} ने पूछा। ‘{dish} बनती है, तो गाना भी होता है!’',
            '‘आज कितनी चुप्पी है,’ {who} ने कहा। ‘जब {dish} बनती है, तो कोई न कोई गाता है। दरवाज़े के बाहर से ही पता चल जाता है।’ और अब वह चुप्पी सुनाई भी देने लगी। बस, वही तो कम था। गाना!',
          ],
        ],
        any: [
          [
            '{who} ने हौले से गुनगुनाया। हूँ-हूँ-हूँ। और पतीला? बुद-बुद! उसे अच्छा लगा!',
            '{who} को इतनी थकान थी कि मुँह से एक पुराना गाना निकल आया, बिना शब्दों का। चम्मच भी उसी के साथ घूमने लगी, आराम से। तभी {who} का हाथ रुका। ‘इसमें इतनी ही देर लगती है। एक पूरा गाना! और हम बिना गाने के ही घुमा रहे थे!’',
          ],
        ],
      },
      together: 'फिर तो सबने गाया, और चम्मच एक हाथ से दूसरे हाथ में घूमती रही।',
      help: [
        ['{who} ने मोटी आवाज़ में गाया। भों-भों!', '{who} ने मोटी आवाज़ वाला हिस्सा गाया, और ताक पर रखे ढक्कन भी साथ देने लगे।'],
        ['{who} को बस ‘ला’ आता था। ला-ला-ला!', '{who} को बोल नहीं आते थे, तो सिर्फ ‘ला’ गाया, पर पूरे दिल से।'],
        ['{who} ने उलटा घुमाया। अरे रे!', '{who} ने चम्मच उलटी तरफ घुमाई, ताकि दोनों तरफ बराबर रहे।'],
      ],
      works: [
        '{hero} ने गाया, और घुमाया। गोल-गोल-गोल। फिर गाना खत्म हुआ। {hero} ने चखा। अहा! अहा हा! यही तो था!',
        '{hero} ने चम्मच पकड़ी और गाना शुरू से गाया, पूरा, तोते वाला मज़ेदार हिस्सा भी। आखिरी शब्द पर पतीले ने लंबी साँस ली। {dish} गाढ़ी और चमकीली हो चुकी थी। {hero} ने चखा, और कुछ देर कुछ नहीं कहा। फिर चम्मच चुपचाप आगे बढ़ा दी। बस, सब समझ गए।',
        'उसमें इस घर के सारे बड़े दिनों का स्वाद था, और ज़रा-सा तोते का।',
      ],
      later: [
        'खट-खट! कौन? पड़ोसी! ‘हमने गाना सुना,’ वे बोले। और उनके हाथ में चम्मचें थीं।',
        'दरवाज़े पर खट-खट हुई। बाहर पड़ोसी खड़े थे, सोने वाले कपड़ों में। ‘गाना सुना, तो समझ गए,’ वे बोले। हर किसी ने पीठ के पीछे एक कटोरी छिपा रखी थी, और हर कटोरी साफ़ दिख रही थी।',
        'आधा पतीला वहीं खत्म। ‘तो फिर से गाना पड़ेगा,’ {hero} ने कहा, और चेहरे पर ज़रा भी दुख नहीं था।',
      ],
      end: [
        [
          'हमारी {dish} में क्या-क्या है? {things}। और एक गाना। गाना मत भूलना!',
          'अगले दिन मेहमानों ने तरीका पूछा। मेहमान हमेशा पूछते हैं। {hero} ने एक कार्ड के पीछे लिख दिया, ‘{things} लो, और गाना कभी मत भूलना।’ फिर किसी ने उस पर कटोरी रख दी। अब वहाँ भी दाग है। कोई बात नहीं। हमें याद है।',
        ],
        [
          'पतीला खाली। चट-चट! पर उस पर कान लगाओ, एकदम पास… हूँ-हूँ-हूँ। वह अब भी गा रहा है।',
          'पतीला फिर अपनी कील पर टँगा है, मँजा हुआ। {hero} का हाथ आते-जाते उसे थपथपा देता है, और वह एक सुर में जवाब देता है, गोल और गहरा। वह गाने का पहला सुर है। बाकी गाना खुद लाना पड़ता है।',
        ],
      ],
    },
  },
};
