import { device } from '@platform/device';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

export const AppVersion = () => (
  <View>
    <Text type="bodyRegular2">{`App Version: ${device.appVersion}`}</Text>
    <Text type="bodyRegular2">{`Build Number: ${device.appBuild}`}</Text>
    <Text type="bodyRegular2">{`Device Info: android, ${device.apiLevel}`}</Text>
  </View>
);
