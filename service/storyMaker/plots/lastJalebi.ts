import type { Plot } from '../plot';

/** One jalebi is left, everybody gives it away, and it always comes back. */
export const lastJalebi: Plot = {
  themes: ['kindness', 'family'],
  cover: 'sun',
  about:
    'share sharing sweet sweets greedy kind kindness toy toys give giving chocolate jalebi mithai baantna bantna baant lalach khilona बाँट मिठाई जलेबी लालच खिलौन चॉकलेट दयालु',
  told: {
    en: {
      titles: ['The Last Jalebi', 'The Jalebi That Came Back'],
      details: [
        { day: 'Sunday', plate: 'the blue plate' },
        { day: 'the first day of the holidays', plate: 'the steel plate' },
      ],
      start: [
        [
          'Jalebis! Hot, sticky jalebis! Crunch, crunch, crunch went {all}. And then there was one. One last jalebi! Who should get it?',
          'It was {day}, and there were hot jalebis. Down sat {all}, and for ten minutes nobody said a word. Then there was one left on {plate}. It lay there and shone. <‘I have had nine,’ said {hero}. ‘Somebody else should get this one.’|Everybody said the same thing: ‘No, no. You have it!’>',
          '{hero} wanted it. That was the trouble. It is easy to give away what you do not want. That is just tidying up.',
        ],
        [
          'One jalebi sat on {plate}, round and round and golden. {all} looked at it. It looked back. ‘I will give it to somebody,’ said {hero}. But to whom?',
          'There is always a last jalebi, and it is always the best. This one lay on {plate} in the sun, and {all} walked round it like cats. ‘Whoever needs it most should get it,’ said {hero} at last. That sounded very fine. But who was that?',
          'For a moment {hero} had hoped that the jalebi would say, ‘You!’ It did not. It only dripped a little.',
        ],
      ],
      refrain: 'Jalebi, jalebi, round and round! Who will eat you up?',
      tries: {
        any: [
          [
            '{who} gave it to the dog. Sniff, sniff. The dog gave it back! Good dog!',
            '{who} offered it to the dog at the gate, who is always hungry. The dog sniffed, and thought, and pushed it back with its nose. Then it sat up very straight. It had once been told to take no sweets from strangers, and had waited for years to show that it remembered.',
            '‘But we are not strangers,’ said {who}. The dog was not going to fall for that.',
          ],
          [
            '{who} took it to the watchman. ‘Ow, my tooth!’ said the watchman. Back came the jalebi!',
            '{who} carried it down to the watchman, who stands at the gate all day. The watchman looked at it with love, and held one cheek. ‘My tooth,’ said the watchman. ‘Give it to somebody who can bite.’ Up came the jalebi again.',
            '‘But thank you,’ said the watchman. ‘Nobody has asked me since the mangoes.’',
          ],
          [
            '{who} took it to the lady upstairs. She sent it back. With a peanut on top!',
            '{who} took it to the old lady upstairs, who lives all alone. She was so pleased that she could not possibly eat it. Ten minutes later it was back, on a better plate, with three peanuts.',
            'Now there were peanuts to give away, too. ‘It is growing,’ said {who}.',
          ],
          [
            '{who} gave it to the postman. But the postman had a jalebi, too! Now there were two!',
            '{who} ran after the postman. ‘For you! You walk all day!’ The postman opened the letter bag, and there, between the electricity bills, lay two more. ‘Everybody says that today,’ said the postman. ‘Please. Take one back.’',
            '{who} had gone out with one jalebi and come home with two. It was the worst day of giving away that anybody could remember.',
          ],
        ],
        grown: [
          [
            '{who} hid it behind the rice. But oh, what a smell! The whole house knew.',
            '{who} put it in the cupboard for later, behind the rice, so as not to think about it. Then {who} stood in front of the cupboard and thought about it.',
          ],
        ],
      },
      worse: [
        'Then came an ant. Then came its sister. Then came its whole family, with bags!',
        'Then an ant looked over the edge of the plate. It looked at the jalebi, turned round and ran home. ‘It is going to tell the others,’ said {hero}. And it did. You could see them come, out of the wall, in one long line, like a train to a wedding.',
        'The ants did not say, ‘No, no, you have it.’ Ants are not polite. That is why there are so many of them.',
      ],
      idea: {
        old: [
          [
            '‘I used to watch the jalebi man,’ said {who}. ‘It is one long, long string! We can unroll it!’',
            '{who} remembered standing in front of the sweet shop, with a nose just as high as the pan. ‘The man at the pan never made a round thing,’ said {who}. ‘He made one long line, and it went for a walk. A jalebi is not one piece. It’s a road!’',
          ],
        ],
        young: [
          [
            '{who} put one eye very near. ‘It has a beginning! And an end! It is a long, long worm!’',
            '{who} had been looking at it from so near that there was syrup on one eyebrow. ‘It has a beginning,’ said {who}. ‘And there is the end! It isn’t one jalebi. It’s a very long one, rolled up.’',
          ],
        ],
        any: [
          [
            '{who} looked at it, round and round and round. ‘It is one long string! We can unroll it!’',
            '{who} followed the jalebi with one finger, round and round and round, to the middle, and stopped. ‘Nobody has to get it,’ said {who}. ‘It is a road. We only have to stand along it.’',
          ],
        ],
      },
      together: 'For this a great many hands were needed.',
      help: [
        ['{who} asked the ants to wait.', '{who} asked the ants to wait, and drew them a line in sugar.'],
        ['{who} fetched the watchman. Come, come!', '{who} ran down for the watchman, and kept the gate meanwhile.'],
        ['{who} called the lady upstairs.', '{who} called up the stairs, and down came the old lady, in her good sari.'],
      ],
      works: [
        'Krick! Krick! Krick! {hero} broke it, curl by curl. One for the lady upstairs. One for the watchman at the gate. One for you! One for me!',
        '{hero} found the end, and began to unroll it. Krick, one curl for the lady upstairs. Krick, one for the postman. Krick, the middle, where it’s soft, for the watchman, who has a bad tooth. It went on and on. Nobody had known how long a jalebi is.',
        'Every piece was smaller than a thumb. And nobody said, ‘No, no.’ A small piece is much easier to take.',
      ],
      later: [
        'Then the plate was empty. Lick, lick! Now it was so clean that {hero} could see a face in it. A sticky, happy face!',
        'The lady upstairs said that her piece tasted of when she was nine. The watchman said that his tasted of nothing but jalebi, and that this was plenty. Then they all found that they lived in the same house and had never once sat down together.',
        '‘What do you do all day up there?’ the watchman asked the old lady. ‘I listen to your radio,’ said the old lady. ‘Could you make it louder?’',
      ],
      end: [
        [
          'And the last, last, last little crumb? {hero} gave it to the ants. Hurray, said the ants. But very, very softly.',
          'In the end one crumb was left on the plate. Everybody looked at it. ‘No, no,’ they said, ‘you have it!’ {hero} put it down by the wall. Forty ants carried it home, and they did not quarrel either. It was a very long way for such a small crumb, and they sang.',
        ],
        [
          'What did {hero} get? The very last curl. It was the smallest one. It was the sweetest one!',
          'The very last curl was for {hero}. It was as small as a comma. {hero} ate it slowly, and has eaten hundreds of jalebis since, big ones, hot ones, whole ones. But when somebody says ‘jalebi’, that is the one that {hero} thinks of.',
        ],
      ],
    },
    hi: {
      titles: ['आखिरी जलेबी', 'जलेबी लौट आई'],
      details: [
        { day: 'इतवार का दिन था', plate: 'नीली प्लेट' },
        { day: 'छुट्टियों का पहला दिन था', plate: 'स्टील की थाली' },
      ],
      start: [
        [
          'जलेबी आई! गरम-गरम, मीठी-मीठी! {all} ने खाई, कुर्रम-कुर्रम। और फिर बची बस एक। आखिरी जलेबी! वह किसको मिले?',
          '{day}, और घर में गरम जलेबियाँ आई थीं। {all} ने खाना शुरू किया, और दस मिनट तक किसी के मुँह से एक शब्द नहीं निकला। फिर {plate} में एक ही बची, चमचम करती हुई। <‘मैंने तो नौ खा लीं,’ {hero} ने कहा। ‘यह किसी और को मिले।’|जिसने भी देखा, उसने यही कहा, ‘नहीं-नहीं, आप लो!’>',
          '{hero} का बहुत मन था। मुश्किल तो यही थी। जो चीज़ चाहिए ही नहीं, उसे देना आसान है। वह तो बस सफ़ाई है।',
        ],
        [
          '{plate} में बैठी थी एक जलेबी, गोल-गोल-गोल। {all} ने उसे देखा। उसने भी देखा। ‘यह किसी को दे दें,’ {hero} ने कहा। पर किसको?',
          'एक आखिरी जलेबी हमेशा बचती है, और वही सबसे अच्छी होती है। यह वाली {plate} में धूप सेंक रही थी। {all} की नज़र उसी पर थी। ‘जिसे सबसे ज़्यादा ज़रूरत है, उसे मिले,’ आखिर {hero} ने कहा। बात तो बड़ी अच्छी थी। पर वह था कौन?',
          '{hero} को लगा था कि जलेबी खुद कहेगी, ‘तुम्हीं खा लो!’ उसने नहीं कहा। उससे बस एक बूँद चाशनी टपकी।',
        ],
      ],
      refrain: 'जलेबी रे जलेबी, गोल-मटोल! तुझे कौन खाएगा, बोल?',
      tries: {
        any: [
          [
            '{who} ने कुत्ते को दी। सूँघ-सूँघ! कुत्ते ने लौटा दी! शाबाश, कुत्ते!',
            '{who} ने जलेबी गेट वाले कुत्ते को दी, जिसे हमेशा भूख लगी रहती है। कुत्ते ने सूँघा, सोचा, और नाक से जलेबी वापस सरका दी। फिर वह सीधा बैठ गया। उसे बचपन में सिखाया गया था कि अनजान लोगों से मिठाई नहीं लेते, और आज वह बात पहली बार काम आई थी।',
            '‘पर हम अनजान कहाँ हैं?’ {who} ने कहा। कुत्ता ऐसी बातों में आने वाला नहीं था।',
          ],
          [
            '{who} ने चौकीदार चाचा को दी। ‘हाय, मेरा दाँत!’ चाचा बोले। जलेबी वापस!',
            '{who} ने जलेबी नीचे चौकीदार चाचा को दी, जो सारा दिन गेट पर खड़े रहते हैं। चाचा ने उसे बड़े प्यार से देखा, और गाल पकड़ लिया। ‘हाय, मेरा दाँत! किसी ऐसे को दो, जो चबा सके।’ जलेबी फिर ऊपर।',
            '‘पर पूछा, यही बहुत है,’ चाचा बोले। ‘आमों के बाद से किसी ने नहीं पूछा था।’',
          ],
          [
            '{who} ने ऊपर वाली अम्मा को दी। अम्मा ने लौटा दी। साथ में मूँगफली भी!',
            '{who} ने जलेबी ऊपर वाली अम्मा को दी, जो अकेली रहती हैं। अम्मा इतनी खुश हुईं कि उनसे खाई ही नहीं गई। दस मिनट बाद जलेबी वापस आ गई, एक अच्छी वाली प्लेट में, तीन मूँगफलियों के साथ।',
            'अब मूँगफलियों का भी कुछ करना था। ‘यह तो बढ़ती जा रही है,’ {who} ने कहा।',
          ],
          [
            '{who} ने डाकिया भैया को दी। पर उनके पास भी एक जलेबी थी! अब हो गईं दो!',
            '{who} ने डाकिया भैया को पुकारा। ‘यह आपके लिए! आप सारा दिन चलते हैं!’ भैया ने थैला खोला। बिजली के बिलों के बीच दो जलेबियाँ पहले से रखी थीं। ‘आज सब यही कह रहे हैं,’ वे बोले। ‘एक तुम ही रख लो।’',
            'घर से एक जलेबी निकली थी, और दो लौटीं। {who} ने माना कि बाँटने का काम आज ठीक से नहीं चल रहा।',
          ],
        ],
        grown: [
          [
            '{who} ने उसे डिब्बे में छिपाया। पर खुशबू कहाँ छिपती है!',
            '{who} ने जलेबी अलमारी में चावल के पीछे रख दी, ताकि उसके बारे में सोचना न पड़े। फिर {who} ने अलमारी के सामने खड़े-खड़े उसी के बारे में सोचा।',
          ],
        ],
      },
      worse: [
        'फिर एक चींटी आई। फिर उसकी बहन आई। फिर पूरा खानदान आ गया, थैले लेकर!',
        'तभी प्लेट के किनारे से एक चींटी ने झाँका। उसने जलेबी देखी, और उलटे पाँव घर भागी। ‘यह सबको बता देगी,’ {hero} ने कहा। और उसने बता दिया। दीवार से एक लंबी कतार निकली, जैसे बारात जा रही हो।',
        'चींटियों ने नहीं कहा, ‘नहीं-नहीं, आप लो।’ चींटियाँ तकल्लुफ़ नहीं करतीं। तभी तो वे इतनी सारी हैं।',
      ],
      idea: {
        old: [
          [
            '‘हलवाई इसे कैसे बनाता है?’ {who} ने कहा। ‘एक लंबी डोरी से! चलो, डोरी खोल दो!’',
            '{who} को बचपन की हलवाई की दुकान याद आई, जब नाक बस कड़ाही तक पहुँचती थी। ‘हलवाई गोला कहाँ बनाता था?’ {who} ने कहा। ‘वह तो एक लंबी लकीर छोड़ता था, और लकीर घूमने निकल जाती थी। जलेबी एक टुकड़ा नहीं है। जलेबी तो सड़क है!’',
          ],
        ],
        young: [
          [
            '{who} ने पास से देखा, एकदम पास से। ‘यह यहाँ शुरू! यहाँ खत्म! यह तो लंबी-सी रस्सी है!’',
            '{who} ने इतने पास से देखा कि भौंह पर चाशनी लग गई। ‘यह यहाँ से शुरू होती है,’ {who} ने कहा। ‘और यहाँ खत्म! यह गोल है ही नहीं। यह तो बहुत लंबी है, बस लिपटी हुई है।’',
          ],
        ],
        any: [
          [
            '{who} ने उँगली घुमाई, गोल-गोल-गोल। ‘यह तो एक लंबी डोरी है! इसे खोल दो!’',
            '{who} ने जलेबी के ऊपर-ऊपर उँगली घुमाई, गोल, और गोल, और गोल, बीच तक। फिर उँगली रुक गई। ‘यह किसी एक को देनी ही क्यों है?’ {who} ने कहा। ‘यह तो सड़क है। इस पर सबकी जगह है।’',
          ],
        ],
      },
      together: 'इस काम में बहुत सारे हाथ चाहिए थे।',
      help: [
        ['{who} ने चींटियों से कहा, ‘ज़रा रुको!’', '{who} ने चींटियों से रुकने को कहा, और उनके लिए चीनी की एक लकीर खींच दी।'],
        ['{who} ने चौकीदार चाचा को बुलाया।', '{who} ने चौकीदार चाचा को ऊपर भेजा, और तब तक गेट खुद सँभाला।'],
        ['{who} ने ऊपर वाली अम्मा को आवाज़ दी।', '{who} ने सीढ़ियों से आवाज़ दी, और अम्मा अपनी अच्छी वाली साड़ी में उतरीं।'],
      ],
      works: [
        'कुर्र! कुर्र! कुर्र! {hero} ने जलेबी खोली। एक टुकड़ा ऊपर वाली अम्मा का। एक चौकीदार चाचा का। एक तेरा! एक मेरा!',
        '{hero} ने जलेबी का सिरा ढूँढा और उसे खोलना शुरू किया। कुर्र, एक मोड़ ऊपर वाली अम्मा का। कुर्र, एक डाकिया भैया का। कुर्र, बीच का नरम वाला चौकीदार चाचा का, जिनका दाँत दुखता है। जलेबी खत्म ही न हो! किसी को पता ही नहीं था कि वह इतनी लंबी होती है।',
        'हर टुकड़ा अँगूठे से छोटा था। और अब किसी ने ‘नहीं-नहीं’ नहीं कहा। छोटा टुकड़ा लेना कितना आसान होता है!',
      ],
      later: [
        'प्लेट खाली। चट-चट! अब वह इतनी साफ़ थी कि {hero} को उसमें एक चेहरा दिखा। मीठा-मीठा, चिपचिपा चेहरा!',
        'अम्मा बोलीं कि उनके टुकड़े में बचपन का स्वाद था। चाचा बोले कि उनके टुकड़े में बस जलेबी का स्वाद था, और वही बहुत है। फिर पता चला कि सब एक ही घर में रहते हैं, पर साथ में आज पहली बार बैठे हैं।',
        '‘आप ऊपर सारा दिन क्या करती हैं?’ चाचा ने पूछा। ‘बस, आपका रेडियो,’ अम्मा बोलीं। ‘उसे ज़रा और तेज़ कर दिया कीजिए।’',
      ],
      end: [
        [
          'और सबसे आखिरी, नन्हा-सा चूरा? {hero} ने वह चींटियों को दे दिया। चींटियाँ बोलीं, हुर्रे! पर बहुत, बहुत धीरे से।',
          'आखिर में प्लेट में एक चूरा बचा। सबने उसे देखा। ‘नहीं-नहीं, आप लो!’ {hero} ने उसे दीवार के पास रख दिया। चालीस चींटियाँ उसे घर ले गईं, और वे भी आपस में नहीं लड़ीं। इतने-से चूरे के लिए रास्ता बहुत लंबा था। सो वे गाती हुई गईं।',
        ],
        [
          'और {hero} को क्या मिला? सबसे आखिरी टुकड़ा। सबसे छोटा। और सबसे मीठा!',
          'सबसे आखिरी मोड़ {hero} को मिला, बिंदी जितना छोटा। उसके बाद {hero} ने सैकड़ों जलेबियाँ खाईं, बड़ी वाली, गरम वाली, पूरी वाली। पर कोई ‘जलेबी’ कहे, तो {hero} को आज भी वही बिंदी याद आती है।',
        ],
      ],
    },
  },
};
