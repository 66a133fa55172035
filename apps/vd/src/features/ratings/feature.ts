import { lazyScreen } from '@core/navigation';
import type { Feature } from '@vd/base/navigation/Feature';
import { ratingRoutes } from './ratingRoutes';

export const ratings = {
  routes: ratingRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
  widgets: {
    AgentRatingReview: lazyScreen(
      async () => (await import('./widget/AgentRatingReview')).AgentRatingReview,
    ),
  },
} satisfies Feature;
