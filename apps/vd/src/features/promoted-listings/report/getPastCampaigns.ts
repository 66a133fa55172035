import { PromoteStatusCode } from '../model';
import type { CampaignReport } from '../stores/CampaignReport';

export const getPastCampaigns = (campaigns: readonly CampaignReport[] = []) =>
  campaigns.filter(({ statusCode }) => statusCode !== PromoteStatusCode.Active);
