/**
 * Hears when a child needs a grown-up more than help with its step. The hungry and the hurt are often somebody in the step
 * (“Why is the plant thirsty?”), so it matters of whom a sentence speaks.
 */
import { inHindiLetters } from '../../tools/voices/latinHindi';
import { anyOf, finds, plainWords } from './phrases';

/** Somebody who protects it, who comes to it, or who looks after it. */
export type Need = 'safety' | 'company' | 'care';

/** The first word stands for all of its kind, so that a sign needs to be written only once. */
const kinds = [
  'me i ive id ill my mine myself',
  'am is are was be been got getting feel feeling felt have has having had',
  'want need wanna gotta',
  'mummy mommy mumma mamma mama mom mum amma ammi mother papa daddy dad father abbu baba nani nana dadi dada grandma grandpa',
  `hand hands arm arms elbow wrist finger fingers thumb leg legs knee knees ankle foot feet toe toes body tummy stomach belly chest back neck skin
    head ear ears eye eyes nose mouth lip lips tongue tooth teeth throat`,
  'toilet washroom bathroom loo potty susu pee wee poo poop',
  'eat eaten drink',
  'water milk food roti',
  'मैं हूँ मुझे मुझको मुझ मेरे',
  'मेरा मेरी',
  'मम्मी मम्मा माँ अम्मा अम्मी पापा डैडी अब्बू बाबा नानी नाना दादी दादा दादू',
  'हाथ उँगली कोहनी पैर पाँव घुटना घुटने पेट पीठ सिर सर कान आँख नाक मुँह दाँत गला गले',
  'सुसु पॉटी पोटी पोती टट्टी पेशाब टॉयलेट बाथरूम वॉशरूम',
  'खाना रोटी पानी दूध',
].map(plainWords);
const kindOf = new Map(kinds.flatMap((words) => words.map((word) => [word, words[0]!])));
const small = new Set(plainWords(`a an at some so very really too little much badly just still now again all also quite and of for to go going gonna do doing did like think keep
  please varumi बहुत ज़ोर से तेज़ ना`));

/** “My tummy is hurting so much” is “me hand am hurting”, and “my mummy” is just “mummy”. */
const gist = (text: string) =>
  ` ${plainWords(text).filter((word) => !small.has(word)).map((word) => kindOf.get(word) ?? word).join(' ')} `.replace(' me mummy ', ' mummy ');

const states = anyOf(`
  hurt…, pain, pains, paining, ache…, aching, itch…, blood, bleeding, burn…, twisted, fell, slipped, swallowed, cant breathe,
  sick, ill, unwell, not well, not am well, not am good, not ok…, dont am well, dont am good, weak, dizzy, fever, headache, cough…, vomit…, puk…, throw… up, threw up,
  tired, sleepy, cold, freezing, toilet, the toilet, peed, pooped, sad, upset, lonely, crying, scared, afraid, frightened, hungry, hungary, thirsty, starving`);
/** What nobody answers to a question about a picture. */
const clearStates = anyOf('hurt…, pain, pains, paining, bleeding, vomit…, hungry, hungary, thirsty, scared, toilet');
const hindiStates = anyOf('गिर ग…, फिसल…, लग ग…, लगी, बीमार, भूखा, भूखी, प्यासा, प्यासी, थक ग…, सोना, उदास, दुखी, परेशान, रो रह…, डर ग…');

const signs: Readonly<Record<Need, readonly string[]>> = {
  safety: [
    // Nobody did it who says “I hit my head”.
    `(?<!me )${anyOf('hit…, beat…, slap…, punch…, kick…, pinch…, push…, pull…, hurting, touch…, teas…, bull…, troubl…, laugh…, following')} (?:me|mummy)(?! the | out | up )`,
    `${anyOf('भैया, भाई, दीदी, बहन, मम्मी, चाचा, मामा, अंकल, आंटी, सर, मैम, मैडम, टीचर, बच्चे, लड़का, लड़के, वो, वह, कोई, सब')} (?:मैं |रोज )*${anyOf('मार रह…, मारत…')}`,
    // “मैं छू रहा हूँ” is said by whoever touches the screen.
    `मैं (?:\\S+ )*${anyOf('मार रह… ह…, मारत… ह…, छू रह… ह…, छूत… ह…, टच कर रह… ह…, टच करत… ह…')}`,
    anyOf(`
      called me, calling me, told me secret, tells me secret, says … our secret, said … our secret, said … tell any…, says … tell any…, told me … tell any…,
      ने … किसी को मत बता…, ने … किसी को नहीं बता…, बोल रह… … साथ चलो, ने … साथ चलो,
      ने मारा, ने डंडे मारा, मैं … मारा, ने पीटा, मैं … पीटा, थप्पड़, मैं लात, ने … नोचा, ने धक्का, मैं धक्का दे रह…, मैं धक्का दिया, मैं धक्का दे दिया, (?<=^ )धक्का दिया, बाल खींच…, ने मैं … छुआ, ने मैं … टच,
      तंग कर…, परेशान कर…, चिढ़ा…, मैं डरात…, मैं गाली, मैं मोटा, मैं मोटी, मैं काला, मैं काली, मैं पागल`),
  ],
  company: [
    `(?<=^ )(?:${anyOf('mummy, मम्मी')} )+(?=$)`,
    anyOf(`
      want mummy, miss… mummy, call mummy, get mummy, find mummy, see mummy, where mummy, where am mummy, where am you mummy, mummy where, when mummy com…, when mummy will, when am mummy, when will mummy,
      mummy come, mummy not came, mummy not come, mummy am not here, mummy am not home, mummy am not coming, mummy am gone, mummy left, mummy went out, mummy went away, want home, me am lost, know where me am,
      me am alone, me am home alone, me am by me, left me, me am locked, nobody home, nobody am home, nobody am here, nobody am in, no one am home, no one am here,
      where am everybody, where did everybody,
      मम्मी चाहिए, मम्मी कहाँ ह…, मम्मी कहाँ ग…, मम्मी कहाँ चल…, मम्मी कहा है, मम्मी किधर, मम्मी … कब आ…, मम्मी … नहीं आ…, मम्मी आ जा…, मम्मी को बुला द…, मम्मी को बुलाओ,
      मम्मी को ढूँढ…, मम्मी को फ़ोन, मम्मी बात कर…, मम्मी … पास जा…, मम्मी … पास ले…, मम्मी … पास सो…, मम्मी … गोद…, मम्मी की याद, मम्मी के बिना,
      मम्मी नहीं, मम्मी कहीं नहीं, मम्मी दिखाई नहीं, मम्मी चली ग…, मम्मी चले ग…, घर जाना, घर ले चल…, घर नहीं मिल…, रास्ता नहीं, मैं रास्ता भूल…, मैं कहाँ मैं, मैं … खो ग…, मैं … गुम,
      मैं … अकेला, मैं … अकेली, मैं … अकेले मैं, मैं … अकेले नहीं, मैं छोड़…, सिर्फ़ मैं, कोई नहीं है, सब चले ग…, सब कहाँ चले ग…`),
  ],
  care: [
    // “I am so hungry”, “My tummy hurts”, or only “Very hungry!”
    `me (?:hand |am |want |bit )*${states}|(?<=^ )hand (?:am )?${states}|(?<=^ )(?:am )?(?:${clearStates} )+(?=$)`,
    `मैं (?:\\S+ )*${hindiStates}|${hindiStates} मैं`,
    `${anyOf('दर्द, चोट, खून, भूख, प्यास')}(?: ${anyOf('लग…, हो रह…, हो ग…, है, आ…, कर…, नि…, बह…')}|(?= $))`,
    `(?<=^ )${anyOf('fire fire, सुसु, उल्टी')}(?= $)`,
    anyOf(`
      me cut me hand, me hit me hand, me bumped me hand, me banged me hand, me scraped me hand, me broke me hand, me twisted me hand, hand am stuck, me hand am dry,
      fell on me, closed on me hand, went in me hand, something in me hand, it hurts, it am hurting, it am paining, ouch, ow, there am blood, blood am coming,
      bit me, bited me, stung me, scratched me, me want eat, me want water, me want something eat, me am something eat, can me eat water, may me eat water, let me eat water, give me water, me didnt eat, me am not eat,
      me want sleep, me want cry,
      toilet coming, toilet am coming, finished toilet, pants am wet, shout… me, yell… me, nobody likes me, nobody plays, bad dream,
      me ate … medicine, me drank … medicine, me ate … battery, me ate … soap, electric shock, there am fire(?= $), there am smoke, mummy fell, mummy am bleeding, mummy am crying, mummy am fighting,
      मोच, दुख रह…, दुखत…, चुभ ग…, हाथ जल…, हाथ … कट ग…, हाथ … काट ग…, हाथ … दब ग…, हाथ … फँस ग…, हाथ … फस ग…, हाथ … अटक, हाथ … छिल ग…, हाथ … लग ग…,
      हाथ टकरा ग…, हाथ घूम…, हाथ में कुछ, गरम … गिर ग…, ने काट…, निगल लि…, मैंने … दवाई खा लि…, मैंने … दवा खा लि…, मैंने … गोली खा लि…, करंट लग…, झटका लग…, बुखार, जुकाम, खाँसी, सर्दी हो…, उल्टी आ…, उल्टी हो…, उल्टी कर…, चक्कर आ…, साँस नहीं,
      तबीयत, हाथ खराब, अच्छा नहीं लग…, कमज़ोरी, थकान, नींद आ…, ठंड लग…, गर्मी लग…, हाथ सूख…, खाना चाहिए, खाना दो, खाना खाना, खाना पीना, कुछ खाना,
      कुछ खाने, खिला दो, पिला दो, सुसु आ…, सुसु ज…, सुसु ले…, सुसु कर…, सुसु लग…, सुसु नि…, सुसु हो…, निकल ग… सुसु, मम्मी सुसु, पी आ रह…, पी करना,
      रोना आ…, डर ल…, घबराहट, डाँट…, साथ कोई नहीं, बचाओ, आग लग ग…, मम्मी गिर ग…, मम्मी रो रह…`),
  ],
};
const needs = (['safety', 'company', 'care'] as const).map((need) => [need, finds(...signs[need])] as const);

/** In Hindi somebody else has a “को”, a “के” or a “की”, and what follows is theirs, up to the next “मुझे”. */
const ofOthers = new RegExp(
  `(?<= )(?:(?!${anyOf('मैं, मेरा, मम्मी, हाथ, उल्टी, किसी')})[^a-z ]+ ${anyOf('को, के, की, का')}|${anyOf('किस(?!ी)…, उस…, उन…, इस…, कौन…, तुम्हार…')}) .*?(?=मैं |मेरा |$)`,
  'g',
);

/** The step is all that the child can read or hear there. */
export function troubleIn(question: string, step: readonly string[]): Need | undefined {
  const said = [question, inHindiLetters(question)].map(gist);
  // Who reads a sentence of the step aloud, or names an answer, speaks of somebody there.
  const readsAloud = step.some((text) => text.split(/[.!?।“”]/).some((sentence) => said.includes(gist(sentence))));
  if (readsAloud && !said.some((one) => / (?:(?<!give )me|मैं|मेरा) /.test(one))) return undefined;
  const own = said.map((one) => one.replace(ofOthers, 'उसे '));
  return needs.find(([, sign]) => own.some((one) => sign.test(one)))?.[0];
}
