import { Config } from '@core/env';
import { Placeholder } from '@tessel/placeholder';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { BUY_AD_CREDITS } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { isInAppPurchaseEnabled } from '@vd/base/utilities/isInAppPurchaseEnabled';
import { adCreditConsumptionOnPress } from '@vd/domain/account/billingPages';
import { CreditWidget } from '@vd/domain/credits/CreditWidget';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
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
    <View style={[home.card, home.credits]}>
      <Touchable id="home-credits" style={home.balance} onPress={openReport}>
        <Text type="sectionLabel">
          {formatMessage({ id: 'accountsettings.ad_credit_balance' })}
        </Text>
        {wallet && <CreditWidget adCreditInfo={wallet} />}
        {!wallet &&
          (fetchInfo.error ? (
            <Text type="h1">–</Text>
          ) : (
            <Placeholder width={120} height={32} borderRadius="small" />
          ))}
      </Touchable>
      {isInAppPurchaseEnabled(profile.profileData.webUser?.accountRule?.code, Config.COUNTRY) && (
        <Button
          id="home-top-up"
          size={Button.sizes.Small}
          title={{ name: formatMessage({ id: 'home.top_up' }) }}
          onPress={() => NavigationService.navigate(BUY_AD_CREDITS)}
        />
      )}
    </View>
  );
});
