import { HorizontalListItem, type HorizontalListItemProps } from '@vd/kit/horizontal-list-item';
import { View } from 'react-native';

/** A field that is chosen elsewhere, as wide as the others. */
export const FieldRow = (row: HorizontalListItemProps) => (
  <View style={{ marginHorizontal: -16, marginVertical: -8 }}>
    <HorizontalListItem {...row} />
  </View>
);
