import type { ValueOf } from '@vd/base/constants/ValueOf';

export const RightAccessoryType = { Next: 'NEXT', Done: 'DONE' } as const;
type RightAccessory = ValueOf<typeof RightAccessoryType>;

export interface InputAccessoryViewProps {
  /** The inputs that name it show the bar. */
  nativeID: string;
  rightType: RightAccessory;
  onRightPress?: (rightType: RightAccessory) => void;
}
