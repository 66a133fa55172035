import { textFor } from '@platform/screen-reader/textFor';
import { withStaticProperties } from '@tessel/theme';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo, type Ref } from 'react';
import type { Text as PlatformText, TextProps as PlatformTextProps } from 'react-native';
import { ParsedText, type ParsedTextProps } from './ParsedText';
import { TextType, type TextTypeValue } from './TextType';

export interface TextProps extends PlatformTextProps {
  type?: TextTypeValue;
  id?: string;
  isParsedText?: boolean;
  parsedTextProps?: ParsedTextProps;
  ref?: Ref<PlatformText>;
}

const TextView = memo(
  ({
    type = TextType.BodyRegular1,
    style,
    id,
    isParsedText,
    parsedTextProps,
    ...text
  }: TextProps) => {
    const drawn = [useTheme().text[type], style];
    const Drawn = textFor(text);
    return isParsedText ? (
      <ParsedText style={drawn} {...parsedTextProps} {...injectViewId(id)} {...text} />
    ) : (
      <Drawn style={drawn} allowFontScaling={false} {...injectViewId(id)} {...text} />
    );
  },
);
TextView.displayName = 'Text';

/** A text in one of the shell's styles. */
export const Text = withStaticProperties(TextView, { types: TextType });
