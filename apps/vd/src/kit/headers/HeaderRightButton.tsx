import { Icons } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { StyleProp, TextStyle } from 'react-native';
import { HeaderGlyph, type HeaderGlyphProps } from './HeaderGlyph';
import { useGlyphLabel } from './useGlyphLabel';

export interface HeaderRightButtonProps
  extends Partial<HeaderGlyphProps>,
    Pick<TouchableProps, 'id' | 'onPress' | 'disabled' | 'withThrottle'> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  onContainerLayout?: TouchableProps['onLayout'];
}

/** The action at the right of a header: a text, or a glyph. */
export function HeaderRightButton({
  title,
  titleStyle,
  icon = Icons.Close,
  tintColor,
  iconStyle,
  onContainerLayout,
  ...touchable
}: HeaderRightButtonProps) {
  const { mainHeader } = useTheme();
  const glyphLabel = useGlyphLabel(icon);
  return (
    <Touchable
      {...touchable}
      accessibilityRole="button"
      accessibilityLabel={title || glyphLabel}
      onLayout={onContainerLayout}
      style={mainHeader.rightButtonContainer}
    >
      {title ? (
        <Text
          type={Text.types.Button3}
          style={[titleStyle, touchable.disabled && mainHeader.disabledRightText]}
        >
          {title}
        </Text>
      ) : (
        <HeaderGlyph icon={icon} tintColor={tintColor} iconStyle={iconStyle} />
      )}
    </Touchable>
  );
}
