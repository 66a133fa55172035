import { useTessel } from '@tessel/theme';
import Svg, { Path, Rect } from 'react-native-svg';

/** A house, for a listing without a cover picture. It fills its frame. */
export function ListingFallbackImage() {
  const { color } = useTessel();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 72 72" testID="listing-fallback-image">
      <Rect width={72} height={72} fill={color('fill/neutral/primary')} />
      <Path
        d="M18 35 36 20l18 15M23 31v21h26V31M32 52V41h8v11"
        fill="none"
        stroke={color('icon/active/secondary')}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
