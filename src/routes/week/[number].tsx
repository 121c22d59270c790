export { WeekRoute as default } from '../../weekly/weeks/WeekRoute';
