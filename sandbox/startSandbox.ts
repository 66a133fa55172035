import { readSettings } from '../settings/readSettings';
import { password } from './agents';
import { Sandbox } from './Sandbox';

/** Starts the sandbox at its usual address. Returns what a person needs to know of it. */
export async function startSandbox() {
  const { BUILD_PROFILE: profile } = readSettings(process.env);
  const address = process.env.SANDBOX_URL || 'http://localhost:4400';
  const { url, world } = await Sandbox.start({
    profile,
    port: Number(new URL(address).port),
    address,
    onRefusal: console.log,
  });
  return `Sandbox: ${url}\nLogin: ${world.agents[0]?.user.username}, password: ${password}`;
}

if (require.main === module) {
  startSandbox().then(console.log, ({ message }) => {
    console.error(message);
    process.exitCode = 1;
  });
}
