import type { Feature } from '@vd/base/navigation/Feature';
import { debugRoutes } from './debugRoutes';

export const debug: Feature = {
  routes: debugRoutes,
};
