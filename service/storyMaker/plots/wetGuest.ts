import type { Plot } from '../plot';

/** Somebody small sits in the rain and is afraid of the tall people who want to help. */
export const wetGuest: Plot = {
  themes: ['kindness', 'friendship'],
  cover: 'rain',
  about: 'dog puppy cat kitten pet rain monsoon stray scared kutta billi pilla baarish barish कुत्त बिल्ली पिल्ल बारिश बरसात',
  soft: true,
  told: {
    en: {
      titles: ['The {Pet} Under the {Under}', 'Very Small and Very Wet'],
      details: [
        { pet: 'puppy', under: 'scooter', cry: 'Oo-oo!' },
        { pet: 'kitten', under: 'fruit cart', Under: 'Fruit Cart', cry: 'Mee-oo!' },
      ],
      start: [
        [
          'Rain! Rain on the roof. Rain on the road. Rain on {all}! And then, a tiny voice. ‘{cry}’ Who was that, under the {under}? A small, wet {pet}!',
          'The rain caught {all} half-way home, with one umbrella and a bag of tomatoes. ‘{cry}’ said something. It was not the tomatoes. Under the {under} sat a very small, very wet {pet}.',
          '‘If I walk on now,’ thought {hero}, ‘I will hear that voice all night.’ Both shoes were full of water already. There was really nothing left to lose.',
        ],
        [
          'Drip, drop, drip! Home ran {all}, quick, quick! ‘{cry}’ Stop! Who said that? Under the {under} sat a {pet}, as wet as a sponge.',
          'First came the thunder, then the rain, and then {all}, running for home with a newspaper for a roof. ‘{cry}’ said the {under}. But a {under} does not cry. Behind its wheel sat a {pet}, no bigger than a slipper and twice as wet.',
          'People ran past. Everybody had somewhere dry to go. ‘Not this one,’ thought {hero}, and stood still, and the newspaper slowly turned to soup.',
        ],
      ],
      refrain: '‘{cry}’ said the {pet}, and stayed where it was.',
      tries: {
        any: [
          [
            '{who} said it, too. ‘{cry}’ The {pet} listened. But what did it mean? Oh dear. It hid its face!',
            '{who} tried it in the {pet}’s own language. ‘{cry}’ said {who}. The {pet} put its head on one side. ‘{cry}’ said {who} again, with more feeling. It must have meant something else. The {pet} looked deeply shocked, and hid its face.',
            'Two people at the bus stop looked rather shocked as well.',
          ],
          [
            '{who} called, ‘Come, come, come!’ Oh dear. The {pet} went back, back, back.',
            '‘Come here!’ called {who}, in a voice that stops buses. The {pet} went back as far as a {pet} can go.',
            '‘I only wanted to be heard,’ said {who}. ‘We heard you,’ said a lady on the third floor.',
          ],
          [
            '{who} put down a biscuit. Yum! But who ate it? A crow!',
            '{who} put down a biscuit and stepped back. The biscuit grew soft. Then a crow came down, looked left, looked right, and took it home.',
            'It had been the last one, too. ‘At least somebody is happy,’ said {who}. ‘Kaa,’ said the crow, with its mouth full.',
          ],
          [
            '{who} held out the umbrella. Whoosh! The {pet} hid its nose.',
            '{who} found a big umbrella and held it out, to be kind. But from below, an umbrella is a giant black bat. Whoosh! The {pet} put both paws over its nose.',
            '‘Sorry,’ said {who}, and shut it again. By now it made no difference to anybody.',
          ],
        ],
        grown: [
          [
            '{who} reached in with one long arm. Out came an old ball. No {pet}!',
            '{who} lay down on one side and reached in, right up to the shoulder. Out came an old tennis ball, a bottle top and a very black arm. No {pet}.',
            '‘So that is where the ball went,’ said {who}. It had been missing since the summer.',
          ],
        ],
      },
      worse: [
        'Boom! went the sky. The {pet} shook and shook.',
        'Then the sky went BOOM. The lamp in the lane blinked and went out, and the {pet} shook so much that the {under} began to rattle.',
        'Nobody had a good idea. {hero} had a bad one, about a fishing net, and was glad not to have said it aloud.',
      ],
      idea: {
        old: [
          [
            '‘Do not call,’ said {who}. ‘Sit, and look at the sky. Then little ones come.’',
            '{who} remembered a calf, long ago, that was afraid of everybody. ‘Nobody could catch it,’ said {who}. ‘Then my father sat down in the grass and looked at the clouds. And it came to see what was so interesting.’',
          ],
        ],
        young: [
          [
            '{who} sat down low, and looked up. ‘Oh! From here, people are giants!’',
            '{who} bent down until one ear was in a puddle, and saw what the {pet} saw: knees, more knees, and a sky full of umbrellas. ‘From down here, people are giants,’ said {who}.',
          ],
        ],
        any: [
          [
            '{who} sat down to tie a shoe, and looked up. ‘Oh! From here, people are giants!’',
            '{who} bent down to tie a shoelace, and looked up. From there, even the little postman was a giant. ‘Oh,’ said {who}. ‘No wonder.’',
          ],
        ],
      },
      together: 'So everybody sat down in the rain.',
      help: [
        ['{who} sat in a puddle. Plop!', '{who} chose a puddle to sit in, and said that it was a warm one.'],
        ['{who} found a cloud like a samosa.', '{who} found a cloud that looked like a samosa, and then one that looked like chutney.'],
        ['{who} let the rain drip off one nose.', '{who} let a drop hang from the tip of the nose, and did not wipe it off.'],
      ],
      works: [
        '{hero} sat down and did nothing. Nothing at all. Out came a paw. Out came a nose. Out came all of it!',
        '{hero} sat down, right there in the wet, and watched the sky as if it was a film. Out came one paw. Then a nose. Then something cold and damp sat down on {hero}’s foot.',
        '‘Do not move,’ thought {hero}. It is very hard not to move when you are so happy.',
      ],
      later: [
        'At home the cooker whistled. Pheee! Under the bed ran the {pet}! What did {hero} do? Nothing at all. And out came a nose.',
        'At home the pressure cooker whistled, and the {pet} shot under the bed. This time {hero} knew what to do. {hero} lay down on the floor, looked at the ceiling and thought about mangoes. Out came a nose.',
        'They looked at each other for a while, nose to nose. ‘That was only the dal,’ said {hero}. ‘It does that every day. You will get used to it. I did.’',
      ],
      end: [
        [
          'A dry towel. Some warm milk. And where does the {pet} sleep now? In {hero}’s shoe!',
          'It took one towel, one bowl of warm milk and no more calling. The {pet} fell asleep in {hero}’s left shoe, and has slept there ever since. If you ever see {hero} hop to the gate in one shoe, now you know why.',
        ],
        [
          'There was a towel for the {pet}, and hot pakoras for {all}. ‘What is your name?’ asked {hero}. The {pet} looked at the plate. So now its name is Pakora!',
          'That evening there was a towel for the {pet} and a plate of hot pakoras for {all}. ‘It needs a name,’ said {hero}. The {pet} looked at the plate, and then at {hero}, and then at the plate. So now it is called Pakora, and it comes at once. You only have to say it softly.',
        ],
      ],
    },
    hi: {
      titles: ['{under} के नीचे कौन?', 'भीगा-भीगा मेहमान'],
      details: [
        { pet: 'पिल्ला', petOf: 'पिल्ले', under: 'स्कूटर', cry: 'कूँ-कूँ!' },
        { pet: 'बिलौटा', petOf: 'बिलौटे', under: 'ठेले', cry: 'म्याऊँ!' },
      ],
      start: [
        [
          'बारिश आई, छम-छम-छम! {all} ने घर की तरफ दौड़ लगाई। तभी आवाज़ आई, ‘{cry}’ अरे, {under} के नीचे कौन? नन्हा-सा, भीगा-सा {pet}!',
          'आधे रास्ते में बारिश ने {all} को पकड़ लिया। पास में था एक छाता और टमाटर का थैला। ‘{cry}’ कोई बोला। पर टमाटर तो बोलते नहीं! {under} के नीचे एक नन्हा-सा {pet} बैठा था, पूरा भीगा हुआ।',
          '{hero} ने सोचा, ‘इसे यहीं छोड़ दिया, तो यह आवाज़ रात भर कानों में रहेगी।’ जूतों में पानी तो भर ही चुका था। अब और क्या भीगता?',
        ],
        [
          'टप! टप! टपाटप! {all} के सिर पर बारिश! ‘{cry}’ रुको, यह कौन बोला? {under} के नीचे एक {pet} था, पोंछे जैसा गीला।',
          'पहले बादल गरजा, फिर पानी बरसा। {all} ने अखबार को छत बनाया और घर की तरफ दौड़ लगाई। ‘{cry}’ आवाज़ {under} के नीचे से आई। पहिये के पीछे एक {pet} बैठा था, चप्पल जितना छोटा और दुगना गीला।',
          'लोग पास से भागे जा रहे थे। सबके पास जाने को एक सूखा घर था। ‘इसके पास नहीं है,’ {hero} ने सोचा, और पैर वहीं रुक गए। अखबार की छत धीरे-धीरे दलिया बन गई।',
        ],
      ],
      refrain: '‘{cry}’ और वह वहीं का वहीं।',
      tries: {
        any: [
          [
            '{who} ने भी कहा, ‘{cry}’ अरे, इसका मतलब क्या था? {petOf} ने मुँह छिपा लिया!',
            '{who} ने उसी की बोली में बात की। ‘{cry}’ {petOf} ने गरदन टेढ़ी की। ‘{cry}’ {who} ने फिर कहा, इस बार पूरे दिल से। पता नहीं, इसका क्या मतलब निकला। {petOf} ने शर्म से मुँह छिपा लिया।',
            'बस स्टॉप पर खड़े दो लोगों ने भी।',
          ],
          [
            '{who} ने पुकारा, ‘आ जा, आ जा, आ जा!’ अरे रे! {pet} और पीछे खिसक गया।',
            '‘इधर आ!’ {who} ने ऐसी आवाज़ लगाई कि एक बस रुक गई। {pet} पीछे खिसका, और पीछे, जहाँ तक खिसक सकता था।',
            '‘मैंने तो बस इसे बुलाया था,’ {who} ने कहा। तीसरी मंज़िल से एक आंटी बोलीं, ‘हमने भी सुन लिया!’',
          ],
          [
            '{who} ने एक बिस्कुट रखा। पर खाया किसने? कौए ने!',
            '{who} ने एक बिस्कुट रखा और दो कदम पीछे हटकर इंतज़ार किया। बिस्कुट भीगकर नरम हो गया। तभी एक कौआ उतरा, इधर देखा, उधर देखा, और बिस्कुट लेकर उड़ गया।',
            'वह आखिरी बिस्कुट था। ‘चलो, किसी का तो पेट भरा,’ {who} ने कहा। ‘काँव,’ कौआ भरे मुँह से बोला।',
          ],
          [
            '{who} ने छाता खोला। फड़ाक! {pet} डरकर सिमट गया।',
            '{who} ने प्यार से एक बड़ा छाता आगे किया। पर नीचे से देखो, तो छाता बहुत बड़ा चमगादड़ लगता है। फड़ाक! {petOf} ने दोनों पंजे नाक पर रख लिए।',
            '‘माफ़ करना,’ {who} ने कहा और छाता बंद कर दिया। अब भीगने को बचा ही क्या था!',
          ],
        ],
        grown: [
          [
            '{who} ने लंबा हाथ अंदर डाला। निकली क्या? पुरानी गेंद!',
            '{who} ने कंधे तक हाथ अंदर डाल दिया। बाहर क्या आया? एक पुरानी गेंद, एक ढक्कन और कोयले जैसा काला हाथ। {pet} नहीं आया।',
            '‘अच्छा, तो गेंद यहाँ थी!’ {who} ने कहा। गरमियों से उसकी तलाश चल रही थी।',
          ],
        ],
      },
      worse: [
        'गड़-गड़-गड़ाम! बादल गरजा। {pet} थर-थर काँपने लगा।',
        'तभी बादल ज़ोर से गरजा। गली की बत्ती झपकी और बुझ गई। {pet} इतना काँपा कि ऊपर का लोहा भी खड़-खड़ करने लगा।',
        'किसी को कुछ नहीं सूझा। {hero} को एक बात सूझी थी, मछली वाले जाल की। अच्छा हुआ कि वह मुँह से नहीं निकली।',
      ],
      idea: {
        old: [
          [
            '‘बुलाओ मत,’ {who} ने कहा। ‘बैठ जाओ, और बादल देखो। छोटे बच्चे अपने आप आते हैं।’',
            '{who} को बहुत पुरानी बात याद आई। ‘हमारे गाँव में एक बछड़ा था, सबसे डरता था। मेरे पिताजी ने उसे कभी नहीं बुलाया। बस घास पर बैठकर बादल देखते रहे। बछड़ा खुद देखने आ गया कि ऊपर ऐसा क्या है।’',
          ],
        ],
        young: [
          [
            '{who} ने नीचे बैठकर ऊपर देखा। ‘अरे! यहाँ से तो लोग पहाड़ लगते हैं!’',
            '{who} ने इतना झुककर देखा कि एक कान पानी में चला गया। नीचे से क्या दिखा? घुटने, और घुटने, और काले-काले छाते। ‘यहाँ से तो लोग पहाड़ लगते हैं,’ {who} ने कहा।',
          ],
        ],
        any: [
          [
            '{who} ने झुककर जूते का फ़ीता बाँधा, और ऊपर देखा। ‘अरे! यहाँ से तो लोग पहाड़ लगते हैं!’',
            'जूते का फ़ीता खुल गया था। {who} ने नीचे बैठकर उसे बाँधा, और फिर ऊपर देखा। वहाँ से तो छोटे-से डाकिया भैया भी पहाड़ लग रहे थे। ‘अच्छा!’ {who} ने कहा। ‘तभी तो!’',
          ],
        ],
      },
      together: 'फिर तो सब वहीं बारिश में बैठ गए।',
      help: [
        ['{who} को बैठने के लिए पानी मिला। छप!', '{who} ने बैठने के लिए पानी वाला गड्ढा चुना, और कहा कि पानी गुनगुना है।'],
        ['{who} को समोसे जैसा बादल दिखा।', '{who} को एक बादल समोसे जैसा दिखा, और दूसरा चटनी जैसा।'],
        ['{who} की नाक से बूँद टपकी। टप!', '{who} की नाक पर एक बूँद लटकी रही, और किसी ने उसे पोंछा नहीं।'],
      ],
      works: [
        '{hero} ने नीचे बैठकर कुछ नहीं किया। बिलकुल कुछ नहीं। पहले एक पंजा आया। फिर नाक आई। फिर पूरा {pet} आ गया!',
        '{hero} ने वहीं पानी में आसन जमाया और आसमान को ऐसे देखा, जैसे वहाँ फ़िल्म चल रही हो। पहले एक पंजा बाहर आया। फिर नाक। फिर कोई ठंडी-ठंडी, गीली-गीली चीज़ {hero} के पैर पर आकर बैठ गई।',
        '‘हिलना मत,’ {hero} ने अपने आप से कहा। इतनी खुशी में बिना हिले बैठना कितना मुश्किल होता है!',
      ],
      later: [
        'घर में कुकर की सीटी बजी। फीईई! {pet} पलंग के नीचे! {hero} ने क्या किया? कुछ नहीं। और नाक बाहर आ गई।',
        'घर में कुकर ने सीटी मारी, और {pet} सीधा पलंग के नीचे। पर अब {hero} को सब पता था। {hero} ने फ़र्श पर लेटकर छत को देखा और आम के बारे में सोचा। थोड़ी देर में एक नाक बाहर आई।',
        'दोनों ने एक-दूसरे को देखा, नाक से नाक मिलाकर। ‘वह तो बस दाल थी,’ {hero} ने समझाया। ‘रोज़ ऐसे ही चिल्लाती है। आदत पड़ जाएगी।’',
      ],
      end: [
        [
          'सूखा तौलिया। गुनगुना दूध। और अब {pet} कहाँ सोता है? {hero} के जूते में!',
          'एक तौलिया, एक कटोरी गुनगुना दूध, और {pet} {hero} के बाएँ जूते में सो गया। तब से वही उसका घर है। इसलिए अगर {hero} के एक पैर में जूता दिखे और दूसरे में चप्पल, तो हँसना मत। अंदर कोई सो रहा है।',
        ],
        [
          'फिर घर में गरम-गरम पकौड़े बने। ‘तेरा नाम क्या है?’ {hero} ने पूछा। {petOf} ने प्लेट को देखा। बस, नाम पड़ गया पकौड़ा!',
          'शाम को {pet} तौलिये में था और पकौड़े प्लेट में। ‘इसका नाम क्या रखें?’ {hero} ने पूछा। {petOf} ने प्लेट को देखा, फिर {hero} को, फिर प्लेट को। तब से उसका नाम पकौड़ा है। धीरे से पुकारो, तो झट से आता है।',
        ],
      ],
    },
  },
};
