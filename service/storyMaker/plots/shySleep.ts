import type { Plot } from '../plot';

/** Everybody is in bed, only Sleep hasn't come. */
export const shySleep: Plot = {
  themes: ['bedtime'],
  cover: 'moon',
  soft: true,
  about: 'sleep sleepy awake dream dreams nap pillow tired bed bedtime goodnight neend sapna sapne sona thak नींद सपन सोना थक रात',
  told: {
    en: {
      titles: ['Where Is Sleep?', 'Sleep Is Late Tonight'],
      details: [
        { pillow: 'the blue pillow', moth: 'a moth' },
        { pillow: 'the striped pillow', moth: 'a gecko' },
      ],
      start: [
        [
          'Teeth? Clean. Story? Read. In bed lay {all}. But who had not come? Sleep! ‘Where are you, Sleep?’ called {hero}. Softly, softly.',
          'The teeth were brushed, the water was drunk, the door stood open just as far as it should. In bed lay {all}, and waited. Everything had come: the dark, the moon, the noise of the fan. Only Sleep had not come. ‘Perhaps it’s lost,’ said {hero}. ‘We should go and look.’',
          'It is not polite to start the night without Sleep. It is also quite difficult.',
        ],
        [
          'It was late, so late. Even the clock yawned. But {hero}’s eyes were wide open, like two windows. ‘Sleep is not here,’ said {hero}. Up got {all}, on tiptoe.',
          '‘Has anybody seen Sleep?’ asked {hero}. It had been here yesterday. It had been here in the afternoon, during the news, on the sofa. But now that it was wanted, it was nowhere. So on bare feet, through the dark house, went {all}.',
          'The house was another house at night. The chairs stood together, as if they had just stopped talking.',
        ],
      ],
      refrain: 'Sleep, Sleep, are you here? No. Not here.',
      tries: {
        any: [
          [
            '{who} looked in the cupboard. The coats were asleep, standing up. Sssh!',
            '{who} opened the cupboard, just a little. There hung the coats, side by side, and slept standing up, as horses do. One sleeve lay on another one’s shoulder. Sleep had been here as well, and had even shut the door again.',
            '‘It’s very tidy,’ whispered {who}.',
          ],
          [
            '{who} looked under the bed. A slipper was there. It was asleep! ‘Sssh,’ said {who}.',
            '{who} looked under the bed. There lay a slipper on its side, and a marble, and they were both fast asleep. So Sleep had been here. But it had gone on. ‘Sssh,’ said {who}, and let the sheet down again.',
            'The slipper must have been dreaming. It had gone a little way on its own.',
          ],
          [
            '{who} looked in the kitchen. The pots were asleep. The curd was asleep. Sssh! You must never wake the curd.',
            '{who} looked into the kitchen. The spoons lay in one another’s arms. The curd stood in its corner, under a cloth, and was turning from milk into curd, and for that you must not be disturbed. Here, too, Sleep had already been.',
            '‘It does the kitchen first,’ whispered {who}. That made sense. The kitchen gets up first.',
          ],
          [
            '{who} looked up to the roof. The moon was there. The cat was there. The cat opened one eye. Not here!',
            '{who} went up to the roof, and looked along the water tanks. The crows were asleep in the tamarind tree, each with its head put away. The cat opened one eye, and closed it again. That was as much as it was going to say.',
            'All over the town the windows went dark, one here, one there. You could see where Sleep was walking.',
          ],
        ],
      },
      worse: [
        '‘Sleep!’ whispered {hero}. ‘SLEEP!’ Nobody came. Only {moth}.',
        '‘Sleep!’ whispered {hero}, and then a little louder. It didn’t help. {hero} grew more and more awake. {Moth} came to see what was the matter.',
        '{hero} thought of all the things that don’t come when you call: cats, sneezes, the names of people.',
      ],
      idea: {
        old: [
          [
            '‘Do not look for it,’ whispered {who}. ‘Sleep is shy, like a deer.’',
            '‘There were deer behind our house,’ whispered {who}. ‘I went to look for them every evening, and never saw one. Then once I sat down under a tree, because my foot hurt, and forgot about them. And when I looked up, they were standing all round me.’',
          ],
        ],
        young: [
          [
            '‘I know!’ whispered {who}. ‘Sleep plays hide and seek! WE have to hide!’',
            '‘We are doing it wrong,’ whispered {who}. ‘We are looking for Sleep. But Sleep is the one who looks. We have to hide!’ And where does one hide, in the middle of the night? There is only one good place.',
          ],
        ],
        any: [
          [
            '{who} sat down, only for a moment. Yaaawn. ‘Oh! There it was! It came when I did not look!’',
            '{who} sat down on the stairs, only for a moment, and thought of nothing at all. And there came a yawn, a big, round one. ‘It was here!’ whispered {who}. ‘Just now! It came when I wasn’t looking.’',
          ],
        ],
      },
      together: 'So they all went back, as quietly as they had come.',
      help: [
        ['{who} shut one eye.', '{who} shut one eye, and kept the other one open for a little while, to be fair.'],
        ['{who} hid under a sheet.', '{who} hid under the sheet, and left out one foot, so that Sleep would have a chance.'],
      ],
      works: [
        '{hero} lay down, and hid under the sheet. Do not look for Sleep. Do not call it. Think of a boat. A little boat, on a slow, slow river …',
        '{hero} lay down on {pillow}, and hid, and did not think of Sleep at all. {hero} thought of a boat. It was a small one, with a mat in it. It lay on a wide, slow river, and nobody was rowing. On the bank stood a buffalo, and then there was no buffalo any more, and then there was another one.',
        'There was nothing to do. The river knew the way. It went there every night.',
      ],
      later: [
        'Was that a foot on the stairs? A soft, soft foot? Do not look!',
        'Something came up the stairs. It had no shoes on. It stopped at every door, and looked in, and went on. The door moved by as much as a finger is wide. {hero} kept both eyes shut, and smiled a little, and that was all right. You may smile.',
      ],
      end: [
        [
          'And who sat down on the end of the bed? Sssh. It was Sleep. It had found {hero}. Good night.',
          'Sleep sat down on the end of the bed. It had walked all over town, and it had left this house till last, because it liked it here. It put one hand on {hero}’s hair. ‘Found you,’ it whispered. But nobody heard that any more.',
        ],
        [
          'The boat goes on. The river is warm. Sleep, little boat. Sleep, {hero}.',
          'The boat went round a bend, and there the river was full of stars. {hero} wanted to tell somebody about it. It would have to be tomorrow. The boat rocked once to the left, and once to the right, and then it was so quiet that you could hear it grow light, far away, on the other side of the night.',
        ],
      ],
    },
    hi: {
      titles: ['नींद कहाँ रह गई?', 'आज नींद को देर हो गई'],
      details: [
        { pillow: 'नीले तकिये', moth: 'एक पतंगा' },
        { pillow: 'धारी वाले तकिये', moth: 'एक झींगुर' },
      ],
      start: [
        [
          'दाँत? साफ़। कहानी? सुन ली। {all} ने चादर भी ओढ़ ली। पर कौन नहीं आया? नींद! ‘नींद, तू कहाँ है?’ {hero} ने पुकारा। धीरे से, धीरे से।',
          'दाँत साफ़ हो चुके थे, पानी पी लिया था, और दरवाज़ा उतना ही खुला था, जितना रोज़ रहता है। {all} ने चादर ओढ़ी और इंतज़ार किया। सब आ चुके थे। अँधेरा, चाँद, पंखे की आवाज़। बस, नींद नहीं आई थी। ‘शायद रास्ता भूल गई,’ {hero} ने कहा। ‘चलो, ढूँढते हैं।’',
          'नींद के बिना रात शुरू कर देना अच्छा नहीं लगता। और मुश्किल भी बहुत है।',
        ],
        [
          'रात बहुत हो गई। घड़ी को भी उबासी आई। पर {hero} की आँखें खुली थीं, जैसे दो खिड़कियाँ। ‘नींद यहाँ नहीं है,’ {hero} ने कहा। {all} ने दबे पाँव ढूँढना शुरू किया।',
          '‘किसी ने नींद को देखा है?’ {hero} ने पूछा। कल तो यहीं थी। आज दोपहर को भी थी, समाचार के समय, सोफ़े पर। अब जब उसकी ज़रूरत थी, तो कहीं नहीं थी। {all} ने नंगे पाँव, अँधेरे घर में, उसे ढूँढना शुरू किया।',
          'रात को घर कोई और घर हो जाता है। कुर्सियाँ ऐसे पास-पास खड़ी थीं, जैसे अभी-अभी बातें करते-करते चुप हुई हों।',
        ],
      ],
      refrain: 'नींद, नींद, यहाँ हो क्या? नहीं। यहाँ नहीं।',
      tries: {
        any: [
          [
            '{who} ने अलमारी में देखा। सारे कोट सो रहे थे, खड़े-खड़े। श्श!',
            '{who} ने अलमारी ज़रा-सी खोली। अंदर कोट टँगे थे, पास-पास, और खड़े-खड़े सो रहे थे, जैसे घोड़े सोते हैं। एक की बाँह दूसरे के कंधे पर थी। नींद यहाँ भी आई थी, और जाते समय दरवाज़ा भी बंद कर गई थी।',
            '‘बड़े सलीके वाली है,’ {who} ने फुसफुसाकर कहा।',
          ],
          [
            '{who} ने पलंग के नीचे देखा। वहाँ एक चप्पल थी। वह सो रही थी! ‘श्श,’ {who} ने कहा।',
            '{who} ने पलंग के नीचे झाँका। वहाँ एक चप्पल करवट लेकर लेटी थी, और एक कंचा। दोनों गहरी नींद में। मतलब, नींद यहाँ आई थी। पर आगे चली गई। ‘श्श,’ {who} ने कहा, और चादर फिर नीचे कर दी।',
            'चप्पल ज़रूर कोई सपना देख रही थी। वह थोड़ी दूर अकेले चल भी आई थी।',
          ],
          [
            '{who} ने रसोई में देखा। बर्तन सो रहे थे। दही सो रहा था। श्श! दही को कभी मत जगाना।',
            '{who} ने रसोई में झाँका। चम्मचें एक-दूसरे से लिपटकर सो रही थीं। कोने में कपड़े के नीचे दूध दही बन रहा था, और उस समय उसे बिलकुल नहीं छेड़ते। यहाँ भी नींद आकर जा चुकी थी।',
            '‘वह पहले रसोई में आती है,’ {who} ने फुसफुसाकर कहा। बात तो सही थी। सुबह सबसे पहले उठना भी रसोई को ही होता है।',
          ],
          [
            '{who} ने छत पर देखा। वहाँ चाँद था। बिल्ली थी। बिल्ली ने एक आँख खोली। यहाँ नहीं है!',
            '{who} ने छत पर जाकर टंकियों के पीछे देखा। इमली के पेड़ में कौए सो रहे थे, सिर पंखों में रखकर। बिल्ली ने एक आँख खोली, और बंद कर ली। इससे ज़्यादा वह कुछ बताने वाली नहीं थी।',
            'पूरे शहर में खिड़कियाँ बुझ रही थीं, एक यहाँ, एक वहाँ। देखकर पता चलता था कि नींद कहाँ-कहाँ से गुज़र रही है।',
          ],
        ],
      },
      worse: [
        '‘नींद!’ {hero} ने पुकारा। ‘नींऽऽद!’ कोई नहीं आया। बस {moth} आया।',
        '‘नींद!’ {hero} ने फुसफुसाकर पुकारा, और फिर थोड़ा ज़ोर से। इससे नींद तो नहीं आई, उलटे आँखें और खुल गईं। {moth} देखने आया कि बात क्या है।',
        '{hero} ने सोचा, कितनी चीज़ें हैं, जो बुलाने से नहीं आतीं। बिल्लियाँ। छींक। और लोगों के नाम।',
      ],
      idea: {
        old: [
          [
            '‘उसे ढूँढो मत,’ {who} ने धीरे से कहा। ‘नींद हिरन जैसी शर्मीली होती है।’',
            '‘हमारे घर के पीछे हिरन आते थे,’ {who} ने धीरे से कहा। ‘मैंने उन्हें रोज़ शाम ढूँढा, और एक भी नहीं दिखा। एक दिन पैर में काँटा लगा, तो पेड़ के नीचे बैठना पड़ा, और हिरनों का खयाल ही मन से निकल गया। नज़र उठी, तो वे चारों तरफ खड़े थे।’',
          ],
        ],
        young: [
          [
            '‘समझ में आ गया!’ {who} ने फुसफुसाकर कहा। ‘नींद छुपन-छुपाई खेल रही है! छिपना तो हमें है!’',
            '‘हम उलटा कर रहे हैं,’ {who} ने फुसफुसाकर कहा। ‘हम नींद को ढूँढ रहे हैं। पर ढूँढने की बारी तो नींद की है। छिपना हमें है!’ और आधी रात को छिपते कहाँ हैं? अच्छी जगह तो एक ही है।',
          ],
        ],
        any: [
          [
            '{who} ने बस एक पल बैठकर आराम किया। आऽऽह! उबासी! ‘अरे, वह तो आई थी! जब मैंने नहीं देखा, तब!’',
            '{who} ने सीढ़ी पर बैठकर बस एक पल आराम किया, और कुछ भी नहीं सोचा। और तभी एक उबासी आई, बड़ी-सी, गोल-सी। ‘नींद आई थी!’ {who} ने फुसफुसाकर कहा। ‘अभी-अभी! जब मैंने देखना छोड़ दिया।’',
          ],
        ],
      },
      together: 'तो सब वापस लौटे, उतने ही चुपचाप, जितने आए थे।',
      help: [
        ['{who} ने एक आँख बंद की।', '{who} ने एक आँख बंद कर ली, और दूसरी थोड़ी देर खुली रखी, ताकि बराबरी रहे।'],
        ['{who} ने चादर में छिपकर देखा।', '{who} ने चादर में छिपते समय एक पैर बाहर रहने दिया, ताकि नींद को भी मौका मिले।'],
      ],
      works: [
        '{hero} ने चादर में छिपकर आँखें बंद कर लीं। नींद को मत ढूँढो। उसे मत पुकारो। एक नाव सोचो। छोटी-सी नाव, धीमी-धीमी नदी पर…',
        '{hero} ने {pillow} पर सिर रखा, और नींद के बारे में बिलकुल नहीं सोचा। {hero} ने एक नाव सोची। छोटी-सी, जिसमें एक चटाई बिछी थी। वह एक चौड़ी, धीमी नदी पर थी, और कोई उसे चला नहीं रहा था। किनारे पर एक भैंस थी। फिर भैंस नहीं थी। फिर एक और भैंस थी।',
        'कुछ करना नहीं था। नदी को रास्ता पता था। वह रोज़ रात वहीं जाती है।',
      ],
      later: [
        'सीढ़ियों पर किसी के पाँव? नरम-नरम पाँव? देखना मत!',
        'सीढ़ियों पर कोई चढ़ रहा था। उसने चप्पल नहीं पहनी थी। हर दरवाज़े पर ज़रा-सी आहट रुकती, और आगे बढ़ जाती। दरवाज़ा एक उँगली जितना हिला। {hero} ने दोनों आँखें बंद रखीं। बस, होंठों पर ज़रा-सी मुस्कान आ गई। इतना चलता है।',
      ],
      end: [
        [
          'और बिस्तर पर आकर कौन बैठा? श्श। नींद। उसने {hero} को ढूँढ लिया। शुभ रात्रि।',
          'नींद बिस्तर के किनारे बैठ गई। वह पूरा शहर घूमकर आई थी, और यह घर उसने आखिर के लिए बचाया था, क्योंकि यहाँ उसे अच्छा लगता है। उसने {hero} के बालों पर हाथ रखा। ‘पकड़ लिया,’ वह धीरे से बोली। पर यह अब किसी ने नहीं सुना।',
        ],
        [
          'नाव चलती है। नदी गुनगुनी है। सो जा, नाव। सो जा, {hero}।',
          'नाव एक मोड़ मुड़ी, और आगे पूरी नदी तारों से भरी थी। {hero} का मन हुआ कि किसी को बताए। अब तो कल ही हो पाएगा। नाव एक बार बाईं तरफ झूली, एक बार दाईं तरफ। फिर इतनी शांति हो गई कि बहुत दूर, रात के उस पार, सुबह का होना भी सुनाई दे जाए।',
        ],
      ],
    },
  },
};
