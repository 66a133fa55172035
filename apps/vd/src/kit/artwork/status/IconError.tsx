import { memo } from 'react';
import { exclamationIcon } from './exclamationIcon';

const triangle = 'M10.3 4.5A2 2 0 0 1 13.7 4.5L21 17.1A2 2 0 0 1 19.3 20H4.7A2 2 0 0 1 3 17.1z';

export const IconError = memo(exclamationIcon(triangle, 9, '#C20000'));
