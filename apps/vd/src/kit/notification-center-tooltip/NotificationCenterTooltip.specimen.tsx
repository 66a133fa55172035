import { StoreProvider } from '@vd/state';
import { AppStore } from '@vd/state/AppStore';
import { View } from 'react-native';
import { NotificationCenterTooltip } from '.';

export const Welcome = () => (
  <StoreProvider value={new AppStore()}>
    <View style={{ height: 160 }}>
      <NotificationCenterTooltip onClose={() => {}} />
    </View>
  </StoreProvider>
);
