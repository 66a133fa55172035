import { withStaticProperties } from '@tessel/theme';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { STATUS } from '@vd/base/utilities/serviceOutage';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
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
