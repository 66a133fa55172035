import { StackHeader } from './StackHeader';

export const Active = () => (
  <StackHeader
    id="multiselect"
    title="12 selected"
    rightButtonTitle="Select all"
    isRightButtonDisabled={() => false}
    withBottomBorder
  />
);
export const Inactive = () => (
  <StackHeader id="multiselect" title="None of 120 listings selected" />
);
