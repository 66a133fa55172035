export { MessageBox, type MessageBoxProps } from './MessageBox';
