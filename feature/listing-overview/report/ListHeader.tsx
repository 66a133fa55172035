import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { useLocalize } from '../useLocalize';

interface Props {
  /** The name of the place that the report is narrowed to. */
  location?: string;
  /** Over all pages, once that is known. */
  count?: number;
}

/** Says what the rows below are, and how many. */
export function ListHeader({ location, count }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const countId = count === 1 ? 'listing.header.showing_result' : 'listing.header.showing_results';
  return (
    <View style={{ gap: spacing('x1'), padding: spacing('x4'), paddingTop: spacing('x2') }}>
      <Text typography="label/l">
        {location
          ? formatMessage({ id: 'listing.header.listings_in' }, { location })
          : formatMessage({ id: 'listing.header.all_listings' })}
      </Text>
      {count !== undefined && (
        <Text typography="body/xs" color="text/active/secondary">
          {formatMessage({ id: countId }, { count: count.toLocaleString() })}
        </Text>
      )}
    </View>
  );
}
