/** Signs, fractions and measures that the speech programs leave out or misread, each as one word of the line. */
import type { SpokenLanguage } from './voices';

type Reading = readonly [written: RegExp, spoken: string];

const end = '(?![\\p{L}\\p{M}\\p{N}])';
/** A measure stands after its number, close by or behind a space. */
const measure = (written: string, spoken: string): Reading => [new RegExp(`(?<=\\d ?)${written}${end}`, 'gu'), spoken];

const parts = { 2: 'half', 3: 'third', 4: 'quarter', 5: 'fifth', 6: 'sixth', 7: 'seventh', 8: 'eighth', 9: 'ninth', 10: 'tenth', 12: 'twelfth', 20: 'twentieth', 100: 'hundredth' } as const;
const englishPart = (count: number, part: keyof typeof parts) => {
  const name = parts[part];
  if (count === 1) return `one-${name}`;
  return `${count}-${part === 2 ? 'halves' : `${name}s`}`;
};
const fractionSigns = { '½': [1, 2], '⅓': [1, 3], '⅔': [2, 3], '¼': [1, 4], '¾': [3, 4], '⅕': [1, 5], '⅙': [1, 6], '⅛': [1, 8] } as const;

/** A gap in a sentence, as it is read out in class. One in a row of pictures has no letter before it. */
const gap = /(?<=\p{L}.*)__+/gu;

const readings: Readonly<Record<SpokenLanguage, readonly Reading[]>> = {
  en: [
    [gap, 'dash'],
    [/__+/g, '--'],
    [/(?<=\d)½/g, '-and-a-half'],
    [/(?<=\d)¼/g, '-and-a-quarter'],
    [/(?<=\d)¾/g, '-and-three-quarters'],
    [/½/g, 'half'],
    ...Object.entries(fractionSigns).map(([sign, [count, part]]): Reading => [new RegExp(sign, 'g'), englishPart(count, part)]),
    ...Object.keys(parts).map((part): Reading => [new RegExp(`\\b1/${part}\\b`, 'g'), englishPart(1, Number(part) as 2)]),
    ...Object.keys(parts).map((part): Reading => [new RegExp(`\\b(\\d+)/${part}\\b`, 'g'), englishPart(2, Number(part) as 2).replace('2', '$1')]),
    // One that stands first is what is left of a row of pictures.
    [/(?<=\S ?)\+/g, 'plus'],
    [/×/g, 'times'],
    [/÷/g, 'divided-by'],
    [/₹1(?![\d,.])/g, 'one-rupee'],
    [/₹(\d[\d,.]*\d|\d)/g, '$1-rupees'],
    measure('cm²', 'square-centimetres'),
    measure('m²', 'square-metres'),
    [/²/g, '-squared'],
    measure('mm', 'millimetres'),
    measure('cm', 'centimetres'),
    measure('km', 'kilometres'),
    measure('m', 'metres'),
    measure('ml', 'millilitres'),
    measure('l', 'litres'),
    measure('kg', 'kilos'),
    measure('g', 'grams'),
  ],
  hi: [
    [gap, 'डैश'],
    [/(?<!\d)1½/g, 'डेढ़'],
    [/(?<!\d)2½/g, 'ढाई'],
    [/(\d+)½/g, 'साढ़े-$1'],
    [/(?<=\d)¼/g, '-सही-एक-बटा-चार'],
    [/(?<=\d)¾/g, '-सही-तीन-बटा-चार'],
    [/½/g, 'आधा'],
    [/¼/g, 'एक-चौथाई'],
    [/¾/g, 'तीन-चौथाई'],
    [/⅓/g, 'एक-तिहाई'],
    [/⅔/g, 'दो-तिहाई'],
    ...Object.entries(fractionSigns).map(([sign, [count, part]]): Reading => [new RegExp(sign, 'g'), `${count}-बटा-${part}`]),
    [/(\d+)\/(\d+)/g, '$1-बटा-$2'],
    [/−/g, 'माइनस'],
    [/×/g, 'गुणा'],
    [/÷/g, 'भागा'],
    [/→/g, 'फिर'],
    [/₹1(?![\d,.])/g, 'एक-रुपया'],
    [/₹(\d[\d,.]*\d|\d)/g, '$1-रुपये'],
    measure('cm²', 'वर्ग-सेंटीमीटर'),
    measure('m²', 'वर्ग-मीटर'),
    [/²/g, '-का-वर्ग'],
    measure('mm', 'मिलीमीटर'),
    measure('cm', 'सेंटीमीटर'),
    measure('km', 'किलोमीटर'),
    measure('m', 'मीटर'),
    measure('ml', 'मिलीलीटर'),
    measure('l', 'लीटर'),
    measure('kg', 'किलो'),
    measure('g', 'ग्राम'),
  ],
};

export const withSpokenSigns = (line: string, language: SpokenLanguage) =>
  readings[language].reduce((text, [written, spoken]) => text.replace(written, spoken), line);
