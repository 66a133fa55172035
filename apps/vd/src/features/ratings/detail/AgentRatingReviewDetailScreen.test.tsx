import { NavigationContainer } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { FilterStatus } from '@vd/domain/ratings/reviewStatuses';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { AgentRatingReviewDetailScreen } from './AgentRatingReviewDetailScreen';

test('an open review stays when the list is loaded anew and does not reach it yet, and takes a reply', async () => {
  const store = await launchWithAgent();
  const { agentRatingReview } = store;
  await agentRatingReview.fetchReviews(FilterStatus.All);
  await agentRatingReview.loadMore();
  const recordId = '8008';
  agentRatingReview.openedReview = agentRatingReview.reviews.find(
    (review) => review.recordId === recordId,
  );
  await renderInApp(
    store,
    <NavigationContainer>
      <AgentRatingReviewDetailScreen route={{ params: { recordId } }} />
    </NavigationContainer>,
  );
  expect(screen.getByText('Responsiveness')).toBeVisible();

  await act(() => agentRatingReview.fetchReviews(FilterStatus.All));
  expect(agentRatingReview.reviews).toHaveLength(6);
  expect(screen.getByText('Responsiveness')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Reply' })).toBeVisible();

  const callbacks = { successCallback: jest.fn(), failureCallback: jest.fn() };
  await act(() =>
    agentRatingReview.sendReply({ reviewId: recordId, message: 'Thank you', ...callbacks }),
  );
  expect(screen.getByText('Thank you')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Reply' })).toBeNull();
});
