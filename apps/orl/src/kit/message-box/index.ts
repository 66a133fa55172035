export { MessageBox } from './MessageBox';
