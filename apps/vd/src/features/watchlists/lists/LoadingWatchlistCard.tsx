import { Surface } from '@tessel/surface';
import { Skeleton } from '@vd/features/ad-products/Skeleton';
import { useWindowDimensions, View } from 'react-native';

const radius = 12;
const height = 23;

/** Stands where a watchlist will appear. */
export function LoadingWatchlistCard() {
  const width = useWindowDimensions().width - 32;
  return (
    <View style={{ margin: 16, gap: 8 }}>
      <Skeleton
        width={width}
        height={108}
        bars={[
          { top: 0, width: width - 39, height, radius },
          { top: 0, left: width - height, width: height, height, radius },
          { top: 27, width: '80%', height, radius },
          { top: 54, width: '80%', height, radius },
          { top: 81, width: '70%', height, radius },
        ]}
      />
      <Surface backgroundColor="border/active/secondary" style={{ height: 1 }} />
    </View>
  );
}
