import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { cutIconFont } from '@tessel/icon-font/cutIconFont';
import { glyphs } from './glyphs';

const fontFamily = 'OrlentaIcons';

/** Run with tsx after a change of `glyphs`. The list has the form of the icon-font generator's files. */
async function writeIconFont() {
  const { font, codes } = await cutIconFont(glyphs);
  const icons = Object.entries(codes).map(([name, code]) => ({ properties: { name, code } }));
  const selection = { icons, preferences: { fontPref: { metadata: { fontFamily } } } };
  writeFileSync(join(__dirname, `${fontFamily}.ttf`), font);
  writeFileSync(join(__dirname, 'selection.json'), `${JSON.stringify(selection, null, 2)}\n`);
}

void writeIconFont();
