import { atom } from 'jotai';

/** The new cover photo as it was picked. */
export const uploadedImageUriAtom = atom<string | null>(null);
/** What has been cut out of it. */
export const croppedUrlAtom = atom<string | null>(null);
