import { numberWithCommas } from '@vd/base/utilities/numbers';

/** An amount in whole ad credits, or in hundredths of a Crest credit. */
export function decimalValue(isPaidByAdCredits: boolean, amount = 0) {
  return isPaidByAdCredits ? Math.round(amount) : Math.round(amount * 100) / 100;
}

export const formatCredits = (isPaidByAdCredits: boolean, amount: number) =>
  amount.toFixed(isPaidByAdCredits ? 0 : 2);

interface Prices {
  defaultsCPM?: number;
  promo?: number;
  price?: number;
}

/** The price that applies to a thousand appearances. */
export function getCampaignCpmValue({ defaultsCPM = 0, promo = 0, price = 0 }: Prices) {
  if (promo > 0 && promo < price) return promo;
  // Neither holds for what is no number.
  return promo <= 0 || promo >= price ? price : defaultsCPM;
}

/** How often a listing is shown a day for this budget. */
export const estimateAppearances = (budget: number, cpm: number) =>
  numberWithCommas(cpm > 0 ? Math.round((budget / cpm) * 1000) : 0);
