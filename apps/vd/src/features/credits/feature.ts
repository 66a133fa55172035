import type { Feature } from '@vd/base/navigation/Feature';
import { creditRoutes } from './creditRoutes';

export const credits = {
  routes: creditRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
