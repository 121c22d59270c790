/*
 * Holds a first Hindi lesson for nursery that teaches names of things through a dog called मोती.
 * The first step gives the dog its name, and the second step and the first two questions build on
 * it, so that step has to stay in front. The ball and the banana come back as answers, and the
 * last question asks for an animal by its sound alone.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, photo, points, taught } from '../writing';

/**
 * Text, goal and labels are in Hindi; only the joining-in lines have an English version, which
 * keeps "kela" as the word to say. Each cue word stands in its step's text in the same form, so a
 * change to the sentence may need a change to the cue. Two hints give the sound, भौं-भौं or
 * म्याऊँ, and leave the animal's name to the explanation.
 */
export const lesson: WrittenLesson = {
  id: 'nursery-hindi',
  title: 'मोती की गेंद',
  grade: 'nursery',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'नाम सुनकर चीज़ पहचानेंगे।',
  away: 'मम्मी या पापा के साथ एक खेल खेलो। वे किसी चीज़ का नाम बोलें, तुम उसे ढूँढकर लाओ!',
  teaching: [
    taught({
      title: 'यह मोती है',
      text: 'यह एक कुत्ता है। भौं-भौं! इसका नाम मोती है।',
      cues: [points('कुत्ता')],
      participation: { en: 'Bark hello to Moti!', hi: 'मोती को भौं-भौं करके नमस्ते बोलो!' },
      visual: [photo('/assets/lesson-options/scene-dog-v1.webp', 'मोती')],
    }),
    taught({
      title: 'मोती की गेंद',
      text: 'यह मोती की गेंद है। टप, टप! वह उछलती है।',
      cues: [points('गेंद')],
      participation: { en: 'Bounce along: tap, tap!', hi: 'गेंद के साथ उछलो: टप, टप!' },
      visual: [illustratedScene(['red-ball'], 'मोती की गेंद')],
    }),
    taught({
      title: 'मीठा केला',
      text: 'यह केला है। छीलो, और खाओ! कितना मीठा!',
      cues: [points('केला')],
      participation: { en: 'Say it aloud: kela!', hi: 'ज़ोर से बोलो: केला!' },
      visual: [illustratedScene(['banana'], 'एक केला')],
    }),
  ],
  questions: [
    asks({
      prompt: 'गेंद यहाँ पड़ी है। भौं-भौं! उसे लेने कौन आया?',
      choices: ['🐱', '🐄', '🐶'],
      right: '🐶',
      hint: 'तीनों की तरह बोलकर देखो। भौं-भौं कौन करता है?',
      explanation: 'भौं-भौं! कुत्ता आया। यह तो मोती है!',
      visual: [illustratedScene(['red-ball'], 'मोती की गेंद')],
    }),
    asks({
      prompt: 'मोती खेलना चाहता है। उसे गेंद दो!',
      scene: 'कुत्ता',
      choices: ['⚽', '📘', '🥄'],
      right: '⚽',
      hint: 'वह गोल है, और टप-टप उछलती है।',
      explanation: 'टप, टप! मोती गेंद के पीछे भागा।',
    }),
    asks({
      prompt: 'मुझे भूख लगी है। केला दोगे?',
      choices: ['🍎', '🍌', '🥕'],
      right: '🍌',
      hint: 'उसे छीलकर खाते हैं। हाथ से छीलकर देखो।',
      explanation: 'केला! छीला, और खा लिया।',
    }),
    asksElsewhere({
      prompt: 'दादी का थैला हिल रहा है! अंदर से आवाज़ आई: म्याऊँ! थैले में कौन है?',
      choices: ['🐟', '🐶', '🐄', '🐱'],
      right: '🐱',
      hint: 'तुम भी बोलो: म्याऊँ! ऐसे कौन बोलता है?',
      explanation: 'बिल्ली निकली! वह थैले में सो रही थी।',
    }),
  ],
};
