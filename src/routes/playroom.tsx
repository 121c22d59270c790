export { PlayroomWorldScreen as default } from '../playroom/PlayroomWorldScreen';
