import { Skeleton } from '@vd/kit/Skeleton';
import { useWindowDimensions } from 'react-native';

/** Stands in the place of a rank that is still being read. */
export function RankPrmoptLoader() {
  const { width } = useWindowDimensions();
  return (
    <Skeleton
      id="rank-prompt-loader"
      width={0.8 * width}
      height={46}
      bars={[
        { left: 0, top: 5, width: 40, height: 16, radius: 4 },
        { left: 0, top: 25, width: 180, height: 14, radius: 4 },
        { left: 0.6 * width, top: 15, width: 96, height: 16, radius: 4 },
      ]}
    />
  );
}
