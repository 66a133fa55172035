import dayjs from 'dayjs';

/** The days that a campaign covers when it starts now. */
export const campaignDurationDate = (days: number) =>
  `${dayjs().format('D MMM')} - ${dayjs().add(days, 'day').format('D MMM YYYY')}`;
