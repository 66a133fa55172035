import { dirname } from 'node:path';
import { firstParts, readParts } from '../scripts/readParts';

const shell = ['index.ts', ...firstParts.sg];

/** What has to be loaded until a screen shows. */
const starts = {
  login: shell,
  home: [...shell, 'apps/vd/src/app/navigation/MainModals.tsx'],
};
export type Start = keyof typeof starts;

/** A package of others, or a folder of the app. */
const ownerOf = (path: string) =>
  /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(path)?.[1] ??
  dirname(path).split('/').slice(0, 5).join('/');

/** How heavy the start is, in KB by package, the heaviest first. */
export function weighStart(build: string, start: Start) {
  const sizes: Record<string, number> = {};
  for (const [path, size] of readParts(build, starts[start]).flatMap(({ modules }) => modules)) {
    const owner = ownerOf(path);
    sizes[owner] = (sizes[owner] ?? 0) + size / 1024;
  }
  return Object.entries(sizes)
    .map(([owner, size]): [string, number] => [owner, Math.round(size)])
    .filter(([, size]) => size > 0)
    .sort(([, a], [, b]) => b - a);
}

export const totalOf = (weight: Iterable<[string, number]>) =>
  [...weight].reduce((sum, [, size]) => sum + size, 0);
