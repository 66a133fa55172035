import { Lines } from '@vd/kit/artwork/Lines';
import { illustration } from '@vd/kit/artwork/pictures/illustration';
import { INK, RED, TEAL } from '@vd/kit/artwork/pictures/scenery';
import type { ReactNode } from 'react';
import { Circle, G, Rect } from 'react-native-svg';

/** On 24 by 24 points. */
const signs = {
  plus: 'M12 5V19M5 12H19',
  bell: 'M6 17V11A6 6 0 0 1 18 11V17zM10 20.5H14M12 5V3.5',
  up: 'M4 17L10 11 13.5 14 20 6.5M15 6.5H20V11.5',
  flash: 'M13 3L5 13.5H11.5L10.5 21 19 10H12.5z',
  star: 'M12 4L14.4 9.2 20 9.9 15.8 13.7 16.9 19.3 12 16.5 7.1 19.3 8.2 13.7 4 9.9 9.6 9.2z',
  check: 'M5 12.5L10 17.5 19 7.5',
  search: 'M16 16L20.5 20.5M4 10.5A6.5 6.5 0 1 0 17 10.5A6.5 6.5 0 1 0 4 10.5',
  heart: 'M12 19.5L4.8 12.3A4.5 4.5 0 0 1 12 7A4.5 4.5 0 0 1 19.2 12.3z',
};

/** A phone before a disc, with two signs beside it that say what it is about. */
export const picture = (
  screen: ReactNode,
  large: keyof typeof signs,
  small: keyof typeof signs,
  disc = '#FBECED',
) =>
  illustration(
    300,
    240,
    <>
      <Circle cx={150} cy={120} r={116} fill={disc} />
      <Rect
        x={99}
        y={24}
        width={102}
        height={192}
        rx={18}
        fill="#fff"
        stroke={INK}
        strokeWidth={4}
      />
      <Lines d="M141 34H159" stroke={INK} strokeWidth={4} />
      <G transform="translate(110 42)">{screen}</G>
      <G transform="translate(218 78)">
        <Circle r={30} fill={RED} stroke="#fff" strokeWidth={5} />
        <G transform="translate(-18 -18) scale(1.5)">
          <Lines d={signs[large]} stroke="#fff" strokeWidth={2} />
        </G>
      </G>
      <G transform="translate(80 166)">
        <Circle r={20} fill={TEAL} stroke="#fff" strokeWidth={4} />
        <G transform="translate(-12 -12)">
          <Lines d={signs[small]} stroke="#fff" strokeWidth={2} />
        </G>
      </G>
    </>,
  );
