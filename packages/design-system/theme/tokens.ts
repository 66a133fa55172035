import type { BaseBorderRadii } from './BaseBorderRadii';
import type { BaseBreakpoints } from './BaseBreakpoints';
import type { Colors } from './BaseColors';
import type { BaseElevation, Elevation } from './BaseElevation';
import type { BaseGradients, Gradient } from './BaseGradients';
import type { BaseSpacing } from './BaseSpacing';
import type { BaseTypography } from './BaseTypography';
import type { Typography } from './typographyScale';

/** Every path to a leaf of a table, its keys joined by "/". */
type PathTo<Leaf, Table> = {
  [Key in keyof Table & string]: Table[Key] extends Leaf
    ? Key
    : `${Key}/${PathTo<Leaf, Table[Key]>}`;
}[keyof Table & string];

export type ColorToken = PathTo<string, Colors>;
export type GradientToken = PathTo<Gradient, typeof BaseGradients>;
export type ElevationToken = PathTo<Elevation, typeof BaseElevation>;
export type TypographyToken = PathTo<Typography, typeof BaseTypography>;
export type SpacingToken = keyof typeof BaseSpacing;
export type RadiusName = keyof typeof BaseBorderRadii;
export type BreakpointName = keyof typeof BaseBreakpoints;
