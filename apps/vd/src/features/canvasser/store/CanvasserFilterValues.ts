/** What an agent looks for. Everything is text, as typed or chosen; an empty one is no criterion. */
export interface CanvasserFilterValues {
  /** "Condo", "Landed" or "HDB". */
  property_type: string;
  bedrooms: readonly string[];
  bathrooms: readonly string[];
  leaseType: string;
  location: string;
  /** How long a sale still costs the owner stamp duty. */
  ssd_status: string;
  /** How long the owner of a flat still has to live in it. */
  mop_status: string;
  gainsPercentFrom: string;
  valuationFrom: string;
  valuationTo: string;
  sizeSqftFrom: string;
  sizeSqftTo: string;
  ssdDateFrom: string;
  ssdDateTo: string;
  mopDateFrom: string;
  mopDateTo: string;
  /** A year or a date. */
  lastTransactionDateFrom: string;
}

export const defaultFilters: CanvasserFilterValues = {
  property_type: '',
  bedrooms: [],
  bathrooms: [],
  leaseType: '',
  location: '',
  ssd_status: '',
  mop_status: '',
  gainsPercentFrom: '',
  valuationFrom: '',
  valuationTo: '',
  sizeSqftFrom: '',
  sizeSqftTo: '',
  ssdDateFrom: '',
  ssdDateTo: '',
  mopDateFrom: '',
  mopDateTo: '',
  lastTransactionDateFrom: '',
};
