import type { Feature } from '@vd/base/navigation/Feature';
import { apexaAgentRoutes } from './apexaAgentRoutes';

export const apexaAgent = {
  routes: apexaAgentRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
