import { BadgeSmall } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { ChevronRightSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import type { Watchlist } from '../model/Watchlist';

interface Props {
  watchlist: Watchlist;
  onPress: (watchlistId: string) => void;
}

export function WatchlistCard({ watchlist, onPress }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const { watchlistId, watchlistName, selectionCriteriaText, hasUnreadNotifications } = watchlist;
  return (
    <Surface.Pressable
      accessibilityRole="button"
      backgroundColor={({ pressed }) => (pressed ? 'fill/neutral/primary' : 'surface')}
      borderColor="border/active/secondary"
      borderBottomWidth={1}
      onPress={() => onPress(watchlistId)}
      style={[styles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
      {...injectViewId(`watchlist-${watchlistId}`)}
    >
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text typography="label/m" numberOfLines={2}>
          {watchlistName}
        </Text>
        {!!selectionCriteriaText && (
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={3}>
            {selectionCriteriaText}
          </Text>
        )}
        {hasUnreadNotifications && (
          <BadgeSmall color="green" style={styles.badge}>
            <BadgeSmall.Text>{formatMessage({ id: 'trendwell.new_updates' })}</BadgeSmall.Text>
          </BadgeSmall>
        )}
      </View>
      <Icon icon={ChevronRightSmallOutline} color="icon/active/secondary" />
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  badge: { alignSelf: 'flex-start', marginTop: 4 },
});
