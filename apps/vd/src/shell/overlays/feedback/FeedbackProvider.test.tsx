import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useFeedback } from '@vd/shell/hooks';
import { localeContext } from '@vd/shell/locale';
import { StoreProvider } from '@vd/state';
import { launchWithAgent, sandbox } from '@vd/state/testing/sandbox';
import { Text } from 'react-native';
import { GlobalToastProvider } from '../global-toast/GlobalToastProvider';
import { FeedbackProvider } from './FeedbackProvider';
import { FeedbackType } from './feedbackContext';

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
        <GlobalToastProvider>
          <FeedbackProvider>
            <Upsell />
          </FeedbackProvider>
        </GlobalToastProvider>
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
