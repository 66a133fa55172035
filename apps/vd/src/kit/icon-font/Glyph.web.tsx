import { loadFonts } from '@platform/fonts';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import type * as phone from './Glyph';
import codes from './IconDeskora.json';
import font from './IconDeskora.ttf';

type GlyphProps = ComponentProps<typeof phone.Glyph>;

const face = { fontFamily: 'IconDeskora', fontWeight: 'normal', fontStyle: 'normal' } as const;
void loadFonts({ [face.fontFamily]: font }, 'block');

/** A browser draws a text again when its font arrives: it needs no library for that. */
export const Glyph = ({ name, size = 12, color, style, ...text }: GlyphProps) => (
  <Text selectable={false} {...text} style={[{ fontSize: size, color }, style, face]}>
    {name in codes ? String.fromCodePoint(codes[name]) : '?'}
  </Text>
);
