import { View } from 'react-native';
import { HorizontalListItem } from './HorizontalListItem';

export const Fields = () => (
  <View>
    <HorizontalListItem title="Distance" displayValue="1 km (12 min)" />
    <HorizontalListItem title="Listed within" />
  </View>
);
