/*
 * Turns an icon's name into its character in the icon font, by way of a table built once from the
 * generated selection.
 */
import { Text } from '@orl/kit/Text';
import { memo } from 'react';
import type { TextProps } from 'react-native';
import type { IconName } from './glyphs';
import selection from './selection.json';

interface Props extends TextProps {
  iconName: IconName;
  /**
   * Another font must use the same codes, since the table stays the same.
   */
  iconFamily?: string;
}

const codes: Partial<Record<string, number>> = Object.fromEntries(
  selection.icons.map(({ properties }) => [properties.name, properties.code]),
);

/** A glyph of the icon font, in the size and colour of its style. */
export const Icon = memo(
  ({
    iconName,
    iconFamily = selection.preferences.fontPref.metadata.fontFamily,
    style,
    ...text
  }: Props) => {
    // A name without a code is drawn as plain text.
    const code = codes[iconName];
    return (
      <Text aria-hidden selectable={false} {...text} style={[style, { fontFamily: iconFamily }]}>
        {code === undefined ? iconName : String.fromCodePoint(code)}
      </Text>
    );
  },
);
