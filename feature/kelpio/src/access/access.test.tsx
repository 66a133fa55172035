import { AgentScope } from '@core/lifecycle';
import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { PropsWithChildren } from 'react';
import { refreshKelpioAccessAtom } from './accessAtoms';
import { useKelpioAccess } from './useKelpioAccess';

test('the last answer holds while it is asked for again, but only for its agent', async () => {
  const services = new FakeServices();
  const store = createStore();
  setUpContainer(store, services.container());
  services.answers['/v1/kelpio/42/entitlements'] = () => ({ hasAccess: true });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result, rerender } = renderHook(useKelpioAccess, { wrapper, initialProps: 42 });
  expect(result.current).toBeUndefined();
  await waitFor(() => expect(result.current).toBe(true));

  services.answers = {};
  act(() => store.set(refreshKelpioAccessAtom));
  await waitFor(() => expect(services.requests).toHaveLength(2));
  expect(result.current).toBe(true);

  rerender(43);
  await waitFor(() => expect(services.requests).toHaveLength(3));
  expect(result.current).toBeUndefined();

  services.answers['/v1/kelpio/43/entitlements'] = () => ({});
  act(() => store.set(refreshKelpioAccessAtom));
  await waitFor(() => expect(result.current).toBe(false));
  await act(() => AgentScope.empty());
  expect(result.current).toBeUndefined();
});
