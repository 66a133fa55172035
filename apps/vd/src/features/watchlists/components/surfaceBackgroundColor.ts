import type { InteractionState } from '@tessel/surface';
import type { ColorToken } from '@tessel/theme';

/** Marks a row of a list while it is pressed. */
export const surfaceBackgroundColor = ({
  pressed,
}: Pick<InteractionState, 'pressed'>): ColorToken | undefined =>
  pressed ? 'fill/pressed/primary' : undefined;
