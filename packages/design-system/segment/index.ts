export { Segment, type SegmentProps } from './Segment';
export type { SegmentItem } from './SegmentItemComponent';
