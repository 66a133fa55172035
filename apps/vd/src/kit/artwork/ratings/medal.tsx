import { Circle, Path } from 'react-native-svg';
import { drawing } from '../drawing';

const CENTRE = 36;
const RING_WIDTH = 2.442;

/** Light falls on a disc's ring from the upper left. */
type Disc = { fill: string; ring: string; light: string; shade: string };

function disc(radius: number, { fill, ring, light, shade }: Disc) {
  const middle = radius + RING_WIDTH / 2;
  const [near, far] = [middle * 0.342, middle * 0.94];
  const arc = `A${middle} ${middle} 0 0 1`;
  const stroke = { fill: 'none', strokeWidth: RING_WIDTH, strokeLinecap: 'round' } as const;
  return (
    <>
      <Circle cx={CENTRE} cy={CENTRE} r={radius} fill={fill} />
      <Circle cx={CENTRE} cy={CENTRE} r={middle} stroke={ring} {...stroke} />
      <Path
        d={`M${CENTRE - far} ${CENTRE - near}${arc} ${CENTRE - near} ${CENTRE - far}`}
        stroke={light}
        {...stroke}
      />
      <Path
        d={`M${CENTRE + far} ${CENTRE + near}${arc} ${CENTRE + near} ${CENTRE + far}`}
        stroke={shade}
        {...stroke}
      />
    </>
  );
}

export const medal = (base: Disc, inner: Disc) =>
  drawing(
    { width: 72, height: 72, fill: 'none' },
    <>
      {disc(32.964, base)}
      {disc(24.418, inner)}
    </>,
  );
