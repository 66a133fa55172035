import type { Feature } from '@vd/base/navigation/Feature';

export const tools: Feature = {
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
};
