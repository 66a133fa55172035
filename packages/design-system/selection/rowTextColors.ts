import type { InteractionState } from '@tessel/surface';
import type { ColorToken } from '@tessel/theme';

type TextColors = { textColor: ColorToken; secondaryTextColor: ColorToken };

/** The colours of the texts in a checkbox's, radio's or switch's row. */
export const rowTextColors = ({ disabled }: InteractionState): TextColors =>
  disabled
    ? { textColor: 'text/inactive/tertiary', secondaryTextColor: 'text/inactive/tertiary' }
    : { textColor: 'text/active/primary', secondaryTextColor: 'text/active/secondary' };
