import { lazyScreen } from '@core/navigation';
import type { OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import { card, textParam, withoutSwipe } from '@vd/kit/navigation/screenOptions';
import { hasStackHeader } from './hasStackHeader';

/** The route of a web page in a stack. */
export const webPage = {
  screen: lazyScreen(async () => (await import('./WebScreen')).WebScreen),
  options: ({ route }: OptionsContext) => ({
    ...card,
    ...withoutSwipe,
    title: textParam(route, 'headerTitle'),
    headerShown: hasStackHeader(route.params),
  }),
};
