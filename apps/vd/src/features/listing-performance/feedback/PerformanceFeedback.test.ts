import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { performanceFeedbackOf } from './PerformanceFeedback';

test('a comment waits for its listing until the service has taken it', async () => {
  const feedback = performanceFeedbackOf(await launchWithAgent());
  await feedback.turnTo('1');
  expect(feedback.prompt).toBe('give');
  feedback.open('negative');
  feedback.setComment('More days');
  await feedback.leave();
  expect(feedback.prompt).toBe('resume');

  await feedback.turnTo('2');
  expect(feedback.prompt).toBe('give');
  await feedback.turnTo('1');
  await feedback.resumeFeedback();
  sandbox.faults.order({ request: 'performance/feedback', status: 200, body: { success: false } });
  await feedback.postFeedback();
  expect(feedback).toMatchObject({ showFeedbackModal: true, prompt: 'resume' });

  await feedback.postFeedback();
  expect(JSON.parse(sandbox.requests.at(-1)?.body ?? '')).toMatchObject({
    listingId: '1',
    feedbackType: 'DISLIKE',
    comment: 'More days',
  });
  expect(feedback).toMatchObject({ showFeedbackModal: false, prompt: 'thanks' });
  await feedback.turnTo('1');
  expect(feedback.prompt).toBeUndefined();
});

test('a failure and a deleted comment are gone when the agent comes back', async () => {
  const feedback = performanceFeedbackOf(await launchWithAgent());
  await feedback.turnTo('1');
  feedback.open('negative');
  feedback.setComment('More days');
  sandbox.faults.order({ request: 'performance/feedback', status: 500 });
  await feedback.postFeedback();
  expect(feedback.sending.error).toBeDefined();
  await feedback.leave();
  await feedback.resumeFeedback();
  expect(feedback.sending.error).toBeUndefined();

  feedback.setComment('');
  await feedback.leave();
  await feedback.turnTo('1');
  expect(feedback.prompt).toBe('give');
});

test('an agent who never answers is asked five times', async () => {
  const feedback = performanceFeedbackOf(await launchWithAgent());
  for (let time = 0; time < 5; time++) {
    await feedback.turnTo('1');
    expect(feedback.prompt).toBe('give');
    feedback.open('positive');
    await feedback.leave();
  }
  await feedback.turnTo('2');
  expect(feedback.prompt).toBeUndefined();
});
