export { ParentWelcomeScreen as default } from '../welcome/ParentWelcomeScreen';
