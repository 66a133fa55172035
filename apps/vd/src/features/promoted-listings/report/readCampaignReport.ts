import type { CampaignDay, CampaignReport } from './CampaignReport';

type Figure = number | string;
type SentDay = Pick<CampaignDay, 'dateTime'> &
  Partial<Record<Exclude<keyof CampaignDay, 'dateTime'>, Figure>>;

type Figures = 'budgetValue' | 'duration' | 'cpm' | 'impressionsCap';

/** On its first day, a campaign has no days yet. */
export interface SentReport
  extends Omit<CampaignReport, Figures | 'listingId' | 'days'>,
    Partial<Record<Figures, Figure>> {
  listingId: Figure;
  days?: SentDay[];
}

const numberOf = (figure: Figure = 0) => Number(figure);

/** A report as the screens know it, whether the service writes its figures as numbers or as texts. */
export const readCampaignReport = ({ days = [], ...report }: SentReport): CampaignReport => ({
  ...report,
  listingId: Number(report.listingId),
  budgetValue: numberOf(report.budgetValue),
  duration: numberOf(report.duration),
  cpm: numberOf(report.cpm),
  impressionsCap: numberOf(report.impressionsCap),
  days: days.map(({ dateTime, appearances, clicks, cost }) => ({
    dateTime,
    appearances: numberOf(appearances),
    clicks: numberOf(clicks),
    cost: numberOf(cost),
  })),
});
