export { WritingPracticeScreen as default } from '../practice/writing/WritingPracticeScreen';
