export { MoreFooter } from './MoreFooter';
