export { RadioBox } from './RadioBox';
