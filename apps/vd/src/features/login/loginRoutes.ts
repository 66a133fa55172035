import { LOGIN_STACK } from '@vd/base/navigation/routes';
import { LoginStack } from './LoginStack';

export const loginRoutes = { [LOGIN_STACK]: { getScreen: () => LoginStack } };
