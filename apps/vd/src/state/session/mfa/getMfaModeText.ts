import type { FormatMessage } from '@vd/shell/utilities/text';
import { MfaMode } from './MfaMode';

const modes: readonly string[] = Object.values(MfaMode);

/** What a text calls the way by which the code comes. */
export const getMfaModeText = (formatMessage: FormatMessage, mode: string) =>
  (modes.includes(mode) && formatMessage({ id: `mfa.${mode}_text` })) || mode;
