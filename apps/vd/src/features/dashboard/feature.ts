import type { Feature } from '@vd/base/navigation/Feature';

export const dashboard: Feature = {
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
};
