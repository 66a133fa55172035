import { type ReactNode, useId } from 'react';
import { Defs, LinearGradient, Stop } from 'react-native-svg';

export const TEAL = ['#007C80', '#0FB9BF'];

type GradientProps = { colors: string[]; children: (paint: string) => ReactNode };

/**
 * Colours that follow each other down and to the right over whatever is painted with them. Every
 * drawing has its own, as a browser finds none that stands on a hidden screen.
 */
export function Gradient({ colors, children }: GradientProps) {
  const id = useId();
  const stops = colors.map((color, index) => ({ color, offset: index / (colors.length - 1) }));
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          {stops.map(({ color, offset }) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      {children(`url(#${id})`)}
    </>
  );
}
