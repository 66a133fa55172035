import createIconSet from '@expo/vector-icons/createIconSet';
import { withStaticProperties } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { type IconName, Icons } from '@vd/shell/constants/Icons';
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import codes from './IconDeskora.json';
import font from './IconDeskora.ttf';

const Glyph = createIconSet<IconName, 'IconDeskora'>(codes, 'IconDeskora', font);
void Glyph.loadFont(); // on its way before the first glyph is drawn

export interface IconDeskoraProps {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  id?: string;
}

const IconView = memo(({ id, ...glyph }: IconDeskoraProps) => (
  <Glyph {...injectViewId(id)} {...glyph} />
));
IconView.displayName = 'IconDeskora';

/** A glyph of the app's icon font. */
export const IconDeskora = withStaticProperties(IconView, { icons: Icons });
