import { readSettings } from '../settings/readSettings';
import { withSettings } from './withSettings';

test('a setting reaches the page as it is, even one that looks like a tag', () => {
  const settings = { ...readSettings({}), APP_NAME: "</script> $& $'" };

  const [script, value] =
    /<script>deskoraSettings = (.*?)<\/script>/.exec(withSettings('<head></head>', settings)) ?? [];

  expect(script).toBeDefined();
  expect(JSON.parse(value ?? '')).toEqual(settings);
});
