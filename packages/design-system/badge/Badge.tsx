import { cloneIcon } from '@tessel/icon';
import type { TesselIconProps } from '@tessel/icons';
import { Text, type TextProps } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { oncePerTheme, useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BadgeProvider, type BadgeState } from './BadgeProvider';
import { BadgeSurface, type BadgeSurfaceProps } from './BadgeSurface';
import {
  useBadgeBackgroundColor,
  useBadgeBorderColor,
  useBadgeIconColor,
  useBadgeTextColor,
} from './badgeColors';
import { formatLabel } from './formatLabel';

export const ICON_SIZE = 16;
const BORDER_WIDTH = 1;

export type BadgeProps = BadgeSurfaceProps & Partial<BadgeState>;

const layoutStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      badge: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        padding: spacing('x2', BORDER_WIDTH),
        gap: spacing('x1'),
      },
    }).badge,
);

function BadgeLayout({ style, testID = 'tessel-badge', ...surface }: BadgeSurfaceProps) {
  return (
    <BadgeSurface
      backgroundColor={useBadgeBackgroundColor()}
      borderColor={useBadgeBorderColor()}
      borderWidth={BORDER_WIDTH}
      {...surface}
      testID={testID}
      style={[layoutStyle(useTessel()), style]}
    />
  );
}

function BadgeRoot({ type = 'primary', color = 'neutral', inactivated, ...layout }: BadgeProps) {
  return (
    <BadgeProvider value={{ type, color, inactivated }}>
      <BadgeLayout {...layout} />
    </BadgeProvider>
  );
}
BadgeRoot.displayName = 'Badge';

function BadgeText({ style, children, ...text }: TextProps) {
  return (
    <Text typography="body/xs" color={useBadgeTextColor()} {...text} style={[shrinking, style]}>
      {formatLabel(children)}
    </Text>
  );
}
BadgeText.displayName = 'Badge.Text';

function BadgeIcon({ children, ...icon }: TesselIconProps & { children: ReactNode }) {
  const fill = useTessel().color(useBadgeIconColor());
  return cloneIcon(children, { width: ICON_SIZE, height: ICON_SIZE, fill, ...icon });
}
BadgeIcon.displayName = 'Badge.Icon';

/** A status or tag. */
export const Badge = withStaticProperties(BadgeRoot, { Text: BadgeText, Icon: BadgeIcon });
