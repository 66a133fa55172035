import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import type { SearchResultTabKey } from '@orl/domain/lead/SearchPreferences';
import { Text } from '@orl/kit/Text';
import { StyleSheet, View } from 'react-native';

/** The service suggests only the first of many. */
export const FooterMessage = () => (
  <View style={[styles.block, styles.footer]}>
    <Text style={styles.title}>{t('lead_management_search_write_more')}</Text>
  </View>
);

export const NoResults = () => (
  <View style={styles.block}>
    <Text role="alert" style={styles.title}>
      {t('lead_management_search_no_found_title')}
    </Text>
    <Text style={styles.description}>{t('lead_management_search_no_found_description')}</Text>
  </View>
);

/** What can be searched for. */
export const Message = ({ tabKey }: { tabKey: SearchResultTabKey }) => (
  <View style={styles.block}>
    <Text style={styles.title}>
      {t(
        tabKey === 'Listing'
          ? 'lead_management_enhanced_property_search_listing'
          : 'lead_management_enhanced_property_search_enquirer',
      )}
    </Text>
  </View>
);

const text = { color: Tones.ink, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingHorizontal: 32, paddingVertical: 48 },
  footer: { paddingVertical: 24 },
  title: { ...Fonts.weight500_16, ...text },
  description: { ...Fonts.weight500_14, ...text },
});
