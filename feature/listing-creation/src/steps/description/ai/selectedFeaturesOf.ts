/*
 * Turns the codes of the chosen furnishings and features into one comma-separated text of their
 * descriptions. It first gathers the reference entries that may be told, by way of their groups,
 * then looks the codes up among them. Codes outside those entries are dropped silently.
 */
import { BuildProfile, type BuildProfileId } from '@core/env';
import type { ListingCreationEntity, ReferenceDataEntity } from '@core/local-database';
import { codesOf } from '../../../draft/details/codesOf';
import { getFieldOptions } from '../../../draft/state';

/** In Singapore only these groups of features are told, in this order. */
const roomGroups = ['RMB', 'SFSEC', 'PARKG', 'VIEW', 'UNQUE'];
const homeGroups = 'EXSPA DIN SFSEC PARKG ENMNT PBATH VIEW UNQUE KIDS'.split(' ');
const workplaceGroups = ['UNTFE', 'BUSS', 'SFSEC', 'PARKG'];

type Draft = Pick<
  ListingCreationEntity,
  | 'unitDetailsRentalType'
  | 'projectCategoryTypeCode'
  | 'unitDetailsFurnishingDetails'
  | 'unitDetailsFeatures'
>;

/** What AI is told of the furnishings and features that the agent has chosen, if there are any. */
export function selectedFeaturesOf(
  draft: Draft,
  references: readonly ReferenceDataEntity[],
  buildProfile: BuildProfileId,
) {
  const isSingapore = buildProfile === BuildProfile.Singapore;
  // A rental type of 'ROOM' changes nothing in other builds.
  const isRoom = isSingapore && draft.unitDetailsRentalType === 'ROOM';

  const entriesIn = (type: string, groupType: string, order?: string[]) => {
    const groups = getFieldOptions(groupType, references).map(({ code }) => code);
    // With an order given, a group must be in both lists to be told; without one, each group of
    // the references is.
    const told = order ? order.filter((code) => groups.includes(code)) : groups;
    return told.flatMap((group) =>
      getFieldOptions(type, references).filter(({ parentCode }) => parentCode === group),
    );
  };
  // For a room in Singapore the furnishing codes are matched against features, so the furnishing
  // lists are not consulted at all.
  const furnishings = isRoom
    ? entriesIn('unitFeatures', 'unitFeatureGroups', roomGroups)
    : entriesIn('furnishingDetails', 'furnishingDetailGroups');
  // Anything but 'R', also a missing category, gets the workplace groups. Outside Singapore the
  // choice has no effect.
  const order = draft.projectCategoryTypeCode === 'R' ? homeGroups : workplaceGroups;
  const features = entriesIn('unitFeatures', 'unitFeatureGroups', isSingapore ? order : undefined);

  // The descriptions come in the order of the codes. An unknown code yields an empty list, which
  // flatMap leaves out.
  const describe = (codes: string | null, entries: ReferenceDataEntity[]) =>
    codesOf(codes).flatMap(
      (code) => entries.find((entry) => entry.code === code)?.description ?? [],
    );
  const descriptions = [
    ...describe(draft.unitDetailsFurnishingDetails, furnishings),
    ...describe(draft.unitDetailsFeatures, features),
  ];
  // With nothing to tell, the joined text is empty and becomes undefined.
  return descriptions.join(',') || undefined;
}
