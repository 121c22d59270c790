export { LearningReminderScreen as default } from '../parent/reminder/LearningReminderScreen';
