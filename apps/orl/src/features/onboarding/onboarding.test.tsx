/*
 * Runs `Prompts` inside the real providers, with a test client and a sandbox for the service, and
 * checks who sees the slides, the tip or the permission prompt. `Tip` copies the tip's state into
 * `mayShowTip`, which the tests read after waiting. What is stored lives on between two calls of
 * `open` in one test, and this is how "only once" is tested.
 */
import { Notification } from '@orl/base/application/Notification';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { FeatureToggleContext } from '@orl/base/FeatureToggleContext';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { AppStateProvider, useAppStates } from '@orl/domain/session/AppStateProvider';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { links } from '@platform/links';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Prompts } from './Prompts';

const { getItem, setItem, removeItem, KEY } = StringifyAsyncStorage;
const firstSlide = 'One credit for all upgrades';

let mayShowTip: boolean;
function Tip() {
  mayShowTip = useAppStates().displayRemainingCreditsTooltip;
  return null;
}

/**
 * The defaults make the agent one who gets the slides: the prices are active and the first day
 * lies long before the package began.
 */
function open({ isActive = true, firstDay = '2000-01-01' } = {}) {
  const featureFlag = {
    repricingActivation: isActive,
    repricingOnBoardingSubscriptionStartDate: firstDay,
  };
  return render(
    <FeatureToggleContext value={{ featureFlag }}>
      <GraphqlProvider value={newClient()}>
        <AppStateProvider>
          <Tip />
          <Prompts />
        </AppStateProvider>
      </GraphqlProvider>
    </FeatureToggleContext>,
  );
}

beforeEach(async () => {
  await signIn();
  // Stored false means that the tip at the listings is over, so it can't hold back the other
  // prompts.
  await setItem(KEY.listingsV3OnboardingTooltip, false);
  // With the permission granted, `Prompts` goes straight on to the prices.
  jest.spyOn(Notification, 'requestPermission').mockResolvedValue(true);
});

test('an agent with the new prices reads the slides once, and then may get the tip', async () => {
  const first = open();
  expect(await screen.findByText(firstSlide)).toBeVisible();
  expect(mayShowTip).toBe(false);
  // Each slide has its own close button, so there may be several; the first belongs to the first
  // slide.
  fireEvent.press(screen.getAllByRole('button', { name: 'close' })[0] as never);
  await waitFor(() => expect(mayShowTip).toBe(true));
  expect(screen.queryByText(firstSlide)).toBeNull();
  // Takes the component's state away, so the second visit can know of the first only from storage.
  first.unmount();

  open();
  await waitFor(() => expect(mayShowTip).toBe(true));
  expect(screen.queryByText(firstSlide)).toBeNull();
});

// The three ways not to be concerned: nothing is asked, the start sorts before '2999-01-01', or
// the query fails and the start becomes null.
test.each([
  ['the prices are not active', { isActive: false }, false],
  ['the package is older', { firstDay: '2999-01-01' }, false],
  ['the package is not known', {}, true],
])('without slides the tip may show at once: %s', async (_, flags, isDown) => {
  if (isDown) sandbox.faults.order({ request: 'contractQuery', status: 500 });
  open(flags);
  await waitFor(() => expect(mayShowTip).toBe(true));
  expect(screen.queryByText(firstSlide)).toBeNull();
});

test('who gets no notifications is asked once after a login, also without the tip at the listings', async () => {
  await removeItem(KEY.listingsV3OnboardingTooltip);
  jest.spyOn(Notification, 'requestPermission').mockResolvedValue(false);
  // The rejection shows that the prompt closes even if the settings don't open.
  const openSettings = jest.spyOn(links, 'openSettings').mockRejectedValue(new Error());
  open({ isActive: false });

  fireEvent.press(await screen.findByRole('button', { name: 'Open settings' }));
  await waitFor(() => expect(screen.queryByText('Never miss a lead')).toBeNull());
  expect(openSettings).toHaveBeenCalledTimes(1);
  // With this stored, the next visit skips the permission and goes to the prices.
  expect(await getItem(KEY.notificationPermissionPrompted)).toBe(true);
});
