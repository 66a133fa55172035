import { atom } from 'jotai';
import type { Screen } from './Screen';

/** With what a host shell opens the wizard. */
export interface ListingCreationParams {
  /** The listing to edit; none for a new one. */
  id?: number;
  /** The route to open. */
  screen?: Screen;
  /** The web page on which ad credits are converted. */
  creditConversionUrl?: string;
  unifiedAdProductAppEnabled?: boolean;
  nkvPackageAppEnabled?: boolean;
  autoFillWithAiV2Enabled?: boolean;
  lcv2ProjectPhotosAppOrlEnabled?: boolean;
}

/** The id on the service of the listing that is edited. */
export const listingIdParamAtom = atom<number | undefined>(undefined);
export const creditConversionUrlParamAtom = atom<string | undefined>(undefined);

export const unifiedAdProductAppEnabledAtom = atom(false);
/** The places to choose from follow the state group of the agent's entitlements. */
export const nkvPackageAppEnabledAtom = atom(false);
export const autoFillWithAiV2EnabledAtom = atom(false);
/** The second brand offers the photos of projects. */
export const lcv2ProjectPhotosAppOrlEnabledParamAtom = atom(false);

/** The id of the draft that the wizard works on: the text id of its row. */
export const listingCreationIdAtom = atom<string | undefined>(undefined);
export const hasShownAutoTaggingModalAtom = atom(false);
