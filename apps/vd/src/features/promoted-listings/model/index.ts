export * from './campaignCodes';
export * from './campaignConfig';
export { campaignDurationDate } from './campaignDurationDate';
export { decimalValue, formatCredits, getCampaignCpmValue } from './campaignPrices';
export * from './campaignStatus';
