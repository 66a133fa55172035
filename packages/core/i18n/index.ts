export { CurrentLocaleRecord } from './CurrentLocaleRecord';
