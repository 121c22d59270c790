/*
 * Describes three pictures for a Hindi story of 15 paragraphs. The ranges split the pages into
 * 0–5, 6–8 and 9–14, so that `sceneForPage` finds exactly one scene for each page.
 */
import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * The grid has two by two cells but the story has three scenes, so the number of scenes can't be
 * worked out from `columns` times `rows`.
 */
export const chukchuk: AuthoredScenePlan = {
  key: 'chukchuk',
  ...fingerprints.chukchuk,
  finish: lookAgain.hindi,
  atlas: 'chukchuk-scenes-v2.jpg',
  scenes: pictureScenes('chukchuk', [
    { range: [0, 6], title: 'सबसे पीछे मुन्नू', alt: 'चुकचुक रेल पहाड़ और नदी के पास से जा रही है। आगे इंजन ख़ुश है, और सबसे पीछे छोटे नीले मुन्नू को बस सबकी पीठ दिखती है।' },
    { range: [6, 9], title: 'गाय मौसी, ज़रा हटो!', alt: 'पटरी पर एक गाय आराम से बैठी जुगाली कर रही है। उसके सामने रेल रुकी खड़ी है।' },
    { range: [9, 15], title: 'अब मुन्नू सबसे आगे', alt: 'रेल उलटी चल रही है। सबसे आगे हँसता हुआ मुन्नू मोर और मेले को सबसे पहले देख रहा है।' },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 1.5 },
};
