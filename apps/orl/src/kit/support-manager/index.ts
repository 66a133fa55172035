export { type AccountManager, SupportManager } from './SupportManager';
