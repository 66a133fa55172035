import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';

export interface HeaderGlyphProps {
  icon: IconName;
  tintColor?: ColorValue;
  iconStyle?: StyleProp<TextStyle>;
}

export const HeaderGlyph = ({ icon, tintColor, iconStyle }: HeaderGlyphProps) => (
  <IconDeskora
    name={icon}
    style={[useTheme().mainHeader.backButton, !!tintColor && { color: tintColor }, iconStyle]}
  />
);
