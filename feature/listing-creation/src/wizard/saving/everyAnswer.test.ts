import type { BuildProfileId } from '@core/env';
import { withoutNulls } from '@core/http/withoutNulls';
import { FieldName, getFieldsConfig, type ListingCreationEntity } from '@core/local-database';
import { listingCreationTableScheme } from '@core/local-database/entities/ListingCreationEntity';
import { waitFor } from '@testing-library/react-native';
import { constructCreateListingPayload } from '../../data/payload/constructCreateListingPayload';
import { draftOfListing } from '../../data/payload/draftOfListing';
import { isFieldVisible } from '../../data/rules/isFieldVisible';
import { listingAtom } from '../../draft/listingAtoms';
import { currentUserResultAtom } from '../../draft/resultAtoms';
import { fieldsVisibilityAtom } from '../../draft/visibility/fieldsVisibilityAtom';
import { openWizard } from '../../kit/frame/testing/openWizard';

type Draft = Partial<ListingCreationEntity>;

/** What the database gives back for a 1 tells the type of a field. */
const ones: Record<string, unknown> = listingCreationTableScheme.entityOf(
  listingCreationTableScheme.columnNames.map(() => 1),
);

/** An answer to every question, told from all others by its text where it has one. */
const answers: Draft = {
  ...Object.fromEntries(
    Object.values(FieldName).map((field) => {
      const type = typeof ones[field];
      if (type === 'boolean') return [field, true];
      return [field, type === 'number' ? field.length : `of ${field}`];
    }),
  ),
  datesAvailable: new Date('2027-03-05T04:00:00Z'),
  datesAuction: null,
  auctionDateToggled: false,
  listingTypeSubTypeCode: null,
  projectIsVerified: false,
  projectLocationId: null,
  propertyName: 'Taman Sri',
  locationText: 'Taman Sri',
  tenure: 'L',
  completionYear: '2011',
  township: 'other',
  listingInTownship: null,
  hdbEstate: '14',
  locationAddressFloor: '05',
  bumiLot: 'true',
  parkingFee: '1500',
  unitDetailsSellerResidency: 'SPR',
  primaryHeadlineLocale: 'th',
  primaryDescriptionLocale: 'th',
  secondaryHeadlineLocale: 'en',
  secondaryDescriptionLocale: 'en',
};
const [vd, orl] = ['vd', 'orl'].map((own) => ({
  primaryHeadlineBrand: own,
  primaryDescriptionBrand: own,
  secondaryHeadlineBrand: own === 'vd' ? 'orl' : 'vd',
  secondaryDescriptionBrand: own === 'vd' ? 'orl' : 'vd',
}));

const flat = { projectCategoryTypeCode: 'R', propertyType: 'H', propertySubType: 'HDB' };
const house = { projectCategoryTypeCode: 'R', propertyType: 'L', propertySubType: 'BUNG' };
const factory = { projectCategoryTypeCode: 'C', propertyType: 'I', propertySubType: 'FAC' };
const kinds: Draft[] = [
  { ...flat, listingTypeCode: 'SALE' },
  { ...flat, listingTypeCode: 'RENT', unitDetailsRentalType: 'ROOM' },
  { ...house, listingTypeCode: 'SALE' },
  { ...factory, listingTypeCode: 'RENT' },
];
/** The service tells them from the kind of property. */
const known: FieldName[] = ['projectCategoryTypeCode', 'propertyType'];

test.each(
  (['sg', 'my', 'th', 'orl'] as const).flatMap((profile) =>
    kinds.map((kind): [BuildProfileId, Draft] => [profile, kind]),
  ),
)(
  'in %s every answer about %j is there when the listing is opened again',
  async (profile, kind) => {
    const brands = profile === 'orl' ? orl : vd;
    const company = { accountType: 'CORPORATE' };
    const wizard = await openWizard({ ...answers, ...brands, ...kind }, company, profile);
    const { store } = wizard;
    wizard.show(fieldsVisibilityAtom);
    await waitFor(() => expect(store.get(currentUserResultAtom)?.status).toBe('success'));
    await waitFor(() => expect(store.get(listingAtom)).toBeDefined());

    const draft = await wizard.draft();
    const payload = constructCreateListingPayload(draft, store.get(fieldsVisibilityAtom), profile);
    const listing = { id: 1, ...withoutNulls(JSON.parse(JSON.stringify(payload))) };
    const asked = Object.values(FieldName).filter(
      (field) => !known.includes(field) && isFieldVisible(field, draft, getFieldsConfig(profile)),
    );
    const of = (it: Draft) =>
      Object.fromEntries(asked.map((field) => [field, it[field as keyof Draft] ?? null]));
    expect(of(draftOfListing(listing, profile))).toEqual(of(draft));
  },
);
