import { Header } from '@orl/kit';
import { WebView } from '@orl/kit/web-view';
import { Colors } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  navigation: { goBack: () => void };
  route: { params?: { uri?: string } };
}

/** A page of the agents' web site, such as the one where credits are exchanged. */
export function EmbeddedWebViewScreen({ navigation, route }: Props) {
  const { uri = '' } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header navigation={navigation} headerLeftIcon="close" />
      <WebView urlString={uri} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
