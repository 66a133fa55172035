import { Text, type TextProps } from 'react-native';

/** Words that appear or change, which screen readers say by themselves. */
export const LiveText = (text: TextProps) => <Text aria-live="polite" {...text} />;
