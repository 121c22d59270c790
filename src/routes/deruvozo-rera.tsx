export { DeruvozoReraScreen as default } from '../worlds/deruvozoRera/DeruvozoReraScreen';
