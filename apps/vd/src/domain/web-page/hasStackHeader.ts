import type { WebScreenParams } from './WebScreenParams';

/** Whether the stack draws the header. Otherwise the screen or the page itself does. */
export const hasStackHeader = ({ isRemoveHeader, useToolbar }: WebScreenParams = {}) =>
  !isRemoveHeader && !useToolbar;
