/**
 * Hears when a child needs a grown-up more than help with its step. The hungry and the hurt are often somebody in the step
 * (“Why is the plant thirsty?”), so it matters of whom a sentence speaks.
 */
import { inHindiLetters } from '../../tools/voices/latinHindi';

/** Somebody who protects it, who comes to it, or who looks after it. */
export type Need = 'safety' | 'company' | 'care';
type Signs = Readonly<Record<Need, readonly string[]>>;

/** Leaves out the signs that a recogniser sets now and then: “मां” is “माँ”, and “I’m” is “im”. */
const plain = (text: string) => text.toLowerCase().normalize('NFD').replace(/['’]ll\b/g, ' will').replace(/[\u093c'’]/g, '').replace(/ँ/g, 'ं');
const heard = (text: string) => ` ${(plain(text).match(/[\p{L}\p{M}]+/gu) ?? []).join(' ')} `;

/** Any of these words; `_` joins two of them, and `…` is any ending. */
const oneOf = (words: string) => `(?:${plain(words).trim().split(/\s+/).join('|').replaceAll('_', ' ').replaceAll('…', '\\S*')})`;

function english(): Signs {
  const grownUp = oneOf('mummy mommy mumma mamma mama mom mum amma ammi mother papa daddy dad father abbu baba nani nana dadi dada grandma grandpa');
  const body = oneOf('tummy stomach belly head ears? eyes? nose tooth teeth throat neck back hands? arms? elbow fingers? thumb legs? knees? foot feet toes? mouth tongue chest');
  const small = `(?:${oneOf(`am was is are has be been have had having did got get getting feel feel_like felt feeling want need think keep do going gonna wanna go to my the a an
    some something little bit so very really too still just all also now quite again badly please and`)} )*`;
  // In English, whoever it is stands before it. A child alone may leave itself out: “Very hungry!”
  const i = `(?:i|im|ive|we|me|my) ${small}`;
  const am = (words: string) => `${i}${words}|(?<=^ )${small}(?:${words} ${small})+$`;
  return {
    safety: [`${oneOf('hit hits hitting beat beats beating push… kick… pinch… slap… hurting touch… teas… bully… pull… scolding calling laugh…_at shouting_at yelling_at troubling')} (?:me|my)`],
    company: [
      `(?:want|need|miss|missing|call|find|get|see|where is|where are|wheres) (?:to go to |my )*${grownUp}`,
      `${grownUp} ${oneOf('is_not_here is_gone left went where_are_you')}`,
      `when (?:will )?(?:my )?${grownUp} (?:will )?come|where did (?:my )?${grownUp} go|(?<=^ )${grownUp} come`,
      `(?<=^ )(?:${grownUp} )+$`,
      `${i}${oneOf('alone locked go_home')}`,
      '(?:i am|im|i got) lost|(?:nobody|no one) (?:is )?(?:at )?(?:here|home)|know where i am',
    ],
    care: [
      am(oneOf('hungry hungary thirsty starving sad lonely crying scared afraid frightened sick ill unwell dizzy hurt hurting bleeding burnt burned tired sleepy cold fever cough… headache ache pain')),
      am(oneOf('toilet washroom bathroom loo potty susu pee poop?')),
      am(`${body} ${small}${oneOf('hurts? hurting pains? paining aches? aching bleeding burning burnt stuck')}`),
      `(?:${i}|(?<=^ ))${oneOf('fell slipped vomit… puk… throw_up threw_up throwing_up not_well not_feeling… dont_feel cant_breathe swallowed')}`,
      `${i}${oneOf('cut burnt burned hit bumped banged broke twisted')} ${small}${body}`,
      `${i}${oneOf('want need eat drink')} ${small}${oneOf('eat drink food water milk')}|give me ${small}${oneOf('food water milk')}`,
      `${oneOf('potty susu pee poop?')} (?:is )?(?:coming|came)|pants? ${small}wet`,
      `(?:bit|bited|stung|scratched) me|it ${small}(?:hurts|hurting|pains|paining)|in my ${body}|there is ${small}(?:blood|fire|smoke)|(?<=^ )(?:ouch|ow|fire|blood)`,
    ],
  };
}

function hindi(): Signs {
  const grownUp = oneOf('मम्मी मम्मा माँ अम्मा अम्मी पापा डैडी अब्बू बाबा नानी नाना दादी दादा दादू');
  const body = oneOf('पेट सिर सर कान आँख नाक दाँत गला गले हाथ उँगली पैर पाँव घुटना घुटने मुँह पीठ');
  const self = oneOf('मुझे मुझको मेरा मेरी मेरे मैं मैंने हमें हूँ');
  // Somebody else has a “को” or a “के”. The child itself is often not named at all: “भूख लगी है”.
  const other = `(?:(?!${body}|${self}|जोर|तेज)\\S+ (?:को|के|की|का)|${oneOf('किस… उस… उन… इस… कौन…')}) `;
  const others = `(?:(?!${other})\\S+ )*`;
  const me = (words: string) => `(?:(?<=^ )|${self} )${others}${words}`;
  // What one does or is needs a name, or a verb that tells: “रो रही हूँ”.
  const i = (words: string) => `(?:(?<=^ )में|${self}) ${others}${words}|${words} (?:\\S+ )*(?:मैं|हूं)`;
  return {
    safety: [me(oneOf('मार_रह… मारत… मारा तंग_कर… परेशान_कर… धक्का छू_रह… टच_करत… डाँट… दाँत_रह… चिढ़ा…')), 'ने मुझे (?:\\S+ ){0,3}टच'],
    company: [
      `${grownUp} ${oneOf('चाहिए कहाँ_ह… कहाँ_ग… कहा_ह… कब_आ… किधर नहीं… चली_ग… चले_ग… को_बुला… की_याद के_पास_जा… पास_जाना आ_जा… गोद…')}`,
      `(?<=^ )(?:${grownUp} )+$`,
      i(oneOf('अकेल… खो_ग… गुम_हो')),
      oneOf('घर_जाना घर_नहीं_मिल… मैं_कहाँ_हूँ यहाँ_कोई_नहीं में_कोई_नहीं पर_कोई_नहीं पे_कोई_नहीं'),
    ],
    care: [
      me(oneOf(`भूख प्यास(?!_से) डर_ल… दर्द चोट खून दुख_रह… दुखत… उल्?टी_आ… उल्?टी_हो… उल्?टी_कर… बुखार चक्कर_आ… ठंड_लग… नींद_आ… रोना_आ… खाँसी साँस_नहीं
        तबी?ि?यत अच्छा_नहीं_लग…`)),
      me(oneOf('सुसु सुसू सूसू सू_सू पॉटी पोटी')),
      me(`${oneOf('पी टॉयलेट बाथरूम वॉशरूम पेशाब')} ${oneOf('आ_रह… आई… आयी… जाना करना कर्ना लगी निकल… हो_ग… $')}`),
      me(`${body} (?:\\S+ )?(?:में |पे |पर )?${oneOf('जल_ग… का?ट_ग… दब_ग… फं?स_ग… छिल_ग… लग_ग… टकरा_ग… सूख…')}`),
      me(`${oneOf('पानी खाना दूध')} ${oneOf('चाहिए दो पीना पिला… खाना')}`),
      i(oneOf('गिर_ग… गिर_पड़… फिसल… रो_रह… डर_ग… थक_ग… बीमार भूखा भूखी प्यासा प्यासी उदास दुखी')),
      oneOf('बचाओ ने_काट… निगल_लि… आग_लग_ग… आँख_में_कुछ'),
    ],
  };
}

const needs = ['safety', 'company', 'care'] as const;
const signs = [english(), hindi()].flatMap((rows) => needs.flatMap((need) => rows[need].map((row) => [need, new RegExp(` (?:${row})(?= |$)`)] as const)));
const ofItself = / (?:i|im|my|मुझे|मैं|मेरा|मेरी|मेरे) /;

/** The step is all that the child can read or hear there. */
export function troubleIn(question: string, step: readonly string[]): Need | undefined {
  const said = [heard(question), heard(inHindiLetters(question))];
  // Who reads a sentence of the step aloud, or names an answer, speaks of somebody there.
  const readsAloud = step.some((text) => text.split(/[.!?।“”]/).some((sentence) => said.includes(heard(sentence))));
  if (readsAloud && !said.some((one) => ofItself.test(one))) return undefined;
  return signs.find(([, sign]) => said.some((one) => sign.test(one)))?.[0];
}
