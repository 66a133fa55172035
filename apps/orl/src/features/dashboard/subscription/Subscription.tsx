import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { formatDate, NO_VALUE } from '@orl/domain/contract/dashboardDate';
import type { Balance, ContractData } from '@orl/domain/contract/Inventory';
import { useAppStates } from '@orl/domain/session/AppStateProvider';
import { useIsUnifiedAdProductEnabled } from '@orl/domain/session/useUser';
import { Button } from '@orl/kit/Button';
import { IntroTooltipModal } from '@orl/kit/IntroTooltipModal';
import { Icon } from '@orl/kit/icon/Icon';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInventoryTitle } from '../credits/shaping/getInventory';
import { Items, type Tile } from '../tiles/Items';
import { useBubblePlace } from '../useBubblePlace';
import { getBalance, getSubscribedPackagesData, processSubscribedPackagesData } from './balances';
import { PackageTag } from './PackageTag';
import { PendingCredits } from './PendingCredits';

/** The agent's package and what is left of its credits. */
export function Subscription({
  subscription,
  inventory,
  reAdvertiseCreditUsage,
  isLoading = false,
}: ContractData & { isLoading?: boolean }) {
  const navigation = useNavigation();
  const tiles = useTiles(inventory);
  const [top, setTop] = useState(0);
  const [subscribed] = subscription ?? [];
  const pendingCredits = reAdvertiseCreditUsage?.totalOwnCost ?? 0;
  const placeholder = isLoading ? <Progress style={styles.loading} /> : <NoInfoView />;

  return (
    <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)} style={styles.section}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {getInventoryTitle()}
        </Text>
        {!!subscribed?.name && <PackageTag name={subscribed.name} />}
      </View>
      {subscribed && tiles ? (
        <View style={styles.box}>
          <Text style={[styles.text, styles.heading]}>{t('dashboard_remaining_balance')}</Text>
          <Text style={styles.text}>
            {t('dashboard_package_expiry', { date: formatDate(subscribed.endDate) })}
          </Text>
          <WithTip top={top}>
            <Items
              items={tiles}
              pendingAdCredits={pendingCredits > 0}
              hasMultipleSubscribedPackages={tiles.some(
                (tile) => tile.subscribedPackagesData.length,
              )}
            />
          </WithTip>
          {pendingCredits > 0 && (
            <PendingCredits
              count={pendingCredits}
              countStyle={Fonts.weight500_14}
              textStyle={Fonts.weight300_14}
            />
          )}
          <Button
            title={t('view_subscription')}
            onPress={() => navigation.navigate(RouteNames.SubscriptionRouteName as never)}
            style={styles.button}
            textStyle={styles.link}
          />
        </View>
      ) : (
        placeholder
      )}
    </View>
  );
}

/** The kinds of credits that the agent has; nothing when the service tells of none. */
function useTiles(inventory: ContractData['inventory']) {
  const isUnified = useIsUnifiedAdProductEnabled();
  const isMerged = !!useFeatureToggle().featureFlag?.repricingActivation;
  const balance = getBalance(inventory);
  const packages = getSubscribedPackagesData(inventory);
  if (!balance || !packages) return undefined;

  const tile = (look: Omit<Tile, 'value'>, value?: number, held?: Balance[]) => ({
    ...look,
    value: value ?? NO_VALUE,
    subscribedPackagesData: processSubscribedPackagesData(held, isMerged),
  });
  const listing = tile(
    { iconName: 'listings', label: 'dashboard_balance_listing' },
    balance.listingBalance,
    packages.listingPackagesData,
  );
  const ad = tile(
    { iconName: 'ad_credit', label: 'dashboard_balance_adcredit', noBorder: !isUnified },
    balance.adBalance,
    packages.adPackagesData,
  );
  const feature = tile(
    { iconName: 'feature_credit', label: 'dashboard_balance_feature', noBorder: true },
    balance.featureBalance,
    packages.featurePackagesData,
  );
  const totavo = tile(
    { iconName: 'totavo_credit', label: 'dashboard_balance_totavo', noBorder: true },
    balance.totavoBalance,
    packages.totavoPackagesData,
  );
  return isUnified ? [ad, totavo] : [listing, ad, { ...feature, fullWidth: true }];
}

interface WithTipProps extends PropsWithChildren {
  /** Where the section begins: what comes late above it moves the balances. */
  top: number;
}

/** The balances, which are pointed out once when the agent has seen all other news. */
function WithTip({ top, children }: WithTipProps) {
  const { displayRemainingCreditsTooltip, setDisplayRemainingCreditsTooltip } = useAppStates();
  const { anchor, measure, place } = useBubblePlace();
  const isVisible = useIsFocused() && displayRemainingCreditsTooltip;

  const point = useEffectEvent(() => measure());
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows what it points at
  useEffect(() => {
    if (isVisible) point();
  }, [isVisible, top]);

  return (
    <>
      <View ref={anchor} onLayout={() => measure()} style={styles.balances}>
        {children}
      </View>
      <IntroTooltipModal
        asyncStorageKey={StringifyAsyncStorage.KEY.displayRemainingCreditsIntroTooltipV2}
        isVisible={isVisible}
        setVisibility={setDisplayRemainingCreditsTooltip}
        title={t('remaining_credits_tooltip_title')}
        description={t('remaining_credits_tooltip_description')}
        handleDismissAction={() => setDisplayRemainingCreditsTooltip(false)}
        {...place}
      />
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 24, marginHorizontal: 16 },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  title: { ...Fonts.weight700_18, color: Colors.text },
  box: {
    marginTop: 16,
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.borderSubscription,
  },
  loading: { padding: 48 },
  balances: { marginRight: -8 },
  heading: { marginBottom: 4 },
  text: { ...Fonts.weight500_16, color: Colors.text },
  button: { alignSelf: 'flex-start', marginTop: 8 },
  link: { ...Fonts.weight500_16, color: Colors.tintColor },
});

const NoInfoView = () => (
  <View style={noInfoViewStyles.column}>
    <Icon iconName="noinfo" style={noInfoViewStyles.icon} />
    <Text style={noInfoViewStyles.text}>{t('dashboard_details_not_available')}</Text>
  </View>
);

const noInfoViewStyles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  icon: { fontSize: 48, color: Colors.badgeGray },
  text: { ...Fonts.weight500_16, color: Colors.badgeGray },
});
