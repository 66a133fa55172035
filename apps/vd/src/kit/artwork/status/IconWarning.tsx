import { memo } from 'react';
import { exclamationIcon } from './exclamationIcon';

const messageBox =
  'M6 3H18A3 3 0 0 1 21 6V15A3 3 0 0 1 18 18H14.5L12 21 9.5 18H6A3 3 0 0 1 3 15V6A3 3 0 0 1 6 3z';

export const IconWarning = memo(exclamationIcon(messageBox, 6.5, '#942F00'));
