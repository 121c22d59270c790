import type { Plot } from '../plot';

/** The ball has flown into the garden of somebody whom the whole street is afraid of. */
export const ballInTheGarden: Plot = {
  themes: ['courage', 'friendship'],
  cover: 'sun',
  soft: true,
  about:
    'cricket ball football game play match sport sports win lose sorry truth lie broke broken window honest angry gussa khel gend jhooth sach maafi galti क्रिकेट गेंद खेल मैच हार जीत सच झूठ माफ़ी गलती गुस्सा',
  told: {
    en: {
      titles: ['The Garden Where Nobody Went', 'Over the Wall'],
      details: [
        { neighbour: 'Colonel Rana', plants: 'roses' },
        { neighbour: 'Mrs Batliwala', plants: 'brinjals' },
        { neighbour: 'Headmaster Pillai', plants: 'tomatoes' },
      ],
      start: [
        [
          'Tok! {hero} hit the ball. Up, up, up it went. Over the wall! Oh no. That was the garden of {neighbour}! {all} looked at the big black gate. Nobody went in there. Nobody!',
          'It was the best shot of the whole summer, and the worst. Tok! The ball rose over the lane, over the wall and into the garden of {neighbour}. Six balls had flown in there before, and none had ever come out. At the gate stood {all}, and read the sign. BEWARE, it said. It did not say of what.',
          '‘I only wanted to hit it well,’ thought {hero}. Nobody tells you that a thing can go wrong because you did it well.',
        ],
        [
          'Over the wall went the ball. Crash! Then it was quiet. Very quiet. ‘Who lives there?’ whispered {hero}. ‘{neighbour}!’ Down behind the wall hid {all}.',
          'There are stories about {neighbour}. Some say that {neighbour} eats lunch standing up. Some say that even the cat makes an appointment. So when the ball went over that wall, and something on the other side said crash, there was no more cricket. There was only {all}, behind the wall, breathing.',
          '{hero} listened. Nobody shouted. That was worse. A shout is over after a while.',
        ],
      ],
      refrain: 'Sssh! Tiptoe, tiptoe, back behind the wall.',
      tries: {
        any: [
          [
            '{who} whistled. Come, ball! Out came … a dog. Good dog! But no ball.',
            '{who} whistled for it, in case it was that sort of ball. Something ran about behind the wall. Then a small brown dog squeezed out under the gate, sat down and held up a paw. It had the politest face in the whole street.',
            'Somebody must have taught it that. It takes weeks, and a great deal of patience, and biscuits.',
          ],
          [
            '{who} let down a bucket on a string. Up came … a flower pot! And no ball.',
            '{who} let a bucket down over the wall on a string, and fished. The first time a flower pot came up. The second time it was a watering can. The third time there was a slice of cake in it.',
            'It was lemon cake. ‘It’s a trap,’ said {who}, with a full mouth.',
          ],
          [
            '{who} held up a mirror on a stick, and looked over the wall. In the mirror there was an eye. It looked back!',
            '{who} tied a mirror to a bamboo pole, and looked over the wall without being seen. There were the {plants}. There was a chair, with one cushion. And there was another mirror, on another pole, with an eye in it.',
            'Both mirrors went down very quickly. ‘Who looks over a wall with a mirror?’ said {who}, and blushed.',
          ],
          [
            '{who} rang the bell. Ting-tong! And ran away! The door opened. ‘Hello?’ said somebody. Nobody was there.',
            '{who} rang the bell, and ran, and lay behind the milk cans. The door opened. ‘Hello?’ said a voice. ‘Is somebody there?’ It waited for quite a long time. Then the door closed again, slowly.',
            'It had not been an angry voice. {who} thought about that, behind the milk cans, and wished that it had been.',
          ],
        ],
        young: [
          [
            '{who} wrote a note. ‘Bawl, pleese!’ Back came the note. Somebody had made it right. ‘Ball, please!’',
            '{who} wrote a note, wrapped it round a pebble and threw it over. ‘Pleese giv us the bawl.’ A minute later it was back. There was no ball. But somebody had put the spelling right, in red ink, and added: ‘7 out of 10. Neat writing.’',
            '‘It is neat,’ said {who}, and kept the note.',
          ],
        ],
        grown: [
          [
            '‘I will just ask,’ said {who}. Up to the gate … and back again. Quick!',
            '‘Why, one simply asks,’ said {who}, and walked to the gate, with a straight back. There {who} read the sign, looked at the time, remembered something very important, and walked home.',
          ],
        ],
      },
      worse: [
        'Then there was a sound. Tok … tok … tok. Somebody in there was playing. All alone.',
        'Then there was a noise behind the wall. Tok. A little pause. Tok. A little pause. Somebody was throwing a ball against the house and catching it. You can hear it at once, when somebody plays alone.',
        '{hero} counted up to thirty. It was never dropped, not once.',
      ],
      idea: {
        old: [
          [
            '‘I know {neighbour},’ said {who}. ‘We were in one class. The best bowler of all!’',
            '‘{neighbour}?’ said {who}. ‘We sat on one bench at school. Nobody could bowl like that. Then came the big job and the big voice, and people began to say “sir” and “madam”. I think that nobody has said “your turn” for forty years.’',
          ],
        ],
        young: [
          [
            '{who} peeped under the gate. ‘I can see balls! All in a row! All clean!’',
            '{who} lay down and looked under the gate, where the cat goes in. ‘There’s a bench,’ said {who}. ‘And on the bench there are balls, all in a row. And they’re all washed.’ Nobody washes the balls of people they don’t like.',
          ],
        ],
        any: [
          [
            '{who} peeped through the letter box. ‘All our balls! In a row! All clean!’',
            '{who} pushed open the letter slot, and looked in. ‘I can see them,’ said {who}. ‘On the window sill, in a row. Each one has a little saucer, so that it can’t roll off.’ That did not sound like a monster.',
          ],
        ],
      },
      together: 'Everybody came along to the gate. On tiptoe.',
      help: [
        ['{who} combed somebody’s hair.', '{who} combed everybody’s hair, because of the sign.'],
        ['{who} held {hero}’s hand.', '{who} held {hero}’s other hand, the one that was not for ringing.'],
        ['{who} picked three flowers.', '{who} picked three wild flowers, in case something had to be put right.'],
      ],
      works: [
        '{hero}’s finger shook. It rang the bell. Ting-tong! ‘I hit the ball,’ said {hero}. ‘I am sorry about the crash.’ And {neighbour} … smiled!',
        '{hero}’s knees shook, and {hero}’s finger shook. It rang the bell all the same. ‘It was me,’ said {hero}, when the door opened. ‘I hit it. I’m sorry about the {plants}.’ It was only a small sentence. But it had been so heavy, and now it was outside. ‘And,’ said {hero}, ‘would you like to bowl?’',
        'Nothing happened for as long as it takes to drink a glass of water. Then {neighbour} said, ‘I thought that you would never ask,’ and went to look for some shoes.',
      ],
      later: [
        '{neighbour} bowled. The ball went slowly … slowly … and bonk! Out! ‘Again!’ said {hero}.',
        '{neighbour} took four small steps, and the ball floated down the lane like a soap bubble. There was all the time in the world to hit it. Then it sat down, turned a corner and knocked over the bricks. ‘That one is called the Tuesday,’ said {neighbour}. ‘Shall I show you how it’s held?’',
        'It takes two fingers and a secret. {hero} practised it until the street lamps came on.',
      ],
      end: [
        [
          'Now they play every evening. And the sign on the gate? It says: COME IN!',
          'The old balls are all in use now, and the lane is full every evening. {neighbour} bowls a slow one that nobody can hit. It is called the Tuesday. And there is a new sign on the gate, in red ink, very neatly written. BEWARE OF THE TUESDAY, it says.',
        ],
        [
          'When a ball flies over the wall now, nobody is afraid. They just call, ‘{neighbour}! Your turn!’',
          'Balls still fly over that wall. Then somebody calls, ‘Your turn!’ and it comes back, in a high, slow curve, sometimes with a piece of lemon cake behind it. {hero} still feels a little shaky when ringing a strange bell. It can be done with shaky fingers. They ring just as loudly.',
        ],
      ],
    },
    hi: {
      titles: ['दीवार के उस पार', 'जिस बगीचे में कोई नहीं जाता'],
      details: [
        { neighbour: 'कर्नल साहब', plants: 'गुलाबों' },
        { neighbour: 'हेडमास्टर जी', plants: 'टमाटरों' },
        { neighbour: 'वकील साहब', plants: 'बैंगनों' },
      ],
      start: [
        [
          'ठक! {hero} ने गेंद मारी। ऊपर, ऊपर, और दीवार के पार! हाय, वह तो {neighbour} का बगीचा है! {all} ने बड़े काले गेट को देखा। वहाँ कोई नहीं जाता। कोई भी नहीं!',
          'वह पूरी गरमियों का सबसे अच्छा शॉट था, और सबसे बुरा भी। ठक! गेंद गली के ऊपर से उड़ी, दीवार के ऊपर से उड़ी, और {neighbour} के बगीचे में जा गिरी। छह गेंदें पहले भी वहाँ गई थीं। लौटी एक भी नहीं। {all} ने गेट पर लगी तख्ती पढ़ी। ‘सावधान!’ किससे, यह नहीं लिखा था।',
          '‘मुझे तो बस अच्छा शॉट मारना था,’ {hero} ने सोचा। यह कोई नहीं बताता कि कभी-कभी बात इसीलिए बिगड़ती है कि काम बहुत अच्छा हो गया।',
        ],
        [
          'गेंद दीवार के पार गई। छनाक! फिर सब चुप। एकदम चुप। ‘वहाँ कौन रहता है?’ {hero} ने फुसफुसाकर पूछा। ‘{neighbour}!’ {all} ने साँस रोक ली।',
          '{neighbour} के बारे में बहुत बातें चलती हैं। कोई कहता है, वे खाना खड़े-खड़े खाते हैं। कोई कहता है, उनकी बिल्ली भी पूछकर अंदर आती है। इसलिए जब गेंद उस दीवार के पार गई, और उधर से छनाक की आवाज़ आई, तो क्रिकेट वहीं खत्म हो गया। बस {all} की साँसें सुनाई दे रही थीं।',
          '{hero} ने कान लगाकर सुना। कोई नहीं चिल्लाया। यह तो और बुरा था। चिल्लाना कम से कम थोड़ी देर में खत्म हो जाता है।',
        ],
      ],
      refrain: 'श्श! दबे पाँव, दीवार के पीछे।',
      tries: {
        any: [
          [
            '{who} ने सीटी बजाई। आ जा, गेंद! बाहर कौन आया? एक कुत्ता! गेंद नहीं आई।',
            '{who} ने सीटी बजाई, क्या पता, गेंद सुन ले। दीवार के पीछे कुछ दौड़ा। फिर गेट के नीचे से एक छोटा, भूरा कुत्ता निकला, बैठ गया, और एक पंजा आगे कर दिया। पूरी गली में इतना शरीफ़ चेहरा किसी का नहीं था।',
            'यह उसे किसी ने सिखाया होगा। उसमें हफ़्ते लगते हैं, बहुत सारा धीरज, और बिस्कुट।',
          ],
          [
            '{who} ने रस्सी से बाल्टी लटकाई। ऊपर क्या आया? गमला! गेंद नहीं आई।',
            '{who} ने रस्सी से बाल्टी बाँधी और दीवार के उस पार लटका दी, जैसे मछली पकड़ते हैं। पहली बार एक गमला आया। दूसरी बार पानी का फुहारा। तीसरी बार बाल्टी में एक लड्डू रखा था।',
            'लड्डू बेसन का था। ‘यह चाल है,’ {who} ने भरे मुँह से कहा।',
          ],
          [
            '{who} ने डंडे पर शीशा बाँधा और दीवार के पार देखा। शीशे में एक आँख थी। वह भी देख रही थी!',
            '{who} ने बाँस पर एक शीशा बाँधा और छिपकर दीवार के पार देखा। वहाँ क्यारियाँ थीं। एक कुर्सी थी, अकेली। और एक और शीशा था, एक और बाँस पर, और उसमें एक आँख थी।',
            'दोनों शीशे झट से नीचे हो गए। ‘दीवार के पार शीशे से कौन झाँकता है!’ {who} ने कहा, और गाल लाल हो गए।',
          ],
          [
            '{who} ने घंटी बजाई। टिंग-टॉन्ग! और फिर भागो! दरवाज़ा खुला। ‘कौन है?’ कोई नहीं था।',
            '{who} ने घंटी बजाई और दूध के डिब्बों के पीछे छिपकर देखा। दरवाज़ा खुला। ‘कौन है?’ एक आवाज़ आई। ‘कोई है क्या?’ वह आवाज़ काफ़ी देर वहीं खड़ी रही। फिर दरवाज़ा धीरे-धीरे बंद हो गया।',
            'उस आवाज़ में गुस्सा नहीं था। {who} ने दूध के डिब्बों के पीछे इस बारे में सोचा। काश, गुस्सा ही होता।',
          ],
        ],
        young: [
          [
            '{who} ने पर्ची भेजी। ‘गेद दे दिजीए!’ पर्ची लौटी। किसी ने उसे ठीक कर दिया था। ‘गेंद दे दीजिए!’',
            '{who} ने एक पर्ची लिखी, ‘किरपया गेद दे दिजीए,’ उसे कंकड़ पर लपेटा और दीवार के पार फेंक दिया। एक मिनट में पर्ची लौट आई। गेंद नहीं आई। पर किसी ने लाल स्याही से सारी गलतियाँ ठीक कर दी थीं, और नीचे लिखा था: दस में से सात। लिखावट सुंदर है।',
            '‘लिखावट तो सुंदर है ही,’ {who} ने कहा, और पर्ची जेब में रख ली।',
          ],
        ],
        grown: [
          [
            '‘इसमें क्या है? पूछ लेते हैं,’ {who} ने कहा। गेट तक… और वापस। फटाफट!',
            '‘इसमें क्या है? सीधे जाकर पूछ लेते हैं,’ {who} ने कहा और गेट तक का रास्ता सीना तानकर तय किया। वहाँ {who} ने तख्ती पढ़ी, घड़ी देखी, और अचानक घर का कोई बहुत ज़रूरी काम याद आ गया।',
          ],
        ],
      },
      worse: [
        'तभी आवाज़ आई। ठक… ठक… ठक। अंदर कोई खेल रहा था। अकेले।',
        'तभी दीवार के पीछे से आवाज़ आई। ठक। थोड़ी चुप्पी। ठक। थोड़ी चुप्पी। कोई दीवार पर गेंद मार रहा था, और खुद ही पकड़ रहा था। जब कोई अकेले खेलता है, तो सुनकर ही पता चल जाता है।',
        '{hero} ने तीस तक गिना। गेंद एक बार भी नहीं गिरी।',
      ],
      idea: {
        old: [
          [
            '‘{neighbour} को मैं जानूँ कि तुम?’ {who} ने कहा। ‘स्कूल में उनसे अच्छी गेंद किसी की नहीं थी!’',
            '‘{neighbour}?’ {who} ने कहा। ‘स्कूल में हमारी एक ही बेंच थी। उन जैसी गेंद कोई नहीं डालता था। फिर बड़ी नौकरी आई, बड़ी आवाज़ आई, और सब उन्हें नमस्ते करके निकल जाते हैं। मुझे लगता है, चालीस साल से उनसे किसी ने नहीं कहा: अब आपकी बारी।’',
          ],
        ],
        young: [
          [
            '{who} ने गेट के नीचे से झाँका। ‘गेंदें दिख रही हैं! एक कतार में! सब साफ़-साफ़!’',
            '{who} ने ज़मीन पर लेटकर गेट के नीचे से देखा, जहाँ से बिल्ली जाती है। ‘वहाँ एक बेंच है। और बेंच पर सारी गेंदें हैं, एक कतार में। और सब धुली हुई!’ जो लोग पसंद न हों, उनकी गेंदें कौन धोता है?',
          ],
        ],
        any: [
          [
            '{who} ने गेट की दरार से झाँका। ‘सारी गेंदें! एक कतार में! सब साफ़-साफ़!’',
            '{who} ने गेट की दरार पर एक आँख लगाई। ‘मुझे सारी गेंदें दिख रही हैं। खिड़की पर, एक कतार में। हर गेंद के नीचे एक छोटी कटोरी है, ताकि लुढ़क न जाए।’ राक्षस तो ऐसा नहीं करते।',
          ],
        ],
      },
      together: 'सब गेट तक साथ आए। दबे पाँव।',
      help: [
        ['{who} ने सबके बाल सँवारे।', '{who} ने सबके बाल सँवारे। तख्ती पर ‘सावधान’ जो लिखा था।'],
        ['{who} ने {hero} का हाथ पकड़ा।', '{who} ने {hero} का वह हाथ पकड़ा, जिससे घंटी नहीं बजानी थी।'],
        ['{who} ने तीन फूल चुने।', '{who} ने रास्ते से तीन फूल चुन लिए। क्या पता, मनाना पड़े।'],
      ],
      works: [
        '{hero} की उँगली काँपी। फिर भी उसने घंटी बजाई। टिंग-टॉन्ग! ‘गेंद मैंने मारी थी,’ {hero} ने कहा। ‘माफ़ कर दीजिए।’ और {neighbour}… मुस्कुराए!',
        '{hero} के घुटने काँपे, उँगली भी काँपी। घंटी फिर भी बज गई। दरवाज़ा खुला। ‘गेंद मैंने मारी थी,’ {hero} ने कहा। ‘आपके {plants} के लिए माफ़ी।’ बात छोटी-सी थी। पर अंदर कितनी भारी थी, और बाहर आते ही कितनी हलकी हो गई! ‘और,’ {hero} ने पूछा, ‘आप गेंद डालेंगे?’',
        'उतनी देर कुछ नहीं हुआ, जितनी देर में एक गिलास पानी पीते हैं। फिर {neighbour} बोले, ‘मुझे तो लगा था, कोई कभी पूछेगा ही नहीं,’ और अपने जूते ढूँढने लगे।',
      ],
      later: [
        '{neighbour} ने गेंद डाली। गेंद आई, धीरे… धीरे… और खटाक! आउट! ‘एक बार और!’ {hero} ने कहा।',
        '{neighbour} ने चार छोटे कदम भरे, और गेंद गली में साबुन के बुलबुले जैसी तैरती हुई आई। उसे मारने के लिए पूरा दिन पड़ा था। फिर वह नीचे बैठी, एक मोड़ मुड़ी, और ईंटें गिरा दीं। ‘इसका नाम है मंगलवार,’ {neighbour} बोले। ‘पकड़ना सिखाऊँ?’',
        'उसमें दो उँगलियाँ लगती हैं, और एक राज़। {hero} ने गली की बत्तियाँ जलने तक वही सीखा।',
      ],
      end: [
        [
          'अब वे रोज़ शाम को खेलते हैं। और गेट पर क्या लिखा है? ‘आ जाओ!’',
          'अब सारी पुरानी गेंदें काम पर हैं, और गली रोज़ शाम को भरी रहती है। {neighbour} एक ऐसी धीमी गेंद डालते हैं, जिसे कोई नहीं मार पाता। उसका नाम है मंगलवार। और गेट पर लाल स्याही से, बड़ी सुंदर लिखावट में, एक नई तख्ती है, ‘मंगलवार से सावधान!’',
        ],
        [
          'अब गेंद दीवार के पार जाए, तो कोई नहीं डरता। बस आवाज़ लगाते हैं, ‘{neighbour}! आपकी बारी!’',
          'गेंदें आज भी उस दीवार के पार जाती हैं। फिर कोई पुकारता है, ‘आपकी बारी!’ और गेंद लौट आती है, ऊँची, धीमी, और कभी-कभी पीछे एक लड्डू भी। अनजान घंटी बजाते हुए {hero} की उँगली आज भी ज़रा काँपती है। कोई बात नहीं। काँपती उँगली से भी घंटी उतनी ही ज़ोर से बजती है।',
        ],
      ],
    },
  },
};
