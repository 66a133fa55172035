import { textFor } from '@platform/screen-reader/textFor';
import { type ColorToken, oncePerTheme, type TypographyToken, useTessel } from '@tessel/theme';
import { memo, type Ref } from 'react';
import {
  type Text as NativeText,
  type TextProps as NativeTextProps,
  StyleSheet,
} from 'react-native';

export type TextProps = NativeTextProps & {
  typography?: TypographyToken;
  color?: ColorToken;
  underline?: boolean;
  strikethrough?: boolean;
  ref?: Ref<NativeText>;
};

function decoration(underline?: boolean, strikethrough?: boolean) {
  if (underline && strikethrough) return 'underline line-through';
  if (underline) return 'underline';
  return strikethrough ? 'line-through' : undefined;
}

const textStyle = oncePerTheme(
  (
    tessel,
    typography: TypographyToken,
    color: ColorToken,
    underline?: boolean,
    strikethrough?: boolean,
  ) =>
    StyleSheet.create({
      text: {
        ...tessel.typography(typography),
        color: tessel.color(color),
        textDecorationLine: decoration(underline, strikethrough),
      },
    }).text,
);

/** Memoised: most texts of a screen stay the same while something else on it changes. */
export const Text = memo(function Text({
  typography = 'body/m',
  color = 'text/active/primary',
  underline,
  strikethrough,
  style,
  ...text
}: TextProps) {
  const themed = textStyle(useTessel(), typography, color, underline, strikethrough);
  const Drawn = textFor(text);
  return <Drawn {...text} style={style ? [themed, style] : themed} />;
});
