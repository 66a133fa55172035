import { sharing } from '@platform/sharing';

/** A page cannot look into a collection; the agent picks files instead. */
export const photoLibrary: typeof import('./photoLibrary').photoLibrary = {
  albums: async () => [],
  page: async () => ({ media: [] }),
  file: async (uri) => uri,
  async save(url) {
    await sharing.share({ url });
  },
};
