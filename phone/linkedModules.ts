import { execSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';

interface Linked {
  dependencies: Record<string, { root: string }>;
  modules: { packageName: string }[];
}

const ask = (command: string, platform: string): Linked =>
  JSON.parse(
    execSync(`npx expo-modules-autolinking ${command} --platform ${platform} --json`, {
      encoding: 'utf8',
      maxBuffer: 1e8,
    }),
  );

const sources = ['.java', '.kt', '.m', '.mm', '.swift', '.js', '.ts'];
const notInBuilds = /\/(node_modules|build|dist|lib|__tests__|example)\//;

/** How native code names a module, and how a script asks for one that is generated from its types. */
const names =
  /(?:NAME = |getName\(\)[^"]*?|ReactModule\(name = |\bName\(|TurboModuleRegistry\.get(?:Enforcing)?(?:<\w+>)?\(\s*|RCT_EXPORT_MODULE(?:_NO_LOAD)?\()@?["']?(\w+)/g;

const namesIn = (root: string) =>
  readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter((file) => sources.includes(extname(file)) && !notInBuilds.test(`/${file}`))
    .flatMap((file) => [...readFileSync(join(root, file), 'utf8').matchAll(names)])
    .map(([, name = '']) => name);

const homeOf = (name: string) => dirname(require.resolve(`${name}/package.json`));

/** The names of all native modules that a build for this system has. */
export function linkedModules(platform: string) {
  const { dependencies } = ask('react-native-config', platform);
  const { modules } = ask('resolve', platform);
  const roots = new Set([
    join(homeOf('react-native'), 'src/private'),
    join(homeOf('react-native'), 'Libraries'),
    homeOf('expo-modules-core'),
    ...Object.values(dependencies).map(({ root }) => root),
    ...modules.map(({ packageName }) => homeOf(packageName)),
  ]);
  return new Set([...roots].flatMap(namesIn));
}
