import { getNoticeFloor, keepNoticesAbove } from '@core/notices/useNoticesAbove';
import { BOTTOM_TAB_HEIGHT } from '@vd/kit/BOTTOM_TAB_HEIGHT';
import { Snackbar, type SnackbarProps } from '@vd/kit/Snackbar';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props extends Omit<SnackbarProps, 'style'> {
  /** What else there is to tell stands above one that stays. */
  stays?: boolean;
}

/** How high the message is. */
const twoLines = 80;

/** A message of the app, above the tab bar and whatever else the agent may want to press meanwhile. */
export const FloatingSnackbar = observer(({ stays, ...snackbar }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const owner = useRef({}).current;
  const start = bottom || 8;
  const marginBottom = Math.max(BOTTOM_TAB_HEIGHT, getNoticeFloor(owner) - start);

  const top = snackbar.visible && stays ? start + marginBottom + twoLines : 0;
  useEffect(() => (top ? keepNoticesAbove(top, owner) : undefined), [top, owner]);

  return <Snackbar {...snackbar} style={{ marginBottom }} />;
});
FloatingSnackbar.displayName = 'FloatingSnackbar';
