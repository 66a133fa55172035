import { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { drawing } from '../drawing';

/** A ring whose colours follow each other down and to the right. A `fill` fills its inside. */
export function gradientRing(name: string, colors: string[]) {
  const id = `ring-${name}`;
  const stops = colors.map((color, index) => ({ color, offset: index / (colors.length - 1) }));
  return drawing(
    { width: 34, height: 34, fill: 'none' },
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          {stops.map(({ color, offset }) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Circle cx={17} cy={17} r={16} stroke={`url(#${id})`} strokeWidth={2} />
    </>,
  );
}
