/*
 * Provides the box that photos, portraits and icons are drawn in, along with the corner and frame
 * styles that others reuse. `overflow: 'hidden'` cuts the content to the rounded corners.
 */
import { oncePerTheme, type Tessel, useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AvatarShape, Box } from './avatarSize';

export type PictureBoxProps = {
  shape?: AvatarShape;
  avatarSize: Box;
  onClick?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The rectangle and the square share one radius. The avatar's outer box uses this too, so its
 * background keeps the same corners as the picture.
 */
export const avatarRadius = (tessel: Tessel, shape: AvatarShape) =>
  tessel.borderRadius(
    shape === 'round' ? tessel.avatarRoundBorderRadius() : tessel.avatarBorderRadius(),
  );

export const pictureStyle = oncePerTheme(
  (tessel, shape: AvatarShape) =>
    StyleSheet.create({
      picture: {
        borderRadius: avatarRadius(tessel, shape),
        backgroundColor: tessel.color('fill/inactive/primary'),
        borderWidth: 1,
        borderColor: tessel.color('border/active/secondary'),
      },
    }).picture,
);

/** What a photo, a portrait and an icon are shown in. */
export const PictureBox = ({
  shape = 'round',
  avatarSize,
  onClick,
  style,
  children,
}: PictureBoxProps & { children: ReactNode }) => (
  <View
    style={[
      styles.box,
      avatarSize,
      pictureStyle(useTessel(), shape),
      onClick && styles.pressable,
      style,
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pressable: { cursor: 'pointer' },
});
