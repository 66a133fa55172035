import { lazyScreen } from '@vd/shell/navigation/lazyScreen';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { card, textParam, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import type { WebScreenParams } from './WebScreenParams';

/** The route of a web page in a stack, which gives it a header unless the page brings one. */
export const webPage = {
  screen: lazyScreen(async () => (await import('./WebScreen')).WebScreen),
  options: ({ route }: OptionsContext) => {
    const { isRemoveHeader, useToolbar }: WebScreenParams = route.params ?? {};
    return {
      ...card,
      ...withoutSwipe,
      title: textParam(route, 'headerTitle'),
      headerShown: !isRemoveHeader && !useToolbar,
    };
  },
};
