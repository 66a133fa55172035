import { copyText } from '@platform/clipboard';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { nkvPackageAppEnabledAtom } from '../../base/parameterAtoms';
import { sandbox } from '../../data/testing/signIn';
import { StateGroupNotice } from './StateGroupNotice';
import { openLocation } from './testing/openLocation';

jest.mock('@platform/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('../../kit/fields/useStepTexts', () => ({ useStepTexts: () => (key: string) => key }));

test('an agent whose package leaves the state out is told whom to ask', async () => {
  const { store } = await openLocation('my', { statusCode: 'DEL', state: 'selangor' });
  const products = { listingCreation: { features: { stateGroup: 'NKV' } } };
  const body = { data: { entitlements: { products } } };
  sandbox.faults.order({ request: 'entitlements', status: 200, body });
  store.set(nkvPackageAppEnabledAtom, true);
  render(
    <Provider store={store}>
      <StateGroupNotice />
    </Provider>,
  );

  await screen.findByText('Amelia Goh');
  await userEvent.press(screen.getByText('location_state_group_copy'));

  expect(copyText).toHaveBeenCalledWith('Amelia Goh\n+65 6000 1122\namelia.goh@deskora.example');
  expect(screen.getByText('location_state_group_copied')).toBeOnTheScreen();
});
