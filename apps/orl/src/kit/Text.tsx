import { textFor } from '@platform/screen-reader/textFor';
import type { TextProps } from 'react-native';

/** Keeps its size whatever the phone says: the screens of the brand are drawn for it. */
export function Text(text: TextProps) {
  const Drawn = textFor(text);
  return <Drawn {...text} allowFontScaling={false} />;
}
