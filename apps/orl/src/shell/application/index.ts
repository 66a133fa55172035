export { Application } from './Application';
export { FirebaseAnalytics } from './FirebaseAnalytics';
export { Notification } from './Notification';
export { StringifyAsyncStorage } from './StringifyAsyncStorage';
