import { agentAtom } from '@core/usecase';

/** The new cover photo as it was picked. */
export const uploadedImageUriAtom = agentAtom<string | null>(null);
/** What has been cut out of it. */
export const croppedUrlAtom = agentAtom<string | null>(null);
