export { DiscoveryScreen as default } from '../../discovery/DiscoveryScreen';
