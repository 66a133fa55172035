import type { AppState } from '@vd/state/AppState';
import type { ReferenceDataSource } from './ReferenceDataSource';

const unknown = () => Promise.reject(new Error('The reference data is not there yet.'));

export const referenceDataOf = (_: AppState): ReferenceDataSource => ({
  getListingReferenceData: unknown,
  getDistricts: unknown,
  getEstates: unknown,
});
