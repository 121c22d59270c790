import type { Plot } from '../plot';

/** A letter has to cross a lane that has become a river. */
export const coconutBoat: Plot = {
  themes: ['adventure', 'friendship'],
  cover: 'boat',
  about:
    'boat boats ship river sea ocean beach fish water flood puddle island letter post naav nadi samudra machhli jahaaz chitthi नाव नदी समुद्र समंदर मछली जहाज़ चिट्ठी बाढ़ लहर',
  told: {
    en: {
      titles: ['Half a Coconut to the Blue Door', 'The Lane That Became a River'],
      details: [{ captain: 'a small frog' }, { captain: 'a fat beetle' }],
      start: [
        [
          'Rain, rain, rain! The lane was a river! And in the house with the blue door somebody was ill, and all alone. ‘Let’s send a letter!’ said {all}. But how? On foot? Splash! No!',
          'It had rained for two days, and the lane had stopped being a lane. Chairs went by, and once a very calm hen. At the other end, behind the blue door, lay a friend with the chickenpox, and nobody was allowed in. ‘Then we’ll send a letter,’ said {all}. It was a good letter. It only had to get there.',
          '{hero} had drawn something under it as well. If you are ill, you first look at the picture.',
        ],
        [
          '‘Get well soon!’ wrote {hero}. Where must the letter go? To the blue door! But the lane was full of water. At the window stood {all}. Plip, plop!',
          'The postman had looked at the lane, taken off one shoe, put it on again and gone home. So the letter lay on the table. It was for the friend behind the blue door, who had the chickenpox and had been counting the ceiling for a week. At the window stood {all}, and watched the water. It went past the house, round the corner and straight to the blue door. ‘The river is going there anyway,’ said {hero}.',
          'When you are ill, an afternoon is as long as a train. {hero} could still remember one of them, coach by coach.',
        ],
      ],
      refrain: 'Row, row, where does it go? Not to the blue door!',
      tries: {
        any: [
          [
            '{who} asked a duck. ‘Quack,’ said the duck, and swam away. With the bread!',
            '{who} asked a duck to take the letter, and paid for it with bread. The duck ate the bread. It looked at the letter, and it looked at the blue door, and then it went to see its sister.',
            '‘It never said yes,’ said {who}. ‘It only said quack.’',
          ],
          [
            '{who} folded a paper boat. One, two, three! It swam! It swam! Glup. It did not swim.',
            '{who} folded a paper boat, with sharp corners, and put it on the water. It sailed as far as the gate, proud as a swan. Then it sat down. Then it was porridge.',
            '‘It was a good boat,’ said {who}. ‘It was just not a good swimmer.’',
          ],
          [
            '{who} sent a slipper. Off it went! And who brought it back? The dog! Good dog. Oh dear.',
            '{who} put a slipper on the water, and it floated beautifully. It was already past the tea shop when the tailor’s dog saw it. The dog swam out, took it in its mouth and brought it back. It was so happy that nobody could be cross.',
            'It brought back the next one, too. And then somebody else’s.',
          ],
          [
            '{who} took a big pot. It turned round and round and round. Then the pot felt ill, too!',
            '{who} took the biggest cooking pot in the kitchen. It did not sink. But it was so round that it could not decide. It turned past the gate, it turned past the barber, and then it stayed in a corner and turned there.',
            'The barber put a plant into it. It looks very nice.',
          ],
        ],
        grown: [
          [
            '{who} made a boat with an umbrella on top. Whoosh! Now it was a plane.',
            '{who} built a proper ship, with a deck, and an umbrella for a sail. The wind came, and looked at it, and liked it. It was the first ship that ever landed on the roof of the post office.',
          ],
        ],
      },
      worse: [
        'The water went up. And up! Bye-bye, bucket! Bye-bye, broom!',
        'It began to grow dark, and the water had reached the second step. The broom swam out of the door, all by itself, without saying goodbye. Behind the blue door a lamp was lit.',
        '‘Now there’s only the ceiling again,’ thought {hero}. ‘And you can’t even see it any more.’',
      ],
      idea: {
        old: [
          [
            '‘We had no paper,’ said {who}. ‘We took half a coconut! A coconut never sinks!’',
            '‘Paper!’ said {who}, and laughed. ‘Where I grew up there was water on all sides, and paper was for school. We took half a coconut. It comes from the sea. It knows the way, and it isn’t afraid.’',
          ],
        ],
        young: [
          [
            '{who} looked down at the water. Who sailed there? {Captain}! In half a coconut!',
            '{who} was lying on the step, with the chin nearly in the river, and so {who} saw it first. Half a coconut came by. In it sat {captain}, quite dry, and looked straight ahead, like a captain. ‘That one,’ whispered {who}, ‘isn’t sinking.’',
          ],
        ],
        any: [
          [
            '{who} scraped out a coconut. Plop! The shell fell in the water. ‘Look! It swims!’',
            '{who} had given up, and was making chutney. And half a coconut rolled off the table, bounced once, and fell out of the door. Plop. It rocked a little, and floated, as if it had been waiting for this all its life. ‘Stop!’ called {who}. ‘No, don’t stop! Come back and get the letter!’',
          ],
        ],
      },
      together: 'A ship needs a crew.',
      help: [
        ['{who} found a leaf. That was the sail!', '{who} found a leaf for the sail, and ironed it with one hand.'],
        ['{who} put in one peanut.', '{who} put in one peanut, for the journey.'],
        ['{who} waved. Ahoy, ahoy!', '{who} waved with a tea towel, as people do at harbours.'],
      ],
      works: [
        '{hero} put the letter into half a coconut. Off it went! Past the tea shop. Round the corner. Bump! That was the blue door. And out came a hand!',
        '{hero} rolled up the letter, put it into the half coconut, and let go. It sailed past the tea shop and under a bicycle. It bowed to the barber. It took the corner as if there had never been any corners. And far away, at the blue door, it knocked: tok. The door opened, just as wide as a hand.',
        'It was a hand with spots on it. It took the ship out of the water as carefully as if there was somebody asleep in it.',
      ],
      later: [
        'But how can a letter come back? The water only goes that way! Look, look! On the roof! A paper plane! Wheee!',
        'But a river only goes one way. How does an answer get home against the water? They waited. Then, high above the lane, over the wires and the wet crows, came a paper plane. It had spots, drawn with a red pencil. It flew through the window and landed in the rice.',
        '‘Thank you for the elephant,’ it said. {hero} had drawn a cow. But if you’re ill, you may choose.',
      ],
      end: [
        [
          'Look, in the window! A lamp goes on. Off. On! That means: Thank you, {hero}!',
          'When it was quite dark, the lamp behind the blue door went out. Then it went on. Out. On. {hero} ran to the switch and answered. Nobody had taught them that language. It only has two words, and they are ‘here’ and ‘me too’.',
        ],
        [
          'The rain is gone. The lane is a lane. And on {hero}’s window sits half a coconut. Ready to sail!',
          'On Sunday the sun came out, the lane was a lane again, and the blue door was open. The friend had no more spots, and in one hand half a coconut. ‘I wanted to bring your ship back,’ said the friend. ‘By land.’ It stands on {hero}’s window sill now. It’s always ready. Here it rains every year.',
        ],
      ],
    },
    hi: {
      titles: ['नीले दरवाज़े तक आधा नारियल', 'जब गली नदी बन गई'],
      details: [
        { illness: 'चिकनपॉक्स', captain: 'एक छोटा मेंढक' },
        { illness: 'तेज़ बुखार', captain: 'एक मोटा झींगुर' },
      ],
      start: [
        [
          'बारिश, बारिश, बारिश! गली तो नदी बन गई! और नीले दरवाज़े वाले घर में एक दोस्त बीमार था, एकदम अकेला। ‘चिट्ठी भेजें!’ {all} ने कहा। पर कैसे? पैदल? छपाक! ना!',
          'दो दिन से बारिश हो रही थी, और गली अब गली नहीं रही थी। सामने से कुर्सियाँ निकल रही थीं, और एक बार तो बड़े आराम से एक मुर्गी निकली। गली के उस सिरे पर, नीले दरवाज़े के पीछे, एक दोस्त को {illness} हो गया था, और किसी को अंदर जाने की इजाज़त नहीं थी। {all} ने एक चिट्ठी लिखी। बहुत अच्छी चिट्ठी थी। बस, उसे वहाँ तक पहुँचना था।',
          '{hero} ने नीचे एक तस्वीर भी बना दी। बीमार हो, तो पहले तस्वीर ही देखी जाती है।',
        ],
        [
          '‘जल्दी ठीक हो जाओ!’ {hero} ने लिखा। चिट्ठी कहाँ जाएगी? नीले दरवाज़े तक! पर गली में पानी ही पानी। {all} ने खिड़की से देखा। टप-टप, छप-छप!',
          'डाकिया भैया ने गली को देखा, एक जूता उतारा, फिर वापस पहना, और घर लौट गए। चिट्ठी मेज़ पर ही रह गई। वह नीले दरवाज़े वाले दोस्त के लिए थी, जिसे {illness} हो गया था और जो हफ़्ते भर से छत को गिन रहा था। {all} ने खिड़की से पानी को देखा। पानी घर के सामने से निकलता था, मोड़ मुड़ता था, और सीधे नीले दरवाज़े तक जाता था। ‘नदी तो उधर ही जा रही है,’ {hero} ने कहा।',
          'बीमारी में एक दोपहर पूरी रेलगाड़ी जितनी लंबी होती है। {hero} को ऐसी एक दोपहर आज तक याद थी, एक-एक डिब्बा।',
        ],
      ],
      refrain: 'चल मेरी नाव, नीले दरवाज़े! पर नाव? कहीं और!',
      tries: {
        any: [
          [
            '{who} ने बत्तख से कहा, ‘ले जाओगी?’ ‘क्वैक,’ बत्तख बोली, और चली गई। रोटी लेकर!',
            '{who} ने एक बत्तख को डाकिया बनाना चाहा, और रोटी पहले ही दे दी। बत्तख ने रोटी खाई, चिट्ठी को देखा, नीले दरवाज़े को देखा, और अपनी बहन के घर चली गई।',
            '‘उसने हाँ कहा ही कब था,’ {who} ने कहा। ‘उसने तो क्वैक कहा था।’',
          ],
          [
            '{who} ने कागज़ की नाव बनाई। एक, दो, तीन! तैरी! तैरी! गुड़ुप। डूबी।',
            '{who} ने कागज़ की नाव बनाई, नुकीले कोनों वाली, और पानी पर रख दी। गेट तक वह हंस की तरह गई। फिर वह बैठ गई। फिर वह दलिया बन गई।',
            '‘नाव तो अच्छी थी,’ {who} ने कहा। ‘बस, तैरना नहीं आता था।’',
          ],
          [
            '{who} ने चप्पल तैराई। वह चली! और उसे वापस कौन लाया? कुत्ता! शाबाश, कुत्ते। अरे रे।',
            '{who} ने पानी पर एक चप्पल रखी, और वह बहुत बढ़िया तैरी। चाय की दुकान पार कर चुकी थी कि दर्ज़ी के कुत्ते ने देख लिया। वह तैरकर गया, चप्पल मुँह में दबाई, और वापस ले आया। वह इतना खुश था कि उसे कोई डाँट भी नहीं पाया।',
            'वह दूसरी चप्पल भी ले आया। और फिर किसी और की भी।',
          ],
          [
            '{who} ने बड़ा पतीला तैराया। वह घूमा, गोल-गोल-गोल। अब पतीले को भी चक्कर आ गया!',
            '{who} ने रसोई का सबसे बड़ा पतीला पानी में उतारा। वह डूबा नहीं। पर इतना गोल था कि तय ही नहीं कर पाया कि जाना किधर है। वह गेट के पास घूमा, नाई की दुकान के पास घूमा, और फिर एक कोने में रुककर वहीं घूमता रहा।',
            'नाई भैया ने उसमें एक पौधा लगा दिया। अच्छा लगता है।',
          ],
        ],
        grown: [
          [
            '{who} ने नाव पर छाता लगाया। फुर्र! अब वह नाव नहीं, हवाई जहाज़ थी।',
            '{who} ने ढंग का एक जहाज़ बनाया, छाते की पाल वाला। हवा आई, उसने जहाज़ को देखा, और उसे पसंद आ गया। डाकघर की छत पर उतरने वाला वह पहला जहाज़ था।',
          ],
        ],
      },
      worse: [
        'पानी और चढ़ा। और चढ़ा! टाटा, बाल्टी! टाटा, झाड़ू!',
        'अँधेरा होने लगा, और पानी दूसरी सीढ़ी तक आ गया। झाड़ू अपने आप दरवाज़े से निकली और तैर गई, बिना टाटा किए। नीले दरवाज़े के पीछे एक बत्ती जली।',
        '‘अब फिर से बस छत है देखने को,’ {hero} ने सोचा। ‘और वह भी अँधेरे में।’',
      ],
      idea: {
        old: [
          [
            '‘हम कागज़ कहाँ लेते थे?’ {who} ने कहा। ‘आधा नारियल लो! नारियल कभी नहीं डूबता!’',
            '‘कागज़!’ {who} ने हँसकर कहा। ‘हमारे यहाँ चारों तरफ पानी था, और कागज़ बस स्कूल के लिए होता था। हम आधा नारियल लेते थे। वह समुद्र के पास का रहने वाला है। उसे रास्ता भी पता है, और पानी से डर भी नहीं लगता।’',
          ],
        ],
        young: [
          [
            '{who} ने नीचे पानी में देखा। वहाँ कौन जा रहा था? {captain}! आधे नारियल में बैठकर!',
            '{who} ने सीढ़ी पर लेटकर, ठुड्डी पानी के पास रखकर देखा। सामने से आधा नारियल निकला। उसमें {captain} बैठा था, एकदम सूखा, और सीधे आगे देख रहा था, जैसे जहाज़ का कप्तान। ‘यह वाली तो नहीं डूब रही,’ {who} ने फुसफुसाकर कहा।',
          ],
        ],
        any: [
          [
            '{who} ने नारियल तोड़ा। छप! आधा नारियल पानी में गिरा। ‘देखो! यह तो तैरता है!’',
            '{who} ने हार मान ली थी, और चटनी के लिए नारियल तोड़ा। आधा नारियल मेज़ से लुढ़का, एक बार उछला, और दरवाज़े से बाहर। छप। वह ज़रा-सा डोला, और तैरने लगा, जैसे उम्र भर इसी का इंतज़ार कर रहा हो। ‘रुको!’ {who} ने पुकारा। ‘चिट्ठी तो लेते जाओ!’',
          ],
        ],
      },
      together: 'जहाज़ को तैयार करने में बहुत लोग लगते हैं।',
      help: [
        ['{who} ने पत्ते की पाल लगाई।', '{who} ने पाल के लिए एक पत्ता ढूँढा, और हथेली से उस पर इस्तरी भी की।'],
        ['{who} ने एक मूँगफली रखी।', '{who} ने एक मूँगफली रख दी, सफ़र के लिए।'],
        ['{who} ने तौलिया हिलाया। टाटा!', '{who} ने तौलिया हिलाया, जैसे बंदरगाह पर हिलाते हैं।'],
      ],
      works: [
        '{hero} ने आधे नारियल में चिट्ठी रखी। चल पड़ा जहाज़! चाय की दुकान पार। मोड़ पार। ठक! नीला दरवाज़ा आ गया। और बाहर आया एक हाथ!',
        '{hero} ने चिट्ठी को गोल किया, आधे नारियल में रखा, और छोड़ दिया। वह चाय की दुकान के सामने से निकला, एक साइकिल के नीचे से निकला, और मोड़ ऐसे मुड़ा, जैसे रोज़ का रास्ता हो। और बहुत दूर, नीले दरवाज़े पर, उसने दस्तक दी। ठक। दरवाज़ा खुला, बस एक हाथ जितना।',
        'उस हाथ ने जहाज़ को पानी से ऐसे उठाया, जैसे उसमें कोई सो रहा हो।',
      ],
      later: [
        'पर जवाब कैसे आए? पानी तो बस उधर ही जाता है! देखो, देखो! ऊपर! कागज़ का हवाई जहाज़! सर्र!',
        'पर नदी तो एक ही तरफ जाती है। जवाब पानी के उलटे कैसे आए? सबकी नज़र गली पर थी। तभी बहुत ऊपर से, तारों और भीगे कौओं के ऊपर से, कागज़ का एक हवाई जहाज़ आया। वह खिड़की से अंदर आया और चावल के पतीले में उतर गया।',
        '‘हाथी के लिए धन्यवाद,’ उस पर लिखा था। {hero} ने तो गाय बनाई थी। पर जो बीमार हो, वह जो चाहे, समझ सकता है।',
      ],
      end: [
        [
          'देखो, खिड़की में! बत्ती जली। बुझी। जली! मतलब, धन्यवाद, {hero}!',
          'जब पूरा अँधेरा हो गया, तो नीले दरवाज़े के पीछे बत्ती बुझी। फिर जली। बुझी। जली। {hero} ने भी अपनी बत्ती से जवाब दिया। यह भाषा उन्हें किसी ने नहीं सिखाई थी। इसमें बस दो बातें हैं, ‘यहाँ हूँ’ और ‘यहाँ भी’।',
        ],
        [
          'बारिश गई। गली फिर से गली बन गई। और {hero} की खिड़की पर बैठा है आधा नारियल। चलने को तैयार!',
          'इतवार को धूप निकली, गली फिर से गली बन गई, और नीला दरवाज़ा खुला था। दोस्त ठीक हो चुका था, और उसके हाथ में आधा नारियल था। ‘तुम्हारा जहाज़ लौटाना था,’ वह बोला। ‘पैदल।’ अब वह {hero} की खिड़की पर रहता है, हमेशा तैयार। बारिश तो यहाँ हर साल आती है।',
        ],
      ],
    },
  },
};
