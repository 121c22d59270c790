import type { Plot } from '../plot';

/** There is a new frame on the wall, and no picture wants to be good. */
export const onePhoto: Plot = {
  themes: ['family', 'friendship'],
  cover: 'family',
  about:
    'photo photograph picture camera family cousins visit smile wedding holiday holidays selfie reunion parivar tasveer chhutti muskaan फ़ोटो तस्वीर परिवार कैमर मुस्क छुट्टी',
  told: {
    en: {
      titles: ['One Photo, Please', 'The Goat in the Middle'],
      details: [
        { place: 'the veranda', ate: 'the marigolds' },
        { place: 'the front steps', ate: 'the jasmine' },
      ],
      start: [
        [
          'There was a new frame on the wall. But it was empty! So {all} put on good clothes. Hair? Wet. Shoes? Shiny. ‘Smile!’ said {hero}. Click! Oh no. Who was that in the middle? The goat!',
          'The new frame had been on the wall since Sunday, and it was a picture of a wall. Something had to go in. So on {place}, in good clothes and with wet hair, stood {all}. {hero} had tied up the neighbours’ goat. {hero} had tied it up with a knot from a book. ‘Smile!’ said {hero}. Click. In the middle of the picture stood the goat.',
          'The goat looked excellent. That was the annoying thing. It had looked straight into the camera.',
        ],
        [
          '‘One nice photo,’ said {hero}. ‘Just one!’ Up on {place} stood {all}. Ready? Click! But what was in the photo? A very big thumb.',
          'In every house there is one good photo, and everybody in it looks like somebody else. Here there was not even that. ‘Today,’ said {hero}, and put the camera on a pile of books. On {place} stood {all}, as stiff as <a cricket bat|cricket bats>. Click. It was a beautiful, sharp, sunny picture of a thumb.',
          '‘Whose is it?’ It had a bit of mango pickle on it, and so that was soon cleared up.',
        ],
      ],
      refrain: 'Oh dear. One more, please!',
      tries: {
        any: [
          [
            '{who} counted. One, two, ACHOO! Click! Now it was all a wobble.',
            '{who} counted down, so that nobody would be surprised. ‘Three. Two. A … a …’ There are sneezes that you can hold back, and there are the others. The picture was one long, soft stripe, with an ear in it.',
            'A museum would have paid for it. But this was for the wall.',
          ],
          [
            '‘Say paneer!’ called {who}. ‘Paneeeer!’ Click! <A big mouth. Shut eyes. Like a frog!|Big mouths. Shut eyes. Like frogs!>',
            '‘Say paneer,’ said {who}. ‘It makes the mouth smile.’ Click. The mouth did smile. But it is a long word, and at ‘neer’ the eyes close. It was a picture of somebody singing in a sandstorm.',
            '‘Then say “ten”,’ said {who}. On that one there were only teeth.',
          ],
          [
            '{who} pressed the button, and ran. Run, run, run! Click! Now there was a photo of {who}’s back.',
            '{who} set the timer, ten seconds, and ran to get into the picture. {who} was quick. The camera was quicker. It was a good picture of a back, two flying feet and one slipper that had stayed in the air.',
            'It was the slipper’s first photo, and it had come out very well.',
          ],
          [
            '{who} stood on a chair, to see better. Wobble, wobble, click! Hello, fan!',
            '{who} climbed on a chair, because important pictures are taken from above. The chair had one short leg. There was a click on the way down. It showed the ceiling fan, and it was so sharp that you could count the spiders. There were two.',
            '‘They are smiling,’ said {who}, from the floor.',
          ],
        ],
        grown: [
          [
            '{who} combed, and wiped, and buttoned. Click! It looked like a picture for the police.',
            '{who} combed everything that could be combed, and buttoned the top buttons. ‘Do not breathe,’ said {who}. Click. It was sharp, and straight, and tidy. It looked as if the police were looking for somebody.',
          ],
        ],
      },
      worse: [
        'Munch, munch, munch. Who was that? The goat from next door! It had eaten {ate}!',
        'The sun went lower. The hair had dried and stood up again. And the neighbours’ goat, which had been tied up with an excellent knot, had eaten the knot, and after that {ate}.',
        '‘Why is it so hard?’ said {hero}. ‘We look fine when nobody is looking.’ The sentence hung in the air for a while. Nobody noticed yet that it was the answer.',
      ],
      idea: {
        old: [
          [
            '{who} had an old, old photo. Nobody smiled in it. ‘But after the click, we all fell down laughing!’',
            '{who} fetched the oldest photo in the house. Eleven people stood in it like broomsticks. ‘Right after this the bench broke,’ said {who}, ‘and we laughed until we cried. I have looked at this picture for sixty years, and each time I think: one minute too early!’',
          ],
        ],
        young: [
          [
            '‘I know!’ said {who}. ‘Don’t smile. Play! The camera can play, too!’',
            '{who} had found out something about the camera. ‘If you press here, it doesn’t stop,’ said {who}. ‘Click, click, click. It’s like me. You only have to forget that it’s there.’',
          ],
        ],
        any: [
          [
            '{who} looked at the photos. ‘The nice part is always after the click!’',
            '{who} looked through all the bad pictures, one after the other, and began to laugh. ‘I know what is wrong,’ said {who}. ‘Before the click it is boring. After the click it’s wonderful. We always stop too soon.’',
          ],
        ],
      },
      together: 'So the camera clicked by itself, and everybody forgot it.',
      help: [
        ['{who} pulled a funny face.', '{who} pulled the face that had been forbidden since the last wedding.'],
        ['{who} put a flower on the goat.', '{who} gave the goat the last flower, since it had eaten the others.'],
        ['{who} opened the top button. Ahh!', '{who} opened the top button, and turned back into {who}.'],
      ],
      works: [
        '{hero} brought the laddoos. The goat from next door saw the laddoos! Run, run, run! Click, click, click!',
        '‘Finished!’ said {hero}. ‘Who wants a laddoo?’ And everything became quite normal. The neighbours’ goat wanted one, too. {hero} held the plate up high, the goat put both feet on {hero}’s shoulders, and somewhere behind them it went click, click, click. Nobody heard it.',
        'Later there were two hundred pictures. A hundred and ninety-nine showed a tail.',
      ],
      later: [
        'There was one more photo. Who had taken it? It showed grass. And a nose. And more grass. Well done, goat!',
        'Then the camera was gone. They found it in the evening, behind the water tank, a little chewed at one corner. There were nine new pictures on it: grass, grass, a shoe, grass, and a sunset of which any photographer would have been proud.',
        'That one hangs in the neighbours’ house now. It is signed, with a hoof.',
      ],
      end: [
        [
          'And which one is in the frame? The one with the laddoo in the air. {hero} laughs. Everybody laughs. Only the goat looks at the camera.',
          'It hangs on the wall now. A laddoo is flying through the air. {hero} is laughing with both eyes and all the teeth, also the one that isn’t there any more. It is crooked, and half of it is elbow. When visitors come, they stop in front of it, and smile without knowing why.',
        ],
        [
          'Look at the wall! There is {hero}, with a goat on top. Every morning {hero} says, ‘Paneer!’ And the goat outside says, ‘Maaa!’',
          '‘But it’s out of focus,’ said the man in the frame shop. ‘Yes,’ said {hero}, ‘so were we.’ He looked at it once more. Then he took his own picture down from behind the counter, the one with the tie, and asked if the goat was free on Saturday.',
        ],
      ],
    },
    hi: {
      titles: ['बस एक अच्छी फ़ोटो', 'बीच में बकरी'],
      details: [
        { place: 'बरामदे', ate: 'गेंदे के सारे फूल' },
        { place: 'सीढ़ियों', ate: 'गमले के सारे फूल' },
      ],
      start: [
        [
          'दीवार पर नया फ़्रेम लगा। पर अंदर कुछ नहीं! {all} ने अच्छे कपड़े पहने। बाल? गीले। जूते? चमचम। ‘मुस्कुराओ!’ {hero} ने कहा। खटाक! अरे, फ़ोटो के बीच में कौन? बकरी!',
          'नया फ़्रेम इतवार से दीवार पर था, और उसमें बस दीवार दिखती थी। कुछ तो लगाना था। {all} ने अच्छे कपड़े पहने, बालों में पानी लगाया, और {place} पर जगह ली। पड़ोसियों की बकरी को {hero} ने बाँध दिया था, किताब वाली पक्की गाँठ से। ‘मुस्कुराओ!’ {hero} ने कहा। खटाक। फ़ोटो के ठीक बीच में बकरी थी।',
          'और सबसे अच्छी भी वही लग रही थी। यही बात चुभ गई। उसने सीधे कैमरे में देखा था।',
        ],
        [
          '‘बस एक अच्छी फ़ोटो,’ {hero} ने कहा। ‘बस एक!’ {all} ने मुस्कान लगाई। तैयार? खटाक! और फ़ोटो में क्या आया? एक बहुत बड़ा अँगूठा।',
          'हर घर में एक अच्छी फ़ोटो होती है, और उसमें सब किसी और जैसे लगते हैं। इस घर में तो वह भी नहीं थी। ‘आज खिंचेगी,’ {hero} ने कहा और कैमरा किताबों के ढेर पर रख दिया। {all} ने {place} पर साँस रोक ली। खटाक। धूप अच्छी थी, फ़ोटो साफ़ थी। उसमें एक अँगूठा था।',
          '‘यह किसका है?’ अँगूठे पर आम का अचार लगा था, इसलिए जल्दी पता चल गया।',
        ],
      ],
      refrain: 'अरे रे! एक और, प्लीज़!',
      tries: {
        any: [
          [
            '{who} ने गिना। एक, दो, आक्छीं! खटाक! अब सब कुछ टेढ़ा-मेढ़ा।',
            '{who} ने गिनती की, ताकि कोई चौंके नहीं। ‘तीन। दो। आ… आ…’ कुछ छींकें रुक जाती हैं। यह वैसी नहीं थी। फ़ोटो में बस एक लंबी, नरम लकीर आई, और उसमें एक कान।',
            'किसी संग्रहालय को बहुत पसंद आती। पर यह तो घर की दीवार के लिए थी।',
          ],
          [
            '‘बोलो, पनीर!’ {who} ने कहा। ‘पनीऽऽर!’ खटाक! बड़े मुँह, बंद आँखें। मेंढक जैसे!',
            '‘बोलो, पनीर,’ {who} ने कहा। ‘इससे मुँह अपने आप मुस्कुराता है।’ खटाक। मुँह तो मुस्कुराया। पर ‘नीर’ तक पहुँचते-पहुँचते आँखें बंद हो गईं। लगता था, कोई आँधी में गाना गा रहा है।',
            '‘अच्छा, तो बोलो, खीर,’ {who} ने कहा। उस फ़ोटो में बस दाँत आए।',
          ],
          [
            '{who} ने बटन दबाकर दौड़ लगाई। भागो, भागो! खटाक! फ़ोटो में बस {who} की पीठ आई।',
            '{who} ने दस सेकंड का टाइमर लगाया और फ़ोटो में आने के लिए दौड़ लगाई। दौड़ तेज़ थी। कैमरा उससे तेज़ था। फ़ोटो में एक पीठ थी, दो उड़ते हुए पैर, और एक चप्पल, जो हवा में रुकी हुई थी।',
            'चप्पल की यह पहली फ़ोटो थी, और बहुत अच्छी आई थी।',
          ],
          [
            '{who} ने कुर्सी पर चढ़कर फ़ोटो खींची। डगमग, डगमग, खटाक! नमस्ते, पंखा जी!',
            '{who} ने कुर्सी पर चढ़कर कैमरा उठाया, क्योंकि बड़े लोगों की फ़ोटो ऊपर से ही ली जाती है। कुर्सी का एक पैर छोटा था। गिरते-गिरते बटन दब गया। फ़ोटो में पंखा आया, इतना साफ़ कि उस पर बैठी मकड़ियाँ गिन लो। दो थीं।',
            '‘दोनों मुस्कुरा रही हैं,’ {who} ने फ़र्श से बताया।',
          ],
        ],
        grown: [
          [
            '{who} ने कंघी की, मुँह पोंछे, बटन लगाए। खटाक! लगा, पुलिस वाली फ़ोटो है।',
            '{who} ने हर वह चीज़ सँवारी, जो सँवर सकती थी, और सबसे ऊपर वाले बटन भी लगा दिए। ‘साँस मत लेना,’ {who} ने कहा। खटाक। फ़ोटो साफ़ थी, सीधी थी। लगता था, पुलिस किसी को ढूँढ रही है।',
          ],
        ],
      },
      worse: [
        'चपर-चपर-चपर। यह कौन? पड़ोस की बकरी! वह खा गई {ate}!',
        'सूरज नीचे जाने लगा। बाल सूखकर फिर खड़े हो गए। और पड़ोसियों की बकरी, जो बड़ी पक्की गाँठ से बँधी थी, गाँठ खा गई। उसके बाद {ate} भी।',
        '‘इतना मुश्किल क्यों है?’ {hero} ने कहा। ‘जब कोई नहीं देखता, तब तो सब अच्छे लगते हैं।’ बात कुछ देर हवा में लटकी रही। जवाब वही था, पर अभी किसी ने पकड़ा नहीं।',
      ],
      idea: {
        old: [
          [
            '{who} ने एक बहुत पुरानी फ़ोटो दिखाई। सब डंडे जैसे सीधे! ‘पर खटाक के बाद हम कितना हँसे थे!’',
            '{who} ने घर की सबसे पुरानी फ़ोटो निकाली। उसमें ग्यारह लोग झाड़ू की तरह सीधे खड़े थे। ‘इसके ठीक बाद बेंच टूट गई थी, और हम हँसते-हँसते रो पड़े थे। साठ साल से यह फ़ोटो देखकर एक ही बात मन में आती है: बस, एक मिनट जल्दी खींच ली!’',
          ],
        ],
        young: [
          [
            '‘मुझे पता है!’ {who} ने कहा। ‘मुस्कुराओ मत। खेलो! कैमरा भी साथ खेलेगा!’',
            '{who} ने कैमरे की एक बात पकड़ ली थी। ‘यह बटन दबाओ, तो यह रुकता ही नहीं। खटाक, खटाक, खटाक। बस, भूल जाना है कि यह यहाँ है।’',
          ],
        ],
        any: [
          [
            '{who} ने सारी फ़ोटो देखीं। ‘अच्छी वाली बात तो खटाक के बाद होती है!’',
            '{who} ने एक-एक करके सारी खराब फ़ोटो देखीं, और हँसी छूट गई। ‘गड़बड़ समझ में आ गई,’ {who} ने कहा। ‘खटाक से पहले सब उबाऊ है। खटाक के बाद मज़ा ही मज़ा है। हम हर बार जल्दी रुक जाते हैं।’',
          ],
        ],
      },
      together: 'फिर कैमरा अपने आप खटाक-खटाक करता रहा, और सब उसे भूल गए।',
      help: [
        ['{who} ने मज़ेदार मुँह बनाया।', '{who} ने वह वाला मुँह बनाया, जो पिछली शादी के बाद से मना था।'],
        ['{who} ने बकरी को फूल पहनाया।', '{who} ने आखिरी फूल भी बकरी को दे दिया। बाकी तो उसी के पेट में थे।'],
        ['{who} ने ऊपर वाला बटन खोला। आह!', '{who} ने ऊपर वाला बटन खोला, और चेहरे पर चेहरा लौट आया।'],
      ],
      works: [
        '{hero} ने लड्डू निकाले। पड़ोस की बकरी ने लड्डू देख लिए! भागो, भागो, भागो! खटाक, खटाक, खटाक!',
        '‘फ़ोटो खत्म!’ {hero} ने कहा। ‘लड्डू किसको चाहिए?’ और सब कुछ रोज़ जैसा हो गया। लड्डू पड़ोसियों की बकरी को भी चाहिए था। {hero} ने प्लेट ऊपर उठाई, बकरी ने दोनों पैर {hero} के कंधों पर रख दिए, और पीछे कहीं आवाज़ आती रही, खटाक, खटाक, खटाक। किसी ने नहीं सुनी।',
        'बाद में गिना, तो दो सौ फ़ोटो थीं। एक सौ निन्यानवे में पूँछ थी।',
      ],
      later: [
        'एक फ़ोटो और निकली। वह किसने खींची? उसमें घास थी। एक नाक थी। और फिर घास। शाबाश, बकरी!',
        'फिर कैमरा ही गायब हो गया। शाम को वह टंकी के पीछे मिला, एक कोने से थोड़ा चबाया हुआ। उसमें नौ नई फ़ोटो थीं। घास, घास, एक जूता, घास, और डूबते सूरज की एक ऐसी फ़ोटो कि बड़े-बड़े फ़ोटोग्राफ़र देखते रह जाएँ।',
        'वह फ़ोटो अब पड़ोसियों के घर में लगी है। नीचे खुर का निशान है।',
      ],
      end: [
        [
          'और फ़्रेम में कौन-सी लगी? वह, जिसमें लड्डू उड़ रहा है। {hero} की हँसी सबसे बड़ी है। कैमरे को बस बकरी देख रही है।',
          'अब वह फ़ोटो दीवार पर है। हवा में एक लड्डू उड़ रहा है। {hero} की हँसी में सारे दाँत दिख रहे हैं, वह भी, जो अब है ही नहीं। फ़ोटो टेढ़ी है, और आधी में कोहनी है। मेहमान आते हैं, तो उसके सामने रुकते हैं, और मुस्कुरा देते हैं। क्यों, यह उन्हें भी नहीं पता।',
        ],
        [
          'दीवार पर देखो! {hero}, और ऊपर बकरी! रोज़ सुबह {hero} की आवाज़ आती है, ‘पनीर!’ और बाहर से बकरी कहती है, ‘मेंऽऽ!’',
          '‘पर यह तो हिली हुई है,’ फ़्रेम वाले भैया बोले। ‘हाँ,’ {hero} ने कहा, ‘हम भी तो हिले हुए थे।’ भैया ने उसे दोबारा देखा। फिर उन्होंने अपनी टाई वाली फ़ोटो दीवार से उतारी, और पूछा कि शनिवार को बकरी खाली है क्या।',
        ],
      ],
    },
  },
};
