import { useTranslate } from '@core/i18n';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { UnifiedLPIGraph } from '../graph/UnifiedLPIGraph';
import { DatePickerButton } from '../period/DatePickerButton';
import { DatePickerModal } from '../period/DatePickerModal';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { InfoBanner } from './InfoBanner';
import { OverviewExplainerSheet } from './OverviewExplainerSheet';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    section: { gap: spacing('x4') },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing('x2'),
    },
    title: { flexShrink: 1 },
  }),
);

/** The numbers of the listing over the chosen period. */
export function UnifiedLPIListingStats() {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text typography="label/m" style={styles.title}>
          {t('numbers.title')}
        </Text>
        <DatePickerButton />
      </View>
      <InfoBanner />
      <UnifiedLPIGraph />
      <DatePickerModal />
      <OverviewExplainerSheet />
    </View>
  );
}
