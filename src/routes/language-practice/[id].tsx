export { LanguageJourneyScreen as default } from '../../practice/journey/LanguageJourneyScreen';
