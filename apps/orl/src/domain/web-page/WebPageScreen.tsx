import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { Colors } from '@orl/base/theme/Colors';
import { Header } from '@orl/kit/Header';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from './WebView';

interface Props extends ComponentProps<typeof Header> {
  urlString: string;
}

/** One page of the operator's sites, below the top bar of the screen. */
export function WebPageScreen({ urlString, ...header }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <DeepLinkHandler onReceived={() => header.navigation.goBack()} />
      <Header {...header} />
      <WebView urlString={urlString} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
