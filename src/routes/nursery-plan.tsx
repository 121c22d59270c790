export { LittleActivitiesRedirect as default } from '../nursery/LittleActivitiesRedirect';
