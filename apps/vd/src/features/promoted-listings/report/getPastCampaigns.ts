import type { CampaignReport } from '@vd/domain/campaigns/CampaignReport';
import { PromoteStatusCode } from '@vd/domain/campaigns/campaignCodes';

export const getPastCampaigns = (campaigns: readonly CampaignReport[] = []) =>
  campaigns.filter(({ statusCode }) => statusCode !== PromoteStatusCode.Active);
