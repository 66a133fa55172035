import { Text as NativeText, type TextProps } from 'react-native';

/** Keeps its size whatever the phone says: the screens of the brand are drawn for it. */
export const Text = (props: TextProps) => <NativeText {...props} allowFontScaling={false} />;
