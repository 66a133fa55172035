import { existsSync, readFileSync } from 'node:fs';
import { services } from './services';

const [, list = ''] = readFileSync('settings/README.md', 'utf8').split(/^## /m);
const entries = list.split(/^- /m).slice(1);

test.each(entries.map((entry) => [entry.split('\n')[0] ?? '', entry]))(
  'what the operator is asked for stands where it is said: %s',
  (_, entry) => {
    const quoted = [...(entry.split('\n\n')[0] ?? '').matchAll(/`([^`]+)`/g)].map(
      ([, text = '']) => text,
    );
    const file = quoted.pop() ?? '';
    expect(existsSync(file)).toBe(true);

    const code = readFileSync(file, 'utf8');
    const names = quoted.filter((name) => !(name in services));
    expect(names.filter((name) => !code.includes(name))).toEqual([]);
  },
);
