import { Alert } from '@tessel/alert';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { GlobalAlertData } from '@vd/base/overlays/globalAlertTessel';
import { BOTTOM_TAB_HEIGHT } from '@vd/kit/BOTTOM_TAB_HEIGHT';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props extends GlobalAlertData {
  close: () => void;
}

export function GlobalAlertView({
  color,
  heading,
  description,
  ctas = [],
  offsetBottomNav,
  showPrefixIcon = true,
  dismissable = true,
  onClose,
  close,
}: Props) {
  const { spacing } = useTessel();
  const insets = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  // What is run may show an alert of its own, which stays.
  const closeFor = (run?: () => void) => () => {
    close();
    run?.();
  };

  return (
    <View
      style={[
        styles.place,
        { bottom: offsetBottomNav ? BOTTOM_TAB_HEIGHT + 28 : 28, marginBottom: insets.bottom },
      ]}
    >
      <Alert color={color}>
        {showPrefixIcon && <Alert.Icon />}
        <Alert.Layout>
          {!!heading && <Alert.Layout.Title>{heading}</Alert.Layout.Title>}
          {!!description && (
            <Alert.Layout.BodyText numberOfLines={3}>{description}</Alert.Layout.BodyText>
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
                  onPress={closeFor(onClick)}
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
        {dismissable && (
          <Alert.CloseButton
            aria-label={formatMessage({ id: 'kit.close' })}
            onPress={closeFor(onClose)}
          />
        )}
      </Alert>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20, right: 20, zIndex: 9999 },
  ctas: { flexDirection: 'row' },
  round: { width: 40, height: 40, borderRadius: 20, paddingHorizontal: 0 },
});
