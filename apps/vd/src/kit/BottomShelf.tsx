import { Button, type ButtonProps } from '@tessel/button';
import type { TesselIcon } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { Platform } from '@vd/base/theme/Platform';
import { injectViewId } from '@vd/kit/injectViewId';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface BottomShelfProps {
  id?: string;
  primaryLabel: string;
  primaryIcon?: TesselIcon;
  onPressPrimary?: () => void;
  isPrimaryLoading?: boolean;
  isPrimaryDisabled?: boolean;
  /** Without it there is one button. */
  secondaryLabel?: string;
  secondaryIcon?: TesselIcon;
  onPressSecondary?: () => void;
  isSecondaryloading?: boolean;
  isSecondaryDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One button or two at the bottom of a sheet or a screen. */
export function BottomShelf({ id, style, ...shelf }: BottomShelfProps) {
  const { spacing } = useTessel();
  return (
    <Surface
      {...injectViewId(id || 'bottom-shelf')}
      backgroundColor="fill/neutral/secondary"
      borderTopWidth={1}
      borderColor="border/active/quinary"
      style={[styles.shelf, { gap: spacing('x2'), padding: spacing('x4') }, style]}
    >
      {!!shelf.secondaryLabel && (
        <ShelfButton
          type="secondary"
          id={id ? `${id}-secondary-button` : 'bottom-shelf-left-button'}
          label={shelf.secondaryLabel}
          icon={shelf.secondaryIcon}
          loading={shelf.isSecondaryloading}
          disabled={shelf.isSecondaryDisabled}
          onPress={shelf.onPressSecondary}
        />
      )}
      <ShelfButton
        type="primary"
        id={id ? `${id}-primary-button` : 'bottom-shelf-right-button'}
        label={shelf.primaryLabel}
        icon={shelf.primaryIcon}
        loading={shelf.isPrimaryLoading}
        disabled={shelf.isPrimaryDisabled}
        onPress={shelf.onPressPrimary}
      />
    </Surface>
  );
}

interface ShelfButtonProps extends Pick<ButtonProps, 'type' | 'loading' | 'disabled' | 'onPress'> {
  id: string;
  label: string;
  icon?: TesselIcon;
}

const ShelfButton = ({ id, label, icon: Drawing, ...button }: ShelfButtonProps) => (
  <Button
    {...button}
    {...injectViewId(id)}
    style={[styles.button, { minHeight: Platform.SizeScale(48) }]}
  >
    {Drawing && (
      <Button.Icon>
        <Drawing />
      </Button.Icon>
    )}
    <Button.Text>{label}</Button.Text>
  </Button>
);

const styles = StyleSheet.create({
  shelf: { flexDirection: 'row' },
  button: { flex: 1 },
});
