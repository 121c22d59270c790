import type { Plot } from '../plot';

/** There is one sentence to say on the stage, and the voice is gone. */
export const oneSentence: Plot = {
  themes: ['courage', 'friendship'],
  cover: 'sun',
  soft: true,
  about:
    'school stage play drama speech sing singing dance dancing teacher shy nervous exam voice annual kindergarten nursery schools gaana naach natak manch vidyalaya padhai स्कूल मंच नाटक गाना नाच टीचर कक्षा भाषण आवाज़ शर्मील घबर homework',
  told: {
    en: {
      titles: ['The Voice That Went Missing', 'One Small Sentence'],
      details: [
        { part: 'the mango tree', sentence: 'I am the mango tree. There is room in my shade.' },
        { part: 'the moon', sentence: 'I am the moon. I will leave the light on.' },
      ],
      start: [
        [
          'It was the night of the big show! Behind the curtain stood {all}. {hero} was {part}, and had one thing to say. But what was that? No voice! Only ‘pip’.',
          'On the night of the colony show {all} stood behind the curtain, which was a bed sheet with ducks on it. {hero} was {part}, and had one sentence to say. Just one. {hero} tried it once more, very softly. ‘Pip.’ The voice was gone.',
          'That morning it had still been there. It had sung in the bath. ‘A voice cannot just go out,’ thought {hero}. But it can. It goes out when the butterflies come in, because there is no room for both.',
        ],
        [
          '‘{sentence}’ That was all that {hero} had to say. Easy! {hero} said it to the cat. {hero} said it to the broom. But now it was the show, and behind the curtain stood {all}. And {hero} said, ‘Pip!’',
          '‘{sentence}’ For two weeks {hero} had said it everywhere: to the toothbrush, to the cat, to the man who sells coriander. In the whole colony nobody could say it better. But now the show had begun, the benches were full, and behind the curtain stood {all}, and heard what came out of {hero}. It was ‘pip’.',
          '{hero} looked through a hole in the curtain, and that was a mistake. There were a hundred people. All of them had faces.',
        ],
      ],
      refrain: '‘Now say it!’ ‘Pip.’',
      tries: {
        any: [
          [
            '{who} wrote it on a big card. But on the back it said: SHOES!',
            '{who} thought that it could also be done without a voice, and wrote the sentence on a big piece of cardboard. It looked very fine. But it was dark behind the curtain, and so nobody had seen that this was the lid of a shoe box. SIZE SEVEN, it said on the other side, and that was the side for the people.',
            '‘I am size seven,’ read {hero}, without any sound. It would have been a short play.',
          ],
          [
            '{who} brought a bucket. ‘Say it in here!’ BOOM, went the voice. But only in the bucket!',
            '{who} had heard that a voice is always bigger in a bucket. It was true. In the bucket it was enormous, it was like a king. But when the bucket came off, there was only ‘pip’. And {part} can’t wear a bucket.',
            '‘Why not?’ said {who}. ‘A modern one could.’',
          ],
          [
            '{who} mixed honey, and ginger, and pepper. Gulp! Hic! Now there were hiccups. Hic!',
            '{who} mixed a spoon of honey with ginger, pepper and something from a green bottle. It was an old family secret, and you understood why it had been kept. Now {hero} had no voice and the hiccups.',
            '‘Hic is more than pip,’ said {who}. ‘We are getting there.’',
          ],
          [
            '{who} wrote it on a hand, in blue ink. But the hand was wet. Now it was only a blue hand.',
            '{who} had a pen, and so the whole sentence was written on {hero}’s palm, in good blue ink, in case it was forgotten. But it had not been forgotten, and the palm was wet with fright. Soon it said ‘I am the m’. Then it was just blue.',
            '‘I am the M,’ read {hero}, without any sound. That would have been a very different play.',
          ],
        ],
        grown: [
          [
            '‘Do not be afraid,’ said {who}. ‘Not at all! Not one bit!’ Now everybody was afraid.',
            '‘There is no need to be nervous,’ said {who}. ‘No need at all. A hundred people is nothing.’ {who} said this eleven times, and wiped both hands on the curtain. Until then nobody had known that it was a hundred.',
          ],
        ],
      },
      worse: [
        'Eeeeee! went the microphone. Crash! went the paper mountain. And then? Then it was {hero}’s turn!',
        'Out on the stage the microphone said eeeee. Then the Himalayas fell over, and somebody’s uncle had to hold them up until the end. ‘And now,’ said the loudspeaker, ‘comes {part}!’',
        'There was a back door. {hero} knew exactly where it was. It had a broken handle and led to the bicycles. Nobody would have said anything. That was the worst of it.',
      ],
      idea: {
        old: [
          [
            '‘I was a goat in a play, once,’ said {who}. ‘I told it all to one kind face. Only one!’',
            '‘In my first play I was a goat,’ said {who}, ‘and I was so frightened that I ate my own beard. Then I saw a man with a kind moustache, in the second row. I said it all to him. The others were allowed to listen.’',
          ],
        ],
        young: [
          [
            '{who} peeped out, low down. ‘Look! There is a baby! Say it to the baby!’',
            '{who} looked out from under the curtain, where you see only the first row. ‘There aren’t a hundred people,’ said {who}. ‘There’s a baby with a biscuit. A baby is easy.’',
          ],
        ],
        any: [
          [
            '‘A hundred people are too many,’ said {who}. ‘Say it to one!’',
            '‘Nobody can talk to a hundred people,’ said {who}. ‘I can’t, either. But they never come as a hundred. They come as one, and one, and one. So take one.’',
          ],
        ],
      },
      together: 'Behind the curtain everybody had something to do.',
      help: [
        ['{who} held the curtain. Hello, ducks!', '{who} held the curtain, and only the ducks could see how it trembled.'],
        ['{who} was the river. Swish!', '{who} was half of the river, and lay very flat.'],
        ['{who} was the thunder. Boom! Sssh!', '{who} was in charge of the thunder, which was a tray, and did not drop it.'],
      ],
      works: [
        '{hero} went out. Oh, the knees shook! In front sat a baby, with a biscuit. {hero} looked at the baby, and said, ‘{sentence}’ And everybody heard it!',
        '{hero} went out. The knees came too, but they did not like it. In the first row sat a baby with a wet biscuit. {hero} looked at the baby and at nobody else. ‘{sentence}’ It was a small voice. But it was so small that a hundred people stopped rustling to hear it, and so it filled the hall.',
        'It was not brave in the way of lions. It was only a little bigger than the fear, by about the size of a biscuit.',
      ],
      later: [
        'And then the baby said something, too. ‘Ba!’ said the baby. Everybody clapped. For both of them!',
        'After that came a pause that was not in the play. ‘Ba,’ said the baby, and held out the biscuit. {hero} thought for a moment, came down from the stage, took a bite and said, ‘Thank you.’ Then {part} climbed up again, and the play went on, and it was a better play than before.',
        'The man who had written it said later that this had always been in it. He had only not known it.',
      ],
      end: [
        [
          'On the way home {hero} said it again. To the bus. To a cow. To the moon! Now the voice did not want to stop.',
          'On the way home the voice was back, and it was bigger than before. It said the sentence to a bus, to a cow and to a policeman. The policeman said that it was the nicest thing that anybody had told him all week.',
        ],
        [
          'Are you afraid sometimes? So is {hero}! Then {hero} looks for one kind face. There always is one.',
          'The next time {hero} had to stand up in front of people, the knees shook again. They always do. ‘Oh, there you are,’ {hero} says to them now. And then {hero} looks along the first row. There is always somebody with a biscuit.',
        ],
      ],
    },
    hi: {
      titles: ['आवाज़ कहाँ गई?', 'बस एक छोटी-सी बात'],
      details: [
        { part: 'आम का पेड़', sentence: 'आम का पेड़ हूँ मैं। मेरी छाँव में सबकी जगह है।' },
        { part: 'चाँद', sentence: 'चाँद हूँ मैं। मेरी बत्ती रात भर जलेगी।' },
      ],
      start: [
        [
          'आज बड़ा नाटक है! परदे के पीछे {all} का दिल धक-धक। {hero} को बनना है {part}, और बोलनी है बस एक बात। पर यह क्या? आवाज़ गायब! बस निकला, ‘चूँ’।',
          'मोहल्ले के नाटक की रात थी। परदे के पीछे {all} की तैयारी पूरी थी। परदा असल में चादर था, जिस पर बत्तखें बनी थीं। {hero} को बनना था {part}, और बोलनी थी बस एक बात। {hero} ने बोलकर देखना चाहा। ‘चूँ।’ आवाज़ जा चुकी थी।',
          'सुबह तक तो वह यहीं थी। नहाते समय गाना भी गाया था। ‘आवाज़ ऐसे कैसे जा सकती है?’ {hero} ने सोचा। पर जा सकती है। पेट में जब तितलियाँ आती हैं, तो वह उनके लिए जगह खाली कर देती है।',
        ],
        [
          '‘{sentence}’ बस, {hero} को इतना ही बोलना था। आसान! बिल्ली को सुनाया। झाड़ू को सुनाया। पर आज, परदे के पीछे, {all} ने क्या सुना? ‘चूँ!’',
          '‘{sentence}’ दो हफ़्ते से {hero} ने यह सबको सुनाया था: टूथब्रश को, बिल्ली को, धनिया वाले भैया को। पूरे मोहल्ले में इसे इससे अच्छा कोई नहीं बोल सकता था। पर अब नाटक शुरू हो चुका था, कुर्सियाँ भर चुकी थीं, और परदे के पीछे {all} ने जो सुना, वह था, ‘चूँ’।',
          '{hero} ने परदे के छेद से बाहर झाँका। यही गलती हो गई। वहाँ सौ लोग थे। और सबके चेहरे थे।',
        ],
      ],
      refrain: '‘अब बोलो!’ ‘चूँ।’',
      tries: {
        any: [
          [
            '{who} ने गत्ते पर सब लिख दिया। पर पीछे लिखा था, ‘जूते’!',
            '{who} को लगा कि काम बिना आवाज़ के भी चल सकता है, और पूरी बात एक बड़े गत्ते पर लिख दी गई। वह बहुत अच्छी लग रही थी। पर परदे के पीछे अँधेरा था, और किसी ने नहीं देखा कि यह जूतों के डिब्बे का ढक्कन है। दूसरी तरफ लिखा था, ‘सात नंबर’, और लोगों को वही दिखता।',
            'सात नंबर का {part}! ऐसा तो किसी नाटक में नहीं होता।',
          ],
          [
            '{who} ने बाल्टी दी। ‘इसमें बोलो!’ गूँऽऽ! कितनी बड़ी आवाज़! पर बस बाल्टी में।',
            '{who} को याद आया कि बाल्टी में हर आवाज़ बड़ी हो जाती है। बात सही निकली। बाल्टी के अंदर आवाज़ राजा जैसी थी। पर बाल्टी हटी, तो फिर वही ‘चूँ’। और {part} बाल्टी पहनकर तो मंच पर जाएगा नहीं।',
            '‘क्यों नहीं?’ {who} ने कहा। ‘नए ज़माने का {part} है।’',
          ],
          [
            '{who} ने शहद, अदरक और काली मिर्च मिलाई। गटक! हिच्च! अब हिचकी आ गई। हिच्च!',
            '{who} ने शहद में अदरक मिलाई, काली मिर्च मिलाई, और हरी शीशी से भी कुछ मिलाया। यह घर का पुराना, छिपा हुआ नुस्खा था। चखते ही समझ में आ गया कि छिपाया क्यों था। अब {hero} के पास आवाज़ नहीं थी, और हिचकी थी।',
            '‘चूँ से तो हिच्च अच्छा है,’ {who} ने कहा। ‘बात आगे बढ़ रही है।’',
          ],
          [
            '{who} ने हथेली पर सब लिख दिया, नीली स्याही से। पर हथेली गीली थी। अब बस नीली हथेली थी।',
            '{who} के पास पेन था, तो पूरी बात {hero} की हथेली पर लिख दी गई, अच्छी नीली स्याही से, कहीं भूल न जाए। पर भूला तो कुछ था ही नहीं, और हथेली पसीने से गीली थी। थोड़ी देर में वहाँ बस एक नीला बादल था।',
            '{hero} ने बादल को पढ़ने की कोशिश की। शायद यह किसी दूसरे नाटक का था।',
          ],
        ],
        grown: [
          [
            '‘डरो मत,’ {who} ने कहा। ‘बिलकुल मत डरो! ज़रा भी नहीं!’ अब सबको डर लगने लगा।',
            '‘घबराने की कोई बात ही नहीं,’ {who} ने कहा। ‘सौ लोग भी कोई लोग होते हैं!’ यह बात {who} ने ग्यारह बार कही, और दोनों हथेलियाँ परदे से पोंछीं। तब तक किसी को पता ही नहीं था कि बाहर सौ लोग हैं।',
          ],
        ],
      },
      worse: [
        'चींऽऽ! माइक चीखा। धड़ाम! कागज़ का पहाड़ गिरा। और फिर? फिर {hero} की बारी आ गई!',
        'मंच पर माइक चीखा, चींऽऽ! फिर हिमालय गिर पड़ा, और किसी के फूफाजी को उसे आखिर तक पकड़कर खड़ा रहना पड़ा। ‘और अब,’ लाउडस्पीकर बोला, ‘आ रहा है {part}!’',
        'पीछे एक दरवाज़ा था। {hero} को ठीक-ठीक पता था कि कहाँ है। उसका हैंडल टूटा हुआ था और वह साइकिलों की तरफ खुलता था। कोई कुछ नहीं कहता। यही तो सबसे बुरी बात थी।',
      ],
      idea: {
        old: [
          [
            '‘एक नाटक में मुझे बकरी बनना था,’ {who} ने कहा। ‘मैंने सब कुछ बस एक प्यारे चेहरे को सुना दिया!’',
            '‘पहले नाटक में मुझे बकरी बनाया था,’ {who} ने कहा, ‘और डर के मारे मैंने अपनी ही दाढ़ी चबा ली। फिर दूसरी कतार में एक चाचाजी दिखे, बड़ी दयालु मूँछों वाले। मैंने सब उन्हीं को सुनाया। बाकी लोगों को सुनने की छूट थी।’',
          ],
        ],
        young: [
          [
            '{who} ने परदे के नीचे से झाँका। ‘देखो, एक मुन्ना! उसी को सुना दो!’',
            '{who} ने परदे के नीचे से झाँका, जहाँ से बस पहली कतार दिखती है। ‘सौ लोग कहाँ हैं?’ {who} ने कहा। ‘एक मुन्ना है, बिस्कुट वाला। उसी को सुना दो।’',
          ],
        ],
        any: [
          [
            '‘सौ लोग बहुत ज़्यादा हैं,’ {who} ने कहा। ‘बस एक को सुनाओ!’',
            '‘सौ लोगों से कोई बात नहीं कर सकता,’ {who} ने कहा। ‘पर वे सौ होकर आते कहाँ हैं? वे तो एक, और एक, और एक होकर आते हैं। बस, उनमें से एक चुन लो।’',
          ],
        ],
      },
      together: 'परदे के पीछे सबके पास कोई न कोई काम था।',
      help: [
        ['{who} ने परदा पकड़ा। नमस्ते, बत्तखो!', '{who} ने परदा पकड़ा, और वह कितना काँप रहा था, यह बस बत्तखों को पता था।'],
        ['{who} को नदी बनना था। छल-छल!', '{who} को आधी नदी बनना था, यानी चुपचाप लेटे रहना था।'],
        ['{who} ने बादल गरजाया। गड़-गड़! श्श!', 'बादल की गड़गड़ाहट {who} के ज़िम्मे थी। वह एक थाली थी, और वह नहीं गिरी।'],
      ],
      works: [
        '{hero} के घुटने काँपे, पर पैर चल पड़े। सामने एक मुन्ना बैठा था, बिस्कुट वाला। {hero} ने बस उसे देखा और कहा, ‘{sentence}’ और सबने सुन लिया!',
        '{hero} ने मंच पर पहला कदम रखा। घुटने भी साथ आए, पर मन मारकर। पहली कतार में एक मुन्ना था, हाथ में गीला बिस्कुट। {hero} ने बस उसी को देखा। ‘{sentence}’ आवाज़ छोटी-सी थी। इतनी छोटी कि उसे सुनने के लिए सौ लोग चुप हो गए, और फिर वह पूरे मैदान में भर गई।',
        'यह शेर वाली बहादुरी नहीं थी। यह डर से बस ज़रा-सी बड़ी थी, कोई एक बिस्कुट जितनी।',
      ],
      later: [
        'फिर मुन्ना भी कुछ बोला। ‘बा!’ सबने ताली बजाई। दोनों के लिए!',
        'उसके बाद जो हुआ, वह नाटक में लिखा नहीं था। ‘बा,’ मुन्ना बोला, और बिस्कुट आगे कर दिया। {hero} ने एक पल सोचा, मंच से उतरकर बिस्कुट का एक टुकड़ा खाया, और कहा, ‘धन्यवाद।’ फिर {part} वापस मंच पर था, और नाटक आगे चला। अब वह पहले से भी अच्छा था।',
        'नाटक लिखने वाले मास्टर जी बाद में बोले कि यह तो शुरू से उसमें था। बस, उन्हें पता नहीं था।',
      ],
      end: [
        [
          'घर के रास्ते में {hero} ने वही बात फिर सुनाई। बस को। गाय को। ऊपर वाले चाँद को! अब आवाज़ रुकने का नाम ही न ले।',
          'घर लौटते हुए आवाज़ वापस आ गई, और पहले से बड़ी होकर। {hero} ने वही बात एक बस को सुनाई, एक गाय को, और एक सिपाही जी को। सिपाही जी बोले कि पूरे हफ़्ते में उनसे इतनी अच्छी बात किसी ने नहीं की।',
        ],
        [
          'तुम्हें कभी डर लगता है? {hero} को भी लगता है! तब {hero} की आँखें एक प्यारा चेहरा ढूँढ लेती हैं। एक तो हमेशा होता है।',
          'अगली बार जब सबके सामने बोलना था, तो घुटने फिर काँपे। वे हमेशा काँपते हैं। ‘अच्छा, आ गए तुम?’ {hero} का अब उनसे बस इतना ही कहना होता है। फिर नज़र पहली कतार में घूमती है। वहाँ कोई न कोई बिस्कुट वाला होता ही है।',
        ],
      ],
    },
  },
};
