import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { initializeI18n, registerNamespace, t } from '@core/i18n';
import { KelpioTranslation } from './KelpioTranslation';
import { en } from './texts/en';

const sources = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return sources(path);
    return /(?<!test)\.tsx?$/.test(entry.name) ? [readFileSync(path, 'utf8')] : [];
  });

test('every key that the code names has a text', async () => {
  await initializeI18n('th-TH');
  await registerNamespace(KelpioTranslation.namespace, new KelpioTranslation().resource());
  const named = sources(__dirname)
    .flatMap((source) => [...source.matchAll(/\bt\(\s*'([^']+)'/g)])
    .map(([, key = '']) => key);

  const missing = named.filter((key) => t(key, { ns: 'Kelpio', count: 2 }) === key);

  expect(named.length).toBeGreaterThan(50);
  expect(missing).toEqual([]);
  expect(t('filters.rooms.5+', { ns: 'Kelpio' })).toBe(en['filters.rooms.5+']);
});
