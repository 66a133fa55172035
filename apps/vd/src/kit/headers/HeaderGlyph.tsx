import { IconDeskora } from '@vd/kit/icon-font';
import type { IconName } from '@vd/shell/constants/Icons';
import { useTheme } from '@vd/shell/theme';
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
