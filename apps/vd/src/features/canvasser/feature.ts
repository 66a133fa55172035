import type { Feature } from '@vd/base/navigation/Feature';
import { CANVASSER_WELCOME_SCREEN } from '@vd/base/navigation/routes';
import { canvasserRoutes } from './canvasserRoutes';

export const canvasser = {
  routes: canvasserRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
  tools: {
    canvasser: () =>
      import('./welcome/introduction').then(
        ({ beginCanvasser }) => beginCanvasser(),
        () => CANVASSER_WELCOME_SCREEN, // which asks again for code that could not be loaded
      ),
  },
} satisfies Feature;
