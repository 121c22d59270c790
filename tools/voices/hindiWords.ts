/** What the speech program would read letter by letter, though nobody says it like that. */

const letter = '[क-ह]़?';
const sign = '[ा-ौ्ृं]';
const respellings: readonly (readonly [written: RegExp, spoken: string])[] = [
  [/ाएँ/g, 'ाएं'],
  [/(?<=\S)ईं/g, 'यीं'],
  [/(?<!\S)यह(?!\p{L}|\p{M})/gu, 'ये'],
  [/(?<!\S)वह(?!\p{L}|\p{M})/gu, 'वो'],
  [/(?<![\p{L}\p{M}\p{N}])(?:छह|६)(?!\p{L}|\p{M}|\p{N})/gu, 'छे'],
  // The program rests before a "but", and takes each "on" for one. A "but" has its comma.
  [/(?<!\S)पर(?!\p{L}|\p{M})/gu, 'पर्'],
  // It also rests before each "what".
  [/(?<=[\p{L}\p{M}] )क्या(?!\p{L}|\p{M})/gu, 'क्य\u093cा'],
  // An a before h sounds like the e in "pehle", "kehte" and "behen".
  [new RegExp(`(${letter})ह(?=${letter}${sign})`, 'g'), '$1ैह्'],
  [new RegExp(`(${letter})ह(?=${letter})`, 'g'), '$1ैह'],
  [new RegExp(`([ाेो]ह)(?=${letter}${sign})`, 'g'), '$1्'],
  // "Ungli" and "matlab", not "ungali" and "matalab".
  [new RegExp(`(ँ${letter})(?=${letter}[ा-ौ])`, 'g'), '$1्'],
  [new RegExp(`(?<![\\p{L}\\p{M}])([अ-ह]़?[ा-ौ]?${letter})(?=[क-स]़?${letter}(?![\\p{L}\\p{M}]))`, 'gu'), '$1्'],
  [new RegExp(`(?<=ँ)(${letter})(?=-)`, 'g'), '$1्'],
  // "Dekhkar", not "dekhakar".
  [new RegExp(`(?<=\\S)(${letter})कर(?!\\p{L}|\\p{M})`, 'gu'), '$1्कर'],
  // "Padhna", not "padhana".
  [/ढ़(?=[कनत]\p{M})/gu, 'ढ़्'],
  // It loses the nose of "bhujaon".
  [/ाओं/g, 'ायों'],
  // The f of "saaf", "sirf", "safed" and "phone" is often written as the ph of "phool".
  [/(?<=सा|सिर्|तर|का|मा|बर्|ह)फ(?!\u093c)|(?<=स)फ(?=[राे])|(?<!\S)फ(?=ोन|ोटो|िल्म|ुटबॉल|र्श|र्क|ायद)/g, 'फ\u093c'],
  [/दस-दस/g, 'दस्-दस'],
  [/खत्म(?!\p{L}|\p{M})/gu, 'खतम'],
  [/जानवर/g, 'जान्वर'],
  [/(?<=मो)म(?=बत्ती)/g, 'म्'],
  [/(?<=फिस)ल(?=पट्टी)/g, 'ल्'],
  [/(?<=सॉफ़)्ट(?=वे)/g, '्ट्'],
  [/सेवई/g, 'सेवाई'],
  [/थपथप/g, 'थप्थप'],
  [/(?<!\S)श्+श(?!\p{L}|\p{M})/gu, 'श्श्'],
  [/(?<!\S)(?:म्)+म(?!\p{L}|\p{M})/gu, 'म्म्म्'],
];

/** The line as the speech program must read it to say it right. Spaces stay where they are. */
export const respelledHindi = (line: string) => respellings.reduce((text, [written, spoken]) => text.replace(written, spoken), line);
