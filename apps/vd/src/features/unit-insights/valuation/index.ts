export { useFetchValuationEstimate } from './useFetchValuationEstimate';
export type { ValuationRequest } from './ValuationRequest';
