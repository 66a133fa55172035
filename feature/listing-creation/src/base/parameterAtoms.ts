import { atom } from 'jotai';
import { flowAtom, openingAtom } from './flowAtom';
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
export const listingIdParamAtom = flowAtom<number | undefined>(undefined);
export const creditConversionUrlParamAtom = flowAtom<string | undefined>(undefined);

export const unifiedAdProductAppEnabledAtom = flowAtom(false);
/** The places to choose from follow the state group of the agent's entitlements. */
export const nkvPackageAppEnabledAtom = flowAtom(false);
export const autoFillWithAiV2EnabledAtom = flowAtom(false);
/** The second brand offers the photos of projects. */
export const lcv2ProjectPhotosAppOrlEnabledParamAtom = flowAtom(false);

/** The id of the draft that the wizard works on: the text id of its row. */
export const listingCreationIdAtom = flowAtom<string | undefined>(undefined);
export const hasShownAutoTaggingModalAtom = atom(false);

/** Begins with what the host shell asks for, and with nothing of the listing before. */
export const openListingCreationAtom = atom(null, (_get, set, params: ListingCreationParams) => {
  set(openingAtom, {});
  set(listingIdParamAtom, params.id);
  set(creditConversionUrlParamAtom, params.creditConversionUrl);
  set(unifiedAdProductAppEnabledAtom, params.unifiedAdProductAppEnabled ?? false);
  set(nkvPackageAppEnabledAtom, params.nkvPackageAppEnabled ?? false);
  set(autoFillWithAiV2EnabledAtom, params.autoFillWithAiV2Enabled ?? false);
  set(lcv2ProjectPhotosAppOrlEnabledParamAtom, params.lcv2ProjectPhotosAppOrlEnabled ?? false);
});
