export { CountingToHundredScreen as default } from '../practice/counting/CountingToHundredScreen';
