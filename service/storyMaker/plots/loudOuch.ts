import type { Plot } from '../plot';

/** A very small injection, and a very big "ouch". */
export const loudOuch: Plot = {
  themes: ['courage', 'kindness'],
  cover: 'window',
  soft: true,
  about:
    'doctor dentist injection hospital medicine ill sick fever hurt haircut vaccination clinic needle tooth cough sui dawai dawa bukhar bimaar chot daant डॉक्टर अस्पताल सुई दवा बुखार बीमार चोट टीका दाँत',
  told: {
    en: {
      titles: ['A Very Good Ouch', 'The Smallest Injection in the World'],
      details: [
        { doctor: 'Doctor Joshi', fish: 'a goldfish' },
        { doctor: 'Doctor Fernandes', fish: 'a very old parrot' },
      ],
      start: [
        [
          'Tick, tock. On the bench at the doctor’s sat {all}. {hero} had to get an injection. A tiny one! But {hero}’s tummy said: ‘Let’s go home.’',
          'In the waiting room there was a bench, a clock and {fish}. On the bench sat {all}. {hero} had to get an injection, quite a small one, in the left arm. ‘It will be over in a second,’ said the clock. It said that every second, and nothing was ever over.',
          '{hero} looked at the left arm. It was such a good arm. It had never done anything to anybody.',
        ],
        [
          '‘Next, please!’ called {doctor}. Who was next? {hero}! ‘Not today,’ said {hero}. ‘Tomorrow?’ And close to the door sat {all}.',
          '‘Who is next?’ asked {doctor}, and smiled. The whole waiting room looked at the floor. There sat a man with a cough, a lady with a thumb, and {all}. It was {hero}’s turn, for a very small injection. ‘I think,’ said {hero} politely, ‘that the lady’s thumb is more urgent.’',
          'The thumb said that it had all the time in the world. You can’t rely on thumbs.',
        ],
      ],
      refrain: '‘Next, please!’ called {doctor}. Oh no. Not yet!',
      tries: {
        any: [
          [
            '{who} looked at the clock. ‘Stop!’ The clock stopped. But {doctor} had another clock.',
            '{who} noticed that everything here went by the clock. So the clock had to go slower. {who} looked at it very sternly. Then two more people began to look at it, too. After a while the clock grew nervous, and struck thirteen.',
            '‘So late already?’ said {doctor}, and after that it all went twice as fast.',
          ],
          [
            '{who} sat behind the big plant. ‘Nobody is here!’ said the plant. And then it sneezed.',
            '{who} got behind the big potted plant, and was a plant, too. It went very well. {doctor} even watered it. But plants do not say ‘brrr’.',
            '‘It is a rare kind,’ said the man with the cough, who was on their side.',
          ],
          [
            '{who} had a plan. Put on three jumpers! Now where was the arm? Nobody could find it!',
            '{who} had thought of something. In three jumpers, a scarf and somebody’s raincoat, no needle could ever find the arm. And that was true. {hero} could not find it, either. Four people had to look for it, and then it was the wrong one.',
            'By then everybody was so hot that the nurse took their temperature, to be safe.',
          ],
          [
            '{who} told {doctor} a story. A long, long, LONG story. But in the end it was over.',
            '{who} told {doctor} a story, so that there would be no time left for injections. It was about a king, and his seven sons, and their seven horses, and what each of the horses liked to eat. {doctor} listened to it all. ‘And the seventh horse?’ said {doctor}. ‘Carrots,’ said {who}. Then there were no more horses.',
            'It would have needed an eighth son. You always notice such things too late.',
          ],
        ],
        grown: [
          [
            '‘It does not hurt at all,’ said {who}. But why did {who} look at the wall?',
            '‘It does not hurt at all,’ said {who}, with both eyes shut. ‘You don’t feel a thing.’ {hero} has noticed that people who say that always have their sleeves rolled down.',
          ],
        ],
      },
      worse: [
        'Tick, tock. Out came a big boy. He had a plaster, and a very red nose. Oh!',
        'The door opened. Out came a big man with a big moustache, and a very small plaster. He had been crying. He said that it was the light in there.',
        '{hero} thought about running. It was eleven steps to the door, and outside it was sunny. But the left arm would come along, and it would still need its injection. Arms are like that.',
      ],
      idea: {
        old: [
          [
            '‘I always shout “ouch”,’ said {who}. ‘Very loudly! That helps!’',
            '‘Who says that brave people are quiet?’ said {who}. ‘My brother was a wrestler. When he got his injection, he said “ouch” so loudly that the pigeons left the roof. And then he said thank you, and went and won. You needn’t keep it in. Where would you put it?’',
          ],
        ],
        young: [
          [
            '‘When I bump my knee, I shout,’ said {who}. ‘Then it gets small. Shout “ouch”!’',
            '‘When I bump my knee,’ said {who}, ‘I shout, and then the hurt comes out of my mouth, and there’s less of it in the knee.’ The man with the cough nodded slowly. It was the best thing that anybody had said in this room for years.',
          ],
        ],
        any: [
          [
            '‘Who says that you must be quiet?’ said {who}. ‘Let’s say “ouch”! A big one!’',
            '{who} read the notices on the wall. No smoking. No mangoes. Please do not feed the scales. ‘It doesn’t say anywhere that you mustn’t say “ouch”,’ said {who}. Then the whole waiting room was quiet, because this was new.',
          ],
        ],
      },
      together: 'A good ouch needs practice. Everybody helped, at first quite softly.',
      help: [
        ['‘Ouch,’ said {who}. Like a mouse.', '{who} said a small, round ‘ouch’, like a mouse with good manners.'],
        ['‘Ow-ow-ow,’ sang {who}.', '{who} sang it, on three notes, and it was nearly a song.'],
        ['{who} held the other hand.', '{who} held {hero}’s other hand, and said that it was quite all right to squeeze.'],
      ],
      works: [
        '{hero} held out the arm. It shook like jelly. But it stayed there! One, two … ‘OUCH!’ Was that it? That was it!',
        '{hero} held out the left arm. It shook. It shook like jelly on a train, but it stayed where it was, and that was the brave part. ‘One,’ said {doctor}. ‘Two.’ ‘OUCH!’ shouted {hero}. In the street a dog sat down. ‘It’s over,’ said {doctor}. ‘It was over at two.’',
        'It had hurt. It had hurt about as much as a mosquito with a bad temper. The waiting had been much bigger.',
      ],
      later: [
        'Outside they all clapped. ‘What a lovely ouch!’ And then the thumb lady tried it, too. ‘OUCH!’',
        'In the waiting room they stood up. ‘That,’ said the man with the cough, ‘was an ouch.’ The lady with the thumb asked how to breathe for it. When she went in, you could hear her through the door. It was a little thin at the top, but very honest.',
        'From then on it was a different room. People who were waiting there talked to each other. Mostly they said, ‘After you.’',
      ],
      end: [
        [
          'And then? Then it was {doctor}’s turn to get one. ‘Will you hold my hand?’ said {doctor}. And {hero} did.',
          '{hero} was already at the door when {doctor} came out, too, with one sleeve rolled up. ‘I have to get one as well today,’ said {doctor}, very quietly. ‘Would you mind …?’ {hero} went back in, and held a large, cold hand. ‘You may say it,’ said {hero}. ‘Loudly.’ You could hear it as far as the bus stop.',
        ],
        [
          'There is a plaster on {hero}’s arm, with a star. It is a very small star. It was a very big ouch!',
          'That evening {hero} got an extra pillow for the left arm. The plaster had a small blue star on it, and it stayed on for five days, also in the bath. Underneath there was nothing to be seen at all. But {hero} knew exactly where it had been, and was rather proud of the place.',
        ],
      ],
    },
    hi: {
      titles: ['कितनी अच्छी ‘आह!’', 'दुनिया की सबसे छोटी सुई'],
      details: [
        { doctor: 'डॉक्टर जोशी', fish: 'एक सुनहरी मछली' },
        { doctor: 'डॉक्टर खान', fish: 'एक बूढ़ी मैना' },
      ],
      start: [
        [
          'टिक, टॉक। डॉक्टर के यहाँ {all} को बेंच पर जगह मिली। {hero} को सुई लगनी थी। नन्ही-सी! पर {hero} का पेट बोला, ‘चलो, घर चलते हैं।’',
          'डॉक्टर के कमरे के बाहर एक बेंच थी, एक घड़ी थी और {fish} थी। {all} को बेंच पर जगह मिल गई। {hero} को एक छोटी-सी सुई लगनी थी, बाएँ हाथ में। ‘बस एक पल की बात है,’ घड़ी बोली। वह हर पल यही बोलती थी, और बात कभी खत्म नहीं होती थी।',
          '{hero} ने अपना बायाँ हाथ देखा। कितना अच्छा हाथ था! उसने तो कभी किसी का कुछ नहीं बिगाड़ा।',
        ],
        [
          '‘अगला कौन?’ {doctor} ने पूछा। अगली बारी {hero} की थी! ‘आज नहीं,’ {hero} ने कहा। ‘कल?’ और {all} ने दरवाज़े की तरफ देखा।',
          '‘अगला कौन?’ {doctor} ने मुस्कुराकर पूछा। सब फ़र्श को देखने लगे। वहाँ एक खाँसी वाले अंकल थे, एक अँगूठे वाली आंटी थीं, और बेंच पर {all} के लिए भी जगह थी। सुई {hero} को लगनी थी, छोटी-सी। ‘मुझे लगता है,’ {hero} ने बड़े अदब से कहा, ‘आंटी का अँगूठा ज़्यादा ज़रूरी है।’',
          'अँगूठे ने कहा कि उसे कोई जल्दी नहीं है। अँगूठों का कोई भरोसा नहीं।',
        ],
      ],
      refrain: '‘अगला कौन?’ {doctor} ने पूछा। अरे, अभी नहीं!',
      tries: {
        any: [
          [
            '{who} ने घड़ी से कहा, ‘रुको!’ घड़ी रुक गई। पर {doctor} के पास दूसरी घड़ी थी।',
            '{who} ने देखा कि यहाँ सब कुछ घड़ी से चलता है। तो घड़ी को धीमा करना था। पहले उसे सख्ती से घूरा गया। फिर दो और लोग भी घूरने लगे। थोड़ी देर में घड़ी घबरा गई, और उसने तेरह बजा दिए।',
            '‘इतनी देर हो गई?’ {doctor} ने कहा, और उसके बाद सब कुछ दुगनी तेज़ी से चला।',
          ],
          [
            '{who} ने बड़े गमले के पीछे छिपकर कहा, ‘यहाँ कोई नहीं है!’ और फिर गमले को छींक आ गई।',
            '{who} ने बड़े गमले के पीछे छिपकर पौधा बनना शुरू किया। काम अच्छा चल रहा था। {doctor} ने तो थोड़ा पानी भी डाल दिया। पर पौधे ‘उई, ठंडा!’ नहीं कहते।',
            '‘यह बहुत कम मिलने वाला पौधा है,’ खाँसी वाले अंकल बोले। वे अपनी तरफ थे।',
          ],
          [
            '{who} ने तीन स्वेटर निकाले। सब पहन लो! अब हाथ कहाँ है? किसी को मिला ही नहीं!',
            '{who} को एक तरकीब सूझी। तीन स्वेटर, एक मफ़लर और किसी की बरसाती पहन लो, तो सुई को हाथ मिलेगा ही नहीं। बात सही निकली। हाथ {hero} को भी नहीं मिला। चार लोगों ने मिलकर ढूँढा, और जो मिला, वह दायाँ था।',
            'तब तक सबको इतनी गरमी लग चुकी थी कि नर्स दीदी ने सबका बुखार भी नाप लिया।',
          ],
          [
            '{who} ने {doctor} को एक कहानी सुनाई। लंबी, बहुत लंबी! पर आखिर वह भी खत्म हो गई।',
            '{who} ने {doctor} को कहानी सुनानी शुरू की, ताकि सुई का समय ही न बचे। एक राजा था, उसके सात बेटे थे, सातों के सात घोड़े थे, और हर घोड़े को कुछ अलग पसंद था। {doctor} ने सब सुना। ‘और सातवाँ घोड़ा?’ {doctor} ने पूछा। ‘गाजर,’ {who} ने कहा। और फिर घोड़े खत्म हो गए।',
            'आठवाँ बेटा होना चाहिए था। ऐसी बातें हमेशा देर से याद आती हैं।',
          ],
        ],
        grown: [
          [
            '‘बिलकुल दर्द नहीं होता,’ {who} ने कहा। पर {who} की नज़र दीवार पर क्यों थी?',
            '‘बिलकुल दर्द नहीं होता,’ {who} ने दोनों आँखें बंद करके कहा। ‘पता भी नहीं चलता।’ {hero} ने एक बात देखी है। ऐसा कहने वालों की आस्तीन हमेशा नीचे होती है।',
          ],
        ],
      },
      worse: [
        'टिक, टॉक। अंदर से एक बड़े भैया निकले। हाथ पर पट्टी, और नाक लाल-लाल। ओह!',
        'दरवाज़ा खुला। अंदर से एक बड़े-से अंकल निकले, बड़ी-सी मूँछों वाले, छोटी-सी पट्टी वाले। आँखें गीली थीं। बोले, अंदर की बत्ती बहुत तेज़ है।',
        '{hero} ने भागने के बारे में सोचा। दरवाज़ा ग्यारह कदम दूर था। पर बाहर भी वही बायाँ हाथ साथ आता, जिसे सुई लगनी थी। हाथ हमेशा साथ आते हैं।',
      ],
      idea: {
        old: [
          [
            '‘सुई लगे, तो ज़ोर से कहो, आह!’ {who} ने कहा। ‘मुझे तो उससे बहुत आराम मिलता है!’',
            '‘किसने कहा कि बहादुर लोग चुप रहते हैं?’ {who} ने कहा। ‘मेरे भाई पहलवान थे। सुई लगती, तो इतनी ज़ोर से आह कहते कि छत के कबूतर उड़ जाते। फिर धन्यवाद कहते, और जाकर कुश्ती जीत आते। उसे अंदर क्यों रखना? अंदर जगह ही कहाँ है?’',
          ],
        ],
        young: [
          [
            '‘चोट लगे, तो ज़ोर से कहो, आह!’ {who} ने कहा। ‘फिर दर्द छोटा हो जाता है!’',
            '‘जब घुटने पर चोट लगती है,’ {who} ने कहा, ‘तो ज़ोर से चिल्लाओ। दर्द मुँह से बाहर निकल जाता है, और घुटने में कम बचता है।’ खाँसी वाले अंकल ने धीरे-धीरे सिर हिलाया। उस कमरे में बरसों से इतनी अच्छी बात किसी ने नहीं कही थी।',
          ],
        ],
        any: [
          [
            '‘किसने कहा कि चुप रहना है?’ {who} ने कहा। ‘ज़ोर से कहो, आह!’',
            '{who} ने दीवार पर लिखी सारी बातें पढ़ीं। जूते बाहर उतारें। शांति रखें। गमले से बातें न करें। ‘आह कहना मना है, यह तो कहीं नहीं लिखा,’ {who} ने कहा। सब चुप हो गए। यह बात नई थी।',
          ],
        ],
      },
      together: 'अच्छी ‘आह!’ के लिए तैयारी करनी पड़ती है। सबने साथ दिया, पहले धीरे-धीरे।',
      help: [
        ['‘आह,’ {who} ने कहा। चुहिया जैसी।', '{who} ने एक छोटी, गोल-सी ‘आह’ निकाली, जैसे कोई शरीफ़ चुहिया हो।'],
        ['‘आ-हा-हा,’ {who} ने गाया।', '{who} ने उसे तीन सुरों में गाया, और वह लगभग गाना बन गई।'],
        ['{who} ने दूसरा हाथ पकड़ा।', '{who} ने {hero} का दूसरा हाथ पकड़ा, और कहा कि जितना चाहो, दबा लो।'],
      ],
      works: [
        '{hero} ने हाथ आगे किया। हाथ जेली जैसा काँपा। पर वहीं रहा! एक, दो… ‘आऽऽह!’ बस? बस, हो गया!',
        '{hero} ने बायाँ हाथ आगे किया। वह काँपा। ऐसे काँपा, जैसे रेल में रखी जेली। पर वहीं रहा, और बहादुरी यही थी। ‘एक,’ {doctor} ने कहा। ‘दो।’ ‘आऽऽह!’ {hero} ने कहा। सड़क पर एक कुत्ता बैठ गया। ‘हो गया,’ {doctor} ने कहा। ‘दो पर ही हो गया था।’',
        'दर्द हुआ था। उतना, जितना किसी चिढ़े हुए मच्छर के काटने से होता है। इंतज़ार उससे बहुत बड़ा था।',
      ],
      later: [
        'बाहर सबने ताली बजाई। ‘वाह, क्या आह थी!’ फिर अँगूठे वाली आंटी ने भी कहा, ‘आऽऽह!’',
        'बाहर सब खड़े हो गए। ‘इसे कहते हैं आह!’ खाँसी वाले अंकल बोले। अँगूठे वाली आंटी ने पूछा कि इसमें साँस कब लेते हैं। फिर वे अंदर गईं, और दरवाज़े के पार तक सुनाई दीं। ऊपर के सुर में ज़रा पतली थी, पर बहुत सच्ची।',
        'उस दिन से वह कमरा कुछ और ही हो गया। लोग एक-दूसरे से बातें करने लगे। ज़्यादातर यही कहते, ‘पहले आप।’',
      ],
      end: [
        [
          'और फिर? फिर {doctor} को भी सुई लगनी थी। ‘मेरा हाथ पकड़ोगे?’ {doctor} ने पूछा। और {hero} ने पकड़ लिया।',
          '{hero} का एक पैर दरवाज़े के बाहर था कि पीछे से {doctor} की आवाज़ आई, बहुत धीरे से। ‘आज मुझे भी एक लगनी है। ज़रा…?’ {hero} ने लौटकर एक बड़ा, ठंडा हाथ पकड़ लिया। ‘आप आह कह सकते हैं,’ {hero} ने कहा। ‘ज़ोर से।’ आवाज़ बस स्टॉप तक गई।',
        ],
        [
          '{hero} के हाथ पर एक पट्टी है, उस पर एक तारा। तारा छोटा-सा है। पर आह बहुत बड़ी थी!',
          'रात को {hero} के बाएँ हाथ को अपना अलग तकिया मिला। पट्टी पर एक छोटा, नीला तारा था, और वह पाँच दिन तक लगी रही, नहाते समय भी। उसके नीचे देखने को कुछ नहीं था। पर {hero} को ठीक-ठीक पता था कि वह कहाँ लगी थी, और उस जगह पर थोड़ा नाज़ भी था।',
        ],
      ],
    },
  },
};
