import { useTranslate } from '@core/i18n';
import { Banner } from '@tessel/banner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { BULLET, OverviewCards } from '../constants';
import { useBuyerSearchRecommendations, useUnifiedLPIConfig, useUnifiedLPIUIState } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { formatItem } from './formatItem';

/** When buyers search for listings like this one. */
export function InfoBanner() {
  const { spacing } = useTessel();
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { isBuyerSearchEnabled, locale } = useUnifiedLPIConfig();
  const { selectedCard } = useUnifiedLPIUIState();
  const recommendations = useBuyerSearchRecommendations();
  const isShown =
    isBuyerSearchEnabled &&
    selectedCard === OverviewCards.Impressions &&
    recommendations.length > 0;
  if (!isShown) return null;

  return (
    <Banner
      title={t('unifiedLPI.impressions_banner.title')}
      body={
        <View style={{ gap: spacing('x2') }}>
          <Text typography="body/xs">{t('unifiedLPI.impressions_banner.intro')}</Text>
          {recommendations.map((item, index) => (
            <View key={[item.dayOfWeek, item.startTime, index].join('-')} style={styles.item}>
              <Text typography="body/xs" style={{ width: spacing('x2') }}>
                {BULLET}
              </Text>
              <Text typography="body/xs" style={styles.text}>
                {formatItem(item, locale)}
              </Text>
            </View>
          ))}
          <Text typography="body/xs">{t('unifiedLPI.impressions_banner.outro')}</Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
