import type { ValueOf } from '@vd/base/constants/ValueOf';
import type { ViewStyle } from 'react-native';

export const LineTypes = { Solid: 'solid', Dotted: 'dotted', Dashed: 'dashed' } as const;
export type LineType = ValueOf<typeof LineTypes>;

/** How many segments a line has, and what each looks like. */
export function getSegments(type: LineType, size: number, height: number) {
  const count = type === LineTypes.Solid ? 1 : Math.ceil(100 / size);
  const styles: Record<LineType, ViewStyle> = {
    solid: { width: '100%', height },
    dotted: { width: height, height, borderRadius: height / 2 },
    dashed: { width: 0.2 * count, height },
  };
  return { count, style: styles[type] };
}
