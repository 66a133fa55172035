import { atom } from 'jotai';

/** The new cover photo as it was picked. */
export const uploadedImageUriAtom = atom<string | null>(null);
/** What has been cut out of the new photo, or anew out of the stored one. */
export const croppedUrlAtom = atom<string | null>(null);

export const resetImagePreviewStateAtom = atom(null, (_, set) => {
  set(uploadedImageUriAtom, null);
  set(croppedUrlAtom, null);
});
