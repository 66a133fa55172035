import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RouteStack } from '@vd/shell/navigation/RouteStack';
import { renderInApp } from '@vd/shell/testing/renderInApp';
import { launchWithAgent, sandbox } from '@vd/state/testing/sandbox';
import { VerifiedListingStack } from './VerifiedListingStack';

const Flow = () => <VerifiedListingStack route={{ params: { listingId: 7 } }} />;

test.each([{ missingCriteria: [{ code: 'MISSING_UNIT_NO' }] }, {}])(
  'a listing that misses something, such as %j, can be verified once it is mended',
  async (reply) => {
    const store = await launchWithAgent();
    const show = (verificationStatus: string) =>
      act(() => void store.listings.updateListing({ id: 7, verificationStatus }));
    show('ineligible');
    const body = { isEligible: false, ...reply };
    sandbox.faults.order({ request: 'eligibility', status: 200, body });
    await renderInApp(
      store,
      <NavigationContainer>
        <RouteStack routes={{ flow: { screen: Flow } }} initialRouteName="flow" />
      </NavigationContainer>,
    );
    await screen.findByText('Not ready for verification');
    await waitFor(() => expect(screen.queryByTestId('tessel-spinner')).toBeNull());
    const missing = () => screen.queryAllByText('• The unit number is missing');
    expect(missing()).toHaveLength(reply.missingCriteria?.length ?? 0);

    show('eligible');
    expect(missing()).toHaveLength(0);
    expect(screen.queryByText(/^vl\./)).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: 'Send documents' }));
    expect(await screen.findByText('Add your documents')).toBeVisible();
  },
);
