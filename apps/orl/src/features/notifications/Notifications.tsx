import { MenuButton } from '@orl/features/drawer/MenuButton';
import { Progress, Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyNotifications } from './EmptyNotifications';
import { NotificationItem } from './NotificationItem';
import { useNotifications } from './useNotifications';

/** The operator's messages, the newest first. */
export function Notifications() {
  const { notifications, isRefreshing, refresh } = useNotifications();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <MenuButton />
        <Text role="heading" style={styles.title}>
          {t('notifications')}
        </Text>
      </View>
      {notifications ? (
        <FlatList
          data={notifications}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <NotificationItem notification={item} />}
          ListEmptyComponent={EmptyNotifications}
          contentContainerStyle={styles.list}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        />
      ) : (
        <Progress style={styles.list} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider,
  },
  title: { ...Fonts.weight500_20, color: Colors.text },
  list: { flexGrow: 1 },
});
