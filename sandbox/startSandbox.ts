import { readSettings } from '../settings/readSettings';
import { password } from './agents';
import { Sandbox } from './Sandbox';

/** Starts the sandbox at its usual address and tells a login. */
export async function startSandbox() {
  const { BUILD_PROFILE: profile } = readSettings(process.env);
  const { port } = new URL(process.env.SANDBOX_URL || 'http://localhost:4400');
  const { url, world } = await Sandbox.start({ profile, port: Number(port) });
  console.log(`Sandbox (${profile}): ${url}`);
  console.log(`Login: ${world.agents[0]?.user.username}, password: ${password}`);
}

if (require.main === module) startSandbox();
