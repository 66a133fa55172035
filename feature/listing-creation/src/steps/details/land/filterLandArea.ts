import { withDecimalPoint } from '@core/i18n';
import { wholeOf } from '../../fields/wholeOf';

const maxDigits = 8;

/** What stays of a typed land area; nothing when it is too long. Only acres have decimals. */
export function filterLandArea(typed: string, unit?: string) {
  const [whole = '', ...others] =
    unit === 'acre'
      ? withDecimalPoint(typed)
          .replace(/[^\d.]/g, '')
          .split('.')
      : [wholeOf(typed)];
  const decimals = others.join('').slice(0, 2);
  if (whole.length + decimals.length > maxDigits) return undefined;
  return others.length > 0 ? `${whole}.${decimals}` : whole;
}
