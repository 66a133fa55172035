import { AppStore } from '@vd/domain/AppStore';
import { type Braze, BrazeContext } from '@vd/domain/notifications/BrazeContext';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { StyleSheet, View } from 'react-native';
import { NotificationDashIcon } from './NotificationDashIcon';

const store = new AppStore();
store.features.data = { DESKORA_NOTIFICATION_CENTER: true };

const nothing = async () => undefined;
const braze: Braze = {
  contentCards: [],
  isLoading: false,
  refreshCards: nothing,
  loadCachedCards: nothing,
  setContentCards: nothing,
  handleDismissCard: nothing,
  handleCardClicked: nothing,
  handleCardViewed: nothing,
  setNotificationBadge: nothing,
};

export const Bells = () => (
  <StoreProvider value={store}>
    <View style={styles.row}>
      {[0, 3, 120].map((notificationBadge) => (
        <BrazeContext.Provider key={notificationBadge} value={{ ...braze, notificationBadge }}>
          <NotificationDashIcon onPressNotification={nothing} />
        </BrazeContext.Provider>
      ))}
    </View>
  </StoreProvider>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 24, paddingTop: 12 } });
