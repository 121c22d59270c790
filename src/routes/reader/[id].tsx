export { StoryReaderScreen as default } from '../../stories/reader/StoryReaderScreen';
