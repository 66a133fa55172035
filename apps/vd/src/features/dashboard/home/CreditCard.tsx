import { Config } from '@core/env';
import { Placeholder } from '@tessel/placeholder';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { BUY_AD_CREDITS } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { isInAppPurchaseEnabled } from '@vd/base/utilities/isInAppPurchaseEnabled';
import { adCreditConsumptionOnPress } from '@vd/domain/account/billingPages';
import { getRewardTitle } from '@vd/domain/account/rewards/getRewardTitle';
import { RewardCode } from '@vd/domain/account/rewards/RewardCode';
import { REWARD_TIER_ICON_MAP } from '@vd/domain/account/rewards/rewardTiers';
import { useRewardStyles } from '@vd/domain/account/rewards/styles';
import { CreditWidget } from '@vd/domain/credits/CreditWidget';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useLast } from './useLast';

/** What the agent can spend, where it went, and the way to more. */
export const CreditCard = observer(() => {
  const { balanceCredit, profile, appState, features } = useStore();
  const { home } = useTheme();
  const { formatMessage } = useLocalize();
  const { data, ad, fetchInfo } = balanceCredit;

  const amount = useLast(fetchInfo.success ? data : undefined);
  // Only Singapore also tells which credits run out.
  const wallet = ad ?? (amount === undefined ? undefined : { amount });

  const title = formatMessage({ id: 'menu.credit_report' });
  const openReport = () =>
    adCreditConsumptionOnPress(
      appState.locale,
      NavigationService,
      title,
      !!features.data['unified-reports-page'],
      false,
    );

  return (
    <View style={home.credits}>
      <Touchable id="home-credits" style={home.balance} onPress={openReport}>
        <View style={home.wallet}>
          {wallet && <CreditWidget adCreditInfo={wallet} />}
          {!wallet &&
            (fetchInfo.error ? (
              <Text type="h1">–</Text>
            ) : (
              <Placeholder width={64} height={32} borderRadius="small" />
            ))}
          {/* The number says them by itself. */}
          <Text type="sectionLabel" aria-hidden={!!wallet}>
            {formatMessage({ id: 'home.ad_credits' })}
          </Text>
        </View>
        <RewardTier />
      </Touchable>
      {isInAppPurchaseEnabled(profile.profileData.webUser?.accountRule?.code, Config.COUNTRY) && (
        <Button
          id="home-top-up"
          size={Button.sizes.Small}
          type={Button.types.Bordered}
          title={{ name: formatMessage({ id: 'home.top_up' }) }}
          onPress={() => NavigationService.navigate(BUY_AD_CREDITS)}
        />
      )}
    </View>
  );
});

/** Where the agent stands in the rewards programme. Its room is kept while nobody knows. */
const RewardTier = observer(() => {
  const { tier, rewardPoint } = useStore().profile.rewardsData;
  const { home } = useTheme();
  const { allyloopRewards } = useRewardStyles();
  const { formatMessage } = useLocalize();
  const code = Object.values(RewardCode).find((known) => known === tier?.code);
  const icon = code && REWARD_TIER_ICON_MAP[code];
  return (
    <View style={home.tier}>
      {icon && (
        <>
          <IconDeskora name={icon} size={16} color={allyloopRewards[code].rowIcon.color} />
          <Text type="bodyRegular3">{getRewardTitle(formatMessage, code, rewardPoint)}</Text>
        </>
      )}
    </View>
  );
});
