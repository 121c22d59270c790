/** Run beside the service: reads the app's stories aloud into a folder, or only those that are named after it. */
import { dirname, join } from 'node:path';
import { STORIES, storyLanguage } from '../src/content/stories/stories';
import { createRecordings } from './recordings';
import { prepareJourneys } from './speakAhead';
import { createReadings } from './storyReadings';

process.once('disconnect', () => process.exit());

const [folder, ...ids] = process.argv.slice(2);
// The workbook's first questions are soon said, and lie where the service keeps its lines.
if (!ids.length) await prepareJourneys(createRecordings(join(dirname(folder!), 'recordings')));
const read = createReadings(folder);
const wanted = STORIES.filter(({ id }) => !ids.length || ids.includes(id));
for (const story of wanted) await read(story.paragraphs, storyLanguage(story) === 'hindi' ? 'hi' : 'en').reading;
process.exit();
