import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { CREDIT_PACKS, RouteNames } from '@orl/base/navigation/routeNames';
import { type TextKey, t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { type Conversion, productsOf } from '@orl/domain/contract/Inventory';
import { useIsUnifiedAdProductEnabled, useUser } from '@orl/domain/session/useUser';
import { Button } from '@orl/kit/Button';
import { Text } from '@orl/kit/Text';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import {
  massageInventoryConversionData,
  massageTotavoCreditConversionData,
} from '../credits/shaping/conversions';
import { getInventory, getInventoryTitle } from '../credits/shaping/getInventory';
import type { InventorySummary } from '../credits/shaping/inventorySummary';
import { Inventory } from '../credits/table/Inventory';
import { PackageTag } from '../subscription/PackageTag';
import { PendingCredits } from '../subscription/PendingCredits';

/** The agent's package, what is left of its credits, and when they came. */
export function Contract({ summary }: { summary: InventorySummary }) {
  const navigation = useNavigation();
  const repricingActivation = useFeatureToggle().featureFlag?.repricingActivation;
  const isTVPEnabled = !!useIsUnifiedAdProductEnabled();
  const { inventories, packageTag, subEndDate, scheduleReadvertisePendingCredits } = summary;
  const conversion = inventories?.[0]?.provisionedBy?.[0]?.conversion ?? [];
  const snapshots = useSnapshots(conversion, isTVPEnabled);
  const shaping = { products: productsOf(inventories), repricingActivation, isTVPEnabled };
  const open = (route: string) => () => navigation.navigate(route as never);

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {getInventoryTitle()}
        </Text>
        {!!packageTag && <PackageTag name={packageTag} />}
      </View>
      {!!subEndDate && (
        <Text style={styles.date}>
          {t('dashboard_package_expiry', { date: DateFormatter.formatDate(subEndDate) })}
        </Text>
      )}
      <Text style={styles.description}>{t('package_description')}</Text>

      <BalanceText />
      <Inventory
        inventory={getInventory({ ...shaping, hasConversion: conversion.length > 0 })}
        scheduleReadvertisePendingCredits={scheduleReadvertisePendingCredits}
        {...snapshots}
      />
      {!!scheduleReadvertisePendingCredits && (
        <PendingCredits
          count={scheduleReadvertisePendingCredits}
          countStyle={Fonts.weight500_12}
          textStyle={Fonts.weight300_12}
        />
      )}
      <View style={styles.buy}>
        <Button
          title={t('buy_credits')}
          iconEnd="chevron_right"
          onPress={open(CREDIT_PACKS)}
          style={styles.row}
          textStyle={styles.rowText}
        />
      </View>
      <KelpioBlock />

      <HistoryText />
      <Button
        title={t('view_credit_history')}
        iconEnd="chevron_right"
        onPress={open(RouteNames.CreditHistoryRouteName)}
        style={styles.row}
        textStyle={styles.rowText}
      />
    </View>
  );
}

/** Each layout of the table has columns for conversions of its own. */
function useSnapshots(conversion: Conversion[], isTVPEnabled: boolean) {
  const { deskoraUrl } = useAppContext().urls;
  if (conversion.length === 0) return {};
  if (isTVPEnabled) {
    return {
      totavoCreditConversionSnapshot: massageTotavoCreditConversionData(conversion, deskoraUrl),
    };
  }
  const conversionSnapshot = massageInventoryConversionData(conversion);
  return conversionSnapshot.sections.length > 0 ? { conversionSnapshot } : {};
}

const styles = StyleSheet.create({
  card: {
    ...Pieces.card,
    margin: 16,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  title: { ...Fonts.weight700_18, color: Tones.ink, flexShrink: 1 },
  date: { ...Fonts.weight700_16, color: Tones.ink, marginTop: 8 },
  description: { ...Fonts.weight300_16, color: Tones.ink, marginTop: 8 },
  buy: { marginTop: 16, borderTopWidth: 1, borderTopColor: Tones.line },
  row: { justifyContent: 'space-between', minHeight: 56 },
  rowText: Fonts.weight300_16,
});

/** Until when the agent may look into the transaction data, if at all. */
function KelpioBlock() {
  const { canAccessKelpio, kelpioLatestExpiryDate } = useUser().user?.capabilityPermission ?? {};
  if (!canAccessKelpio || !kelpioLatestExpiryDate) return null;
  return (
    <View style={kelpioBlockStyles.block}>
      <Text style={kelpioBlockStyles.title}>{t('kelpio')}</Text>
      <Text style={kelpioBlockStyles.date}>
        {t('dashboard_package_expiry', {
          date: DateFormatter.formatDate(kelpioLatestExpiryDate),
        })}
      </Text>
    </View>
  );
}

const kelpioBlockStyles = StyleSheet.create({
  block: { paddingTop: 16, borderTopWidth: 1, borderTopColor: Tones.line },
  title: { ...Fonts.weight700_16, color: Tones.ink },
  date: { ...Fonts.weight300_16, color: Tones.ink },
});

const CreditHeading = ({ title, description }: { title: TextKey; description: TextKey }) => (
  <View style={creditHeadingsStyles.block}>
    <Text role="heading" style={creditHeadingsStyles.title}>
      {t(title)}
    </Text>
    <Text style={creditHeadingsStyles.description}>{t(description)}</Text>
  </View>
);

const BalanceText = () => (
  <CreditHeading title="credit_balances" description="description_balances" />
);

const HistoryText = () => (
  <CreditHeading title="credit_history" description="description_history" />
);

const creditHeadingsStyles = StyleSheet.create({
  block: {
    marginTop: 16,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderTopColor: Tones.line,
  },
  title: { ...Fonts.weight700_18, color: Tones.ink },
  description: { ...Fonts.weight300_16, color: Tones.ink2 },
});
