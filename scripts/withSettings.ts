import type { Settings } from '../settings/Settings';

/** The page, told which build it is. Inside a script no value may look like a tag. */
export function withSettings(page: string, settings: Settings) {
  const value = JSON.stringify(settings).replaceAll('<', '\\u003c');
  return page.replace('<head>', () => `<head><script>deskoraSettings = ${value}</script>`);
}
