export { en } from './en';
export { th } from './th';
