import { BuildProfile } from '@core/env';
import type { UserEntity } from '@core/local-database';
import { Platform } from 'react-native';
import { CurrencyTypeCode } from '../data/listings-wrapper/codes';

/** What an agent does who posts with ad products, as analytics call it. */
export const tvpAnalyticsAction = {
  clickCredit: 'click_credit',
  clickChangeCreditType: 'click_change_credit_type',
  clickTopupTc: 'click_topup_tc',
  clickConvertTc: 'click_convert_tc',
  clickCreditConversionReport: 'click_credit_conversion_report',
  selectPlatformPostingNext: 'select_platform_posting_click_next',
  previewClickPost: 'preview_click_post',
} as const;

type Agent = Partial<Pick<UserEntity, 'id' | 'overlappedUserId' | 'packageInfoCode'>>;

const unknown = 'NA';

/** Who the agent is on both portals. */
export function getTvpAnalyticsPayload(user?: Agent) {
  const own = user?.id ?? unknown;
  const other = user?.overlappedUserId ?? unknown;
  const ownPackage = user?.packageInfoCode ?? unknown;
  const ids = BuildProfile.select({
    orlenta: { agent_id_vd: other, agent_id_orl: own },
    default: { agent_id_vd: own, agent_id_orl: other },
  });
  const packages = BuildProfile.select({
    orlenta: { package_vd: unknown, package_orl: ownPackage },
    default: { package_vd: ownPackage, package_orl: unknown },
  });
  return { ...ids, ...packages, device: Platform.OS };
}

export const toTvpCreditType = (code?: string) =>
  code === CurrencyTypeCode.TotavoCredit
    ? CurrencyTypeCode.TotavoCredit
    : CurrencyTypeCode.AdCredit;
