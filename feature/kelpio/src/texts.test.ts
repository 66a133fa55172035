import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { initializeI18n, registerNamespace, t } from '@core/i18n';
import { KelpioTranslation } from './KelpioTranslation';

const sources = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
  .map((file) => readFileSync(join(__dirname, file), 'utf8'));

test('every key that the code names has a text', async () => {
  await initializeI18n('en-MY');
  await registerNamespace(KelpioTranslation.namespace, new KelpioTranslation().resource());
  const keys = sources
    .flatMap((source) => [...source.matchAll(/\bt\(\s*'([^']+)'/g)])
    .map(([, key = '']) => key);

  expect(keys).toContain('table.title');
  expect(keys.filter((key) => t(key, { ns: 'Kelpio', count: 2 }) === key)).toEqual([]);
});
