import type { Plot } from '../plot';

/** A bicycle always goes where one looks, and that is the trouble. */
export const wobblyBicycle: Plot = {
  themes: ['courage', 'family'],
  cover: 'garden',
  about:
    'bicycle cycle bike learn learning ride riding fall fell swim swimming try practice practise skate kulfi saikil seekhna girna koshish साइकिल सीख गिर कोशिश तैर',
  told: {
    en: {
      titles: ['The Bicycle That Loved Trees', 'Wobble, Wobble, Kulfi!'],
      details: [
        { tree: 'neem tree', colour: 'green' },
        { tree: 'mango tree', colour: 'red' },
      ],
      start: [
        [
          'Ting-ting! At five o’clock comes the kulfi man. Far, far down the lane! Out came {all}, with a {colour} bicycle. Off went {hero}! Wobble … wobble … bump! Hello, tree!',
          'Every day at five the kulfi man stops at the far end of the lane, and at ten past five the kulfi is gone. On foot it is too far. So on Monday out came {all}, with an old {colour} bicycle. {hero} got on. The bicycle went left, it went right, and then it went straight to the {tree} and leaned on it, like an old friend.',
          '‘There is only one tree in the whole lane,’ thought {hero}. ‘How did I find it?’',
        ],
        [
          'The bicycle was {colour}. It had a bell. Ting! It had two wheels. Oh. Only two? ‘To the kulfi man!’ called {all}. Wobble, wobble, bump! Into the tree!',
          'Grandfathers and goats have ridden on it, and once a whole wedding cake. But the {colour} bicycle had never met {hero}. They looked at each other for a while. ‘It only has two wheels,’ said {hero}. Nobody could deny it: not the tailor, not the cat, not {all}. But at the far end of the lane stood the kulfi man. So {hero} pushed off, and ten seconds later the {tree} had a visitor.',
          'A knee is a strange thing. You have it for years without a thought, and then suddenly it’s the most important part of you.',
        ],
      ],
      refrain: 'Wobble, wobble … bump! Hello, tree!',
      tries: {
        any: [
          [
            '‘Sing!’ said {who}. ‘La-la-LA!’ sang {hero}. But the tree did not step aside.',
            '{who} said that you must sing on a bicycle, so that the fear cannot get a word in. {hero} sang. It was a song that went up and down a good deal, and the bicycle did the same. At the chorus the tree joined in.',
            'No song in that lane had ever been stopped by a tree before.',
          ],
          [
            '{who} brought cushions. One in front. One behind. Now {hero} was as round as a ball!',
            '{who} brought cushions, and string. One was tied in front, one behind, and a small one on the head. Now nothing could hurt {hero} any more. But the feet no longer reached the pedals, and when the tree came, it was very soft, and went on for a long time.',
            '‘That was the best fall so far,’ said {who}. It was true, and it did not help.',
          ],
          [
            '{who} said, ‘Slowly, slowly!’ So slowly that the bicycle lay down. Good night, bicycle!',
            '‘Slowly,’ said {who}. ‘Nothing can happen if it goes slowly.’ So it went slowly. It went more and more slowly. A snail could have got on. Then the bicycle lay down on its side, like a cow after lunch.',
            'There is a speed at which a bicycle stops being a bicycle. They had found it.',
          ],
          [
            '{who} drew a white line. ‘Look at the line!’ {hero} looked at the line. But oh, who looked at the tree?',
            '{who} drew a line with chalk, down the middle of the lane. ‘Just look at the line.’ {hero} looked at it so hard that nothing else was left in the world. It was a good line. Nobody had noticed that it went past the tree on the wrong side.',
            'The chalk was a little ashamed, and wrote nothing more that day.',
          ],
        ],
        grown: [
          [
            '{who} made a drawing, with arrows. ‘It is easy!’ Bump. The bicycle fell over all alone.',
            '{who} explained it with a drawing. There were arrows in it, and the word ‘balance’, and a small sun. It took so long that the bicycle fell over, all by itself, from listening.',
          ],
        ],
      },
      worse: [
        'Ting-ting! That was the kulfi man. Oh no! Five o’clock already!',
        'Ting-ting, it went, far down the lane. The kulfi man! {hero} looked at one scratched knee, and at one scratched elbow, and at the lane, which had never been so long.',
        '‘I could walk,’ thought {hero}. ‘I could just walk, and say that I never liked bicycles.’ But it was not true, and the bicycle was listening.',
      ],
      idea: {
        old: [
          [
            '‘Do not look at the tree!’ said {who}. ‘A bicycle goes where your nose goes!’',
            '‘My brother learned on our uncle’s bicycle,’ said {who}. ‘It was so big that he rode it with one leg under the bar. And for a week he rode into the same buffalo. He was so afraid of it that he never looked at anything else. Then it moved away, and he could ride.’',
          ],
        ],
        young: [
          [
            '‘When I look at a puddle, I walk into it,’ said {who}. ‘So look at the kulfi!’',
            '‘It’s the same with puddles,’ said {who}. ‘If I think “not into the puddle”, I’m in the puddle. My feet only hear the word “puddle”.’ Then it was quiet. ‘So you have to think “kulfi”,’ said {who}.',
          ],
        ],
        any: [
          [
            '{who} watched the nose. The nose looked at the tree. And the wheel went to the tree! ‘Look at the kulfi!’',
            '{who} had seen it three times now, and suddenly saw it properly. First the eyes went to the tree. Then the nose. Then the front wheel. ‘It isn’t the bicycle that loves the tree,’ said {who}. ‘It only goes where you look.’',
          ],
        ],
      },
      together: 'The whole lane made room.',
      help: [
        ['{who} told the goats to move.', '{who} asked the goats to step aside, and they stepped aside in all directions.'],
        ['{who} ran behind. Just in case!', '{who} ran behind, with both arms out, and held nothing at all, very firmly.'],
        ['{who} was the bell. Ting, ting!', '{who} was the second bell, in case the first one was out of breath.'],
      ],
      works: [
        '{hero} did not look at the tree. {hero} looked at the kulfi man. Wobble … wobble … wobble? No more wobble! Wheee! Past the tree! Past the goats!',
        '{hero} pushed off and looked at one thing only: a small white cart at the end of the lane, with a striped roof. The wheel shook. The heart shook. The {tree} came, and stood there, and was gone. And then the wobble was gone, too. {hero} only noticed it because it was so quiet, and because there was wind.',
        'The fear had got on as well. It sat behind, and held on tight, and after a while it began to look at the view.',
      ],
      later: [
        'But how does it stop? Nobody knew! Round the kulfi man went {hero}. Once! Twice! Three times! Ting-ting-ting!',
        'There was one thing that they had forgotten, and {hero} thought of it just as the white cart came very near. Nobody had said how it stops. So {hero} rode round the kulfi man. And round again. ‘Pistachio or mango?’ called the kulfi man, turning. ‘Mango!’ called {hero}, passing. ‘And how do I stop?’',
        'In the end the road stopped it. It goes uphill there. That is what hills are for.',
      ],
      end: [
        [
          'One kulfi for {hero}. Cold! Sweet! And the bicycle? It leaned on a tree. On purpose!',
          'The kulfi man was just closing the lid. There was one left. {hero} ate it sitting on the kerb, with one scratched knee next to the other, and it tasted of mango and a little of lane. The bicycle stood beside it and leaned on a lamp post. It had always only wanted to lean on something.',
        ],
        [
          'Look at {hero}’s knee! There is a plaster on it, with stars. It says: I can ride a bicycle!',
          'The scratch on the knee was gone in a week, and {hero} was nearly sorry. You can’t see from outside that somebody can ride a bicycle. But {hero} knows it. And when something frightening stands at the side of the road, {hero} says good day to it, and looks at the kulfi.',
        ],
      ],
    },
    hi: {
      titles: ['साइकिल को पेड़ पसंद है', 'डगमग, डगमग, कुल्फ़ी!'],
      details: [
        { tree: 'नीम', colour: 'हरी' },
        { tree: 'आम', colour: 'लाल' },
      ],
      start: [
        [
          'टिन-टिन! पाँच बजे कुल्फ़ी वाला आता है। गली के उस सिरे पर, बहुत दूर! {all} ने {colour} साइकिल निकाली। {hero} ने पैडल मारा। डगमग… डगमग… धम! नमस्ते, पेड़ जी!',
          'रोज़ पाँच बजे कुल्फ़ी वाला गली के आखिरी सिरे पर रुकता है, और पाँच बजकर दस मिनट पर कुल्फ़ी खत्म। पैदल जाओ, तो देर हो जाती है। इसलिए सोमवार को {all} ने एक पुरानी {colour} साइकिल निकाली। {hero} ने पैडल मारा। साइकिल बाएँ गई, दाएँ गई, और फिर सीधे {tree} के पेड़ से जाकर टिक गई, जैसे पुराने दोस्त से मिली हो।',
          '‘पूरी गली में एक ही तो पेड़ है,’ {hero} ने सोचा। ‘वह मुझे मिला कैसे?’',
        ],
        [
          'साइकिल {colour} थी। उसमें घंटी थी। टिन! और दो पहिये थे। अरे, बस दो? ‘चलो, कुल्फ़ी वाले तक!’ {all} ने कहा। डगमग, डगमग, धम! सीधे पेड़ में!',
          'उस {colour} साइकिल पर दादा लोग बैठ चुके थे, बकरियाँ बैठ चुकी थीं, और एक बार तो पूरा केक बैठकर गया था। पर {hero} से उसकी पहली मुलाकात थी। दोनों ने एक-दूसरे को देर तक देखा। ‘इसमें तो दो ही पहिये हैं,’ {hero} ने कहा। {all} ने गिनकर देखा। दो ही थे। पर गली के उस सिरे पर कुल्फ़ी वाला खड़ा था। तो {hero} ने पैडल मारा, और दस सेकंड बाद {tree} के पेड़ के घर मेहमान आ गया।',
          'घुटना अजीब चीज़ है। बरसों तक याद भी नहीं आता, और फिर अचानक सबसे ज़रूरी हो जाता है।',
        ],
      ],
      refrain: 'डगमग, डगमग… धम! नमस्ते, पेड़ जी!',
      tries: {
        any: [
          [
            '‘गाना गाओ!’ {who} ने कहा। ‘ला-ला-ला!’ {hero} ने गाया। पर पेड़ तो हटा नहीं।',
            '‘साइकिल पर गाना गाते हैं,’ {who} ने समझाया, ‘ताकि डर को बोलने का मौका ही न मिले।’ {hero} ने गाया। गाना कभी ऊपर जाता था, कभी नीचे, और साइकिल भी वैसे ही चली। मुखड़े पर पेड़ ने भी साथ दिया।',
            'उस गली में पेड़ ने गाना पहली बार रोका था।',
          ],
          [
            '{who} ने तकिये बाँधे। एक आगे। एक पीछे। अब {hero} की शक्ल गेंद जैसी!',
            '{who} ने तकिये और रस्सी निकाली। एक तकिया आगे बाँधा, एक पीछे, और एक छोटा वाला सिर पर। अब {hero} को कुछ नहीं हो सकता था। पर पैर भी पैडल तक नहीं पहुँचे। जब पेड़ आया, तो टक्कर बहुत नरम थी, और बहुत देर तक चली।',
            '‘अब तक का सबसे अच्छा गिरना यही था,’ {who} ने कहा। बात सही थी, पर उससे हुआ कुछ नहीं।',
          ],
          [
            '{who} ने कहा, ‘धीरे, धीरे!’ इतना धीरे कि साइकिल लेट गई। शुभ रात्रि, साइकिल!',
            '‘धीरे चलाओ,’ {who} ने कहा। ‘धीरे में कुछ नहीं होता।’ तो साइकिल धीरे चली। और धीरे। और धीरे। एक घोंघा भी चढ़ सकता था। फिर साइकिल करवट लेकर लेट गई, जैसे खाना खाकर गाय लेटती है।',
            'एक चाल ऐसी होती है, जिसके बाद साइकिल, साइकिल नहीं रहती। वह चाल आज मिल गई थी।',
          ],
          [
            '{who} ने सफ़ेद लकीर खींची। ‘लकीर को देखो!’ {hero} ने लकीर को देखा। पर पेड़ को किसने देखा?',
            '{who} ने गली के बीच में चॉक से एक लकीर खींची। ‘बस, लकीर को देखना है।’ {hero} ने उसे इतने ध्यान से देखा कि दुनिया में और कुछ बचा ही नहीं। लकीर बहुत अच्छी थी। बस, वह सीधे पेड़ तक जाती थी।',
            'चॉक को थोड़ी शर्म आई। उस दिन उसने और कुछ नहीं लिखा।',
          ],
        ],
        grown: [
          [
            '{who} ने कागज़ पर तीर बनाकर समझाया। ‘बहुत आसान है!’ धम! साइकिल अकेले ही गिर गई।',
            '{who} ने कागज़ पर सब समझाया। उसमें तीर थे, ‘संतुलन’ लिखा था, और कोने में एक छोटा सूरज भी था। समझाने में इतनी देर लगी कि साइकिल सुनते-सुनते अपने आप गिर गई।',
          ],
        ],
      },
      worse: [
        'टिन-टिन! कुल्फ़ी वाला आ गया। अरे रे! पाँच बज भी गए!',
        'टिन-टिन, दूर गली में घंटी बजी। कुल्फ़ी वाला! {hero} ने एक छिला हुआ घुटना देखा, एक छिली हुई कोहनी देखी, और फिर गली को देखा। वह इतनी लंबी पहले कभी नहीं थी।',
        '‘पैदल चलते हैं,’ {hero} के मन में आया। ‘कह देंगे कि साइकिल कभी पसंद ही नहीं थी।’ पर यह सच नहीं था, और साइकिल सुन रही थी।',
      ],
      idea: {
        old: [
          [
            '‘पेड़ को मत देखो!’ {who} ने कहा। ‘जिधर नाक, उधर साइकिल!’',
            '‘मेरे भाई ने चाचाजी की साइकिल पर सीखा था,’ {who} ने कहा। ‘इतनी बड़ी कि एक पैर डंडे के नीचे से निकालना पड़ता था। और हफ़्ते भर उसकी टक्कर एक ही भैंस से हुई। डर इतना था कि नज़र उसी पर रहती थी। फिर भैंस कहीं और चली गई, और उसे साइकिल आ गई।’',
          ],
        ],
        young: [
          [
            '‘पानी वाले गड्ढे को देखो, तो पैर उसी में जाता है,’ {who} ने कहा। ‘तो कुल्फ़ी को देखो!’',
            '‘पानी वाले गड्ढे में भी यही होता है,’ {who} ने कहा। ‘मैं सोचूँ कि गड्ढे में नहीं जाना, तो पैर सीधा गड्ढे में। पैरों को बस गड्ढा सुनाई देता है।’ थोड़ी देर चुप्पी रही। ‘तो सोचना है, कुल्फ़ी,’ {who} ने कहा।',
          ],
        ],
        any: [
          [
            '{who} ने नाक को देखा। नाक पेड़ की तरफ थी। और पहिया भी उधर ही! ‘कुल्फ़ी को देखो!’',
            '{who} के सामने यह कई बार हो चुका था, पर समझ में अब आया। पहले आँखें पेड़ पर गईं। फिर नाक। फिर आगे वाला पहिया। ‘साइकिल को पेड़ पसंद नहीं है,’ {who} ने कहा। ‘वह तो बस वहीं जाती है, जहाँ नज़र जाती है।’',
          ],
        ],
      },
      together: 'पूरी गली ने रास्ता दे दिया।',
      help: [
        ['{who} ने बकरियों को हटाया।', '{who} ने बकरियों से एक तरफ हटने को कहा, और वे चारों तरफ हट गईं।'],
        ['{who} ने पीछे-पीछे दौड़ लगाई।', '{who} ने दोनों हाथ फैलाकर पीछे-पीछे दौड़ लगाई, और हवा को बड़ी मज़बूती से पकड़े रखा।'],
        ['{who} ने मुँह से घंटी बजाई। टिन, टिन!', '{who} ने मुँह से दूसरी घंटी बजाई, ताकि पहली वाली को थोड़ा आराम मिले।'],
      ],
      works: [
        '{hero} ने पेड़ को नहीं देखा। {hero} ने कुल्फ़ी वाले को देखा। डगमग… डगमग… डगमग? अब नहीं! सर्र! पेड़ पीछे! बकरियाँ पीछे!',
        '{hero} ने पैडल मारा और बस एक चीज़ को देखा, गली के उस सिरे पर एक छोटा, सफ़ेद ठेला। पहिया काँपा। दिल काँपा। {tree} का पेड़ आया, खड़ा रहा, और पीछे छूट गया। और फिर डगमग भी पीछे छूट गई। {hero} को यह तब पता चला, जब सब चुप हो गया, और बालों में हवा आने लगी।',
        'डर भी साथ चढ़ गया था। वह पीछे बैठा था, कसकर पकड़े हुए। थोड़ी देर बाद वह भी इधर-उधर के नज़ारे देखने लगा।',
      ],
      later: [
        'पर साइकिल रुकती कैसे है? यह तो किसी ने बताया ही नहीं! कुल्फ़ी वाले के चारों तरफ एक चक्कर! दो! तीन! टिन-टिन-टिन!',
        'एक बात सब भूल गए थे, और {hero} को वह तब याद आई, जब ठेला एकदम पास आ गया। साइकिल रोकते कैसे हैं, यह तो किसी ने बताया ही नहीं! {hero} ने कुल्फ़ी वाले का एक चक्कर लगाया। फिर एक और। ‘पिस्ता या आम?’ कुल्फ़ी वाले ने घूमते-घूमते पूछा। ‘आम!’ {hero} ने जाते-जाते कहा। ‘और यह रुकती कैसे है?’',
        'आखिर सड़क ने ही उसे रोका। आगे चढ़ाई थी। चढ़ाई इसीलिए तो होती है।',
      ],
      end: [
        [
          '{hero} को मिली एक कुल्फ़ी। ठंडी-ठंडी, मीठी-मीठी! और साइकिल? वह एक पेड़ से टिकी थी। इस बार जान-बूझकर!',
          'कुल्फ़ी वाला ढक्कन बंद कर ही रहा था। एक बची थी। {hero} ने उसे सड़क के किनारे बैठकर खाया। उसमें आम का स्वाद था, और ज़रा-सा गली का। साइकिल पास में एक खंभे से टिकी थी। उसे तो शुरू से बस किसी का सहारा चाहिए था।',
        ],
        [
          '{hero} का घुटना देखो! उस पर सितारों वाली पट्टी है। पट्टी कहती है, मुझे साइकिल आती है!',
          'घुटने की खरोंच एक हफ़्ते में चली गई, और {hero} को थोड़ा बुरा भी लगा। बाहर से कहाँ दिखता है कि किसी को साइकिल आती है! पर {hero} को पता है। अब रास्ते के किनारे कोई डरावनी चीज़ खड़ी हो, तो {hero} की उससे बस नमस्ते होती है, और नज़र कुल्फ़ी पर रहती है।',
        ],
      ],
    },
  },
};
