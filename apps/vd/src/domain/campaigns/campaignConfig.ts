import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';
import { decimalValue, estimateAppearances, getCampaignCpmValue } from './campaignPrices';

/** What a campaign of a listing can be, as the service sends it. */
export interface CampaignConfigData {
  /** By priority, the lowest first. Prices are those of a thousand appearances. */
  priorities?: Partial<Record<string, { price?: number; promo?: number }>>;
  /** What a day can cost, by priority. */
  budgets?: Partial<Record<string, { min: number; max: number }>>;
  defaults?: { priority?: string; duration?: number; cpm?: number };
}

/** A campaign that is being set up. */
export interface CampaignConfig {
  /** -1 for a priority that the service does not offer. */
  priorityIndex: number;
  price: number;
  /** 0 when there is no discount. */
  promo: number;
  /** The price that applies to a thousand appearances. */
  cpm: number;
  minBudget: number;
  maxBudget: number;
  /** Credits for a day. */
  budgetValue: number;
  dailyAppearanceSearch: string;
  /** In days. */
  duration: number;
  priorityLabel: string;
}

/** A campaign that exists, as far as it can be changed. */
export interface ExistingCampaign {
  priorityLabel?: string | null;
  duration?: number;
  cpm?: number | string;
  budgetValue: number | string;
  impressionsCap: number;
}

export interface PriorityStep {
  index: number;
  key: string;
  label: string;
  stepLabel: string;
  price: number;
  promo: number;
}

export const MIN_DURATION = 3;
export const MAX_DURATION = 30;

/** Holds the place until a listing's own configuration has come. Nothing is sold by it. */
export const DEFAULT_CAMPAIGN_CONFIG: Readonly<CampaignConfig> = {
  priorityIndex: 1,
  price: 1,
  promo: 0,
  cpm: 1,
  minBudget: 1,
  maxBudget: 10,
  budgetValue: 5,
  dailyAppearanceSearch: '1000',
  duration: MIN_DURATION,
  priorityLabel: 'high',
};

export const formattedPriorityConfigData = (data?: CampaignConfigData): PriorityStep[] =>
  Object.entries(data?.priorities ?? {}).map(([key, { price = 0, promo = 0 } = {}], index) => {
    const stepLabel = capitalizeFirstLetter(key);
    return { index, key, label: `${stepLabel} Priority`, stepLabel, price, promo };
  });

/** What a priority costs, and the budgets that it allows. */
function termsOf(
  { priorities = {}, budgets = {} }: CampaignConfigData,
  priorityLabel: string,
  defaultsCPM: number | undefined,
  isPaidByAdCredits: boolean,
) {
  const price = decimalValue(isPaidByAdCredits, priorities[priorityLabel]?.price);
  const promo = decimalValue(isPaidByAdCredits, priorities[priorityLabel]?.promo);
  const { min: minBudget = 0, max: maxBudget = 0 } = budgets[priorityLabel] ?? {};
  const cpm = getCampaignCpmValue({ defaultsCPM, promo, price });
  return { priorityLabel, price, promo, cpm, minBudget, maxBudget };
}

const indexOf = ({ priorities = {} }: CampaignConfigData, priority: string) =>
  Object.keys(priorities).indexOf(priority);

/** The campaign that an agent starts from. Its budget buys a thousand appearances a day. */
export function getDefaultCampaignConfig(
  data: CampaignConfigData | undefined,
  isPaidByAdCredits: boolean,
): CampaignConfig {
  if (!data) return DEFAULT_CAMPAIGN_CONFIG;
  const { priority = '', duration = 0, cpm } = data.defaults ?? {};
  const terms = termsOf(data, priority, cpm, isPaidByAdCredits);
  return {
    ...terms,
    priorityIndex: indexOf(data, priority),
    budgetValue: terms.cpm,
    dailyAppearanceSearch: DEFAULT_CAMPAIGN_CONFIG.dailyAppearanceSearch,
    duration,
  };
}

/** A campaign that exists, to be changed at the prices of today. */
export function getEditCampaignConfig(
  data: CampaignConfigData | undefined,
  campaign: ExistingCampaign | undefined,
  isPaidByAdCredits: boolean,
): CampaignConfig {
  if (!data || !campaign) return DEFAULT_CAMPAIGN_CONFIG;
  const { priorityLabel, duration, cpm, budgetValue, impressionsCap } = campaign;
  const { defaults = {} } = data;
  const priority = priorityLabel || defaults.priority || '';
  return {
    ...termsOf(data, priority, Number(cpm) || defaults.cpm, isPaidByAdCredits),
    priorityIndex: priorityLabel ? indexOf(data, priorityLabel) : 0,
    budgetValue: Number(budgetValue),
    dailyAppearanceSearch: String(impressionsCap),
    duration: duration || defaults.duration || 0,
  };
}

/** The campaign at another priority: with its price, and again a thousand appearances a day. */
export function withPriority(
  campaign: CampaignConfig,
  data: CampaignConfigData | undefined,
  { index, key }: PriorityStep,
  isPaidByAdCredits: boolean,
): CampaignConfig {
  const terms = termsOf(data ?? {}, key, campaign.cpm, isPaidByAdCredits);
  return {
    ...campaign,
    ...terms,
    priorityIndex: index,
    budgetValue: terms.cpm,
    dailyAppearanceSearch: estimateAppearances(terms.cpm, terms.cpm),
  };
}

/** The budgets that can be chosen: ad credits are spent whole. */
export const budgetLimits = (
  { minBudget, maxBudget }: CampaignConfig,
  isPaidByAdCredits: boolean,
): [least: number, most: number] =>
  isPaidByAdCredits ? [Math.ceil(minBudget), Math.floor(maxBudget)] : [minBudget, maxBudget];

/** The campaign with a budget that the service takes: prices and limits change while it runs. */
export function withinLimits(campaign: CampaignConfig, isPaidByAdCredits: boolean) {
  const { budgetValue } = campaign;
  const [least, most] = budgetLimits(campaign, isPaidByAdCredits);
  const wanted = isPaidByAdCredits ? Math.round(budgetValue) : budgetValue;
  const budget = Math.max(least, Math.min(wanted, most || wanted));
  return budget === budgetValue ? campaign : withBudget(campaign, budget, isPaidByAdCredits);
}

export function withBudget(
  campaign: CampaignConfig,
  budget: number,
  isPaidByAdCredits: boolean,
): CampaignConfig {
  const budgetValue = isPaidByAdCredits ? Math.round(budget) : budget;
  const dailyAppearanceSearch = estimateAppearances(budgetValue, campaign.cpm);
  return { ...campaign, budgetValue, dailyAppearanceSearch };
}
