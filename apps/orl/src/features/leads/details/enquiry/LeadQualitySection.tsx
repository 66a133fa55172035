import { Text } from '@orl/kit';
import { type TextKey, t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { QualityType } from '../../model/leadCodes';
import { useLeadManagement } from '../../state/LeadManagementProvider';

const qualities: Partial<Record<string, { text: TextKey; color: string }>> = {
  [QualityType.Hot]: {
    text: 'lead_management_quality_hot',
    color: Colors.unqualifiedPremiumListing,
  },
  [QualityType.Warm]: { text: 'lead_management_quality_warm', color: Colors.leadQualityWarm },
  [QualityType.Cold]: { text: 'lead_management_quality_cold', color: Colors.packageTierC },
  [QualityType.New]: {
    text: 'lead_management_quality_new',
    color: Colors.justExtendedBorderColor,
  },
  [QualityType.Old]: { text: 'lead_management_quality_old', color: Colors.badgeGray },
};

/** How promising the lead is. */
export function LeadQualitySection() {
  const { insights } = useLeadManagement().leadDetails ?? {};
  const quality = qualities[insights?.qualityType ?? ''];
  if (!quality) return null;
  return (
    <View style={styles.line}>
      <View style={[styles.dot, { backgroundColor: quality.color }]} />
      <Text style={styles.text}>{t(quality.text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, marginLeft: 4 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { ...Fonts.weight500_14, color: Colors.text01 },
});
