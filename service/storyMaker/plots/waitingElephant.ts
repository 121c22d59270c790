import type { Plot } from '../plot';

/** An elephant holds up a wedding, because somebody tiny is in its way. */
export const waitingElephant: Plot = {
  themes: ['kindness', 'adventure'],
  cover: 'elephant',
  about:
    'elephant animal animals jungle zoo lion tiger monkey dinosaur forest frog squirrel horse cow wedding hathi haathi janwar sher bandar shaadi हाथी जानवर जंगल शेर बंदर डायनासोर घोड़ गाय शादी मेंढक',
  told: {
    en: {
      titles: ['The Elephant Who Would Not Walk', 'Please Wait, Said the Elephant'],
      details: [
        { small: 'frog', home: 'the wet grass' },
        { small: 'baby squirrel', home: 'the mango tree' },
        { small: 'kitten', home: 'the milkman’s doorstep' },
      ],
      start: [
        [
          'Dhoom-dhoom, pee-pee-pee! Here came a wedding! First the elephant, then the band, and then {all}. But the elephant stopped. It would not walk. Not one step!',
          'The wedding had come as far as the corner when the elephant stopped. Behind the elephant stopped the band. Behind the band stopped the uncles. And behind the uncles stopped {all}, who had been promised gulab jamuns.',
          'There are people who say that gulab jamuns can wait. {hero} had been to weddings before, and knew better.',
        ],
        [
          'Stop! Why did everybody stop? {all} looked and looked. There was a big, grey wall in the lane. The wall had a tail. It was an elephant!',
          'It was the hottest hour of the day, and nothing in the lane could move. The bus said paaa. The scooters said peep. {all} went to the front to see what was the matter. The matter was grey, and had two ears. A wedding elephant stood in the road, with flowers on its head, and would not go.',
          'It did not look angry, and it did not look tired. ‘It looks,’ thought {hero}, ‘like somebody who is holding a door open.’',
        ],
      ],
      refrain: 'And the elephant? It stood, and stood, and stood.',
      tries: {
        any: [
          [
            '{who} showed it how. Left, right, left! The elephant clapped. With its ears! But it did not walk.',
            '{who} showed the elephant how to walk. Left foot, right foot, and turn. The elephant watched very closely. Then it took a flower from its head with its trunk, and put it behind {who}’s ear, as you do for a good dancer.',
            '‘No, now you,’ said {who}. The elephant clapped with its ears, and hoped for more.',
          ],
          [
            '{who} gave it a banana. Yum! It ate the banana. It ate the bag! But it did not walk.',
            '{who} held out a banana. The elephant ate it. It ate the other eleven, and the bag, and the shopping list. Then it looked very kindly at {who}, and stayed where it was.',
            '‘Soap was on that list, too,’ said {who}. ‘Now we will never know how much.’',
          ],
          [
            '{who} pushed from behind. Hmmmf! HMMMF! The elephant thought it was a fly.',
            '{who} went behind the elephant, and pushed. It was like pushing a Monday. After a while the elephant put its tail round {who}, quite gently, as you hold a coat.',
            '‘I think that it moved,’ said {who}. It had. It had leaned back, to be more comfortable.',
          ],
          [
            '{who} asked the band to play. Dhoom! Pee! The elephant danced. But only on the spot!',
            '{who} asked the band for something quick. Dhoom-dhoom-chak! The elephant liked it. It waved its ears, it waved its trunk, it danced with everything it had. Only not with its feet.',
            'The bandmaster had played for ministers. ‘Nobody has ever danced to me like that,’ said the bandmaster, and needed a handkerchief.',
          ],
        ],
        young: [
          [
            '{who} told it a secret. The elephant smiled. But it did not walk.',
            '{who} climbed on a step and told the elephant a secret, right into that big ear. The elephant listened to the end. You could see that it would never tell anybody. But walk? No.',
          ],
        ],
      },
      worse: [
        'Beep! Beep! Paaaa! The bus was cross. The scooters were cross. The elephant shut its eyes.',
        'By now there were two buses, a school van and a cart full of cauliflowers. And from the wedding hall came a smell of sugar and roses. Somebody had lifted the lid off the gulab jamuns.',
        '‘Somebody should shout at that elephant!’ said a man in a car. Somebody did. The elephant only breathed out, and the newspaper blew away. After that the man was quieter.',
      ],
      idea: {
        old: [
          [
            '‘An elephant knows why it stops,’ said {who}. ‘Where is it looking?’ It was looking down!',
            '{who} remembered the elephants that came through the village after the harvest. ‘They never stopped for nothing,’ said {who}. ‘Do not ask what is wrong with it. Ask what it sees.’ So, where was it looking? Down.',
          ],
        ],
        young: [
          [
            '{who} looked down low. ‘Oh! There is somebody by its foot!’',
            'All the others looked up at the elephant. {who} looked down, because that was nearer. ‘No wonder!’ said {who}. ‘It can’t put its foot down. The place is taken!’',
          ],
        ],
        any: [
          [
            '{who} looked where the elephant was looking. Down, down, down. ‘Oh! Somebody is there!’',
            '{who} stopped looking at the elephant, and looked where the elephant was looking. It was looking down, past its trunk, past its knees, at the road. ‘Oh!’ said {who}. ‘The place is taken!’',
          ],
        ],
      },
      together: 'Now everybody wanted to see, and everybody wanted to help.',
      help: [
        ['{who} held up one hand. Stop, bus!', '{who} held up one hand and stopped a bus that had stopped long ago.'],
        ['{who} held the elephant’s trunk.', '{who} held the elephant’s trunk, so that it did not have to wait alone.'],
        ['‘Sssh!’ said {who} to the trumpet.', '{who} said ‘Sssh!’ to the trumpet, and the trumpet said sorry.'],
      ],
      works: [
        'By the big, big foot sat a tiny {small}. Fast asleep! {hero} picked it up, so softly, and took it to {home}. And the elephant walked!',
        'In front of that enormous foot lay a very small {small}, fast asleep. {hero} picked it up with both hands, and carried it to {home}. The elephant watched until it was safe. Then it breathed out, and put down its foot, and the wedding went on.',
        'It weighed nothing at all. ‘Four thousand kilos,’ thought {hero}, ‘have been standing still for this.’',
      ],
      later: [
        'Dhoom-dhoom? No! ‘It is asleep,’ said {hero}. So the band played softly. Dhim … dhim … dhim.',
        'The band lifted its trumpets. ‘Wait!’ said {hero}. ‘It is still asleep.’ So the loudest band in the whole town went past {home} on tiptoe, and played the loudest song it knew, as quietly as a lullaby.',
        'People say that it was the best part of the wedding. Nobody remembers the speeches.',
      ],
      end: [
        [
          'At the wedding there were gulab jamuns. One for {hero}. And one for the elephant. Gulp! Make that ten for the elephant.',
          'At the wedding there were gulab jamuns, as big as tennis balls. {hero} got the first one, and took it outside, to the elephant. In that big trunk it looked very small. The elephant looked at it for a while, and then put it back into {hero}’s hand. It had seen who was hungry.',
        ],
        [
          'The elephant took the flowers from its head, and put them on {hero}. Now who looked like the wedding?',
          'At the hall the elephant took the flowers off its own head with its trunk, and put them on {hero}’s. They came down to the knees. In the wedding photograph you can see the bride, the groom, and next to them a heap of marigolds with shoes. That is {hero}.',
        ],
      ],
    },
    hi: {
      titles: ['हाथी क्यों रुक गया?', 'ज़रा ठहरो, हाथी ने कहा'],
      details: [
        { small: 'मेंढक', home: 'गीली घास' },
        { small: 'चूज़ा', home: 'आम के पेड़' },
        { small: 'बिलौटा', home: 'दूध वाले की चौखट' },
      ],
      start: [
        [
          'ढम-ढम, पीं-पीं! बारात आई! आगे हाथी, पीछे बैंड, और उसके पीछे {all} की टोली। पर हाथी रुक गया। एक कदम भी नहीं चला!',
          'बारात मोड़ तक पहुँची ही थी कि हाथी रुक गया। हाथी के पीछे बैंड रुका। बैंड के पीछे फूफाजी रुके। और फूफाजी के पीछे {all} को भी रुकना पड़ा, जबकि आगे गुलाब जामुन इंतज़ार कर रहे थे।',
          'कुछ लोग कहते हैं कि गुलाब जामुन कहीं भागे नहीं जाते। {hero} ने पहले भी शादियाँ देखी थीं। वे भागे जाते हैं।',
        ],
        [
          'सब रुक गए। क्यों रुक गए? {all} ने झाँककर देखा। गली में एक बड़ी, भूरी दीवार खड़ी थी। दीवार की एक पूँछ थी। अरे, यह तो हाथी है!',
          'गरमी की दोपहर थी, और गली में कुछ भी नहीं हिल रहा था। बस बोली, पों। स्कूटर बोला, पीं। {all} ने आगे जाकर देखा कि बात क्या है। बात भूरी थी, और उसके दो बड़े-बड़े कान थे। बारात का हाथी, सिर पर फूल सजाए, बीच सड़क पर खड़ा था।',
          'वह न गुस्से में था, न थका हुआ। {hero} को लगा, ‘यह तो ऐसे खड़ा है, जैसे किसी के लिए दरवाज़ा पकड़ रखा हो।’',
        ],
      ],
      refrain: 'और हाथी? खड़ा का खड़ा!',
      tries: {
        any: [
          [
            '{who} ने चलकर दिखाया। बायाँ, दायाँ, बायाँ! हाथी ने ताली बजाई। कानों से! पर चला नहीं।',
            '{who} ने हाथी को चलकर दिखाया। बायाँ पैर, दायाँ पैर, और मोड़। हाथी ने बड़े ध्यान से देखा। फिर उसने सूँड़ से अपने सिर का एक फूल उतारा और {who} के कान के पीछे लगा दिया, जैसे किसी अच्छे नाच पर देते हैं।',
            '‘अरे, अब आपकी बारी,’ {who} ने कहा। हाथी ने कानों से ताली बजाई, और आगे का इंतज़ार किया।',
          ],
          [
            '{who} ने केला दिया। हाथी ने केला खाया। थैला भी खा लिया! पर चला नहीं।',
            '{who} ने एक केला आगे किया। हाथी ने उसे खाया। फिर बाकी ग्यारह खाए, फिर थैला, फिर सामान की पर्ची। फिर उसने {who} को बड़े प्यार से देखा, और वहीं खड़ा रहा।',
            '‘पर्ची पर साबुन भी लिखा था,’ {who} ने कहा। ‘अब कौन बताएगा कि कितने?’',
          ],
          [
            '{who} ने पीछे से धक्का दिया। हईशा! हाथी को लगा, कोई मक्खी है।',
            '{who} ने पीछे से धक्का लगाया। हईशा! लगा, जैसे सोमवार को धक्का दे रहे हों। थोड़ी देर बाद हाथी ने अपनी पूँछ {who} के कंधे पर रख दी, बड़े आराम से।',
            '‘हिला! थोड़ा-सा हिला!’ {who} ने कहा। हाँ, हिला तो था। टेक लगाने के लिए।',
          ],
          [
            '{who} ने कहा, ‘बैंड बजाओ!’ ढम-ढम! हाथी नाचा। पर वहीं का वहीं!',
            '{who} ने बैंड वालों से एक तेज़ धुन माँगी। ढम-ढम-चक! हाथी को मज़ा आ गया। उसने कान हिलाए, सूँड़ हिलाई, सब कुछ हिलाया। बस पैर नहीं हिलाए।',
            'बैंड मास्टर ने बड़े-बड़े लोगों के लिए बजाया था। ‘मेरी धुन पर ऐसे तो आज तक कोई नहीं नाचा,’ वे बोले, और रूमाल निकाल लिया।',
          ],
        ],
        young: [
          [
            '{who} ने हाथी के कान में एक राज़ बताया। हाथी मुस्कुराया। पर चला नहीं।',
            '{who} ने चबूतरे पर चढ़कर हाथी के बड़े-से कान में एक राज़ बताया। हाथी ने पूरा सुना। साफ़ दिखता था कि वह किसी को नहीं बताएगा। पर चलना? ना।',
          ],
        ],
      },
      worse: [
        'पों-पों! पीं-पीं! बस को गुस्सा आया। स्कूटर को गुस्सा आया। हाथी ने आँखें बंद कर लीं।',
        'अब तक दो बसें, एक स्कूल वैन और गोभी से भरा एक ठेला जमा हो चुका था। और शादी वाले घर से चीनी और गुलाब की खुशबू आने लगी। किसी ने गुलाब जामुन का ढक्कन खोल दिया था।',
        '‘कोई इस हाथी को डाँटो!’ कार में से एक अंकल बोले। किसी ने डाँट भी दिया। हाथी ने बस एक साँस छोड़ी, और अंकल का अखबार उड़ गया। उसके बाद वे चुप ही रहे।',
      ],
      idea: {
        old: [
          [
            '‘हाथी बिना बात नहीं रुकता,’ {who} ने कहा। ‘देखो, वह कहाँ देख रहा है?’ नीचे!',
            '{who} को गाँव के हाथी याद आए, जो कटाई के बाद आते थे। ‘वे कभी बिना बात नहीं रुकते थे,’ {who} ने कहा। ‘यह मत पूछो कि इसे क्या हुआ। यह पूछो कि इसे क्या दिख रहा है।’ तो वह कहाँ देख रहा था? नीचे।',
          ],
        ],
        young: [
          [
            '{who} ने नीचे झाँका। ‘अरे! इसके पैर के पास तो कोई है!’',
            'बाकी सब ऊपर हाथी को देख रहे थे। {who} ने नीचे देखा, क्योंकि नीचे पास पड़ता था। ‘तभी तो!’ {who} ने कहा। ‘पैर कहाँ रखे? वहाँ तो कोई सो रहा है!’',
          ],
        ],
        any: [
          [
            '{who} ने वहाँ देखा, जहाँ हाथी देख रहा था। नीचे, नीचे, नीचे। ‘अरे! यहाँ तो कोई है!’',
            '{who} ने हाथी को देखना छोड़ा, और वहाँ देखा जहाँ हाथी देख रहा था। सूँड़ के नीचे, घुटनों के नीचे, सड़क पर। ‘अरे!’ {who} ने कहा। ‘यह जगह तो भरी हुई है!’',
          ],
        ],
      },
      together: 'अब तो सबको देखना था, और सबको मदद करनी थी।',
      help: [
        ['{who} ने हाथ उठाया। बस, रुको!', '{who} ने हाथ उठाकर एक बस को रोका, जो कब की रुकी हुई थी।'],
        ['{who} ने हाथी की सूँड़ पकड़ी।', '{who} ने हाथी की सूँड़ पकड़ ली, ताकि उसे अकेले इंतज़ार न करना पड़े।'],
        ['{who} ने बाजे से कहा, ‘श्श!’', '{who} ने बाजे से कहा, ‘श्श!’ और बाजे ने माफ़ी माँगी।'],
      ],
      works: [
        'बड़े-से पैर के आगे एक नन्हा-सा {small} सो रहा था! {hero} ने उसे हौले से उठाया और {home} के पास रख दिया। और हाथी चल पड़ा!',
        'उस पहाड़ जैसे पैर के ठीक आगे एक नन्हा-सा {small} गहरी नींद में था। {hero} ने उसे दोनों हाथों में उठाया और {home} के पास रख दिया। हाथी तब तक देखता रहा। फिर उसने लंबी साँस छोड़ी, पैर नीचे रखा, और बारात चल पड़ी।',
        'हथेली पर कुछ वज़न ही नहीं था। ‘इतने-से के लिए,’ {hero} ने सोचा, ‘इतना बड़ा हाथी रुका रहा।’',
      ],
      later: [
        'ढम-ढम? नहीं! ‘वह अभी सो रहा है,’ {hero} ने कहा। तो बैंड हौले से बजा। ढिम… ढिम… ढिम।',
        'बैंड वालों ने बाजे उठाए। ‘रुको!’ {hero} ने कहा। ‘वह अभी सो रहा है।’ तो शहर का सबसे ज़ोरदार बैंड {home} के पास से दबे पाँव निकला, और अपनी सबसे ज़ोरदार धुन लोरी की तरह बजाई।',
        'लोग कहते हैं, शादी में सबसे अच्छा वही था। भाषण तो किसी को याद भी नहीं।',
      ],
      end: [
        [
          'शादी में गुलाब जामुन बने थे। एक {hero} को मिला। एक हाथी को मिला। गप! अच्छा, हाथी को दस मिले।',
          'शादी में गुलाब जामुन थे, गरम-गरम। पहला {hero} को मिला, और {hero} ने उसे बाहर हाथी की सूँड़ में रख दिया। इतनी बड़ी सूँड़ में इतना-सा गुलाब जामुन! हाथी ने उसे देर तक देखा, फिर वापस {hero} की हथेली पर रख दिया। उसे दिख गया था कि भूख किसको लगी है।',
        ],
        [
          'हाथी ने अपने सिर से फूल उतारे और {hero} को पहना दिए। अब बताओ, बारात का राजा कौन?',
          'शादी वाले घर पहुँचकर हाथी ने अपने सिर की माला उतारी और {hero} के गले में डाल दी। माला घुटनों तक आ गई। शादी की फ़ोटो में दूल्हा है, दुल्हन है, और पास में गेंदे के फूलों का एक ढेर है, जिसके नीचे दो जूते दिखते हैं। वह ढेर नहीं है। उसमें {hero} की मुस्कान छिपी है।',
        ],
      ],
    },
  },
};
