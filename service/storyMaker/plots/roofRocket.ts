import type { Plot } from '../plot';

/** A bed, a sheet and a colander stand on the terrace, and want to fly to the moon. */
export const roofRocket: Plot = {
  themes: ['adventure', 'friendship'],
  cover: 'rocket',
  about:
    'rocket space moon planet planets astronaut alien robot star stars fly flying plane superhero pretend mars spaceship chand chaand tara taare udna raket antariksh रॉकेट राकेट अंतरिक्ष चाँद ग्रह तार रोबोट उड़ हवाई सुपरहीरो tv phone mobile screen टीवी फ़ोन मोबाइल',
  told: {
    en: {
      titles: ['The Rocket on the Roof', 'Three, Two, One, Moon!'],
      details: [
        { bed: 'an old string bed', hat: 'a colander' },
        { bed: 'two chairs and a bucket', hat: 'a cooking pot' },
      ],
      start: [
        [
          'What was that on the roof? Just {bed} and a big white sheet? No! It was a rocket! Who wanted to fly to the moon? {all}! But the rocket did not go.',
          'It took {all} a whole afternoon to build the rocket. It was made of {bed}, a white sheet and eleven clothes pegs. The captain’s helmet was {hat}. At sunset the moon came up over the water tank, round and ready. Only the rocket did not go.',
          '‘Real ones need years,’ thought {hero}. But the moon was there tonight, and dinner was at eight.',
        ],
        [
          'Pop! The lights went out. All of them! Up to the roof climbed {all}. Oh, the moon was so big! ‘Let’s go there,’ said {hero}. There was a sheet. There were pegs. And soon there was a rocket! But it did not fly.',
          'When the electricity went off, the fans stopped, and {all} went up to the roof for some air. The moon was hanging just behind the water tank. ‘It is not even far,’ said {hero}. So they built a rocket, out of {bed}, a sheet and some clothes pegs, with {hat} for a helmet. It was a very good rocket. It just did not fly.',
          'A rocket that does not fly is a tent. {hero} had nothing against tents. But you can’t wave from a tent.',
        ],
      ],
      refrain: 'Is this the moon? No! Still the roof.',
      tries: {
        any: [
          [
            '{who} pulled a string. Ting-tong! That was not the engine. That was the doorbell!',
            '{who} had found a string, and if there is a string, something happens when you pull it. Ting-tong. Downstairs somebody opened the door, said ‘Hello?’ and closed it again. {who} pulled once more. ‘Hello?’ said the door, a little less kindly.',
            'So now there was at least a radio link with the Earth.',
          ],
          [
            '{who} pressed the big red button. Squish! It was a tomato.',
            '{who} pressed the big red button. There was a soft, wet noise. The big red button was a tomato, and now it was everywhere.',
            '‘Space is dangerous,’ said {who}, and wiped one ear.',
          ],
          [
            '{who} counted. One, two, three … ten! Nothing. Oops! Rockets count the other way!',
            '{who} counted up to ten, very loudly. Then to twenty. At thirty-four somebody in the next house called, ‘They count backwards!’ So that was that.',
            '‘Backwards is only for coming home,’ said {who}, but not very loudly.',
          ],
          [
            '{who} made the noise. SHHHOOOOM! The rocket stayed. But the cat flew off the wall.',
            '{who} made the noise. SHHHOOOM! Four dogs barked, the cat left the wall without touching it, and a baby woke up two houses away. The rocket did not move a finger.',
            '‘The noise is perfect,’ said {who}. ‘The noise is already on the moon.’',
          ],
        ],
        grown: [
          [
            '{who} poured in some tea. Now it was a warm, wet rocket.',
            '{who} said that every engine needs something to drink, and poured in a cup of tea. Now it was a warm rocket that smelled of ginger.',
          ],
        ],
      },
      worse: [
        'Then came the mosquitoes. Eeeee! Slap! Eeeee! Slap, slap!',
        'Then the mosquitoes came. Real astronauts never talk about mosquitoes. And behind the temple a cloud was climbing up, and it had its eye on the moon.',
        '{hero} looked at the cloud, and at the rocket, and at all the pegs. It would have been easy to say that it was only a game. Nobody said it.',
      ],
      idea: {
        old: [
          [
            '‘I flew from this very roof,’ said {who}, ‘when I was small. Lie down, and look up!’',
            '{who} looked at the rocket for a long time. ‘When I was little we slept on the roof all summer,’ said {who}, ‘and every night it flew. But a roof is shy. It never goes while somebody is checking.’',
          ],
        ],
        young: [
          [
            '{who} was tired, and lay down. ‘Oh! From here there is no roof! Only sky!’',
            '{who} was tired of rockets, and lay down flat on the floor of the rocket. Then there was a small voice. ‘There is no roof any more,’ said {who}. ‘From down here there’s only sky.’',
          ],
        ],
        any: [
          [
            '{who} lay down, and looked up. ‘Oh! No roof! Only sky! We are flying!’',
            '{who} lay down to look for the broken part, and did not get up again. ‘It isn’t broken,’ said {who}, after a while. ‘It is only that you have to look out of the right window.’',
          ],
        ],
      },
      together: 'There was a job for everybody on board.',
      help: [
        ['{who} was the engine. Brrrrr!', '{who} was the engine, and had to be told to stop for breath.'],
        ['{who} held on to the sheet.', '{who} held the sheet, because on the moon there are no more pegs.'],
        ['{who} waved to the Earth. Bye-bye!', '{who} waved to the Earth, and to the lady who was taking in her washing on it.'],
      ],
      works: [
        '{hero} lay down and looked up. Ten, nine, eight … Up went the rocket! Past the kites. Past the clouds. Past one sleepy crow. Hello, moon!',
        '{hero} lay down. No wall, no water tank, no washing. Only stars. ‘Three,’ whispered {hero}. ‘Two. One.’ And up it went, past the wires, past a crow who was late for bed, past the place where kites go when the string breaks.',
        'It made no noise at all. That was how {hero} knew that it was real.',
      ],
      later: [
        'Who lives on the moon? A rabbit! It was making round, white rotis. ‘One for you,’ said the rabbit.',
        'On the moon lives a rabbit. Everybody in India knows that, and you can see its ears. It was rolling out rotis. ‘They never get quite round,’ said the rabbit. ‘Some nights there’s only half of one.’ ‘We see them from our roof,’ said {hero}. ‘They look lovely.’',
        'The rabbit turned a little pink. It had always wondered if anybody was looking.',
      ],
      end: [
        [
          '‘Dinner!’ called somebody. Down came the rocket. Bump! Was it all a game? Then why was there white dust on {hero}’s toes?',
          '‘Dinner!’ called somebody, far down on the Earth. They landed between the tank and the washing, with a small bump. Perhaps it was only a game. But there was white dust on {hero}’s toes. It is true that the flour tin was open. That proves nothing.',
        ],
        [
          'Then a lamp went on. Pop! Home again! {hero} waved to the moon. And do you know what? The moon waved back. With a cloud!',
          'Then somebody switched on the lamp on the stairs, and there was the roof again, with all its walls. Next morning {hero} took the rocket apart, because the sheet was needed. But the pegs are still on the line. One of them is a little dusty, and nobody may wash it.',
        ],
      ],
    },
    hi: {
      titles: ['छत वाला रॉकेट', 'तीन, दो, एक… चाँद!'],
      details: [
        { bed: 'पुरानी खाट', hat: 'छलनी' },
        { bed: 'टूटी कुर्सी', hat: 'कड़ाही' },
      ],
      start: [
        [
          'छत पर क्या खड़ा है? एक {bed}, और ऊपर सफ़ेद चादर। यह तो रॉकेट है! {all} को चाँद पर जाना है। पर रॉकेट तो उड़ा ही नहीं।',
          '{all} ने पूरी दोपहर लगाकर रॉकेट बनाया। उसमें एक {bed} लगी, एक सफ़ेद चादर और ग्यारह क्लिप। कप्तान के सिर पर {hat} सजी। शाम को पानी की टंकी के पीछे से चाँद निकला, गोल और एकदम तैयार। बस रॉकेट नहीं उड़ा।',
          '‘असली वाले में तो बरसों लगते हैं,’ {hero} को याद आया। पर चाँद आज निकला था, और खाना आठ बजे था।',
        ],
        [
          'फट! बत्ती गुल! {all} को छत पर ठंडी हवा मिली। अरे, इतना बड़ा चाँद! ‘वहाँ चलें?’ {hero} ने पूछा। चादर थी। क्लिप थे। बस, रॉकेट बन गया! पर उड़ा नहीं।',
          'बत्ती गई, तो पंखे रुक गए। {all} ने छत का रास्ता पकड़ा। चाँद ठीक टंकी के पीछे लटका था। ‘इतना दूर भी नहीं है,’ {hero} ने कहा। बस, एक {bed} आई, एक चादर आई, और रॉकेट बन गया। कप्तान की टोपी बनी {hat}। रॉकेट बहुत अच्छा था। बस, उड़ता नहीं था।',
          'जो रॉकेट उड़े नहीं, वह तो तंबू होता है। {hero} को तंबू बुरे नहीं लगते। पर तंबू से कोई टाटा नहीं करता।',
        ],
      ],
      refrain: 'चाँद आ गया क्या? नहीं! अभी भी छत!',
      tries: {
        any: [
          [
            '{who} ने एक डोरी खींची। टिंग-टॉन्ग! यह इंजन नहीं था। यह तो घर की घंटी थी!',
            '{who} को एक डोरी मिली, और डोरी खींचो, तो कुछ न कुछ तो होता ही है। टिंग-टॉन्ग! नीचे किसी ने दरवाज़ा खोला, ‘कौन?’ कहा, और बंद कर दिया। {who} ने फिर खींची। ‘कौन है भई?’ दरवाज़े ने पूछा, इस बार ज़रा कम प्यार से।',
            'चलो, धरती से बात तो होने लगी।',
          ],
          [
            '{who} ने बड़ा लाल बटन दबाया। फच्च! वह तो टमाटर था।',
            '{who} ने बड़ा लाल बटन दबाया। एक गीली-सी आवाज़ आई। बड़ा लाल बटन असल में टमाटर था, और अब वह हर जगह था।',
            '‘अंतरिक्ष में खतरे तो होते ही हैं,’ {who} ने कहा और एक कान पोंछा।',
          ],
          [
            '{who} ने गिना, ‘एक, दो, तीन… दस!’ कुछ नहीं हुआ। अरे, रॉकेट में तो उलटा गिनते हैं!',
            '{who} ने ज़ोर-ज़ोर से दस तक गिना। फिर बीस तक। चौंतीस पर बगल वाले घर से आवाज़ आई, ‘अरे भई, उलटा गिनते हैं!’ बात खत्म।',
            '‘उलटा तो लौटते समय गिनते हैं,’ {who} ने कहा। पर ज़रा धीरे से।',
          ],
          [
            '{who} ने आवाज़ निकाली। शूँऽऽऽ! रॉकेट नहीं उड़ा। पर बिल्ली उड़ गई!',
            '{who} ने रॉकेट की आवाज़ निकाली। शूँऽऽऽ! चार कुत्ते भौंके, बिल्ली दीवार से ऐसे गई कि दीवार को पता भी नहीं चला, और दो घर दूर एक बच्चा जाग गया। रॉकेट टस से मस नहीं हुआ।',
            '‘आवाज़ तो एकदम सही है,’ {who} ने कहा। ‘आवाज़ तो चाँद पर पहुँच भी गई।’',
          ],
        ],
        grown: [
          [
            '{who} ने रॉकेट को चाय पिलाई। अब रॉकेट गीला भी, गरम भी।',
            '‘हर इंजन को कुछ पीने को चाहिए,’ {who} ने कहा और एक कप चाय डाल दी। अब रॉकेट गरम था, और उसमें से अदरक की खुशबू आ रही थी।',
          ],
        ],
      },
      worse: [
        'फिर मच्छर आए। भूँऽऽ! चट! भूँऽऽ! चट-चट!',
        'फिर मच्छर आ गए। अंतरिक्ष वाले मच्छरों की बात कभी नहीं बताते। और मंदिर के पीछे से एक बादल चढ़ रहा था। उसकी नज़र चाँद पर थी।',
        '{hero} ने बादल को देखा, फिर रॉकेट को, फिर सारी क्लिपों को। कितना आसान था कह देना कि यह तो बस खेल है। पर किसी ने नहीं कहा।',
      ],
      idea: {
        old: [
          [
            '‘बचपन में यह छत रोज़ उड़ती थी,’ {who} ने कहा। ‘लेट जाओ, और ऊपर देखो!’',
            '{who} ने रॉकेट को देर तक देखा। ‘नीचे क्या देखना? हमारे बचपन में पूरी गरमी छत पर बिस्तर लगते थे, और छत हर रात उड़ती थी। पर वह शर्मीली है। कोई जाँचता रहे, तो नहीं उड़ती।’',
          ],
        ],
        young: [
          [
            '{who} ने लेटकर ऊपर देखा। ‘अरे! यहाँ से तो छत दिखती ही नहीं! बस आसमान!’',
            '{who} को नींद-सी आई और पीठ रॉकेट के फ़र्श से जा लगी। फिर एक धीमी-सी आवाज़ आई, ‘यहाँ से तो छत है ही नहीं। बस आसमान है।’',
          ],
        ],
        any: [
          [
            '{who} ने लेटकर ऊपर देखा। ‘अरे! छत कहाँ गई? बस आसमान! यह तो उड़ रहा है!’',
            '{who} ने लेटकर देखा कि नीचे कौन-सा पुर्ज़ा ढीला है। और फिर उठने का मन ही नहीं हुआ। ‘कुछ ढीला नहीं है,’ {who} ने कहा। ‘बस, सही खिड़की से बाहर देखना है।’',
          ],
        ],
      },
      together: 'रॉकेट में सबके लिए काम था।',
      help: [
        ['{who} ने इंजन चलाया। घुर्र-घुर्र!', 'इंजन का काम {who} को मिला, और बीच-बीच में याद दिलाना पड़ा कि साँस भी लेनी है।'],
        ['{who} ने चादर पकड़ी।', '{who} ने चादर कसकर पकड़ी, क्योंकि चाँद पर क्लिप नहीं मिलते।'],
        ['{who} ने धरती को टाटा किया।', '{who} ने धरती को टाटा किया, और उस आंटी को भी, जो धरती पर कपड़े उतार रही थीं।'],
      ],
      works: [
        '{hero} ने लेटकर ऊपर देखा। तीन, दो, एक… शूँऽऽ! पतंगों के ऊपर। बादलों के ऊपर। एक उनींदे कौए के ऊपर। नमस्ते, चाँद!',
        '{hero} ने लेटकर ऊपर देखा। न दीवार, न टंकी, न कपड़े। बस तारे। ‘तीन,’ {hero} ने फुसफुसाकर कहा। ‘दो। एक।’ और रॉकेट उठा। बिजली के खंभों के ऊपर से, एक कौए के ऊपर से जिसे घर पहुँचने में देर हो गई थी, और वहाँ से भी आगे, जहाँ कटी हुई पतंगें जाती हैं।',
        'ज़रा भी आवाज़ नहीं हुई। तभी तो {hero} को पता चला कि यह सचमुच का है।',
      ],
      later: [
        'चाँद पर कौन रहता है? एक खरगोश! वह गोल-गोल रोटी बेल रहा था। ‘एक तुम भी लो,’ वह बोला।',
        'चाँद पर एक खरगोश रहता है। यह तो सब जानते हैं, उसके कान यहीं से दिखते हैं। वह रोटियाँ बेल रहा था। ‘पूरी गोल बनती ही नहीं,’ वह बोला। ‘किसी-किसी रात तो आधी ही बनती है।’ ‘हमारी छत से दिखती है,’ {hero} ने कहा। ‘बहुत सुंदर लगती है।’',
        'खरगोश शरमा गया। वह कब से सोच रहा था कि नीचे से कोई देखता भी है या नहीं।',
      ],
      end: [
        [
          '‘खाना तैयार!’ किसी ने पुकारा। रॉकेट नीचे आया। धप! यह बस खेल था क्या? तो फिर {hero} के पैरों पर सफ़ेद धूल कहाँ से आई?',
          '‘खाना तैयार!’ दूर, नीचे धरती से आवाज़ आई। रॉकेट टंकी और कपड़ों के बीच उतरा, एक छोटे-से धप के साथ। हो सकता है, यह बस खेल हो। पर {hero} के पैरों पर सफ़ेद धूल लगी थी। हाँ, आटे का डिब्बा भी खुला था। पर उससे क्या होता है!',
        ],
        [
          'फिर किसी ने बत्ती जलाई। फट! घर वापस! {hero} ने चाँद को टाटा किया। और पता है? चाँद ने भी टाटा किया। बादल से!',
          'फिर किसी ने सीढ़ियों की बत्ती जलाई, और छत अपनी सारी दीवारों के साथ लौट आई। अगली सुबह रॉकेट खोलना पड़ा, क्योंकि चादर बिछानी थी। पर क्लिप आज भी तार पर लगे हैं। उनमें से एक पर थोड़ी-सी सफ़ेद धूल है, और {hero} का हुक्म है कि उसे कोई न पोंछे।',
        ],
      ],
    },
  },
};
