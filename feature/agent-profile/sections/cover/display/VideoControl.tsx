import { Icon } from '@tessel/icon';
import { PlayFill } from '@tessel/icons';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

interface Props {
  isPaused: boolean;
  onPlayPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const boxStyle = oncePerTheme(
  ({ borderRadius, spacing }) =>
    StyleSheet.create({
      box: {
        padding: spacing('x2'),
        borderRadius: borderRadius('medium'),
        backgroundColor: '#00000099',
      },
    }).box,
);

/** Says that a video waits, and plays it. */
export function VideoControl({ isPaused, onPlayPress, style }: Props) {
  const box = boxStyle(useTessel());
  const translate = useAgentsTranslation();
  if (!isPaused) return null;
  return (
    <View style={[box, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('play_video')}
        onPress={onPlayPress}
      >
        <Icon icon={PlayFill} width={36} height={36} color="icon/active/tertiary" />
      </Pressable>
    </View>
  );
}
