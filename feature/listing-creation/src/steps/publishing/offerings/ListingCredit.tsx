import type { TesselIcon } from '@tessel/icons';
import Svg, { Path } from 'react-native-svg';

/** The coin of listing credits. */
export const ListingCredit: TesselIcon = ({ width = 24, height = 24, ...icon }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" {...icon}>
    <Path
      d="M12 2a10 10 0 1 0 0 20a10 10 0 0 0 0 -20zM9 7h2v8h4.5v2h-6.5z"
      fill="#1F6FEB"
      fillRule="evenodd"
    />
  </Svg>
);
