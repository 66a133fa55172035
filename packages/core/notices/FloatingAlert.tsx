import { Alert, type AlertColor } from '@tessel/alert';
import { Button, type ButtonType } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNoticesAbove } from './useNoticesAbove';

export interface AlertCta {
  /** What the button shows; of a round one, what a screen reader says. */
  label?: string;
  icon?: ReactElement;
  onClick?: () => void;
  variant?: ButtonType;
  /** A round button that holds the icon alone. */
  rounded?: boolean;
}

export interface AlertData {
  color?: AlertColor;
  heading?: string;
  description?: string;
  ctas?: AlertCta[];
  /** Stands above the tab bar, or the buttons at the foot of a form. */
  offsetBottomNav?: boolean;
  showPrefixIcon?: boolean;
  dismissable?: boolean;
  /** The agent has pressed the close button. */
  onClose?: () => void;
  /** Stays until it is closed when false. */
  autoHide?: boolean;
  /** In milliseconds. */
  delay?: number;
}

interface Props extends AlertData {
  hide: () => void;
  /** Of the phone's own bar. */
  marginBottom?: number;
}

/** A message with answers, over the bottom of the screen. */
export function FloatingAlert({
  color,
  heading,
  description,
  ctas = [],
  offsetBottomNav,
  showPrefixIcon = true,
  dismissable = true,
  onClose,
  hide,
  marginBottom,
}: Props) {
  const { spacing } = useTessel();
  const bottom = offsetBottomNav ? 112 : 28;
  // What is run may show an alert of its own, which stays.
  const hideFor = (run?: () => void) => () => {
    hide();
    run?.();
  };
  return (
    <View {...useNoticesAbove()} style={[styles.place, { bottom, marginBottom }]}>
      <Alert color={color}>
        {showPrefixIcon && <Alert.Icon />}
        <Alert.Layout>
          {!!heading && <Alert.Layout.Title>{heading}</Alert.Layout.Title>}
          {!!description && (
            <Alert.Layout.BodyText numberOfLines={6}>{description}</Alert.Layout.BodyText>
          )}
          {ctas.length > 0 && (
            <View style={[styles.ctas, { marginTop: spacing('x3'), gap: spacing('x4') }]}>
              {ctas.map(({ label, icon, onClick, variant, rounded }, index) => (
                <Button
                  // biome-ignore lint/suspicious/noArrayIndexKey: a button is known by its place alone
                  key={index}
                  small
                  type={variant}
                  aria-label={label}
                  style={rounded && styles.round}
                  onPress={hideFor(onClick)}
                >
                  {!!label && !rounded && <Button.Text>{label}</Button.Text>}
                  {icon && (
                    <Button.Icon width={24} height={24}>
                      {icon}
                    </Button.Icon>
                  )}
                </Button>
              ))}
            </View>
          )}
        </Alert.Layout>
        {dismissable && <Alert.CloseButton onPress={hideFor(onClose)} />}
      </Alert>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20, right: 20, zIndex: 9999 },
  ctas: { flexDirection: 'row' },
  round: { width: 40, height: 40, borderRadius: 20, paddingHorizontal: 0 },
});
