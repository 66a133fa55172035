export { UserAgent } from './UserAgent';
