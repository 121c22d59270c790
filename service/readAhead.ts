/** Run beside the service: reads the app's stories aloud into the folder that it is given. */
import { STORIES, storyLanguage } from '../src/content/stories/stories';
import { createRecordings } from './recordings';
import { createReadings } from './storyReadings';

process.once('disconnect', () => process.exit());

const read = createReadings(createRecordings(), process.argv[2]);
for (const story of STORIES) await read(story.paragraphs, storyLanguage(story) === 'hindi' ? 'hi' : 'en').reading;
process.exit();
