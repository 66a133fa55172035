import { atomWithResult } from '@core/usecase';
import { openingAtom } from '../../base/flowAtom';
import { LoadFeaturesUseCase } from './LoadFeaturesUseCase';

/** The feature flags of the agent, by name. */
export const featuresResultAtom = atomWithResult((invoke, get) => {
  get(openingAtom);
  return invoke(LoadFeaturesUseCase);
});
