import { GatewayDestination } from '@core/sheets/GatewayDestination';
import { withStaticProperties } from '@tessel/theme';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Destination } from './Destination';

export function BottomSheetComponent({ children }: PropsWithChildren) {
  const { componentContainer } = useTheme().bottomSheet;
  return <View style={componentContainer}>{children}</View>;
}

interface Props extends PropsWithChildren {
  destination?: Destination;
}

const Place = ({ destination = Destination.Home, children }: Props) => (
  <GatewayDestination name={destination} component={BottomSheetComponent}>
    {children}
  </GatewayDestination>
);
Place.displayName = 'BottomSheetDestination';

/** Draws the bottom sheets that are opened within its children, over them. */
export const BottomSheetDestination = withStaticProperties(Place, { destination: Destination });
