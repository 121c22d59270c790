import type { Plot } from '../plot';

/** A firefly can't find the way out, because the room is too bright. */
export const fireflyGuest: Plot = {
  themes: ['bedtime'],
  cover: 'moon',
  soft: true,
  about: 'bedtime night light lamp firefly fireflies insect butterfly jugnu raat titli जुगनू रात तितली कीड़',
  told: {
    en: {
      titles: ['The Firefly Who Stayed Late', 'A Very Small Lamp'],
      details: [
        { tree: 'the neem tree', count: 'seven' },
        { tree: 'the old mango tree', count: 'nine' },
      ],
      start: [
        [
          'Good night, toes. Good night, nose. In bed lay {all}. And then? Blink. Blink. A tiny firefly was in the room! It could not find the way out.',
          'The beds were made, the mosquito net was down, and under it lay {all}. Then something blinked. Blink … blink. A firefly had come in from the garden, and was looking for the way out. Outside, under {tree}, all the others were waiting.',
          'It flew along the wall, and wrote something there, in very small, bright letters. {hero} could nearly read it.',
        ],
        [
          'It was late. The moon was up. ‘One more look out of the window,’ said {hero}. Blink! In came a firefly. Blink, blink. It sat down on a pillow. ‘Hello,’ whispered {all}. But it wanted to go home.',
          'The last cup was washed, and the last door was shut, when a very small light came in at the window. It flew once round the room and sat down on {hero}’s pillow. Blink. Under the mosquito net lay {all}, and did not move a toe. ‘It has lost the others,’ whispered {hero}.',
          'Its light was not much bigger than a grain of rice. But when it went out, you noticed it, and when it came back, you were glad.',
        ],
      ],
      refrain: 'Blink, blink. Which way is home?',
      tries: {
        any: [
          [
            '{who} drew an arrow. This way out! But the firefly could not read.',
            '{who} made a sign, with an arrow and the word OUT, and held it up. The firefly flew along the letters, one after the other, and lit up each of them. In the O it stayed for a long time. It must have thought that this was the way.',
            'It was a good sign. It only needed a firefly that had been to school.',
          ],
          [
            '{who} opened the window wide. But the firefly saw the mirror. Another firefly! How do you do?',
            '{who} opened the window as wide as it would go. But the firefly had seen the mirror, and in the mirror lived another firefly. It was just as small, and just as polite. The two of them blinked to each other for a long time.',
            '‘That is you,’ whispered {who}. The firefly did not believe it. It had never thought that it was so pretty.',
          ],
          [
            '{who} shone the torch. ‘This way!’ But the firefly sat on the torch. It was so warm.',
            '{who} took the torch, and drew a bright road on the floor, all the way to the window. The firefly looked at the road. Then it flew to the torch, and sat on it, and folded its wings. It must have thought that this was its grandmother.',
            'So {who} had to hold the torch for quite a while. You do not switch off somebody’s grandmother.',
          ],
          [
            '{who} blew, so softly. Phooo. Up went the firefly. Now it sat on the fan.',
            '{who} blew a little, as you blow on hot milk. Phooo. The firefly rose, and swayed, and landed on top of the fan, which was not turning. It sat there like the smallest lamp in the world, and was even further from home.',
            '‘It is a good view,’ whispered {who}. ‘If one wanted a view.’',
          ],
        ],
      },
      worse: [
        'Blink … blink … … blink. It was getting tired. And {hero} was getting tired, too.',
        'It blinked more slowly now. Blink … … blink … … … blink. {hero} began to breathe along with it. In with the light. Out with the dark.',
        'Somewhere a train went by, a long one, and took its noise away with it. After that the night was bigger.',
      ],
      idea: {
        old: [
          [
            '‘When I was little, we had no lamp,’ whispered {who}. ‘There were so many fireflies! It is too bright in here.’',
            '‘When I was little there was no electric light in our village,’ whispered {who}, ‘and the trees were full of them. Then the lamps came, and we thought that the fireflies had gone. They hadn’t gone. We just couldn’t see them any more, and they couldn’t see each other.’',
          ],
        ],
        young: [
          [
            '{who} looked under the blanket. It was dark in there. ‘Oh! In the dark you can see it best!’',
            '{who} had pulled the blanket over both ears, and looked out through a small hole. ‘From in here it’s much brighter,’ whispered {who}. ‘Because in here it’s dark. I think our lamp is too loud.’',
          ],
        ],
        any: [
          [
            '{who} looked at the big, bright lamp. ‘It is too bright. It can’t see its friends!’',
            '{who} looked out of the window, and saw only a window, with a lamp in it. ‘I can’t see out,’ whispered {who}. ‘So it can’t, either. It isn’t too dark for the little one. It’s too bright.’',
          ],
        ],
      },
      together: 'Then it grew quiet, one after the other.',
      help: [
        ['{who} drew back the curtain.', '{who} drew back the curtain, so slowly that it didn’t wake up.'],
        ['{who} whispered, ‘Good night, lamp.’', '{who} said good night to the lamp, since it had worked all day.'],
      ],
      works: [
        '{hero} put out the big lamp. Click. Then the small lamp. Click. Dark. Soft, kind dark. And outside? Blink! Blink! Blink! ‘There they are,’ whispered {hero}. And home it flew.',
        '{hero} put out the big lamp. Click. Then the little one. Click. First it was only dark. Then it was a soft dark, with a window in it. And behind the window, under {tree}, there was a blink, and one more, and then the whole garden was full of them. The small firefly lit up once, as bright as it could, and flew home.',
        'That is how it is with the dark. It looks as if there was nothing in it. You only have to let it begin.',
      ],
      later: [
        'One little light came back to the window. Blink. That means: good night.',
        'After a while one of them came back to the window, and stayed there for a moment. Blink, blink. {hero} opened and closed one hand. That is the same thing, in the language of hands. Then it went back to the others, and you couldn’t tell any more which one it had been.',
      ],
      end: [
        [
          '{hero} counted them. One … two … three … … four … And then {hero} was asleep.',
          '{hero} lay and counted the lights. One. Two. Three, or was that two again? Four … Five … The garden breathed in, and the garden breathed out. Nobody knows how many there were. {hero} got as far as {count}.',
        ],
        [
          'Sleep, little light. Sleep, little garden. Sleep, {hero}. Blink … … blink … … …',
          'The lamp slept. The fan slept. Under {tree} one light after the other went out, because fireflies have beds, too. The last one waited a moment longer, to see if everybody was there. Then it closed its light, as you close a book. Good night.',
        ],
      ],
    },
    hi: {
      titles: ['जुगनू, जो देर तक रुका', 'सबसे छोटी बत्ती'],
      details: [
        { tree: 'नीम', count: 'सात' },
        { tree: 'आम', count: 'नौ' },
      ],
      start: [
        [
          'शुभ रात्रि, पैरो। शुभ रात्रि, नाक। {all} ने चादर ओढ़ ली। और फिर? टिम। टिम। कमरे में एक नन्हा जुगनू था! उसे बाहर का रास्ता नहीं मिल रहा था।',
          'बिस्तर लग चुके थे, मच्छरदानी गिर चुकी थी। {all} ने चादर ओढ़ ली थी। तभी कुछ चमका। टिम… टिम। बगीचे से एक जुगनू अंदर आ गया था, और अब बाहर का रास्ता ढूँढ रहा था। बाहर, {tree} के पेड़ के नीचे, बाकी सब उसकी राह देख रहे थे।',
          'वह दीवार के साथ-साथ उड़ा, और बहुत छोटे, चमकीले अक्षरों में कुछ लिखता गया। {hero} को लगा, बस, अब पढ़ा ही जाएगा।',
        ],
        [
          'रात हो गई। चाँद आ गया। ‘बस एक बार खिड़की से देख लें,’ {hero} ने कहा। टिम! एक जुगनू अंदर आया और तकिये पर बैठ गया। ‘नमस्ते,’ {all} ने फुसफुसाकर कहा। पर उसे तो घर जाना था।',
          'आखिरी गिलास धुल चुका था, आखिरी दरवाज़ा बंद हो चुका था, तब खिड़की से एक बहुत छोटी रोशनी अंदर आई। उसने कमरे का एक चक्कर लगाया और {hero} के तकिये पर बैठ गई। टिम। वह जुगनू था। {all} ने साँस भी धीरे से ली। ‘यह अपने साथियों से बिछड़ गया है,’ {hero} ने कहा।',
          'उसकी रोशनी चावल के दाने जितनी थी। पर जब वह बुझती, तो पता चलता था। और जब लौटती, तो अच्छा लगता था।',
        ],
      ],
      refrain: 'टिम, टिम। घर किधर है?',
      tries: {
        any: [
          [
            '{who} ने कागज़ पर तीर बनाया। इधर से बाहर! पर जुगनू को पढ़ना नहीं आता था।',
            '{who} ने एक तख्ती बनाई, तीर के साथ, और उस पर लिखा, ‘बाहर’। जुगनू अक्षरों के साथ-साथ उड़ा, और हर एक को चमकाता गया। तीर की नोक पर वह देर तक बैठा रहा। शायद उसे लगा कि पहुँच गया।',
            'तख्ती अच्छी थी। बस, जुगनू कभी स्कूल नहीं गया था।',
          ],
          [
            '{who} ने खिड़की पूरी खोल दी। पर जुगनू ने शीशा देख लिया। अरे, एक और जुगनू! नमस्ते, नमस्ते!',
            '{who} ने खिड़की पूरी खोल दी। पर जुगनू की नज़र शीशे पर पड़ गई, और शीशे में एक और जुगनू रहता था। उतना ही छोटा, उतना ही शरीफ़। दोनों देर तक एक-दूसरे को टिमटिमाते रहे।',
            '‘वह तो तू ही है,’ {who} ने फुसफुसाकर कहा। जुगनू ने नहीं माना। उसे क्या पता था कि वह इतना सुंदर है।',
          ],
          [
            '{who} ने टॉर्च दिखाई। ‘इधर से जाओ!’ पर जुगनू टॉर्च पर ही बैठ गया। वह गरम-गरम थी।',
            '{who} ने टॉर्च से फ़र्श पर रोशनी की एक सड़क बना दी, सीधे खिड़की तक। जुगनू ने सड़क देखी। फिर वह टॉर्च पर आकर बैठ गया और पंख समेट लिए। शायद उसे लगा कि यह उसकी नानी है।',
            'अब {who} को देर तक टॉर्च पकड़नी पड़ी। किसी की नानी को कोई ऐसे बंद करता है क्या?',
          ],
          [
            '{who} ने हौले से फूँक मारी। फूऽऽ। जुगनू ऊपर उड़ा, और पंखे पर बैठ गया।',
            '{who} ने हौले से फूँका, जैसे गरम दूध पर फूँकते हैं। फूऽऽ। जुगनू उठा, झूला, और बंद पंखे के ऊपर जा बैठा। वहाँ वह दुनिया की सबसे छोटी बत्ती लग रहा था। और घर अब और भी दूर था।',
            '‘वहाँ से नज़ारा तो अच्छा है,’ {who} ने फुसफुसाकर कहा।',
          ],
        ],
      },
      worse: [
        'टिम… टिम… … टिम। जुगनू को नींद आ रही थी। {hero} को भी।',
        'अब वह धीरे-धीरे टिमटिमा रहा था। टिम… … टिम… … … टिम। {hero} की साँस भी उसी के साथ चलने लगी। रोशनी में अंदर। अँधेरे में बाहर।',
        'दूर से एक रेल गुज़री, बहुत लंबी, और अपनी आवाज़ साथ ले गई। उसके बाद रात और बड़ी हो गई।',
      ],
      idea: {
        old: [
          [
            '‘बचपन में हमारे यहाँ बिजली नहीं थी,’ {who} ने धीरे से कहा। ‘तब कितने जुगनू दिखते थे! यहाँ तो रोशनी बहुत है।’',
            '‘बचपन में हमारे गाँव में बिजली नहीं थी,’ {who} ने धीरे से कहा, ‘और पेड़ जुगनुओं से भरे रहते थे। फिर बत्तियाँ आईं, और लगा कि जुगनू चले गए। वे कहीं नहीं गए थे। बस, हमें दिखते नहीं थे। और वे एक-दूसरे को भी नहीं दिखते थे।’',
          ],
        ],
        young: [
          [
            '{who} ने चादर के अंदर से झाँका। वहाँ अँधेरा था। ‘अरे! अँधेरे में तो यह और चमकता है!’',
            '{who} ने चादर कानों तक खींच रखी थी, और एक छोटे-से छेद से देखा। ‘यहाँ से यह ज़्यादा चमकता है,’ {who} ने फुसफुसाकर कहा। ‘क्योंकि यहाँ अँधेरा है। हमारी बत्ती बहुत शोर करती है।’',
          ],
        ],
        any: [
          [
            '{who} ने बड़ी बत्ती को देखा। ‘रोशनी बहुत है। उसे अपने दोस्त दिख ही नहीं रहे!’',
            '{who} ने खिड़की से बाहर देखा, और वहाँ बस एक खिड़की दिखी, जिसमें एक बत्ती जल रही थी। ‘बाहर कुछ दिखता ही नहीं,’ {who} ने फुसफुसाकर कहा। ‘तो उसे भी कहाँ दिखेगा? यहाँ अँधेरा ज़्यादा नहीं है। रोशनी ज़्यादा है।’',
          ],
        ],
      },
      together: 'फिर एक-एक करके सब शांत हो गए।',
      help: [
        ['{who} ने परदा हटाया।', '{who} ने परदा इतने धीरे से हटाया कि वह जागा नहीं।'],
        ['{who} ने बत्ती से कहा, ‘शुभ रात्रि।’', '{who} ने बत्ती को शुभ रात्रि कहा। बेचारी दिन भर काम पर थी।'],
      ],
      works: [
        '{hero} ने बड़ी बत्ती बुझाई। टक। फिर छोटी बत्ती। टक। अँधेरा। नरम-नरम अँधेरा। और बाहर? टिम! टिम! टिम! ‘वे रहे,’ {hero} ने फुसफुसाकर कहा। और जुगनू घर उड़ गया।',
        '{hero} ने बड़ी बत्ती बुझाई। टक। फिर छोटी वाली। टक। पहले बस अँधेरा था। फिर वह नरम हो गया, और उसमें एक खिड़की बन गई। खिड़की के पार, {tree} के नीचे, कुछ टिमटिमाया। फिर एक और। फिर पूरा बगीचा। नन्हा जुगनू एक बार पूरे ज़ोर से चमका, और घर उड़ गया।',
        'अँधेरा ऐसा ही होता है। पहले लगता है, उसमें कुछ नहीं है। बस, उसे शुरू होने दो।',
      ],
      later: [
        'एक नन्ही रोशनी खिड़की पर लौटी। टिम। इसका मतलब है, शुभ रात्रि।',
        'थोड़ी देर बाद उनमें से एक खिड़की पर लौटा और एक पल वहीं रुका। टिम, टिम। {hero} ने मुट्ठी खोली और बंद की। हाथों की भाषा में इसका भी वही मतलब है। फिर वह बाकी सबमें मिल गया, और पता ही नहीं चला कि वह कौन-सा था।',
      ],
      end: [
        [
          '{hero} ने जुगनू गिने। एक… दो… तीन… … चार… और फिर {hero} को नींद आ गई।',
          '{hero} ने लेटे-लेटे रोशनियाँ गिनीं। एक। दो। तीन, या वह फिर से दो था? चार… पाँच… बगीचे ने साँस अंदर ली, बगीचे ने साँस बाहर छोड़ी। कुल कितने थे, कोई नहीं जानता। {hero} की गिनती {count} तक पहुँची।',
        ],
        [
          'सो जा, नन्ही रोशनी। सो जा, बगीचे। सो जा, {hero}। टिम… … टिम… … …',
          'बत्ती सो गई। पंखा सो गया। {tree} के नीचे एक-एक करके रोशनियाँ बुझने लगीं, क्योंकि जुगनुओं के भी बिस्तर होते हैं। आखिरी वाली ज़रा देर रुकी, यह देखने को कि सब आ गए। फिर उसने अपनी रोशनी बंद कर ली, जैसे किताब बंद करते हैं। शुभ रात्रि।',
        ],
      ],
    },
  },
};
