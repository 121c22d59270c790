import type { Plot } from '../plot';

/** A treasure lies ten steps from the well. But whose steps? */
export const tenSteps: Plot = {
  themes: ['adventure', 'family'],
  cover: 'forest',
  about:
    'treasure map secret magic pirate detective mystery village field farm dig khazana khajana naksha gaon jadoo jadu raaz dhoond खज़ान नक्श गाँव जादू राज़ खोज ढूँढ खेत king queen prince princess fairy raja rani pari राजा रानी परी',
  told: {
    en: {
      titles: ['Ten Steps from the Well', 'Treasure, Said the Paper'],
      details: [{ tree: 'guava tree' }, { tree: 'mango tree' }, { tree: 'tamarind tree' }],
      start: [
        [
          'In an old, old book there was an old, old paper. ‘Ten steps from the well,’ it said. ‘Dig!’ Treasure! Out ran {all}.',
          'It fell out of an old dictionary, between D and E: a brown paper, folded four times. ‘Ten steps from the well,’ it said. ‘Then dig.’ One minute later {all} stood in the field with a spade.',
          '‘It may be nothing,’ thought {hero}. But a heart does not listen to sensible thoughts. It was already at the well.',
        ],
        [
          'Sweep, sweep, sweep! On the big cleaning day {all} emptied the cupboard. Out fell one sock. Out fell two spiders. Out fell a paper. ‘Ten steps from the well. Dig!’ Treasure!',
          'Once a year every cupboard in the old house had to be emptied. So far {all} had found nine pens without caps, a wooden duck and a great deal of dust. Then out fell a paper, folded very small. ‘Ten steps from the well,’ it said. ‘Then dig.’',
          '{hero} read it three times. It did not say gold. It did not say silver. It did not have to.',
        ],
      ],
      refrain: 'Dig, dig, dig. No treasure here!',
      tries: {
        any: [
          [
            '{who} shut both eyes, and went. Seven, eight, bonk! Hello, tree!',
            '{who} took the ten steps with closed eyes, because a treasure wants to be felt. At seven there was a hedge. At eight there was the other side of the hedge. At nine somebody’s uncle was asleep in a chair, and there never was a ten.',
            '‘Excuse me,’ said {who}, ‘are you sitting on any gold?’ The uncle lifted one leg and looked.',
          ],
          [
            '{who} took ten BIG steps. Squelch! That was the pond. Hello, buffalo!',
            '{who} took ten large steps, and the last one went squelch. It was the pond. A buffalo sat in it and looked as if it had been waiting for somebody else.',
            '‘Is there any treasure here?’ asked {who}. The buffalo thought about it for a while, and blew a bubble.',
          ],
          [
            '{who} took ten teeny-tiny steps. And where was {who}? Still at the well!',
            '{who} took ten steps like an ant, heel to toe, heel to toe. It took a long time. At the end of it {who} could still touch the well.',
            '‘Nobody would hide a treasure this near to the bucket,’ said {who}. ‘You would hit it every morning.’',
          ],
          [
            '{who} went the other way. Eight, nine, ten! That was the kitchen next door. Jalebi!',
            '{who} took ten steps the other way, with both eyes on the paper, and walked straight into the neighbours’ kitchen. It was not treasure. But it was jalebi.',
            '‘Sit, sit,’ said the neighbours. You cannot dig in other people’s kitchens. But you can sit in them, and {who} did, for two jalebis.',
          ],
        ],
        grown: [
          [
            '{who} came with a tape measure. Dig! Psssh! That was the water pipe!',
            '{who} came with a tape measure, and a pencil behind one ear. ‘A step is seventy centimetres,’ said {who}. They dug there, and found the water pipe. After that it rained, but only there.',
          ],
        ],
      },
      worse: [
        'Dig, dig, dig! One hole. Two holes. Ten holes! A goat fell in, and liked it. But no treasure.',
        'By noon the field had eleven holes and no treasure. A goat fell into the fourth one, and liked it so much that it stayed.',
        '{hero} sat down at the edge of the eleventh. ‘What if somebody was here before?’ That is the trouble with treasure. As long as you have not found it, it can be gone.',
      ],
      idea: {
        old: [
          [
            '{who} put on two round glasses and looked at the paper. ‘But I wrote this! I was six!’',
            '{who} found the right glasses at last, and read the paper, and sat down on the edge of the well. ‘I know this writing,’ said {who}. ‘It is mine. I was seven years old. And I had very short legs.’',
          ],
        ],
        young: [
          [
            '{who} looked at the fat, round letters. ‘I write like that, too! A child wrote this!’',
            '{who} looked at the letters. They were fat and round, and one of them stood the wrong way round. ‘Mine used to do that,’ said {who}. ‘A child wrote this. So they are a child’s steps!’',
          ],
        ],
        any: [
          [
            '{who} looked at the fat, wobbly letters. ‘A child wrote this! So they are small steps!’',
            '{who} stopped digging and read the paper again, slowly. The letters were fat and round, and one of them stood the wrong way round. ‘That was no pirate,’ said {who}. ‘That was a child. Ten steps, yes. But small ones!’',
          ],
        ],
      },
      together: 'Now everybody walked as if they were six years old.',
      help: [
        ['{who} hopped. Hop, hop, hop!', '{who} hopped, because at six you do not walk.'],
        ['{who} counted. But where was seven?', '{who} counted aloud, and left out seven.'],
        ['{who} carried the spade like a flag.', '{who} carried the spade in front, like a flag.'],
      ],
      works: [
        'One, two, three, four, five, six, seven, eight, nine, ten! {hero} dug. Clunk! A little tin box!',
        'Ten small steps, with a skip in the middle, and {hero} stood under the {tree}. In went the spade. Clunk! It was a biscuit tin, brown with rust, and something in it went tickle-tick.',
        'For a moment it stayed shut. A closed box can have anything in it. An open one has only what is there.',
      ],
      later: [
        'Munch, munch! What was that? The goat! It was eating the map!',
        'Then there was a small, happy noise. The goat had climbed out of the fourth hole, and was eating the map. It ate ‘ten’. It ate ‘steps’. It kept ‘dig’ for last.',
        '‘Never mind,’ said {hero}, ‘I know it by heart.’ That is the best place for a map. No goat can get in there.',
      ],
      end: [
        [
          'In it were three marbles, and a note. ‘Take one. Put something in. Hide it again!’ {hero} took the blue marble, and put in a shiny button. Sssh! Do not tell!',
          'In it lay three marbles, a peacock feather and a note. ‘Take one thing, put one in, and hide it again.’ {hero} took the blue marble, and put in the best whistle in the house. Then {hero} wrote a new paper. ‘Ten steps from the well,’ it says. It does not say whose.',
        ],
        [
          'In it was a wooden top, red and green. Would it still spin? {hero} pulled the string. Rrrrr! Round and round it danced, and a buffalo came to look.',
          'In it lay a wooden top, and a note: ‘Does it still spin?’ {hero} wound the string, and threw. The top hummed. It danced once round the well, past a very surprised hen, and bowed, and lay down. {hero} turned the note over and wrote on the back: ‘Yes.’',
        ],
      ],
    },
    hi: {
      titles: ['कुएँ से दस कदम', 'खज़ाने वाली पर्ची'],
      details: [{ tree: 'अमरूद' }, { tree: 'आम' }, { tree: 'इमली' }],
      start: [
        [
          'एक पुरानी किताब में एक पुरानी पर्ची थी। उस पर लिखा था, ‘कुएँ से दस कदम। फिर खोदो!’ खज़ाना! {all} ने खेत की तरफ दौड़ लगाई।',
          'मोटी, पुरानी किताब में से एक पर्ची गिरी, चार बार मुड़ी हुई। उस पर लिखा था, ‘कुएँ से दस कदम। फिर खोदो।’ एक मिनट बाद {all} के पैर खेत में थे, और फावड़ा भी।',
          '‘शायद कुछ भी न हो,’ {hero} ने सोचा। पर दिल समझदारी की बातें कब सुनता है? वह तो कुएँ पर पहुँच भी चुका था।',
        ],
        [
          'आज बड़ी सफ़ाई का दिन! झाड़ू लगी, झर-झर-झर! {all} को अलमारी में एक मोज़ा मिला, दो मकड़ियाँ मिलीं, और एक पर्ची मिली। ‘कुएँ से दस कदम। फिर खोदो!’ अरे, खज़ाना!',
          'साल में एक बार पुराने घर की हर अलमारी खाली होती है। अब तक {all} को बिना ढक्कन के नौ पेन मिले थे, लकड़ी की एक बत्तख और ढेर सारी धूल। तभी एक छोटी-सी पर्ची गिरी। ‘कुएँ से दस कदम,’ उस पर लिखा था। ‘फिर खोदो।’',
          '{hero} ने उसे तीन बार पढ़ा। सोना नहीं लिखा था। चाँदी भी नहीं लिखा था। लिखने की ज़रूरत ही क्या थी!',
        ],
      ],
      refrain: 'खोदो, खोदो! यहाँ भी नहीं!',
      tries: {
        any: [
          [
            '{who} ने आँखें बंद करके कदम भरे। सात, आठ, धम! नमस्ते, पेड़ जी!',
            '{who} ने आँखें बंद करके कदम भरे, क्योंकि खज़ाना महसूस किया जाता है। सातवें पर झाड़ी आई। आठवें पर झाड़ी की दूसरी तरफ। नौवें पर किसी के चाचाजी कुर्सी पर सो रहे थे, और दसवाँ कदम भरा ही नहीं गया।',
            '‘माफ़ कीजिए,’ {who} ने पूछा, ‘आप सोने पर तो नहीं बैठे?’ चाचाजी ने एक पैर उठाकर देखा।',
          ],
          [
            '{who} ने दस बड़े-बड़े कदम भरे। छपाक! यह तो तालाब है। नमस्ते, भैंस जी!',
            '{who} ने दस लंबे कदम भरे, और दसवाँ कदम बोला, छपाक! वह तालाब था। उसमें एक भैंस बैठी थी, जैसे किसी और का इंतज़ार कर रही हो।',
            '‘यहाँ कोई खज़ाना है?’ {who} ने पूछा। भैंस ने देर तक सोचा, और फिर एक बुलबुला छोड़ा।',
          ],
          [
            '{who} ने दस नन्हे-नन्हे कदम भरे। और सामने क्या था? वही कुआँ!',
            '{who} ने चींटी की तरह दस कदम भरे, एड़ी से पंजा मिलाकर। बहुत देर लगी। और आखिर में भी कुआँ एक हाथ दूर था।',
            '‘बाल्टी के इतने पास खज़ाना कौन छिपाएगा?’ {who} ने कहा। ‘रोज़ सुबह उसी से ठोकर लगेगी।’',
          ],
          [
            '{who} ने दूसरी तरफ दस कदम भरे। आठ, नौ, दस! यह तो पड़ोसी की रसोई है। जलेबी!',
            '{who} ने पर्ची पढ़ते-पढ़ते दूसरी तरफ दस कदम भरे, और सामने आ गई पड़ोसियों की रसोई। खज़ाना तो नहीं मिला। पर जलेबी मिली।',
            '‘बैठो, बैठो,’ पड़ोसी बोले। दूसरों की रसोई में खोद तो नहीं सकते। पर बैठ सकते हैं, दो जलेबी तक।',
          ],
        ],
        grown: [
          [
            '{who} ने फ़ीते से नापा। खोदो! फुर्र! यह तो पानी का पाइप है!',
            '{who} ने कान पर पेंसिल लगाई और फ़ीता निकाला। ‘एक कदम, सत्तर सेंटीमीटर।’ वहाँ खोदा गया, और पानी का पाइप निकला। उसके बाद बारिश हुई, पर सिर्फ वहीं।',
          ],
        ],
      },
      worse: [
        'खोदो, खोदो, खोदो! एक गड्ढा। दो गड्ढे। दस गड्ढे! एक बकरी गिर गई, और उसे मज़ा आया। और खज़ाना? नहीं मिला!',
        'दोपहर तक खेत में ग्यारह गड्ढे थे, और खज़ाना एक भी नहीं। चौथे गड्ढे में एक बकरी गिर गई। उसे वह जगह इतनी पसंद आई कि वह वहीं रह गई।',
        '{hero} को एक नई चिंता लग गई। ‘अगर कोई पहले ही निकाल ले गया हो, तो?’ खज़ाने की यही मुश्किल है। जब तक मिल न जाए, तब तक लगता है कि खो गया।',
      ],
      idea: {
        old: [
          [
            '{who} ने चश्मा लगाया और पर्ची देखी। ‘अरे! यह तो मैंने लिखी थी! छह साल की उम्र में!’',
            '{who} को आखिर अपना चश्मा मिल गया। पर्ची पढ़ी, और फिर कुएँ की मुँडेर पर बैठना पड़ा। ‘यह लिखावट तो मेरी है! तब मेरी उम्र थी सात साल। और टाँगें थीं इतनी-सी।’',
          ],
        ],
        young: [
          [
            '{who} ने गोल-मटोल अक्षर देखे। ‘ऐसे तो मेरे अक्षर होते हैं! यह किसी बच्चे ने लिखा है!’',
            '{who} ने अक्षरों को ध्यान से देखा। सब गोल-मटोल थे, और एक तो उलटा खड़ा था। ‘मेरे अक्षर भी ऐसे ही होते थे,’ {who} ने कहा। ‘यह किसी बच्चे ने लिखा है। तो कदम भी बच्चे के!’',
          ],
        ],
        any: [
          [
            '{who} ने टेढ़े-मेढ़े अक्षर देखे। ‘यह किसी बच्चे ने लिखा है! तो कदम भी छोटे होंगे!’',
            '{who} ने फावड़ा रखा और पर्ची फिर से पढ़ी, आराम से। अक्षर गोल-मटोल थे, और एक तो उलटा खड़ा था। ‘यह कोई डाकू नहीं था,’ {who} ने कहा। ‘यह कोई बच्चा था। कदम दस ही हैं, पर छोटे वाले!’',
          ],
        ],
      },
      together: 'अब सब ऐसे चले, जैसे छह साल के हों।',
      help: [
        ['{who} ने मेंढक की चाल चली। फुदक, फुदक!', '{who} ने मेंढक की चाल पकड़ी, क्योंकि छह साल में कौन चलता है, सब फुदकते हैं।'],
        ['{who} ने गिनती की। अरे, सात कहाँ गया?', '{who} ने ज़ोर-ज़ोर से गिनती की, पर सात की बारी आई ही नहीं।'],
        ['{who} ने फावड़े को झंडा बनाया।', '{who} ने फावड़े को झंडे की तरह उठा लिया।'],
      ],
      works: [
        'एक, दो, तीन, चार, पाँच, छह, सात, आठ, नौ, दस! {hero} ने खोदा। ठन! टीन का एक नन्हा डिब्बा!',
        'दस छोटे कदम, बीच में एक फुदक, और {hero} के सिर पर {tree} के पेड़ की छाँव आ गई। फावड़ा चला। ठन! बिस्कुट का एक पुराना डिब्बा था, और उसके अंदर कुछ खन-खन कर रहा था।',
        'थोड़ी देर उसे किसी ने नहीं खोला। बंद डिब्बे में कुछ भी हो सकता है। खुले में बस वही होता है, जो होता है।',
      ],
      later: [
        'चपर-चपर! यह कौन? बकरी! वह तो नक्शा खा रही थी!',
        'तभी पीछे से चपर-चपर की आवाज़ आई। बकरी चौथे गड्ढे से निकल आई थी, और पर्ची खा रही थी। पहले उसने ‘कुएँ’ खाया। फिर ‘दस कदम’। ‘खोदो’ उसने आखिर के लिए बचाया।',
        '‘कोई बात नहीं,’ {hero} ने कहा, ‘मुझे तो याद है।’ नक्शा रखने की सबसे अच्छी जगह यही है। वहाँ कोई बकरी नहीं पहुँच सकती।',
      ],
      end: [
        [
          'अंदर तीन कंचे थे, और एक पर्ची। ‘एक चीज़ लो, एक रखो, और फिर छिपा दो!’ {hero} ने नीला कंचा लिया, और एक चमकीला बटन रख दिया। श्श! किसी को बताना मत!',
          'अंदर तीन कंचे थे, एक मोरपंख और एक पर्ची। ‘एक चीज़ लो, एक रखो, और फिर से छिपा दो।’ {hero} ने नीला कंचा लिया, और घर की सबसे अच्छी सीटी रख दी। फिर {hero} ने एक नई पर्ची लिखी, ‘कुएँ से दस कदम।’ किसके कदम, यह नहीं लिखा।',
        ],
        [
          'अंदर एक लट्टू था, लाल और हरा। अब भी घूमेगा क्या? {hero} ने डोरी खींची। घुर्र! लट्टू गोल-गोल नाचा, और एक भैंस भी देखने आई।',
          'अंदर लकड़ी का एक लट्टू था, और एक पर्ची। ‘क्या यह अब भी घूमता है?’ {hero} ने डोरी लपेटी और लट्टू फेंका। लट्टू गुनगुनाया, कुएँ का एक चक्कर लगाया, एक मुर्गी को सलाम किया, और लेट गया। {hero} ने पर्ची के पीछे लिख दिया, ‘हाँ।’',
        ],
      ],
    },
  },
};
