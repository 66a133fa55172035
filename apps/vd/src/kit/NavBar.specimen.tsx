import { ArrowLeftOutline, CrossedLargeCloseOutline } from '@tessel/icons';
import { NavBar } from '@vd/kit/NavBar';

export const Bordered = () => (
  <NavBar
    type="title-caption"
    title="Interest history of Hana, who looks for a flat near the park"
    leftIcon={CrossedLargeCloseOutline}
    borderBottomWidth={1}
  />
);
export const Raised = () => (
  <NavBar
    type="title-caption"
    safeArea
    title="Search"
    titleTypography="title/xs"
    leftIcon={ArrowLeftOutline}
    rightIcon={CrossedLargeCloseOutline}
    elevation="soft/down/small"
  />
);
