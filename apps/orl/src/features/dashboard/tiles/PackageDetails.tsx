import { Text } from '@orl/kit';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { EarlyUpgradeHelper } from '@orl/shell/helpers/EarlyUpgradeHelper';
import { useFeatureToggle } from '@orl/shell/providers';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import type { Balance } from '../data/Inventory';

/** The credits of one package, marked when they end soon. */
export function PackageDetails({ packageData = {} }: { packageData?: Balance }) {
  const { repricingActivation } = useFeatureToggle().featureFlag ?? {};
  const { expiryDate, total } = packageData;
  if (!expiryDate) return null;

  const isMarked =
    !repricingActivation && EarlyUpgradeHelper.getIsPackageExpiryInThreeWeeks(expiryDate);
  const color = { color: isMarked ? Colors.visibility3rd : Colors.text };
  return (
    <View style={styles.line}>
      <Text style={[Fonts.weight300_12, color]}>
        {t('dashboard_early_upgrade_expiry', { date: DateFormatter.formatDate(expiryDate) })}
      </Text>
      <Text style={[Fonts.weight500_12, color]}>{total ?? 0}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 4 },
});
