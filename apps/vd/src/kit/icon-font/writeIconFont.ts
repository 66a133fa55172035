import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { cutIconFont } from '@tessel/icon-font/cutIconFont';
import { glyphs } from './glyphs';

/** Run with tsx after a change of `glyphs`. */
async function writeIconFont() {
  const { font, codes } = await cutIconFont(glyphs);
  writeFileSync(join(__dirname, 'IconDeskora.ttf'), font);
  writeFileSync(join(__dirname, 'IconDeskora.json'), `${JSON.stringify(codes, null, 2)}\n`);
}

void writeIconFont();
