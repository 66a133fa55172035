import { NavigationContainer } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@vd/shell/testing/renderInApp';
import { launchWithAgent } from '@vd/state/testing/sandbox';
import { FilterStatus } from '../reviewStatuses';
import { AgentRatingReviewDetailScreen } from './AgentRatingReviewDetailScreen';

test('an open review stays when the list is loaded anew and does not reach it yet', async () => {
  const store = await launchWithAgent();
  const { agentRatingReview } = store;
  await agentRatingReview.fetchReviews(FilterStatus.All);
  await agentRatingReview.loadMore();
  await renderInApp(
    store,
    <NavigationContainer>
      <AgentRatingReviewDetailScreen route={{ params: { recordId: '8008' } }} />
    </NavigationContainer>,
  );
  expect(screen.getByText('Responsiveness')).toBeVisible();

  await act(() => agentRatingReview.fetchReviews(FilterStatus.All));
  expect(agentRatingReview.reviews).toHaveLength(6);
  expect(screen.getByText('Responsiveness')).toBeVisible();
});
