import type { FeatureRoutes } from '@vd/base/navigation/FeatureRoutes';
import { LOGIN_STACK } from '@vd/base/navigation/routes';
import { LoginStack } from './LoginStack';

export const loginRoutes = {
  everybody: { [LOGIN_STACK]: { getScreen: () => LoginStack } },
} satisfies FeatureRoutes;
