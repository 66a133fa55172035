import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { ProfileForm } from '../editing/ProfileForm';
import { AgentVerificationSection } from './AgentVerificationSection';

async function open(
  record: object,
  isOffered = true,
  Screen: ComponentType = AgentVerificationSection,
) {
  const store = await launchWithAgent();
  store.features.data = { 'verified-agents-apps': isOffered };
  sandbox.faults.order({ request: '/agent/kyc', status: 200, body: { data: record } });
  await renderInApp(
    store,
    <NavigationContainer>
      <RouteStack routes={{ profile: { screen: Screen } }} initialRouteName="profile" />
    </NavigationContainer>,
  );
}
const asked = () => sandbox.requests.filter(({ line }) => line.includes('/agent/kyc'));

test.each([
  [{ agentVerificationStatus: 'pending', availableSlots: 9 }, 'Verify now', true],
  [{ agentVerificationStatus: 'pending', availableSlots: 0 }, 'Verify now', false],
  [{ agentVerificationStatus: 'verification_in_progress' }, 'Verify licence', true],
  [{ agentVerificationStatus: 'verification_rejected' }, 'Try again', true],
])('an agent known as %j can press "%s": %s', async (record, name, isEnabled) => {
  await open(record);
  const button = await screen.findByRole('button', { name, disabled: !isEnabled });
  expect(button).toBeVisible();
  // The other one tells what the identity check is.
  expect(screen.getAllByRole('button')).toHaveLength(2);
});

test('who is verified sees nothing of it, and nobody is asked about where it is not offered', async () => {
  await open({ agentVerificationStatus: 'active' });
  await waitFor(() => expect(asked()).toHaveLength(1));
  await waitFor(() => expect(screen.queryByText('Agent verification')).toBeNull());

  await open({ agentVerificationStatus: 'pending' }, false);
  expect(screen.queryByText('Agent verification')).toBeNull();
  expect(asked()).toHaveLength(0);
});

test('the profile moves to the section until the agent scrolls', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation();
  await open({ agentVerificationStatus: 'pending' }, true, () => (
    <ProfileForm scrollToAgentVerification />
  ));
  const title = await screen.findByText('Agent verification');
  fireEvent(title, 'layout', { nativeEvent: { layout: { y: 700 } } });
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 700 });

  fireEvent(title, 'scrollBeginDrag');
  fireEvent(title, 'layout', { nativeEvent: { layout: { y: 720 } } });
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
