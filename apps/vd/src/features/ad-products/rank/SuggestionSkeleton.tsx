import { Platform } from '@vd/shell/theme';
import { useWindowDimensions } from 'react-native';
import { Skeleton } from '../Skeleton';

/** Stands in the place of a suggestion until it is known what to suggest. */
export function SuggestionSkeleton() {
  const { width } = useWindowDimensions();
  const { SizeScale } = Platform;
  const radius = SizeScale(4);
  return (
    <Skeleton
      width={width - SizeScale(64)}
      height={SizeScale(56)}
      bars={[
        { top: 0, width: SizeScale(120), height: SizeScale(14), radius },
        { top: SizeScale(22), width: width - SizeScale(96), height: SizeScale(12), radius },
        { top: SizeScale(40), width: width - SizeScale(140), height: SizeScale(12), radius },
      ]}
    />
  );
}
