import type { ParamListBase } from '@react-navigation/native';
import type {
  NativeStackNavigationOptions,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';
import type { Theme } from '@vd/base/theme/createTheme';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { ComponentType } from 'react';

/** What the options of a screen may depend on. */
export interface OptionsContext extends NativeStackScreenProps<ParamListBase> {
  theme: Theme;
  formatMessage: FormatMessage;
}

export type ScreenOptions =
  NativeStackNavigationOptions | ((context: OptionsContext) => NativeStackNavigationOptions);

type Screen = ComponentType<object>;

type RouteConfig = {
  options?: ScreenOptions;
  initialParams?: object;
} & (
  | { screen: Screen }
  /** For a screen that is loaded with the app, but not evaluated before it opens. */
  | { getScreen: () => Screen }
);

/** Screens by the names of their routes. */
export type Routes = Readonly<Record<string, RouteConfig>>;

/** The routes of a feature, by the navigator that holds them. */
export interface FeatureRoutes {
  /** Above everything else, logged in or not. */
  everybody?: Routes;
  /** Above everything else, for a logged-in agent. */
  root?: Routes;
  /** Over the tabs and their pages as a whole. */
  modals?: Routes;
  /** Pages opened from the tabs. */
  main?: Routes;
}
