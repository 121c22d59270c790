export { LearnWebPage as default } from '../home/web/LearnWebPage';
