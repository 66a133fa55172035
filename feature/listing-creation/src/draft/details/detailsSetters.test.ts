/*
 * Checks what the setters of the details step leave in a stored draft. Every case goes through
 * write, which opens a draft with given answers, sends new ones to the setter named in the row and
 * returns the draft as it then stands. The tables cover counts changed by presses, sizes and
 * units, chosen features, and the options shown for picking.
 */
import type { ListingCreationEntity } from '@core/local-database';
import type { ObservableUseCase } from '@core/usecase';
import { lastValueFrom } from 'rxjs';
import { openDraft } from '../testing/openDraft';
import * as setters from './detailsSetters';
import { StepperAction } from './stepperOf';

type Answers = Partial<ListingCreationEntity>;
type Setter = keyof typeof setters;
const useCases = { ...setters };
const { Add, Minus } = StepperAction;

/**
 * Several answers are sent to one setter on one draft, so that a case can show how they add up.
 */
async function write(
  name: Setter,
  answers: object[],
  stored: Answers = {},
  buildProfile?: 'sg' | 'my' | 'th',
) {
  const { container, id, draft } = await openDraft(stored, { buildProfile });
  const setter = container.get<ObservableUseCase<[answer: object]>>(useCases[name]);
  // All answers are started before any has finished. Three adds can only reach the expected count
  // if each builds on the write before it, so a setter that read a stale count would fail here.
  await Promise.all(answers.map((answer) => lastValueFrom(setter.invoke({ id, ...answer }))));
  return draft();
}

// Bedrooms pass over 0: from 2, three times minus gives 1, -1 and -1, and a stored 0 goes to -1
// either way. The upper bound holds for adding only: 12 extra rooms drop to 10 on add but go to 11
// on minus.
test.each<[Setter, keyof Answers, stored: number | null, presses: StepperAction[], count: number]>([
  ['SetBedroomUseCase', 'unitDetailsBedrooms', null, [Add], -1],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', null, [Add, Add, Add], 2],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', 2, [Minus, Minus, Minus], -1],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', 0, [Add], -1],
  ['SetBedroomUseCase', 'unitDetailsBedrooms', 0, [Minus], -1],
  ['SetBathroomUseCase', 'unitDetailsBathrooms', null, [Add], 0],
  ['SetBathroomUseCase', 'unitDetailsBathrooms', null, [Minus, Minus], 0],
  ['SetBathroomUseCase', 'unitDetailsBathrooms', 9, [Add, Add], 10],
  ['SetExtraroomUseCase', 'unitDetailsExtrarooms', 12, [Add], 10],
  ['SetExtraroomUseCase', 'unitDetailsExtrarooms', 12, [Minus], 11],
  ['SetLiftCargoUseCase', 'unitDetailsLiftCargo', 98, [Add, Add], 99],
  ['SetLiftPassengerUseCase', 'unitDetailsLiftTotalPassenger', null, [Add, Add], 1],
  ['SetParkingSpotsUseCase', 'unitDetailsParkingSpots', 10, [Add], 10],
  ['SetMaxTenantUseCase', 'unitDetailsMaxTenants', null, [Add], 1],
  ['SetMaxTenantUseCase', 'unitDetailsMaxTenants', 8, [Add, Add], 9],
  ['SetMaxTenantUseCase', 'unitDetailsMaxTenants', 1, [Minus], 1],
])('%s: %s of %j after %j is %j', async (name, field, stored, presses, count) => {
  const answers = presses.map((action) => ({ action }));
  expect((await write(name, answers, { [field]: stored }))[field]).toBe(count);
});

// Sizes lose their fraction except in acres, where 12.75 stays. The Thai rows convert to square
// metres: 2 rai at 1600 give 3200, 3 ngaan at 400 give 1200, 5 sqw at 4 give 20. Without a number
// there is nothing to convert, so the unit stays rai.
test.each<[Setter, answer: object, written: Answers, buildProfile?: 'sg' | 'my' | 'th']>([
  ['SetFloorSizeUseCase', { size: '120.5', unit: 'sqft' }, floor(120, 'sqft')],
  ['SetFloorSizeUseCase', { size: '', unit: 'sqft' }, floor(null, null)],
  ['SetLandAreaUseCase', { size: '12.75', unit: 'acre' }, land(12.75, 'acre')],
  ['SetLandAreaUseCase', { size: '1500.9', unit: 'sqft' }, land(1500, 'sqft')],
  ['SetLandAreaUseCase', { size: '', unit: 'sqft' }, land(null, 'sqft')],
  ['SetLandAreaUseCase', { size: '2', unit: 'rai' }, land(3200, 'sqm'), 'th'],
  ['SetLandAreaUseCase', { size: '3', unit: 'ngaan' }, land(1200, 'sqm'), 'th'],
  ['SetLandAreaUseCase', { size: '5', unit: 'sqw' }, land(20, 'sqm'), 'th'],
  ['SetLandAreaUseCase', { size: '5', unit: 'sqm' }, land(5, 'sqm'), 'th'],
  ['SetLandAreaUseCase', { size: '', unit: 'rai' }, land(null, 'rai'), 'th'],
  ['SetAirConUseCase', { aircon: '0' }, aircon('0', false)],
  ['SetAirConUseCase', { aircon: '24' }, aircon('24', true)],
  ['SetAirConUseCase', { aircon: '' }, aircon('', null)],
  ['SetCeilingHeightUseCase', { ceilingHeight: '3.5' }, { unitDetailsCeilingHeight: 3.5 }],
  ['SetRoomSizeUseCase', { size: '12.5' }, { unitDetailsRoomSizeValue: 12 }],
  ['SetOwnerStayUseCase', { ownerStay: false }, { unitDetailsOwnerStays: false }],
])('%s with %j writes %j', async (...[name, answer, written, buildProfile]) => {
  // Both sizes start at 1, so a null afterwards proves that the setter cleared the value.
  const before = { unitDetailsFloorSizeValue: 1, unitDetailsLandSizeValue: 1 };
  expect(await write(name, [answer], before, buildProfile)).toMatchObject(written);
});

// A single code is added at the end or taken out, while an array replaces the whole list. Choosing
// B again does not double it, stray commas vanish, and a list left empty is stored as null.
test.each<[stored: string | null, choices: object[], chosen: string | null]>([
  ['A,B', [{ code: 'C', checked: true }], 'A,B,C'],
  [
    'A,B',
    [
      { code: 'C', checked: true },
      { code: 'D', checked: true },
    ],
    'A,B,C,D',
  ],
  ['A,B', [{ code: 'B', checked: true }], 'A,B'],
  [',A,,B,', [{ code: 'A', checked: false }], 'B'],
  ['A,B', [{ code: 'X', checked: false }], 'A,B'],
  ['A', [{ code: 'A', checked: false }], null],
  ['A', [{ code: ['K', 'L'] }], 'K,L'],
  ['A', [{ code: [] }], null],
])('of %j, after %j, %j are chosen', async (unitDetailsFeatures, choices, chosen) => {
  const draft = await write('SetUnitFeaturesUseCase', choices, { unitDetailsFeatures });
  expect(draft.unitDetailsFeatures).toBe(chosen);
});

// Null means that nothing was stored yet, so current counts; '' is a stored empty list and yields
// just C. BAL is added beside BALC because whole codes are compared, not parts of the text.
test.each<[stored: string | null, codes: string[], visible: string]>([
  [null, ['C'], 'A,B,C'],
  ['', ['C'], 'C'],
  ['BALC', ['BAL'], 'BALC,BAL'],
  ['X,Y', ['Y'], 'X,Y'],
])('to the visible options %j come %j: %j', async (visibleFeatureOptions, codes, visible) => {
  // The same current goes with every row, yet A and B may appear only where null was stored.
  const answer = { codes, current: ['A', 'B'] };
  const draft = await write('SetVisibleFeatureOptionsUseCase', [answer], { visibleFeatureOptions });
  expect(draft.visibleFeatureOptions).toBe(visible);
});

/**
 * A function declaration is hoisted, so the tables above can already call it.
 */
function floor(unitDetailsFloorSizeValue: number | null, unitDetailsFloorSizeUom: string | null) {
  return { unitDetailsFloorSizeValue, unitDetailsFloorSizeUom };
}
/**
 * The unit cannot be null here, as clearing a land size keeps it.
 */
function land(unitDetailsLandSizeValue: number | null, unitDetailsLandSizeUom: string) {
  return { unitDetailsLandSizeValue, unitDetailsLandSizeUom };
}
function aircon(unitDetailsCentralAirconHours: string, unitDetailsCentralAircon: boolean | null) {
  return { unitDetailsCentralAirconHours, unitDetailsCentralAircon };
}
