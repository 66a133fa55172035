import { Circle } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

/** An exclamation mark, from `top` down, in an outline. */
export const exclamationIcon = (outline: string, top: number, color: string) =>
  drawing(
    { width: 24, height: 24, fill: 'none' },
    <>
      <Lines d={`${outline}M12 ${top}v4.5`} stroke={color} />
      <Circle cx={12} cy={top + 7.5} r={1} fill={color} />
    </>,
  );
