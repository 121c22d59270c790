export { FamilySetupScreen as default } from '../welcome/FamilySetupScreen';
