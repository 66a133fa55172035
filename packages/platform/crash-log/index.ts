export { crashLog } from './crashLog';
