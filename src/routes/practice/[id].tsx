export { FoundationPracticeScreen as default } from '../../practice/lesson/FoundationPracticeScreen';
