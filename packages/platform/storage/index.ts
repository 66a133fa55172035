export { defaultStore } from './defaultStore';
export { deviceStorage } from './deviceStorage';
