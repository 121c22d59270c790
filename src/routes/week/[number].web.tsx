export { WebWeekRoute as default } from '../../weekly/web/WebWeekRoute';
