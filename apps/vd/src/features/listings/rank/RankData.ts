/** The place of a listing among comparable ones, and when it was read. */
export interface RankData {
  /** 1 is the top. */
  rank?: number;
  total?: number;
  lastUpdated?: Date;
}
