import type { Feature } from '@vd/base/navigation/Feature';
import { TRENDWELL_STACK } from '@vd/base/navigation/routes';
import { watchlistRoutes } from './watchlistRoutes';

export const watchlists = {
  routes: watchlistRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
  tools: { watchlists: () => TRENDWELL_STACK },
} satisfies Feature;
