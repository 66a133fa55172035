import { Covered } from '@core/sheets/Covered';
import { NOOP } from '@vd/base/constants/defaults';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { FadeInView } from '@vd/kit/FadeInView';
import { Loader } from '@vd/kit/Loader';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** After this time the agent may stop waiting, in milliseconds. */
export const CLOSE_ICON_TIMEOUT_MS = 20_000;

/** Covers every screen, its children, while an operation must block the agent. */
export const GlobalLoader = observer(({ children }: PropsWithChildren) => {
  const { isLoading } = useStore().appState;
  return <Covered layer={isLoading && <LoadingOverlay />}>{children}</Covered>;
});

function LoadingOverlay() {
  const { appState } = useStore();
  const { globalLoader } = useTheme();
  const { top } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();

  const offerWayOut = useEffectEvent(() =>
    alertDialog.show({
      title: formatMessage({ id: 'global_loader.close_alert_title' }),
      buttons: [
        {
          text: formatMessage({ id: 'common.ok' }),
          onPress: () => {
            appState.isLoading = false;
          },
        },
      ],
    }),
  );

  useEffect(() => {
    let closeAlert = NOOP;
    const timeout = setTimeout(() => {
      closeAlert = offerWayOut();
    }, CLOSE_ICON_TIMEOUT_MS);
    return () => {
      clearTimeout(timeout);
      closeAlert();
    };
  }, []);

  return (
    <FadeInView duration={300} style={StyleSheet.absoluteFill}>
      <View style={[globalLoader.background, { top }]} />
      <View style={globalLoader.contentContainer}>
        <Loader id="global-loader" size="large" color={Colors.white} />
      </View>
    </FadeInView>
  );
}
