export { serviceCache } from './serviceCache';
