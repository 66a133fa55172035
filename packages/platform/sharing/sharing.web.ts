import { copyText } from '@platform/clipboard';
import type { Outcome, Shared } from './sharing';

/** Few browsers have a share sheet: a file is saved instead, a link or a text copied. */
async function share({ title, message, url = '', fileName }: Shared): Promise<Outcome> {
  if (/^(blob|data):/.test(url)) {
    const link = document.createElement('a');
    link.href = url;
    link.download = fileName ?? decodeURIComponent(url.split('#')[1] ?? 'file');
    link.click();
    return { isShared: true, app: 'download' };
  }
  const text = [title, message, url].filter(Boolean).join('\n');
  return { isShared: await copyText(text), app: 'clipboard' };
}

export const sharing: typeof import('./sharing').sharing = {
  share,
  async shareOnWhatsapp(shared) {
    await share(shared);
  },
};
