import { lazyScreen } from '@vd/shell/navigation/lazyScreen';
import { LOGIN_STACK } from './routes';

export const loginRoutes = {
  [LOGIN_STACK]: { screen: lazyScreen(async () => (await import('./LoginStack')).LoginStack) },
};
