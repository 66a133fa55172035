import { withStaticProperties } from '@tessel/theme';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { getSegments, type LineType, LineTypes } from '@vd/kit/getSegments';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface LineProps {
  type?: LineType;
  height?: number;
  /** The larger, the fewer dots or dashes. */
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  id?: string;
}

function LineView({
  type = LineTypes.Solid,
  height = 1,
  size = 3,
  color = Colors.concrete,
  style,
  id,
}: LineProps) {
  const { lineStyle } = useTheme();
  const segment = getSegments(type, size, height);
  return (
    <View style={[lineStyle.container, style]} {...injectViewId(id && `${id}-container`)}>
      {Array.from({ length: segment.count }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: all segments are alike
          key={index}
          style={[lineStyle[type], { backgroundColor: color }, segment.style]}
        />
      ))}
    </View>
  );
}

/** A divider. */
export const Line = withStaticProperties(memo(LineView), { types: LineTypes });
Line.displayName = 'Line';
