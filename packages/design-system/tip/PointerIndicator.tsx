import { useTessel } from '@tessel/theme';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** From the base of a pointer to its tip, its outline included. */
export const POINTER_HEIGHT = 12;
/** How far a bubble reaches over the edge of what it points at. */
export const POINTER_OFFSET = 4;

const turns = { up: '0deg', right: '90deg', down: '180deg', left: '270deg' };

interface Props {
  /** Where it points. */
  direction?: keyof typeof turns;
  fillColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The arrow between a bubble and what it speaks of. */
export function PointerIndicator({ direction = 'up', fillColor, style }: Props) {
  const { color } = useTessel();
  return (
    <View style={style}>
      <Svg
        width={16}
        height={16}
        viewBox="0 0 12 8"
        style={{ transform: [{ rotate: turns[direction] }] }}
      >
        <Path
          d="M7.6 0.96L12 8L9.5399e-08 8L4.4 0.96C5.2 -0.32 6.8 -0.32 7.6 0.96Z"
          fill={fillColor ?? color('fill/active/tertiary')}
        />
      </Svg>
    </View>
  );
}
