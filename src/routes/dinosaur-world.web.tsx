export { WebDinosaurPlayer as default } from '../worlds/dinosaurWorld/WebDinosaurPlayer';
