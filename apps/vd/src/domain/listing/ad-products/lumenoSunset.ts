import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { ProductTypes } from '@vd/base/constants/productCodes';
import type { FeatureFlags } from '../FeatureFlags';
import type { ManagedListing } from '../ManagedListing';
import type { AdProduct } from './AdProduct';

type Listing = Pick<ManagedListing, 'isCommercial'>;

// Lumeno is withdrawn in steps, for commercial listings apart from all others.

/** The switch of each phase, the last phase first. */
const phases = [
  [3, 'adproduct-lumeno-hidden'],
  [2, 'adproduct-lumeno-sunset'],
  [1, 'adproduct-lumeno-sunset-warning'],
] as const;
const commercialPhases = [
  [3, 'adproduct-lumeno-sunset-button'],
  [2, 'adproduct-lumeno-sunset-booking'],
  [1, 'adproduct-lumeno-sunset-alert'],
] as const;

const phaseOf = (steps: typeof phases | typeof commercialPhases, flags: FeatureFlags) =>
  steps.find(([, flag]) => flags[flag])?.[0] ?? 0;

export const getLumenoSunsetPhase = (flags: FeatureFlags) => phaseOf(phases, flags);

export const getCommercialLumenoSunsetPhase = (flags: FeatureFlags) =>
  phaseOf(commercialPhases, flags);

export const getIsLumenoFilterHidden = (flags: FeatureFlags) =>
  getLumenoSunsetPhase(flags) === 3 || getCommercialLumenoSunsetPhase(flags) === 3;

export const getIsLumenoProductHidden = (flags: FeatureFlags, { isCommercial }: Listing) =>
  isCommercial
    ? Boolean(flags['commercial-adproduct-lumeno-hidden']) ||
      getCommercialLumenoSunsetPhase(flags) === 3
    : getIsLumenoFilterHidden(flags);

const isLumeno = ({ productType }: AdProduct) => productType === ProductTypes.Lumeno;

export const getIsLumenoSunsentWarningAvailable = (
  flags: FeatureFlags,
  { isCommercial }: Listing,
  product: AdProduct,
) => !isCommercial && isLumeno(product) && getLumenoSunsetPhase(flags) > 0;

export const getIsCommercialLumenoSunsetWarningAvailable = (
  flags: FeatureFlags,
  { isCommercial }: Listing,
  product: AdProduct,
) => !!isCommercial && isLumeno(product) && getCommercialLumenoSunsetPhase(flags) > 0;

/** What runs goes on to its end, and is not renewed. */
export const getIsLumenoSunsetAutoButtonToggleDisabled = (
  flags: FeatureFlags,
  { isCommercial }: Listing,
  product: AdProduct,
) => !isCommercial && isLumeno(product) && getLumenoSunsetPhase(flags) === 2;

export const getIsCommercialLumenoSunsetBookingDisabled = (
  flags: FeatureFlags,
  { isCommercial }: Listing,
  product: AdProduct,
) => !!isCommercial && isLumeno(product) && getCommercialLumenoSunsetPhase(flags) > 1;

/** Whether the agent is still to be told that Lumeno goes. */
export const getIsLumenoSunsetModalAvailable = (flags: FeatureFlags, isShown: boolean) =>
  !isShown && !!flags['adproduct-lumeno-sunset-warning'] && Config.COUNTRY === Countries.Sg;
