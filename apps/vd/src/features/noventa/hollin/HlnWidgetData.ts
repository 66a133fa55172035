/** A home by the yearly growth of its price, of which 0.12 is 12 per cent. */
export interface HlnRecord {
  /** As "01-05". */
  floorRange?: string;
  address: string;
  annualizedGrowthPsf: number;
}

interface HlnRanking {
  propertyType: string;
  name: string;
  records: HlnRecord[];
}

export interface HlnWidgetData {
  /** The agent has the module, and may see all. */
  isSubscribed: boolean;
  rankings: HlnRanking[];
}

/** As the product sends it: it may have nothing to rank, or a home without an address. */
export interface HlnPreview {
  isSubscribed?: boolean;
  rankings?: (Omit<HlnRanking, 'records'> & { records?: Partial<HlnRecord>[] })[];
}

export const readHlnPreview = ({ isSubscribed, rankings = [] }: HlnPreview): HlnWidgetData => ({
  isSubscribed: !!isSubscribed,
  rankings: rankings.map(({ records = [], ...ranking }) => ({
    ...ranking,
    records: records.flatMap(({ floorRange, address = '', annualizedGrowthPsf = 0 }) =>
      floorRange || address ? { floorRange, address, annualizedGrowthPsf } : [],
    ),
  })),
});
