import type { Feature } from '@vd/base/navigation/Feature';
import { rewardRoutes } from './rewardRoutes';

export const rewards = {
  routes: rewardRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
