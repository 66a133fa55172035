import { Loading } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { LoadCurrentLocaleUseCase } from './LoadCurrentLocaleUseCase';

export const currentLocaleResultAtom = atomWithResult(
  (invoke) => invoke(LoadCurrentLocaleUseCase),
  { initialValue: Loading },
);
