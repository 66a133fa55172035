import { succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { OrlLogoOutline, VdLogoOutline } from '@tessel/icons';
import { atom } from 'jotai';
import { EMPTY } from 'rxjs';
import { flowAtom } from '../../../base/flowAtom';
import { ListingStatus, Marketplace } from '../../../data/listings-wrapper/codes';
import { getMarketplaceOrder } from '../../../data/portals';
import { listingAtom } from '../../../draft/listingAtoms';
import { getValidImages } from '../../../draft/media/galleryUIAtom';
import { galleryValidationAtom } from '../../../draft/media/galleryValidation';
import { authTokenResultAtom } from '../../../draft/resultAtoms';
import { buildProfileAtom } from '../../../draft/state';
import { adsProductsAtom, validatePlatformPostingResultAtom } from '../offerings/adsProducts';
import {
  effectiveSelectedPlatformsAtom,
  isPaidInTotavoCreditAtom,
} from '../offerings/effectiveSelectedPlatformsAtom';
import { platformPostingOptionsAtom } from '../offerings/platformPostingOptionsAtom';
import { GeneratePreviewUrlUseCase } from './GeneratePreviewUrlUseCase';

const chosenTabAtom = flowAtom<Marketplace | undefined>(undefined);

/** The portal whose preview shows. */
export const tabAtom = atom(
  (get): Marketplace => get(chosenTabAtom) ?? get(defaultTabAtom),
  (_get, set, tab: Marketplace) => set(chosenTabAtom, tab),
);

const listingIdAtom = atom((get) => get(listingAtom)?.listingId);

export const previewUrlResultAtom = atomWithResult((invoke, get) => {
  const listingId = get(listingIdAtom);
  const marketplace = get(tabAtom);
  return listingId ? invoke(GeneratePreviewUrlUseCase, { listingId, marketplace }) : EMPTY;
});

const orderAtom = atom((get) => getMarketplaceOrder(get(buildProfileAtom)));

/** The portals on which the listing stands or can stand. Totavo Credit is accepted by all of them. */
export const availablePreviewBrandsAtom = atom((get) => {
  const ofCreditType = get(adsProductsAtom);
  const products = get(isPaidInTotavoCreditAtom)
    ? succeededOr(get(validatePlatformPostingResultAtom), ofCreditType)
    : ofCreditType;
  return get(orderAtom).filter((portal) =>
    products.some(({ brand, listingStatusCode }) => brand === portal && listingStatusCode),
  );
});

export const defaultTabAtom = atom(
  (get) => get(availablePreviewBrandsAtom)[0] ?? get(orderAtom)[0] ?? Marketplace.Vd,
);

const tabs = {
  [Marketplace.Vd]: { id: 'vandelo', text: 'Vandelo', icon: VdLogoOutline },
  [Marketplace.Orl]: { id: 'orlenta', text: 'Orlenta', icon: OrlLogoOutline },
};

export const marketplaceOptionsTabAtom = atom((get) => {
  const available = get(availablePreviewBrandsAtom);
  return (available.length > 0 ? available : get(orderAtom)).map((code) => ({
    code,
    ...tabs[code],
  }));
});

/** What the last step of the wizard shows. */
export const previewUIAtom = atom((get) => {
  const listing = get(listingAtom);
  const { effectiveSelectedPlatforms, shouldShowPlatformPosting } = get(
    effectiveSelectedPlatformsAtom,
  );
  const available = get(availablePreviewBrandsAtom);
  const selectedPlatforms = get(isPaidInTotavoCreditAtom) ? available : effectiveSelectedPlatforms;
  const listingImages = listing?.mediaListing ?? [];
  const validImages = getValidImages(listingImages);
  return {
    previewUrl: succeededOr(get(previewUrlResultAtom), ''),
    accessToken: succeededOr(get(authTokenResultAtom), undefined)?.accessToken,
    listingImages,
    suspendedImagesCount: listingImages.length - validImages.length,
    hasValidImages: validImages.length >= get(galleryValidationAtom).minUnitPhotos,
    isSuspended: listing?.statusCode === ListingStatus.Suspended,
    shouldShowMarketplaceTabs: shouldShowPlatformPosting && available.length > 1,
    /** Whether the listing is to stand on the portal whose preview shows. */
    isMarketplaceEnabled:
      !shouldShowPlatformPosting ||
      selectedPlatforms.length === 0 ||
      selectedPlatforms.includes(get(tabAtom)),
    platformOptions: get(platformPostingOptionsAtom),
  };
});

/** Whether the agent is told that photos are suspended. */
export const showSuspendedModalAtom = flowAtom(false);
