import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { type ColorToken, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { ToastButton, type ToastProps, ToastSurface } from './ToastSurface';

interface Props extends ToastProps {
  icon?: TesselIcon;
  iconColor?: ColorToken;
}

export function NeutralToast({
  text,
  buttonText,
  onPress,
  icon,
  iconColor = 'icon/static/primary',
  style,
  ...surface
}: Props) {
  const { spacing } = useTessel();
  const padding = { paddingHorizontal: spacing('x3'), paddingVertical: spacing('x2') };
  return (
    <ToastSurface {...surface} style={[styles.line, padding, style]}>
      {icon && <Icon icon={icon} color={iconColor} width={20} height={20} />}
      <Text typography="body/xs" color="text/active/tertiary" numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <ToastButton buttonText={buttonText} onPress={onPress} />
    </ToastSurface>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
});
