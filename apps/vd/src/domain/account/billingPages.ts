import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { billingReceiptsV2, reportsAdCreditsV2, webDeskoraHostUrl } from '@vd/base/endpoints/urls';
import { WEB_VIEW } from '@vd/base/navigation/routes';
import type { MenuNavigation } from './MenuNavigation';

/** The page on the agents' web site, which has a path of its own for English in Thailand. */
export function pageOnSite(locale: string, path: string) {
  const host = webDeskoraHostUrl(locale);
  const language = Config.COUNTRY === Countries.Th && locale === 'en' ? '/en' : '';
  return host && host + language + path;
}

/** Opens a page that exists in two forms: the newer one comes with a header of its own. */
export function navigateToUnifiedWebView(
  locale: string,
  navigation: MenuNavigation,
  headerTitle: string,
  isRemoveHeader: boolean,
  fallbackPath: string,
  pageAddress?: string,
) {
  const uri = (isRemoveHeader && pageAddress) || pageOnSite(locale, fallbackPath);
  if (!uri) return;
  navigation.navigate(WEB_VIEW, {
    headerTitle,
    uri,
    interceptUrl: uri,
    useSafe: false,
    isRemoveHeader,
  });
}

export const adCreditConsumptionOnPress = (
  locale: string,
  navigation: MenuNavigation,
  headerTitle: string,
  isRemoveHeader: boolean,
  isTotavoCredit: boolean,
) => {
  const report = reportsAdCreditsV2(locale);
  const pageAddress = isTotavoCredit ? report?.replace('ad-credits', 'totavo-credits') : report;
  const path = '/reports/ad-credits';
  navigateToUnifiedWebView(locale, navigation, headerTitle, isRemoveHeader, path, pageAddress);
};

export const billingOnPress = (
  locale: string,
  navigation: MenuNavigation,
  headerTitle: string,
  isRemoveHeader: boolean,
) =>
  navigateToUnifiedWebView(
    locale,
    navigation,
    headerTitle,
    isRemoveHeader,
    '/billing/receipts',
    billingReceiptsV2(locale),
  );
