/*
 * Text for the labels of controls; the caller's `style` comes last and so wins over both defaults.
 */
import { Text, type TextProps } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { StyleSheet } from 'react-native';

export const ControlText = ({ style, ...text }: TextProps) => (
  <Text {...text} style={[shrinking, styles.text, style]} />
);

const styles = StyleSheet.create({ text: { alignItems: 'center' } });
