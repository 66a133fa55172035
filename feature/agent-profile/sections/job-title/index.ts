export { EditJobTitle } from './EditJobTitle';
export { JobTitle } from './JobTitle';
