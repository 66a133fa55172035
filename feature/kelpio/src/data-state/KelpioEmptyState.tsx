import { BuildProfile } from '@core/env';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { KelpioNoDataOrl, KelpioNoDataVd } from '../images/pictures';
import { useTexts } from '../useTexts';

const NoData = BuildProfile.select({ orlenta: KelpioNoDataOrl, default: KelpioNoDataVd });

export function KelpioEmptyState() {
  const { spacing } = useTessel();
  const t = useTexts();
  return (
    <View
      testID="test-kelpio-empty-state"
      style={[styles.column, { gap: spacing('x2'), padding: spacing('x4') }]}
    >
      <NoData width={360} height={180} style={styles.picture} />
      <Text role="heading" typography="title/xs" style={styles.centred}>
        {t('emptyState.title')}
      </Text>
      <Text typography="body/s" color="text/active/secondary" style={styles.centred}>
        {t('emptyState.description')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { maxWidth: '100%' },
  centred: { textAlign: 'center' },
});
