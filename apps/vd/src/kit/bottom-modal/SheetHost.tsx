import { GatewayDestination } from '@vd/shell/overlays/bottom-sheet/GatewayDestination';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

export const SHEETS = 'SHEETS';

const OverEverything = ({ children }: PropsWithChildren) => (
  <View style={styles.layer}>{children}</View>
);

/** Where the app draws its sheets: over every screen. */
export const SheetHost = () => <GatewayDestination name={SHEETS} component={OverEverything} />;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
