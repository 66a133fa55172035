import { Button, type ButtonProps } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface BottomShelfProps {
  primaryLabel: string;
  primaryIcon?: ReactNode;
  onPressPrimary?: () => void;
  isPrimaryLoading?: boolean;
  isPrimaryDisabled?: boolean;
  /** Without it there is only one button. */
  secondaryLabel?: string;
  secondaryIcon?: ReactNode;
  onPressSecondary?: () => void;
  isSecondaryloading?: boolean;
  isSecondaryDisabled?: boolean;
  id?: string;
  style?: StyleProp<ViewStyle>;
}

/** The actions at the end of a modal. */
export function BottomShelf({ id, style, ...shelf }: BottomShelfProps) {
  const { spacing } = useTessel();
  return (
    <Surface
      testID={id ? `test-${id}` : 'test-bottom-shelf'}
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={[styles.shelf, { gap: spacing('x3'), padding: spacing('x4') }, style]}
    >
      {shelf.secondaryLabel ? (
        <ShelfButton
          type="secondary"
          testID={id ? `test-${id}-secondary-button` : 'test-bottom-shelf-button'}
          label={shelf.secondaryLabel}
          icon={shelf.secondaryIcon}
          onPress={shelf.onPressSecondary}
          loading={shelf.isSecondaryloading}
          disabled={shelf.isSecondaryDisabled}
        />
      ) : null}
      <ShelfButton
        type="primary"
        testID={id ? `test-${id}-primary-button` : 'bottom-shelf-right-button'}
        label={shelf.primaryLabel}
        icon={shelf.primaryIcon}
        onPress={shelf.onPressPrimary}
        loading={shelf.isPrimaryLoading}
        disabled={shelf.isPrimaryDisabled}
      />
    </Surface>
  );
}

const ShelfButton = ({
  label,
  icon,
  ...button
}: Omit<ButtonProps, 'children'> & { label: string; icon?: ReactNode }) => (
  <Button {...button} style={styles.button}>
    <Button.Text>{label}</Button.Text>
    {icon ? <Button.Icon>{icon}</Button.Icon> : null}
  </Button>
);

const styles = StyleSheet.create({
  shelf: { flexDirection: 'row' },
  button: { flex: 1 },
});
