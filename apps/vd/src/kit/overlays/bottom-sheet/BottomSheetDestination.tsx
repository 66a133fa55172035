import { GatewayDestination } from '@core/sheets/GatewayDestination';
import { withStaticProperties } from '@tessel/theme';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Children, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Destination } from './Destination';

export function BottomSheetComponent({ children }: PropsWithChildren) {
  const { componentContainer } = useTheme().bottomSheet;
  return Children.count(children) > 0 && <View style={componentContainer}>{children}</View>;
}

const Place = ({ destination = Destination.Home }: { destination?: Destination }) => (
  <GatewayDestination name={destination} component={BottomSheetComponent} />
);
Place.displayName = 'BottomSheetDestination';

/** Where a screen draws the bottom sheets that are opened within it. */
export const BottomSheetDestination = withStaticProperties(Place, { destination: Destination });
