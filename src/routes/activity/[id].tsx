export { WeeklyActivityScreen as default } from '../../weekly/activity/WeeklyActivityScreen';
