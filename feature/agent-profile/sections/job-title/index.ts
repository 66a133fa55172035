export { JobTitle } from '@feature/agent-profile/kit/JobTitle';
export { EditJobTitle } from './EditJobTitle';
