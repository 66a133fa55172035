import { Alert } from '@tessel/alert';
import { Button, RoundButton } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { type AlertCta, alertAtom, hideAlertAtom } from './alertAtoms';

/** The message of the moment, over the bottom of the screen. */
export function GlobalAlert() {
  const { spacing } = useTessel();
  const alert = useAtomValue(alertAtom);
  const hide = useSetAtom(hideAlertAtom);
  if (!alert) return null;

  const { color, heading, description, ctas = [], showPrefixIcon, dismissable } = alert;
  // What is called back may show a message of its own, which stays.
  const hideAfter = (callBack?: () => void) => () => {
    callBack?.();
    hide(alert);
  };
  return (
    <View style={[styles.place, { bottom: alert.offsetBottomNav ? 112 : 28 }]}>
      <Alert color={color}>
        {showPrefixIcon && <Alert.Icon />}
        <Alert.Layout>
          {heading ? <Alert.Layout.Title>{heading}</Alert.Layout.Title> : null}
          <Alert.Layout.BodyText numberOfLines={3}>{description}</Alert.Layout.BodyText>
          {ctas.length > 0 && (
            <View style={[styles.actions, { gap: spacing('x2') }]}>
              {ctas.map((cta, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the actions of a message stay
                <Action key={index} {...cta} onClick={hideAfter(cta.onClick)} />
              ))}
            </View>
          )}
        </Alert.Layout>
        {dismissable && <Alert.CloseButton onPress={hideAfter(alert.onClose)} />}
      </Alert>
    </View>
  );
}

const Action = ({ label, icon, onClick, variant, rounded }: AlertCta) =>
  rounded ? (
    <RoundButton small type={variant} onPress={onClick} aria-label={label}>
      {icon}
    </RoundButton>
  ) : (
    <Button small type={variant} onPress={onClick}>
      {label ? <Button.Text>{label}</Button.Text> : null}
      {icon ? <Button.Icon>{icon}</Button.Icon> : null}
    </Button>
  );

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20, right: 20, zIndex: 9999 },
  actions: { flexDirection: 'row' },
});
