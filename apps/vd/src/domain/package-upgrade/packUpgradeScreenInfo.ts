import { Config } from '@core/env';
import { ofMarket } from '@vd/base/constants/markets';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { capitalizeEveryWord } from '@vd/base/utilities/text/letterCase';
import type { AccountManagerInfo } from '@vd/domain/entitlements/EntitlementEngine';
import { type ContactCard, getContactInfo } from './getContactInfo';
import {
  leadManagement,
  type PackageFeatures,
  trendwell,
  zipponProPackage,
} from './packageFeatures';

/** The products, as analytics knows them. */
export const AnalyticsProductKey = {
  LeadManagement: 'lead_management',
  Trendwell: 'trendwell',
  ZipponPro: 'zippon_pro',
} as const;
type AnalyticsProduct = ValueOf<typeof AnalyticsProductKey>;

/** What the upgrade screen shows of a feature that the agent's package lacks. */
export interface PackUpgradeScreenInfo {
  headerTitle: string;
  contentTitle: string;
  benefits: { title: string; description: string }[];
  footerLink: { label: string; href: string };
  footerButton: { label: string };
  contactModal: ContactCard;
  tracking: {
    product: AnalyticsProduct;
    feature: string;
    contact_type: 'customer_support' | 'account_manager';
  };
}

/** "#" where there is no page on packages. */
const learnMoreLink = ofMarket({
  sg: `${Config.ORIGINS['agent-web']}/packages/`,
  my: '#',
  th: '#',
});

const infoFor =
  ({ labels, benefits }: PackageFeatures) =>
  (
    formatMessage: FormatMessage,
    featureKey: string,
    product: AnalyticsProduct,
    owner?: AccountManagerInfo | null,
  ): PackUpgradeScreenInfo => {
    // The service may name nobody, or somebody whom an agent has no way to reach.
    const accountManager = owner?.mobile || owner?.email ? owner : undefined;
    const text = (id: string, values?: Record<string, string>) => formatMessage({ id }, values);
    const feature = capitalizeEveryWord(text(labels[featureKey] ?? ''));
    return {
      headerTitle: text('upgrade.screen.header.title', { feature }),
      contentTitle: text('upgrade.screen.header.description', { feature }),
      benefits: (benefits[featureKey] ?? []).map(([title, description]) => ({
        title: text(title),
        description: text(description),
      })),
      footerLink: { label: text('upgrade.screen.learn.more'), href: learnMoreLink },
      footerButton: { label: text('upgrade.screen.cta') },
      contactModal: getContactInfo(formatMessage, !accountManager, accountManager),
      tracking: {
        product,
        feature: featureKey,
        contact_type: accountManager ? 'account_manager' : 'customer_support',
      },
    };
  };

export const getRvxPackUpgradeScreenInfo = infoFor(leadManagement);
export const getTrendwellPackUpgradeScreenInfo = infoFor(trendwell);
export const getZipponProPackUpgradeScreenInfo = infoFor(zipponProPackage);
