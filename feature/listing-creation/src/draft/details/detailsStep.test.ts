/*
 * Opens a draft with given answers and checks what the atoms of the details step make of it: what
 * the screen is told, which answers are refused, and what the tracking event carries. Atoms are
 * handed to show before their values are awaited, and expectations on loaded data sit behind
 * waitFor, because the draft arrives asynchronously.
 */
import type { ListingCreationEntity } from '@core/local-database';
import { waitFor } from '@testing-library/react-native';
import type { Atom } from 'jotai';
import { openDraft } from '../testing/openDraft';
import * as fields from './';
import {
  detailsEventTrackingAtom,
  detailsUIAtom,
  nextActionAtom,
  nextActionResultAtom,
} from './detailsStep';

type Answers = Partial<ListingCreationEntity>;

const hdbSale: Answers = {
  projectCategoryTypeCode: 'R',
  listingTypeCode: 'SALE',
  propertyType: 'H',
  propertySubType: 'HDB',
};
const isRefused = { status: 'failure' };

/**
 * Reads one atom once the draft is there. Until then detailsUIAtom falls back to an empty listing,
 * so the value is taken only after its id matches that of the opened draft.
 */
async function read<Value>(atom: Atom<Value>, ...opening: Parameters<typeof openDraft>) {
  const wizard = await openDraft(...opening);
  wizard.show(atom, detailsUIAtom);
  await waitFor(() => expect(wizard.store.get(detailsUIAtom).id).toBe(wizard.id));
  return wizard.store.get(atom);
}

// Fails as soon as the index exports a name ending in UseCase, which keeps screens on the atoms
// and the setters internal to this folder.
test('the screens reach the fields without their use cases', () => {
  expect(Object.keys(fields).filter((name) => name.endsWith('UseCase'))).toEqual([]);
});

test('a room without a size is refused where the size is entered, and on the way on', async () => {
  const { store, show } = await openDraft({
    ...hdbSale,
    listingTypeCode: 'RENT',
    unitDetailsRentalType: 'ROOM',
  });
  show(fields.setRoomSizeResultAtom, fields.validateRoomSizeResultAtom, nextActionResultAtom);

  // The typed text "0" counts as no size and is refused, while "12" below passes the same check.
  store.set(fields.setRoomSizeActionAtom, '0');
  await waitFor(() =>
    expect(store.get(fields.validateRoomSizeResultAtom)).toMatchObject(isRefused),
  );
  store.set(fields.setRoomSizeActionAtom, '12');
  await waitFor(() =>
    expect(store.get(fields.validateRoomSizeResultAtom)).toMatchObject({ status: 'success' }),
  );

  const goOn = jest.fn();
  store.set(nextActionAtom, goOn);
  // Here true is the outcome of a refused step. Waiting for it first gives the next line its
  // meaning: before the checks have run, goOn would be uncalled in any case.
  await waitFor(() => expect(store.get(nextActionResultAtom)).toBe(true));
  expect(goOn).not.toHaveBeenCalled();
});

test('a ceiling that is too high is refused at the question about high ceilings', async () => {
  const { store, show } = await openDraft({
    projectCategoryTypeCode: 'C',
    listingTypeCode: 'SALE',
    propertySubType: 'FAC',
    unitDetailsIsHighCeiling: true,
  });
  show(fields.setCeilingHeightResultAtom, fields.validateHighCeilingResultAtom);

  // The height is set, but the refusal is expected from the high ceiling check: the two answers
  // are judged together.
  store.set(fields.setCeilingHeightActionAtom, '100');

  await waitFor(() =>
    expect(store.get(fields.validateHighCeilingResultAtom)).toMatchObject(isRefused),
  );
});

// A verified project uses its derived floors, so 12 wins over the agent's 7, and 0 shows as a
// dash. Otherwise the agent's own number shows, or nothing at all.
test.each<[Answers, floors: string | undefined, isEditable: boolean]>([
  [{ projectIsVerified: true, projectDerivedInfoTotalFloors: 12, projectFloors: 7 }, '12', false],
  [{ projectIsVerified: true, projectDerivedInfoTotalFloors: 0 }, '-', false],
  [{ projectFloors: 7 }, '7', true],
  [{}, undefined, true],
])(
  'a building of %j has %j floors; the agent can say so: %s',
  async (answers, floors, isEditable) => {
    expect(await read(detailsUIAtom, answers)).toMatchObject({
      numberOfFloor: floors,
      isNumberOfFloorEditable: isEditable,
    });
  },
);

test('the step tells codes by their names and lists as lists', async () => {
  const answers = {
    unitDetailsHdbTypeCode: '4A',
    unitDetailsFurnishingDetails: 'SOFA,,BED',
    statusCode: 'ACT',
  };
  // Each entry holds the list, the code and the description; the code 4A of the listing is looked
  // up in it.
  const references: [string, string, string][] = [['hdbTypes', '4A', 'Four rooms']];
  const wizard = await openDraft(answers, { references, buildProfile: 'th' });
  wizard.show(detailsUIAtom);

  await waitFor(() =>
    expect(wizard.store.get(detailsUIAtom)).toMatchObject({
      hdbTypeDescription: 'Four rooms',
      furnishingDetails: ['SOFA', 'BED'],
      propertyUse: undefined,
      isFieldEditable: false,
      isActiveListing: true,
      floorSizeMinValue: 1,
      unitNumberIsCheckable: false,
    }),
  );
});

// null is left out as undefined, whereas false is sent as "no".
test('the event of the step tells an answer of no from none', async () => {
  const event = await read(detailsEventTrackingAtom, {
    ...hdbSale,
    listingTypeCode: 'OPT',
    unitDetailsOwnerStays: null,
    unitDetailsPetFriendly: false,
    unitDetailsRamp: true,
    unitDetailsFurnishingDetails: 'SOFA,,BED',
  });

  expect(event).toMatchObject({ label: 'select_unit_details' });
  // The event must carry its own shared payload as well as the fields below. The blank entry
  // between SOFA and BED stays here, although the screen's list drops it.
  expect(event?.payload).toMatchObject({
    ...event?.listingCreationEventPayload,
    type: 'residential',
    intent: 'sale',
    owner_staying: undefined,
    pets: 'no',
    ramps: 'yes',
    furnishing_features: ['SOFA', '', 'BED'],
    unit_features: undefined,
  });
});
