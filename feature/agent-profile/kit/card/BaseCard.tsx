import { BadgeSmall, type BadgeSmallProps } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Surface, type SurfacePressableProps } from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { oncePerTheme, useTessel, withStaticProperties } from '@tessel/theme';
import { type ComponentType, type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

interface BaseCardProps extends Omit<SurfacePressableProps, 'children' | 'style'> {
  /** The address of the picture. */
  image?: string;
  imageAlt?: string;
  /** Drawn in place of a picture that the card does not have, or that cannot be shown. */
  FallbackImage?: ComponentType;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const imageHeight = 160;

const partStyles = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    body: { flexGrow: 1, alignItems: 'flex-start', padding: spacing('x2') },
    title: { marginBottom: spacing('x1') },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-start',
      maxWidth: '100%',
      gap: spacing('x1'),
    },
  }),
);

function Card({
  image,
  imageAlt,
  FallbackImage,
  isLoading,
  style,
  children,
  ...surface
}: BaseCardProps) {
  const [brokenImage, setBrokenImage] = useState<string>();
  const picture = image === brokenImage ? undefined : image;
  return (
    <Surface.Pressable
      borderRadius="medium"
      backgroundColor="fill/neutral/secondary"
      elevation="soft/down/small"
      borderColor="border/active/secondary"
      borderWidth={1}
      {...surface}
      style={[styles.card, style]}
    >
      {isLoading ? (
        <Skeleton height={imageHeight} width="100%" />
      ) : (
        <View style={styles.image}>
          {!picture && FallbackImage && <FallbackImage />}
          <TesselImage
            src={picture}
            onError={() => setBrokenImage(image)}
            alt={imageAlt}
            aspectRatio="auto"
            objectFit="cover"
            testID="baseCardImage"
            style={styles.image}
          />
        </View>
      )}
      {children}
    </Surface.Pressable>
  );
}
Card.displayName = 'BaseCard';

const Body = ({ children }: { children?: ReactNode }) => (
  <View style={partStyles(useTessel()).body}>{children}</View>
);
Body.displayName = 'BaseCard.Body';

type LoadingTextProps = TextProps & { isLoading?: boolean };

function Title({ isLoading, ...text }: LoadingTextProps) {
  const { title } = partStyles(useTessel());
  if (isLoading) return <Skeleton height={20} width={80} style={title} />;
  return <Text typography="caption/m" numberOfLines={1} ellipsizeMode="tail" {...text} />;
}
Title.displayName = 'BaseCard.Title';

const Description = ({ isLoading, ...text }: LoadingTextProps) =>
  isLoading ? (
    <Skeleton height={20} width={120} />
  ) : (
    <Text typography="body/xs" numberOfLines={1} {...text} />
  );
Description.displayName = 'BaseCard.Description';

const Badge = ({ children, ...badge }: BadgeSmallProps) => (
  <BadgeSmall type="secondary" color="neutral" {...badge}>
    <BadgeSmall.Text>{children}</BadgeSmall.Text>
  </BadgeSmall>
);
Badge.displayName = 'BaseCard.Badge';

interface IconWithTextProps extends ViewProps {
  icon: TesselIcon;
  text?: string;
  numberOfLines?: number;
}

function IconWithText({ icon, text, numberOfLines, style, ...line }: IconWithTextProps) {
  const lineStyle = partStyles(useTessel()).line;
  if (!text) return null;
  return (
    <View {...line} style={[lineStyle, style]}>
      <Icon icon={icon} width={16} height={16} />
      <View style={styles.shrinking}>
        <Text typography="body/xs" numberOfLines={numberOfLines}>
          {text}
        </Text>
      </View>
    </View>
  );
}
IconWithText.displayName = 'BaseCard.IconWithText';

/** A card of the profile's rows: a picture, and a body that its caller puts together. */
export const BaseCard = withStaticProperties(Card, {
  Body,
  Title,
  Description,
  Badge,
  IconWithText,
});

const styles = StyleSheet.create({
  card: { width: 200 },
  image: { width: '100%', height: imageHeight, overflow: 'hidden' },
  shrinking: { flexShrink: 1 },
});

interface SkeletonProps extends ViewProps {
  height: DimensionValue;
  width: DimensionValue;
}

/** Keeps the place of what is not there yet. */
const Skeleton = ({ height, width, style, ...view }: SkeletonProps) => (
  <Surface
    {...view}
    backgroundColor="fill/inactive/primary"
    borderRadius="small"
    style={[{ height, width }, style]}
  />
);
