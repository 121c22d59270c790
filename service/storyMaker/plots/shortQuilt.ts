import type { Plot } from '../plot';

/** A winter night, and a quilt that is too short for everybody. */
export const shortQuilt: Plot = {
  themes: ['bedtime', 'family'],
  cover: 'moon',
  soft: true,
  about: 'cold winter blanket quilt bed sleep snow pillow thand sardi kambal rajai razai neend sona bistar सर्दी ठंड रज़ाई कंबल नींद सोन बिस्तर',
  told: {
    en: {
      titles: ['The Quilt That Was Too Short', 'Ten Cold Toes'],
      details: [
        { colour: 'red', bird: 'an owl' },
        { colour: 'blue', bird: 'a night bird' },
      ],
      start: [
        [
          'Brrr! It was a cold, cold night. Into the big bed climbed {all}. Up came the {colour} quilt. Up, up, up. Oh! Who was that at the other end? Toes! Cold toes!',
          'It was the coldest night of the winter, and the fog stood at the window and looked in. Into the big bed climbed {all}, under the {colour} quilt. It had been washed that week. It had gone into the water as a long quilt, and had come out as a short one. At one end there was a nose. At the other end there were toes.',
          'The toes were the first to notice. They told the knees, and the knees told {hero}.',
        ],
        [
          'The moon had a ring. The dog had a sack. And what had {all}? One quilt, {colour} and soft. ‘Mmm,’ said the nose. ‘Brrr,’ said the toes. It was too short!',
          'On winter nights the {colour} quilt came out of the trunk. It smelled of cloves, and of last year. {all} crept under it, and lay still, and waited to be warm. But the quilt was as old as the house, and every winter it was a little shorter. ‘Or we are longer,’ said {hero}, and looked at ten toes in the moonlight.',
          'They were good toes. They had done a lot that day. It seemed wrong to leave them outside.',
        ],
      ],
      refrain: 'Tug, tug, tug. Still too short!',
      tries: {
        any: [
          [
            '{who} put a towel on the toes. But the towel was wet! Brrr!',
            '{who} found a towel for the toes, in the dark. It was a good, thick towel. It was also the one from the evening bath. There was a very small scream, and then a whisper. ‘Sorry, toes.’',
            'The toes did not answer. They were busy.',
          ],
          [
            '{who} pulled it down. Warm toes! But brrr, now the nose was cold.',
            '{who} pulled the quilt down, and the toes said thank you. But now the nose was out, and the ears as well, and the cold blew into them as you blow into a bottle. Hoooo.',
            '‘I could put a sock on the nose,’ said {who}. It was tried. It was a very short experiment.',
          ],
          [
            '{who} pulled it up. Warm nose! But brrr, out came the toes again.',
            '{who} pulled it up again. Out came the toes, one after the other, like people who look out when a band goes by. They saw the fog, and wanted to go back in.',
            '‘Not all of you at once,’ said {who}.',
          ],
          [
            '{who} turned it round. Now there were cold toes, AND a cold nose! Only the tummy was warm.',
            '{who} turned the quilt the other way, longest side across. Now the nose was out, and the toes were out, but there had never been a tummy as warm as this. It slept already. Nobody else did.',
            '‘It is warm in the middle,’ whispered {who}. ‘Just come and feel.’ It’s hard to visit your own tummy.',
          ],
        ],
      },
      worse: [
        'Hoooo, said the wind. Hoo-hoo, said {bird}. Then it was quiet again.',
        'The wind went round the house and tried all the doors. Hoooo. In the lane the watchman knocked his stick on the stones, tok … tok … and went on. {Bird} said something short, and then thought about it for a long time.',
        '‘Everybody who is out there now,’ thought {hero}, ‘would be glad of half a quilt.’ And it felt a little longer, just for a moment.',
      ],
      idea: {
        old: [
          [
            '‘Do not pull,’ whispered {who}. ‘Come closer! A quilt likes it when you are small.’',
            '‘We were nine at home,’ whispered {who}, ‘and we had one quilt, and it was shorter than this. It never got any longer. But nobody was ever cold. We didn’t pull it. We just moved in to the middle, where it was.’',
          ],
        ],
        young: [
          [
            '{who} saw the cat. It had no quilt. It was round, like a laddoo. And it was warm!',
            '{who} looked at the cat, which lay at the end of the bed. The cat had no quilt at all. It had its nose on its tail and its feet in its tummy. ‘It has no ends,’ whispered {who}. ‘That’s why nothing sticks out!’',
          ],
        ],
        any: [
          [
            '{who} curled up a little. Oh! ‘The quilt isn’t too short. I am too long!’',
            '{who} had pulled up both knees, only to hold on to the toes. And there, suddenly, was quilt left over. {who} felt it in the dark, with one foot. ‘It’s big enough,’ whispered {who}. ‘It only wants us to be round.’',
          ],
        ],
      },
      together: 'So everybody moved a little closer. And a little closer.',
      help: [
        ['{who} lent a warm hand.', '{who} had the warmest hands, and lent them out.'],
        ['{who} moved in. Hello, elbow.', '{who} moved in, and there was an elbow, and then there was a place for it.'],
      ],
      works: [
        'Knees up. Chin down. {hero} curled up, small and round. And the quilt? It went all the way round. Warm nose. Warm toes. Mmmm.',
        '{hero} pulled up the knees, and put down the chin, and became as round as a laddoo. The quilt came down over everything, softly, like snow that is warm. There was a nose in there, and there were ten toes, and they met, after all this time.',
        'It was not only warm. It was warm all the way round. {hero} had not known that there was a difference.',
      ],
      later: [
        'Then came the cat. It came in, too. Rrrr … rrrr … rrrr. There was room. There was still room.',
        'In the middle of the night something with cold paws came in from the side, turned round twice, and began to purr. Rrrr … rrrr … There was still room. The quilt was such a good size now that you could have asked in the watchman, and {bird}.',
      ],
      end: [
        [
          'The quilt goes up. The quilt goes down. Up … and down … Sleep well, {hero}.',
          'If you had looked in at the window then, you would have seen only a {colour} hill. It went up a little. It went down a little. Up … and down … Outside stood the fog, and it would have liked to come in, too. Good night.',
        ],
        [
          'Good night, nose. Good night, toes. Are you all in there? Yes … all … in … here …',
          '‘Are the toes there?’ whispered {hero}. They were there. ‘Is the nose there?’ It was there. {hero} wanted to ask about the ears as well. But the question got warm on the way, and lay down, and did not come out any more.',
        ],
      ],
    },
    hi: {
      titles: ['छोटी पड़ गई रज़ाई', 'दस ठंडी उँगलियाँ'],
      details: [
        { colour: 'लाल', bird: 'उल्लू' },
        { colour: 'नीली', bird: 'झींगुर' },
      ],
      start: [
        [
          'उफ़्फ़, कितनी ठंड! {all} ने {colour} रज़ाई ओढ़ी। ऊपर, और ऊपर। अरे! उधर कौन निकला? पैर! ठंडे-ठंडे पैर!',
          'सर्दियों की सबसे ठंडी रात थी। कोहरा खिड़की पर खड़ा अंदर झाँक रहा था। {all} ने {colour} रज़ाई ओढ़ी। वह इसी हफ़्ते धुली थी। पानी में लंबी रज़ाई गई थी, और छोटी होकर निकली थी। एक सिरे पर नाक थी। दूसरे सिरे पर पैर थे, बाहर।',
          'सबसे पहले पैरों को पता चला। उन्होंने घुटनों को बताया, और घुटनों ने {hero} को।',
        ],
        [
          'चाँद ने कोहरा ओढ़ा। कुत्ते ने बोरी ओढ़ी। और {all} ने? {colour} रज़ाई! ‘वाह,’ नाक बोली। ‘हाय,’ पैर बोले। रज़ाई तो छोटी पड़ गई!',
          'सर्दी आते ही संदूक से {colour} रज़ाई निकलती थी। उसमें लौंग की खुशबू थी, और पिछले साल की। {all} ने उसे ओढ़ा और गरम होने का इंतज़ार किया। पर रज़ाई घर जितनी पुरानी थी, और हर साल थोड़ी छोटी हो जाती थी। ‘या हम लंबे हो जाते हैं,’ {hero} ने कहा। चाँदनी में दस उँगलियाँ दिख रही थीं। पैरों की।',
          'अच्छे पैर थे। दिन भर बहुत काम किया था। उन्हें बाहर छोड़ना ठीक नहीं लगा।',
        ],
      ],
      refrain: 'खींचो, खींचो। फिर भी छोटी!',
      tries: {
        any: [
          [
            '{who} ने पैरों पर तौलिया डाला। पर तौलिया गीला था! हाय!',
            '{who} ने अँधेरे में पैरों के लिए एक तौलिया ढूँढा। अच्छा, मोटा तौलिया था। बस, शाम को नहाने के बाद वही काम आया था। एक बहुत छोटी-सी चीख निकली, और फिर किसी ने फुसफुसाकर कहा, ‘माफ़ करना, पैरो।’',
            'पैरों ने जवाब नहीं दिया। वे काँपने में लगे थे।',
          ],
          [
            '{who} ने रज़ाई नीचे खींची। पैर गरम! पर हाय, अब नाक ठंडी।',
            '{who} ने रज़ाई नीचे खींची, और पैरों ने धन्यवाद कहा। पर अब नाक बाहर थी, और कान भी, और ठंड उनमें ऐसे बजी, जैसे कोई बोतल में फूँक रहा हो। हूऽऽ।',
            '‘नाक को मोज़ा पहना दें?’ {who} ने कहा। पहनाकर देखा गया। बस, एक बार।',
          ],
          [
            '{who} ने रज़ाई ऊपर खींची। नाक गरम! पर हाय, पैर फिर बाहर।',
            '{who} ने रज़ाई फिर ऊपर खींची। पैरों की उँगलियाँ एक-एक करके बाहर आईं, जैसे बैंड-बाजा देखने लोग निकलते हैं। उन्होंने कोहरा देखा, और वापस अंदर जाना चाहा।',
            '‘सब एक साथ नहीं,’ {who} ने उनसे कहा।',
          ],
          [
            '{who} ने रज़ाई आड़ी कर दी। अब पैर भी ठंडे, नाक भी ठंडी! बस पेट गरम।',
            '{who} ने रज़ाई को आड़ा कर दिया। अब नाक भी बाहर थी, पैर भी बाहर थे, पर पेट इतना गरम पहले कभी नहीं हुआ था। वह तो सो भी गया। बाकी कोई नहीं सोया।',
            '‘बीच में बहुत गरम है,’ {who} ने फुसफुसाकर कहा। पर अपने ही पेट के घर मेहमान बनकर कैसे जाएँ?',
          ],
        ],
      },
      worse: [
        'हूऽऽ, हवा बोली। दूर से {bird} बोला। फिर सब चुप।',
        'हवा ने घर का चक्कर लगाया और हर दरवाज़ा छूकर देखा। हूऽऽ। गली में चौकीदार की लाठी बजी, ठक… ठक… और दूर चली गई। कहीं {bird} कुछ बोला, और फिर देर तक उसी पर सोचता रहा।',
        '‘जो इस समय बाहर हैं,’ {hero} ने सोचा, ‘उन्हें तो आधी रज़ाई भी बहुत लगेगी।’ और एक पल को रज़ाई थोड़ी लंबी लगी।',
      ],
      idea: {
        old: [
          [
            '‘खींचो मत,’ {who} ने धीरे से कहा। ‘बीच में सिमट आओ! रज़ाई को छोटे लोग पसंद हैं।’',
            '‘हम घर में नौ थे,’ {who} ने धीरे से कहा, ‘और रज़ाई एक थी, इससे भी छोटी। वह कभी लंबी नहीं हुई। पर ठंड भी कभी किसी को नहीं लगी। हम उसे खींचते नहीं थे। बस, बीच में सरक आते थे, जहाँ वह होती थी।’',
          ],
        ],
        young: [
          [
            '{who} ने बिल्ली को देखा। उसके पास रज़ाई नहीं थी। वह लड्डू जैसी गोल थी। और गरम थी!',
            '{who} ने बिल्ली को देखा, जो पलंग के कोने पर सो रही थी। उसके पास तो रज़ाई थी ही नहीं। नाक पूँछ पर, पैर पेट में। ‘इसका कोई सिरा ही नहीं है,’ {who} ने फुसफुसाकर कहा। ‘तभी तो कुछ बाहर नहीं निकलता!’',
          ],
        ],
        any: [
          [
            '{who} ने घुटने मोड़ लिए। अरे! ‘रज़ाई छोटी नहीं है। पैर लंबे हैं!’',
            '{who} ने पैर पकड़ने के लिए घुटने मोड़े थे। और तभी रज़ाई बच गई, इतनी सारी। {who} ने अँधेरे में उसे टटोलकर देखा। ‘यह तो पूरी है,’ {who} ने फुसफुसाकर कहा। ‘बस, यह चाहती है कि हम गोल हो जाएँ।’',
          ],
        ],
      },
      together: 'तो सब थोड़ा पास सरक आए। और थोड़ा पास।',
      help: [
        ['{who} के हाथ गरम थे। लो, पकड़ लो।', 'सबसे गरम हाथ {who} के थे, और वे बारी-बारी से सबको मिले।'],
        ['{who} ने जगह बनाई। नमस्ते, कोहनी।', '{who} के पास एक कोहनी आई, और फिर उसके लिए भी जगह निकल आई।'],
      ],
      works: [
        'घुटने ऊपर। ठुड्डी नीचे। {hero} ने लड्डू बनकर देखा। और रज़ाई? चारों तरफ आ गई। नाक गरम। पैर गरम। आहा।',
        '{hero} ने घुटने ऊपर किए, ठुड्डी नीचे की, और एक गोल लड्डू बन गया। रज़ाई सब पर उतर आई, हौले से, जैसे गरम बर्फ़। अंदर एक नाक थी, और दस उँगलियाँ थीं। इतने दिनों बाद उनकी मुलाकात हुई।',
        'बस गरम नहीं था। चारों तरफ से गरम था। {hero} को पहली बार पता चला कि इसमें फ़र्क होता है।',
      ],
      later: [
        'फिर बिल्ली भी अंदर आ गई। घुर्र… घुर्र… घुर्र। जगह थी। अब भी जगह थी।',
        'आधी रात को बगल से ठंडे पंजों वाली कोई चीज़ अंदर आई, दो बार गोल घूमी, और घुर्र-घुर्र करने लगी। अब भी जगह थी। रज़ाई अब इतनी बड़ी थी कि चौकीदार चाचा को भी बुला लो।',
      ],
      end: [
        [
          'रज़ाई ऊपर जाती है। रज़ाई नीचे आती है। ऊपर… और नीचे… सो जा, {hero}।',
          'उस समय कोई खिड़की से झाँकता, तो उसे बस एक {colour} पहाड़ी दिखती। वह ज़रा-सी ऊपर जाती। ज़रा-सी नीचे आती। ऊपर… और नीचे… बाहर कोहरा खड़ा था। मन तो उसका भी था अंदर आने का। शुभ रात्रि।',
        ],
        [
          'शुभ रात्रि, नाक। शुभ रात्रि, पैरो। सब अंदर हो ना? हाँ… सब… अंदर… हैं…',
          '‘पैर हैं?’ {hero} ने फुसफुसाकर पूछा। थे। ‘नाक है?’ थी। {hero} को कानों के बारे में भी पूछना था। पर वह सवाल रास्ते में ही गरम हो गया, वहीं लेट गया, और फिर बाहर नहीं आया।',
        ],
      ],
    },
  },
};
