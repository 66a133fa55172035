import { Placeholder } from '@tessel/placeholder';
import { injectViewId } from '@vd/kit/injectViewId';
import { type DimensionValue, View } from 'react-native';

interface Bar {
  left?: DimensionValue;
  top: number;
  width: DimensionValue;
  height: number;
  radius?: number;
}

interface SkeletonProps {
  id?: string;
  width: DimensionValue;
  height: number;
  bars: readonly Bar[];
}

/** Stands where texts and pictures will appear. */
export const Skeleton = ({ id, width, height, bars }: SkeletonProps) => (
  <View aria-busy style={{ width, height }} {...injectViewId(id)}>
    {bars.map(({ radius, ...place }) => (
      <Placeholder
        key={`${place.left} ${place.top}`}
        style={{ position: 'absolute', borderRadius: radius, ...place }}
      />
    ))}
  </View>
);
