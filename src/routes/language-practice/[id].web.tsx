export { WebJourneyRoute as default } from '../../practice/journey/WebJourneyRoute';
