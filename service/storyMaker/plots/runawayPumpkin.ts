import type { Plot } from '../plot';

/** A pumpkin rolls down the hill, and everybody runs behind it. */
export const runawayPumpkin: Plot = {
  themes: ['adventure', 'family'],
  cover: 'garden',
  about: 'market vegetable pumpkin run chase race car wheel fast bazaar bazar sabzi kaddu daud gaadi बाज़ार सब्ज़ी कद्दू दौड़ गाड़ी',
  told: {
    en: {
      titles: ['Stop That Pumpkin!', 'The Pumpkin Who Went Shopping'],
      details: [
        { town: 'Almora', sweet: 'halwa' },
        { town: 'Mussoorie', sweet: 'kheer' },
      ],
      start: [
        [
          'Market day! Up the hill went {all}. What did they buy? One fat, round pumpkin. {hero} put it down for one tiny moment. And off it rolled!',
          'In {town} the market stands on top of a hill, which is a fine place for everything except pumpkins. {all} had bought the fattest, roundest one of all. {hero} put it down, just to scratch one ear. The pumpkin looked left. It looked right. And off it rolled.',
          'For one second nobody moved. {hero} had time to think, quite clearly, ‘I should have scratched the other ear.’',
        ],
        [
          'Roll, roll, roll! What was that, coming down the hill? It was a pumpkin! And who ran behind it? {all}!',
          'If you had been in {town} last Sunday, you would have seen a pumpkin come down the hill, very fast, all alone. And behind it, with an empty bag, you would have seen {all}. It had all been going so well until {hero} said, ‘This one will not run away.’',
          'Pumpkins do not understand much. But they do know a dare when they hear one.',
        ],
      ],
      refrain: 'Who can stop a pumpkin? Nobody can!',
      tries: {
        any: [
          [
            '‘Catch it!’ said {who} to a dog. The dog ran. Woof! It ran past the pumpkin. It thought this was a race!',
            '‘Fetch!’ called {who} to the tailor’s dog. The dog looked at the pumpkin, and its eyes began to shine. But it had misunderstood. It did not catch the pumpkin. It overtook it, and waited at the corner with its tongue out, to see who came second.',
            'The pumpkin came second.',
          ],
          [
            '‘Stop!’ shouted {who}. The bus stopped. The goat stopped. The pumpkin? Roll, roll, roll!',
            '‘STOP!’ shouted {who}. A rickshaw stopped. Two goats stopped. A policeman stopped, with one foot in the air. The pumpkin did not.',
            '‘Not you,’ panted {who}, and the policeman put his foot down.',
          ],
          [
            '{who} held out a basket. Plop! But that was not a pumpkin. That was a hen!',
            '{who} snatched up a basket and held it in the way. The pumpkin hopped right over it, like a frog. But a very surprised hen jumped in.',
            '‘Is this yours?’ {who} asked the egg seller, running. ‘Keep it till Tuesday!’ shouted the egg seller. Nobody ever found out why.',
          ],
          [
            '{who} ran fast. The pumpkin rolled faster. Bump, bump, bump, down the steps!',
            '{who} ran so fast that one slipper stayed behind. The pumpkin went through the cloth shop, in at the front and out at the back. Now it wore a red scarf.',
            '‘It suits it,’ said the cloth seller, and wrote down: one scarf, to be paid by a pumpkin.',
          ],
        ],
        grown: [
          [
            '‘A sweet for whoever stops it!’ called {who}. Now the whole market ran behind the pumpkin.',
            '‘Ten rupees for whoever stops it!’ called {who}. That was clever, and it was not. Now the tailor ran, and the barber, and a man with soap on one cheek. But they all ran behind.',
          ],
        ],
      },
      worse: [
        'And what stood at the bottom of the hill? A shop full of glass bangles! Oh no, oh no!',
        'Then {hero} saw what stood at the bottom of the hill. It was the shop of Bangle Bhai, with nine thousand glass bangles, and every one of them was shining in the sun.',
        'Bangle Bhai saw the pumpkin, too, and put out both arms, as if you could hug nine thousand bangles at once. The pumpkin seemed to like the colours.',
      ],
      idea: {
        old: [
          [
            '‘Do not run behind,’ said {who}. ‘I know a short way!’',
            '{who} had stopped running some time ago. ‘In my time it was a coconut,’ said {who}. ‘It also went to the bottom. They all do. Why run behind it, when you can be there first? Take the milkman’s steps!’',
          ],
        ],
        young: [
          [
            '{who} saw a tiny lane between two walls. ‘This way! It is quicker!’',
            '{who} was just the right height to see it: a gap between two houses, with a cat coming out. ‘If the cat is never late,’ said {who}, ‘then that must be the quick way down!’',
          ],
        ],
        any: [
          [
            '{who} stopped. ‘Why run behind it? Let it come!’',
            '{who} had to stop for breath, and that was lucky, because nobody can think while running. ‘We know where it is going,’ said {who}. ‘Down! So somebody only has to be down there first.’',
          ],
        ],
      },
      together: 'Down the steps they all went!',
      help: [
        ['{who} slid down on the empty bag. Wheee!', '{who} slid down on the empty shopping bag, and it was quicker than anybody had thought.'],
        ['‘Make way!’ called {who}. ‘Beep, beep!’', '{who} was the horn. ‘Beep, beep! Make way!’'],
        ['{who} jumped over a sleepy dog.', '{who} jumped over a sleeping dog, and came back to say sorry to it.'],
      ],
      works: [
        'At the bottom sat the quilt man, with a hill of soft cotton. {hero} pushed the cotton into the road. Here came the pumpkin … FLOOMP!',
        'At the bottom of the hill sat the quilt maker, beside a heap of cotton as high as a door. ‘May I?’ asked {hero}, and pushed the whole heap into the road. Round the corner came the pumpkin. FLOOMP! Then it was very quiet, and it snowed a little.',
        'Out of the cotton looked a round orange face with a long white beard. It did not seem sorry at all.',
      ],
      later: [
        'Who will carry it home, up, up, up the hill? {hero} tied the pumpkin into a scarf. Heave! Ho! Heave! Ho!',
        'Now it only had to go up again. Going up, a pumpkin does not roll at all. So they tied it into a bed sheet, and the tailor took one corner, and the barber took one, and at every turn somebody said, ‘Do not put it down!’',
        '{hero} walked behind the whole time, with both hands out. Trust is a fine thing, but not on a hill.',
      ],
      end: [
        [
          'That night there was pumpkin {sweet}. A bowl for the tailor. A bowl for the quilt man. And a bowl for {hero}, who held it very, very tight.',
          'That evening there was pumpkin {sweet}, and everybody who had run got a bowl. That was forty-one bowls, and a saucer for a goat. When it was all gone, {hero} found a single seed, and planted it. Behind a wall. A high one.',
        ],
        [
          'Cook, cook, cook! Eat, eat, eat! Yum! And the next day, what did {hero} buy? A long, thin cucumber. It did not roll at all.',
          'The {sweet} was so good that the whole market came to taste it, and the quilt maker came twice. Next Sunday {hero} went up the hill again and thought for a long time. Then {hero} bought a pumpkin, and a piece of string.',
        ],
      ],
    },
    hi: {
      titles: ['पकड़ो, कद्दू भागा!', 'कद्दू चला बाज़ार'],
      details: [
        { town: 'अल्मोड़ा', sweet: 'हलवा' },
        { town: 'मसूरी', sweet: 'रायता' },
      ],
      start: [
        [
          'आज बाज़ार का दिन! {all} ने क्या खरीदा? एक मोटा, गोल-मटोल कद्दू। {hero} ने उसे बस एक पल के लिए नीचे रखा। और कद्दू चल दिया। गोल-गोल, गोल-गोल!',
          '{town} का बाज़ार पहाड़ी के ऊपर लगता है। वहाँ सब कुछ अच्छा है, बस कद्दू नीचे नहीं रखना चाहिए। {all} ने सबसे मोटा, सबसे गोल कद्दू चुना था। {hero} ने कान खुजाने के लिए उसे ज़रा-सा नीचे रखा। कद्दू ने इधर देखा, उधर देखा, और लुढ़क पड़ा।',
          'एक पल तक कोई नहीं हिला। {hero} के मन में बस एक ही बात आई, ‘कान बाद में भी खुजा सकते थे।’',
        ],
        [
          'गोल-गोल, गोल-गोल! पहाड़ी से कौन आया? कद्दू! और ‘रुको, रुको!’ किसने कहा? {all} ने!',
          'पिछले इतवार {town} में लोगों ने एक अजीब बात देखी। एक कद्दू पहाड़ी से अकेला उतर रहा था, और बहुत जल्दी में था। पीछे से {all} की आवाज़ आ रही थी, ‘रुको!’ सब कुछ ठीक चल रहा था। बस {hero} के मुँह से निकल गया था, ‘यह कहाँ भागेगा!’',
          'कद्दू ज़्यादा बातें नहीं समझते। पर यह वाली समझ जाते हैं।',
        ],
      ],
      refrain: 'कद्दू को कौन रोके? कोई नहीं!',
      tries: {
        any: [
          [
            '‘पकड़ो!’ {who} ने कुत्ते से कहा। कुत्ता भागा। भौं! वह कद्दू से आगे निकल गया। उसे लगा, दौड़ हो रही है!',
            '‘पकड़ो!’ {who} ने दर्ज़ी के कुत्ते से कहा। कुत्ते ने कद्दू को देखा, और उसकी आँखें चमक उठीं। पर वह बात गलत समझा। उसने कद्दू को पकड़ा नहीं। वह उससे आगे निकल गया, और मोड़ पर जीभ निकालकर बैठ गया, यह देखने को कि दूसरा नंबर किसका है।',
            'दूसरा नंबर कद्दू का था।',
          ],
          [
            '‘रुको!’ {who} ने कहा। बस रुकी। बकरी रुकी। और कद्दू? गोल-गोल, गोल-गोल!',
            '‘रुको!’ {who} ने ज़ोर से कहा। रिक्शा रुक गया। दो बकरियाँ रुक गईं। एक सिपाही जी एक पैर हवा में उठाकर रुक गए। कद्दू नहीं रुका।',
            '‘आप नहीं!’ {who} ने हाँफते हुए कहा, और सिपाही जी ने पैर नीचे रखा।',
          ],
          [
            '{who} ने टोकरी आगे की। धप! पर यह कद्दू नहीं था। यह तो मुर्गी थी!',
            '{who} ने झट से एक टोकरी रास्ते में अड़ा दी। कद्दू मेंढक की तरह उछला और ऊपर से निकल गया। हाँ, एक मुर्गी घबराकर टोकरी में आ बैठी।',
            '‘यह आपकी है?’ {who} ने अंडे वाले से पूछा। ‘मंगल तक रख लो!’ अंडे वाले ने चिल्लाकर कहा। क्यों, यह आज तक कोई नहीं जानता।',
          ],
          [
            '{who} ने तेज़ दौड़ लगाई। कद्दू और तेज़! धम-धम-धम, सीढ़ियों से नीचे!',
            '{who} ने ऐसी दौड़ लगाई कि एक चप्पल पीछे रह गई। कद्दू कपड़े की दुकान में आगे से घुसा और पीछे से निकला। अब उसके गले में लाल दुपट्टा था।',
            '‘जँच रहा है!’ दुकानदार ने कहा और बही में लिखा: एक दुपट्टा, उधार, कद्दू के नाम।',
          ],
        ],
        grown: [
          [
            '‘जो पकड़ेगा, उसे लड्डू!’ {who} ने कहा। अब पूरा बाज़ार कद्दू के पीछे!',
            '‘जो इसे पकड़ेगा, उसे दस रुपये!’ {who} ने आवाज़ लगाई। अब दर्ज़ी भागा, नाई भागा, और एक अंकल भागे जिनके आधे गाल पर साबुन था। पर सब के सब पीछे ही भागे।',
          ],
        ],
      },
      worse: [
        'और नीचे क्या था? काँच की चूड़ियों की दुकान! अरे बाप रे!',
        'तभी {hero} की नज़र पहाड़ी के नीचे गई। वहाँ चूड़ी वाले चाचा की दुकान थी। नौ हज़ार काँच की चूड़ियाँ, और हर एक धूप में चमचम।',
        'चूड़ी वाले चाचा ने भी कद्दू को देख लिया। उन्होंने दोनों बाँहें फैला दीं, जैसे नौ हज़ार चूड़ियों को एक साथ गले लगा लेंगे। कद्दू को शायद रंग पसंद आ गए थे।',
      ],
      idea: {
        old: [
          [
            '‘पीछे क्यों भागना?’ {who} ने कहा। ‘मुझे छोटा रास्ता पता है!’',
            '{who} ने दौड़ना कब का छोड़ दिया था। ‘हमारे ज़माने में नारियल भागा था,’ {who} ने बताया। ‘वह भी नीचे ही गया। सब नीचे ही जाते हैं। तो पीछे क्यों भागना? दूध वाली सीढ़ियों से चलो, पहले पहुँचेंगे!’',
          ],
        ],
        young: [
          [
            '{who} ने दो दीवारों के बीच एक पतली गली देखी। ‘इधर से! इधर से जल्दी!’',
            'दो घरों के बीच एक पतली-सी गली थी। बड़ों को वह दिखती ही नहीं। {who} ने उसमें से एक बिल्ली को निकलते देखा। ‘बिल्ली कभी देर से नहीं पहुँचती,’ {who} ने कहा। ‘यही छोटा रास्ता है!’',
          ],
        ],
        any: [
          [
            '{who} ने रुककर सोचा। ‘पीछे क्यों भागना? उसे ही आने दो!’',
            '{who} की साँस फूल गई और पैर रुक गए। अच्छा ही हुआ, क्योंकि दौड़ते हुए कोई सोच नहीं सकता। ‘हमें पता तो है कि वह कहाँ जा रहा है,’ {who} ने कहा। ‘नीचे! बस, किसी को उससे पहले पहुँचना है।’',
          ],
        ],
      },
      together: 'सीढ़ियों पर धम-धम-धम! पूरी टोली चल पड़ी।',
      help: [
        ['{who} ने थैले पर बैठकर फिसलपट्टी बनाई। सर्र!', '{who} ने खाली थैले को फिसलपट्टी बनाया, और वह सोच से भी तेज़ निकली।'],
        ['{who} ने हॉर्न बजाया। ‘पों-पों! हटो!’', 'हॉर्न का काम {who} ने सँभाला। ‘पों-पों! रास्ता दो!’'],
        ['{who} ने सोते कुत्ते के ऊपर से छलाँग लगाई।', '{who} ने एक सोते हुए कुत्ते के ऊपर से छलाँग लगाई, और फिर लौटकर उससे माफ़ी माँगी।'],
      ],
      works: [
        'नीचे रज़ाई वाले भैया थे, और रुई का पहाड़! {hero} ने रुई रास्ते में फैला दी। कद्दू आया… और फुस्स! रुई में गायब!',
        'पहाड़ी के नीचे रज़ाई वाले भैया बैठे थे, और पास में दरवाज़े जितना ऊँचा रुई का ढेर। ‘भैया, ज़रा-सी रुई!’ {hero} ने कहा और पूरा ढेर रास्ते में धकेल दिया। मोड़ से कद्दू आया। फुस्स! फिर सब चुप, और थोड़ी-सी बर्फ़ गिरी। रुई वाली।',
        'रुई में से एक गोल, नारंगी चेहरा झाँका, लंबी सफ़ेद दाढ़ी वाला। उसे ज़रा भी शर्म नहीं आ रही थी।',
      ],
      later: [
        'अब कद्दू को ऊपर कौन ले जाए? {hero} ने उसे चादर में बाँधा। हईशा! हईशा!',
        'अब उसे वापस ऊपर ले जाना था। ऊपर की तरफ कोई कद्दू नहीं लुढ़कता। इसलिए उसे चादर में बाँधा गया। एक कोना दर्ज़ी ने पकड़ा, एक नाई ने, और हर मोड़ पर कोई न कोई बोला, ‘नीचे मत रखना!’',
        '{hero} ने पूरे रास्ते दोनों हाथ चादर के नीचे रखे। भरोसा अच्छी चीज़ है, पर पहाड़ी पर नहीं।',
      ],
      end: [
        [
          'शाम को कद्दू का {sweet} बना। एक कटोरी दर्ज़ी की। एक कटोरी रज़ाई वाले भैया की। और एक {hero} की। {hero} ने उसे दोनों हाथों से पकड़ा, कसकर!',
          'शाम को कद्दू का {sweet} बना, और जो-जो भागा था, उसे एक कटोरी मिली। इकतालीस कटोरियाँ, और एक तश्तरी बकरी की। जब सब खत्म हो गया, तो {hero} को एक बीज मिला। {hero} ने उसे बो दिया। दीवार के पीछे। ऊँची वाली दीवार के।',
        ],
        [
          'कद्दू पका, सबने खाया। वाह! और अगले दिन {hero} ने क्या खरीदा? एक लंबी, पतली ककड़ी। वह बिलकुल नहीं लुढ़की!',
          'कद्दू का {sweet} इतना अच्छा बना कि पूरा बाज़ार चखने आया, और रज़ाई वाले भैया तो दो बार आए। अगले इतवार {hero} ने पहाड़ी पर बहुत देर तक सोचा। फिर एक कद्दू खरीदा। और एक रस्सी।',
        ],
      ],
    },
  },
};
