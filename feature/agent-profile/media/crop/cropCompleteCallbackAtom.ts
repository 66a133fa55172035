import { agentAtom } from '@core/usecase';

/** The JPEG that cropping has made, and its pixels. */
export interface CropResult {
  uri: string;
  width: number;
  height: number;
}
type Callback = (result: CropResult) => void;

/** Takes the next cropped picture. Whoever opens the crop screen sets it first. */
export const cropCompleteCallbackAtom = agentAtom<Callback | null>(null);
