import type { Feature } from '@vd/base/navigation/Feature';
import { moreRoutes } from './moreRoutes';

export const more = {
  routes: moreRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
