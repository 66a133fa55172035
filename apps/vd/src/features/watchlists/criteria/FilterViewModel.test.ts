import type { AppState } from '@vd/domain/AppState';
import type { Features } from '@vd/domain/features/Features';
import { autorun } from 'mobx';
import { checkVisibilityCondition } from './checkVisibilityCondition';
import { FilterDataService } from './FilterDataService';
import { FilterViewModel } from './FilterViewModel';
import type { ReferenceDataSource } from './ReferenceDataSource';

const formatMessage = ({ id }: { id: string }, values?: object) =>
  values ? `${id} ${JSON.stringify(values)}` : id;

async function openForm(features: Record<string, boolean> = {}, lists?: object) {
  const data = new FilterDataService(
    { locale: 'en' } as AppState,
    { data: features } as unknown as Features,
    {
      getListingReferenceData: lists
        ? async () => lists
        : () => Promise.reject(new Error('offline')),
    } as unknown as ReferenceDataSource,
  );
  await new Promise(setImmediate);
  return new FilterViewModel(data);
}

const idsOf = (form: FilterViewModel) =>
  form.filterComponentList.map(({ attributeId }) => attributeId[0]);

const codesOf = (form: FilterViewModel, id: string, propertyGroupType = 'residential') =>
  form.getValueSet({ formatMessage, id, propertyGroupType }).map(({ code }) => code);

test('each market and listing type has fields of its own', async () => {
  const form = await openForm({ 'tw-filters-agency-others': true });
  expect(idsOf(form)).toEqual(expect.arrayContaining(['rentalType', 'bedrooms', 'availability']));
  expect(idsOf(form)).toContain('agencyLicenseNumber');

  form.updateSelectedValue(true, 'lt_sale');
  form.updateSelectedValue(true, 'pt_gt_commercial');

  expect(form.getSelectedValue('lt_rent')).toBe(false);
  expect(form.getSelectedValue('pt_gt_commercial')).toBe(true);
  expect(idsOf(form)).toContain('tenureCode');
  for (const id of ['rentalType', 'bedrooms', 'availability'])
    expect(idsOf(form)).not.toContain(id);
  expect(idsOf(await openForm())).not.toContain('agencyLicenseNumber');
});

test('a field follows the criteria on which it depends', async () => {
  const form = await openForm();
  const seen: boolean[] = [];
  const stop = autorun(() => {
    seen.push(form.isConditionMatch('with-rooms'));
  });

  form.updateValue(['1'], 'rentalType');
  form.updateValue(['0'], 'rentalType');
  stop();

  expect(seen).toEqual([true, false, true]);
  expect(form.isConditionMatch('unknown', false)).toBe(false);
});

test('another property group drops the types, and any change the notice of a duplicate', async () => {
  const form = await openForm();
  form.updateValue('H', 'propertyTypeGroup');
  form.updateValue(['3A'], 'propertyTypeCode');
  form.isDuplicateCriteria = true;
  form.updateValue('H', 'propertyTypeGroup');
  expect([form.getDefaultValue('propertyTypeCode'), form.isDuplicateCriteria]).toEqual([
    ['3A'],
    true,
  ]);

  form.updateValue('N', 'propertyTypeGroup');

  expect([form.getDefaultValue('propertyTypeCode'), form.isDuplicateCriteria]).toEqual([[], false]);
});

test('an emptied form keeps its market and listing type, a new one begins with homes for rent', async () => {
  const form = await openForm();
  form.updateSelectedValue(true, 'lt_sale');
  form.updateValue('500000', 'minPrice');
  form.setAgentItem({ agentId: 7, agentName: 'Mei Tan' });
  form.registerError({ listingType: 'sale', id: 'minPrice', error: 'too much' });
  expect(form.getSelectionCriteria()).toEqual({
    market: 'residential',
    listingType: 'sale',
    minPrice: 500_000,
    agentIds: '7',
  });

  form.resetListingType();
  expect(form.getSelectionCriteria()).toEqual({ market: 'residential', listingType: 'sale' });
  expect(form.getError('sale').size).toBe(0);

  form.resetAll();
  expect(form.getSelectionCriteria()).toEqual({ market: 'residential', listingType: 'rent' });
});

test('the choices come from the service, and else with the app', async () => {
  const own = await openForm();
  expect(codesOf(own, 'bedrooms')).toEqual(['-1', '0', '1', '2', '3', '4', '5']);
  expect(codesOf(own, 'bathrooms')).toEqual(['-1', '1', '2', '3', '4', '5']);
  expect(codesOf(own, 'floorLevel')).toContain('GRND');
  expect(codesOf(own, 'propertyTypeGroup', 'commercial')).toEqual(['-1', 'O', 'S', 'F', 'G']);
  const types = { formatMessage, id: 'propertyTypeCode', propertyGroupType: 'residential' };
  expect(own.getValueSet({ ...types, propertyType: 'H' })[0]?.description).toContain('"HDB"');
  expect(own.getValueSet({ ...types, propertyType: 'L' })[0]?.description).toContain('"landed"');

  const sky = [{ code: 'SKY', description: 'Sky' }];
  const homes = ['DOME', 'YURT'].map((code) => ({ code, description: code }));
  const fetched = await openForm(
    {},
    {
      ...Object.fromEntries(
        ['floorLevels', 'leaseTerms', 'furnishing', 'unitFeatures', 'facilities'].map((name) => [
          name,
          sky,
        ]),
      ),
      propertyTypeGroups: [{ code: 'N', description: '', children: homes }],
    },
  );
  for (const id of ['floorLevel', 'leaseTerm', 'furnishing', 'unitFeatures', 'projectFeatures']) {
    expect(codesOf(fetched, id, 'commercial')).toEqual(['-1', 'SKY']);
  }
  const found = fetched.getValueSet({ ...types, propertyType: 'N' }).map(({ code }) => code);
  expect(found).toEqual(['-1', 'DOME', 'YURT']);
});

test.each([
  ['contains', '0,1', '1', true],
  ['contains', '10', '10', false],
  ['contains', ['10'], '10', true],
  ['contains', undefined, '1', false],
  ['equals', 3, '3', true],
  ['equals', undefined, '3', false],
  ['not_null', null, undefined, false],
  ['not_null', 0, undefined, true],
] as const)('%s on %j with %j: %s', (operation, value, rightOperand, isMatch) => {
  const clause = { leftOperand: 'x', operation, rightOperand, isVisible: true };
  const later = { ...clause, isVisible: false };
  expect(checkVisibilityCondition({ x: value }, [clause, later], false)).toBe(isMatch);
});
