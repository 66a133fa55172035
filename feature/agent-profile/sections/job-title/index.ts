export { EditJobTitle } from './EditJobTitle';
