import type { KycRecord } from '@core/services/agent-verification';
import { KycStatus } from '@feature/verified-agent/model/KycStatus';

/** One of the two steps: the identity first, then the licence. Its texts have its name. */
export interface ProgressCard {
  id: 'ekyc-pending' | 'ekyc-active' | 'license-pending' | 'license-ready' | 'license-rejected';
  /** Reached, if not passed. */
  isActive: boolean;
  hasButton: boolean;
  isDisabled?: boolean;
  hasHighlight?: boolean;
  /** How many places are left for verified agents. */
  ribbon?: 'filling_fast' | 'full';
}

const checked: ProgressCard = { id: 'ekyc-active', isActive: true, hasButton: false };

/** Where an agent stands who is being verified; nothing for all others. */
export function getProgress(record: KycRecord): ProgressCard[] {
  switch (record.agentVerificationStatus) {
    case KycStatus.Pending: {
      const isDisabled = !record.availableSlots;
      return [
        {
          id: 'ekyc-pending',
          isActive: true,
          hasButton: true,
          hasHighlight: true,
          isDisabled,
          ribbon: isDisabled ? 'full' : 'filling_fast',
        },
        { id: 'license-pending', isActive: false, hasButton: false },
      ];
    }
    case KycStatus.VerificationInProgress:
      return [
        checked,
        { id: 'license-ready', isActive: true, hasButton: true, hasHighlight: true },
      ];
    case KycStatus.VerificationRejected:
      return [checked, { id: 'license-rejected', isActive: true, hasButton: true }];
    default:
      return [];
  }
}
