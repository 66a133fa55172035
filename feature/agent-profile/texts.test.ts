import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { AgentsTranslation } from './AgentsTranslation';

const resource = new AgentsTranslation().resource();
const english = resource['en-SG'];
const thai = resource['th-TH'];

const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter((file) =>
  /\.tsx?$/.test(file),
);
const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');

test('every key that the code names has a text', () => {
  const missing = files
    .filter((file) => !/\.test\./.test(file))
    .flatMap((file) =>
      [...read(file).matchAll(/translate\(\s*'(\w+)'/g)]
        .filter(([, key = '']) => !(key in english))
        .map(([, key]) => `${key} in ${file}`),
    );

  expect(missing).toEqual([]);
});

test('Thai has every text, and no section renames a text of another', () => {
  const keys = files
    .filter((file) => file.endsWith('texts.ts'))
    .map((file) => read(file).split('export const th')[0] ?? '')
    .flatMap((part) => [...part.matchAll(/^ {2}(\w+):/gm)].map(([, key = '']) => key));

  expect(keys.filter((key, i) => keys.indexOf(key) !== i)).toEqual([]);
  expect(keys.filter((key) => !(key in thai) && !key.endsWith('_one'))).toEqual([]);
});
