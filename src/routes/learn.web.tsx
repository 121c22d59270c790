export { LearningZoneScreen as default } from '../home/LearningZoneScreen';
