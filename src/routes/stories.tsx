export { StoriesPage as default } from '../stories/shelf/StoriesPage';
