/*
 * Draws a View whose look is resolved from theme tokens. takeFrame first separates border widths
 * and radius names from the other props, then surfaceStyle and useStyleBorderRadius turn them into
 * styles, and what is left goes to the View.
 */
import {
  type ColorToken,
  type ElevationToken,
  useTessel,
  withStaticProperties,
} from '@tessel/theme';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { Foreground } from './Foreground';
import { SurfacePressable } from './SurfacePressable';
import { type Frame, surfaceStyle, takeFrame } from './surfaceStyles';
import { useStyleBorderRadius } from './useStyleBorderRadius';

export type SurfaceProps = ViewProps &
  Frame & {
    backgroundColor?: ColorToken;
    borderColor?: ColorToken;
    foregroundColor?: ColorToken;
    elevation?: ElevationToken;
    ref?: Ref<View>;
  };

function SurfaceView(props: SurfaceProps) {
  const tessel = useTessel();
  const { widths, radii, rest } = takeFrame(props);
  // An elevation without a background gets surface; with neither, the background stays undefined.
  const {
    elevation,
    backgroundColor = elevation && 'surface',
    borderColor = 'border/active/primary',
    foregroundColor,
    style,
    children,
    ...view
  } = rest;
  const corners = useStyleBorderRadius(radii);

  // The caller's style comes last and so wins. The tint is the last child, which puts it over the
  // content, and takes the same corners.
  return (
    <View
      {...view}
      style={[
        surfaceStyle(tessel, backgroundColor, borderColor, elevation, ...widths),
        corners,
        style,
      ]}
    >
      {children}
      {foregroundColor && <Foreground color={tessel.color(foregroundColor)} style={corners} />}
    </View>
  );
}

SurfaceView.displayName = 'Surface';

/** The container of the design system: background, border, corners and shadow by token. */
export const Surface = withStaticProperties(SurfaceView, { Pressable: SurfacePressable });
