/**
 * `npm run fingerprints`: measures the texts that the story scenes belong to, and those of the workbook. Run it after a story
 * has changed, once you have seen that its pictures still tell it: until then the reader shows none of them. Run it after the
 * workbook has changed, too: what families keep of it names the edition that a child really had.
 */
import { join } from 'node:path';
import { pagesFingerprint } from '../src/content/stories/scenes/fingerprint';
import { storyScenePlans } from '../src/content/stories/scenes/scenePlans';
import { STORY_RECORDS } from '../src/content/stories/storyRecords';
import { measuredEditions } from '../src/content/workbook/steps';
import { root, writeChanged } from './project';

const rows = STORY_RECORDS.flatMap(({ id, paragraphs }) => {
  const plan = storyScenePlans[id];
  return plan ? [`  ${plan.key}: { fingerprint: '${pagesFingerprint(paragraphs)}', paragraphs: ${paragraphs.length} },\n`] : [];
});
await writeChanged(
  join(root, 'src/content/stories/scenes/fingerprints.ts'),
  `/** Written by \`npm run fingerprints\`: the texts that the scenes were drawn for. */\nexport const fingerprints = {\n${rows.join('')}} as const;\n`,
);

const { workbook, narration } = measuredEditions();
await writeChanged(
  join(root, 'src/content/workbook/editions.ts'),
  `/** Written by \`npm run fingerprints\`: which questions and which spoken texts the workbook holds. */\nexport const editions = {\n  workbook: '${workbook}',\n  narration: '${narration}',\n} as const;\n`,
);
