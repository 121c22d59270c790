export { StoryStudioScreen as default } from '../stories/studio/StoryStudioScreen';
