import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { SearchByStateArea } from '../location/SearchByStateArea';
import { useTexts } from '../useTexts';
import { SearchResults } from './SearchResults';
import type { SearchResult } from './searchResults';

interface Props {
  hasQuery: boolean;
  isLoading: boolean;
  results: SearchResult[];
  query: string;
  onResultSelect: (result: SearchResult) => void;
  onSearchByStateArea: () => void;
}

export function SearchContent({
  hasQuery,
  isLoading,
  results,
  query,
  onResultSelect,
  onSearchByStateArea,
}: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  if (!hasQuery) return <SearchByStateArea onPress={onSearchByStateArea} />;
  if (isLoading) {
    return (
      <View style={[styles.centred, { padding: spacing('x6') }]}>
        <Spinner color="red" />
      </View>
    );
  }
  if (results.length > 0) {
    return <SearchResults items={results} query={query} onSelect={onResultSelect} />;
  }
  return (
    <Text typography="caption/xs" color="text/error/primary" style={{ padding: spacing('x4') }}>
      {t('search.noResults')}
    </Text>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
