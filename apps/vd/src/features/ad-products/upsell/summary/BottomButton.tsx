/*
 * Renders a bar with one button that fills its width, kept clear of the bottom edge by the safe
 * area inset. The label and the press handler are the caller's; nothing is kept here.
 */
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { Platform } from '@vd/base/theme/Platform';
import { injectViewId } from '@vd/kit/injectViewId';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface BottomButtonProps {
  /**
   * An id of upsell gives the button the id upsell-done-button.
   */
  id?: string;
  buttonText?: string;
  buttonPress: () => void;
}

/** The one way on from a screen. */
export function BottomButton({ id, buttonText = '', buttonPress }: BottomButtonProps) {
  const { spacing } = useTessel();
  // Where the device has no inset this is 0, and the bottom padding falls back to the normal
  // spacing; an inset of 34 replaces that spacing rather than adding to it.
  const { bottom } = useSafeAreaInsets();
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderTopWidth={1}
      borderColor="border/active/secondary"
      style={[
        styles.bar,
        { gap: spacing('x4'), padding: spacing('x4'), paddingBottom: bottom || spacing('x4') },
      ]}
    >
      <Button
        {...injectViewId(id && `${id}-done-button`)}
        onPress={buttonPress}
        style={[
          styles.button,
          {
            minHeight: Platform.SizeScale(48),
            paddingVertical: spacing('x3'),
            paddingHorizontal: spacing('x4'),
          },
        ]}
      >
        <Button.Text>{buttonText}</Button.Text>
      </Button>
    </Surface>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row' }, button: { flex: 1 } });
