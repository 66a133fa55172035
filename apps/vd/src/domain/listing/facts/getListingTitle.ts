import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import type { ManagedListing } from '../ManagedListing';

/** How the agent knows the listing. In Thailand it may have a title in either language, or both. */
export function getListingTitle(
  { titles, localizedTitle = '' }: Pick<ManagedListing, 'titles' | 'localizedTitle'>,
  locale: string,
) {
  if (Config.COUNTRY !== Countries.Th) return localizedTitle;
  const byPreference = locale === 'en' ? [titles?.en, titles?.th] : [titles?.th, titles?.en];
  return byPreference.find(Boolean) ?? localizedTitle;
}
