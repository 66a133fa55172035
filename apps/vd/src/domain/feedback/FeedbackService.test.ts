import { crashReporter } from '@platform/crash-reports';
import { network } from '@platform/network';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { FeedbackService } from './FeedbackService';

async function send() {
  const { appState: appStateStore, auth: authStore } = await launchWithAgent();
  return () =>
    new FeedbackService({
      appStateStore,
      authStore,
      comment: 'Too old',
      feedbackType: 'DISLIKE',
      product: 'UNIT_INSIGHTS',
      module: 'SUMMARY',
      inputData: { unit: '12-01' },
      outputData: 'A quiet flat',
    }).postFeedback();
}

test('feedback reaches the service, and a refusal its caller', async () => {
  const report = jest.spyOn(crashReporter, 'captureException').mockImplementation();
  const post = await send();

  expect(await post()).toEqual({ success: true });
  expect(JSON.parse(sandbox.requests[0]?.body ?? '')).toMatchObject({
    agentId: 1001,
    comment: 'Too old',
    inputData: { unit: '12-01' },
  });

  sandbox.faults.order({ request: 'feedback', status: 500 });
  expect(await post()).toMatchObject({ name: 'Error', response: { status: 500 } });
  expect(report).toHaveBeenCalledTimes(1);

  jest
    .spyOn(network, 'state')
    .mockResolvedValue({ isConnected: false, isInternetReachable: false });
  expect(await post()).toBeUndefined();
  expect(report).toHaveBeenCalledTimes(1);
});
