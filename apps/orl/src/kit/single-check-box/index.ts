export { SingleCheckBox } from './SingleCheckBox';
