import { useTessel } from '@tessel/theme';
import { type DimensionValue, View } from 'react-native';

export function PriceInsightsItemPlaceholder({ width = '50%' }: { width?: DimensionValue }) {
  const { color, spacing } = useTessel();
  return (
    <View
      style={{
        width,
        height: spacing('x4'),
        borderRadius: spacing('x4'),
        backgroundColor: color('fill/neutral/primary'),
      }}
    />
  );
}
