import type { Plot } from '../plot';

/** A crow has taken something, and turns out to keep a shop. */
export const crowShop: Plot = {
  themes: ['friendship', 'adventure'],
  cover: 'bird',
  about:
    'crow bird birds parrot sparrow pigeon nest stolen thief steal trade shop chidiya kauwa kaua tota chor chori ghosla dukaan चिड़िया कौआ कौए तोता कबूतर पक्षी घोंसल चोर दुकान',
  told: {
    en: {
      titles: ['The Crow Who Kept a Shop', 'One Slipper, Please'],
      details: [{ tree: 'gulmohar tree' }, { tree: 'coconut palm' }, { tree: 'old neem tree' }],
      start: [
        [
          'Kaa! Swoosh! A crow came down, and took {hero}’s slipper. One slipper! ‘Come back!’ called {all}. But up it went, into the {tree}.',
          'The crow had been watching the slipper for days. On Tuesday it came down, said ‘Kaa’, as one says ‘Excuse me’, and flew up into the {tree} with it. Down below stood {all}, open-mouthed. ‘That was my left one,’ said {hero}.',
          'One slipper is a funny thing. With two you can go anywhere. With one you can only go round and round.',
        ],
        [
          'Hop, hop, hop! Why did {hero} hop? Only one slipper! And the other? Up in the {tree}, with a big black crow. ‘Oh!’ said {all}.',
          'First it was a hair clip. Then it was the good teaspoon. Then, on Tuesday, it was {hero}’s left slipper. ‘Who takes one slipper?’ asked {all}. ‘Kaa,’ said somebody, high up in the {tree}.',
          'The crow put its head on one side. It did not look like a thief. It looked like somebody who has just done a good piece of shopping.',
        ],
      ],
      refrain: 'Kaa! went the crow. Hop, hop! went {hero}.',
      tries: {
        any: [
          [
            '{who} made a scarecrow. Boo! The crow sat on its hat. Then it took the hat!',
            '{who} built a scarecrow from a broom and an old jacket. The crow came down to have a look. It sat on the hat, and then on the shoulder, and talked to the scarecrow for half an hour. It had been looking for somebody who listened.',
            'By evening the jacket had no more buttons.',
          ],
          [
            '‘Give it back!’ shouted {who}. ‘Kaa!’ shouted the crow. It was louder.',
            '{who} spoke to the crow about right and wrong, for quite a long time. The crow listened to it all. Then it brought out a second crow, so that {who} could say it again.',
            '‘They are nodding,’ said {who}. Crows always nod. It doesn’t mean that they agree.',
          ],
          [
            '{who} took a long, long broom. Poke, poke! Now the crow had a slipper and a broom!',
            '{who} tied a broom to a mop, and the mop to an umbrella, and poked about among the leaves. There was a short tug. Now the crow had a slipper, a broom, a mop and an umbrella. It seemed to be having a very good day.',
            '‘I only lent it to you!’ called {who}.',
          ],
          [
            '{who} threw up the other slipper, to knock it down. Oh no! Now the crow had two!',
            '{who} had an idea, and it was over before anybody could stop it. The right slipper flew up, to knock down the left one. It did not come back. ‘Well,’ said {who}, ‘now at least they are together.’',
            'The crow put them next to each other, very neatly, as you do at the door.',
          ],
        ],
        grown: [
          [
            '{who} climbed up. One branch. Two branches. Then {who} was stuck, too!',
            '{who} had been a great climber once, and was one again, as far as the second branch. The milkman’s ladder was needed to get {who} down. The crow looked on with interest.',
          ],
        ],
      },
      worse: [
        'Now the crow took the soap! And a sock! And a peg! Kaa, kaa, kaa!',
        'It only got worse. The crow took the soap. It took a sock, and a clothes peg, and the small bell from the bicycle. Each time it looked back over its shoulder, as if it was waiting for something.',
        '‘What does it want?’ said {hero}. Nobody had asked that yet. Everybody had only told the crow what they wanted themselves.',
      ],
      idea: {
        old: [
          [
            '‘It is not a thief,’ said {who}. ‘It is a shopkeeper! You have to pay!’',
            '{who} looked at the nest, and began to laugh. ‘My grandmother had a crow like that,’ said {who}. ‘She gave it a button every morning, and all her life she never lost a thing. It is no thief. It has a shop! And nobody ever pays!’',
          ],
        ],
        young: [
          [
            '{who} saw something shiny under the tree. ‘Look! It dropped us a coin!’',
            '{who} was looking under the tree, among the roots. There lay a bottle top, a blue bead and half a key, all in a row. ‘They weren’t here yesterday,’ said {who}. ‘It did not steal the slipper. It paid for it!’',
          ],
        ],
        any: [
          [
            '{who} looked up at the nest. It was so neat! ‘It’s a shop! Let’s buy the slipper!’',
            '{who} climbed on a chair, and could see the nest from there. Everything lay in order: spoons here, clips there, slippers at the front, where you see them best. ‘That is no hiding place,’ said {who}. ‘That is a shop window!’',
          ],
        ],
      },
      together: 'What does a crow like? Everybody brought something.',
      help: [
        ['{who} brought a bottle top. Shiny!', '{who} brought a bottle top, and polished it first.'],
        ['{who} brought half a biscuit.', '{who} brought a biscuit. Half a biscuit. The way had been long.'],
        ['{who} brought a silver paper.', '{who} brought the silver paper from a chocolate, and had to eat the chocolate.'],
      ],
      works: [
        '{hero} put a shiny spoon on the wall. Kaa? The crow looked. The crow thought. Down it came, and took the spoon. And plop! Down came the slipper!',
        '{hero} put the shiniest thing in the house on the wall, a spoon with a flower on it, and took three steps back. The crow looked at the spoon with its left eye. It looked with its right eye. It went up and came down again, and put a slipper on the wall. Then it took the spoon.',
        'Neither of them said thank you. But both of them nodded.',
      ],
      later: [
        'The next day {hero} put out a button. And the crow? It put down a pink ribbon! Open for shopping!',
        'The next morning {hero} put a button on the wall, only to see. At noon there was a bus ticket in its place. So it went on. For a nut you got a feather. For a blue bead you got somebody’s spectacles, and the whole street was glad, because they were the headmaster’s.',
        'Only the soap never came back. A week later there were very clean crows in the {tree}.',
      ],
      end: [
        [
          'Now every morning the crow says, ‘Kaa!’ That means: Good morning, {hero}! The shop is open!',
          'Now {hero} and the crow say good morning every day. If you lose something in our street, nobody looks under the bed. They say, ‘Have you asked at the shop?’ And then they look for something shiny.',
        ],
        [
          'On {hero}’s birthday something lay on the wall. It was small. It was round. It was a laddoo! But whose laddoo?',
          'On {hero}’s birthday there was a present on the wall, wrapped in a leaf: one very old, very shiny ring from a curtain. It had not been paid for. In a shop like that, this is a great honour. {hero} wears it on a string, and the crow always looks to see if it is there.',
        ],
      ],
    },
    hi: {
      titles: ['कौए की दुकान', 'एक चप्पल देना, भैया!'],
      details: [{ tree: 'गुलमोहर' }, { tree: 'नारियल' }, { tree: 'नीम' }],
      start: [
        [
          'काँव! सर्र! एक कौआ आया और {hero} की एक चप्पल ले गया। ‘वापस दो!’ {all} ने कहा। पर कौआ {tree} के पेड़ पर जा बैठा।',
          'कौए की नज़र कई दिन से चप्पल पर थी। मंगल को वह नीचे आया, बोला, ‘काँव,’ जैसे कोई कहे, ‘ज़रा हटिए,’ और चप्पल लेकर {tree} के पेड़ पर चला गया। नीचे {all} का मुँह खुला का खुला रह गया। ‘वह मेरी बाईं वाली थी,’ {hero} ने कहा।',
          'एक चप्पल बड़ी अजीब चीज़ है। दो हों, तो कहीं भी जाओ। एक हो, तो बस गोल-गोल घूमो।',
        ],
        [
          'फुदक, फुदक, फुदक! {hero} के एक ही पैर में चप्पल क्यों? दूसरी कहाँ गई? वह रही, {tree} के पेड़ पर, एक काले कौए के पास! ‘अरे!’ {all} ने कहा।',
          'पहले बालों का क्लिप गया। फिर अच्छी वाली चम्मच गई। और मंगल को {hero} की बाईं चप्पल। ‘एक चप्पल कौन ले जाता है?’ {all} ने पूछा। ‘काँव,’ {tree} के पेड़ से जवाब आया।',
          'कौए ने गरदन टेढ़ी की। वह चोर जैसा नहीं लग रहा था। वह ऐसा लग रहा था, जैसे बाज़ार से अच्छा सौदा करके लौटा हो।',
        ],
      ],
      refrain: 'कौआ बोला, काँव! एक चप्पल, एक पाँव!',
      tries: {
        any: [
          [
            '{who} ने एक पुतला बनाया। हू! कौआ उसकी टोपी पर बैठ गया। और फिर टोपी भी ले गया!',
            '{who} ने झाड़ू और पुराने कोट से एक पुतला बनाया, कौए को डराने के लिए। कौआ देखने आया। पहले टोपी पर बैठा, फिर कंधे पर, और आधे घंटे तक पुतले को कुछ बताता रहा। उसे कब से ऐसा कोई चाहिए था, जो चुपचाप सुने।',
            'शाम तक कोट में एक भी बटन नहीं बचा था।',
          ],
          [
            '‘वापस दो!’ {who} ने कहा। ‘काँव!’ कौए ने कहा। उसकी आवाज़ ज़्यादा बड़ी थी।',
            '{who} ने कौए को समझाया कि चोरी बुरी बात है। देर तक समझाया। कौए ने सब सुना। फिर वह एक और कौए को बुला लाया, ताकि वह भी सुन ले।',
            '‘देखो, दोनों सिर हिला रहे हैं,’ {who} ने कहा। कौए तो हमेशा सिर हिलाते हैं। इसका मतलब यह नहीं कि वे मान गए।',
          ],
          [
            '{who} ने लंबी झाड़ू उठाई। खट-खट! अब कौए के पास चप्पल भी, झाड़ू भी!',
            '{who} ने झाड़ू को डंडे से बाँधा, डंडे को छाते से, और पत्तों में खट-खट की। ऊपर से किसी ने खींच लिया। अब कौए के पास एक चप्पल थी, एक झाड़ू, एक डंडा और एक छाता। उसका दिन बहुत अच्छा जा रहा था।',
            '‘यह तो उधार था!’ {who} ने पुकारकर कहा।',
          ],
          [
            '{who} ने दूसरी चप्पल ऊपर फेंकी, ताकि पहली गिर जाए। अरे रे! अब कौए के पास दो!',
            '{who} को एक तरकीब सूझी, और रोकने से पहले ही हो भी गई। दाईं चप्पल ऊपर गई, ताकि बाईं नीचे आए। दाईं भी वहीं रह गई। ‘चलो,’ {who} ने कहा, ‘अब कम से कम दोनों साथ हैं।’',
            'कौए ने दोनों को पास-पास रख दिया, बड़े सलीके से, जैसे दरवाज़े पर रखते हैं।',
          ],
        ],
        grown: [
          [
            '{who} ने पेड़ पर चढ़कर देखा। एक डाल। दो डाल। और फिर नीचे कैसे आएँ?',
            '{who} का बचपन पेड़ों पर ही बीता था। दूसरी डाल तक सब याद रहा। उसके बाद दूध वाले की सीढ़ी मँगवानी पड़ी। कौए ने पूरा तमाशा बड़े ध्यान से देखा।',
          ],
        ],
      },
      worse: [
        'अब कौआ साबुन ले गया! फिर मोज़ा! फिर क्लिप! काँव, काँव, काँव!',
        'फिर तो बात और बढ़ गई। कौआ साबुन ले गया। एक मोज़ा ले गया, एक क्लिप, और साइकिल की छोटी घंटी। हर बार वह मुड़कर देखता, जैसे किसी बात का इंतज़ार हो।',
        '‘इसे चाहिए क्या?’ {hero} ने कहा। यह तो अब तक किसी ने पूछा ही नहीं था। सब बस यही बता रहे थे कि उन्हें क्या चाहिए।',
      ],
      idea: {
        old: [
          [
            '‘यह चोर नहीं है,’ {who} ने कहा। ‘यह दुकानदार है! इसे दाम तो दो!’',
            '{who} ने घोंसले को देखा, और हँसी छूट गई। ‘मेरी नानी के पास भी ऐसा ही एक कौआ था। वे रोज़ सुबह उसे एक बटन देती थीं, और उनकी कोई चीज़ कभी नहीं खोई। यह चोर नहीं है। इसकी तो दुकान है! और दाम कोई देता ही नहीं!’',
          ],
        ],
        young: [
          [
            '{who} को पेड़ के नीचे कुछ चमकीला मिला। ‘देखो! कौए ने पैसे दिए हैं!’',
            '{who} ने पेड़ की जड़ों में झाँका। वहाँ एक ढक्कन था, एक नीला मोती और आधी चाबी, सब एक कतार में। ‘कल तो यहाँ कुछ नहीं था,’ {who} ने कहा। ‘उसने चप्पल चुराई नहीं। उसने तो दाम दिया है!’',
          ],
        ],
        any: [
          [
            '{who} ने घोंसला देखा। कितना सजा हुआ! ‘यह तो दुकान है! चलो, चप्पल खरीदें!’',
            '{who} ने कुर्सी पर चढ़कर घोंसले में झाँका। सब कुछ सजा हुआ था। चम्मच इधर, क्लिप उधर, और चप्पल सबसे आगे, जहाँ सबको दिखे। ‘ऐसे कोई छिपाता है क्या?’ {who} ने कहा। ‘यह तो दुकान है!’',
          ],
        ],
      },
      together: 'कौए को क्या पसंद है? सब कुछ न कुछ ले आए।',
      help: [
        ['{who} ने एक चमकीला ढक्कन दिया।', '{who} ने एक ढक्कन दिया, और देने से पहले उसे चमकाया भी।'],
        ['{who} ने आधा बिस्कुट दिया।', '{who} ने एक बिस्कुट दिया। आधा बिस्कुट। रास्ता लंबा था।'],
        ['{who} ने चाँदी वाला कागज़ दिया।', '{who} ने चॉकलेट का चमकीला कागज़ दिया। उसके लिए चॉकलेट खानी पड़ी।'],
      ],
      works: [
        '{hero} ने दीवार पर चमचम चम्मच रखी। काँव? कौए ने देखा। कौए ने सोचा। फिर वह आया और चम्मच ले गया। और धप! चप्पल नीचे!',
        '{hero} ने घर की सबसे चमकीली चीज़ दीवार पर रखी, फूल वाली चम्मच, और तीन कदम पीछे हटकर देखा। कौए ने चम्मच को बाईं आँख से देखा। फिर दाईं आँख से। फिर वह ऊपर गया, नीचे आया, और दीवार पर एक चप्पल रख दी। तब जाकर उसने चम्मच उठाई।',
        'धन्यवाद किसी ने नहीं कहा। पर सिर दोनों तरफ हिले।',
      ],
      later: [
        'अगले दिन {hero} ने एक बटन रखा। और कौए ने? एक गुलाबी रिबन! दुकान खुली है!',
        'अगली सुबह {hero} ने दीवार पर एक बटन रखा, बस देखने के लिए। दोपहर को वहाँ बस का एक टिकट था। फिर यही चलने लगा। मूँगफली दो, पंख लो। मोती दो, तो किसी का चश्मा लो। वह चश्मा हेडमास्टर जी का निकला, और पूरी गली ने चैन की साँस ली।',
        'बस साबुन वापस नहीं आया। हफ़्ते भर बाद {tree} के पेड़ पर बड़े साफ़-सुथरे कौए दिखे।',
      ],
      end: [
        [
          'अब रोज़ सुबह कौआ कहता है, ‘काँव!’ मतलब, नमस्ते, {hero}! दुकान खुल गई!',
          'अब {hero} और कौए की रोज़ सुबह दुआ-सलाम होती है। हमारी गली में कुछ खो जाए, तो कोई पलंग के नीचे नहीं देखता। सब कहते हैं, ‘दुकान पर पूछा?’ और फिर कोई चमकीली चीज़ ढूँढते हैं।',
        ],
        [
          '{hero} के जन्मदिन पर दीवार पर कुछ रखा था। छोटा-सा। गोल-सा। अरे, लड्डू! पर किसका लड्डू?',
          '{hero} के जन्मदिन पर दीवार पर एक तोहफ़ा रखा था, पत्ते में लिपटा हुआ। परदे का एक पुराना, चमकीला छल्ला। उसका दाम किसी ने नहीं दिया था। ऐसी दुकान में यह बहुत बड़ी इज़्ज़त है। {hero} ने उसे धागे में पिरोकर पहन लिया, और कौआ रोज़ देखता है कि वह है या नहीं।',
        ],
      ],
    },
  },
};
