import { spaceCurrency } from '@core/i18n/format';
import type { ManagedListing } from '../ManagedListing';

/** For questions: several listings may have the same title. The currency stays on one line with its amount. */
export const getTitleWithPrice = (title: string, { price }: Pick<ManagedListing, 'price'>) =>
  [title, price?.pretty && spaceCurrency(price.pretty)].filter(Boolean).join(', ');
