import { Button, type ButtonProps } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

function FooterBar({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  return (
    <Surface
      testID="test-footer"
      backgroundColor="surface"
      borderColor="border/inactive/primary"
      borderTopWidth={1}
      style={[
        styles.bar,
        { gap: spacing('x3'), padding: spacing('x4'), paddingBottom: spacing('x4') + bottom },
        style,
      ]}
    >
      {children}
    </Surface>
  );
}
FooterBar.displayName = 'Footer';

type ActionProps = Pick<ButtonProps, 'onPress' | 'disabled' | 'loading'> & { children: ReactNode };

const FooterPrimaryAction = ({ children, onPress, disabled, loading }: ActionProps) => (
  <Button
    type="primary"
    testID="test-footer-primary-button"
    onPress={onPress}
    disabled={disabled}
    loading={loading}
    style={styles.action}
  >
    <Button.Text>{children}</Button.Text>
  </Button>
);

const FooterSecondaryAction = ({
  children,
  onPress,
}: Omit<ActionProps, 'disabled' | 'loading'>) => (
  <Button
    type="secondary"
    testID="test-footer-secondary-button"
    onPress={onPress}
    style={styles.action}
  >
    <Button.Text>{children}</Button.Text>
  </Button>
);

/** The actions below a step of the wizard, or below one of its modals. */
export const Footer = withStaticProperties(FooterBar, {
  PrimaryAction: FooterPrimaryAction,
  SecondaryAction: FooterSecondaryAction,
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  action: { flex: 1 },
});
