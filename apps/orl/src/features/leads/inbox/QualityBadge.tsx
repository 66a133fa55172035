import { Text } from '@orl/kit';
import { useTestUtils } from '@orl/shell/test-ids/useTestUtils';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { QualityType } from '../model/leadCodes';

interface Badge {
  label: string;
  backgroundColor?: string;
  color?: string;
}

const badges: Partial<Record<string, Badge>> = {
  [QualityType.Hot]: { label: 'HOT', backgroundColor: Colors.unqualifiedPremiumListing },
  [QualityType.Warm]: { label: 'WARM', backgroundColor: Colors.leadQualityWarm },
  [QualityType.New]: { label: 'NEWBIE', backgroundColor: Colors.justExtendedBorderColor },
  [QualityType.Old]: {
    label: 'OLD',
    backgroundColor: Colors.disableQuality,
    color: Colors.text02,
  },
};

/** How promising a lead is. A cold one goes without. */
export function QualityBadge({ quality }: { quality?: string | null }) {
  const { injectTestId } = useTestUtils();
  if (quality === QualityType.Cold) return null;
  const badge = badges[quality ?? ''] ?? { label: quality ?? '' };
  return (
    <View style={[styles.badge, { backgroundColor: badge.backgroundColor }]}>
      <Text
        style={[styles.label, { color: badge.color ?? Colors.white }]}
        {...injectTestId('lead-quality')}
      >
        {badge.label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 65,
    height: 20,
    borderRadius: 3,
    marginRight: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...Fonts.weight500_12, textAlign: 'center' },
});
