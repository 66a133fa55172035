import { Surface, type SurfaceProps } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Pressable } from 'react-native';

export const TOAST_WIDTH = 328;

export interface ToastProps extends Omit<SurfaceProps, 'children'> {
  text: string;
  /** Offers something to do about the message. */
  buttonText?: string;
  onPress?: () => void;
}

/** What both looks stand on. */
export const ToastSurface = ({ style, testID = 'tessel-toast', ...surface }: SurfaceProps) => (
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

export function ToastButton({ buttonText, onPress }: Pick<ToastProps, 'buttonText' | 'onPress'>) {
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
