import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { ForceUpdateProvider } from '@vd/app/overlays/ForceUpdateProvider';
import {
  useAlertDialog,
  useForceUpdateScreen,
  useFullScreenLoading,
  useGlobalAlertTessel,
  useGlobalSnackbar,
  useGlobalToast,
} from '@vd/base/overlays/overlays';
import { Text } from '@vd/kit/text/Text';
import { type ComponentType, type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertDialogProvider } from './alert-dialog/AlertDialogProvider';
import { BottomSheet } from './bottom-sheet/BottomSheet';
import { BottomSheetDestination } from './bottom-sheet/BottomSheetDestination';
import { FullScreenLoading } from './FullScreenLoading';
import { GlobalSnackbarProvider } from './GlobalSnackbarProvider';
import { GlobalAlertTesselProvider } from './global-alert/GlobalAlertTesselProvider';
import { GlobalToastProvider } from './global-toast/GlobalToastProvider';

const anHour = 3_600_000;

/** A screen over which an overlay shows from the start. */
function over(Provider: ComponentType<PropsWithChildren>, useShow: () => () => void, height = 200) {
  const Screen = () => {
    const show = useEffectEvent(useShow());
    useEffect(() => show(), []);
    return (
      <Text>{'The street is quiet, close to the station and to two schools. '.repeat(5)}</Text>
    );
  };
  return () => (
    <View style={[styles.screen, { height }]}>
      <Provider>
        <Screen />
      </Provider>
    </View>
  );
}

export const Snackbar = over(GlobalSnackbarProvider, () => {
  const { show } = useGlobalSnackbar();
  return () => show({ message: 'Your listing was saved.', actionText: 'View', duration: anHour });
});

export const Toast = over(GlobalToastProvider, () => {
  const { show } = useGlobalToast();
  return () => show({ message: 'Copied to clipboard', timeout: anHour });
});

export const Notice = over(GlobalAlertTesselProvider, () => {
  const { show } = useGlobalAlertTessel();
  return () => show({ color: 'green', description: 'The label was saved.', autoHide: false });
});

export const Question = over(GlobalAlertTesselProvider, () => {
  const { show } = useGlobalAlertTessel();
  const thumb = { rounded: true, variant: 'light' } as const;
  return () =>
    show({
      color: 'dark',
      description: 'How was creating this listing?',
      showPrefixIcon: false,
      autoHide: false,
      ctas: [
        { ...thumb, icon: <ThumbsUpOutline /> },
        { ...thumb, icon: <ThumbsDownOutline /> },
      ],
    });
});

export const Dialog = over(
  AlertDialogProvider,
  () => {
    const { show } = useAlertDialog();
    return () =>
      show({
        title: 'Deactivate listing?',
        description: 'You are about to deactivate 1 listing. It will no longer be shown.',
        subDescription: 'You can activate it again at any time.',
        buttons: [{ text: 'Cancel' }, { text: 'Confirm' }],
        configs: { description: { isWarningIconVisible: true, pattern: /1 listing/ } },
      });
  },
  400,
);

export const Update = over(
  ForceUpdateProvider,
  () => {
    const { show } = useForceUpdateScreen();
    return show;
  },
  400,
);

export const Loading = over(
  FullScreenLoading,
  () => {
    const { show } = useFullScreenLoading();
    return () => show({ loadingText: 'Preparing your report' });
  },
  300,
);

export const Sheet = () => (
  <View style={[styles.screen, { height: 300 }]}>
    <BottomSheet isVisible>
      <Text>Is this listing still available?</Text>
    </BottomSheet>
    <BottomSheetDestination />
  </View>
);

const styles = StyleSheet.create({ screen: { marginHorizontal: -16, overflow: 'hidden' } });
