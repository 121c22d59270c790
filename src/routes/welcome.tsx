export { WelcomeScreen as default } from '../welcome/WelcomeScreen';
