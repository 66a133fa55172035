const { readdirSync, existsSync } = require('node:fs');
const { join } = require('node:path');

// The shell installs its texts when it starts, which most tests do not have it do.
if (expect.getState().testPath.startsWith(join(__dirname, '..'))) {
  const folder = join(__dirname, '../features');
  const files = readdirSync(folder).map((feature) => join(folder, feature, 'texts.ts'));
  const texts = files.filter(existsSync).flatMap((file) => Object.values(require(file)));
  require('@orl/base/texts/t').installTexts(texts);
}
