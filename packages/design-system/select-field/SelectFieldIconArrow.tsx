import { ChevronDownSmallOutline } from '@tessel/icons';
import { TextField, useTextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useEffect } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export const ICON_SIZE = 24;

/** Turns over while the options are open. */
export function SelectFieldIconArrow({ style, ...view }: ViewProps) {
  const { spacing } = useTessel();
  const { expanded = false } = useTextField();
  const angle = useSharedValue(0);

  useEffect(() => {
    angle.value = withTiming(expanded ? -180 : 0, { duration: 300 });
  }, [angle, expanded]);

  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));

  return (
    <Animated.View {...view} style={[{ marginVertical: spacing('x3') }, turned, style]}>
      <TextField.InputLayout.Icon width={ICON_SIZE} height={ICON_SIZE} style={styles.icon}>
        <ChevronDownSmallOutline />
      </TextField.InputLayout.Icon>
    </Animated.View>
  );
}
SelectFieldIconArrow.displayName = 'SelectField.InputLayout.IconArrow';

const styles = StyleSheet.create({ icon: { marginVertical: 0 } });
