import type { Feature } from '@vd/base/navigation/Feature';
import { loginRoutes } from './loginRoutes';

export const login = {
  routes: loginRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
} satisfies Feature;
