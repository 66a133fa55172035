import type { Icon, IconProps } from '@tabler/icons-react-native';
import { memo } from 'react';
import { View } from 'react-native';
import type { TesselIcon } from './TesselIcon';

interface DrawingProps extends IconProps {
  find: () => Icon;
}

/** Memoised: a screen that is drawn anew has the same pictures as a rule. */
const Drawing = memo(({ find, ...icon }: DrawingProps) => {
  const Found = find();
  return <Found {...icon} />;
});

/**
 * An icon of the library. It is looked up when it is first drawn, so that a screen loads no icon
 * but its own.
 */
export const libraryIcon =
  (find: () => Icon): TesselIcon =>
  ({ width = 24, height = 24, fill, style, ...view }) => (
    // The library repeats its props on every path, so style and test id go to a view around it.
    <View {...view} style={[{ width, height }, style]}>
      <Drawing find={find} width={width} height={height} color={fill} />
    </View>
  );
