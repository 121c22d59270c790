export { ReadWriteChooser as default } from '../../practice/chooser/ReadWriteChooser';
