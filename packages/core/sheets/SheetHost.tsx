import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { GatewayDestination } from './GatewayDestination';

export const SHEETS = 'SHEETS';

/** Nothing while there is no sheet: beneath an empty layer, too, browsers scroll less smoothly. */
const OverEverything = ({ children }: PropsWithChildren) =>
  Children.count(children) > 0 && (
    // Screen readers read the sheet and not what lies beneath it.
    <View aria-modal style={styles.layer}>
      {children}
    </View>
  );

/** Where the app draws its sheets: over every screen. */
export const SheetHost = () => <GatewayDestination name={SHEETS} component={OverEverything} />;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
