/** As the service names them; "credit" are the featured credits. */
export type CreditKind = 'listing' | 'adcredit' | 'credit' | 'totavocredit';

/** Credits of one package, or of what was added to it. */
export interface Balance {
  expiryDate?: string | null;
  isCarryOver?: boolean | null;
  total?: number | null;
  summaryType?: { code?: number | null; description?: string | null } | null;
}

/** What the agent has of one kind. */
export interface Product {
  type?: string | null;
  statuses?: {
    provisioned?: number | null;
    used?: number | null;
    available?: number | null;
  } | null;
  statusBreakdown?: { provisioned?: Balance[] | null; available?: Balance[] | null } | null;
}

/** Credits of one kind that became credits of another. */
export interface Conversion {
  type?: string | null;
  /** Null where the entry tells how many there were before. */
  fromType?: string | null;
  brand?: string | null;
  statuses?: { provisioned?: number | null } | null;
  statusBreakdown?: { provisioned?: (Balance | null)[] | null } | null;
}

export interface Inventory {
  provisionedBy?: { provisioned?: Product[] | null; conversion?: Conversion[] | null }[] | null;
}

export interface Subscription {
  name?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  isNewPackage?: boolean | null;
}

/** What `contractQuery` answers. */
export interface ContractData {
  subscription?: Subscription[] | null;
  inventory?: Inventory[] | null;
  reAdvertiseCreditUsage?: { totalOwnCost?: number | null } | null;
}

export const productsOf = (inventory?: Inventory[] | null) =>
  inventory?.[0]?.provisionedBy?.[0]?.provisioned;
