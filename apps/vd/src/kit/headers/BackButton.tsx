import { NavigationContext } from '@react-navigation/native';
import { Icons } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useContext } from 'react';
import { HeaderGlyph, type HeaderGlyphProps } from './HeaderGlyph';
import { useGlyphLabel } from './useGlyphLabel';

export interface BackButtonProps
  extends Partial<HeaderGlyphProps>,
    Pick<TouchableProps, 'id' | 'onPress' | 'disabled' | 'ref'> {
  onContainerLayout?: TouchableProps['onLayout'];
  testID?: string;
}

/** The button at the left of a header. It goes back unless it is told otherwise. */
export function BackButton({
  id,
  onPress,
  disabled,
  icon = Icons.BackAndroid,
  tintColor,
  iconStyle,
  onContainerLayout,
  testID,
  ref,
}: BackButtonProps) {
  const navigation = useContext(NavigationContext);
  return (
    <Touchable
      ref={ref}
      id={testID ?? id}
      accessibilityRole="button"
      accessibilityLabel={useGlyphLabel(icon)}
      disabled={disabled}
      onPress={onPress ?? (() => navigation?.goBack())}
      onLayout={onContainerLayout}
      style={useTheme().mainHeader.backButtonContainer}
    >
      <HeaderGlyph icon={icon} tintColor={tintColor} iconStyle={iconStyle} />
    </Touchable>
  );
}
