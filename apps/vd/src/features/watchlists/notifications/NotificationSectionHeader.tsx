import { IconButton } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { InfoIcon } from '@vd/artwork/status/InfoIcon';
import { InfoModal } from '@vd/features/leads/details/info/InfoModal';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Says what the list holds. */
export function NotificationSectionHeader() {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const [isExplained, setExplained] = useState(false);
  const title = formatMessage({ id: 'trendwell.watchlist_notifications.latest_updates' });
  return (
    <View style={[styles.row, { gap: spacing('x2') }]}>
      <Text typography="label/m">{title}</Text>
      <IconButton
        aria-label={formatMessage({ id: 'trendwell.about' }, { title })}
        onPress={() => setExplained(true)}
      >
        <InfoIcon />
      </IconButton>
      <InfoModal
        visible={isExplained}
        cardTitle={title}
        description={formatMessage({ id: 'trendwell.watchlist_notifications.description' })}
        textAlign="left"
        hideBottomModal={() => setExplained(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
