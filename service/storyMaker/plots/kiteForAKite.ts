import type { Plot } from '../plot';

/** A kite hangs in the tree, and only another kite can reach it. */
export const kiteForAKite: Plot = {
  themes: ['friendship', 'adventure'],
  cover: 'kite',
  about: 'kite kites wind tree climb sankranti uttarayan basant patang hawa ped manjha पतंग हवा पेड़ मांझा संक्रांति',
  told: {
    en: {
      titles: ['A Kite for a Kite', 'The Kite in the Neem Tree'],
      details: [{ colour: 'red' }, { colour: 'purple' }, { colour: 'yellow' }],
      start: [
        [
          'Up, up, up! {all} flew a kite. It was {colour}, with a long, long tail. Then the wind said, ‘Mine!’ And where was the kite? In the neem tree!',
          'It was a good wind, and a good kite, {colour}, with a tail made of old ties. Down on the roof {all} held the string. Then the wind turned round, as if it had forgotten something, and put the kite into the very top of the neem tree.',
          'There it hung and fluttered. ‘It looks as if it is waving,’ said {hero}. ‘It looks,’ thought {hero}, ‘as if it is calling.’',
        ],
        [
          'Who sits in the neem tree? A bird? No! A {colour} kite! ‘Come down,’ said {all}. But the kite could not.',
          'On the day of the kites the sky was full, and the neem tree was full, too. It had caught nine kites by breakfast. The tenth was {colour}, and it belonged to {hero}. Below the tree stood {all}, with a ball of string that led to nowhere.',
          '‘It is only paper,’ said a man who was passing. {hero} did not answer. A drum is only skin. A river is only water.',
        ],
      ],
      refrain: 'Flap, flap! Still up there.',
      tries: {
        any: [
          [
            '{who} blew. Phooo! PHOOO! The kite waved. But it stayed!',
            '{who} thought that what the wind had done, a fan could undo. So the table fan was carried up to the roof, on a very long wire, and blew at the tree with all its might. The leaves enjoyed it, the squirrels enjoyed it, and the kite wrapped itself once more round the branch, to be safe.',
            'Down in the kitchen the fridge had gone quiet. It had been the fridge’s wire.',
          ],
          [
            '{who} shook the tree. Plip, plop, plip! Down came neem berries. On every nose!',
            '{who} shook the tree. First nothing came down, then a great many small, bitter berries, and then a squirrel, who looked at {who} for a long time before it climbed up again.',
            '‘I am sorry,’ said {who} to the squirrel. It had been holding a cup of something, or so it seemed.',
          ],
          [
            '{who} threw a slipper. Up it went. Down it came? No! Now the tree had a slipper.',
            '{who} threw a slipper at the kite. It stayed up there. So {who} threw the other one, to fetch the first. Now the tree had a pair. They even fitted.',
            '‘It only needs socks,’ said somebody. Nobody laughed, apart from the tree.',
          ],
          [
            '{who} took the washing pole. Swish, swish! Now the tree had a shirt on, too!',
            '{who} came with the long pole from the washing line. It was nearly long enough. It was exactly long enough to hang a wet blue shirt on the highest branch, where it waved both arms.',
            'From the road it looked as if somebody lived up there. Two people said good morning to it.',
          ],
        ],
        grown: [
          [
            '{who} said, ‘I can climb!’ One, two … and down again. Bump!',
            '‘Hold my spectacles,’ said {who}. These words have never led to anything good. The climb was short, the way down was shorter, and the pyjamas stayed with the tree.',
          ],
        ],
      },
      worse: [
        'Then came a big, grey cloud. Rain! A kite must not get wet. Quick, quick!',
        'Then {hero} saw the cloud. It was still small, behind the railway bridge, but it was the kind that has plans. Paper and rain are not friends.',
        'Half an hour. Perhaps less. The kite had seen it, too, and pulled at its branch.',
      ],
      idea: {
        old: [
          [
            '‘Only a kite can catch a kite,’ said {who}. ‘That is how we did it!’',
            '‘We never climbed,’ said {who}, who had been thinking for a while. ‘When a kite was caught, we sent another one to fetch it. Only a kite can shake hands with a kite.’ And {who} was already looking for newspaper.',
          ],
        ],
        young: [
          [
            '‘It is all alone up there,’ said {who}. ‘It needs a friend!’ A friend? Another kite!',
            '‘It’s all alone up there,’ said {who}. ‘It doesn’t want a stick, or a slipper, or us. It wants another kite.’ Everybody began to explain why that was silly. Then they stopped, because it was not.',
          ],
        ],
        any: [
          [
            '{who} looked up. ‘What can fly so high? A kite! We need one more kite!’',
            '{who} looked up for a long time. ‘A slipper is too heavy,’ said {who}. ‘A person is much too heavy. What is as light as a kite?’ Then it was quiet, while the answer went round.',
          ],
        ],
      },
      together: 'A new kite needs many things, and everybody gave something.',
      help: [
        ['{who} gave two thin sticks.', '{who} gave two sticks from the good broom, and hid the broom.'],
        ['{who} made the glue. Sticky fingers!', '{who} cooked the glue from flour and water, and had to be pulled off the spoon.'],
        ['{who} made a tail out of ribbons.', '{who} gave ribbons for the tail, and one shoelace.'],
      ],
      works: [
        'Cut, fold, glue! Up went a newspaper kite! It danced round the {colour} one. Round and round. {hero} pulled. Hup! Out came both of them!',
        'An hour later there was a second kite, made of yesterday’s newspaper, and it went up with all the cricket scores. It flew once round the tree, like a shy guest. Then the two tails touched, and curled round each other. {hero} pulled, very softly, the way you lead somebody by the hand. And out they both came, into the open sky.',
        'For a moment {hero} forgot to hold the string, and only looked. That is what kites are for.',
      ],
      later: [
        'And then? Plop! Down came a ball. Plop! Down came a sock. Plop, plop, plop! Nine more kites! Thank you, tree!',
        'When the branch let go, it shook itself, and everything else came down as well: two balls, one sock, nine other people’s kites and a tiffin box that had been missing since 1998. The squirrel stood on the lid. It wanted to know who was in charge.',
        'All afternoon children came to the door. ‘Is this where the kites are?’ It was. Nobody went home without one.',
      ],
      end: [
        [
          'The rain came. Drip, drop! But both kites were home. They hang on one nail now, side by side.',
          'The first drop fell when they were all inside. Now the two kites hang on one nail, the {colour} one and the newspaper one. You could take them apart. {hero} has tried. But on windy nights they tie themselves together again.',
        ],
        [
          'Now {hero} never flies one kite. {hero} flies two! So that they can talk.',
          'Since then {hero} always sends up two. People say that it’s twice the work, and that the strings get muddled, and that is all true. But have you ever seen how a kite flies when it has somebody to show things to?',
        ],
      ],
    },
    hi: {
      titles: ['पतंग की दोस्त पतंग', 'नीम में अटकी पतंग'],
      details: [{ colour: 'लाल' }, { colour: 'बैंगनी' }, { colour: 'गुलाबी' }],
      start: [
        [
          'ऊपर, ऊपर, और ऊपर! {all} ने पतंग उड़ाई। {colour} पतंग, लंबी पूँछ वाली। तभी हवा बोली, ‘यह मेरी!’ और पतंग कहाँ गई? नीम के पेड़ में!',
          'हवा अच्छी थी, और पतंग भी। {colour} रंग, और पुरानी टाइयों की पूँछ। डोर {all} ने पकड़ी थी। तभी हवा ऐसे मुड़ी, जैसे कुछ भूल आई हो, और पतंग को नीम की सबसे ऊँची डाल पर टाँग गई।',
          'पतंग वहीं फड़फड़ाने लगी। ‘देखो, हाथ हिला रही है,’ {hero} ने कहा। पर मन में {hero} को लगा, ‘हाथ नहीं हिला रही। बुला रही है।’',
        ],
        [
          'नीम पर कौन बैठा है? चिड़िया? नहीं! एक {colour} पतंग! ‘नीचे आ जा!’ {all} ने कहा। पर पतंग कैसे आए? वह तो अटक गई!',
          'पतंगों का दिन था। आसमान पतंगों से भरा था, और नीम का पेड़ भी। नाश्ते तक वह नौ पतंगें पकड़ चुका था। दसवीं {colour} थी, और {hero} की थी। नीचे {all} के हाथ में बस डोर बची थी, जो कहीं नहीं जाती थी।',
          '‘अरे, कागज़ ही तो है,’ एक अंकल जाते-जाते बोले। {hero} ने कुछ नहीं कहा। ढोल भी तो बस चमड़ा है। और नदी बस पानी।',
        ],
      ],
      refrain: 'फड़-फड़! पतंग अब भी ऊपर।',
      tries: {
        any: [
          [
            '{who} ने फूँक मारी। फूऽऽ! फूऽऽऽ! पतंग ने हाथ हिलाया। पर आई नहीं!',
            '{who} ने सोचा, जो हवा ने बिगाड़ा है, उसे पंखा ठीक कर देगा। मेज़ वाला पंखा एक लंबे तार के साथ छत पर पहुँचा, और पूरे ज़ोर से पेड़ पर चला। पत्तों को मज़ा आया, गिलहरियों को मज़ा आया, और पतंग डर के मारे डाल से एक बार और लिपट गई।',
            'नीचे रसोई में फ्रिज चुप हो गया था। तार उसी का था।',
          ],
          [
            '{who} ने पेड़ हिलाया। टप-टप-टप! निबौलियाँ गिरीं। सब की सब नाक पर!',
            '{who} ने पेड़ हिलाया। पहले कुछ नहीं गिरा। फिर ढेर सारी कड़वी निबौलियाँ गिरीं। और फिर एक गिलहरी उतरी, जिसने {who} को देर तक घूरा, और वापस ऊपर चली गई।',
            '‘माफ़ करना,’ {who} ने गिलहरी से कहा। शायद वह चाय पी रही थी।',
          ],
          [
            '{who} ने चप्पल फेंकी। चप्पल ऊपर गई। नीचे आई? नहीं! अब पेड़ के पास चप्पल है।',
            '{who} ने पतंग की तरफ एक चप्पल फेंकी। वह वहीं रह गई। तो {who} ने उसे लाने के लिए दूसरी भेजी। अब पेड़ के पास पूरी जोड़ी थी। और नाप भी सही था।',
            '‘अब बस मोज़े चाहिए,’ किसी ने कहा। कोई नहीं हँसा। बस पेड़ हँसा।',
          ],
          [
            '{who} ने कपड़ों वाला डंडा उठाया। सर्र, सर्र! अब पेड़ ने कमीज़ भी पहन ली!',
            '{who} ने कपड़े सुखाने वाला लंबा डंडा उठाया। डंडा लगभग पहुँच गया। इतना पहुँचा कि एक गीली, नीली कमीज़ सबसे ऊँची डाल पर टँग गई और दोनों बाँहें हिलाने लगी।',
            'सड़क से लगता था, ऊपर कोई रहता है। दो लोगों ने उसे नमस्ते भी की।',
          ],
        ],
        grown: [
          [
            '‘मुझे चढ़ना आता है!’ {who} ने कहा। एक, दो… और धम! वापस नीचे।',
            '‘ज़रा मेरा चश्मा पकड़ना,’ {who} ने कहा। इन शब्दों के बाद आज तक कुछ अच्छा नहीं हुआ। चढ़ने में थोड़ा समय लगा, उतरने में उससे भी कम, और पाजामा पेड़ के पास ही रह गया।',
          ],
        ],
      },
      worse: [
        'फिर एक बड़ा, काला बादल आया। बारिश! पतंग भीग जाएगी। जल्दी, जल्दी!',
        'तभी {hero} को बादल दिखा। अभी छोटा था, रेल के पुल के पीछे, पर उसके इरादे बड़े थे। कागज़ और बारिश की कभी नहीं बनती।',
        'आधा घंटा। शायद उससे भी कम। पतंग ने भी बादल को देख लिया था, और डाल को ज़ोर-ज़ोर से खींच रही थी।',
      ],
      idea: {
        old: [
          [
            '‘पतंग को पतंग ही लाती है,’ {who} ने कहा। ‘हम तो ऐसे ही करते थे!’',
            '‘हम पेड़ पर कभी नहीं चढ़ते थे,’ {who} ने कहा, जब सब थक गए। ‘एक पतंग फँसती थी, तो दूसरी को उसे लाने भेजते थे। पतंग से हाथ मिलाना बस पतंग को आता है।’ और {who} की आँखें अखबार ढूँढने लगीं।',
          ],
        ],
        young: [
          [
            '‘वह वहाँ अकेली है,’ {who} ने कहा। ‘उसे एक दोस्त चाहिए!’ दोस्त? एक और पतंग!',
            '‘वह वहाँ अकेली है,’ {who} ने कहा। ‘उसे न डंडा चाहिए, न चप्पल। उसे एक और पतंग चाहिए।’ बात अजीब लगी। फिर धीरे-धीरे समझ में आई। और फिर वह अजीब नहीं रही।',
          ],
        ],
        any: [
          [
            '{who} ने ऊपर देखा। ‘इतना ऊपर कौन उड़ता है? पतंग! एक और पतंग चाहिए!’',
            '{who} ने देर तक ऊपर देखा। ‘चप्पल भारी होती है,’ {who} ने कहा। ‘और लोग तो बहुत ही भारी। पतंग जितना हलका क्या होता है?’ फिर सब चुप। जवाब सबके मन में एक साथ पहुँचा।',
          ],
        ],
      },
      together: 'नई पतंग में बहुत कुछ लगता है। सबने कुछ न कुछ दिया।',
      help: [
        ['{who} ने दो पतली तीलियाँ दीं।', '{who} ने अच्छी वाली झाड़ू से दो तीलियाँ निकालीं, और झाड़ू छिपा दी।'],
        ['{who} ने लेई बनाई। चिपचिप उँगलियाँ!', '{who} ने आटे की लेई पकाई, और फिर चम्मच से हाथ छुड़ाना पड़ा।'],
        ['{who} ने रिबन की पूँछ लगाई।', '{who} ने पूँछ के लिए रिबन दिए, और जूते का एक फ़ीता भी।'],
      ],
      works: [
        'काटो, मोड़ो, चिपकाओ! अखबार वाली पतंग उड़ी! {colour} पतंग के चारों तरफ नाची, गोल-गोल। {hero} ने डोर खींची। हुप्प! दोनों बाहर!',
        'एक घंटे में कल के अखबार से दूसरी पतंग बन गई, और क्रिकेट का पूरा स्कोर लेकर उड़ी। उसने पेड़ का एक चक्कर लगाया, जैसे कोई शरमाता हुआ मेहमान। फिर दोनों की पूँछें मिलीं और लिपट गईं। {hero} ने डोर खींची, हौले से, जैसे किसी का हाथ पकड़कर लाते हैं। और दोनों खुले आसमान में आ गईं।',
        'एक पल को {hero} का ध्यान डोर से हट गया। बस देखने का मन था। पतंगें इसीलिए तो होती हैं।',
      ],
      later: [
        'और फिर? धप! एक गेंद गिरी। धप! एक मोज़ा गिरा। धप-धप-धप! नौ और पतंगें! धन्यवाद, पेड़ जी!',
        'डाल छूटी, तो उसने अंगड़ाई ली, और बाकी सब भी नीचे आ गया। दो गेंदें, एक मोज़ा, दूसरों की नौ पतंगें, और एक टिफ़िन, जो बरसों से खोया हुआ था। उस पर गिलहरी बैठी थी। उसे जानना था कि यहाँ का मालिक कौन है।',
        'शाम तक बच्चे दरवाज़े पर आते रहे। ‘पतंगें यहीं मिलती हैं?’ हाँ, यहीं। कोई खाली हाथ नहीं गया।',
      ],
      end: [
        [
          'बारिश आ गई। टप, टप! पर दोनों पतंगें घर में थीं। अब वे एक ही कील पर रहती हैं, साथ-साथ।',
          'पहली बूँद तब गिरी, जब दोनों पतंगें घर के अंदर थीं। अब वे एक ही कील पर टँगी हैं, {colour} वाली और अखबार वाली। उन्हें अलग भी कर सकते हैं। {hero} ने करके देखा है। पर जिस रात हवा चलती है, वे फिर आपस में लिपट जाती हैं।',
        ],
        [
          'अब {hero} की एक पतंग नहीं उड़ती। हमेशा दो उड़ती हैं! ताकि वे बातें कर सकें।',
          'तब से {hero} की छत से हमेशा दो पतंगें उड़ती हैं। लोग कहते हैं, इसमें दुगनी मेहनत है, और डोर भी उलझती है। बात सही है। पर तुमने कभी वह पतंग देखी है, जिसके साथ कोई हो जिसे वह सब कुछ दिखा सके?',
        ],
      ],
    },
  },
};
