import { withStaticProperties } from '@tessel/theme';
import { type IconName, Icons } from '@vd/base/constants/Icons';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Glyph } from './Glyph';

export interface IconDeskoraProps {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  id?: string;
}

const IconView = memo(({ id, ...glyph }: IconDeskoraProps) => (
  <Glyph aria-hidden {...injectViewId(id)} {...glyph} />
));
IconView.displayName = 'IconDeskora';

/** A glyph of the app's icon font. Screen readers would read a sign that nobody knows. */
export const IconDeskora = withStaticProperties(IconView, { icons: Icons });
