import type { ReactNode } from 'react';

/** Text stands for a missing number, and in the line that names the columns. */
export type Cell = number | string;

export interface Logo {
  src: string;
  color: string;
}

/** A line of the credit table, with a cell for each kind of credits. */
export interface InventoryRow {
  title: string;
  data: Cell[];
  /** What the numbers are made of. */
  subsectionData?: InventoryRow[];
  /** It has ended, or ends soon. */
  highlighted?: boolean;
  caption?: string;
  logo?: Logo;
  onTitleClick?: () => void;
  infoIcon?: ReactNode;
  /** Shows the first few of its lines until the agent wants to see all. */
  enableShowMore?: boolean;
  showMoreLimit?: number;
  /** Shows its lines alone. */
  hideSectionHeader?: boolean;
  hideBorder?: boolean;
  /** Its lines are always open. */
  hideExpandIcon?: boolean;
  backgroundColor?: string;
}
