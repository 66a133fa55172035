import { Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { StyleSheet, View } from 'react-native';
import { Explained } from '../Explained';
import { sectionStyles } from '../sectionStyles';
import { InterestHistoryList } from './InterestHistoryList';

/** The last times at which the enquirer showed interest. */
export const InterestHistory = () => (
  <View style={styles.section}>
    <Explained
      title={t('lead_management_interest_shown_history')}
      message={t('lead_management_interest_shown_history_description')}
      testId="lm-lead-history-of-interest-info-button"
    >
      <Text role="heading" style={sectionStyles.title}>
        {t('lead_management_history_of_interest')}
      </Text>
    </Explained>
    <InterestHistoryList showViewMore numberOfHistoriesShown={5} />
    <View style={[sectionStyles.separator, styles.separator]} />
  </View>
);

const styles = StyleSheet.create({ section: { marginTop: 24 }, separator: { marginTop: 8 } });
