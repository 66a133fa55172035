import type { FeatureFlags } from '../FeatureFlags';
import type { ManagedListing } from '../ManagedListing';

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

export const getIsLumenoProductHidden = (
  flags: FeatureFlags,
  { isCommercial }: Pick<ManagedListing, 'isCommercial'>,
) =>
  isCommercial
    ? Boolean(flags['commercial-adproduct-lumeno-hidden']) ||
      getCommercialLumenoSunsetPhase(flags) === 3
    : getIsLumenoFilterHidden(flags);
