import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import type { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { RatingEntryView } from './RatingEntryView';

let store: AppStore;

beforeEach(async () => {
  store = await launchWithAgent();
});

const open = () =>
  render(
    <StoreProvider value={store}>
      <RatingEntryView entrySource="menu-profile" />
    </StoreProvider>,
  );

test('shows the average rating, and leads to all the reviews behind it', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  store.agentRatingReview.isAllFilterSelected = false;
  open();
  expect(screen.toJSON()).toBeNull();

  fireEvent.press(await screen.findByText('4.6'));

  expect(navigate).toHaveBeenCalledWith('MainModals', {
    screen: 'Main',
    params: { screen: 'AgentRatingReview', params: { entrySource: 'menu-profile' } },
  });
  expect(store.agentRatingReview.isAllFilterSelected).toBe(true);
});

test('shows 0 when the rating cannot be fetched', async () => {
  sandbox.faults.order({ request: 'reviewOverview', status: 500 });
  open();

  expect(await screen.findByText('0')).toBeVisible();
});

test('is not for agents with another kind of account, though their reviews are fetched', async () => {
  act(() => {
    store.profile.profileData = { webUser: { accountRule: { accountType: 'DEVELOPER' } } };
  });
  open();

  await waitFor(() => expect(store.agentRatingReview.agentReviewOverview).not.toBeNull());
  expect(screen.toJSON()).toBeNull();
});
