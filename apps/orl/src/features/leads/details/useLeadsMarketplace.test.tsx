import { UserContext } from '@orl/domain/session/useUser';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useLeadsMarketplace } from './useLeadsMarketplace';

test.each<[boolean, boolean, string | undefined, string[]]>([
  [true, true, 'xx', ['vd', 'orl']],
  [true, false, 'VD', ['vd']],
  [true, false, 'orl', ['orl']],
  [true, false, undefined, ['orl']],
  [false, true, 'vd', ['orl']],
])('unified: %s, cross-listed: %s, from %s: on %j', (isUnified, isCrossListed, from, portals) => {
  const user = { id: '1', featureToggle: { isUnifiedRVXAppEnabled: isUnified } };
  const wrapper = ({ children }: PropsWithChildren) => (
    <UserContext value={{ user }}>{children}</UserContext>
  );
  const { result } = renderHook(() => useLeadsMarketplace(isCrossListed, from), { wrapper });
  expect(result.current).toEqual(portals);
});
