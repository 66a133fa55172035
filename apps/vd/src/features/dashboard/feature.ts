import type { Feature } from '@vd/base/navigation/Feature';

export const dashboard = {
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
