import { Text, type TextProps } from '@tessel/text';
import { StyleSheet } from 'react-native';

export const ControlText = ({ style, ...text }: TextProps) => (
  <Text {...text} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { alignItems: 'center' } });
