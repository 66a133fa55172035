import { BadgeCount, BadgeSmall } from '@tessel/badge';
import { Icon, type IconProps } from '@tessel/icon';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  title: string;
  description: string;
  image: IconProps['icon'];
  onPress: () => void;
  notificationCount?: number;
  /** Stands on the upper edge of the card. */
  badgeLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tool, to be opened. */
export function ToolsCard({
  title,
  description,
  image,
  onPress,
  notificationCount,
  badgeLabel,
  style,
}: Props) {
  const { spacing } = useTessel();
  return (
    <View>
      {badgeLabel && (
        <BadgeSmall
          color="green"
          style={[styles.badge, { top: -spacing('x3'), left: spacing('x4') }]}
        >
          <BadgeSmall.Text>{badgeLabel}</BadgeSmall.Text>
        </BadgeSmall>
      )}
      <Surface.Pressable
        borderWidth={1}
        borderColor="border/active/secondary"
        borderRadius="medium"
        backgroundColor="fill/neutral/secondary"
        elevation="soft/down/small"
        onPress={onPress}
        style={[
          style,
          styles.card,
          { paddingVertical: spacing('x5'), paddingHorizontal: spacing('x4') },
        ]}
      >
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text typography="label/l" color="text/active/primary">
              {title}
            </Text>
            {!!notificationCount && <BadgeCount count={notificationCount} />}
          </View>
          <Text typography="body/xs" color="text/active/primary">
            {description}
          </Text>
        </View>
        <Icon icon={image} width={60} height={60} color="icon/active/primary" />
      </Surface.Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', zIndex: 2 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    overflow: 'visible',
  },
  texts: { flexShrink: 1, maxWidth: 224 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
