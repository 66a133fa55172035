import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { MapRouteOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { useTexts } from '../useTexts';

export function SearchByStateArea({ onPress }: { onPress: () => void }) {
  const { spacing } = useTessel();
  const t = useTexts();
  return (
    <>
      <Surface.Pressable
        testID="test-kelpio-search-by-state-area"
        onPress={onPress}
        style={[styles.row, { gap: spacing('x3'), padding: spacing('x4') }]}
      >
        <Icon icon={MapRouteOutline} />
        <Text typography="body/s">{t('search.searchByStateArea')}</Text>
      </Surface.Pressable>
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
