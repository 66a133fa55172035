import type { Feature } from '@vd/base/navigation/Feature';
import { adProductRoutes } from './adProductRoutes';

export const adProducts = {
  routes: adProductRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
