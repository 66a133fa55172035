export { cookies } from './cookies';
