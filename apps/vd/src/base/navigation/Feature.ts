import type { SupportedLocale } from '@vd/base/constants/markets';
import type { Texts } from '@vd/base/texts/Texts';
import type { ComponentType } from 'react';
import type { FeatureRoutes } from './FeatureRoutes';

/** What a feature adds to the app. Only the list in `app/features.ts` knows it. */
export interface Feature {
  routes?: FeatureRoutes;
  texts?: Readonly<Record<SupportedLocale, () => Promise<{ texts: Texts }>>>;
  /** Sections of the home screen, by the names that the server gives them. */
  widgets?: Readonly<Record<string, ComponentType<object>>>;
  /** What the page of tools leads to, by the ids of `domain/tools/tools.ts`: the route where each begins. */
  tools?: Readonly<Record<string, () => string | Promise<string>>>;
}
