export { GoogleReturnScreen as default } from '../welcome/GoogleReturnScreen';
