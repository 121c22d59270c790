/** What the things of the pictures are called in Hindi. */
export const HINDI_OBJECT_NAMES: ReadonlyMap<string, string> = new Map(
  Object.entries({
    rabbit: 'खरगोश', apple: 'सेब', block: 'गुटका', basket: 'टोकरी', berry: 'स्ट्रॉबेरी', bird: 'चिड़िया', tree: 'पेड़', seed: 'बीज',
    soil: 'मिट्टी', shell: 'सीप', 'shell-bundle': 'दस सीपों का समूह', water: 'पानी', crayon: 'रंगीन मोम की पेंसिल', stone: 'पत्थर',
    egg: 'अंडा', shoe: 'जूता', nest: 'घोंसला', paint: 'रंग', sleep: 'आराम', ball: 'गेंद', book: 'किताब', 'book-single': 'किताब',
    cat: 'बिल्ली', dog: 'कुत्ता', fish: 'मछली', sun: 'सूरज', flower: 'फूल', lotus: 'कमल', mango: 'आम', chair: 'कुर्सी', cloth: 'कपड़ा',
    spoon: 'चम्मच', sponge: 'स्पंज', hands: 'हाथ', tap: 'उँगली से थपथपाना', clap: 'ताली', mouth: 'मुँह', ear: 'कान', hat: 'टोपी',
    map: 'नक्शा', pen: 'कलम', garland: 'माला', mat: 'चटाई', boat: 'नाव', house: 'घर', paper: 'कागज़', 'paper-towel': 'सोखने वाला कागज़',
    plastic: 'प्लास्टिक', bench: 'बेंच', grass: 'घास', 'wet-grass': 'गीली घास', puddle: 'पानी का गड्ढा', rain: 'बारिश', wind: 'हवा',
    umbrella: 'छाता', grape: 'अंगूर', banana: 'केला', cup: 'कप', leaf: 'पत्ता',
  }),
);

/** The spoken name of a thing; one without a Hindi name keeps its own word. */
export const objectName = (object: string, language: string | undefined) => (language === 'hi' && HINDI_OBJECT_NAMES.get(object)) || object;

/** Numbers, and the letters and signs that are read one by one, stand on tiles in place of a picture. */
export const isWritten = (kind: string) => /^(?:[0-9]|क|ा|ि|द|न|म|ल)+$|^[mat]$/u.test(kind);
