export { EditLanguages } from './EditLanguages';
