export { PreparingScreen as default } from '../../shell/PreparingScreen';
