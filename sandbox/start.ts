import type { Settings } from '../settings/Settings';
import { password } from './agents';
import { Sandbox } from './Sandbox';

const { BUILD_PROFILE, SANDBOX_PORT = '4400' } = process.env;

Sandbox.start({
  profile: BUILD_PROFILE as Settings['BUILD_PROFILE'] | undefined,
  port: Number(SANDBOX_PORT),
}).then(({ url, world }) => {
  console.log(`Sandbox of "${world.profile}": ${url}`);
  console.log(`Login: ${world.agents[0]?.user.username}, password ${password}`);
});
