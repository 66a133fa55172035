import type { InitialState } from '@react-navigation/native';
import { GlobalLoader } from '@vd/kit/global-loader';
import { MenuProvider } from '@vd/kit/menu';
import { LocaleProvider } from '@vd/shell/locale';
import { AppStack } from '@vd/shell/navigation/AppStack';
import { TracableNativationController } from '@vd/shell/navigation/TracableNativationController';
import { Nested } from '@vd/shell/providers/Nested';
import { ThemeProvider } from '@vd/shell/theme';
import { StoreProvider } from '@vd/state';
import { RefreshToken } from '@vd/state/session';
import { useMemo } from 'react';

export interface AppProps {
  initialDeepLink?: { url: string } | null;
  initialState?: InitialState;
}

const base = [
  StoreProvider,
  // AnalyticsProvider,
  LocaleProvider,
  ThemeProvider,
  // ActionSheetProvider,
  // ForceUpdateProvider,
  // AlertDialogProvider,
];

const overlays = [
  MenuProvider,
  // GlobalSnackbarProvider,
  // GlobalToastProvider,
  // GlobalAlertTesselProvider,
  // FeedbackProvider,
  // Tooltip,
  // BrazeProvider,
  // GatewayProvider,
  // CollapsibleProvider,
];

/** Everything that holds for the whole app, outermost first. */
export function App({ initialState }: AppProps) {
  const screens = useMemo(
    () => (
      // in FullScreenLoading
      <TracableNativationController initialState={initialState}>
        {/* in BottomSheetModalProvider */}
        <AppStack />
      </TracableNativationController>
    ),
    [initialState],
  );

  return (
    <Nested in={base}>
      <Nested in={overlays}>
        {screens}
        {/* <NetinfoSnackbar /> */}
        {/* <AuthDataListener /> */}
        {/* <SplashScreen /> */}
        {/* <DeepLinks initialDeepLink={initialDeepLink} /> */}
        {/* <Notifications /> */}
      </Nested>
      <GlobalLoader />
      {/* <Features /> */}
      {/* <UpdateAxTabsConfig /> */}
      {/* <Messages /> */}
      <RefreshToken onAutoLogout={() => {}} />
      {/* <Rewards /> */}
      {/* <ProfileData /> */}
    </Nested>
  );
}
