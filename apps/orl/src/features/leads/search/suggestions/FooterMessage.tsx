import { t } from '@orl/base/texts/t';
import { Text } from '@orl/kit/Text';
import { View } from 'react-native';
import { messageStyles as styles } from './messageStyles';

/** The service suggests only the first of many. */
export const FooterMessage = () => (
  <View style={[styles.block, styles.footer]}>
    <Text style={styles.title}>{t('lead_management_search_write_more')}</Text>
  </View>
);
