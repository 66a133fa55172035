import { Icon } from '@tessel/icon';
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill, type TesselIcon } from '@tessel/icons';
import { Surface, type SurfaceProps } from '@tessel/surface';
import { Text } from '@tessel/text';
import { type ColorToken, useTessel } from '@tessel/theme';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import ToastHost, { type ToastConfig, type ToastOptions } from 'react-native-toast-message';

const looks: ToastConfig = {
  success: ({ props }) => <SuccessToast {...props} />,
  neutral: ({ props }) => <NeutralToast {...props} />,
};

/** Where the toasts of the insights show. */
export const GlobalToast = () => <ToastHost config={looks} />;

type ShowOptions = Pick<
  ToastOptions,
  | 'visibilityTime'
  | 'position'
  | 'topOffset'
  | 'bottomOffset'
  | 'keyboardOffset'
  | 'avoidKeyboard'
  | 'onShow'
  | 'onHide'
>;
type ShowRequest = ShowOptions &
  (
    | ({ type: 'success' } & ComponentProps<typeof SuccessToast>)
    | ({ type: 'neutral' } & ComponentProps<typeof NeutralToast>)
  );

/** Tells the agent something in passing. */
export const Toast = {
  show({
    type,
    visibilityTime,
    position,
    topOffset,
    bottomOffset,
    keyboardOffset,
    avoidKeyboard: _,
    onShow,
    onHide,
    ...props
  }: ShowRequest) {
    ToastHost.show({
      type,
      visibilityTime: visibilityTime || 4000,
      position: position || 'bottom',
      topOffset: topOffset || 40,
      bottomOffset: bottomOffset || 10,
      keyboardOffset: keyboardOffset || 10,
      avoidKeyboard: true,
      onShow,
      onHide,
      props,
    });
  },
  hide: () => ToastHost.hide(),
};

const SuccessToast = ({ text, buttonText, onPress, style, ...surface }: ToastProps) => (
  <ToastSurface {...surface} style={[{ padding: useTessel().spacing('x3') }, style]}>
    <View style={styles.line}>
      <Icon
        icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill}
        color="icon/brand/green"
        width={20}
        height={20}
      />
      <Text typography="body/xs" color="text/active/tertiary" numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </View>
    <View style={styles.action}>
      <ToastButton buttonText={buttonText} onPress={onPress} />
    </View>
  </ToastSurface>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  text: { flexShrink: 1 },
  action: { alignItems: 'flex-end' },
});

interface NeutralToastProps extends ToastProps {
  icon?: TesselIcon;
  iconColor?: ColorToken;
}

function NeutralToast({
  text,
  buttonText,
  onPress,
  icon,
  iconColor = 'icon/static/primary',
  style,
  ...surface
}: NeutralToastProps) {
  const { spacing } = useTessel();
  const padding = { paddingHorizontal: spacing('x3'), paddingVertical: spacing('x2') };
  return (
    <ToastSurface {...surface} style={[neutralToastStyles.line, padding, style]}>
      {icon && <Icon icon={icon} color={iconColor} width={20} height={20} />}
      <Text
        typography="body/xs"
        color="text/active/tertiary"
        numberOfLines={1}
        style={neutralToastStyles.text}
      >
        {text}
      </Text>
      <ToastButton buttonText={buttonText} onPress={onPress} />
    </ToastSurface>
  );
}

const neutralToastStyles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
});

const TOAST_WIDTH = 328;

interface ToastProps extends Omit<SurfaceProps, 'children'> {
  text: string;
  /** Offers something to do about the message. */
  buttonText?: string;
  onPress?: () => void;
}

/** What both looks stand on. */
const ToastSurface = ({ style, testID = 'tessel-toast', ...surface }: SurfaceProps) => (
  <Surface
    backgroundColor="fill/active/tertiary"
    borderColor="border/active/tertiary"
    borderWidth={1}
    borderRadius={useTessel().toastBorderRadius()}
    elevation="soft/down/medium"
    accessibilityRole="alert"
    {...surface}
    testID={testID}
    style={[{ minWidth: TOAST_WIDTH }, style]}
  />
);

function ToastButton({ buttonText, onPress }: Pick<ToastProps, 'buttonText' | 'onPress'>) {
  const { spacing } = useTessel();
  if (!buttonText) return null;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={{ paddingHorizontal: spacing('x3'), paddingVertical: spacing('x2') }}
    >
      <Text typography="label/s" color="text/active/tertiary" underline>
        {buttonText}
      </Text>
    </Pressable>
  );
}
