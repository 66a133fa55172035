import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { glyphs } from './glyphs';

const library = '@expo/vector-icons/build/vendor/react-native-vector-icons';
const { resolve } = createRequire(__filename);
const codes: Record<string, number> = JSON.parse(
  readFileSync(resolve(`${library}/glyphmaps/MaterialCommunityIcons.json`), 'utf8'),
);

/** Cuts the app's glyphs out of a font forty times as large. Run with tsx after a change of `glyphs`. */
async function cutIconFont() {
  const map = Object.fromEntries(
    Object.entries(glyphs).map(([name, drawing]) => {
      const code = codes[drawing];
      if (!code) throw new Error(`The library has no "${drawing}".`);
      return [name, code];
    }),
  );
  const whole = readFileSync(resolve(`${library}/Fonts/MaterialCommunityIcons.ttf`));
  const font = await subsetFont(whole, String.fromCodePoint(...Object.values(map)), {
    targetFormat: 'truetype',
  });
  writeFileSync(join(__dirname, 'IconDeskora.ttf'), font);
  writeFileSync(join(__dirname, 'IconDeskora.json'), `${JSON.stringify(map, null, 2)}\n`);
}

void cutIconFont();
