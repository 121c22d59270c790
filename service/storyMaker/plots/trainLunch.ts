import type { Plot } from '../plot';

/** The whole coach is hungry, and the tiffin won't open. */
export const trainLunch: Plot = {
  themes: ['family', 'kindness'],
  cover: 'train',
  about: 'train railway station journey trip travel lunch food tiffin hungry rail safar khana bhookh yatra रेल ट्रेन सफ़र यात्रा खाना भूख टिफ़िन',
  told: {
    en: {
      titles: ['The Tiffin That Said No', '{Lunches} for the Whole Train'],
      details: [
        { lunch: 'puri', lunches: 'puris', town: 'Jabalpur' },
        { lunch: 'paratha', lunches: 'parathas', town: 'Amritsar' },
        { lunch: 'idli', lunches: 'idlis', town: 'Madurai' },
      ],
      start: [
        [
          'Chug-a-chug, chug-a-chug! By the window sat {all}. Rumble, rumble! Was that the train? No, it was a tummy! {hero} took out the big round tiffin. But it would not open.',
          'The train to {town} was long, and the morning was longer. By the window sat {all}. Something rumbled. It was not the train. ‘Lunch!’ said {hero}, and took out the big round tiffin. It smelled of hot {lunches}. But the lid would not move.',
          'There is a special hunger that lives only on trains. It gets on at the first station and sits down next to you. {hero} could feel its elbow.',
        ],
        [
          'Tooot! The train began to go. {all} waved to the station. ‘Now can we eat?’ asked {hero}. Out came the tiffin, round and shiny. Oh no! It was stuck.',
          'The train had not even left the station when {hero} asked if it was time for lunch. At eleven o’clock it was nearly time. At twelve it was time. Out came the tiffin, warm and heavy and full of {lunches} for {all}. And it was stuck.',
          '‘I closed it well this morning,’ thought {hero}. ‘So that nothing could go wrong.’ That is how most things go wrong.',
        ],
      ],
      refrain: 'Chug-a-chug, rumble-rumble! And still no lunch.',
      tries: {
        any: [
          [
            '{who} sat on it. Hmmf! It did not open. But now it was warm!',
            '{who} put the tiffin under a suitcase, and the suitcase under somebody’s uncle. ‘Pressure,’ said {who}. Everybody waited from one station to the next. Up got the uncle, up came the suitcase, and there was the tiffin, a little flatter, and shut as never before.',
            'The uncle asked if he might sit on something else. It had been nice to be useful.',
          ],
          [
            '{who} pulled. Hmmmf! {who} pulled again. HMMMF! No lunch.',
            '{who} pulled until both ears were red. The lid stayed where it was. Only the smell came out, and that made it worse.',
            '‘It moved,’ said {who}. ‘That was the train,’ said the lady with the knitting.',
          ],
          [
            '{who} knocked on the lid. Tok, tok! ‘Come in!’ said a sleepy man up above.',
            '{who} knocked on the lid with a spoon. Tok, tok, tok. ‘Come in,’ said a sleepy man on the top berth.',
            'After that nobody could sleep up there any more, and the man came down to look. Now there was one more person with an opinion.',
          ],
          [
            '{who} took it to a big, strong wrestler. The wrestler pulled. Krrk! Off came the handle!',
            'In the next seat sat a real wrestler, with a real moustache. {who} handed over the tiffin. The wrestler breathed in, the whole coach breathed in, and krrrk! Off came the handle.',
            'The wrestler looked at the little handle in that enormous hand. ‘Please do not tell my mother,’ said the wrestler.',
          ],
        ],
        young: [
          [
            '{who} asked it nicely. ‘Please, tiffin?’ The tiffin said nothing.',
            '{who} put one cheek on the lid and asked it very nicely. Everybody waited. ‘It says it is thinking,’ said {who}.',
          ],
        ],
        grown: [
          [
            '{who} had a spoon for this. Bend! Now the spoon was a hook.',
            '{who} knew what to do, and put a spoon under the edge. There was a bend in the road, a bend in the river, and then a bend in the spoon.',
          ],
        ],
      },
      worse: [
        'Rumble! That was one more tummy. Rumble, rumble! That was the whole train.',
        'At the next station a man went by with hot samosas. By the time the money was out, the train was moving, and so were the samosas, the other way. ‘Ohhh,’ said the whole coach, all together.',
        '{hero} looked at the samosas until they were a small dot. Some goodbyes are harder than others.',
      ],
      idea: {
        old: [
          [
            '‘I know this tiffin,’ said {who}. ‘It does not like pulling. It likes a little push.’',
            '{who} took the tiffin and smiled at it like an old friend. ‘I carried this to my first job,’ said {who}. ‘It has never once listened to pulling. First you push it down. Then it thinks that it has won.’',
          ],
        ],
        young: [
          [
            '{who} looked from underneath. ‘There is an arrow! It turns!’',
            '{who} was already under the seat, looking at the tiffin from below, where nobody looks. ‘There is an arrow,’ said a voice from the floor. ‘It doesn’t pull. It turns.’',
          ],
        ],
        any: [
          [
            '{who} turned the tiffin upside down. There was a little arrow. ‘It turns!’',
            '{who} stopped pulling and just looked at it, all the way round, as you look at a person whom you have never really met. On the bottom was a tiny arrow. ‘It does not pull,’ said {who}. ‘It turns.’',
          ],
        ],
      },
      together: 'Now the whole coach wanted to help.',
      help: [
        ['{who} held the tiffin still.', '{who} held the tiffin still, because the train would not be still.'],
        ['{who} laid a newspaper. That was the table!', '{who} laid the table. It was a newspaper on two suitcases.'],
        ['‘Lunch is coming!’ called {who}.', '{who} went down the coach and told everybody that lunch was nearly there.'],
      ],
      works: [
        '{hero} gave it a little push and a little turn. POP! Mmmmm!',
        '{hero} gave it one small push and one small turn, with two fingers. Pop! The smell ran down the coach from the first seat to the last, and heads came up everywhere, like sunflowers.',
        'Nobody asked. Everybody looked out of the window, very politely, at nothing at all.',
      ],
      later: [
        '‘Tickets, please!’ said the ticket man. Then he smelled the {lunches}. ‘And one for me, please!’',
        'Then the ticket collector came. ‘Tickets, please,’ said the collector. ‘Tickets … tick …’ The collector’s nose had found the tiffin. ‘I must check this, too,’ said the collector, and checked it twice.',
        'The second one needed more pickle, and a lady with knitting had pickle. Somebody had bananas. Somebody had a whole onion and was very proud of it.',
      ],
      end: [
        [
          'One for you. One for you. One for the ticket man. And the last one? Half for {hero}, and half for a big, strong wrestler!',
          'There were nineteen {lunches} and twenty-three hungry people. So everybody broke a piece off and passed it on, and nobody got much. {hero} still says that it was the best lunch in India. The last {lunch} was shared with a very big wrestler, who cried a little. It was the pickle.',
        ],
        [
          'Everybody ate. Everybody shared. Then the tiffin was empty, and {hero} closed it. But not too tight!',
          'By {town} the tiffin was empty, and yet it was heavier than before. A lady with knitting had put in two guavas, a sleepy man some peanuts, and a very big wrestler a very small sweet. {hero} closed the lid. Not too tight.',
        ],
      ],
    },
    hi: {
      titles: ['ज़िद्दी टिफ़िन', 'पूरी रेल के लिए {lunches}'],
      details: [
        { lunch: 'पूरी', lunches: 'पूरियाँ', lunchesOf: 'पूरियों', town: 'जबलपुर' },
        { lunch: 'कचौड़ी', lunches: 'कचौड़ियाँ', lunchesOf: 'कचौड़ियों', town: 'जयपुर' },
      ],
      start: [
        [
          'छुक-छुक, छुक-छुक! खिड़की वाली सीट {all} को मिली। गुड़-गुड़! यह रेल बोली क्या? नहीं, पेट बोला! {hero} ने गोल-गोल टिफ़िन निकाला। पर टिफ़िन तो खुला ही नहीं।',
          '{town} की रेल लंबी थी, और सुबह उससे भी लंबी। खिड़की वाली सीट {all} को मिली थी। गुड़-गुड़! यह रेल की आवाज़ नहीं थी। ‘खाने का समय हो गया,’ {hero} ने कहा और गोल टिफ़िन निकाला। गरम {lunchesOf} की खुशबू आई। पर ढक्कन टस से मस नहीं हुआ।',
          'एक भूख ऐसी होती है जो सिर्फ रेल में मिलती है। वह पहले ही स्टेशन पर चढ़ती है और तुम्हारे पास आकर बैठ जाती है। {hero} को उसकी कोहनी साफ़ चुभ रही थी।',
        ],
        [
          'पों-ओं! रेल चली। {all} ने स्टेशन को टाटा किया। ‘अब खाएँ?’ {hero} ने पूछा। चमचम करता टिफ़िन निकला। पर अरे, यह तो अटक गया!',
          'रेल अभी स्टेशन से निकली भी नहीं थी कि {hero} ने पूछा, ‘खाना कब?’ ग्यारह बजे जवाब मिला, थोड़ी देर में। बारह बजे जवाब मिला, अब! {all} के लिए टिफ़िन भरकर {lunches} आई थीं। और टिफ़िन अटक गया।',
          '‘सुबह मैंने इसे कसकर बंद किया था,’ {hero} को याद आया। ‘ताकि कोई गड़बड़ न हो।’ ज़्यादातर गड़बड़ ऐसे ही होती है।',
        ],
      ],
      refrain: 'छुक-छुक, गुड़-गुड़! खाना कब?',
      tries: {
        any: [
          [
            '{who} ने टिफ़िन पर बैठकर देखा। हम्म्फ़! खुला नहीं। पर गरम हो गया!',
            '{who} ने टिफ़िन को अटैची के नीचे रखा, और अटैची को किसी के फूफाजी के नीचे। ‘दबाव से खुलेगा,’ {who} ने समझाया। एक स्टेशन से दूसरे स्टेशन तक इंतज़ार हुआ। फूफाजी उठे, अटैची उठी, और टिफ़िन थोड़ा चपटा हो चुका था, और पहले से भी पक्का बंद।',
            'फूफाजी ने पूछा कि और किसी चीज़ पर बैठना है क्या। काम आना उन्हें अच्छा लगा था।',
          ],
          [
            '{who} ने खींचा। हईशा! फिर खींचा। हईईशा! ढक्कन नहीं खुला।',
            '{who} ने इतना ज़ोर लगाया कि दोनों कान लाल हो गए। ढक्कन वहीं का वहीं। बस खुशबू बाहर आई, और भूख दुगनी हो गई।',
            '‘हिला! हिला!’ {who} ने कहा। ‘वह तो रेल हिली थी,’ स्वेटर बुनती आंटी बोलीं।',
          ],
          [
            '{who} ने ढक्कन बजाया। ठक-ठक! ऊपर से कोई बोला, ‘आ जाओ, दरवाज़ा खुला है!’',
            '{who} ने चम्मच से ढक्कन ठोका। ठक-ठक-ठक! ऊपर की बर्थ से एक नींद भरी आवाज़ आई, ‘आ जाओ, खुला है।’',
            'फिर उन अंकल की नींद भी उड़ गई। वे नीचे उतर आए। अब सलाह देने वाला एक और बढ़ गया।',
          ],
          [
            '{who} ने टिफ़िन पहलवान जी को दिया। पहलवान जी ने खींचा। कड़ाक! हैंडल टूट गया!',
            'बगल में एक सचमुच के पहलवान बैठे थे, सचमुच की मूँछों वाले। {who} ने टिफ़िन उन्हें पकड़ाया। पहलवान जी ने साँस भरी। पूरे डिब्बे ने साँस भरी। कड़ाक! हैंडल हाथ में आ गया।',
            'पहलवान जी ने अपनी बड़ी-सी हथेली पर वह छोटा-सा हैंडल देखा। ‘मेरी अम्मा को मत बताना,’ वे धीरे से बोले।',
          ],
        ],
        young: [
          [
            '{who} ने प्यार से कहा, ‘प्लीज़, टिफ़िन जी!’ टिफ़िन जी चुप।',
            '{who} ने ढक्कन पर गाल रखकर बड़े प्यार से कहा, ‘प्लीज़।’ सबने इंतज़ार किया। ‘यह अभी सोच रहा है,’ {who} ने खबर दी।',
          ],
        ],
        grown: [
          [
            '{who} ने चम्मच लगाया। टेढ़ा! अब चम्मच हुक बन गया।',
            '‘यह तो आसान है,’ {who} ने कहा और किनारे में चम्मच फँसाया। पटरी मुड़ी, नदी मुड़ी, और फिर चम्मच भी मुड़ गया।',
          ],
        ],
      },
      worse: [
        'गुड़-गुड़! एक और पेट बोला। गुड़-गुड़-गुड़! अब तो पूरी रेल बोली।',
        'अगले स्टेशन पर गरम समोसे वाला आया। जब तक पैसे निकले, रेल चल पड़ी। समोसे भी चल पड़े, उलटी तरफ। ‘अरे…’ पूरे डिब्बे के मुँह से एक साथ निकला।',
        '{hero} ने समोसों को तब तक देखा, जब तक वे एक छोटी-सी बिंदी नहीं बन गए। कुछ लोगों को टाटा करना बहुत मुश्किल होता है।',
      ],
      idea: {
        old: [
          [
            '‘इसे मैं जानूँ या तुम?’ {who} ने कहा। ‘इसे खींचो मत। ज़रा-सा दबाओ।’',
            '{who} ने टिफ़िन को ऐसे देखा, जैसे पुराना दोस्त मिला हो। ‘यह मेरी पहली नौकरी का टिफ़िन है। खींचने से इसने आज तक किसी की नहीं सुनी। पहले इसे दबाओ। फिर इसे लगता है कि यह जीत गया।’',
          ],
        ],
        young: [
          [
            '{who} ने नीचे से देखा। ‘यहाँ तो तीर बना है! इसे घुमाओ!’',
            '{who} ने सीट के नीचे से टिफ़िन को देखा, जहाँ से कोई नहीं देखता। फ़र्श से आवाज़ आई, ‘यहाँ एक तीर बना है। इसे खींचते नहीं, घुमाते हैं!’',
          ],
        ],
        any: [
          [
            '{who} ने टिफ़िन को उलटा किया। नीचे एक छोटा-सा तीर था। ‘इसे तो घुमाते हैं!’',
            '{who} ने खींचना छोड़ दिया और टिफ़िन को आराम से देखा, आगे से, पीछे से, नीचे से। नीचे एक छोटा-सा तीर बना था। ‘अरे, इसे खींचते नहीं, घुमाते हैं,’ {who} ने कहा।',
          ],
        ],
      },
      together: 'अब तो पूरा डिब्बा मदद करने लगा।',
      help: [
        ['{who} ने टिफ़िन को पकड़ा।', '{who} ने टिफ़िन को कसकर पकड़ा, क्योंकि रेल तो हिलना छोड़ने वाली नहीं थी।'],
        ['{who} ने अखबार बिछाया। मेज़ तैयार!', '{who} ने दो अटैचियों पर अखबार बिछाया, और मेज़ तैयार हो गई।'],
        ['‘खाना आ रहा है!’ {who} ने सबको बताया।', '{who} ने पूरे डिब्बे में खबर फैला दी कि खाना बस आने ही वाला है।'],
      ],
      works: [
        '{hero} ने ज़रा-सा दबाया, ज़रा-सा घुमाया। पट! वाह, क्या खुशबू!',
        '{hero} ने दो उँगलियों से ज़रा-सा दबाया, ज़रा-सा घुमाया। पट! खुशबू पहली सीट से आखिरी सीट तक दौड़ गई, और हर तरफ से सिर उठे, जैसे सूरजमुखी के फूल।',
        'माँगा किसी ने नहीं। सब बड़ी शराफ़त से खिड़की के बाहर देखने लगे, जहाँ देखने को कुछ था ही नहीं।',
      ],
      later: [
        '‘टिकट दिखाइए!’ टिकट वाले अंकल आए। फिर उन्होंने सूँघा। ‘और एक {lunch} भी दिखाइए!’',
        'तभी टिकट बाबू आए। ‘टिकट… टिक…’ उनकी नाक टिफ़िन तक पहुँच गई थी। ‘इसकी भी जाँच करनी पड़ेगी,’ वे बोले। और उन्होंने जाँच की। दो बार।',
        'दूसरी वाली के साथ अचार चाहिए था, और अचार एक आंटी के पास था, जो स्वेटर बुन रही थीं। किसी के पास केले निकले। किसी के पास एक पूरा प्याज़ था, और उसे उस पर बड़ा नाज़ था।',
      ],
      end: [
        [
          'एक आपकी। एक आपकी। एक टिकट वाले अंकल की। और आखिरी? आधी {hero} की, और आधी एक बड़े-से पहलवान की!',
          'उन्नीस {lunches} थीं और तेईस भूखे लोग। सबने एक-एक टुकड़ा तोड़ा और आगे बढ़ा दिया। पेट किसी का नहीं भरा, पर {hero} को आज भी वही खाना सबसे अच्छा लगता है। आखिरी {lunch} एक बड़े-से पहलवान जी के साथ बँटी। उनकी आँखों में आँसू आ गए। मिर्ची के।',
        ],
        [
          'सबने खाया। सबने बाँटा। टिफ़िन खाली हो गया, और {hero} ने उसे बंद किया। पर कसकर नहीं!',
          '{town} आते-आते टिफ़िन खाली हो चुका था, फिर भी पहले से भारी था। स्वेटर बुनने वाली आंटी ने उसमें दो अमरूद रख दिए थे, सोते हुए अंकल ने मूँगफली, और एक बड़े-से पहलवान ने एक छोटी-सी टॉफ़ी। {hero} ने ढक्कन लगाया। इस बार कसकर नहीं।',
        ],
      ],
    },
  },
};
