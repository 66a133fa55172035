import { act, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FlatList } from 'react-native';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { EditFeaturedReview } from './EditFeaturedReview';
import { FeaturedReviewSection } from './FeaturedReviewSection';
import { Rating } from './Rating';

async function open(part: ReactNode) {
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, part);
}
const reviews = () => profilesOf(sandbox.world).get(1001)?.reviews ?? [];
const isGood = ({ overallRating }: { overallRating: number }) => overallRating >= 4;
const feature = (id?: number) => {
  for (const review of reviews()) review.isFeatured = review.id === id;
};
const list = () => screen.UNSAFE_getByType(FlatList).props;
const chosen = () => screen.getAllByRole('radio').findIndex((it) => it.props['aria-checked']);
const user = userEvent.setup();

test.each([
  [4.5, '5/5'],
  [2.4, '2/5'],
  [7, '5/5'],
])('a rating of %s shows as %s', async (value, label) => {
  await open(<Rating value={value} />);

  expect(screen.getByLabelText(label)).toBeOnTheScreen();
  expect(screen.getAllByTestId(/^star-/)).toHaveLength(5);
});

test('the choice of the agent outlives the page that brings the featured review', async () => {
  const featured = reviews().filter(isGood)[23]?.id;
  feature(featured);
  await open(<EditFeaturedReview />);
  await screen.findAllByRole('radio');
  expect(chosen()).toBe(-1);

  await act(() => list().onEndReached());
  expect(list().extraData).toBe(23);

  await open(<EditFeaturedReview />);
  const [, second] = await screen.findAllByRole('radio');
  if (second) await user.press(second);
  await act(() => list().onEndReached());
  expect(list().extraData).toBe(1);
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(reviews().find(({ isFeatured }) => isFeatured)?.id).toBe(reviews()[1]?.id);
});

test('reviews that do not load are not said to be missing', async () => {
  sandbox.faults.order({ request: 'GET .*/reviews', status: 500, delay: 200 });
  await open(<EditFeaturedReview />);
  const { onEndReached } = list();

  const again = await screen.findByText('Try again');
  await act(() => onEndReached());
  await user.press(again);

  expect(await screen.findAllByRole('radio')).not.toHaveLength(0);
});

test('an agent without good reviews has none to choose', async () => {
  for (const review of reviews()) review.overallRating = 3;
  await open(<EditFeaturedReview />);

  expect(await screen.findByText(/no reviews with four stars/)).toBeOnTheScreen();
  expect(screen.getByTestId('save-button')).toBeDisabled();
});

test('the section shows the featured review and leads to the others', async () => {
  await open(<FeaturedReviewSection />);
  expect(screen.getByText('Sold in three weeks')).toBeOnTheScreen();

  await user.press(screen.getByTestId('edit-button'));
  expect(screen.getByText(/EDIT_FEATURED_REVIEW_SCREEN/)).toBeOnTheScreen();
});
