/** A home whose owner may sell. */
export interface ProspectRow {
  projectName?: string | null;
  unstructuredAddress?: string | null;
  buildingNumber?: string | null;
  floorNumber?: string | null;
  unitNumber?: string | null;
  /** "HDB" for a flat of the state. */
  propertySubtype?: string | null;
  bedrooms?: number | null;
  bathrooms?: number | null;
  areaSqft?: number | null;
  /** "L" for leasehold. */
  leaseType?: string | null;
  estimatedValue?: number | null;
  estimatedGainsPercent?: number | null;
  estimatedGainsValue?: number | null;
  lastTransactionDate?: string | null;
  lastTransactionPrice?: number | null;
  /** When the owner may sell without stamp duty, or at all. */
  ssdMopDate?: string | null;
}
