import { device } from '@platform/device';
import { remoteConfig } from '@platform/remote-config';
import { renderHook } from '@testing-library/react-native';
import { forceUpdateContext } from '@vd/base/overlays/forceUpdateContext';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { PropsWithChildren } from 'react';
import { isNeedToUpdate, useRemoteConfig } from './useRemoteConfig';

test.each([
  ['5.10.0', '5.9.3', true],
  ['6', '5.9.9', true],
  ['5.10', '5.10.1', false],
  ['5.10.0.1', '5.10.0', false],
  ['5.x.0', '5.1.0', false],
  ['5.10.0', '5.10.0', false],
  ['', '0.0.1', false],
])('with a minimum of "%s", %s is too old: %s', (minimum, installed, isTooOld) => {
  expect(isNeedToUpdate(minimum, installed)).toBe(isTooOld);
});

test('an app that is too old is covered, also when the service cannot be reached', async () => {
  jest.replaceProperty(device, 'appVersion', '5.9.3');
  jest.spyOn(remoteConfig, 'setMinimumFetchInterval').mockRejectedValue(new Error('offline'));
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockRejectedValue(new Error('offline'));
  const text = jest.spyOn(remoteConfig, 'text').mockReturnValue('');
  const show = jest.fn();
  const { result } = renderHook(useRemoteConfig, {
    wrapper: ({ children }: PropsWithChildren) => (
      <StoreProvider>
        <forceUpdateContext.Provider value={{ show }}>{children}</forceUpdateContext.Provider>
      </StoreProvider>
    ),
  });

  await result.current.initialiseRemoteConfig();
  result.current.isForceUpdateNeeded();
  expect(show).not.toHaveBeenCalled();

  text.mockReturnValue('"5.10.0"');
  result.current.isForceUpdateNeeded();
  expect(show).toHaveBeenCalledTimes(1);
});
