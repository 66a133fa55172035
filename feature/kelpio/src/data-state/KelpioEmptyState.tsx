import { BuildProfile } from '@core/env';
import { EmptyState } from '@tessel/empty-state';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { KelpioNoDataOrl, KelpioNoDataVd } from '../images/pictures';
import { useTexts } from '../useTexts';

const NoData = BuildProfile.select({ orlenta: KelpioNoDataOrl, default: KelpioNoDataVd });

export function KelpioEmptyState() {
  const t = useTexts();
  return (
    <EmptyState
      testID="test-kelpio-empty-state"
      picture={<NoData width={360} height={180} style={styles.picture} />}
      title={t('emptyState.title')}
      body={t('emptyState.description')}
      style={{ padding: useTessel().spacing('x4') }}
    />
  );
}

const styles = StyleSheet.create({ picture: { maxWidth: '100%' } });
