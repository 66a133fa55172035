import { useTessel } from '@tessel/theme';
import type { ComponentProps } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { AwardItem } from './AwardItem';

interface Props {
  awards: (ComponentProps<typeof AwardItem> & { id: string })[];
  withSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const AwardsList = ({ awards, withSeparator, style }: Props) => (
  <FlatList
    data={awards}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <AwardItem {...item} maxLines={4} withSeparator={withSeparator} />}
    contentContainerStyle={{ gap: useTessel().spacing('x4') }}
    style={style}
  />
);
