import { StyleSheet, View } from 'react-native';
import type { Balance } from '../data/Inventory';
import { PackageDetails } from './PackageDetails';

/** What each package adds to a figure. */
export const MultiplePackageDetails = ({
  subscribedPackagesData = [],
}: {
  subscribedPackagesData?: Balance[];
}) => (
  <View style={styles.column}>
    {subscribedPackagesData.map((packageData, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two packages may end on the same day
      <PackageDetails key={`package-details-${index}`} packageData={packageData} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { marginTop: 4 } });
