import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { View } from 'react-native';
import { NotificationCenterTooltip } from './NotificationCenterTooltip';

export const Welcome = () => (
  <StoreProvider value={new AppStore()}>
    <View style={{ height: 160 }}>
      <NotificationCenterTooltip onClose={() => {}} />
    </View>
  </StoreProvider>
);
