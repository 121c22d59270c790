export { FamilyScreen as default } from '../home/family/FamilyScreen';
