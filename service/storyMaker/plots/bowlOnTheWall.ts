import type { Plot } from '../plot';

/** Somebody new lives on the next roof, and a bowl of sugar does what no hello can. */
export const bowlOnTheWall: Plot = {
  themes: ['friendship', 'kindness'],
  cover: 'window',
  about:
    'friend friends neighbour neighbor neighbours new moving moved shy lonely alone dost dosti padosi naya akela akeli sharmila दोस्त पड़ोस नया नए अकेल शर्म',
  told: {
    en: {
      titles: ['The Bowl on the Wall', 'A Little Sugar, Please'],
      details: [
        { first: 'two laddoos', sweet: 'laddoo', second: 'a mango, with a face drawn on it' },
        { first: 'two hot pakoras', sweet: 'pakora', second: 'seven cherries and a button' },
      ],
      start: [
        [
          'Somebody new lived next door! Over the wall {all} saw a nose. Just a nose! ‘Hello, nose!’ said {hero}. And the nose was gone.',
          'On Monday a lorry had come, with beds on top and a parrot in front. Now somebody lived in the house next door. From the roof {all} could see a wall, and on the wall ten fingers, and above the fingers a nose. ‘Hello!’ said {hero}. The fingers went away, and took the nose with them.',
          '{hero} knew those fingers. Not these ones. But everybody has been new once, and has held on to something.',
        ],
        [
          'Peep! Who looks over the wall? Two eyes! Who lives there? Somebody new! {all} waved. And the eyes? Gone!',
          'The wall between the two roofs was exactly as high as a nose. {all} found this out on Monday, because from the other side a nose was looking over it. It belonged to somebody new. ‘Do you want to play?’ called {hero}. There was a long silence. Then the nose went down, slowly, like the sun.',
          '‘Too loud,’ thought {hero}. ‘Or too soon.’ It is hard to know how big a hello should be.',
        ],
      ],
      refrain: 'Peep! There was the nose. And peep! It was gone.',
      tries: {
        any: [
          [
            '{who} played the drum. Dum-dum-dum! Who came? The whole street! Only the nose did not.',
            '{who} took two lids and a bucket, and gave a concert. It was a great success. The milkman came, and the twins from number nine, and a man who was collecting for a new bridge. They all looked over the wall. And the nose went in and locked the door.',
            'A hundred people are no company at all, if you do not know one of them.',
          ],
          [
            '{who} shouted, ‘HELLO!’ Bang! went a window.',
            '{who} tried a bigger hello, with both hands around the mouth. The parrot next door said, ‘HELLO!’ The milkman said, ‘HELLO!’ But next door a window closed, quite softly.',
            '‘At least the parrot likes me,’ said {who}. ‘HELLO!’ said the parrot. It said that until Thursday.',
          ],
          [
            '{who} folded a paper plane. Whee! Over the wall! Plop! Into the soup!',
            '{who} wrote ‘Come and play’ on a paper plane, and threw it. It was a beautiful throw. It went over the wall, round the water tank and in at the kitchen window. Plop. It came back a little later. It was yellow, and it smelled of dal.',
            'On the other side somebody had written something. But it was all haldi now. You could read only ‘… ry’.',
          ],
          [
            '{who} did a funny dance. Oops! Into the washing! Now the washing danced, too.',
            '{who} did the dance that always makes people laugh, the one with the elbows. At the best part there was a bed sheet. Then there was no more {who}, only a ghost, who walked into the water tank. Next door somebody giggled. Just once.',
            '‘Did you hear that?’ said the ghost. It was not much. But it was a beginning.',
          ],
        ],
        young: [
          [
            '{who} put a toy on the wall. A crow took it for a ride!',
            '{who} put the second-best toy on the wall, as a present. Not the best one. The second-best. A crow came and tried it on.',
          ],
        ],
      },
      worse: [
        'Then it rained. Nobody on the roof. No nose. No eyes. Only a wet, wet wall.',
        'Then it rained for three days, and nobody went up to any roof. There was a parrot next door, and {hero} could hear it through the wall. It had learned a new word. ‘Bored,’ said the parrot. ‘Bored, bored.’ A parrot only says what it hears.',
        '‘So there are two of us,’ thought {hero}.',
      ],
      idea: {
        old: [
          [
            '‘Do not give,’ said {who}. ‘Ask! Ask for a little sugar.’',
            '‘When I came to this street, I knew nobody,’ said {who}. ‘Everybody was so kind. They all wanted to help me, and I wanted to hide. Then one day the bell rang, and somebody needed an onion from me. From me! That was the day I came home.’',
          ],
        ],
        young: [
          [
            '{who} was making lemonade. ‘No sugar! Shall we ask next door?’',
            '{who} was making lemonade, and it was terrible. ‘There is no sugar left,’ said {who}. ‘But next door they must have some. They have a parrot.’ That was not a reason. But it was a very good idea.',
          ],
        ],
        any: [
          [
            '{who} made tea. ‘No sugar! Let’s ask next door!’',
            '{who} looked into the sugar tin, and there was one ant in it, looking back. ‘All this time we have been giving,’ said {who}. ‘Perhaps it’s nicer to be asked.’',
          ],
        ],
      },
      together: 'Everybody came up to the roof for this.',
      help: [
        ['{who} found the best bowl.', '{who} chose the bowl. Not too big. You should not look greedy.'],
        ['{who} hid behind the tank, and peeped.', '{who} hid behind the water tank, and could be seen from everywhere.'],
        ['{who} taught the parrot ‘please’.', '{who} taught the parrot to say ‘please’, to be on the safe side.'],
      ],
      works: [
        '{hero} put an empty bowl on the wall. ‘A little sugar, please?’ Ten fingers came. They took the bowl. And it came back full!',
        '{hero} put an empty bowl on the wall, and said, not too loudly, ‘Could you give us a little sugar?’ For a while there was only the bowl. Then came ten fingers. Then it was gone. Then it was back, and so full that the sugar stood in it like a small white mountain.',
        'And behind the mountain there was a nose. This time it stayed.',
      ],
      later: [
        'You never give back an empty bowl! In went {first}. Over it went. Back it came. And what was in it now? {Second}!',
        'Now, everybody knows that you can’t give back an empty bowl. So {hero} put in {first}. And next door they knew it as well. So it came back with {second}. By Friday the bowl had crossed the wall nineteen times, and it had never once been empty.',
        'Once there was only a note in it. ‘What is your name?’ {hero} wrote it down very carefully, and put a {sweet} on top, so that it would not blow away.',
      ],
      end: [
        [
          'Now there is a stool on this side. There is a stool on that side. And on the wall, in the middle, sit two friends and a bowl.',
          'There is a stool on this side now, and one on the other. In the evening two people sit on top of the wall with a bowl between them. Whose bowl is it? {hero} says that it belongs next door. Next door they say that it belongs to {hero}. So it can never stop.',
        ],
        [
          '‘HELLO!’ says the parrot next door every morning. ‘HELLO!’ says {hero}. And ‘hello,’ says the nose. It has a very nice voice.',
          'Later {hero} asked, ‘Why did you never say hello?’ ‘I did,’ said the new friend. ‘Every time. Only very quietly.’ So now they have two hellos, a big one for the rest of the street, and a small one for each other.',
        ],
      ],
    },
    hi: {
      titles: ['दीवार पर कटोरी', 'थोड़ी-सी चीनी मिलेगी?'],
      details: [
        { first: 'दो लड्डू', sweet: 'लड्डू', second: 'एक आम, जिस पर मुँह बना था' },
        { first: 'दो गरम पकौड़े', sweet: 'पकौड़ा', second: 'सात बेर और एक बटन' },
      ],
      start: [
        [
          'पड़ोस में कोई नया आया! {all} को दीवार के ऊपर एक नाक दिखी। बस एक नाक! ‘नमस्ते, नाक!’ {hero} ने कहा। और नाक गायब!',
          'सोमवार को एक ट्रक आया था, ऊपर पलंग, आगे तोता। अब पड़ोस वाले घर में कोई रहता था। {all} को अपनी छत से क्या दिखा? एक दीवार। दीवार पर दस उँगलियाँ। और उँगलियों के ऊपर एक नाक। ‘नमस्ते!’ {hero} ने कहा। उँगलियाँ चली गईं, और नाक को भी साथ ले गईं।',
          '{hero} को वे उँगलियाँ जानी-पहचानी लगीं। नया तो कभी न कभी हर कोई होता है। और तब किसी न किसी चीज़ को पकड़कर रखना पड़ता है।',
        ],
        [
          'ताक-झाँक! दीवार के ऊपर कौन? दो आँखें! {all} ने हाथ हिलाया। और आँखें? गायब!',
          'दोनों छतों के बीच की दीवार ठीक एक नाक जितनी ऊँची थी। यह बात {all} को सोमवार को पता चली, क्योंकि उस तरफ से एक नाक झाँक रही थी। एकदम नई नाक। ‘खेलोगे?’ {hero} ने पूछा। देर तक कोई जवाब नहीं आया। फिर नाक धीरे-धीरे डूब गई, सूरज की तरह।',
          '‘ज़्यादा ज़ोर से हो गया,’ {hero} ने सोचा। ‘या ज़्यादा जल्दी।’ कौन जाने, एक नमस्ते कितनी बड़ी होनी चाहिए!',
        ],
      ],
      refrain: 'ताक! नाक आई। झाँक! नाक गई।',
      tries: {
        any: [
          [
            '{who} ने ढोल बजाया। ढम-ढम-ढम! कौन आया? पूरी गली! बस नाक नहीं आई।',
            '{who} ने दो ढक्कन और एक बाल्टी लेकर महफ़िल जमा दी। बहुत भीड़ हुई। दूध वाला आया, नौ नंबर वाले जुड़वाँ आए, और एक अंकल आए, जो नए पुल के लिए चंदा माँग रहे थे। सबने दीवार के पार झाँका। और नाक ने अंदर जाकर कुंडी लगा ली।',
            'सौ लोगों के बीच भी कोई अकेला हो सकता है, अगर उनमें से एक को भी न जानता हो।',
          ],
          [
            '{who} ने ज़ोर से कहा, ‘नमस्तेऽऽ!’ फटाक! खिड़की बंद।',
            '{who} ने और बड़ी नमस्ते भेजी, मुँह पर दोनों हाथ लगाकर। पड़ोस का तोता बोला, ‘नमस्ते!’ दूध वाला बोला, ‘नमस्ते!’ पर पड़ोस में एक खिड़की हौले से बंद हो गई।',
            '‘चलो, तोते को तो पसंद आई,’ {who} ने कहा। ‘नमस्ते!’ तोता बोला। वह गुरुवार तक यही बोलता रहा।',
          ],
          [
            '{who} ने कागज़ का जहाज़ उड़ाया। सर्र! दीवार के पार! छप! दाल के अंदर!',
            '{who} ने कागज़ के जहाज़ पर लिखा, ‘खेलने आओ,’ और उसे उड़ा दिया। क्या उड़ान थी! दीवार के पार, टंकी के पीछे से, सीधे रसोई की खिड़की में। छप! थोड़ी देर में जहाज़ लौट आया। अब वह पीला था, और उसमें से दाल की खुशबू आ रही थी।',
            'पीछे किसी ने कुछ लिखा भी था। पर हल्दी ने सब मिटा दिया। बस आखिर का ‘…ना’ बचा था। वह ‘आना’ था या ‘ना’, कौन जाने!',
          ],
          [
            '{who} ने मज़ेदार नाच दिखाया। अरे, चादर में फँस गए पैर! अब चादर भी नाची।',
            '{who} ने वह वाला नाच दिखाया, जिस पर सब हँसते हैं, कोहनियों वाला। बीच में एक चादर आ गई। फिर छत पर बस एक भूत नाच रहा था, जो सीधा टंकी से टकराया। पड़ोस से हँसी की आवाज़ आई। बस एक बार।',
            '‘सुना?’ भूत ने चादर के अंदर से पूछा। हँसी छोटी-सी थी। पर शुरुआत ऐसे ही होती है।',
          ],
        ],
        young: [
          [
            '{who} ने दीवार पर एक खिलौना रखा। कौआ उसे घुमाने ले गया!',
            '{who} ने दीवार पर एक खिलौना रख दिया, तोहफ़े में। सबसे अच्छा वाला नहीं। उसके बाद वाला। एक कौआ आया और उसे अपने घर ले गया।',
          ],
        ],
      },
      worse: [
        'फिर बारिश आ गई। छत पर कोई नहीं। न नाक, न आँखें। बस एक गीली, गीली दीवार।',
        'फिर तीन दिन बारिश होती रही, और छत पर कोई नहीं गया। पड़ोस में एक तोता था, और {hero} को दीवार के पार से उसकी आवाज़ आती थी। उसने एक नई बात सीख ली थी। ‘मन नहीं लगता,’ तोता बोलता था। ‘मन नहीं लगता।’ और तोता वही बोलता है, जो घर में सुनता है।',
        '{hero} के मन में आया, ‘तो उधर भी वही हाल है।’',
      ],
      idea: {
        old: [
          [
            '‘कुछ दो मत,’ {who} ने कहा। ‘कुछ माँगो! थोड़ी-सी चीनी।’',
            '{who} को अपने पुराने दिन याद आए। ‘इस गली में मुझे भी कोई नहीं जानता था। सब मदद करने आते थे, और मेरा मन करता था कि छिप जाऊँ। फिर एक दिन घंटी बजी, और किसी को मुझसे एक प्याज़ चाहिए था। मुझसे! बस, उस दिन यह घर अपना हो गया।’',
          ],
        ],
        young: [
          [
            '{who} ने नींबू पानी बनाया। ‘चीनी तो है ही नहीं! पड़ोस से माँगें?’',
            '{who} ने नींबू पानी बनाया, और वह बहुत ही खट्टा था। ‘चीनी खत्म है,’ {who} ने कहा। ‘पर पड़ोस में तो होगी। उनके पास तोता भी है।’ इन दोनों बातों का कोई मेल नहीं था। पर बात बहुत अच्छी थी।',
          ],
        ],
        any: [
          [
            '{who} ने चाय बनाई। ‘अरे, चीनी नहीं है! पड़ोस से माँगें?’',
            '{who} ने चीनी का डिब्बा खोला। उसमें बस एक चींटी थी, जो ऊपर देख रही थी। ‘अब तक तो देना ही देना हुआ,’ {who} ने कहा। ‘हो सकता है, उन्हें अच्छा लगे कि कोई उनसे कुछ माँगे।’',
          ],
        ],
      },
      together: 'यह देखने के लिए सब छत पर आ गए।',
      help: [
        ['{who} ने सबसे अच्छी कटोरी चुनी।', 'कटोरी {who} ने चुनी। बहुत बड़ी नहीं। लालची भी तो नहीं लगना चाहिए।'],
        ['{who} ने टंकी के पीछे से झाँका।', '{who} ने टंकी के पीछे छिपकर देखा, पर दोनों कान बाहर ही रह गए।'],
        ['{who} ने तोते को ‘प्लीज़’ सिखाया।', '{who} ने तोते को ‘प्लीज़’ बोलना सिखाया। क्या पता, काम आ जाए।'],
      ],
      works: [
        '{hero} ने दीवार पर खाली कटोरी रखी। ‘थोड़ी-सी चीनी मिलेगी?’ दस उँगलियाँ आईं। कटोरी गई। और भरकर लौटी!',
        '{hero} ने दीवार पर एक खाली कटोरी रखी और कहा, ज़्यादा ज़ोर से नहीं, ‘थोड़ी-सी चीनी मिलेगी?’ कुछ देर बस कटोरी थी। फिर दस उँगलियाँ आईं। फिर कटोरी नहीं थी। और फिर वह लौटी, इतनी भरी हुई कि चीनी उसमें बर्फ़ के पहाड़ जैसी खड़ी थी।',
        'और उस पहाड़ के पीछे एक नाक थी। इस बार वह कहीं नहीं गई।',
      ],
      later: [
        'खाली कटोरी कोई लौटाता है क्या? उसमें गए {first}। कटोरी उधर गई। कटोरी इधर आई। अब उसमें क्या था? {second}!',
        'अब यह तो सब जानते हैं कि कटोरी खाली नहीं लौटाते। {hero} ने उसमें {first} रख दिए। यह बात पड़ोस में भी सबको पता थी। तो उसमें लौटा क्या? {second}! शुक्रवार तक कटोरी उन्नीस बार दीवार पार कर चुकी थी, और एक बार भी खाली नहीं।',
        'एक बार उसमें सिर्फ एक पर्ची आई। ‘तुम्हारा नाम क्या है?’ {hero} ने बड़े ध्यान से नाम लिखा, और ऊपर एक {sweet} रख दिया, ताकि पर्ची उड़ न जाए।',
      ],
      end: [
        [
          'अब एक स्टूल इधर है। एक स्टूल उधर है। और दीवार पर बैठते हैं दो दोस्त, और बीच में एक कटोरी।',
          'अब एक स्टूल इस तरफ है, और एक उस तरफ। शाम को दीवार पर दो दोस्त बैठते हैं, और बीच में कटोरी। कटोरी है किसकी? {hero} से पूछो, तो पड़ोस वालों की। पड़ोस में पूछो, तो {hero} की। इसलिए यह बात कभी खत्म ही नहीं होगी।',
        ],
        [
          '‘नमस्ते!’ रोज़ सुबह पड़ोस का तोता बोलता है। ‘नमस्ते!’ {hero} का जवाब जाता है। और फिर नाक भी कहती है, ‘नमस्ते।’ कितनी प्यारी आवाज़ है!',
          'बाद में {hero} ने पूछा, ‘तुमने पहले कभी नमस्ते क्यों नहीं की?’ ‘की तो थी,’ जवाब आया। ‘हर बार। बस, बहुत धीरे से।’ इसलिए अब उनके पास दो नमस्ते हैं। एक बड़ी, बाकी गली के लिए। और एक छोटी, एक-दूसरे के लिए।',
        ],
      ],
    },
  },
};
