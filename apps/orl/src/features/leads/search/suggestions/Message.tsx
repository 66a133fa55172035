import { t } from '@orl/base/texts/t';
import { Text } from '@orl/kit/Text';
import { View } from 'react-native';
import type { SearchResultTabKey } from '../../state/SearchPreferences';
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
