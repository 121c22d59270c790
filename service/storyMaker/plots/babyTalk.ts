import type { Plot } from '../plot';

/** The baby next door cries, and nobody has thought of listening. */
export const babyTalk: Plot = {
  themes: ['family', 'kindness'],
  cover: 'family',
  soft: true,
  about:
    'baby babies newborn cry crying jealous listen rona munna munni मुन्न रोना रोता',
  told: {
    en: {
      titles: ['What the Baby Said', 'Waaa, Said the Baby'],
      details: [
        { from: 'next door', time: 'since lunch' },
        { from: 'upstairs', time: 'since the first cup of tea' },
      ],
      start: [
        [
          'Waaa! Waaa! WAAA! Who was that? The baby from {from}! It lay in its basket and cried. <By|Round> the basket stood {all}. ‘What does it want?’ said {hero}.',
          'The baby from {from} had come for one hour, in a basket, with a bag and a long list. It had been crying {time}. <By|Round> the basket stood {all}, and looked in. The baby looked back, took a deep breath, and said, ‘Waaa!’ The windows said it, too.',
          'It was such a small person. {hero} couldn’t understand where it kept all that noise.',
        ],
        [
          'Sssh! It is quiet. So nice and quiet. And then? WAAA! Hello, baby! Up jumped {all}.',
          '‘It will sleep,’ its mother had said. ‘It always sleeps.’ Then she had gone to the dentist, and the door had closed, and the baby had opened one eye. It saw {all}. Its own mother was nowhere. It thought about this for a moment, and then it let the whole street know.',
          '‘I would cry, too,’ thought {hero}. ‘I would only not be so good at it.’',
        ],
      ],
      refrain: 'Oh, baby, baby, what do you want?',
      tries: {
        any: [
          [
            '{who} sang a lullaby. La-la-looo. The dog fell asleep. And the baby? WAAA!',
            '{who} sang a lullaby, the long one with the moon in it. It worked very well. In the second verse the cat fell asleep, and then the neighbour, and in the next house somebody stopped hammering. Only the baby still had a few questions.',
            '‘I have never heard the end of it myself,’ said {who}, and yawned.',
          ],
          [
            '{who} made a funny face. Bleh! The baby made one, too. A red one! WAAA!',
            '{who} pulled the very best face, the one with the fingers and the tongue. The baby was silent. It looked at the tongue. It looked at the fingers. Then it cried in a new way, higher up, as if it had just understood something about the world.',
            '‘It used to work on my cousin,’ said {who}, and put the face away.',
          ],
          [
            '{who} shook a box of buttons. Shaka-shaka! WAAA-WAAA! Now they were a band.',
            '{who} shook a tin of buttons, shaka-shaka-shak. The baby cried in time with it. Then the neighbours’ dog came in, on the high notes. Somebody down in the street threw a coin.',
            'It was two rupees. {who} put it into the baby’s bag. It was only fair.',
          ],
          [
            '{who} hid behind a towel. Where is {who}? Peep-bo! WAAA! No, not peep-bo.',
            '{who} hid behind a towel. ‘Where is {who}? Gone! Where is {who}?’ Under the towel it was dark, and there was a table. Then came a bump, and an ‘ow’, and for a moment two people were crying.',
            'The baby stopped and listened to the other one. It seemed to think that there was talent in it.',
          ],
        ],
        grown: [
          [
            '{who} had a list. Milk? Yes. Nappy? Dry. Blanket? Soft. And the baby? WAAA!',
            '{who} read the list aloud, like a pilot. ‘Milk: warm. Nappy: dry. Blanket: the one with the ducks.’ Everything was right. Only the baby had not read the list.',
          ],
        ],
      },
      worse: [
        'WAAA! said the baby. Woof! said the dog. Kaa! said the crow. Ring! said the telephone. Everybody had something to say!',
        'By now the dog was barking because the baby was crying, and the baby was crying because the dog was barking. The telephone rang. It was the house across the road. ‘We only wanted to ask,’ said a voice, ‘if it’s a train.’',
        '<Everything was talking at once.|Everybody was talking. Everybody knew what a baby needs.> It was so loud that {hero} put both hands over both ears, and just looked.',
      ],
      idea: {
        old: [
          [
            '‘It is telling us something,’ said {who}. ‘My mother always said: Really? And then?’',
            '{who} put down the tea. ‘Everybody talks to it,’ said {who}. ‘Has anybody listened? When my little brother did that, our mother sat down with him and said, “Really? And then?” He told her everything. It took an hour. He is a lawyer now.’',
          ],
        ],
        young: [
          [
            '‘It isn’t crying,’ said {who}. ‘It’s talking! And nobody listens!’',
            '‘When I tell something, and everybody talks, I get loud, too,’ said {who}. <The dog stopped in the middle of a bark.|All the others stopped in the middle of a word.> It was suddenly so quiet that you could hear the clock.',
          ],
        ],
        any: [
          [
            '{who} was tired, and said nothing. And the baby? It said, ‘Ga?’ It wanted to talk!',
            '{who} had no more ideas, and sat down by the basket, and was quiet. The baby stopped, too. ‘Ga?’ it said. It was not a cry. It was a question. ‘Oh,’ said {who}. ‘We never let it finish.’',
          ],
        ],
      },
      together: 'Sssh! Everybody sat down and listened.',
      help: [
        ['‘Hmm!’ said {who}.', '‘Hmm,’ said {who}, at all the right places.'],
        ['{who} nodded. Nod, nod, nod.', '{who} nodded, as you nod to a minister.'],
        ['‘No! Really?’ said {who}.', '‘No!’ said {who}. ‘In the bath?’ Nobody knew how you could have understood that.'],
      ],
      works: [
        '{hero} sat down by the basket. ‘Waa,’ said the baby. ‘Really?’ said {hero}. ‘Wa-ba.’ ‘And then?’ ‘Ba-ba-GA!’ And then the baby laughed!',
        '{hero} put an ear to the basket. ‘Waa!’ said the baby. ‘Really?’ said {hero}. The baby stopped. Nobody had ever asked it that. ‘Wa-ba,’ it said, more slowly. ‘And then?’ ‘Ba. Ba-ba. Ga!’ ‘No!’ said {hero}. And the baby laughed, so suddenly that it surprised itself.',
        'It was a long story. It had a sad beginning, a difficult middle, and, somewhere, a spoon.',
      ],
      later: [
        'Now the baby wanted to hear a story, too. So {hero} told one. ‘Ga-ga. Ba. Boo!’ It was a very good one.',
        'When it had finished, it looked at {hero} and waited. You can’t only take. So {hero} told the baby about the day the kite got lost, and about the new tooth, and one thing that nobody else knows. The baby listened with its whole face. ‘Ga,’ it said at the end, quite softly. It was exactly the right answer.',
        '‘You can’t tell anybody,’ said {hero}. The baby could not, and that was the beauty of it.',
      ],
      end: [
        [
          'Ting-tong! The baby’s mummy was back. ‘Was it good?’ ‘Ga!’ said the baby. ‘Ga!’ said {hero}. And what does that mean? That is a secret!',
          'When its mother came back from the dentist, it was so quiet that she took off her shoes. ‘Did it sleep?’ ‘No,’ said {hero}, ‘we talked.’ She laughed. She thought that it was a joke. Behind her back {hero} and the baby looked at each other. ‘Ga,’ said the baby. And {hero} said that, yes, it certainly was.',
        ],
        [
          'Now the baby comes every week. ‘Ga!’ it calls at the door. And {hero} says, ‘Really? And then?’',
          'Now it comes every Thursday, and has a lot to tell. {hero} has noticed something. It works on other people as well. It works on grumpy bus drivers, and on aunts, and on friends who have slammed a door. You sit down. You say, ‘Really? And then?’ And then you don’t say anything.',
        ],
      ],
    },
    hi: {
      titles: ['मुन्ने ने क्या कहा?', 'उआँ, उआँ, और फिर?'],
      details: [
        { from: 'पड़ोस वाला', time: 'दोपहर से' },
        { from: 'ऊपर वाला', time: 'सुबह की चाय से' },
      ],
      start: [
        [
          'उआँ! उआँ! उआँऽऽ! यह कौन? {from} मुन्ना! टोकरी में लेटा है और रो रहा है। {all} ने टोकरी में झाँका। ‘इसे क्या चाहिए?’ {hero} ने पूछा।',
          '{from} मुन्ना एक घंटे के लिए आया था, एक टोकरी में, एक थैले और एक लंबी पर्ची के साथ। वह {time} रो रहा था। {all} ने टोकरी में झाँका। मुन्ने ने भी देखा, लंबी साँस ली, और बोला, ‘उआँऽऽ!’ खिड़कियाँ भी बोल पड़ीं।',
          'इतना-सा तो था। {hero} की समझ में नहीं आया कि वह इतनी सारी आवाज़ रखता कहाँ है।',
        ],
        [
          'श्श! घर में कितनी शांति! कितना आराम! और फिर? उआँऽऽ! नमस्ते, मुन्ने! {all} ने छलाँग लगाई।',
          '‘यह तो सोता ही रहता है,’ उसकी मम्मी ने कहा था। फिर वे दाँत वाले डॉक्टर के पास चली गईं, दरवाज़ा बंद हुआ, और मुन्ने ने एक आँख खोली। उसे {all} के चेहरे दिखे। अपनी मम्मी नहीं दिखीं। उसने एक पल इस पर सोचा, और फिर पूरी गली को बता दिया।',
          '‘रोना तो मुझे भी आता,’ {hero} ने सोचा। ‘बस, इतना अच्छा नहीं आता।’',
        ],
      ],
      refrain: 'मुन्ने, मुन्ने, तुझे क्या चाहिए?',
      tries: {
        any: [
          [
            '{who} ने लोरी गाई। ला-ला-लाऽऽ। कुत्ता सो गया। और मुन्ना? उआँऽऽ!',
            '{who} ने लोरी गाई, चंदा मामा वाली, लंबी वाली। असर बहुत अच्छा हुआ। दूसरी लाइन पर बिल्ली सो गई, फिर पड़ोसी, और सामने वाले घर में किसी का हथौड़ा रुक गया। बस, मुन्ने के पास अभी कुछ सवाल थे।',
            '‘इसका आखिर तो मैंने भी कभी नहीं सुना,’ {who} ने कहा, और एक उबासी आ गई।',
          ],
          [
            '{who} ने मज़ेदार मुँह बनाया। ब्लेऽ! मुन्ने ने भी बनाया। लाल वाला! उआँऽऽ!',
            '{who} ने अपना सबसे बढ़िया मुँह बनाया, जीभ और उँगलियों वाला। मुन्ना चुप हो गया। उसने जीभ देखी। उँगलियाँ देखीं। फिर वह एक नए सुर में रोया, जैसे दुनिया की कोई बड़ी बात अभी-अभी समझ में आई हो।',
            '‘मेरे भाई पर तो यह हमेशा चलता था,’ {who} ने कहा, और मुँह वापस ठीक कर लिया।',
          ],
          [
            '{who} ने बटन का डिब्बा हिलाया। छन-छन! उआँ-उआँ! अब तो पूरा बैंड बन गया।',
            '{who} ने बटनों का डिब्बा बजाया, छन-छना-छन। मुन्ना ठीक ताल में रोया। ऊँचे सुर पर पड़ोस का कुत्ता भी आ गया। नीचे गली से किसी ने एक सिक्का उछाल दिया।',
            'दो रुपये थे। {who} ने सिक्का मुन्ने के थैले में रख दिया। हक तो उसी का था।',
          ],
          [
            '{who} ने तौलिये के पीछे छिपकर कहा, ‘ता!’ उआँऽऽ! अच्छा, ‘ता’ नहीं।',
            '{who} ने चेहरे पर तौलिया डाला। ‘कहाँ गए? कहाँ गए?’ तौलिये के अंदर अँधेरा था, और बाहर एक मेज़ थी। धम! ‘आह!’ और थोड़ी देर दो लोग एक साथ रोए।',
            'मुन्ना रुका और दूसरे वाले का रोना सुना। उसके चेहरे से लगा कि आवाज़ में दम है।',
          ],
        ],
        grown: [
          [
            '{who} ने पर्ची पढ़ी। दूध? पिया। नैपी? सूखी। कंबल? नरम। और मुन्ना? उआँऽऽ!',
            '{who} ने पर्ची ज़ोर से पढ़ी, जैसे हवाई जहाज़ उड़ने वाला हो। ‘दूध, गुनगुना। नैपी, सूखी। कंबल, बत्तख वाला।’ सब कुछ ठीक था। बस, मुन्ने ने पर्ची नहीं पढ़ी थी।',
          ],
        ],
      },
      worse: [
        'मुन्ना बोला, उआँ! कुत्ता बोला, भौं! कौआ बोला, काँव! फ़ोन बोला, ट्रिन-ट्रिन! सबको कुछ न कुछ कहना था!',
        'अब कुत्ता इसलिए भौंक रहा था कि मुन्ना रो रहा था, और मुन्ना इसलिए रो रहा था कि कुत्ता भौंक रहा था। फ़ोन बजा। सामने वाले घर से था। ‘बस पूछना था,’ कोई बोला, ‘आपके यहाँ से रेल निकलती है क्या?’',
        '<सब कुछ एक साथ बोल रहा था।|सब बोल रहे थे। सबको पता था कि बच्चे को क्या चाहिए।> इतना शोर था कि {hero} ने दोनों कान बंद कर लिए, और बस देखा।',
      ],
      idea: {
        old: [
          [
            '‘यह कुछ बता रहा है,’ {who} ने कहा। ‘मेरी माँ ऐसे में पूछती थीं: अच्छा? फिर?’',
            '{who} ने चाय नीचे रखी। ‘सब इससे बोल रहे हैं। इसकी किसी ने सुनी? मेरा छोटा भाई भी ऐसे ही करता था। माँ उसके पास बैठ जातीं और पूछतीं, अच्छा? फिर क्या हुआ? वह एक घंटे तक बताता रहता था। आज वह वकील है।’',
          ],
        ],
        young: [
          [
            '‘यह रो नहीं रहा,’ {who} ने कहा। ‘यह तो बोल रहा है! और कोई सुनता ही नहीं!’',
            '‘जब मेरी बात कोई नहीं सुनता, तो मेरी आवाज़ भी बड़ी हो जाती है,’ {who} ने कहा। <कुत्ता आधी भौं पर रुक गया।|बाकी सब आधे शब्द पर रुक गए।> अचानक इतनी चुप्पी हो गई कि घड़ी सुनाई देने लगी।',
          ],
        ],
        any: [
          [
            '{who} को थकान हो गई, तो चुप्पी हो गई। और मुन्ना? वह बोला, ‘गा?’ उसे तो बात करनी थी!',
            '{who} के पास अब कोई तरकीब नहीं बची थी। बस टोकरी के पास बैठना था, चुपचाप। मुन्ना भी चुप हो गया। ‘गा?’ वह बोला। यह रोना नहीं था। यह सवाल था। ‘अरे,’ {who} ने कहा, ‘हमने इसकी बात पूरी ही नहीं होने दी।’',
          ],
        ],
      },
      together: 'श्श! सब बैठ गए और सुनने लगे।',
      help: [
        ['‘हम्म!’ {who} ने कहा।', '‘हम्म,’ {who} ने कहा, ठीक वहीं, जहाँ कहना चाहिए।'],
        ['{who} ने सिर हिलाया। हाँ, हाँ, हाँ।', '{who} ने ऐसे सिर हिलाया, जैसे कोई मंत्री जी बोल रहे हों।'],
        ['‘अरे! सच में?’ {who} ने कहा।', '‘अरे! नहाते समय?’ {who} ने कहा। यह किस शब्द से समझ में आया, कोई नहीं जानता।'],
      ],
      works: [
        '{hero} ने टोकरी पर कान लगाया। ‘उआँ,’ मुन्ना बोला। ‘अच्छा?’ {hero} ने कहा। ‘उआ-बा।’ ‘फिर?’ ‘बा-बा-गा!’ और मुन्ना हँस पड़ा!',
        '{hero} ने टोकरी पर कान लगाया। ‘उआँ!’ मुन्ना बोला। ‘अच्छा?’ {hero} ने कहा। मुन्ना रुक गया। यह तो उससे कभी किसी ने पूछा ही नहीं था। ‘उआ-बा,’ वह बोला, ज़रा धीरे। ‘फिर?’ ‘बा। बा-बा। गा!’ ‘नहीं!’ {hero} ने कहा। और मुन्ना हँस पड़ा, इतना अचानक कि खुद ही चौंक गया।',
        'कहानी लंबी थी। शुरू में दुख था, बीच में मुश्किल थी, और कहीं एक चम्मच भी था।',
      ],
      later: [
        'अब मुन्ने को भी कहानी सुननी थी। {hero} ने सुनाई। ‘गा-गा। बा। बू!’ बहुत अच्छी कहानी थी।',
        'अपनी बात पूरी करके मुन्ने ने {hero} को देखा, और इंतज़ार किया। बात तो दोनों तरफ से होती है। तो {hero} ने उसे खोई हुई पतंग की बात बताई, नए दाँत की बात बताई, और एक ऐसी बात भी, जो और कोई नहीं जानता। मुन्ने ने पूरे चेहरे से सुना। ‘गा,’ वह आखिर में बोला, बहुत धीरे से। इससे अच्छा जवाब हो ही नहीं सकता था।',
        '‘किसी को बताना मत,’ {hero} ने कहा। मुन्ना बता ही नहीं सकता था। यही तो अच्छी बात थी।',
      ],
      end: [
        [
          'टिंग-टॉन्ग! मुन्ने की मम्मी आ गईं। ‘सब ठीक रहा?’ ‘गा!’ मुन्ना बोला। ‘गा!’ {hero} ने भी कहा। इसका मतलब क्या है? वह तो राज़ है!',
          'मुन्ने की मम्मी लौटीं, तो घर में इतनी शांति थी कि उन्होंने चप्पलें उतार दीं। ‘सो गया क्या?’ ‘नहीं,’ {hero} ने कहा, ‘हम बातें कर रहे थे।’ वे हँस पड़ीं। उन्हें लगा, मज़ाक है। उनकी पीठ पीछे मुन्ने और {hero} की नज़रें मिलीं। ‘गा,’ मुन्ना बोला। और {hero} ने कहा, हाँ, बात तो बिलकुल सही है।',
        ],
        [
          'अब मुन्ना हर हफ़्ते आता है। ‘गा!’ वह दरवाज़े से ही पुकारता है। और {hero} का जवाब? ‘अच्छा? फिर?’',
          'अब वह हर गुरुवार को आता है, और उसके पास बहुत कुछ होता है बताने को। {hero} ने एक बात देखी है। यह तरकीब औरों पर भी चलती है। चिढ़े हुए बस वाले पर, मौसियों पर, और उस दोस्त पर भी, जो दरवाज़ा पटककर चला गया हो। पास बैठ जाओ। कहो, ‘अच्छा? फिर?’ और उसके बाद कुछ मत कहो।',
        ],
      ],
    },
  },
};
