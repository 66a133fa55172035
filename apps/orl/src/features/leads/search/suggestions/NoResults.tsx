import { t } from '@orl/base/texts/t';
import { Text } from '@orl/kit/Text';
import { View } from 'react-native';
import { messageStyles as styles } from './messageStyles';

export const NoResults = () => (
  <View style={styles.block}>
    <Text style={styles.title}>{t('lead_management_search_no_found_title')}</Text>
    <Text style={styles.description}>{t('lead_management_search_no_found_description')}</Text>
  </View>
);
