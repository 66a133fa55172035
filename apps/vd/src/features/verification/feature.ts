import type { Feature } from '@vd/base/navigation/Feature';
import { verificationRoutes } from './verificationRoutes';

export const verification = {
  routes: verificationRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
