import { deviceStorage } from '@platform/storage';
import { parseJson } from '@vd/base/utilities/parseJson';

export interface Link {
  url: string;
}

const key = 'DEEP_LINK';

/** The last link that came before the agent could follow it. */
export const storedLink = {
  keep: ({ url }: Link) => deviceStorage.setItem(key, JSON.stringify({ url })),

  /** Gives the link away: it is opened once, and a broken one never comes back. */
  async take(): Promise<Link | undefined> {
    const [text] = await Promise.all([deviceStorage.getItem(key), deviceStorage.removeItem(key)]);
    const { url } = Object(parseJson(text ?? ''));
    return typeof url === 'string' ? { url } : undefined;
  },
};
