import { Icon, Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { useLeadManagement } from '../state/LeadManagementProvider';

/** Says why there are no leads. */
export function EmptyLeads() {
  const { filterCounter, searchPreferences } = useLeadManagement();
  const { selectedListing, selectedEnquirer } = searchPreferences;

  const [title, description] = (() => {
    if (filterCounter !== 0)
      return ['filter_result_empty_title', 'filter_result_empty_desc'] as const;
    if (selectedListing || selectedEnquirer)
      return ['search_result_empty_title', 'search_result_empty_desc'] as const;
    return ['empty_leads_title', 'empty_leads_description'] as const;
  })();

  return (
    <View style={styles.column}>
      <Icon
        iconName={filterCounter !== 0 ? 'search_no_result' : 'lead_outline'}
        style={styles.icon}
      />
      <Text style={[styles.text, Fonts.weight500_16]}>{t(title)}</Text>
      <Text style={[styles.text, Fonts.weight300_14]}>{t(description)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 32,
    paddingVertical: 96,
    backgroundColor: Colors.white,
  },
  icon: { fontSize: 48, color: Colors.text02 },
  text: { color: Colors.text02, textAlign: 'center' },
});
