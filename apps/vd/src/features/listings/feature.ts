import type { Feature } from '@vd/base/navigation/Feature';
import { listingRoutes } from './listingRoutes';

export const listings = {
  routes: listingRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
