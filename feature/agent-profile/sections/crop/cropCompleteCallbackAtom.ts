import { atom } from 'jotai';

/** The JPEG that cropping has made, and its pixels. */
export interface CropResult {
  uri: string;
  width: number;
  height: number;
}
type Callback = (result: CropResult) => void;

const storedAtom = atom<{ callback: Callback | null }>({ callback: null });

/** Takes the next cropped picture. Whoever opens the crop screen sets it first. */
export const cropCompleteCallbackAtom = atom(
  (get) => get(storedAtom).callback,
  (_, set, callback: Callback | null) => set(storedAtom, { callback }),
);
