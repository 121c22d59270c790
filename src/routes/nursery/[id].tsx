export { NurseryActivityRoute as default } from '../../nursery/activity/NurseryActivityRoute';
