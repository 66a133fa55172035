import { deviceStorage } from '@platform/storage';

const seenIntroKey = '@canvasser/hasSeenIntro';

/** Where the tool opens: it introduces itself once. */
export const introduction = {
  hasBeenSeen: async () => !!(await deviceStorage.getItem(seenIntroKey).catch(() => null)),
  /** A phone that cannot keep this shows the introduction again. */
  remember: () => deviceStorage.setItem(seenIntroKey, 'true').catch(() => undefined),
};
