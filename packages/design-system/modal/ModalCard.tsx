import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

interface CardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

// The card of a dialog, for what is drawn before anything else: it brings no window and no icons.

export const ModalCard = ({ style, children }: CardProps) => (
  <Surface
    backgroundColor="fill/transparency/primary"
    borderRadius="large"
    elevation="soft/down/medium"
    style={[styles.shrinking, style]}
  >
    {children}
  </Surface>
);

export const ModalHeader = ({ children }: { children?: ReactNode }) => (
  <Surface
    backgroundColor="fill/neutral/quaternary"
    style={[styles.header, { padding: useTessel().spacing('x4') }]}
  >
    {children}
  </Surface>
);
ModalHeader.displayName = 'Modal.Header';

export const ModalBody = ({ style, ...view }: ViewProps) => {
  const { color, spacing } = useTessel();
  return (
    <View
      {...view}
      style={[
        styles.shrinking,
        { padding: spacing('x4'), backgroundColor: color('fill/neutral/secondary') },
        style,
      ]}
    />
  );
};
ModalBody.displayName = 'Modal.Body';

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // A card with more content than the screen holds stays on it, so that a list inside can scroll.
  shrinking: { flexShrink: 1 },
});
