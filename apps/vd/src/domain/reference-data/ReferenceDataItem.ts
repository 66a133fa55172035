/** One option of a field. */
export interface ReferenceDataItem {
  /** What the listing keeps. */
  code: string;
  /** What the agent reads. */
  description: string;
  /** Of a district whose areas were asked for. */
  areas?: ReferenceDataItem[];
}
