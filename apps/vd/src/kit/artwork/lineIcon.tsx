import { drawing } from './drawing';
import { Lines } from './Lines';

/** An outlined icon on 24 by 24 points that is whole at any size, in the given colour or dark. */
export const lineIcon = (path: string) =>
  drawing({ width: 24, height: 24, viewBox: '0 0 24 24', fill: '#0D1011' }, (color) => (
    <Lines d={path} stroke={color} />
  ));
