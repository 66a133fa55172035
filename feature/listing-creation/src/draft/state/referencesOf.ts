import type { ReferenceDataEntity } from '@core/local-database';
import { success } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { LoadReferenceDataUseCase } from './LoadReferenceDataUseCase';

/** An atom with the entries of the reference lists that a step offers; none until they are read. */
export const referencesOf = (...types: string[]) =>
  atomWithResult((invoke) => invoke(LoadReferenceDataUseCase, types), {
    initialValue: success<ReferenceDataEntity[]>([]),
  });

/** The entries of one list, in their order. */
export const getFieldOptions = (type: string, entries: readonly ReferenceDataEntity[]) =>
  entries.filter((entry) => entry.type === type);
