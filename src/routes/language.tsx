export { AppLanguageScreen as default } from '../home/AppLanguageScreen';
