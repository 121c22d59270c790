export { StoriesScreen as default } from '../../stories/shelf/StoriesScreen';
