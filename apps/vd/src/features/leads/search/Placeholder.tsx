import { Placeholder as Skeleton } from '@tessel/placeholder';
import { useTessel } from '@tessel/theme';
import { useTheme } from '@vd/shell/theme';
import { StyleSheet, View } from 'react-native';
import { MatchType } from '../model';

const rows = [1, 2, 3, 4, 5, 6];

/** Stands over the suggestions while others are on the way. */
export function Placeholder({ tabKey }: { tabKey: MatchType }) {
  const { spacing } = useTessel();
  const { leadsSearch } = useTheme();
  return (
    <View aria-busy style={[StyleSheet.absoluteFill, leadsSearch.placeholder]}>
      {rows.map((row) => (
        <View key={row} style={{ gap: spacing('x2'), paddingVertical: spacing('x3') }}>
          <Skeleton width={tabKey === MatchType.Listing ? '70%' : '45%'} height={16} />
          <Skeleton width="55%" height={12} />
        </View>
      ))}
    </View>
  );
}
