import { Touchable } from '@orl/kit/Touchable';
import { Popover } from '@tessel/popover';
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  tip: string;
  style?: StyleProp<ViewStyle>;
  /** What is explained, such as an icon. */
  children: ReactNode;
}

/** Explains what it wraps once that is pressed. */
export function Tooltip({ tip, style, children }: Props) {
  const [isVisible, setVisible] = useState(false);
  return (
    <Popover
      isVisible={isVisible}
      text={tip}
      withoutActionButton
      onDismiss={() => setVisible(false)}
    >
      <Touchable aria-label={tip} hitSlop={12} onPress={() => setVisible(true)} style={style}>
        {children}
      </Touchable>
    </Popover>
  );
}
