import { GatewayProvider } from '@core/sheets/GatewayProvider';
import { SheetHost } from '@core/sheets/SheetHost';
import type { InitialState } from '@react-navigation/native';
import { HeldPurchases } from '@vd/features/credits/HeldPurchases';
import { NewLeadStream } from '@vd/features/leads/new-leads/NewLeadStream';
import { BrazeProvider } from '@vd/features/notifications/content-cards/BrazeProvider';
import { GlobalLoader } from '@vd/kit/global-loader';
import { MenuProvider } from '@vd/kit/menu';
import { AnalyticsProvider } from '@vd/shell/analytics';
import { SessionListener } from '@vd/shell/analytics/SessionListener';
import { DeepLinks } from '@vd/shell/links/deep-links/DeepLinks';
import { AuthDataListener } from '@vd/shell/listeners/AuthDataListener';
import { Features } from '@vd/shell/listeners/Features';
import { Messages } from '@vd/shell/listeners/Messages';
import { Notifications } from '@vd/shell/listeners/Notifications';
import { ProfileData } from '@vd/shell/listeners/ProfileData';
import { Rewards } from '@vd/shell/listeners/Rewards';
import { SplashScreen } from '@vd/shell/listeners/SplashScreen';
import { SuccessNotice } from '@vd/shell/listeners/SuccessNotice';
import { LocaleProvider } from '@vd/shell/locale';
import { AppStack } from '@vd/shell/navigation/AppStack';
import { TracableNativationController } from '@vd/shell/navigation/TracableNativationController';
import { AlertDialogProvider } from '@vd/shell/overlays/alert-dialog/AlertDialogProvider';
import { CollapsibleProvider } from '@vd/shell/overlays/collapsible-header/CollapsibleProvider';
import { ForceUpdateProvider } from '@vd/shell/overlays/ForceUpdateProvider';
import { FeedbackProvider } from '@vd/shell/overlays/feedback/FeedbackProvider';
import { FullScreenLoading } from '@vd/shell/overlays/full-screen-loading/FullScreenLoading';
import { GlobalSnackbarProvider } from '@vd/shell/overlays/GlobalSnackbarProvider';
import { GlobalAlertTesselProvider } from '@vd/shell/overlays/global-alert/GlobalAlertTesselProvider';
import { GlobalToastProvider } from '@vd/shell/overlays/global-toast/GlobalToastProvider';
import { NetinfoSnackbar } from '@vd/shell/overlays/NetinfoSnackbar';
import { Tooltip } from '@vd/shell/overlays/tooltip/Tooltip';
import { Nested } from '@vd/shell/providers/Nested';
import { ThemeProvider } from '@vd/shell/theme';
import { StoreProvider } from '@vd/state';
import { useMemo } from 'react';

export interface AppProps {
  initialDeepLink?: { url: string } | null;
  initialState?: InitialState;
}

const base = [
  StoreProvider,
  AnalyticsProvider,
  LocaleProvider,
  ThemeProvider,
  ForceUpdateProvider,
  AlertDialogProvider,
];

const overlays = [
  MenuProvider,
  GlobalSnackbarProvider,
  GlobalToastProvider,
  GlobalAlertTesselProvider,
  FeedbackProvider,
  Tooltip,
  BrazeProvider,
  GatewayProvider,
  CollapsibleProvider,
];

/** Everything that holds for the whole app, outermost first. */
export function App({ initialDeepLink, initialState }: AppProps) {
  const screens = useMemo(
    () => (
      <FullScreenLoading>
        <TracableNativationController initialState={initialState}>
          <AppStack />
          <SheetHost />
        </TracableNativationController>
      </FullScreenLoading>
    ),
    [initialState],
  );

  return (
    <Nested in={base}>
      <Nested in={overlays}>
        {screens}
        <NetinfoSnackbar />
        <AuthDataListener />
        <SplashScreen />
        <DeepLinks initialDeepLink={initialDeepLink} />
        <Notifications />
        <SuccessNotice />
      </Nested>
      <GlobalLoader />
      <Features />
      <Messages />
      <NewLeadStream />
      <SessionListener />
      <Rewards />
      <HeldPurchases />
      <ProfileData />
    </Nested>
  );
}
