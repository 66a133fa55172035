/** A home by the yearly growth of its price, of which 0.12 is 12 per cent. */
export interface HlnRecord {
  /** As "01-05". */
  floorRange?: string;
  address: string;
  annualizedGrowthPsf: number;
}

export interface HlnWidgetData {
  /** The agent has the module, and may see all. */
  isSubscribed: boolean;
  rankings: { propertyType: string; name: string; records: HlnRecord[] }[];
}
