import { readFileSync } from 'node:fs';
import type { Settings } from '../settings/Settings';

/** A file of the browser's app, with the parts that need it and its modules. */
interface PartFile {
  file: string;
  parts: string[];
  modules: [path: string, size: number, id: number][];
}

const shell = 'apps/vd/src/app/VandeloApp.tsx';
const textsOf = (language: string) => `apps/vd/src/app/texts/${language}.ts`;

/** What each build loads right after the start. */
export const firstParts: Record<Settings['BUILD_PROFILE'], string[]> = {
  sg: [shell, textsOf('en')],
  my: [shell, textsOf('en')],
  th: [shell, textsOf('th')],
  orl: ['apps/orl/src/app/OrlentaApp.tsx'],
};

/** The files of some parts of a browser bundle. */
export function readParts(folder: string, parts: string[]) {
  const files: PartFile[] = JSON.parse(readFileSync(`${folder}/parts.json`, 'utf8'));
  return files.filter((file) => file.parts.some((part) => parts.includes(part)));
}
