import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PROJECT_DETAILS } from '@vd/base/navigation/routes';
import { askedFor, openPage, pickProject, sandbox } from '../testing/openInsights';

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

test('the agent hears when no more transactions could be loaded, and can ask again', async () => {
  const { app, data } = await pickProject('112 Bedok North Street 2');
  data.setInsightType('project');
  data.setFilters({ contractDate: {} });
  await openPage(app, PROJECT_DETAILS);
  await waitFor(() => expect(screen.getAllByText('See more')).toHaveLength(2));
  const showMore = () => {
    const more = screen.getAllByText('See more').at(-1);
    if (more) fireEvent.press(more);
  };
  const shown = () => data.similarSalesTransaction?.salesTransactionsSG?.edges?.length;

  sandbox.faults.order({ request: 'SalesTransactionsSG', status: 400 });
  showMore();
  expect(await screen.findByText('The transactions could not be loaded')).toBeVisible();
  expect(shown()).toBe(20);
  showMore();
  await waitFor(() => expect(shown()).toBeGreaterThan(20));
});
