import type { Icon } from '@tabler/icons-react-native';
import { View } from 'react-native';
import type { TesselIcon } from './TesselIcon';

/**
 * An icon of the library. It is looked up when it is first drawn, so that a screen loads no icon
 * but its own.
 */
export const libraryIcon =
  (find: () => Icon): TesselIcon =>
  ({ width = 24, height = 24, fill, style, ...view }) => {
    const Drawing = find();
    // The library repeats its props on every path, so style and test id go to a view around it.
    return (
      <View {...view} style={[{ width, height }, style]}>
        <Drawing width={width} height={height} color={fill} />
      </View>
    );
  };
