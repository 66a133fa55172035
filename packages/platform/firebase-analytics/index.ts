export { firebaseAnalytics } from './firebaseAnalytics';
