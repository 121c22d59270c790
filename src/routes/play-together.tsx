export { PlayTogetherScreen as default } from '../worlds/playTogether/PlayTogetherScreen';
