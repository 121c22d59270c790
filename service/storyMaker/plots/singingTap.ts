import type { Plot } from '../plot';

/** Something drips in the night, until somebody hears what it is. */
export const singingTap: Plot = {
  themes: ['bedtime'],
  cover: 'window',
  soft: true,
  about: 'water tap drip bath bathe wash teeth brush bathroom song lullaby rain sounds paani pani nal nahana lori nahaana पानी नल नहा ब्रश दाँत लोरी गीत साफ़',
  told: {
    en: {
      titles: ['The Tap That Could Not Sleep', 'Tip, Said the Night'],
      details: [
        { where: 'the kitchen', far: 'a late train' },
        { where: 'the courtyard', far: 'a temple bell' },
      ],
      start: [
        [
          'Lamp off. Eyes shut. Good night, {all}! It was so quiet. And then: tip. What was that? Tip. Tip. It was the tap in {where}. It could not sleep!',
          'The doors were shut, the lamp was out, and under soft sheets lay {all}. It was so quiet that you could hear the curd setting. Then something said ‘tip’. There was a long pause, just long enough to fall asleep in. Then it said ‘tip’ again. It was the tap in {where}.',
          'By day nobody had ever heard it. {hero} wondered what else was talking all day long, and was never heard.',
        ],
        [
          'Tip. ‘Who is there?’ whispered {hero}. Tip. ‘Is it a mouse?’ Tip. No. It was the tap! Wide awake lay {all}.',
          '{hero} was nearly asleep. One foot was already in a dream. Tip. The foot came back. ‘Did you hear that?’ whispered {hero} to the pillow. Tip, said the night. Wide awake lay {all}, and listened to the tap in {where}.',
          'The worst was not the tip. The worst was the waiting for it.',
        ],
      ],
      refrain: 'Sssh … is it quiet now? Tip.',
      tries: {
        any: [
          [
            '{who} put a pillow on both ears. But what was that? Tip. It was in the pillow, too!',
            '{who} put a pillow over both ears. Now there was no more tip. There was only a soft, slow bom … bom … bom. That was the heart. It was just as punctual as the tap, and nobody would want to turn it off.',
            '‘At least it doesn’t drip,’ thought {who}.',
          ],
          [
            '{who} turned the tap. Tight, tight, tight. Quiet! … Tip.',
            '{who} went there on bare feet and turned the tap, as tightly as it would go. It was quiet. {who} went back to bed, and pulled up the sheet, and smiled. Tip.',
            'It had only taken a breath.',
          ],
          [
            '{who} put a bowl under it. Ting! Ting! Oh no. Now it was a bell.',
            '{who} put a steel bowl under it, to catch the drops. Ting, said the bowl. It was a very fine bowl. Ting. You could hear that it had been a wedding present. Ting.',
            '‘I only wanted to help,’ whispered {who}. ‘Ting,’ said the bowl, kindly.',
          ],
          [
            '{who} gave it a sock. Tup. Tup. It was softer. But now the sock was crying.',
            '{who} put a sock over the tap, a thick one. Tup. Tup. That was much better. But little by little the sock filled up, and grew long, and grew longer, and then it went splosh.',
            'Of all the noises of the night, the splosh was the one that nobody had expected.',
          ],
        ],
      },
      worse: [
        'Tip, said the tap. Krrk, said the door. Hmmm, said the fridge. They were all awake!',
        'Once you listened, there was more. The door said krrk in its sleep. The fridge hummed one note, and thought it over, and hummed it again. Far away there was {far}. The night was not quiet at all. It was only talking softly.',
        '{hero} lay still. It was a little like being in the next room, when the big ones are still up.',
      ],
      idea: {
        old: [
          [
            '‘My mother sang to a drip like that,’ whispered {who}. ‘It only wants to keep the time.’',
            '‘We had a tin roof,’ whispered {who}, ‘and in the rains it dripped into eleven pots. My mother never scolded the roof. She lay down among the pots and sang, and they kept the time for her. I never heard the end of that song. I was always asleep.’',
          ],
        ],
        young: [
          [
            '{who} hummed. Tip, hm, hm. Tip, hm, hm. ‘It’s a song!’ whispered {who}.',
            '{who} had begun to wiggle a toe. Tip, wiggle, wiggle. Tip, wiggle, wiggle. ‘It isn’t a noise,’ whispered {who}. ‘It’s a song. It only has one word, and it’s waiting for the others.’',
          ],
        ],
        any: [
          [
            '{who} stopped being cross, and listened. Tip … tip … ‘It’s keeping the time for us,’ whispered {who}.',
            '{who} was too tired to be cross any longer, and just listened. Tip. It always came when it was due. It was never early, and never late. ‘It’s like somebody who walks up and down with a baby,’ whispered {who}.',
          ],
        ],
      },
      together: 'One after the other they joined in, very softly.',
      help: [
        ['{who} hummed the low part. Mmm.', '{who} hummed the low part, which is mostly breathing.'],
        ['{who} sang one word. ‘Soo.’', '{who} only sang every third note, and then every tenth.'],
      ],
      works: [
        '{hero} hummed along. Tip … sleep, eyes. Tip … sleep, nose. Tip … sleep, toes.',
        '{hero} hummed along, very low. Tip … sleep, my roof. Tip … sleep, my door. Tip … sleep, my shoes that ran all day. It was an easy song. After each line there was a place to rest, and the tap always knew when to go on.',
        '{hero} sang for everything that came to mind: the school bag, the bridge, the crow with the bad voice. There was no hurry at all.',
      ],
      later: [
        'Tip … sleep, little cat. Tip … sleep, big moon. Tip …',
        'In the house next door somebody was awake, too, and heard it through the wall. After a while somebody there was humming as well. And in the house behind that one. So it went down the lane, from bed to bed, and nobody knew where it had begun.',
      ],
      end: [
        [
          'Tip … … said the tap. {hero} said nothing any more. Tip … … … And then the tap was asleep, too.',
          'Tip … said the tap, and waited for the next line. It did not come. Tip … … it said, more softly. From the bed came only breathing, in, and out. So the tap held on to its last drop, and did not let it fall. It would keep until morning.',
        ],
        [
          'Can you hear it? Tip … Close your eyes. Tip … Good night, {hero}. Tip … …',
          'In the morning a man came and mended the tap. It took him two minutes. That night it was perfectly quiet, and {hero} lay there and could not sleep. Then, in the dark, {hero} said it, with the tip of the tongue. Tip … And there it was again, the whole song. Good night.',
        ],
      ],
    },
    hi: {
      titles: ['नल को नींद नहीं आई', 'टिप, रात ने कहा'],
      details: [
        { where: 'रसोई', far: 'किसी रेल की सीटी' },
        { where: 'आँगन', far: 'किसी मंदिर की घंटी' },
      ],
      start: [
        [
          'बत्ती बंद। आँखें बंद। शुभ रात्रि, {all}! कितनी शांति! और फिर, टिप। यह क्या था? टिप। टिप। यह {where} वाला नल था। उसे नींद नहीं आ रही थी!',
          'दरवाज़े बंद थे, बत्ती बुझ चुकी थी। {all} ने चादर ओढ़ ली थी। इतनी शांति थी कि दही का जमना भी सुनाई दे जाए। तभी किसी ने कहा, ‘टिप।’ फिर लंबी चुप्पी, बस इतनी कि आँख लग जाए। और फिर, ‘टिप।’ यह {where} वाला नल था।',
          'दिन में तो उसे कभी किसी ने नहीं सुना था। {hero} ने सोचा, पता नहीं और कौन-कौन सारा दिन बोलता होगा, और कोई सुनता न होगा।',
        ],
        [
          'टिप। ‘कौन है?’ {hero} ने फुसफुसाकर पूछा। टिप। ‘चूहा है क्या?’ टिप। नहीं। यह तो नल है! और {all} की नींद? वह तो उड़ गई।',
          '{hero} को नींद आने ही वाली थी। एक पैर तो सपने में पहुँच भी चुका था। टिप। पैर वापस आ गया। ‘सुना?’ {hero} ने तकिये से पूछा। टिप, रात ने कहा। {all} ने साँस रोककर सुना। यह {where} वाला नल था।',
          'सबसे मुश्किल टिप नहीं थी। सबसे मुश्किल था अगली टिप का इंतज़ार।',
        ],
      ],
      refrain: 'श्श… अब चुप हुआ? टिप।',
      tries: {
        any: [
          [
            '{who} ने कानों पर तकिया रखा। पर यह क्या? टिप। वह तो तकिये में भी थी!',
            '{who} ने दोनों कानों पर तकिया रख लिया। अब टिप नहीं थी। अब बस एक नरम, धीमी धक… धक… धक थी। वह दिल था। वह भी नल जितना ही समय का पक्का था। और उसे बंद भी नहीं करना था।',
            '‘कम से कम यह टपकता तो नहीं,’ {who} ने सोचा।',
          ],
          [
            '{who} ने नल कसकर बंद किया। और कसकर। शांति! … टिप।',
            '{who} ने नंगे पाँव जाकर पूरे ज़ोर से नल कस दिया। शांति हो गई। {who} ने वापस आकर चादर ओढ़ी और मुस्कुराकर आँखें बंद कीं। टिप।',
            'नल ने बस साँस ली थी।',
          ],
          [
            '{who} ने नीचे कटोरी रखी। टन! टन! अरे रे, अब तो घंटी बन गई।',
            '{who} ने बूँदों के लिए नीचे स्टील की कटोरी रख दी। टन, कटोरी बोली। बहुत अच्छी कटोरी थी। टन। सुनकर ही पता चलता था कि शादी में मिली थी। टन।',
            '‘मुझे तो बस मदद करनी थी,’ {who} ने फुसफुसाकर कहा। ‘टन,’ कटोरी ने प्यार से कहा।',
          ],
          [
            '{who} ने नल को मोज़ा पहनाया। टुप। टुप। आवाज़ नरम हो गई। पर अब मोज़ा रोने लगा।',
            '{who} ने नल को एक मोटा मोज़ा पहना दिया। टुप। टुप। यह तो बहुत अच्छा था। पर मोज़ा धीरे-धीरे भरता गया, लंबा होता गया, और लंबा होता गया, और फिर, छपाक।',
            'रात की सारी आवाज़ों में से इस छपाक की उम्मीद किसी को नहीं थी।',
          ],
        ],
      },
      worse: [
        'नल बोला, टिप। दरवाज़ा बोला, चर्र। फ्रिज बोला, हम्म। ये तो सब जाग रहे थे!',
        'कान लगाओ, तो और भी बहुत कुछ था। दरवाज़ा नींद में चरमराया। फ्रिज ने एक सुर गुनगुनाया, कुछ सोचा, और फिर वही गुनगुनाया। दूर कहीं {far} सुनाई दी। रात चुप थी ही नहीं। वह बस धीरे-धीरे बातें कर रही थी।',
        '{hero} को अच्छा लगा। जैसे बगल वाले कमरे में बड़े लोग अभी जाग रहे हों, और उनकी बातें सुनाई दे रही हों।',
      ],
      idea: {
        old: [
          [
            '‘मेरी माँ ऐसी टिप-टिप पर गाती थीं,’ {who} ने धीरे से कहा। ‘यह तो बस ताल दे रहा है।’',
            '‘हमारी टीन की छत थी,’ {who} ने धीरे से कहा, ‘और बरसात में वह ग्यारह बर्तनों में टपकती थी। माँ ने छत को कभी नहीं डाँटा। वे बर्तनों के बीच लेटकर गाती थीं, और बर्तन ताल देते थे। उस गाने का आखिर मैंने आज तक नहीं सुना। हमेशा पहले ही नींद आ जाती थी।’',
          ],
        ],
        young: [
          [
            '{who} ने गुनगुनाया। टिप, हूँ, हूँ। टिप, हूँ, हूँ। ‘यह तो गाना है!’ {who} ने फुसफुसाकर कहा।',
            '{who} के पैर का अँगूठा अपने आप हिलने लगा था। टिप, हिल, हिल। टिप, हिल, हिल। ‘यह शोर नहीं है,’ {who} ने फुसफुसाकर कहा। ‘यह गाना है। इसके पास एक ही शब्द है। बाकी की यह राह देख रहा है।’',
          ],
        ],
        any: [
          [
            '{who} ने चिढ़ना छोड़ दिया और बस सुना। टिप… टिप… ‘यह तो हमारे लिए ताल दे रहा है,’ {who} ने धीरे से कहा।',
            '{who} में चिढ़ने की ताकत भी नहीं बची थी। बस, सुनना बाकी था। टिप। हर बार ठीक समय पर। न जल्दी, न देर से। ‘जैसे कोई मुन्ने को गोद में लेकर टहल रहा हो,’ {who} ने धीरे से कहा।',
          ],
        ],
      },
      together: 'एक-एक करके सबने साथ दिया, बहुत धीरे से।',
      help: [
        ['{who} ने गुनगुनाया। हम्म।', '{who} ने मोटे सुर वाला हिस्सा लिया, जिसमें ज़्यादातर बस साँस लेनी होती है।'],
        ['{who} ने बस एक शब्द गाया। ‘सो।’', '{who} ने हर तीसरा सुर गाया, फिर हर दसवाँ।'],
      ],
      works: [
        '{hero} ने भी गाया। टिप… सो जा, आँख। टिप… सो जा, नाक। टिप… सो जा, पैर।',
        '{hero} ने हौले-हौले गाया। टिप… सो जा, छत। टिप… सो जा, किवाड़। टिप… सो जाओ, जूतो, दिन भर दौड़े हो। आसान गाना था। हर लाइन के बाद थोड़ा आराम था, और नल को हमेशा पता रहता था कि आगे कब बढ़ना है।',
        'जो-जो याद आया, {hero} ने सबके लिए गाया। बस्ते के लिए, पुल के लिए, और उस कौए के लिए भी, जिसका गला खराब है। जल्दी किसी बात की नहीं थी।',
      ],
      later: [
        'टिप… सो जा, बिल्ली। टिप… सो जा, चाँद। टिप…',
        'पड़ोस वाले घर में भी कोई जाग रहा था। उसने दीवार के पार से सुना, और थोड़ी देर में वहाँ भी कोई गुनगुनाने लगा। फिर उसके आगे वाले घर में। गाना पूरी गली में घूमा, एक बिस्तर से दूसरे बिस्तर तक, और किसी को पता नहीं चला कि वह शुरू कहाँ से हुआ था।',
      ],
      end: [
        [
          'टिप… … नल बोला। {hero} का जवाब नहीं आया। टिप… … … और फिर नल भी सो गया।',
          'टिप… नल ने कहा, और अगली लाइन का इंतज़ार किया। वह नहीं आई। टिप… … उसने और धीरे से कहा। बिस्तर से बस साँसों की आवाज़ आई, अंदर, और बाहर। तब नल ने अपनी आखिरी बूँद को थाम लिया, और गिरने नहीं दिया। सुबह तक रखी रहेगी।',
        ],
        [
          'सुनाई दिया? टिप… आँखें बंद करो। टिप… शुभ रात्रि, {hero}। टिप… …',
          'सुबह नल वाले भैया आए और नल ठीक कर गए। दो मिनट लगे। उस रात घर में एकदम शांति थी, और {hero} को नींद ही न आए। फिर {hero} ने अँधेरे में, बस ज़बान की नोक से, कहा, ‘टिप…’ और पूरा गाना लौट आया। शुभ रात्रि।',
        ],
      ],
    },
  },
};
