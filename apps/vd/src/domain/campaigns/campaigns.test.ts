import type { CampaignConfigData } from './campaignConfig';
import {
  DEFAULT_CAMPAIGN_CONFIG,
  getDefaultCampaignConfig,
  getEditCampaignConfig,
  withBudget,
  withinLimits,
  withPriority,
} from './campaignConfig';
import { decimalValue, getCampaignCpmValue } from './campaignPrices';
import type { RawCampaignStatus } from './campaignStatus';
import { campaignStatusAdapter, formattingCampaignListing } from './campaignStatus';

const data: CampaignConfigData = {
  priorities: { low: { price: 2.456 }, medium: { price: 10, promo: 5 }, high: { price: 12 } },
  budgets: { medium: { min: 2, max: 40 }, high: { min: 5, max: 80 } },
  defaults: { priority: 'medium', duration: 14, cpm: 9 },
};
const high = { index: 2, key: 'high', label: '', stepLabel: '', price: 12, promo: 0 };

test.each([
  [true, 7.5, 8],
  [true, 7.49, 7],
  [false, 7.456, 7.46],
  [false, 7.454, 7.45],
  [false, undefined, 0],
])('with ad credits %s, %s is rounded to %s', (isPaidByAdCredits, amount, expected) => {
  expect(decimalValue(isPaidByAdCredits, amount)).toBe(expected);
});

test.each([
  [5, 5],
  [10, 10],
  [12, 10],
  [0, 10],
  [Number.NaN, 7],
])('at a price of 10 and a discounted one of %s, %s applies', (promo, expected) => {
  expect(getCampaignCpmValue({ price: 10, promo, defaultsCPM: 7 })).toBe(expected);
});

test('a new campaign has the usual priority, and a budget for a thousand appearances', () => {
  expect(getDefaultCampaignConfig(data, false)).toEqual({
    priorityIndex: 1,
    priorityLabel: 'medium',
    price: 10,
    promo: 5,
    cpm: 5,
    minBudget: 2,
    maxBudget: 40,
    budgetValue: 5,
    dailyAppearanceSearch: '1000',
    duration: 14,
  });
  const unknown = { ...data, defaults: { priority: 'urgent' } };
  expect(getDefaultCampaignConfig(unknown, false)).toMatchObject({
    priorityIndex: -1,
    budgetValue: 0,
    maxBudget: 0,
  });
});

test('an existing campaign keeps what was chosen, at the prices of today', () => {
  const campaign = { priorityLabel: 'high', cpm: '4', budgetValue: '20', impressionsCap: 5000 };
  expect(getEditCampaignConfig(data, campaign, false)).toMatchObject({
    priorityIndex: 2,
    cpm: 12,
    budgetValue: 20,
    dailyAppearanceSearch: '5000',
    duration: 14,
  });
});

test('a new priority brings its own price and budget; a new budget only more appearances', () => {
  const campaign = getDefaultCampaignConfig(data, false);
  const raised = withPriority(withBudget(campaign, 7.25, false), data, high, false);
  expect(raised).toMatchObject({
    priorityIndex: 2,
    price: 12,
    promo: 0,
    cpm: 12,
    minBudget: 5,
    maxBudget: 80,
    budgetValue: 12,
    dailyAppearanceSearch: '1,000',
    duration: 14,
  });
  expect(withBudget({ ...raised, cpm: 4 }, 7.6, true)).toEqual({
    ...raised,
    cpm: 4,
    budgetValue: 8,
    dailyAppearanceSearch: '2,000',
  });
  expect(withBudget(DEFAULT_CAMPAIGN_CONFIG, 0.5, false).dailyAppearanceSearch).toBe('500');
});

test.each([
  [1, false, 2.4],
  [20, false, 20],
  [50, false, 40.6],
  [1, true, 3],
  [4.6, true, 5],
  [50, true, 40],
])('a budget of %s, in ad credits: %s, is brought to %s, which the service takes', (...row) => {
  const [budgetValue, isPaidByAdCredits, expected] = row;
  const limits = { minBudget: 2.4, maxBudget: 40.6 };
  const campaign = { ...getDefaultCampaignConfig(data, false), ...limits, budgetValue };
  expect(withinLimits(campaign, isPaidByAdCredits).budgetValue).toBe(expected);
});

const inAnHour = () => new Date(Date.now() + 3_600_000).toISOString();
const lackOfCredits = (stopDate?: string): RawCampaignStatus => ({
  buttonStatus: 'terminated',
  campaign: { id: 1, terminatedReason: 'insufficientBalance', stopDate },
});

test.each<[string, RawCampaignStatus, object]>([
  ['runs out soon', { buttonStatus: 'active', daysLeft: 3 }, { active: true, expiring: true }],
  ['runs on', { buttonStatus: 'active', daysLeft: 4 }, { active: true, expiring: false }],
  ['says its days in words', { buttonStatus: 'active', daysLeft: '2' }, { expiring: false }],
  ['is yet to stop', lackOfCredits(inAnHour()), { insufficientCredits: true, stop: true }],
  ['has stopped', lackOfCredits('2024-03-01'), { insufficientCredits: true, stop: false }],
  ['stops nobody knows when', lackOfCredits('soon'), { insufficientCredits: true, stop: false }],
])('a campaign that %s is shown so', (_, status, expected) => {
  expect(campaignStatusAdapter(status)).toMatchObject(expected);
});

test('of two states of a listing the later counts', () => {
  const states = [{ 7: { buttonStatus: 'active' } }, { 7: { buttonStatus: 'new' } }] as const;
  expect(formattingCampaignListing(states)[7]?.active).toBe(false);
  expect(() => formattingCampaignListing([{}])).toThrow();
});
