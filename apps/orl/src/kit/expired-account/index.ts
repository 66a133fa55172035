export { ExpiredAccount } from './ExpiredAccount';
