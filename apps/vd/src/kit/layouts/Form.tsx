import { useIsFocused } from '@react-navigation/native';
import { useKeyboardHeight } from '@vd/base/hooks/useKeyboardHeight';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface FormProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
  /** On Android, where the keyboard leaves little room: whether a picture above the form may show. */
  onImageVisibilityChangeRequested?: (isVisible: boolean) => void;
}

/** Keeps what it holds above the keyboard while its screen is in front. */
export const Form = ({ style, onImageVisibilityChangeRequested, children }: FormProps) => (
  <View style={[styles.form, style]}>
    {children}
    {useIsFocused() && <KeyboardSpace onFill={onImageVisibilityChangeRequested} />}
  </View>
);

function KeyboardSpace({ onFill }: { onFill?: (isVisible: boolean) => void }) {
  const height = useKeyboardHeight();
  const isFilled = height > 0;
  const requestImage = useEffectEvent((isVisible: boolean) => onFill?.(isVisible));

  useEffect(() => {
    if (Platform.OS !== 'android' || !isFilled) return undefined;
    requestImage(false);
    return () => requestImage(true);
  }, [isFilled]);

  return <View style={{ height }} />;
}

const styles = StyleSheet.create({ form: { flex: 1 } });
