import type { Feature } from '@vd/base/navigation/Feature';
import { listingEditorRoutes } from './listingEditorRoutes';

export const listingEditor: Feature = {
  routes: listingEditorRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
};
