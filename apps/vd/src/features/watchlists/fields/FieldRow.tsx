import { View } from 'react-native';
import type { HorizontalListItemProps } from '../components/HorizontalListItem';
import { HorizontalListItem } from '../components/HorizontalListItem';

/** A field that is chosen elsewhere, as wide as the others. */
export const FieldRow = (row: HorizontalListItemProps) => (
  <View style={{ marginHorizontal: -16, marginVertical: -8 }}>
    <HorizontalListItem {...row} />
  </View>
);
