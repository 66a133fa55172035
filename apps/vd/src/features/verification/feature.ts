import type { Feature } from '@vd/base/navigation/Feature';
import { verificationRoutes } from './verificationRoutes';

export const verification: Feature = {
  routes: verificationRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
};
