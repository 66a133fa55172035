import { lazyScreen } from '@core/navigation';
import type { OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import {
  CUSTOMER_SUPPORT,
  FORGOT_PASSWORD,
  LOGIN,
  MESSAGE_US,
  SECOND_FACTOR,
  SECOND_FACTOR_CODE,
} from '@vd/base/navigation/routes';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { BottomSheetDestination } from '@vd/kit/overlays/bottom-sheet/BottomSheetDestination';
import { LoginScreen } from './screens/LoginScreen';

/** The header lies on the background of the page. */
const titled =
  (id: string) =>
  ({ formatMessage }: OptionsContext) => ({
    headerShown: true,
    headerTransparent: true,
    headerStyle: { backgroundColor: 'transparent' },
    title: formatMessage({ id }),
  });

const routes = {
  [LOGIN]: { screen: LoginScreen },
  [SECOND_FACTOR]: {
    screen: lazyScreen(
      async () => (await import('./screens/SecondFactorScreen')).SecondFactorScreen,
    ),
    options: titled('mfa.title'),
  },
  [SECOND_FACTOR_CODE]: {
    screen: lazyScreen(
      async () => (await import('./screens/SecondFactorCodeScreen')).SecondFactorCodeScreen,
    ),
    options: titled('mfa.code_title'),
  },
  [FORGOT_PASSWORD]: {
    screen: lazyScreen(
      async () => (await import('./screens/ForgotPasswordScreen')).ForgotPasswordScreen,
    ),
    options: titled('login.reset_password'),
  },
  [CUSTOMER_SUPPORT]: {
    screen: lazyScreen(
      async () => (await import('./screens/CustomerSupportScreen')).CustomerSupportScreen,
    ),
    options: titled('common.customer_support'),
  },
  [MESSAGE_US]: {
    screen: lazyScreen(async () => (await import('./screens/MessageUsScreen')).MessageUsScreen),
    options: titled('login.message_us'),
  },
};

/** Everything that an agent can do before being logged in. */
export const LoginStack = () => (
  <BottomSheetDestination destination={BottomSheetDestination.destination.Login}>
    <RouteStack routes={routes} initialRouteName={LOGIN} />
  </BottomSheetDestination>
);
