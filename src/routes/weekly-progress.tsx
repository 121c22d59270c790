export { MyWeekRoute as default } from '../nursery/weeks/MyWeekRoute';
