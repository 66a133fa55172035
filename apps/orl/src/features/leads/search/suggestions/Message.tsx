import { t } from '@orl/base/texts/t';
import type { SearchResultTabKey } from '@orl/domain/lead/SearchPreferences';
import { Text } from '@orl/kit/Text';
import { View } from 'react-native';
import { messageStyles as styles } from './messageStyles';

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
