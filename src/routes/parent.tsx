export { ParentScreen as default } from '../parent/ParentScreen';
