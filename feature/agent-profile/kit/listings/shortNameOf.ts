import type { ListingCard } from '@core/services/marketplace-bff';

/** What kind of home it is stands below: after the name of the project it would only be cut off. */
export const shortNameOf = ({ name = '', typeText }: Partial<ListingCard>) =>
  name.replace(/, (?:\d+-bedroom )?([^,]+)$/, (end, type) => (type === typeText ? '' : end));
