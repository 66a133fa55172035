import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { NavBarHeight } from '@vd/kit/nav-bar';
import { PointerIndicator } from '@vd/kit/pointer-indicator';
import { useLocalize } from '@vd/shell/locale';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  title: string;
  actionText: string;
  /** Where the bubble stands. */
  containerStyles?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
  onActionPress: () => void;
  onClosePress: () => void;
}

/** Explains something that stands in the bar above. */
export function PopOver({
  title,
  actionText,
  containerStyles,
  pointerStyle,
  onActionPress,
  onClosePress,
}: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[
        { width: width * 0.7, marginTop: NavBarHeight.Small + top - spacing('x4') },
        containerStyles,
      ]}
    >
      <PointerIndicator direction="up" style={[{ marginBottom: -spacing('x1') }, pointerStyle]} />
      <Surface
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        style={[styles.bubble, { padding: spacing('x4') }]}
      >
        <View style={[styles.content, { marginRight: spacing('x4'), gap: spacing('x4') }]}>
          <Text typography="label/xs" color="text/active/tertiary">
            {title}
          </Text>
          <Button small type="light" onPress={onActionPress} style={styles.action}>
            <Button.Text>{actionText}</Button.Text>
          </Button>
        </View>
        <Pressable
          accessibilityRole="button"
          aria-label={formatMessage({ id: 'kit.close' })}
          hitSlop={24}
          onPress={onClosePress}
        >
          <Icon icon={CrossedLargeCloseOutline} color="icon/active/tertiary" />
        </Pressable>
      </Surface>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { flexDirection: 'row', alignItems: 'flex-start' },
  content: { flex: 1 },
  action: { alignSelf: 'flex-start' },
});
