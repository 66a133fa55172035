/*
 * Checks which unit features and furnishing details the step offers, groups and shows, against a
 * small set of reference data. openStep opens a draft, waits for that data and returns readers
 * that reduce the options to their codes, so the tests can compare plain lists. Expected orders
 * follow the descriptions, not the codes.
 */
import type { ListingCreationEntity } from '@core/local-database';
import { AsteriskPlaceholderOutline, BalconyOutline } from '@tessel/icons';
import { waitFor } from '@testing-library/react-native';
import { openDraft } from '../testing/openDraft';
import * as fields from './';
import { ALLOWED_FEATURES_MAP } from './ALLOWED_FEATURES_MAP';

type Opening = Parameters<typeof openDraft>[1];

/**
 * Entries hold list, code, description and, for details, the parent group. CCTV names a group that
 * doesn't exist, so it must not turn up anywhere, and BATH is a group without details.
 */
const references: NonNullable<Opening>['references'] = [
  ['unitFeatureGroups', 'IN', 'Inside'],
  ['unitFeatureGroups', 'OUT', 'Outside'],
  ['unitFeatures', 'PNTRY', 'Pantry', 'IN'],
  ['unitFeatures', 'MTRM', 'Meeting room', 'IN'],
  ['unitFeatures', 'SEAV', 'Sea view', 'OUT'],
  ['unitFeatures', 'BAL', 'Balcony', 'OUT'],
  ['unitFeatures', 'CORN', 'Corner unit', 'OUT'],
  ['unitFeatures', 'CCTV', 'Cameras', 'NOWHERE'],
  ['furnishingDetailGroups', 'LIV', 'Living room'],
  ['furnishingDetailGroups', 'BATH', 'Bathroom'],
  ['furnishingDetails', 'SOFA', 'Sofa', 'LIV'],
  ['furnishingDetails', 'LAMP', 'Lamp', 'LIV'],
];

async function openStep(answers: Partial<ListingCreationEntity>, opening?: Opening) {
  const wizard = await openDraft(answers, { references, ...opening });
  const { featuresAtom, visibleFeatureOptionsAtom, visibleFurnishingOptionsAtom } = fields;
  wizard.show(featuresAtom, visibleFeatureOptionsAtom, visibleFurnishingOptionsAtom);
  // The furnishing options are empty until the reference data arrives, so they serve as the sign
  // that it has.
  await waitFor(() => expect(wizard.store.get(visibleFurnishingOptionsAtom)).not.toEqual([]));
  const codes = (options: { code: string }[]) => options.map(({ code }) => code);
  return {
    ...wizard,
    groups: () =>
      wizard.store.get(featuresAtom).map(({ title, details }) => [title, codes(details)]),
    features: () => codes(wizard.store.get(visibleFeatureOptionsAtom)),
    furnishings: () => codes(wizard.store.get(visibleFurnishingOptionsAtom)),
  };
}

const outside = ['Outside', ['BAL', 'CORN', 'SEAV']];
const everything = [['Inside', ['MTRM', 'PNTRY']], outside];

const room = { projectCategoryTypeCode: 'C', unitDetailsRentalType: 'ROOM' };

// The restriction needs both the market and the rental type to match: the same room in "my" gets
// everything. A group left without features, here Inside, disappears as a whole.
test.each<[Partial<ListingCreationEntity>, 'sg' | 'my', groups: unknown]>([
  [room, 'sg', [outside]],
  [room, 'my', everything],
  [{ projectCategoryTypeCode: 'R' }, 'sg', everything],
])('a listing of %j in %s can have %j', async (answers, buildProfile, groups) => {
  ALLOWED_FEATURES_MAP.sg_ROOM = ['BAL', 'CORN', 'SEAV'];
  const step = await openStep(answers, { buildProfile });
  await waitFor(() => expect(step.groups()).toEqual(groups));
  // The map is shared by the whole module, so the entry is removed before the next case runs.
  delete ALLOWED_FEATURES_MAP.sg_ROOM;
});

test('options have icons', async () => {
  const { store } = await openStep({});
  // Skips the Inside group and takes the first two of Outside, sorted as Balcony, Corner unit, Sea
  // view.
  const [, { details: [balcony, corner] = [] } = {}] = store.get(fields.featuresAtom);
  expect(balcony?.icon).toBe(BalconyOutline);
  expect(corner?.icon).not.toBe(AsteriskPlaceholderOutline);
  expect(store.get(fields.furnishingsAtom)[0]?.details[0]?.icon).toBe(AsteriskPlaceholderOutline);
});

// Without a stored request the usual features show, and chosen ones are added. A stored request
// replaces the usual ones. GONE has no option and is dropped, and SEAV, both asked for and chosen,
// shows once.
test.each<[stored: string | null, chosen: string | null, visible: string[]]>([
  [null, null, ['BAL', 'MTRM', 'PNTRY']],
  [null, 'SEAV,GONE', ['BAL', 'MTRM', 'PNTRY', 'SEAV']],
  ['', 'SEAV', ['SEAV']],
  ['SEAV,CORN', 'SEAV', ['CORN', 'SEAV']],
])('of the features %j asked for and %j chosen, %j show', async (stored, chosen, visible) => {
  const step = await openStep({ visibleFeatureOptions: stored, unitDetailsFeatures: chosen });
  await waitFor(() => expect(step.features()).toEqual(visible));
});

test('the first furnishing of each group shows, and what the agent adds stays with it', async () => {
  const step = await openStep({});
  // Lamp sorts before Sofa, so it is the first of its group; the empty Bathroom group adds
  // nothing.
  expect(step.furnishings()).toEqual(['LAMP']);

  step.show(fields.setVisibleFurnishingOptionsResultAtom);
  step.store.set(fields.setVisibleFurnishingOptionsActionAtom, ['SOFA']);

  await waitFor(() => expect(step.furnishings()).toEqual(['LAMP', 'SOFA']));
  // Only SOFA was sent, yet LAMP is stored too: once a request is stored, the usual options no
  // longer apply, so LAMP would vanish without this.
  expect((await step.draft()).visibleFurnishingOptions).toBe('LAMP,SOFA');
});
