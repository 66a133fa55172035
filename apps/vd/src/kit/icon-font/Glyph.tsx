import createIconSet from '@expo/vector-icons/createIconSet';
import type { IconName } from '@vd/base/constants/Icons';
import codes from './IconDeskora.json';
import font from './IconDeskora.ttf';

export const Glyph = createIconSet<IconName, 'IconDeskora'>(codes, 'IconDeskora', font);
void Glyph.loadFont(); // on its way before the first glyph is drawn
