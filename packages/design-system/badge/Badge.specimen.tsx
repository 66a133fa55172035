import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { StyleSheet, View } from 'react-native';
import { Badge, type BadgeProps } from './Badge';
import { BadgeCount } from './BadgeCount';
import { BadgeDot } from './BadgeDot';
import type { BadgeColor } from './BadgeProvider';
import { BadgeSmall, type BadgeSmallProps } from './BadgeSmall';
import type { BadgeSmallColor } from './BadgeSmallProvider';

const colors: BadgeColor[] = ['neutral', 'red', 'orange', 'green', 'teal'];
const light: BadgeSmallColor[] = [
  'lightNeutral',
  'lightRed',
  'lightOrange',
  'lightGreen',
  'lightTeal',
];

const Badges = (props: BadgeProps) => (
  <View style={styles.row}>
    {colors.map((color) => (
      <Badge key={color} color={color} {...props}>
        <Badge.Icon>
          <BubbleMessageAnnotationExclamationMarkAlertTooltipOutline />
        </Badge.Icon>
        <Badge.Text>{color}</Badge.Text>
      </Badge>
    ))}
  </View>
);

const SmallBadges = (props: BadgeSmallProps) => (
  <View style={styles.row}>
    {[...colors, ...light].map((color) => (
      <BadgeSmall key={color} color={color} {...props}>
        <BadgeSmall.Text>{color}</BadgeSmall.Text>
      </BadgeSmall>
    ))}
  </View>
);

export const Primary = () => <Badges />;
export const Secondary = () => <Badges type="secondary" />;
export const Inactivated = () => <Badges inactivated />;
export const InactivatedSecondary = () => <Badges inactivated type="secondary" />;
export const SmallPrimary = () => <SmallBadges />;
export const SmallSecondary = () => <SmallBadges type="secondary" />;
export const SmallInactivated = () => <SmallBadges inactivated />;
export const CountsAndDot = () => (
  <View style={styles.row}>
    {[0, 7, 42, 100].map((count) => (
      <BadgeCount key={count} count={count} />
    ))}
    <BadgeDot />
    <Text typography="body/s">Messages</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
