/*
 * Lays out related content on a bordered surface: a root that chooses fill, shadow and padding,
 * and parts that wrap their children with margins or a typography. The root takes its values from
 * the theme directly, and the parts that need margins or alignment get them through useCardStyle.
 * The parts share no state with the root.
 */
import { Surface, type SurfaceProps } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useCardStyle } from './useCardStyle';

export type CardProps = SurfaceProps & {
  variant?: 'primary' | 'secondary';
  type?: 'flat' | 'elevated';
};

type PartProps<Style = ViewStyle> = {
  children?: ReactNode;
  style?: StyleProp<Style>;
  testID?: string;
};

/**
 * The surface props are spread after the defaults, so a caller may replace the border colour or
 * the elevation, while style is added behind the padding. The names of variant and fill run
 * crosswise: 'primary' gives 'fill/neutral/secondary'.
 */
function CardRoot({ variant = 'primary', type = 'flat', style, ...surface }: CardProps) {
  const { cardBorderRadius, spacing } = useTessel();
  return (
    <Surface
      accessible
      accessibilityRole="summary"
      backgroundColor={variant === 'primary' ? 'fill/neutral/secondary' : 'fill/neutral/primary'}
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius={cardBorderRadius()}
      elevation={type === 'elevated' ? 'soft/down/small' : undefined}
      {...surface}
      style={[{ padding: spacing('x4') }, style]}
    />
  );
}
CardRoot.displayName = 'Card';

const CardHeader = ({ children, style, testID }: PartProps) => (
  <View testID={testID} style={[useCardStyle().cardHeaderStyle, style]}>
    {children}
  </View>
);
CardHeader.displayName = 'CardHeader';

const CardTitle = ({ children, style, testID }: PartProps<TextStyle>) => (
  <Text typography="label/l" testID={testID} style={[useCardStyle().cardTitleStyle, style]}>
    {children}
  </Text>
);
CardTitle.displayName = 'CardTitle';

/**
 * Has no margin of its own; the room above and below comes from CardBody.
 */
const CardText = ({ children, style, testID }: PartProps<TextStyle>) => (
  <Text typography="body/s" testID={testID} style={style}>
    {children}
  </Text>
);
CardText.displayName = 'CardText';

/**
 * Has a test id by default, so several cards on one screen share it.
 */
const CardBody = ({ children, style, testID = 'tessel-card' }: PartProps) => (
  <View testID={testID} style={[useCardStyle().cardBodyStyle, style]}>
    {children}
  </View>
);
CardBody.displayName = 'CardBody';

const CardFooter = ({ children, style, testID }: PartProps) => (
  <View testID={testID} style={[useCardStyle().cardFooterStyle, style]}>
    {children}
  </View>
);
CardFooter.displayName = 'CardFooter';

/** Related content on a bordered surface. */
export const Card = withStaticProperties(CardRoot, {
  Header: CardHeader,
  Title: CardTitle,
  Text: CardText,
  Body: CardBody,
  Footer: CardFooter,
});
