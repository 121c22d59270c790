/** Run beside the service: reads the app's stories aloud into a folder, or only those that are named after it. */
import { STORIES, storyLanguage } from '../src/content/stories/stories';
import { createReadings } from './storyReadings';

process.once('disconnect', () => process.exit());

const [folder, ...ids] = process.argv.slice(2);
const read = createReadings(folder);
const wanted = STORIES.filter(({ id }) => !ids.length || ids.includes(id));
for (const story of wanted) await read(story.paragraphs, storyLanguage(story) === 'hindi' ? 'hi' : 'en').reading;
process.exit();
