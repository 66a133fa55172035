import { textFor } from '@platform/screen-reader/textFor';
import { memo } from 'react';
import type { TextProps } from 'react-native';

/** Keeps its size whatever the phone says: the screens of the brand are drawn for it. */
export const Text = memo((text: TextProps) => {
  const Drawn = textFor(text);
  return <Drawn {...text} allowFontScaling={false} />;
});
