/*
 * Describes four pictures for a Hindi story of 16 paragraphs, with titles, picture texts and
 * closing line in Hindi too. The scenes carry no gestures or actions; `pictureScenes` adds only a
 * drawing and the mood `gentle`.
 */
import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * The ranges meet without a gap: 0–4, 5, 6–11 and 12–15 as page numbers. When one end moves, the
 * next start has to move with it, and the last end stays at the paragraph count, 16.
 */
export const butterfly: AuthoredScenePlan = {
  key: 'butterfly',
  ...fingerprints.butterfly,
  finish: lookAgain.hindi,
  atlas: 'butterfly-scenes-v2.jpg',
  scenes: pictureScenes('butterfly', [
    { range: [0, 5], title: 'झिलमिल का डिब्बा', alt: 'झिलमिल तितली फूलों में रंग लगा रही है। पीछे से शरारती हवा फूँक मारती है और रंगों वाला डिब्बा लुढ़कने लगता है।' },
    { range: [5, 6], title: 'छपाक!', alt: 'डिब्बा तालाब में गिर गया है। रंग-बिरंगी मछलियाँ पानी में नाच रही हैं।' },
    { range: [6, 12], title: 'दादी के मसाले', alt: 'गुड़िया मसालों वाला डिब्बा लिए खिड़की पर है। झिलमिल हल्दी से गेंदे को पीला रंग रही है, और गुलाब को मिर्ची लग गई है।' },
    { range: [12, 16], title: 'मेरी हल्दी कहाँ गई?', alt: 'रसोई में सफ़ेद दाल बनी है। दादी खिड़की से पीले-पीले बगीचे को देखकर हँस रही हैं और दादाजी चश्मा पोंछ रहे हैं।' },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 1.5 },
};
