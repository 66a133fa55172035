import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const library = '@expo/vector-icons/build/vendor/react-native-vector-icons';
const { resolve } = createRequire(__filename);

/** Cuts glyphs out of a font forty times as large. Gives the font, and the code of each by its name. */
export async function cutIconFont(glyphs: Record<string, string>) {
  const all: Record<string, number> = JSON.parse(
    readFileSync(resolve(`${library}/glyphmaps/MaterialCommunityIcons.json`), 'utf8'),
  );
  const codes = Object.fromEntries(
    Object.entries(glyphs).map(([name, drawing]) => {
      const code = all[drawing];
      if (!code) throw new Error(`The library has no "${drawing}".`);
      return [name, code];
    }),
  );
  const whole = readFileSync(resolve(`${library}/Fonts/MaterialCommunityIcons.ttf`));
  const font = await subsetFont(whole, String.fromCodePoint(...Object.values(codes)), {
    targetFormat: 'truetype',
  });
  return { font, codes };
}
