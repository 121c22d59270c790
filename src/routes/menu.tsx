export { MySpaceMenu as default } from '../home/MySpaceMenu';
