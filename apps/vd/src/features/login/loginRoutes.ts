import { LoginStack } from './LoginStack';
import { LOGIN_STACK } from './routes';

export const loginRoutes = { [LOGIN_STACK]: { getScreen: () => LoginStack } };
