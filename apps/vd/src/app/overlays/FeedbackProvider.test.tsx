import { NoticeHost } from '@core/notices';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { FeedbackType } from '@vd/base/overlays/feedbackContext';
import { useFeedback } from '@vd/base/overlays/overlays';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { Text } from 'react-native';
import { FeedbackProvider } from './FeedbackProvider';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;

function Upsell() {
  const { show } = useFeedback();
  return <Text onPress={() => show({ type: FeedbackType.Lcv3, metadata: 812 })}>Thumbs down</Text>;
}

test('an agent says what could be better, and again when it got lost', async () => {
  const store = await launchWithAgent();
  sandbox.faults.order({ request: 'feedback', status: 500 });
  render(
    <StoreProvider value={store}>
      <localeContext.Provider value={english}>
        <FeedbackProvider>
          <Upsell />
        </FeedbackProvider>
        <NoticeHost />
      </localeContext.Provider>
    </StoreProvider>,
  );
  fireEvent.press(screen.getByText('Thumbs down'));
  fireEvent.changeText(await screen.findByLabelText('feedbacks.lcv3.form.title'), ' Too long ');

  fireEvent.press(screen.getByText('common.submit'));
  expect(await screen.findByText('common.msg.error')).toBeVisible();
  fireEvent.press(screen.getByText('common.submit'));

  expect(await screen.findByText('feedbacks.lcv3.message.success')).toBeVisible();
  await waitFor(() => expect(screen.queryByText('common.submit')).toBeNull());
  expect(JSON.parse(sandbox.requests.at(-1)?.body ?? '')).toMatchObject({
    comment: 'Too long',
    inputData: { listingId: 812 },
  });
});
