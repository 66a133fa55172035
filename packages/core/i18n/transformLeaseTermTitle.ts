import { t } from './i18n';

export const transformLeaseTermTitle = (year: number) =>
  t('years_or_more', { ns: 'ListingCreation', year });
