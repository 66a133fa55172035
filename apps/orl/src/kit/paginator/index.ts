export { Paginator } from './Paginator';
