export { WeeklyProgressRoute as default } from '../weekly/progress/WeeklyProgressRoute';
