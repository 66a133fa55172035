import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { render, screen } from '@testing-library/react-native';
import { Bootstrap } from './Bootstrap';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('./SignedIn', () => ({
  SignedIn() {
    const { Text } = jest.requireActual('react-native');
    const { useFeatureToggle } = jest.requireActual('@orl/base/FeatureToggleContext');
    return <Text>{useFeatureToggle().featureFlag.enableTrendwell ? 'Trendwell' : 'Nothing'}</Text>;
  },
}));

test('an agent gets what is switched on also when it could not be read at first', async () => {
  await signIn();
  sandbox.faults.order({ request: 'my-pro-', drop: true });
  render(
    <GraphqlProvider value={newClient()}>
      <Bootstrap />
    </GraphqlProvider>,
  );
  expect(await screen.findByText('Trendwell')).toBeVisible();
  expect(sandbox.requests.filter(({ line }) => line.includes('my-pro-'))).toHaveLength(2);
});
