import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { Pieces } from '@orl/base/theme/Pieces';
import { Header } from '@orl/kit/Header';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from './WebView';

interface Props extends ComponentProps<typeof Header> {
  urlString: string;
}

/** One page of the operator's sites, below the top bar of the screen. */
export function WebPageScreen({ urlString, ...header }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[Pieces.whiteScreen, { paddingBottom: bottom }]}>
      <DeepLinkHandler onReceived={() => header.navigation.goBack()} />
      <Header {...header} />
      <WebView urlString={urlString} />
    </View>
  );
}
