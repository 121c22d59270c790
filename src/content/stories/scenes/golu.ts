/*
 * Describes the six scenes of a Hindi story that is acted out as well as shown. It doesn't go
 * through `pictureScenes`, so each scene sets its own mood and has no separate drawing in `image`.
 * Some scenes add a sound cue, a question or an action to tap. The `acting` phrases are looked up
 * in the page text by `authoredStoryCues`, which turns them into positions for the gestures.
 */
import { fingerprints } from './fingerprints';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * The ranges run 0–1, 2–3, 4, 5–7, 8–12 and 13–16, which makes up the 17 paragraphs. Phrases must
 * match the story exactly, with its curly quotes, the single character `…` and the danda; one that
 * isn't found gives no cue and no error. The same phrase may serve two scenes, as `दबे पाँव` does,
 * because cues are looked up for one scene at a time. No `atlasGrid` is set, so the six scenes use
 * the usual grid of three by two.
 */
export const golu: AuthoredScenePlan = {
  key: 'golu',
  ...fingerprints.golu,
  finish: 'अब तुम भी गोलू जैसी धीमी-सी छींक मारकर दिखाओ।',
  atlas: 'golu-scenes-v1.webp',
  scenes: [
    {
      range: [0, 2],
      title: 'सूँड़ में गुदगुदी',
      alt: 'गोलू हाथी की सूँड़ ऊपर उठी है और आँखें मिंची हैं। रुई का एक फाहा उसे गुदगुदा रहा है।',
      mood: 'curious',
      acting: [{ phrase: 'गुदगुदी', gesture: 'tickle' }],
    },
    {
      range: [2, 4],
      title: 'धीरे, गोलू, धीरे!',
      alt: 'घोंसले में चुन्नू सो रहा है। चिड़िया चोंच पर पंख रखकर गोलू को चुप कराती है, और गोलू दबे पाँव चलता है।',
      mood: 'gentle',
      cue: 'bird',
      action: { kind: 'tiptoe', label: 'दबे पाँव चलो', response: 'ठुम… ठुम… वाह! चुन्नू सोता रहा।' },
      acting: [
        { phrase: '‘धीरे, गोलू, धीरे!’', gesture: 'shush' },
        { phrase: 'दबे पाँव', gesture: 'tiptoe' },
      ],
    },
    {
      range: [4, 5],
      title: 'यहाँ भी कोई सो रहा है',
      alt: 'झाड़ी के पास खरगोश गहरी नींद में है। गोलू सूँड़ लपेटे, साँस रोके, उसके आगे पाँव रख रहा है।',
      mood: 'curious',
      question: 'बताओ तो, गोलू कहाँ जाकर छींके?',
      acting: [
        { phrase: 'अरे देखो', gesture: 'notice' },
        { phrase: 'दबे पाँव', gesture: 'tiptoe' },
      ],
    },
    {
      range: [5, 8],
      title: 'आ…छीं।',
      alt: 'गोलू ने अपने बड़े कान से सूँड़ ढक ली है। छींक इतनी छोटी निकली कि पास खड़ी चींटी हैरान है।',
      mood: 'playful',
      acting: [
        { phrase: 'कान से ढक लिया', gesture: 'cover' },
        { phrase: 'आ…छीं।', gesture: 'sneeze' },
        { phrase: 'इतनी-सी?', gesture: 'wonder' },
      ],
    },
    {
      range: [8, 13],
      title: 'शाबाश, गोलू!',
      alt: 'चुन्नू जाग गया है और गोलू की सूँड़ पर झूला झूल रहा है। चिड़िया खिलखिला रही है।',
      mood: 'relieved',
      cue: 'bird',
      acting: [
        { phrase: 'चिड़िया खिलखिलाई', gesture: 'laugh' },
        { phrase: 'झुककर सलाम', gesture: 'bow' },
        { phrase: 'सुनो!', gesture: 'listen' },
        { phrase: 'झूला झूलने', gesture: 'sway' },
      ],
    },
    {
      range: [13, 17],
      title: 'चुन्नू की बारी',
      alt: 'नन्हे चुन्नू ने इतनी ज़ोर से छींका कि पत्ते उड़ गए। गोलू बड़ा रूमाल लिए खड़ा है और सब हँस रहे हैं।',
      mood: 'playful',
      action: { kind: 'cloth', label: 'चुन्नू को रूमाल दो', response: 'लो चुन्नू! अब ज़ोर से छींको।' },
      acting: [
        { phrase: 'गुदगुदी हुई', gesture: 'tickle' },
        { phrase: 'रूमाल बढ़ाया', gesture: 'offerCloth' },
        { phrase: 'सब हँस पड़े', gesture: 'laugh' },
      ],
    },
  ],
};
