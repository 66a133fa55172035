import { Config } from '@core/env';
import { getTvpAnalyticsPayload } from './analytics';

const agent = { id: '123', overlappedUserId: null, packageInfoCode: '' };

test.each([
  ['my', undefined, ['NA', 'NA', 'NA', 'NA']],
  ['my', agent, ['123', 'NA', '', 'NA']],
  ['orl', { ...agent, overlappedUserId: 7 }, [7, '123', 'NA', '']],
] as const)('on the %s build %j is known on both portals as %j', (profile, user, expected) => {
  jest.replaceProperty(Config, 'BUILD_PROFILE', profile);

  const { device: _, ...payload } = getTvpAnalyticsPayload(user);

  const [agent_id_vd, agent_id_orl, package_vd, package_orl] = expected;
  expect(payload).toEqual({ agent_id_vd, agent_id_orl, package_vd, package_orl });
});
