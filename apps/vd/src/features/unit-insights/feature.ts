/*
 * Registers the feature's routes, texts and tool with the app; a language is imported only when
 * its function is called.
 */
import type { Feature } from '@vd/base/navigation/Feature';
import { UNIT_INSIGHTS } from '@vd/base/navigation/routes';
import { unitInsightRoutes } from './unitInsightRoutes';

export const unitInsights = {
  routes: unitInsightRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
  tools: { unit_insights: () => UNIT_INSIGHTS },
} satisfies Feature;
