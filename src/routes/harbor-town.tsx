export { HarborTownScreen as default } from '../worlds/ziroduVovo/HarborTownScreen';
