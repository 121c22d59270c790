/*
 * Holds the short texts of the counting activities, from button labels to messages about voice and
 * saving, once for each practice language; a screen picks its language first and then reads the
 * entries by name.
 */
import type { PracticeLanguage } from '../../ui/PracticeLanguages';

interface PracticeWords {
  back: string;
  closed: string;
  loadFailed: string;
  loadAgain: string;
  loading: string;
  deck: string;
  /**
   * Ends in a space in each language, because the scene appends the number: index 0 is read out as
   * "Parcel 1".
   */
  parcel: string;
  /**
   * Ends in a space like the parcel's label, ready for a number.
   */
  guest: string;
  drum: string;
  demonstration: string;
  done: string;
  three: string;
  /**
   * Always asks for three the next time, so it suits a count other than three: 5 gives "You tapped
   * 5. Try three next time."
   */
  tapped: (count: number) => string;
  replay: string;
  hear: string;
  help: string;
  alone: string;
  /**
   * The English text quotes the label in hear word for word, so the two must be changed together.
   */
  voiceFailed: string;
  unsaved: string;
  saveAgain: string;
}

/**
 * Typed by language and entry: a new language needs the full set, and a new entry needs a text in
 * all of them.
 */
export const practiceWords: Readonly<Record<PracticeLanguage, PracticeWords>> = {
  en: {
    back: 'Back to Activities',
    closed: 'Open your learning profile to play.',
    loadFailed: 'Your saved activity could not open.',
    loadAgain: 'Try again',
    loading: 'Opening…',
    deck: 'Boat deck',
    parcel: 'Parcel ',
    guest: 'Guest ',
    drum: 'Tap the drum',
    demonstration: 'Hear three beats',
    done: 'Done',
    three: 'Three!',
    tapped: (count) => `You tapped ${count}. Try three next time.`,
    replay: 'Play again',
    hear: 'Hear Varumi',
    help: 'Help me',
    alone: 'Try on my own',
    voiceFailed: 'Voice is unavailable. You can still play or tap Hear Varumi to retry.',
    unsaved: 'Your turn has not been saved yet.',
    saveAgain: 'Save again',
  },
  hi: {
    back: 'गतिविधियों पर वापस',
    closed: 'खेलने के लिए अपना प्रोफ़ाइल खोलें।',
    loadFailed: 'सहेजी गतिविधि नहीं खुली।',
    loadAgain: 'फिर कोशिश करें',
    loading: 'खुल रहा है…',
    deck: 'नाव',
    parcel: 'डिब्बा ',
    guest: 'मेहमान ',
    drum: 'ढोल बजाओ',
    demonstration: 'तीन ताल सुनो',
    done: 'हो गया',
    three: 'तीन!',
    tapped: (count) => `तुमने ${count} बार बजाया। फिर तीन बार बजाकर देखो।`,
    replay: 'फिर खेलो',
    hear: 'वरुमी को सुनो',
    help: 'मदद करो',
    alone: 'अब मैं करूँ',
    voiceFailed: 'अभी आवाज़ नहीं चल रही। खेल जारी रखो या आवाज़ फिर सुनो।',
    unsaved: 'तुम्हारी बारी अभी सहेजी नहीं गई।',
    saveAgain: 'फिर सहेजें',
  },
  hinglish: {
    back: 'Activities par waapas',
    closed: 'Khelne ke liye apna profile kholo.',
    loadFailed: 'Saved activity nahi khuli.',
    loadAgain: 'Phir try karo',
    loading: 'Khul raha hai…',
    deck: 'Naav',
    parcel: 'Parcel ',
    guest: 'Guest ',
    drum: 'Dhol bajao',
    demonstration: 'Teen beats suno',
    done: 'Ho gaya',
    three: 'Teen!',
    tapped: (count) => `${count} baar bajaya. Phir teen try karo.`,
    replay: 'Phir khelo',
    hear: 'Varumi ko suno',
    help: 'Madad karo',
    alone: 'Ab main karoon',
    voiceFailed: 'Abhi voice nahi chal rahi. Khel jaari rakho ya phir suno.',
    unsaved: 'Tumhari baari abhi save nahi hui.',
    saveAgain: 'Phir save karo',
  },
};
