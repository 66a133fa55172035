import { deviceStorage } from '@platform/storage';
import { CANVASSER_FILTER_SCREEN, CANVASSER_WELCOME_SCREEN } from '@vd/base/navigation/routes';
import { appStore } from '@vd/domain/AppStore';
import { canvasserStoreOf } from '../store/CanvasserStore';

const seenIntroKey = '@canvasser/hasSeenIntro';

/** Where the tool opens: it introduces itself once. */
export const introduction = {
  hasBeenSeen: async () => !!(await deviceStorage.getItem(seenIntroKey).catch(() => null)),
  /** A phone that cannot keep this shows the introduction again. */
  remember: () => deviceStorage.setItem(seenIntroKey, 'true').catch(() => undefined),
};

/** Begins a new search, and tells by which screen. */
export async function beginCanvasser() {
  canvasserStoreOf(appStore).clear();
  return (await introduction.hasBeenSeen()) ? CANVASSER_FILTER_SCREEN : CANVASSER_WELCOME_SCREEN;
}
