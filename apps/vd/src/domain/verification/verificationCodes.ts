import { KycStatus } from '@feature/verified-agent/model/KycStatus';
import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What the register of agents says of a licence. */
export const VerificationStatus = { Verified: 'verified', Rejected: 'rejected' } as const;
export type VerificationStatus = ValueOf<typeof VerificationStatus>;

export const VerificationStep = {
  LicenseVerification: 'LicenseVerification',
  OtpVerification: 'OtpVerification',
  Success: 'Success',
} as const;
export type VerificationStep = ValueOf<typeof VerificationStep>;

/** What an agent can do next about the verification. */
export const BannerCta = {
  KnowMore: 'KnowMore',
  ProceedToeKyc: 'ProceedToeKYC',
  TryAgain: 'TryAgain',
  VerifyNow: 'VerifyNow',
  ReActivate: 'Reactivate',
  Appeal: 'Appeal',
  None: '',
} as const;
export type BannerCta = ValueOf<typeof BannerCta>;

export const KycStatusToBannerCTA: Record<KycStatus, BannerCta> = {
  [KycStatus.KycInProgress]: BannerCta.ProceedToeKyc,
  [KycStatus.KycRejected]: BannerCta.TryAgain,
  [KycStatus.Active]: BannerCta.None,
  [KycStatus.Pending]: BannerCta.KnowMore,
  [KycStatus.Removed]: BannerCta.Appeal,
  [KycStatus.VerificationInProgress]: BannerCta.VerifyNow,
  [KycStatus.LicenseExpired]: BannerCta.ReActivate,
  [KycStatus.VerificationOnHold]: BannerCta.None,
  [KycStatus.VerificationRejected]: BannerCta.None,
};
