// What the app is made of. Without its folder and its line here, a feature is gone.
export { dashboard } from '@orl/features/dashboard/feature';
export { drawer } from '@orl/features/drawer/feature';
export { errorList } from '@orl/features/error-list/feature';
export { leads } from '@orl/features/leads/feature';
export { listings } from '@orl/features/listings/feature';
export { login } from '@orl/features/login/feature';
export { notifications } from '@orl/features/notifications/feature';
export { onboarding } from '@orl/features/onboarding/feature';
export { profile } from '@orl/features/profile/feature';
export { webPages } from '@orl/features/web-pages/feature';
