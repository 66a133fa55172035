export { SubscriptionWarning } from './SubscriptionWarning';
