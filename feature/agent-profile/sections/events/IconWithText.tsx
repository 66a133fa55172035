import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Pressable, StyleSheet } from 'react-native';

interface Props {
  icon: TesselIcon;
  text?: string;
  onPress?: () => void;
  underline?: boolean;
  testID?: string;
}

/** One thing to know about an event. */
export function IconWithText({ icon, text, onPress, underline = false, testID }: Props) {
  const { spacing } = useTessel();
  if (!text) return null;
  return (
    <Pressable
      accessibilityRole={onPress && 'link'}
      disabled={!onPress}
      onPress={onPress}
      testID={testID}
      style={[styles.row, { gap: spacing('x2') }]}
    >
      <Icon icon={icon} width={16} height={16} />
      <Text
        typography="label/xs"
        color="text/active/primary"
        style={[styles.text, underline && styles.underlined]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    maxWidth: '100%',
  },
  text: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
});
