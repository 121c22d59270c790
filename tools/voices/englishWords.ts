/** What the rules of English would spoil: names, Indian words, lone sounds, and words that are written alike. */

/** In the sound letters of the speech program; 1 marks the vowel that is stressed. */
const sounds: Readonly<Record<string, string>> = {
  // Companions and places
  tembari: 't eh m b aa1 r iy',
  dadova: 'd aa1 d ow v ax',
  ravidivi: 'r ah v ih d iy1 v iy',
  varumi: 'v ax r uw1 m iy',
  tavro: 't aa1 v r ow',
  rupo: 'r uw1 p ow',
  uvi: 'uw1 v iy',
  zirav: 'z iy1 r ah v',
  azu: 'aa1 z uw',
  // Families
  aarav: 'aa1 r ah v',
  asha: 'aa1 sh aa',
  kabir: 'k ax b iy1 r',
  meher: 'm eh1 hh er',
  mira: 'm iy1 r aa',
  nila: 'n iy1 l aa',
  ravi: 'r ah1 v iy',
  tara: 't aa1 r aa',
  harpal: 'hh ah r p aa1 l',
  harpreet: 'hh ah r p r iy1 t',
  lakshmi: 'l ah1 k sh m iy',
  lata: 'l ah t aa1',
  tashi: 't aa1 sh iy',
  amma: 'ah1 m aa',
  aunty: 'aa1 n t iy',
  nana: 'n aa1 n aa',
  nani: 'n aa1 n iy',
  papa: 'p aa1 p aa',
  bhaiya: 'b ay1 y aa',
  chacha: 'ch aa1 ch aa',
  das: 'd aa1 s',
  gudiya: 'g uh1 d ih y aa',
  raja: 'r aa1 jh aa',
  sita: 's iy1 t aa',
  devi: 'd ey1 v iy',
  jahan: 'jh ax hh aa1 n',
  mumtaz: 'm uh1 m t aa z',
  // Kitchen, garden and home
  achaar: 'ax ch aa1 r',
  bajra: 'b aa1 jh r aa',
  barfi: 'b ah1 r f iy',
  chapati: 'ch ax p aa1 t iy',
  chapatis: 'ch ax p aa1 t iy z',
  dabba: 'd ah1 b aa',
  dal: 'd aa1 l',
  chai: 'ch ay1',
  dosa: 'd ow1 s aa',
  dosas: 'd ow1 s aa z',
  halwa: 'hh ah1 l w aa',
  haldi: 'hh ah1 l d iy',
  idli: 'ih1 d l iy',
  idlis: 'ih1 d l iy z',
  jalebi: 'jh ax l ey1 b iy',
  jalebis: 'jh ax l ey1 b iy z',
  jowar: 'jh ow aa1 r',
  kheer: 'k iy1 r',
  khichdi: 'k ih1 ch r iy',
  kulfi: 'k uh1 l f iy',
  laddu: 'l ah1 d uw',
  laddus: 'l ah1 d uw z',
  lassi: 'l ah1 s iy',
  pakora: 'p ax k ow1 r aa',
  paratha: 'p ax r aa1 t aa',
  parathas: 'p ax r aa1 t aa z',
  palak: 'p aa1 l ax k',
  pista: 'p ih1 s t aa',
  paneer: 'p ax n iy1 r',
  pulao: 'p uh l aa1 w',
  puri: 'p uh1 r iy',
  puris: 'p uh1 r iy z',
  ragi: 'r aa1 g iy',
  roti: 'r ow1 t iy',
  rotis: 'r ow1 t iy z',
  sabzi: 's ah1 b z iy',
  sambar: 's aa1 m b er',
  samosa: 's ax m ow1 s aa',
  samosas: 's ax m ow1 s aa z',
  peepal: 'p iy1 p ax l',
  mahua: 'm ax hh uw1 aa',
  tulsi: 't uh1 l s iy',
  bindi: 'b ih1 n d iy',
  diya: 'd ih1 y aa',
  diyas: 'd ih1 y aa z',
  dupatta: 'd uh p ah1 t aa',
  kurta: 'k uh1 r t aa',
  mela: 'm ey1 l aa',
  rangoli: 'r ah ng g ow1 l iy',
  tabla: 't ah1 b l aa',
  diwali: 'd ih v aa1 l iy',
  eid: 'iy1 d',
  holi: 'hh ow1 l iy',
  namaste: 'n ah m ah s t ey1',
  // Rivers, places and who lives there
  ganga: 'g ah1 ng g aa',
  gangotri: 'g ah ng g ow1 t r iy',
  haridwar: 'hh ah r ih d v aa1 r',
  himalaya: 'hh ih m aa1 l ax y ax',
  rampur: 'r aa1 m p uh r',
  rampurs: 'r aa1 m p uh r z',
  taj: 't aa1 jh',
  prayagraj: 'p r ax y aa1 g r aa1 jh',
  sundarbans: 's uh1 n d ax r b ah n z',
  yamuna: 'y ah1 m uh n aa',
  langur: 'l ah ng g uw1 r',
  langurs: 'l ah ng g uw1 r z',
  // School
  cuboid: 'k y uw1 b oy d',
  // A machine's helper
  ai: 'ey1 ay1',
  // Calls and noises
  baa: 'b aa1',
  boing: 'b oy1 ng',
  buh: 'b ah1',
  chuh: 'ch ah1',
  cuh: 'k ah1',
  duh: 'd ah1',
  guh: 'g ah1',
  haa: 'hh aa1',
  hurray: 'hh uh r ey1',
  kuh: 'k ah1',
  og: 'ao1 g',
  peekaboo: 'p iy1 k ax b uw1',
  puh: 'p ah1',
  tuh: 't ah1',
  // Common words that the program slurs
  basket: 'b ae1 s k hh ih t',
  count: 'k hh aw1 n t',
  four: 'f ow1 r',
  rabbit: 'r r ae1 b ih t',
  tomato: 't ax m aa1 t ow',
  tomatoes: 't ax m aa1 t ow z',
  who: 'hh uw1 w',
  // Written alike: the way that children hear more often
  bow: 'b ow1',
  close: 'k l ow1 z',
  live: 'l ih1 v',
  lives: 'l ih1 v z',
  sews: 's ow1 z',
  sow: 's ow1',
  stripy: 's t r ay1 p iy',
  wind: 'w ih1 n d',
  // What `respelled` makes of the others
  lettera: 'ey1',
  letterb: 'b b iy1 y',
  lettere: 'iy1 iy0',
  lettero: 'ow1 uw0',
  letterv: 'v v iy1',
  letterz: 'z eh1 d',
  shorta: 'ae1',
  shorte: 'eh1',
  shorti: 'ih1',
  shorto: 'aa1',
  shortu: 'ah1',
  nearclose: 'k l ow1 s',
  wound: 'w ay1 n d',
  husho: 'sh sh sh',
  humm: 'm m m',
  humhum: 'hh m m m',
  hisspo: 'p s s t',
  chillo: 'b r r r',
};

/** Held sounds, as in "Sss says the snake": the program would read out their letters. */
const held = ['f', 'l', 'n', 'r', 's', 'v', 'z'];
const heldWord = (letter: string) => `hold${letter}o`;

const taught: Readonly<Record<string, string>> = {
  ...sounds,
  ...Object.fromEntries(held.map((letter) => [heldWord(letter), `${letter} ${letter} ${letter}`])),
};

/** The file of pronunciations that the speech program reads. */
export const pronunciations = Object.entries(taught)
  .map(([word, spoken]) => `${word} : ${spoken.replace(/\b[aeiou][a-z](?= |$)/g, '$&0')}\n`)
  .join('');

const respellings: readonly (readonly [written: RegExp, spoken: string])[] = [
  // What is left of "🍎 🍎 + 🍎".
  [/^\+(?= )/, '--'],
  [/−/g, 'minus'],
  [/→/g, 'then'],
  // A short rest between the numbers of a row.
  [/·/g, '--'],
  // The sound /k/ and not the letter's name.
  [/\/([bcdghjkptwy])\//g, '$1uh'],
  [/\/([aeiou])\//g, 'short$1'],
  [/\/([flmnrsvz])\//g, '$1$1'],
  // "A is for apple", not "a bird".
  [/\ba(?= (?:and|comes|for|has|is|looks|makes|or|says|stands|starts)\b)|(?<=\bletter )a\b/gi, 'lettera'],
  // So is a capital in the middle of a sentence: “Bar A is longer.”
  [/(?<=[a-z],? )A\b/g, 'lettera'],
  // India's children learn “zed”; of the others little is heard when they stand alone.
  [/\b[beovz]\b(?!['’])/gi, 'letter$&'],
  [/\bclose(?= (?:by|enough|to|together)\b)|(?<=\b(?:so|too|very) )close\b/gi, 'nearclose'],
  [/(?<=\b(?:has|have|had|he|she|was|’ve) )read\b/gi, 'red'],
  [/\bread\b/gi, 'reed'],
  [/\blead\b/gi, 'leed'],
  [/\bwind(?= (?:it|the|up)\b)/gi, 'wound'],
  [/\bshh*\b/gi, 'husho'],
  // Two letters that make one sound.
  [/\bch\b/gi, 'chuh'],
  [/\bck\b/gi, 'kuh'],
  [/\bmm+\b/gi, 'humm'],
  [/\bhm+\b/gi, 'humhum'],
  [/\bpsst\b/gi, 'hisspo'],
  [/\baww+\b/gi, 'awe'],
  [/\bbrr+\b/gi, 'chillo'],
];

const small = 'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(' ');
const tens = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');
const numberWord = (number: number) => small[number] ?? tens[Math.floor(number / 10) - 2]! + (number % 10 ? `-${small[number % 10]}` : '');

/** The line as the speech program must read it to say it right. Spaces stay where they are. */
export const respelled = (line: string) =>
  respellings
    .reduce((text, [written, spoken]) => text.replace(written, spoken), line)
    // In a list, "14, 15" would be "one four, fifteen".
    .replace(/\b[1-9]\d(?=, \d)/g, (digits) => numberWord(Number(digits)))
    .replace(/\b([a-z])\1+\b/gi, (letters, letter: string) => (held.includes(letter.toLowerCase()) ? heldWord(letter.toLowerCase()) : letters))
    .replaceAll('’', "'")
    .replace(/[“”"()]/g, '');

/** Tells apart lines that would be said differently. */
export const reading = (line: string) => respelled(line).replace(/[a-z]+/gi, (word) => taught[word.toLowerCase()] ?? word);
