import { lazyScreen } from '@core/navigation';
import { GatewayProvider } from '@core/sheets/GatewayProvider';
import { SheetHost } from '@core/sheets/SheetHost';
import type { InitialState } from '@react-navigation/native';
import { DeepLinks } from '@vd/app/links/deep-links/DeepLinks';
import { AuthDataListener } from '@vd/app/listeners/AuthDataListener';
import { Features } from '@vd/app/listeners/Features';
import { Messages } from '@vd/app/listeners/Messages';
import { Notifications } from '@vd/app/listeners/Notifications';
import { ProfileData } from '@vd/app/listeners/ProfileData';
import { Rewards } from '@vd/app/listeners/Rewards';
import { SessionListener } from '@vd/app/listeners/SessionListener';
import { SplashScreen } from '@vd/app/listeners/SplashScreen';
import { SuccessNotice } from '@vd/app/listeners/SuccessNotice';
import { AppStack } from '@vd/app/navigation/AppStack';
import { TracableNativationController } from '@vd/app/navigation/TracableNativationController';
import { FeedbackProvider } from '@vd/app/overlays/FeedbackProvider';
import { ForceUpdateProvider } from '@vd/app/overlays/ForceUpdateProvider';
import { GlobalLoader } from '@vd/app/overlays/GlobalLoader';
import { NetinfoSnackbar } from '@vd/app/overlays/NetinfoSnackbar';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import { ThemeProvider } from '@vd/base/theme/ThemeProvider';
import { AnalyticsProvider } from '@vd/domain/analytics/AnalyticsProvider';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { HeldPurchases } from '@vd/features/credits/HeldPurchases';
import { NewLeadStream } from '@vd/features/leads/new-leads/NewLeadStream';
import { BrazeProvider } from '@vd/features/notifications/content-cards/BrazeProvider';
import { CollapsibleProvider } from '@vd/kit/collapsible-header/CollapsibleProvider';
import { MenuProvider } from '@vd/kit/menu/MenuProvider';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import { FullScreenLoading } from '@vd/kit/overlays/FullScreenLoading';
import { GlobalSnackbarProvider } from '@vd/kit/overlays/GlobalSnackbarProvider';
import { GlobalAlertTesselProvider } from '@vd/kit/overlays/global-alert/GlobalAlertTesselProvider';
import { GlobalToastProvider } from '@vd/kit/overlays/global-toast/GlobalToastProvider';
import { Tooltip } from '@vd/kit/overlays/tooltip/Tooltip';
import { type ComponentType, type PropsWithChildren, useMemo } from 'react';

export interface AppProps {
  initialDeepLink?: { url: string } | null;
  initialState?: InitialState;
}

/** Its icons are heavy, and nothing is told before the first screen. */
const NoticeHost = lazyScreen(async () => (await import('@core/notices/NoticeHost')).NoticeHost);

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
          <SheetHost>
            <AppStack />
          </SheetHost>
          <NoticeHost />
        </TracableNativationController>
      </FullScreenLoading>
    ),
    [initialState],
  );

  return (
    <Nested in={base}>
      <GlobalLoader>
        <Nested in={overlays}>
          {screens}
          <NetinfoSnackbar />
          <AuthDataListener />
          <SplashScreen />
          <DeepLinks initialDeepLink={initialDeepLink} />
          <Notifications />
          <SuccessNotice />
        </Nested>
      </GlobalLoader>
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

interface NestedProps extends PropsWithChildren {
  /** Outermost first. */
  in: readonly ComponentType<PropsWithChildren>[];
}

/** Puts the children into providers that need nothing but them. */
function Nested({ in: [Outermost, ...inner], children }: NestedProps) {
  if (!Outermost) return children;
  return (
    <Outermost>
      <Nested in={inner}>{children}</Nested>
    </Outermost>
  );
}
