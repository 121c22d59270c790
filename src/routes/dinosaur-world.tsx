export { DinosaurWorldScreen as default } from '../worlds/dinosaurWorld/DinosaurWorldScreen';
