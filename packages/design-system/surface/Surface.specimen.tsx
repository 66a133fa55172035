/*
 * Lays out sample surfaces in wrapping rows: one tile per shadow, corner radius or fill, and one
 * pressable tile. The first three samples map a list of tokens onto Tile, which labels each
 * surface with the token it shows.
 */
import { Text } from '@tessel/text';
import {
  BaseBorderRadii,
  type ColorToken,
  type ElevationToken,
  type RadiusName,
} from '@tessel/theme';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultSurfaceForeground } from './DefaultSurfaceForeground';
import { Surface } from './Surface';

/**
 * The style comes after the spread, so a style passed in is replaced and the tiles keep one size.
 */
const Tile = (props: ComponentProps<typeof Surface> & { label: string }) => (
  <Surface {...props} style={styles.tile}>
    <Text typography="caption/xs">{props.label}</Text>
  </Surface>
);

const elevations: ElevationToken[] = [
  'soft/down/small',
  'soft/down/medium',
  'soft/up/large',
  'hard/down/small',
  'hard/down/medium',
  'hard/up/large',
];
export const Elevation = () => (
  <View style={styles.row}>
    {elevations.map((elevation) => (
      <Tile key={elevation} label={elevation} elevation={elevation} borderRadius="medium" />
    ))}
  </View>
);

export const Corners = () => (
  <View style={styles.row}>
    {(Object.keys(BaseBorderRadii) as RadiusName[]).map((radius) => (
      <Tile key={radius} label={radius} borderWidth={1} borderRadius={radius} />
    ))}
  </View>
);

const fills: ColorToken[] = [
  'fill/neutral/primary',
  'fill/neutral/tertiary',
  'fill/active/secondary',
  'fill/success/secondary',
  'fill/error/secondary',
  'fill/warning/secondary',
];
export const Backgrounds = () => (
  <View style={styles.row}>
    {fills.map((fill) => (
      <Tile key={fill} label={fill} backgroundColor={fill} borderRadius="small" />
    ))}
  </View>
);

/**
 * While pressed the elevation function gives undefined, yet the surface background stays: that
 * default depends on whether an elevation was passed, not on its result.
 */
export const Pressable = () => (
  <Surface.Pressable
    onPress={() => undefined}
    elevation={({ pressed }) => (pressed ? undefined : 'hard/down/small')}
    foregroundColor={DefaultSurfaceForeground}
    borderRadius="medium"
    style={styles.tile}
  >
    <Text typography="label/s">Press, or hover</Text>
  </Surface.Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 4 },
  tile: { width: 102, height: 72, padding: 8, justifyContent: 'center' },
});
