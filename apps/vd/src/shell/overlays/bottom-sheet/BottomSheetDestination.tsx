import { withStaticProperties } from '@tessel/theme';
import { useTheme } from '@vd/shell/theme';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Destination } from './Destination';
import { GatewayDestination } from './GatewayDestination';

export const BottomSheetComponent = ({ children }: PropsWithChildren) => (
  <View style={useTheme().bottomSheet.componentContainer}>{children}</View>
);

const Place = ({ destination = Destination.Home }: { destination?: Destination }) => (
  <GatewayDestination name={destination} component={BottomSheetComponent} />
);
Place.displayName = 'BottomSheetDestination';

/** Where a screen draws the bottom sheets that are opened within it. */
export const BottomSheetDestination = withStaticProperties(Place, { destination: Destination });
