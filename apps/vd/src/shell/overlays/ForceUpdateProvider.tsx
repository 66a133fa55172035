import { links, storePage } from '@platform/links';
import { FadeInView } from '@vd/kit/fade-in';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useValue } from '@vd/shell/hooks/useValue';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { forceUpdateContext } from '@vd/state/remote-config/forceUpdateContext';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from './Layer';
import { useShown } from './useShown';

const openStore = () => links.open(storePage());

/** Keeps the agent from using an app that is too old. */
export function ForceUpdateProvider({ children }: PropsWithChildren) {
  const overlay = useShown<true>();
  const value = useValue({ show: () => overlay.show(true) });
  return (
    <forceUpdateContext.Provider value={value}>
      {children}
      <Layer shown={overlay}>{() => <UpdateScreen />}</Layer>
    </forceUpdateContext.Provider>
  );
}

function UpdateScreen() {
  const { forceUpdate } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <FadeInView duration={300} aria-modal style={StyleSheet.absoluteFill}>
      <View
        style={forceUpdate.backgroundContainer}
        {...injectViewId('force-to-update-container')}
      />
      <View style={forceUpdate.container}>
        <View style={forceUpdate.contentContainer}>
          <Text type="textFontPoppinsBold">{formatMessage({ id: 'login.time_to_update' })}</Text>
          <Text type="bodyRegular1" style={forceUpdate.descriptionText}>
            {formatMessage({ id: 'login.update_to_latest' })}
          </Text>
          <Text
            role="button"
            type="pressableTitle"
            style={forceUpdate.updateAppText}
            onPress={openStore}
          >
            {formatMessage({ id: 'login.update_app' })}
          </Text>
        </View>
      </View>
    </FadeInView>
  );
}
