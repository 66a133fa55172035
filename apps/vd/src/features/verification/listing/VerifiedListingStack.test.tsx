import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { EDIT_LISTING } from '@vd/base/navigation/routes';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { Button } from 'react-native';
import { VerifiedListingStack } from './VerifiedListingStack';

const Flow = () => <VerifiedListingStack route={{ params: { listingId: 7 } }} />;
const Editor = () => <Button title="Save" onPress={useNavigation().goBack} />;
const routes = { flow: { screen: Flow }, [EDIT_LISTING]: { screen: Editor } };

test('what a listing misses is looked up after each edit, until it can be verified', async () => {
  const store = await launchWithAgent();
  const show = (verificationStatus: string) =>
    act(() => void store.listings.updateListing({ id: 7, verificationStatus }));
  const answer = (missingCriteria?: { code: string }[]) => {
    const body = { isEligible: false, missingCriteria };
    sandbox.faults.order({ request: 'eligibility', status: 200, body });
  };
  show('ineligible');
  answer();
  await renderInApp(
    store,
    <NavigationContainer>
      <RouteStack routes={routes} initialRouteName="flow" />
    </NavigationContainer>,
  );
  await screen.findByText('Not ready for verification');
  await waitFor(() => expect(screen.queryByTestId('tessel-spinner')).toBeNull());

  answer([{ code: 'MISSING_PHOTOS' }]);
  fireEvent.press(screen.getByRole('button', { name: 'Edit listing' }));
  fireEvent.press(await screen.findByText('Save'));
  expect(await screen.findByText('• There are too few photos')).toBeVisible();

  show('eligible');
  expect(screen.queryByText(/^•|^vl\./)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Send documents' }));
  expect(await screen.findByText('Add your documents')).toBeVisible();
});
