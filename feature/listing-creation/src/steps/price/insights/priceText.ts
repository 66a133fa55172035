import { t } from '@core/i18n';

export const priceText = (price: number) =>
  `${t('currency_sign')} ${Math.round(price).toLocaleString()}`;
