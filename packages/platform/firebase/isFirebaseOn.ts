import { buildSettings } from '@platform/settings';

/** Firebase takes its keys from files of the build; its libraries must not be touched without them. */
export const isFirebaseOn = buildSettings.FIREBASE_KEYS !== '';
