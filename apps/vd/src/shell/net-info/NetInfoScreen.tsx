import { withStaticProperties } from '@tessel/theme';
import { ServerErrorView } from '@vd/kit/server-error-view';
import { useTheme } from '@vd/shell/theme';
import { STATUS } from '@vd/shell/utilities/serviceOutage';
import { StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface Props {
  route: { params?: { onTryAgain?: unknown } };
  navigation: { canGoBack(): boolean; goBack(): void };
}

function NetInfo({ route, navigation }: Props) {
  const { background } = useTheme().colors;
  const tryAgain = () => {
    const { onTryAgain } = route.params ?? {};
    if (typeof onTryAgain === 'function') onTryAgain();
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: background }}>
      <StatusBar barStyle="dark-content" />
      <ServerErrorView onPressTryAgain={tryAgain} />
    </SafeAreaView>
  );
}
NetInfo.displayName = 'NetInfoScreen';

/** Covers everything after a request that found no service, and repeats what failed. */
export const NetInfoScreen = withStaticProperties(NetInfo, { status: STATUS });
