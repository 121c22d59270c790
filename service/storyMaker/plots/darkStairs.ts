import type { Plot } from '../plot';

/** The light is gone, the candles are upstairs, and so is a noise. */
export const darkStairs: Plot = {
  themes: ['courage', 'adventure'],
  cover: 'window',
  soft: true,
  about:
    'dark darkness afraid fear scared scary ghost monster noise thunder brave courage light stairs power andhera dar darna bhoot rakshas bahadur himmat bijli batti अँधेर डर भूत राक्षस बहादुर हिम्मत बिजली साहस',
  told: {
    en: {
      titles: ['Dhup, Dhup on the Stairs', 'Thirteen Steps in the Dark'],
      details: [
        { fetch: 'the candles', one: 'a candle' },
        { fetch: 'the lantern', one: 'the lantern' },
      ],
      start: [
        [
          'Click! No light. No fan. No anything! <On the sofa|Close together> sat {all}. ‘{Fetch}! Upstairs!’ said {hero}. But upstairs something went dhup … dhup … dhup.',
          'First the fan stopped. Then the fridge stopped humming, and you noticed how much it had been saying all day. The electricity was gone in the whole lane. <On the sofa|Close together> sat {all}. ‘We need {fetch},’ said {hero}. {Fetch} lay upstairs in the store room, thirteen steps up. And upstairs something went dhup. Dhup. Dhup.',
          'By day there were thirteen steps. {hero} had counted them a hundred times. At night, somehow, there were more.',
        ],
        [
          'Rain, rain, rain. Then, pop! Dark! Where was {hero}’s nose? Still there. Where was the door? Nobody knew. And what was that, up on the stairs? Dhup … dhup … dhup.',
          'It was the third night of the big rain, and dinner was on the table, when the lights went out. It grew so dark that {all} could only find the dal by its smell. ‘{Fetch}!’ said {hero}. ‘Upstairs!’ And just then, as if it had heard its name, something upstairs went dhup. Dhup. Dhup.',
          '‘That is nothing,’ thought {hero}. But nothing does not go dhup.',
        ],
      ],
      refrain: 'And upstairs? Dhup … dhup … dhup.',
      tries: {
        any: [
          [
            '{who} sent the toy mouse up. Rrrr! It came back. Very, very fast!',
            '{who} thought that somebody else could go first, and chose the clockwork mouse. It was wound up and put on the first step. It said ‘rrrr’, bumped into the second, turned round and came home. You could not blame it.',
            '‘It says that it’s dark up there,’ said {who}.',
          ],
          [
            '{who} called, ‘Who is there?’ ‘… is there?’ said the stairs.',
            '{who} called up, in a deep, brave voice, ‘Who is there?’ ‘Is there …’ said the stairs. ‘There …’ said something a little higher up. That was only the echo. But it could have chosen nicer words.',
            '‘We are many!’ called {who}. ‘Any …’ said the stairs. ‘Any …’',
          ],
          [
            '{who} sang a brave song. La-la-LA! Dhup! La-la-la. Dhup. La.',
            '{who} sang a marching song, with a lot of tigers in it. Upstairs it went dhup, exactly in time. {who} sang more slowly. Dhup … dhup … So {who} stopped singing, and it was very quiet, and then it went dhup once more, as if it was asking for the second verse.',
            'There was no second verse. {who} had never got past the tigers.',
          ],
          [
            '{who} put a pot on for a helmet. Now everything went dhup!',
            '{who} put on a helmet, which was the rice pot, and went up one step. In the pot it went dhup much louder. And faster. It took a while until {who} understood. That was not the noise. That was a heart.',
            '‘Hello, heart,’ said {who}. It was strange how much that helped.',
          ],
        ],
        grown: [
          [
            '{who} looked for the torch. Here it was! But it had no batteries.',
            '{who} knew exactly where the torch was, and it was there. The batteries were somewhere else. They were in the singing duck. Out of the dark came a small voice and sang ‘Happy Birthday’.',
          ],
        ],
      },
      worse: [
        'DHUP! That was a big one! Under the table, quick!',
        'Then there was no dhup for a whole minute, and that was much worse. Everybody knows where a noise is. A silence can be anywhere. DHUP! It was nearly a relief.',
        '‘I could wait until it is light,’ thought {hero}. ‘It always gets light.’ But {hero} wanted to be somebody who had gone up.',
      ],
      idea: {
        old: [
          [
            '‘Sometimes I am afraid, too,’ said {who}. ‘Then I take my fear by the hand, and we go together.’',
            '‘When I was little I waited for the fear to go away,’ said {who}. ‘It never did. It had time. So one day I said to it: come along, then, but hold my left hand, I need the right one. And it came, and it was quite small when it walked.’',
          ],
        ],
        young: [
          [
            '‘Perhaps it is afraid, too,’ said {who}. ‘It is all alone up there!’',
            '‘It’s dark up there as well,’ said {who} suddenly. Nobody had thought of that. ‘And it’s all alone. Maybe it goes dhup because it wants somebody to come.’',
          ],
        ],
        any: [
          [
            '‘Thirteen steps are too many,’ said {who}. ‘Let’s go up one!’',
            '‘I can’t go up thirteen steps,’ said {who}. ‘Not in the dark. Nobody can.’ It was quiet for a moment. ‘But I could go up one.’',
          ],
        ],
      },
      together: 'They went up in a row, like a very quiet train.',
      help: [
        ['{who} held on to {hero}’s shirt.', '{who} held on to {hero}’s shirt, only so that {hero} was not alone.'],
        ['{who} counted the steps. In a whisper.', '{who} counted the steps, and whispered, ‘Thirteen,’ and nobody had ever liked a number so much.'],
        ['{who} came last, and looked behind.', '{who} came last, and said hello to the dark behind them, to be polite.'],
      ],
      works: [
        'One step. The knees shook. One more. The heart went boom. But the feet went up! {hero} pushed the door. And there was … the cat! It was playing with a coconut. Dhup!',
        '{hero} went up one step. It was still dark, but it was one step less dark. Then one more. The knees shook, the heart knocked, and the feet simply went on, as if nobody had told them. At the top {hero} pushed the door open. There sat the cat. It gave a coconut a push. The coconut rolled to the wall. Dhup.',
        '‘So it was you,’ said {hero}. The cat looked up, very pleased. It had been waiting the whole evening for somebody to play with.',
      ],
      later: [
        'Then {hero} rolled the coconut. Dhup! The cat rolled it back. Dhup! Now it was the best noise of all.',
        'Nobody went down again at once. {hero} rolled the coconut to the cat, and the cat rolled it back, and in the lane the people stood at their windows and said, ‘Did you hear that?’ ‘Dhup,’ called {hero} to them, out of the window, in a deep, dark voice.',
        'In the house across the road somebody dropped a spoon. ‘Sorry!’ called {hero}. ‘It’s only us and a coconut!’',
      ],
      end: [
        [
          'Now there was light from {one}. Oh, how golden! On the wall there was a rabbit, and a bird, and a big, big cat. Who made them? {hero}, with two hands!',
          'In the light of {one} the room looked as if it had been painted with honey. There were shadows on the wall, a rabbit, a camel and one that nobody could explain. When the electricity came back, {hero} got up and switched it off again. ‘Five more minutes,’ said {hero}.',
        ],
        [
          'The stairs are still dark at night. {hero} still holds on tight. And then? One step. And one more!',
          'The stairs are still dark at night, and {hero} still doesn’t like them much. But that is not important. There is a trick, and it works on stairs, and at the dentist’s, and on Mondays. You never have to go up thirteen. You only ever have to go up one.',
        ],
      ],
    },
    hi: {
      titles: ['सीढ़ियों पर धप-धप', 'अँधेरे की तेरह सीढ़ियाँ'],
      details: [
        { fetch: 'मोमबत्ती', where: 'मोमबत्ती की रोशनी' },
        { fetch: 'लालटेन', where: 'लालटेन की रोशनी' },
      ],
      start: [
        [
          'फट! बत्ती गुल। पंखा बंद। सब काला-काला! {all} ने तकिया कसकर पकड़ा। ‘{fetch} ऊपर है,’ {hero} ने कहा। पर ऊपर से आवाज़ आई, धप… धप… धप।',
          'पहले पंखा रुका। फिर फ्रिज चुप हुआ, और तब पता चला कि वह सारा दिन कितना बोलता था। पूरी गली की बिजली चली गई थी। <{hero} ने तकिया पास खींच लिया।|{all} ने एक-दूसरे के पास जगह बनाई।> ‘{fetch} चाहिए,’ {hero} ने कहा। वह ऊपर वाले कमरे में थी, तेरह सीढ़ियाँ ऊपर। और ऊपर से आवाज़ आई। धप। धप। धप।',
          'दिन में तो सीढ़ियाँ तेरह ही थीं। {hero} ने सौ बार गिनी थीं। पर रात को पता नहीं कैसे बढ़ जाती थीं।',
        ],
        [
          'बारिश, बारिश, बारिश। और फिर फट! अँधेरा! {hero} की नाक कहाँ है? यहीं है। दरवाज़ा कहाँ है? पता नहीं। और सीढ़ियों पर यह क्या है? धप… धप… धप।',
          'तीन दिन से बारिश हो रही थी। खाना लगा ही था कि बत्ती चली गई। इतना अँधेरा हुआ कि {all} को दाल बस खुशबू से मिली। ‘{fetch}!’ {hero} ने कहा। ‘ऊपर है!’ और तभी, जैसे किसी ने अपना नाम सुन लिया हो, ऊपर से आवाज़ आई। धप। धप। धप।',
          '‘कुछ नहीं है,’ {hero} ने अपने आप से कहा। पर ‘कुछ नहीं’ तो धप-धप नहीं करता।',
        ],
      ],
      refrain: 'और ऊपर? धप… धप… धप।',
      tries: {
        any: [
          [
            '{who} ने चाबी वाला चूहा भेजा। घुर्र! चूहा वापस आ गया। बहुत जल्दी!',
            '{who} को लगा, पहले कोई और जाए, तो अच्छा है। चाबी वाला चूहा चुना गया। चाबी भरी, और पहली सीढ़ी पर रखा। चूहा घुर्र-घुर्र करके दूसरी सीढ़ी से टकराया, मुड़ा, और घर लौट आया। उसकी भी क्या गलती थी!',
            '‘यह कह रहा है कि ऊपर अँधेरा है,’ {who} ने बताया।',
          ],
          [
            '{who} ने पूछा, ‘कौन है?’ सीढ़ियाँ बोलीं, ‘…न है?’',
            '{who} ने भारी, बहादुर आवाज़ में पूछा, ‘वहाँ कौन है?’ ‘…कौन है?’ सीढ़ियों ने पूछा। ‘…है…’ उससे भी ऊपर से जवाब आया। यह तो बस गूँज थी। पर उसे थोड़े अच्छे शब्द चुनने चाहिए थे।',
            '‘हम बहुत सारे हैं!’ {who} ने कहा। ‘…सारे हैं,’ सीढ़ियाँ बोलीं। ‘…सारे हैं।’',
          ],
          [
            '{who} ने बहादुरी का गाना गाया। ला-ला-ला! धप! ला-ला। धप। ला।',
            '{who} ने एक बहादुर गाना गाया, जिसमें बहुत सारे शेर थे। ऊपर से धप-धप ठीक ताल में आई। {who} ने गाना धीमा किया। धप… धप… {who} ने गाना बंद कर दिया। एकदम चुप्पी। और फिर एक और धप, जैसे कोई कह रहा हो, आगे सुनाओ।',
            'आगे तो {who} को भी नहीं आता था। गाना हमेशा शेरों पर ही रुक जाता था।',
          ],
          [
            '{who} ने सिर पर पतीला पहन लिया। अब तो सब कुछ धप-धप करने लगा!',
            '{who} ने सिर पर पतीला पहना और एक सीढ़ी पर पैर रखा। पतीले के अंदर धप-धप और तेज़ हो गई। और जल्दी-जल्दी। थोड़ी देर में समझ में आया। यह वह वाली आवाज़ नहीं थी। यह तो दिल था।',
            '‘अच्छा, दिल जी, आप हैं!’ {who} ने कहा। अजीब बात है, पर इससे थोड़ी हिम्मत आ गई।',
          ],
        ],
        grown: [
          [
            '{who} ने टॉर्च ढूँढी। मिल गई! पर उसमें सेल नहीं थे।',
            '{who} को ठीक-ठीक पता था कि टॉर्च कहाँ है, और वह वहीं थी। बस, सेल कहीं और थे। सेल गाने वाली बत्तख में थे। अँधेरे में से किसी ने गाया, ‘हैप्पी बर्थडे टू यू!’',
          ],
        ],
      },
      worse: [
        'धड़ाम! यह तो बहुत बड़ी वाली थी! मेज़ के नीचे, जल्दी!',
        'फिर पूरे एक मिनट तक कोई धप नहीं आई, और यह तो और भी बुरा था। आवाज़ हो, तो पता रहता है कि कहाँ है। चुप्पी तो कहीं भी हो सकती है। धप! चलो, जान में जान आई।',
        '‘सुबह तक रुक जाते हैं,’ {hero} के मन में आया। ‘सुबह तो हमेशा होती है।’ पर मन के एक और कोने में कोई कह रहा था, ऊपर जाकर देखना है।',
      ],
      idea: {
        old: [
          [
            '‘डर तो मुझे भी लगता है,’ {who} ने कहा। ‘पर उसका हाथ पकड़ लो, तो वह भी साथ चल पड़ता है।’',
            '‘बचपन में मुझे लगता था, पहले डर जाए, फिर मैं जाऊँ,’ {who} ने कहा। ‘पर डर को कोई जल्दी ही नहीं थी। तो एक दिन मैंने उससे कहा, चल, तू भी चल, पर बायाँ हाथ पकड़ना। और जब वह साथ चला, तो देखा, वह तो इतना-सा है।’',
          ],
        ],
        young: [
          [
            '‘शायद उसे भी डर लग रहा है,’ {who} ने कहा। ‘वह ऊपर अकेला है ना!’',
            '‘अँधेरा तो ऊपर भी है,’ अचानक {who} ने कहा। यह किसी ने सोचा ही नहीं था। ‘और वह वहाँ अकेला है। हो सकता है, वह धप-धप इसलिए करता हो कि कोई आ जाए।’',
          ],
        ],
        any: [
          [
            '‘तेरह सीढ़ियाँ बहुत हैं,’ {who} ने कहा। ‘चलो, एक चढ़ते हैं!’',
            '‘अँधेरे में तेरह सीढ़ियाँ मुझसे नहीं होंगी,’ {who} ने कहा। ‘किसी से नहीं होंगी।’ थोड़ी देर चुप्पी रही। ‘पर एक तो हो जाएगी।’',
          ],
        ],
      },
      together: 'सब एक के पीछे एक चले, जैसे बहुत ही चुप रेलगाड़ी।',
      help: [
        ['{who} ने {hero} की कमीज़ पकड़ी।', '{who} ने {hero} की कमीज़ पकड़ ली, बस इसलिए कि {hero} को अकेला न लगे।'],
        ['{who} ने सीढ़ियाँ गिनीं। फुसफुसाकर।', '{who} ने फुसफुसाकर सीढ़ियाँ गिनीं, और ‘तेरह’ आज तक किसी को इतना प्यारा नहीं लगा था।'],
        ['{who} ने पीछे मुड़कर देखा। कोई नहीं!', '{who} ने पीछे वाले अँधेरे को भी नमस्ते कर दी, ताकि वह बुरा न माने।'],
      ],
      works: [
        'एक सीढ़ी। घुटने काँपे। एक और। दिल बोला, धक-धक। पर पैर चलते रहे! {hero} ने दरवाज़ा खोला। और वहाँ कौन था? बिल्ली! वह नारियल से खेल रही थी। धप!',
        '{hero} ने एक सीढ़ी पर पैर रखा। अँधेरा अब भी था, पर एक सीढ़ी कम। फिर एक और। घुटने काँप रहे थे, दिल दरवाज़ा खटखटा रहा था, और पैर बस चलते रहे, जैसे उन्हें किसी ने बताया ही न हो। ऊपर {hero} ने दरवाज़ा खोला। वहाँ बिल्ली बैठी थी। उसने एक नारियल को पंजा मारा। नारियल लुढ़का और दीवार से टकराया। धप।',
        '‘अच्छा, तो तू थी!’ {hero} ने कहा। बिल्ली ने बड़ी खुशी से ऊपर देखा। वह शाम से राह देख रही थी कि कोई खेलने आए।',
      ],
      later: [
        'फिर {hero} ने नारियल लुढ़काया। धप! बिल्ली ने वापस लुढ़काया। धप! अब यह सबसे अच्छी आवाज़ थी।',
        'नीचे जाने की किसे जल्दी थी! {hero} ने नारियल बिल्ली की तरफ लुढ़काया, बिल्ली ने {hero} की तरफ। गली में लोग खिड़कियों पर आ गए। ‘सुना? यह क्या है?’ {hero} ने खिड़की से भारी, काली आवाज़ में कहा, ‘धप!’',
        'सामने वाले घर में किसी के हाथ से चम्मच गिर गई। ‘माफ़ कीजिए!’ {hero} ने पुकारा। ‘बस नारियल है!’',
      ],
      end: [
        [
          '{fetch} जली। अहा, सब सुनहरा! दीवार पर एक खरगोश आया, एक चिड़िया आई, और एक बहुत बड़ी बिल्ली। किसने बनाई? {hero} के दो हाथों ने!',
          '{where} में कमरा ऐसा लगा, जैसे किसी ने शहद से रंग दिया हो। दीवार पर परछाइयाँ बनीं, एक खरगोश, एक ऊँट, और एक जो किसी की समझ में नहीं आई। जब बिजली लौटी, तो {hero} ने उठकर बत्ती फिर बंद कर दी। ‘बस पाँच मिनट और,’ {hero} ने कहा।',
        ],
        [
          'सीढ़ियों पर रात को आज भी अँधेरा होता है। {hero} का हाथ आज भी रेलिंग को कसकर पकड़ता है। और फिर? एक सीढ़ी। और एक और!',
          'सीढ़ियों पर रात को आज भी अँधेरा होता है, और {hero} को वे आज भी खास पसंद नहीं। पर उससे कुछ नहीं होता। एक तरकीब है, जो सीढ़ियों पर चलती है, दाँत वाले डॉक्टर के यहाँ चलती है, और सोमवार को भी चलती है। तेरह सीढ़ियाँ कभी नहीं चढ़नी होतीं। हमेशा बस एक चढ़नी होती है।',
        ],
      ],
    },
  },
};
