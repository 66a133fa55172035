import { Config } from '@core/env';
import { BUY_AD_CREDITS } from '@vd/base/navigation/routes';
import { isInAppPurchaseEnabled } from '@vd/base/utilities/isInAppPurchaseEnabled';
import { useStore } from '@vd/domain/useStore';
import { useEffect } from 'react';

interface Navigation {
  navigate: (route: string) => void;
}

/** What `AdCreditBalance` shows in the account settings. The caller observes the stores. */
export function useTopUp(navigation: Navigation, isTopUp = false) {
  const { balanceCredit, inAppPurchase, profile } = useStore();
  const { settle } = inAppPurchase;
  const { code } = profile.profileData.webUser?.accountRule ?? {};
  const showTopUpNow = isInAppPurchaseEnabled(code, Config.COUNTRY);

  useEffect(() => void balanceCredit.getAvailableCredit(), [balanceCredit]);

  useEffect(() => {
    if (showTopUpNow) settle();
  }, [showTopUpNow, settle]);

  // Web pages that sell credits lead here.
  useEffect(() => {
    if (isTopUp && showTopUpNow) navigation.navigate(BUY_AD_CREDITS);
  }, [isTopUp, showTopUpNow, navigation]);

  return {
    balanceCredit: balanceCredit.data,
    showTopUpNow,
    onPress: () => navigation.navigate(BUY_AD_CREDITS),
  };
}
