import { BuildProfile, type BuildProfileId } from '@core/env';
import type { ListingCreationEntity } from '@core/local-database';
import type { ServiceListing, ServiceText } from '../listings-wrapper/ServiceListing';

export const MAX_HEADLINE_LENGTH = 70;

/** The headline of the build's own portal or language, and the other one where there is one. */
export const convertHeadline = (draft: ListingCreationEntity) =>
  textsOf(
    [draft.primaryHeadlineText, draft.primaryHeadlineLocale, draft.primaryHeadlineBrand],
    [draft.secondaryHeadlineText, draft.secondaryHeadlineLocale, draft.secondaryHeadlineBrand],
  ).map((entry) => ({ ...entry, text: entry.text.slice(0, MAX_HEADLINE_LENGTH) }));

export const convertDescription = (draft: ListingCreationEntity) =>
  textsOf(
    [draft.primaryDescriptionText, draft.primaryDescriptionLocale, draft.primaryDescriptionBrand],
    [
      draft.secondaryDescriptionText,
      draft.secondaryDescriptionLocale,
      draft.secondaryDescriptionBrand,
    ],
  );

type Entry = [text: string | null, locale: string | null, brand: string | null];

function textsOf(primary: Entry, secondary: Entry): ServiceText[] {
  if (!primary[0]) throw new Error('A listing needs a headline and a description.');
  return [primary, secondary].flatMap(([text, locale, brand]) =>
    text ? { text: text.trim(), locale, brand } : [],
  );
}

/** The entry that is the primary or the secondary text of this build. */
export function getHeadlineDescription(
  { headlines, descriptions }: Pick<ServiceListing, 'headlines' | 'descriptions'>,
  isPrimary: boolean,
  isHeadline: boolean,
  profile: BuildProfileId,
) {
  const isOwn = ({ locale, brand }: ServiceText) => {
    if (profile === BuildProfile.Thailand) return locale === (isPrimary ? 'th' : 'en');
    return brand === (isPrimary === (profile === BuildProfile.Orlenta) ? 'orl' : 'vd');
  };
  return (isHeadline ? headlines : descriptions)?.find(isOwn);
}
