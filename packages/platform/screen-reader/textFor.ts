import { Text, type TextProps } from 'react-native';
import { LiveText } from './LiveText';

/** What draws a text: one for words that a screen reader has to say when they come, or the usual one. */
export const textFor = ({ role, 'aria-live': live }: TextProps) =>
  role === 'alert' || live ? LiveText : Text;
