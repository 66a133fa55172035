import { Surface } from '@tessel/surface';
import type { ColorToken, TypographyToken } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';

const scale: TypographyToken[] = [
  'title/s',
  'title/xs',
  'body/m',
  'body/s',
  'body/xs',
  'label/l',
  'label/m',
  'label/s',
  'label/xs',
  'caption/m',
  'caption/s',
  'caption/xs',
];
export const Scale = () =>
  scale.map((typography) => (
    <Text key={typography} typography={typography}>
      {typography} S$1,250,000
    </Text>
  ));

const colors: [text: ColorToken, beneath: ColorToken][] = [
  ['text/active/primary', 'surface'],
  ['text/active/secondary', 'surface'],
  ['text/inactive/primary', 'fill/inactive/primary'],
  ['text/focus/primary', 'surface'],
  ['text/active/tertiary', 'fill/active/primary'],
  ['text/active/tertiary', 'fill/active/tertiary'],
  ['text/success/tertiary', 'fill/success/secondary'],
  ['text/error/primary', 'fill/error/secondary'],
  ['text/warning/tertiary', 'fill/warning/secondary'],
  ['text/brand/teal', 'surface'],
];
export const Colours = () => (
  <View>
    {colors.map(([color, beneath]) => (
      <Surface key={color + beneath} backgroundColor={beneath} style={styles.line}>
        <Text typography="body/s" color={color}>
          {color} on {beneath}
        </Text>
      </Surface>
    ))}
  </View>
);

export const Decorations = () => (
  <Text typography="body/s">
    <Text underline>underlined</Text>, <Text strikethrough>struck through</Text>,{' '}
    <Text underline strikethrough>
      both
    </Text>
  </Text>
);

const styles = StyleSheet.create({ line: { padding: 8 } });
