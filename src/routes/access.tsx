export { LearningHoldScreen as default } from '../shell/LearningHoldScreen';
