/*
 * Draws the crown, placed absolutely against the avatar's box, which is why it needs that box's
 * size. It renders nothing when not asked for or when the size has a badge side of 0.
 */
import { Icon } from '@tessel/icon';
import { CrownVipFill } from '@tessel/icons/firstIcons';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { type AvatarShape, type AvatarSize, type Box, badgeSize } from './avatarSize';

export type AvatarBadgeProps = {
  size?: AvatarSize;
  shape?: AvatarShape;
  avatarSize: Box;
  shouldShowBadge?: boolean;
  disabled?: boolean;
};

/** A crown on the corner of an avatar; the smallest has no room for one. */
export function AvatarBadge({
  size = 'md',
  shape = 'round',
  avatarSize,
  shouldShowBadge = false,
  disabled = false,
}: AvatarBadgeProps) {
  const { avatarBadgeBorderRadius, borderRadius, color } = useTessel();
  const side = badgeSize(size);
  // Angular shapes push the crown outward by a tenth: a 'lg' rectangle of 94 by 72 gives `right`
  // -9.4 and `top` -7.2. Round ones keep it flush with the box.
  const outward = shape === 'round' ? 0 : 0.1;
  // Must stay below `useTessel`, since hooks have to run on each render.
  if (!shouldShowBadge || !side) return null;
  return (
    <View
      accessible
      role="img"
      aria-label="Avatar with badge"
      style={[
        styles.badge,
        {
          width: side,
          height: side,
          top: -outward * avatarSize.height,
          right: -outward * avatarSize.width,
          borderRadius: borderRadius(avatarBadgeBorderRadius()),
          backgroundColor: color(disabled ? 'fill/inactive/tertiary' : 'fill/active/primary'),
        },
      ]}
    >
      <Icon
        icon={CrownVipFill}
        color="icon/active/tertiary"
        width={side * 0.6}
        height={side * 0.6}
      />
    </View>
  );
}
AvatarBadge.displayName = 'AvatarBadge';

const styles = StyleSheet.create({
  badge: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
