export { AlphabetPractice as default } from '../practice/AlphabetPractice';
