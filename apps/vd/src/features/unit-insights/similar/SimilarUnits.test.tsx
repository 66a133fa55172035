import { act, waitFor } from '@testing-library/react-native';
import { PROJECT_DETAILS } from '../routes';
import { askedFor, openPage, pickProject } from '../testing/openInsights';

test('nothing is asked for under the project that was chosen before', async () => {
  const { app, data } = await pickProject('Parkway Crest');
  data.setInsightType('project');
  data.setFilters({ projectName: 'Old Towers' });
  await openPage(app, PROJECT_DETAILS);
  const asked = (operation: string) =>
    askedFor(operation).flatMap(({ filters }) => filters.projectName?.contains ?? []);
  await waitFor(() => expect(asked('SalesTransactionsSG')).toEqual(['Parkway Crest']));

  act(() => data.setFilters({ projectName: 'Palm Grove' }));
  await waitFor(() => expect(asked('SalesTransactionsSG')).toHaveLength(2));
  act(() => data.setIntentType('Rent'));
  await waitFor(() => expect(asked('RentalTransactionsSG')).toEqual(['Parkway Crest']));
});
