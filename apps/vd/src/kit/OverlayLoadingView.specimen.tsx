import { OverlayLoadingView } from '@vd/kit/OverlayLoadingView';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

export const Loading = () => (
  <View style={{ height: 120 }}>
    <Text>Under the loader</Text>
    <OverlayLoadingView />
  </View>
);
