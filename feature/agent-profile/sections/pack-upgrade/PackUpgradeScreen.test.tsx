import { screen } from '@testing-library/react-native';
import { launch, sandbox } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { PackUpgradeScreen } from './PackUpgradeScreen';

const request = 'GET .*/account-manager';
const support = ['Customer support'];

test.each([
  ['as the service sends one', undefined, ['Daniel Koh', '+6580001234', /^daniel\.koh@/]],
  [
    'without a number',
    { status: 200, body: { owner: { name: 'Ann', email: 'ann@x.example' } } },
    ['Ann', 'ann@x.example'],
  ],
  ['who cannot be reached', { status: 200, body: { owner: { name: 'Ann' } } }, support],
  ['whom nobody knows', { status: 404 }, support],
])('an account manager %s', async (_, answer, texts) => {
  if (answer) sandbox.faults.order({ request, ...answer });
  const { store } = launch();
  await showInProfile(store, <PackUpgradeScreen />);

  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen();
});
