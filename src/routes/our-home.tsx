export { OurHomeScreen as default } from '../worlds/ourHome/OurHomeScreen';
