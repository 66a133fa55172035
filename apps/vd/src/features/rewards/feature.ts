import type { Feature } from '@vd/base/navigation/Feature';
import { rewardRoutes } from './rewardRoutes';

export const rewards: Feature = {
  routes: rewardRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
};
