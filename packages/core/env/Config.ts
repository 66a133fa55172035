import { buildSettings } from '@platform/settings';

/** The settings of this build. */
export const Config = buildSettings;
