import type { KycRecord } from '@core/services/agent-verification';
import { getCardTypeFromKycStatus, VerifiedAgentCardType } from './VerifiedAgentCardType';
import { getFooterTextFromAvailableSlots, type VerifiedAgentSlots } from './VerifiedAgentSlots';

interface CardState {
  cardType: VerifiedAgentCardType;
  /** Only who can still begin is told how many places are left. */
  footerText?: VerifiedAgentSlots;
}

export function getCardState({
  recordsSynced,
  licenseVerified,
  agentVerificationStatus,
  availableSlots = 0,
}: KycRecord): CardState {
  if (!recordsSynced) {
    const { CustomerSupport, PreData } = VerifiedAgentCardType;
    return { cardType: licenseVerified ? CustomerSupport : PreData };
  }
  const cardType = getCardTypeFromKycStatus(agentVerificationStatus);
  return cardType === VerifiedAgentCardType.PreEkyc
    ? { cardType, footerText: getFooterTextFromAvailableSlots(availableSlots) }
    : { cardType };
}
