export { splash } from './splash';
