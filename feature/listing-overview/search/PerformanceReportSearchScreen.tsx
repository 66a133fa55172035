/*
 * Lets the agent type a place and pick it from a list that grows as it is scrolled. The typed text
 * goes through useLocationSearch, which gives back the settled query with its items, status and
 * paging functions. Those drive the rows, the footer and what an empty list shows. A pressed row
 * goes back to the report with the place as its location parameter.
 */
import { useScreenEnd } from '@core/navigation';
import { KeyboardRoom } from '@platform/keyboard-room';
import { FlashList } from '@shopify/flash-list';
import { SearchBox } from '@tessel/search-field';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LocationSuggestion } from '../data/SearchLocationsUseCase';
import { PagesFooter } from '../PagesFooter';
import { SomethingWentWrong } from '../report/SomethingWentWrong';
import type { ReportScreenProps } from '../routes';
import { TesselHeader } from '../TesselHeader';
import { useLocalize } from '../useLocalize';
import { LocationResult } from './LocationResult';
import { useLocationSearch } from './useLocationSearch';

const stylesOf = oncePerTheme(({ spacing, color }) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color('surface') },
    search: { padding: spacing('x4') },
    centred: { alignItems: 'center', padding: spacing('x6') },
    message: { textAlign: 'center' },
  }),
);

/** A region and a district may have the same number. */
const keyOf = ({ objectType, objectId }: LocationSuggestion, index: number) =>
  `${objectType}-${objectId}-${index}`;

/** Finds the region, district or property to which the report is narrowed. */
export function PerformanceReportSearchScreen({
  navigation,
}: ReportScreenProps<'PerformanceReportSearch'>) {
  const styles = stylesOf(useTessel());
  const { formatMessage } = useLocalize();
  // The raw text belongs to the box alone. Rows and messages go by the trimmed query, which
  // follows 300 ms after the last change, so a highlight matches the search that found the row.
  const [text, setText] = useState('');
  const places = useLocationSearch(text);
  const { query, items, status, loadMore, retry } = places;

  // Drawn while there are no items. A first page that failed lands here with retry, which asks for
  // page 0 + 1 = 1 again; a later failure leaves the earlier rows in place.
  const renderNothing = () => {
    if (status === 'failed') return <SomethingWentWrong onRetry={retry} />;
    if (status === 'loading') return <Spinner />;
    // An empty query also ends as loaded with no items, so the query tells "nothing typed yet"
    // from "nothing found". Spaces alone are trimmed away and keep the placeholder.
    const id = query ? 'search_screen.no_results' : 'search_screen.placeholder';
    return (
      <Text typography="body/s" color="text/active/secondary" style={styles.message}>
        {formatMessage({ id })}
      </Text>
    );
  };

  // useScreenEnd is a hook called within this JSX, so no early return may be put above it.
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
          keyExtractor={keyOf}
          renderItem={({ item }) => (
            <LocationResult
              item={item}
              query={query}
              onPress={(location) => navigation.popTo('PerformanceReport', { location })}
            />
          )}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<View style={styles.centred}>{renderNothing()}</View>}
          ListFooterComponent={<PagesFooter {...places} />}
          onEndReached={loadMore}
          contentContainerStyle={useScreenEnd()}
        />
      </KeyboardRoom>
    </View>
  );
}
