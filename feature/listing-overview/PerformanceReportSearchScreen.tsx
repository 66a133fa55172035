import { useScreenEnd } from '@core/navigation';
import { success } from '@core/result';
import { PagesFooter } from '@core/result-ui';
import { usePages } from '@core/usecase';
import { KeyboardRoom } from '@platform/keyboard-room';
import { FlashList } from '@shopify/flash-list';
import { Badge } from '@tessel/badge';
import { SearchBox } from '@tessel/search-field';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { HighlightedText } from '@tessel/text/HighlightedText';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useSetAtom } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { searchLocationsActionAtom } from './atoms';
import { type LocationSuggestion, SEARCH_PAGE_SIZE } from './data/SearchLocationsUseCase';
import { SomethingWentWrong } from './report/SomethingWentWrong';
import type { ReportScreenProps } from './routes';
import { TesselHeader } from './TesselHeader';
import { useLocalize } from './useLocalize';

const stylesOf = oncePerTheme(({ spacing, color }) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color('surface') },
    search: { padding: spacing('x4') },
    centred: { alignItems: 'center', padding: spacing('x6') },
    message: { textAlign: 'center' },
  }),
);

/** A region and a district may have the same number. */
const idOf = ({ objectType, objectId }: LocationSuggestion) => `${objectType}-${objectId}`;

/** Finds the region, district or property to which the report is narrowed. */
export function PerformanceReportSearchScreen({
  navigation,
}: ReportScreenProps<'PerformanceReportSearch'>) {
  const styles = stylesOf(useTessel());
  const { formatMessage } = useLocalize();
  const [text, setText] = useState('');
  const places = useLocationSearch(text);
  const { query, items, status, loadMore, retry } = places;

  const renderNothing = () => {
    if (status === 'failed') return <SomethingWentWrong onRetry={retry} />;
    if (status === 'loading') return <Spinner />;
    const id = query ? 'search_screen.no_results' : 'search_screen.placeholder';
    return (
      <Text
        role={query ? 'alert' : undefined}
        typography="body/s"
        color="text/active/secondary"
        style={styles.message}
      >
        {formatMessage({ id })}
      </Text>
    );
  };

  return (
    <View style={styles.screen}>
      <TesselHeader
        title={formatMessage({ id: 'search_screen.title' })}
        onBack={navigation.goBack}
      />
      <SearchBox
        placeholder={formatMessage({ id: 'search_screen.input_placeholder' })}
        value={text}
        onChangeText={setText}
        style={styles.search}
      />
      <KeyboardRoom>
        <FlashList
          data={items}
          extraData={query}
          keyExtractor={(item, index) => `${idOf(item)}-${index}`}
          renderItem={({ item }) => (
            <LocationResult
              item={item}
              query={query}
              onPress={(location) => navigation.popTo('PerformanceReport', { location })}
            />
          )}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<View style={styles.centred}>{renderNothing()}</View>}
          ListFooterComponent={
            <PagesFooter {...places} retryText={formatMessage({ id: 'error.retry' })} />
          }
          onEndReached={loadMore}
          contentContainerStyle={useScreenEnd()}
        />
      </KeyboardRoom>
    </View>
  );
}

interface LocationResultProps {
  item: LocationSuggestion;
  query: string;
  onPress: (item: LocationSuggestion) => void;
}

/** A place that the search has found, and its kind. */
function LocationResult({ item, query, onPress }: LocationResultProps) {
  const { spacing } = useTessel();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(item)}
      style={[
        styles.row,
        { gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') },
      ]}
    >
      <HighlightedText text={item.displayText} query={query} />
      <Badge type="secondary">
        <Badge.Text>{item.displayType || item.objectType}</Badge.Text>
      </Badge>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

/** In milliseconds after the last letter. */
const PAUSE = 300;

/** The places that fit what the agent types, once the agent pauses. */
function useLocationSearch(text: string) {
  const [query, setQuery] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setQuery(text.trim()), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  const search = useSetAtom(searchLocationsActionAtom);
  const loadPage = useCallback(
    async (page: number) => {
      const outcome = await search(query ? { query, page } : null);
      if (!query) return success({ items: [] as LocationSuggestion[], total: 0 });
      if (outcome?.status !== 'success') return outcome;
      // The service does not say how many there are: after a full page there may be more.
      const isFull = outcome.data.length === SEARCH_PAGE_SIZE;
      return success({ items: outcome.data, total: isFull ? Infinity : 0 });
    },
    [search, query],
  );
  return { query, ...usePages(loadPage, idOf) };
}
