export { type Permitted, permissions } from './permissions';
