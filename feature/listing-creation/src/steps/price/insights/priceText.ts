import { t } from '@core/i18n';
import { formatMoney } from '@core/i18n/format';

export const priceText = (price: number) => formatMoney(price, t('currency_sign'));
