import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { PropsWithChildren } from 'react';
import { LPI_ONBOARDING_SEEN_KEY } from '../constants';
import { unifiedLPIStorage } from '../unifiedLPIStorage';
import { useCoachmarkStep, useCoachmarks } from './useCoachmarks';

function useTour() {
  const steps = [
    useCoachmarkStep(1),
    useCoachmarkStep(2),
    useCoachmarkStep(3),
    useCoachmarkStep(4),
  ];
  return { ...useCoachmarks(), shown: steps.findIndex(({ isActiveStep }) => isActiveStep) + 1 };
}

/** The tour in a new run of the app; 0 is shown while it shows nothing. */
function launch() {
  const store = createStore();
  setUpContainer(store, new FakeServices().container());
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  return renderHook(useTour, { wrapper }).result;
}

test('the tour begins after the introduction, goes on where it was, and ends for good', () => {
  const first = launch();
  expect(first.current.shown).toBe(0);
  act(() => first.current.start());
  expect(first.current.shown).toBe(1);
  act(() => first.current.next());
  act(() => first.current.start());
  expect(first.current.shown).toBe(2);

  unifiedLPIStorage.set(LPI_ONBOARDING_SEEN_KEY, true);
  const second = launch();
  expect(second.current.shown).toBe(1);
  for (const _ of [1, 2, 3, 4]) act(() => second.current.next());
  expect(second.current.shown).toBe(4);
  act(() => second.current.complete());
  expect(second.current.shown).toBe(0);

  expect(launch().current).toMatchObject({ shown: 0, state: { isCompleted: true } });
});
