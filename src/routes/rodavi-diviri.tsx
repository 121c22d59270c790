export { RodaviDiviriScreen as default } from '../worlds/rodaviDiviri/RodaviDiviriScreen';
