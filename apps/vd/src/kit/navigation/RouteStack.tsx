import { oncePerPress } from '@core/navigation';
import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { Routes, ScreenOptions } from '@vd/base/navigation/FeatureRoutes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { PageHeader } from './PageHeader';
import { ScreenBoundary } from './ScreenBoundary';

interface Props {
  routes: Routes;
  initialRouteName: string;
  /** For all of them, unless a route says otherwise. */
  screenOptions?: NativeStackNavigationOptions;
  /** When it changes, all screens close. None of them can refuse. */
  period?: number;
}

const Stack = createNativeStackNavigator();

/** A stack of screens, each of which may fail alone. */
export function RouteStack({ routes, initialRouteName, screenOptions, period }: Props) {
  const theme = useTheme();
  const { formatMessage } = useLocalize();
  const inContext = (options?: ScreenOptions) =>
    typeof options === 'function'
      ? (screen: NativeStackScreenProps<ParamListBase>) =>
          options({ ...screen, theme, formatMessage })
      : options;

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      UNSTABLE_router={oncePerPress}
      screenOptions={{
        header: (props) => <PageHeader {...props} />,
        headerShown: false,
        ...screenOptions,
      }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      {Object.entries(routes).map(([name, route]) => (
        <Stack.Screen
          key={name}
          name={name}
          navigationKey={`${period}`}
          getComponent={'getScreen' in route ? route.getScreen : () => route.screen}
          options={inContext(route.options)}
          initialParams={route.initialParams}
        />
      ))}
    </Stack.Navigator>
  );
}
