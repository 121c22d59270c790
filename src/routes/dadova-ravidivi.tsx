export { WorldsMenuScreen as default } from '../home/WorldsMenuScreen';
