import { type RadiusName, useTessel } from '@tessel/theme';
import { type DimensionValue, View, type ViewProps } from 'react-native';
import { Glow } from './Glow';

export type PlaceholderProps = ViewProps & {
  animation?: 'glow' | 'none';
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: RadiusName;
};

/** Stands where text or media will appear. */
export function Placeholder({
  animation = 'glow',
  width = 'auto',
  height = 'auto',
  borderRadius = 'full',
  style,
  testID = 'tessel-placeholder',
  ...view
}: PlaceholderProps) {
  const tessel = useTessel();
  const Area = animation === 'glow' ? Glow : View;
  return (
    <Area
      testID={testID}
      style={[
        {
          width,
          height,
          backgroundColor: tessel.color('fill/inactive/tertiary'),
          borderRadius: tessel.borderRadius(borderRadius),
        },
        style,
      ]}
      {...view}
    />
  );
}
