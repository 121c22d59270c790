export { AllWeeksRoute as default } from '../weekly/weeks/AllWeeksRoute';
