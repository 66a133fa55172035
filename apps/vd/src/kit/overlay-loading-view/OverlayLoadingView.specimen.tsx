import { Text } from '@vd/kit/text';
import { View } from 'react-native';
import { OverlayLoadingView } from '.';

export const Loading = () => (
  <View style={{ height: 120 }}>
    <Text>Under the loader</Text>
    <OverlayLoadingView />
  </View>
);
