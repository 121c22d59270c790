/** Hindi that was typed in Latin letters, written in its own: the speech program would read it as English. */
import * as foundation from '../../src/content/foundation/hindi';
import * as journey from '../../src/content/journey/hindi';
import { nurseryTwins } from '../../src/content/nursery/spoken/twins';
import { STORY_RECORDS } from '../../src/content/stories/storyRecords';
import { weeklyManifest } from '../../src/content/weekly/lookups';

const vowels: Readonly<Record<string, string>> = { 'ा': 'aa', 'ि': 'i', 'ी': 'ee', 'ु': 'u', 'ू': 'oo', 'ृ': 'ri', 'े': 'e', 'ै': 'ai', 'ो': 'o', 'ौ': 'au', 'ॉ': 'o', 'ॅ': 'e' };
const ownVowels: Readonly<Record<string, string>> = { अ: 'a', आ: 'aa', इ: 'i', ई: 'ee', उ: 'u', ऊ: 'oo', ऋ: 'ri', ए: 'e', ऐ: 'ai', ओ: 'o', औ: 'au', ऑ: 'o' };
const consonants: Readonly<Record<string, string>> = {
  क: 'k', ख: 'kh', ग: 'g', घ: 'gh', च: 'ch', छ: 'chh', ज: 'j', झ: 'jh', ट: 't', ठ: 'th', ड: 'd', ढ: 'dh', ण: 'n',
  त: 't', थ: 'th', द: 'd', ध: 'dh', न: 'n', प: 'p', फ: 'ph', ब: 'b', भ: 'bh', म: 'm', य: 'y', र: 'r', ल: 'l', व: 'v',
  श: 'sh', ष: 'sh', स: 's', ह: 'h',
};
const isNasal = (sign: string) => sign === 'ं' || sign === 'ँ';

interface Syllable {
  consonant: string;
  vowel: string;
  /** An a that no sign shows, and that is often left unsaid. */
  unwritten?: boolean;
}

/** As families type a word: लड़का is "ladkaa". */
function typed(word: string) {
  const syllables: Syllable[] = [];
  for (const sign of word.normalize('NFD').replace(/\u093c/g, '')) {
    const last = syllables.at(-1);
    if (sign in consonants) syllables.push({ consonant: consonants[sign]!, vowel: 'a', unwritten: true });
    else if (sign in ownVowels) syllables.push({ consonant: '', vowel: ownVowels[sign]! });
    else if (last && sign in vowels) Object.assign(last, { vowel: vowels[sign], unwritten: false });
    else if (last && sign === '्') Object.assign(last, { vowel: '', unwritten: false });
    else if (last && isNasal(sign)) Object.assign(last, { vowel: `${last.vowel}n`, unwritten: false });
  }
  // "Ladkaa", not "ladakaa": an unwritten a goes at the end, and between two syllables that are heard.
  for (let place = syllables.length - 1; place > 0; place -= 1) {
    const next = syllables[place + 1];
    if (syllables[place]!.unwritten && syllables[place - 1]!.vowel && (!next || (next.consonant && next.vowel))) syllables[place]!.vowel = '';
  }
  return syllables.map(({ consonant, vowel }) => consonant + vowel).join('');
}

/** What people spell in different ways, spelled in one. */
const folds: readonly (readonly [RegExp, string])[] = [
  [/ee+|ii+/g, 'i'], [/oo+|uu+/g, 'u'], [/ei/g, 'e'], [/ou/g, 'au'], [/([ai])e/g, '$1ye'], [/e(?=h)/g, 'a'],
  [/w/g, 'v'], [/z/g, 'j'], [/ph/g, 'f'], [/q/g, 'k'], [/ck/g, 'k'], [/c[ch]*h/g, 'ch'], [/m(?=[pb])/g, 'n'], [/([b-z])\1+/g, '$1'],
];
/** The word as it was typed, then ever more like all others. */
function typings(word: string) {
  const folded = folds.reduce((text, [from, to]) => text.replace(from, to), word);
  return [word, folded, folded.replace(/aa+/g, 'a')];
}

/** Short words whose letters don't tell them, and English ones of every home. */
const further: Readonly<Record<string, string>> = {
  maa: 'माँ', ma: 'माँ', gaon: 'गाँव', kauwa: 'कौआ', daal: 'दाल', baal: 'बाल',
  main: 'मैं', mai: 'मैं', mein: 'में', me: 'में', hun: 'हूँ', hu: 'हूँ', nahi: 'नहीं', nhi: 'नहीं', kyu: 'क्यों', kyunki: 'क्योंकि', kyun: 'क्यों', kyon: 'क्यों',
  toh: 'तो', yeh: 'यह', ye: 'ये', woh: 'वह', vo: 'वो', wo: 'वो', aur: 'और', or: 'और', na: 'ना', par: 'पर', the: 'थे', is: 'इस', us: 'उस', to: 'तो',
  jungle: 'जंगल', ribbon: 'रिबन', mushroom: 'मशरूम', school: 'स्कूल', pencil: 'पेंसिल', biscuit: 'बिस्कुट', toffee: 'टॉफ़ी',
  bus: 'बस', car: 'कार', train: 'ट्रेन', phone: 'फ़ोन', cake: 'केक', birthday: 'बर्थडे', party: 'पार्टी', uncle: 'अंकल', aunty: 'आंटी',
  mummy: 'मम्मी', papa: 'पापा', teacher: 'टीचर', doctor: 'डॉक्टर', table: 'टेबल', cycle: 'साइकिल', park: 'पार्क', chocolate: 'चॉकलेट', ice: 'आइस',
  cream: 'क्रीम', football: 'फ़ुटबॉल', cricket: 'क्रिकेट', light: 'लाइट', bag: 'बैग', good: 'गुड', night: 'नाइट', morning: 'मॉर्निंग', happy: 'हैप्पी',
  toilet: 'टॉयलेट', potty: 'पॉटी', bathroom: 'बाथरूम', washroom: 'वॉशरूम', sussu: 'सुसु', bhook: 'भूख', bhuk: 'भूख', touch: 'टच', current: 'करंट',
  mumma: 'मम्मा', mammi: 'मम्मी', chahie: 'चाहिए', chaiye: 'चाहिए', rha: 'रहा', rhi: 'रही', rhe: 'रहे', he: 'है', samaj: 'समझ',
  sorry: 'सॉरी', thank: 'थैंक', you: 'यू', please: 'प्लीज़', hello: 'हेलो', hi: 'हाय', bye: 'बाय', ok: 'ओके', okay: 'ओके', very: 'वेरी', mmm: 'म्म्म',
};

/** What families tell of, and the lessons don't. */
const ofStories =
  'लड़का लड़की लड़के राजा रानी राजकुमारी राजकुमार मामा नाना चाचा बहन परी जादूगर राक्षस भूत अंगूर घोड़ा घोड़े बकरी कुत्ता कुत्ते भालू लोमड़ी ऊँट उल्लू तोता मक्खी ' +
  'समुंदर रास्ता सड़क शहर दरवाज़ा कमरा कमरे कंबल मिठाई जलेबी कागज़ खिलौना गेंद आँख आँखें आँखों सिर उदास गुस्सा डर डरा डरी डरो रोया रोई हँसी भागा दौड़ा दौड़ी दौड़े ' +
  'उड़ा उड़ी उड़े उछली जुड़ते गुर्राकर कटोरियाँ गिरी सोचा सोची सुना सुनी सुनाई सुनाया बताया खोया ढूँढा पीटा छोड़ा छोड़ी टूटा टूटी जोड़ा रखा रखी अच्छा अच्छी अच्छे बुरा बुरी थोड़ी थोड़े कब पाँच दस क्योंकि लेकिन ' +
  'मगर अगर वरना शायद सच बेटी दोस्ती मदद प्यार धन्यवाद हाँ हमारा हमारी उनका इनको उनको तुझे आपका आपकी पैसा पैसे चाँदी मोती हीरा तारा तारे मोटा मोटी पतला अटक अटका ' +
  'फँसा बाँट बाँटा लड़ाई दहाड़ा चीखा चिल्लाया चिल्लाई चुपचाप अंत कहा कहो कही गया नया लगा चला बना पता मज़ा जगा पिया पी सात जादू खिलौने खिड़कियाँ चिड़ियाँ नानाजी दादीजी काली काला ' +
  'बुखार बीमार खाँसी साँस खून सुसु थक थका थकी काट काटा कटा फँस निगल डाँट डाँटा परेशान पीना खराब घुटना घुटने मारता मारती मारते छिल चिढ़ा सूख थप्पड़ पीट थकान घबराहट टट्टी गाली दवाई दवा मत बताना खा';

const devanagari = /[\u0900-\u0963\u0970-\u097f]+/g;
const latin = /[a-z]+/gi;

/** Every word that the app has in Devanagari, by the ways of typing it. Where two are typed alike, the commoner one counts. */
function readVocabulary() {
  const words = new Map(Object.entries(further));
  const add = (typing: string, word: string) => {
    for (const key of typings(typing)) if (!words.has(key)) words.set(key, word);
  };
  const addWritten = (word: string) => {
    add(typed(word), word);
    // "Larka" is as common as "ladka".
    add(typed(word.normalize('NFD').replace(/[डढ]\u093c/g, 'र')), word);
  };
  for (const [line, twin] of Object.entries(nurseryTwins)) {
    const latinWords = line.toLowerCase().match(latin) ?? [];
    const own = twin.match(devanagari) ?? [];
    if (latinWords.length === own.length) latinWords.forEach((typing, place) => add(typing, own[place]!));
  }
  for (const word of ofStories.split(' ')) addWritten(word);
  const counts = new Map<string, number>();
  const weekly = weeklyManifest.weeks.flatMap(({ classes }) => Object.values(classes).flat()).map(({ title, teaching, away, questions }) => [title, teaching, away, questions.map(({ prompt, scene, choices, hint }) => [prompt, scene, choices, hint])]);
  for (const word of JSON.stringify([STORY_RECORDS, journey, foundation, weekly]).match(devanagari) ?? []) {
    counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  for (const [word] of [...counts].sort(([, one], [, other]) => other - one)) addWritten(word);
  return words;
}
let vocabulary: ReadonlyMap<string, string> | undefined;

const first = (table: Readonly<Record<string, string>>) => Object.fromEntries(Object.entries(table).reverse().map(([sign, typing]) => [typing, sign]));
const signs: Readonly<Record<string, string>> = { ...first(vowels), i: 'ि', u: 'ु', ii: 'ी', uu: 'ू', a: '' };
const letters: Readonly<Record<string, string>> = { ...first(ownVowels), ii: 'ई', uu: 'ऊ' };
const sounds: Readonly<Record<string, string>> = { ...first(consonants), t: 'त', th: 'थ', d: 'द', dh: 'ध', n: 'न', sh: 'श', c: 'क', f: 'फ़', q: 'क़', w: 'व', x: 'क्स', z: 'ज़' };
const piece = /chh|[kgcjtdpbs]h|aa|ai|au|ee|ii|oo|uu|[a-z]/g;

/** "Raja", "khao" and "sunaya" are typed with one a and said with two; "Pinky" ends like "dadi". */
const saidLonger: readonly (readonly [RegExp, string])[] = [
  [/cch/g, 'chch'], [/ck/g, 'k'], [/ei/g, 'e'], [/(?<=[^aeiou])y$/, 'i'],
  [/^([^aeiou]+)a(?=[^aeiouy]h?[aiu]$)/, '$1aa'], [/(?<!a)a(?=y?[aeio]$)/, 'aa'],
];
/** "Bachchon", "karoon", "kaaten", "chidiyan": the n at their end is heard in the nose alone. */
const endsInNose = /(?:[^aeiou](?:oo?|e)|iyaa?)n$/;

/** Letter by letter, as the word sounds. */
function spelled(word: string) {
  const sound = saidLonger.reduce((text, [from, to]) => text.replace(from, to), word);
  const pieces = sound.match(piece) ?? [];
  const isVowel = (typing: string | undefined) => typing !== undefined && typing in signs;
  return pieces
    .map((typing, place) => {
      const [before, after] = [pieces[place - 1], pieces[place + 1]];
      const ends = after === undefined;
      if (isVowel(typing)) {
        const long = ends && place > 0 ? ({ a: 'aa', i: 'ee', u: 'oo' }[typing] ?? typing) : typing;
        return before === undefined || isVowel(before) ? letters[long] : signs[long];
      }
      const inNose = typing === 'n' && isVowel(before) && (ends ? place > 2 && endsInNose.test(sound) : /^(?:[kgcjtd]h?|chh)$/.test(after));
      if (inNose) return 'ं';
      return sounds[typing] + (ends || isVowel(after) ? '' : '्');
    })
    .join('');
}

const hindiWords = /\b(?:hai|rah[aei]|mujhe|mer[ai]|hain|tha|thi|ka|ki|ke|ko|ne|se|mein|aur|ek|kya|bhi|nahin?|apn[aie]|bol[aie]|gay[aie]|woh?|yeh?)\b/gi;
const englishWords = /\b(?:t?he(?= \w)|an?|and|is|was|are|were|of|in|it|you|she|they|his|her|said|with|for)\b/gi;

/** What a text is written in, whatever its letters; undefined where nothing tells. */
export function tongueOfText(text: string) {
  if (text.search(devanagari) >= 0) return 'hi';
  const lead = (text.match(hindiWords)?.length ?? 0) - (text.match(englishWords)?.length ?? 0);
  return lead > 0 ? 'hi' : lead < 0 ? 'en' : undefined;
}

/** Has as many words as before. Latin words among others in Devanagari are meant to be English, and so are single letters and "TV". */
export function inHindiLetters(line: string) {
  if (line.search(devanagari) >= 0 || tongueOfText(line) === 'en') return line;
  const known = (vocabulary ??= readVocabulary());
  return line.replace(latin, (written) => {
    if (written.length < 4 && written === written.toUpperCase()) return written;
    const word = written.toLowerCase();
    return typings(word).map((typing) => known.get(typing)).find(Boolean) ?? spelled(word);
  });
}
