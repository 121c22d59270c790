/*
 * Holds the small deeds of the people who have no larger part, once for lively stories and once
 * for quiet ones. A deed is found by language, then by the kind of person, and is a pair: the line
 * for the little ones and the line for bigger children. `{who}` is the one slot used, and it
 * stands in both lines of each pair, so either line names the person. The languages are written
 * separately: the third loud deed for anybody crosses fingers in English and counts to a hundred
 * in Hindi, so a place in one list says nothing about the other.
 */
import type { StoryLanguage } from '../../src/stories/storyChoices';
import type { Kind, Moment } from './plot';

/**
 * Both languages and all four kinds are required, so a lookup needs no fallback for a missing
 * list, unlike the tries of a plot, where only `any` must be there. In Hindi a word such as ने,
 * को, की or के has to follow `{who}`: in ‘{who} ने ताल दी’ the verb goes with ताल, and nobody
 * learns whether this is a boy or a girl. Speech stands between ‘ and ’, which makeStory looks for
 * when it judges where pages turn. It takes a ’ before a letter, as in ‘everybody’s’, for an
 * apostrophe.
 */
type Deeds = Readonly<Record<StoryLanguage, Readonly<Record<Kind, readonly Moment[]>>>>;

/** What those do who have no larger part, wherever the story plays. */
export const loudDeeds: Deeds = {
  en: {
    old: [
      ['{who} clapped the time.', '{who} clapped the time, as at a wedding.'],
      ['{who} said, ‘Slowly, slowly!’', '{who} said, ‘Slowly, slowly,’ and was the quickest of all.'],
      ['{who} had a sweet for everybody.', '{who} found a peppermint for everybody, and they were only a little bit fluffy.'],
      ['{who} told how it was long ago.', '{who} said that all this had happened before, in the year of the very big mangoes.'],
    ],
    grown: [
      ['{who} counted everybody. All here!', '{who} counted everybody, and then once more, because somebody had moved.'],
      ['{who} said, ‘Careful!’ Seven times!', '{who} said ‘Careful!’ seven times, and then did the least careful thing of all.'],
      ['{who} rolled up both sleeves.', '{who} rolled up both sleeves, and then everybody knew that it was serious.'],
      ['{who} had a safety pin. Just in case!', '{who} had a safety pin, and today, for the first time, somebody needed it.'],
    ],
    young: [
      ['{who} jumped up and down to help.', '{who} helped by jumping up and down, which is more use than people think.'],
      ['‘Now? Now? Now?’ asked {who}.', '‘Now?’ asked {who}. ‘Now? And now?’'],
      ['{who} made all the noises.', '{who} made the noises. Somebody has to.'],
      ['{who} looked low down, and found a button.', '{who} looked low down, where nobody else looks, and found a button.'],
    ],
    any: [
      ['{who} sang the loudest.', '{who} sang the loudest, and it was nearly the right song.'],
      ['{who} shouted, ‘Hurray!’ Too early!', '{who} shouted ‘Hurray!’ a little too early.'],
      ['{who} crossed all ten fingers.', '{who} crossed all ten fingers, and then could not hold anything.'],
      ['‘I knew it!’ said {who}.', '‘I knew it all along,’ said {who}, and was nearly sure of it.'],
      ['{who} laughed so much, it gave everybody hiccups.', '{who} began to laugh, and that went round like a cold.'],
      ['{who} held the water bottle.', '{who} was in charge of the water bottle, and drank it.'],
      ['{who} gave good advice.', '{who} gave good advice to everybody, also to those who had not asked.'],
      ['{who} looked after the glasses.', '{who} looked after everybody’s glasses, and wore two pairs.'],
      ['{who} told everybody else about it.', '{who} told it all to the people who came by, with a few extra tigers.'],
      ['{who} said, ‘One, two, three!’', '{who} said, ‘One, two, three,’ and everybody began at two.'],
      ['{who} stood in the middle, right in the way.', '{who} stood right in the middle, where there was no room, and would not have missed it for anything.'],
    ],
  },
  hi: {
    old: [
      ['{who} ने ताल दी, धिन-धिन-धा!', '{who} ने ऐसे ताल दी, जैसे किसी की बारात हो।'],
      ['{who} ने कहा, ‘आराम से, आराम से!’', '{who} ने कहा, ‘आराम से, आराम से,’ और सबसे ज़्यादा फुर्ती खुद दिखाई।'],
      ['{who} की जेब से सबके लिए मिश्री निकली।', '{who} की जेब से सबके लिए मिश्री निकली, और उस पर बस थोड़ा-सा रूमाल चिपका था।'],
      ['{who} ने पुराने दिनों की बात सुनाई।', '{who} ने बताया कि ऐसा पहले भी हुआ था, जिस साल आम बहुत बड़े आए थे।'],
    ],
    grown: [
      ['{who} ने सबको गिना। सब हैं!', '{who} ने सबको गिना, और फिर दोबारा गिना, क्योंकि बीच में कोई हिल गया था।'],
      ['{who} ने सात बार कहा, ‘सँभलकर!’', '{who} ने सात बार ‘सँभलकर!’ कहा, और फिर सबसे बेफ़िक्र काम खुद किया।'],
      ['{who} ने आस्तीनें चढ़ाईं।', '{who} ने आस्तीनें चढ़ाईं, और सब समझ गए कि अब बात पक्की है।'],
      ['{who} के पास सेफ़्टी पिन थी। क्या पता!', '{who} के पास एक सेफ़्टी पिन थी, और आज पहली बार वह काम आई।'],
    ],
    young: [
      ['{who} ने उछल-उछलकर मदद की।', '{who} ने उछल-उछलकर मदद की। लोग समझते नहीं, पर इससे बहुत काम होता है।'],
      ['{who} ने पूछा, ‘अब? अब? अब?’', '{who} ने पूछा, ‘अब?’ फिर पूछा, ‘अब?’ और फिर, ‘अच्छा, अब?’'],
      ['{who} ने सारी आवाज़ें निकालीं।', 'सारी आवाज़ें {who} ने निकालीं। किसी को तो निकालनी थीं।'],
      ['{who} को नीचे एक बटन मिला।', '{who} ने नीचे-नीचे देखा, जहाँ कोई नहीं देखता, और एक बटन ढूँढ निकाला।'],
    ],
    any: [
      ['{who} ने सबसे ऊँचा गाना गाया।', '{who} ने सबसे ऊँची आवाज़ में गाना गाया, और गाना लगभग सही था।'],
      ['{who} ने कहा, ‘हुर्रे!’ अरे, अभी नहीं!', '{who} ने ‘हुर्रे!’ कहा, बस थोड़ा जल्दी कह दिया।'],
      ['{who} ने सौ तक गिना। बहुत तेज़!', '{who} ने मन ही मन सौ तक गिना, और बीच के कुछ नंबर छोड़ दिए।'],
      ['{who} की हँसी छूट गई। ही-ही-ही!', '{who} की हँसी छूट गई, और वह ज़ुकाम की तरह सबको लग गई।'],
      ['{who} के पास पानी की बोतल थी।', 'पानी की बोतल {who} के पास थी, और थोड़ी देर में खाली भी हो गई।'],
      ['{who} ने सबको सलाह दी।', '{who} ने सबको सलाह दी, उन्हें भी, जिन्होंने माँगी नहीं थी।'],
      ['{who} ने सबके चश्मे सँभाले।', '{who} ने सबके चश्मे सँभाले, और दो एक साथ पहन लिए।'],
      ['{who} ने सबको खबर दी।', '{who} ने आने-जाने वालों को पूरी बात बताई, और उसमें दो शेर अपनी तरफ से डाल दिए।'],
      ['{who} ने कहा, ‘एक, दो, तीन!’', '{who} ने कहा, ‘एक, दो, तीन!’ और सबने दो पर ही शुरू कर दिया।'],
      ['{who} ने सबकी चप्पलें सँभालीं।', '{who} ने सबकी चप्पलें सँभालीं, और बाद में किसी को अपनी वाली नहीं मिली।'],
      ['{who} को बीच वाली जगह मिली।', '{who} को ठीक बीच में जगह मिली, जहाँ जगह थी ही नहीं।'],
    ],
  },
};

/** The same for stories in which nobody should make a noise. */
export const softDeeds: Deeds = {
  en: {
    old: [
      ['{who} hummed an old song.', '{who} hummed half of an old song. The other half was forgotten, and nobody missed it.'],
      ['{who} shared a big, soft shawl.', '{who} had a shawl that was big enough for two, and then for three.'],
      ['{who} patted the nearest hand.', '{who} patted the nearest hand, slowly, as you pat a cow.'],
    ],
    grown: [
      ['{who} whispered, ‘Shoes off.’', '{who} took off both shoes, so that not even the floor could hear.'],
      ['{who} counted everybody, very softly.', '{who} counted everybody in a whisper, and everybody was there.'],
      ['{who} put one finger on one mouth.', '{who} put a finger to the lips, and even the tap stopped dripping.'],
    ],
    young: [
      ['{who} did not giggle. Only once!', '{who} did not giggle. Well, once. But into a sleeve.'],
      ['{who} was as quiet as a mouse in socks.', '{who} was as quiet as a mouse in socks, and told everybody so.'],
      ['{who} watched one small ant.', '{who} found an ant, and the two of them were quiet together.'],
    ],
    any: [
      ['{who} breathed in, and out.', '{who} breathed in, and out, and forgot to be in a hurry.'],
      ['{who} whispered, ‘Like this?’', '{who} whispered, ‘Like this?’ It was exactly like this.'],
      ['{who} nearly sneezed. But no!', '{who} nearly sneezed, and held it back with both hands.'],
      ['{who} made room for one more.', '{who} moved up a little, so that there was room for one more.'],
      ['{who} smiled, and said nothing.', '{who} had something to say, and kept it for tomorrow.'],
      ['{who} leaned on somebody’s shoulder.', '{who} leaned on the nearest shoulder, and it was a good one.'],
      ['{who} thought of mangoes. Mmm.', '{who} thought of mangoes. That always helps.'],
      ['{who} sat down on a slipper.', '{who} sat down on a slipper, and did not say ouch.'],
      ['{who} waved with one finger.', '{who} waved with only one finger, because a whole hand is loud.'],
      ['{who} stayed very, very still.', '{who} sat so still that a moth came to see if this was a lamp.'],
      ['{who} thought of something nice.', '{who} thought of something nice, and you could see it from outside.'],
    ],
  },
  hi: {
    old: [
      ['{who} ने एक पुराना गाना गुनगुनाया।', '{who} ने एक पुराना गाना गुनगुनाया। आधा ही याद था, पर आधा ही बहुत था।'],
      ['{who} ने अपना नरम शॉल फैलाया।', '{who} के शॉल में दो की जगह थी, फिर तीन की भी निकल आई।'],
      ['{who} ने हौले से हाथ थपथपाया।', '{who} ने पास वाला हाथ हौले-हौले थपथपाया, जैसे गाय को थपथपाते हैं।'],
    ],
    grown: [
      ['{who} ने चप्पलें उतार दीं।', '{who} ने चप्पलें उतार दीं, ताकि फ़र्श को भी पता न चले।'],
      ['{who} ने सबको धीरे से गिना।', '{who} ने सबको फुसफुसाकर गिना, और सब पूरे निकले।'],
      ['{who} ने होंठों पर उँगली रखी।', '{who} ने होंठों पर उँगली रखी, और नल ने भी टपकना छोड़ दिया।'],
    ],
    young: [
      ['{who} ने हँसी रोकी। बस एक बार निकली!', '{who} ने हँसी रोक ली। बस एक बार निकली, और वह भी आस्तीन में।'],
      ['{who} ने चूहे जैसे हौले-हौले कदम रखे।', '{who} के पैर ऐसे चुपचाप थे, जैसे चूहे ने मोज़े पहने हों।'],
      ['{who} को एक चींटी मिली।', '{who} को एक चींटी मिली, और दोनों की चुप्पी में दोस्ती हो गई।'],
    ],
    any: [
      ['{who} ने लंबी साँस ली।', '{who} ने एक लंबी साँस ली, और सारी जल्दी हवा में उड़ गई।'],
      ['{who} ने फुसफुसाकर पूछा, ‘ऐसे?’', '{who} ने फुसफुसाकर पूछा, ‘ऐसे?’ हाँ, बिलकुल ऐसे।'],
      ['{who} को छींक आई… नहीं आई!', '{who} को छींक आने वाली थी। दोनों हाथों से रोकनी पड़ी।'],
      ['{who} ने थोड़ी जगह बनाई।', '{who} ने ज़रा-सा खिसककर एक और की जगह बना दी।'],
      ['{who} ने कुछ नहीं कहा, बस मुस्कान दी।', '{who} के पास कहने को कुछ था, पर वह बात कल के लिए रख ली।'],
      ['{who} ने किसी के कंधे पर सिर रखा।', '{who} ने पास वाले कंधे पर सिर टिका दिया, और कंधा अच्छा निकला।'],
      ['{who} ने आम के बारे में सोचा। वाह।', '{who} ने आम के बारे में सोचा। उससे हमेशा अच्छा लगता है।'],
      ['{who} ने एक उँगली से टाटा किया।', '{who} ने बस एक उँगली हिलाई, क्योंकि पूरा हाथ बहुत शोर करता है।'],
      ['{who} ने पलक भी नहीं झपकाई।', '{who} ने इतना चुप बैठकर दिखाया कि एक पतंगा देखने आ गया, कहीं यह बत्ती तो नहीं।'],
      ['{who} ने एक मीठी बात सोची।', '{who} ने मन में एक मीठी बात सोची, और वह बाहर से भी दिख रही थी।'],
      ['{who} ने उबासी को अंदर ही रोक लिया।', '{who} ने एक उबासी अंदर ही रोक ली, और वह कान से निकल गई।'],
    ],
  },
};
