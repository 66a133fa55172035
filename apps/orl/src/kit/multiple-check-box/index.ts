export { MultipleCheckBox } from './MultipleCheckBox';
