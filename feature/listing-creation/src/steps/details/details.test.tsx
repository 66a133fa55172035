/*
 * Renders five sections of the details step in a wizard and checks which titles show, how typed
 * values are limited and what reaches the draft. Each test calls `open` with the answers that
 * differ from a let flat, acts through test ids and, where saving matters, waits for the draft
 * with `keeps`.
 */
import type { ListingCreationEntity } from '@core/local-database';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { showInWizard } from '../../kit/frame/testing/showInWizard';
import { FloorDetails, Parking, Rooms, Size, UnitFeatures } from './sections';

/**
 * The fourth entry ties a feature to its group: `BAL` and `SEAV` both belong to `OUT`.
 */
const references: [string, string, string, string?][] = [
  ['unitFeatureGroups', 'OUT', 'Views'],
  ['unitFeatures', 'BAL', 'Balcony', 'OUT'],
  ['unitFeatures', 'SEAV', 'Sea view', 'OUT'],
];
const flat = { projectCategoryTypeCode: 'R', listingTypeCode: 'RENT', propertySubType: 'CONDO' };

/** The step of a flat that is let. */
async function open(answers: Partial<ListingCreationEntity> = {}, market: 'sg' | 'th' = 'sg') {
  // `answers` is spread last, so a test can override the flat, as the land test does with `RLAND`.
  const wizard = await openWizard({ ...flat, ...answers }, {}, market, references);
  await showInWizard(
    wizard,
    <>
      <Rooms />
      <Size />
      <FloorDetails />
      <Parking />
      <UnitFeatures />
    </>,
  );
  // Polls, because an answer may reach the draft some time after the key press; only the fields in
  // `wanted` are compared.
  const keeps = (wanted: object) =>
    waitFor(async () => expect(await wizard.draft()).toMatchObject(wanted));
  return { keeps, user: userEvent.setup() };
}
const get = (testID: string) => screen.getByTestId(testID);
const titles = () => screen.getAllByRole('heading').map(({ props }) => props.children);

test('a section shows where one of its fields applies', async () => {
  await open();
  expect(titles()).toEqual(['Rooms', 'Size', 'Floor', 'Parking']);
});

test('land has neither rooms nor floors', async () => {
  await open({ propertySubType: 'RLAND', propertyType: 'L' });
  expect(titles()).toEqual(['Size']);
});

test('nothing stands beneath the title of the floors that a known house lacks', async () => {
  // A verified project without a floor count has nothing to tell, and as no other floor field
  // applies, the whole section goes.
  const house = { propertySubType: 'TOWN', propertyType: 'L', projectIsVerified: true };
  await open(house, 'th');
  expect(titles()).not.toContain('Floor');
  expect(titles()).toContain('Parking');
});

test('floors are counted from 1 to 150, and fees kept with their currency', async () => {
  const { keeps, user } = await open({ parkingFee: 'S$90' });
  // The third digit would make 151, which the field lowers to 150.
  await user.type(get('test-number-of-floor-input-input'), '151');
  await keeps({ projectFloors: 150 });
  await user.clear(get('test-number-of-floor-input-input'));
  await keeps({ projectFloors: null });

  // The currency is left out on display and put back on saving: `S$90` shows as 90, and a typed
  // 1500 is kept as `S$1500`.
  const fee = get('test-parking-fees-input-input');
  expect(fee).toHaveDisplayValue('90');
  await user.clear(fee);
  await keeps({ parkingFee: null });
  await user.type(fee, '1500');
  await keeps({ parkingFee: 'S$1500' });
});

test('a floor size below the least is told what it must come to', async () => {
  const { user } = await open();
  await user.type(get('test-floor-size-input-input'), '49');
  expect(await screen.findByText('The floor size must be at least 50')).toBeOnTheScreen();
});

test('the floors of a known project are only told', async () => {
  await open({ projectIsVerified: true, projectDerivedInfoTotalFloors: 12 });
  expect(screen.getByText('12')).toBeOnTheScreen();
  expect(screen.queryByTestId('test-number-of-floor-input-input')).toBeNull();
});

test('features are chosen on the step, or from the whole list once it is applied', async () => {
  const { keeps, user } = await open();
  await user.press(get('test-unit-features-chip-BAL'));
  await keeps({ unitDetailsFeatures: 'BAL' });
  // Sea view is not offered at first, so its chip at the end shows that applying added it.
  expect(screen.queryByTestId('test-unit-features-chip-SEAV')).toBeNull();

  await user.press(get('test-unit-features-more'));
  await user.press(get('test-unit-features-modal-chip-BAL'));
  await user.press(get('test-unit-features-modal-chip-SEAV'));
  // Ticks in the modal stay there until applied, so the draft still holds `BAL`.
  await keeps({ unitDetailsFeatures: 'BAL' });
  await user.press(get('test-unit-features-modal-apply'));

  await keeps({ unitDetailsFeatures: 'SEAV' });
  expect(get('test-unit-features-chip-SEAV')).toBeChecked();
});
