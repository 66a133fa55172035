import dayjs from 'dayjs';
import {
  PromoteButtonStatus,
  type PromoteStatusCode,
  PromoteTerminatedReason,
} from './campaignCodes';

interface Campaign {
  id: number;
  statusCode?: PromoteStatusCode;
  startDate?: string;
  endDate?: string;
  stopDate?: string | null;
  terminatedReason?: PromoteTerminatedReason | null;
}

/** How the promotion of a listing stands, as the service sends it. */
export interface RawCampaignStatus {
  buttonStatus?: PromoteButtonStatus;
  daysLeft?: number | string;
  campaign?: (Campaign & { duration?: number | string }) | null;
}

export interface CampaignListingStatus
  extends Pick<RawCampaignStatus, 'buttonStatus' | 'daysLeft'> {
  campaign?: Campaign & { duration: number };
  terminated: boolean;
  active: boolean;
  /** It was ended because the agent's credits had run out. */
  insufficientCredits: boolean;
  expiring: boolean;
  /** It is to stop for want of credits, and has not yet. */
  stop: boolean;
}

export type CampaignStatusById = Partial<Record<string, CampaignListingStatus>>;

const CAMPAIGN_EXPIRING_THRESHOLD = 3;

export function campaignStatusAdapter(status: RawCampaignStatus): CampaignListingStatus {
  const { buttonStatus, daysLeft, campaign } = status;
  const terminated = buttonStatus === PromoteButtonStatus.Terminated;
  const active = buttonStatus === PromoteButtonStatus.Active;
  const insufficientCredits =
    terminated && campaign?.terminatedReason === PromoteTerminatedReason.InsufficientBalance;
  return {
    campaign: campaign ? { ...campaign, duration: Number(campaign.duration) || 0 } : undefined,
    terminated,
    active,
    insufficientCredits,
    expiring: active && typeof daysLeft === 'number' && daysLeft <= CAMPAIGN_EXPIRING_THRESHOLD,
    stop: insufficientCredits && !!campaign?.stopDate && dayjs(campaign.stopDate).diff() >= 0,
    daysLeft,
    buttonStatus,
  };
}

/** Each entry has one member, which is named by the listing. */
export const formattingCampaignListing = (
  entries: readonly Record<string, RawCampaignStatus>[],
): CampaignStatusById =>
  Object.fromEntries(
    entries.map((entry) => {
      const [member] = Object.entries(entry);
      if (!member) throw new Error('A status names no listing.');
      const [listingId, status] = member;
      return [listingId, campaignStatusAdapter(status)];
    }),
  );
