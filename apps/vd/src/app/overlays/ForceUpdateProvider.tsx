import { links, storePage } from '@platform/links';
import { useValue } from '@vd/base/hooks/useValue';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { forceUpdateContext } from '@vd/base/overlays/forceUpdateContext';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { FadeInView } from '@vd/kit/FadeInView';
import { injectViewId } from '@vd/kit/injectViewId';
import { Layer } from '@vd/kit/overlays/Layer';
import { useShown } from '@vd/kit/overlays/useShown';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

const openStore = () => links.open(storePage());

/** Keeps the agent from using an app that is too old. */
export function ForceUpdateProvider({ children }: PropsWithChildren) {
  const overlay = useShown<true>();
  const value = useValue({ show: () => overlay.show(true) });
  return (
    <forceUpdateContext.Provider value={value}>
      <Layer shown={overlay} over={children}>
        {() => <UpdateScreen />}
      </Layer>
    </forceUpdateContext.Provider>
  );
}

function UpdateScreen() {
  const { forceUpdate } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <FadeInView duration={300} style={StyleSheet.absoluteFill}>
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
