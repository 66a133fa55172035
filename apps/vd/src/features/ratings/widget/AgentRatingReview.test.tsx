import { NoticeHost } from '@core/notices';
import { sharing } from '@platform/sharing';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { provideHost } from '@vd/base/host';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import type { ReactElement } from 'react';
import { RequestReview } from '../list/RequestReview';
import { AgentRatingReview } from './AgentRatingReview';

jest.mock('@platform/sharing', () => ({ sharing: { share: jest.fn() } }));

const share = jest.mocked(sharing.share);

async function open(block: ReactElement) {
  await englishForSingapore();
  render(
    <StoreProvider value={await launchWithAgent()}>
      <LocaleProvider>
        {block}
        <NoticeHost />
      </LocaleProvider>
    </StoreProvider>,
  );
}

test('the widget leads to the reviews, and shares its link though the sheet is closed', async () => {
  const openLink = jest.fn();
  provideHost({ openLink });
  share.mockRejectedValueOnce(new Error('closed'));
  const shareReviewLink = { title: 'Ask for more', cta: 'https://portal.example/a b c' };
  const reviews = { averageRating: 4.6, averageOutOf: 5, cta: '/agentratings' };
  await open(<AgentRatingReview title="Ratings" data={{ reviews, shareReviewLink }} />);

  fireEvent.press(screen.getByText(/4\.6/));
  expect(openLink).toHaveBeenCalledWith('/agentratings', undefined, { entrySource: 'home-review' });

  fireEvent.press(screen.getByLabelText('Ask for more'));
  await waitFor(() =>
    expect(share).toHaveBeenCalledWith({ url: 'https://portal.example/a%20b%20c' }),
  );
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a link that the service refuses is told of in its words', async () => {
  await open(<RequestReview />);
  share.mockClear();
  const body = { statusInfo: { errorMessage: 'Your profile is not public.' }, responseData: null };
  sandbox.faults.order({ request: 'generateAgentUrl', status: 200, body });

  fireEvent.press(screen.getByText('Ask for a review'));
  expect(await screen.findByText('Your profile is not public.')).toBeVisible();
  expect(share).not.toHaveBeenCalled();
});

test('a link that cannot be had is told of, and can be asked for again', async () => {
  await open(<RequestReview />);
  const ask = () => fireEvent.press(screen.getByText('Ask for a review'));
  share.mockClear();
  sandbox.faults.order({ request: 'generateAgentUrl', status: 500 });

  ask();
  expect(await screen.findByText(/^The link could not be created/)).toBeVisible();
  expect(share).not.toHaveBeenCalled();

  await new Promise((resolve) => setTimeout(resolve, 600)); // presses at once are dropped
  ask();
  await waitFor(() =>
    expect(share).toHaveBeenCalledWith({ url: expect.stringMatching(/agent-review.*app%20link$/) }),
  );
});
