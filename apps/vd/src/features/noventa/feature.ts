import type { Feature } from '@vd/base/navigation/Feature';
import { NOVENTA } from '@vd/base/navigation/routes';
import { noventaRoutes } from './noventaRoutes';

export const noventa = {
  routes: noventaRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
  tools: { noventa: () => NOVENTA },
} satisfies Feature;
