import type { ReferenceDataSource } from '../../criteria/ReferenceDataSource';
import { MRT_LINES } from './MRT_LINES';
import { MRTDataService } from './MRTDataService';
import { MultiselectViewModel } from './MultiselectViewModel';
import { SearchByMRTViewModel } from './SearchByMRTViewModel';
import { SelectDistrictsViewModel } from './SelectDistrictsViewModel';

const districts = [
  { code: '01', description: 'Boat Quay' },
  { code: '02', description: 'Chinatown' },
];

test('the entry for all places comes and goes with the chosen ones', async () => {
  const model = new MultiselectViewModel('All districts', async () => districts);
  await model.fetchData();
  expect(model.displayedData.map(({ code }) => code)).toEqual(['-1', '01', '02']);

  model.toggleSelection('01');
  expect([model.selectedCodes, model.isPartiallySelected]).toEqual([['-1', '01'], true]);
  model.toggleSelection('02');
  expect([model.selectedItems, model.isPartiallySelected]).toEqual([districts, false]);
  model.toggleSelection('01');
  expect(model.selectedCodes).toEqual(['-1', '02']);
  model.toggleSelection('02');
  expect(model.selectedCodes).toEqual([]);

  model.setSelectedCodes(['02', 'gone']);
  model.changeText('boat');
  expect([model.selectedItems, model.displayedData]).toEqual([[districts[1]], []]);
  model.changeText('Boat ');
  expect(model.displayedData).toEqual([districts[0]]);
});

test('places that could not be loaded are asked for again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(districts);
  const model = new MultiselectViewModel('All districts', load);
  await model.fetchData();
  expect([model.hasFailed, model.data.length]).toEqual([true, 1]);
  await model.fetchData();
  expect([model.hasFailed, model.data.length]).toEqual([false, 3]);
});

test('stations are found by whole codes alone', () => {
  const mrt = new MRTDataService(MRT_LINES.en ?? []);

  expect(mrt.formatCodesToNamesAndIds(['EW2', 'NS1', 'EW24', 'XX9'])).toEqual({
    ids: ['EW2/DT32', 'NS1/EW24'],
    names: ['Tampines', 'Jurong East'],
  });
});

test('stations are chosen one by one or by the line, and found again in a location', () => {
  const mrt = new MRTDataService(MRT_LINES.en ?? []);
  const model = new SearchByMRTViewModel(mrt);
  model.loadData({ objectType: 'SINGLE_MRT_STATION', objectId: 'NS1/EW24, CC2', displayText: '' });
  expect(model.selectedIds).toEqual(['NS1/EW24', 'CC2']);

  const [northSouth, eastWest] = mrt.data;
  if (!northSouth || !eastWest) throw new Error('There are no lines.');
  expect([model.countOf(northSouth), model.countOf(eastWest)]).toEqual([1, 1]);
  model.toggleLine(northSouth);
  expect(model.countOf(northSouth)).toBe(northSouth.stations.length);
  model.toggleLine(northSouth);
  expect(model.selectedIds).toEqual(['CC2']);

  model.changeText('bugIS ');
  expect(model.displayedData).toEqual([{ id: 'EW12/DT14', name: 'Bugis' }]);
});

const state = [
  {
    code: 'D1',
    description: 'Petaling',
    areas: [
      { code: 'A1', description: 'Subang' },
      { code: 'A2', description: 'Damansara' },
    ],
  },
  { code: 'D2', description: 'Klang', areas: [{ code: 'A3', description: 'Meru' }] },
];

const chosen = ({ districts: entries }: SelectDistrictsViewModel) =>
  entries
    .flatMap((one) => [one, ...one.expandedData].filter(({ checked }) => checked))
    .map(({ code }) => code);

test('one district is chosen at a time, with the areas that the location names', async () => {
  const model = new SelectDistrictsViewModel({
    getDistricts: async () => state,
  } as unknown as ReferenceDataSource);
  const autoSuggestionItem = {
    objectType: 'STATE',
    objectId: 'A2, D1, S',
    displayText: 'Damansara, Petaling, Selangor',
  };
  await model.loadData('S', { autoSuggestionItem });
  expect(chosen(model)).toEqual(['D1', 'A2']);

  model.toggleDistrictSelection(state[0]);
  expect(chosen(model)).toEqual(['D1', 'A1', 'A2']);
  model.toggleDistrictSelection(state[0]);
  expect(chosen(model)).toEqual(['D1']);
  model.toggleDistrictSelection(state[1]);
  expect(chosen(model)).toEqual(['D2', 'A3']);

  model.changeText('sUBang ');
  expect(model.searchData).toEqual([
    { code: 'A1', description: 'Subang', subItem: { code: 'D1', description: 'Petaling' } },
  ]);
});

test('districts that cannot be loaded are not awaited for ever', async () => {
  const model = new SelectDistrictsViewModel({
    getDistricts: () => Promise.reject(new Error('offline')),
  } as unknown as ReferenceDataSource);
  expect(model.isLoading).toBe(true);
  await model.loadData('S');
  expect([model.isLoading, model.hasFailed]).toEqual([false, true]);
});
