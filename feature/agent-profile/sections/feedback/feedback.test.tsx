/*
 * Checks the time limits of a stored answer by moving the clock, then the section itself by
 * pressing its buttons. All tests share one store, which is emptied before each, and the clock and
 * JSON are put back after each.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { launch } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { Feedback } from './Feedback';
import {
  calculateVisibilityState,
  persistAgentFeedback,
  feedbackStore as store,
} from './feedbackStorage';

const hour = 60 * 60_000;

beforeEach(() => store.clearAll());
afterEach(() => jest.restoreAllMocks());

// 23 hours are within the first 24, 25 and 216 lie in the silence, and 240 reach its end: the
// entry is removed and the question returns.
test.each([
  [23, { isVisible: true, selectedFeedback: 'Like' }, true],
  [25, { isVisible: false }, true],
  [9 * 24, { isVisible: false }, true],
  [10 * 24, { isVisible: true }, false],
])('%i hours after an answer the question is %j', (hours, expected, isKept) => {
  persistAgentFeedback(7, 'Like');
  // Read before the clock is replaced and after the answer was written, so at least the full hours
  // have passed.
  const later = Date.now() + hours * hour;
  jest.spyOn(Date, 'now').mockReturnValue(later);

  expect(calculateVisibilityState(7)).toEqual(expected);
  expect(store.contains('agent_feedback_data_7')).toBe(isKept);
  expect(calculateVisibilityState(8)).toEqual({ isVisible: true });
});

test('an answer that cannot be read stays, and the agent is asked', () => {
  // Without quotes this is no JSON, so parsing throws before the line that removes old entries.
  store.set('agent_feedback_data_7', 'Like');

  expect(calculateVisibilityState(7)).toEqual({ isVisible: true });
  expect(store.getString('agent_feedback_data_7')).toBe('Like');
});

test('the answer is marked, unless it could not be kept', async () => {
  const user = userEvent.setup();
  const app = launch();
  await showInProfile(app.store, <Feedback />);
  const like = () => screen.getByRole('button', { name: 'I like it' });

  await user.press(like());
  expect(like()).toBeSelected();
  expect(JSON.parse(store.getString(`agent_feedback_data_${app.agentId}`) ?? '')).toEqual({
    submittedAt: expect.any(Number),
    feedbackType: 'Like',
    agentId: String(app.agentId),
  });

  // Fails one time only, inside persistAgentFeedback, which then returns false; the mark has to
  // stay on the earlier answer.
  jest.spyOn(JSON, 'stringify').mockImplementationOnce(() => {
    throw new Error('Full');
  });
  await user.press(screen.getByRole('button', { name: 'I do not like it' }));
  expect(like()).toBeSelected();
});
