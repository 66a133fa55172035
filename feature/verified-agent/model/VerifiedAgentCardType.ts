import { KycStatus } from './KycStatus';

/** What the card tells the agent. */
export const VerifiedAgentCardType = {
  PreEkyc: 'preEkyc',
  InProgress: 'inProgress',
  PostEkyc: 'postEkyc',
  PostVerification: 'postVerification',
  BadgeRemoved: 'badgeRemoved',
  LicenseExpired: 'licenseExpired',
  EkycRejected: 'ekycRejected',
  VerificationOnHold: 'verificationOnHold',
  VerificationRejected: 'verificationRejected',
  /** The service has no records of the agent yet. */
  PreData: 'preData',
  /** It has none, although the licence is verified: only people can help. */
  CustomerSupport: 'customerSupport',
} as const;
export type VerifiedAgentCardType =
  (typeof VerifiedAgentCardType)[keyof typeof VerifiedAgentCardType];

export const kycStatusToCardTypeMap: Record<KycStatus, VerifiedAgentCardType> = {
  [KycStatus.KycInProgress]: VerifiedAgentCardType.InProgress,
  [KycStatus.KycRejected]: VerifiedAgentCardType.EkycRejected,
  [KycStatus.Active]: VerifiedAgentCardType.PostVerification,
  [KycStatus.Pending]: VerifiedAgentCardType.PreEkyc,
  [KycStatus.Removed]: VerifiedAgentCardType.BadgeRemoved,
  [KycStatus.VerificationInProgress]: VerifiedAgentCardType.PostEkyc,
  [KycStatus.LicenseExpired]: VerifiedAgentCardType.LicenseExpired,
  [KycStatus.VerificationOnHold]: VerifiedAgentCardType.VerificationOnHold,
  [KycStatus.VerificationRejected]: VerifiedAgentCardType.VerificationRejected,
};

/** Who is in no known state has still to begin. */
export const getCardTypeFromKycStatus = (status?: string) =>
  new Map<string | undefined, VerifiedAgentCardType>(Object.entries(kycStatusToCardTypeMap)).get(
    status,
  ) ?? VerifiedAgentCardType.PreEkyc;
