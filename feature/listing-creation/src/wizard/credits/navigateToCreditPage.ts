import { BuildProfile } from '@core/env';
import { links } from '@platform/links';
import { CreditSelectorUrls } from './constants';

export const CreditNavigationPage = {
  TopUpTotavoCredit: 'tcTopUp',
  CreditConversion: 'creditConversion',
} as const;
export type CreditNavigationPage = (typeof CreditNavigationPage)[keyof typeof CreditNavigationPage];

interface Navigation {
  navigate(route: string, parameters: object): void;
}

/** Opens the page on which an agent gets more credits, in the app where the shell can show it. */
export function navigateToCreditPage(
  navigation: Navigation,
  page: CreditNavigationPage,
  isSecondBrand = BuildProfile.select({ orlenta: true, default: false }),
  address = CreditSelectorUrls.creditConversion,
) {
  if (page === CreditNavigationPage.TopUpTotavoCredit) {
    links.open(CreditSelectorUrls.topUpTotavoCredit);
  } else if (isSecondBrand) {
    navigation.navigate('VDEmbeddedWebView', { uri: address });
  } else {
    navigation.navigate('Web', {
      uri: address,
      useToolbar: false,
      useSafe: true,
      safeAreaBackgroundColor: 'white',
      statusBarColor: 'dark-content',
      isRemoveHeader: true,
    });
  }
}
