import dayjs from 'dayjs';
import { formatCampaignDate } from './formatCampaignDate';

/** The days that a campaign covers when it starts now. */
export const campaignDurationDate = (days: number) =>
  `${dayjs().format('D MMM')} - ${formatCampaignDate(dayjs().add(days, 'day'), 'D MMM YYYY')}`;
