import type { Feature } from '@vd/base/navigation/Feature';
import { profileRoutes } from './profileRoutes';

export const profile = {
  routes: profileRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
