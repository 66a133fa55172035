/*
 * Scans the sources beside it for keys passed to t as single-quoted literals and looks each up in
 * the English texts. Keys built in template strings are not seen.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { en } from './texts/en';

const sources = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
  .map((file) => readFileSync(join(__dirname, file), 'utf8'));

test('every key that the code names has a text', () => {
  const keys = sources
    .flatMap((source) => [...source.matchAll(/\bt\(\s*'([^']+)'/g)])
    .map(([, key = '']) => key);

  // Without this, a scan that finds nothing would pass.
  expect(keys).toContain('table.title');
  // A count has a text for one and one for many.
  expect(keys.filter((key) => !(key in en || `${key}_other` in en))).toEqual([]);
});
