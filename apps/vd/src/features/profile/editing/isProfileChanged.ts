import type { ProfileData } from '@vd/domain/account/ProfileData';

/** Everything that an agent can change. */
function valuesOf({ description, jobTitle, website, agency, webUser }: ProfileData) {
  const { street1, street2, fax, city, postcode, region, mobile, lineId } =
    webUser?.person?.contactInformation ?? {};
  return [
    description,
    street2,
    street1,
    jobTitle,
    fax?.subscriberNumber,
    website,
    agency?.id,
    city,
    postcode,
    region?.code,
    mobile?.countryCode,
    mobile?.subscriberNumber,
    lineId,
  ];
}

export function isProfileChanged(copy: ProfileData, stored: ProfileData) {
  const before = valuesOf(stored);
  return valuesOf(copy).some((value, index) => value !== before[index]);
}
