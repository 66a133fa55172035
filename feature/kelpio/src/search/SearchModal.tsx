import { useScreenEnd } from '@core/navigation';
import { KeyboardRoom } from '@platform/keyboard-room';
import { Divider } from '@tessel/divider';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { SearchBox } from '@tessel/search-field';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { HighlightedText } from '@tessel/text/HighlightedText';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtom, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { KelpioErrorState } from '../data-state/KelpioErrorState';
import { FullScreenModal } from '../FullScreenModal';
import { SearchByStateArea } from '../location/SearchByStateArea';
import { StateAreaFilterModal } from '../location/StateAreaFilterModal';
import { ModalHeader } from '../ModalHeader';
import { useQuery } from '../state';
import { useTexts } from '../useTexts';
import { cityResultOf, type SearchResult } from './searchResults';
import { searchTextAtom, suggestionsAtom } from './suggestionAtoms';
import { useSearch } from './useSearch';

interface Props {
  visible: boolean;
  onClose: () => void;
}

export const SearchModal = ({ visible, onClose }: Props) => (
  <FullScreenModal visible={visible} onBack={onClose}>
    <SearchPage onClose={onClose} />
  </FullScreenModal>
);

const PAUSE = 300;

/** What is typed, and whether it has been asked for yet. */
function useSearchText() {
  const [text, setText] = useState('');
  const [asked, ask] = useAtom(searchTextAtom);
  useEffect(() => {
    const timer = setTimeout(() => ask(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text, ask]);
  // The next search begins with an empty field.
  useEffect(() => () => ask(''), [ask]);
  return { text, setText, isTyping: text !== asked };
}

function SearchPage({ onClose }: Pick<Props, 'onClose'>) {
  const { spacing } = useTessel();
  const { close } = useLabels();
  const t = useTexts();
  const { selectResult } = useSearch();
  const { text, setText, isTyping } = useSearchText();
  const { data = [], isLoading, error } = useQuery(suggestionsAtom);
  const retry = useSetAtom(suggestionsAtom);
  const [isPicking, setPicking] = useState(false);

  const select = (result: SearchResult) => {
    onClose();
    selectResult(result);
  };

  return (
    <>
      <ModalHeader
        title={t('search.modalTitle')}
        leftIcon={CrossedLargeCloseOutline}
        leftIconLabel={close}
        onLeftIconPress={onClose}
      />
      <SearchBox
        placeholder={t('search.placeholder')}
        value={text}
        onChangeText={setText}
        style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') }}
      />
      {error && !isTyping ? (
        <KelpioErrorState onRetry={retry} />
      ) : (
        <KeyboardRoom>
          <SearchContent
            hasQuery={text.trim() !== ''}
            isLoading={isLoading || isTyping}
            results={data}
            query={text}
            onResultSelect={select}
            onSearchByStateArea={() => setPicking(true)}
          />
        </KeyboardRoom>
      )}
      <StateAreaFilterModal
        visible={isPicking}
        onClose={() => setPicking(false)}
        onApply={(state, area) => select(cityResultOf('PICKED', state, area))}
      />
    </>
  );
}

interface SearchContentProps {
  hasQuery: boolean;
  isLoading: boolean;
  results: SearchResult[];
  query: string;
  onResultSelect: (result: SearchResult) => void;
  onSearchByStateArea: () => void;
}

function SearchContent({
  hasQuery,
  isLoading,
  results,
  query,
  onResultSelect,
  onSearchByStateArea,
}: SearchContentProps) {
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
    <Text
      role="alert"
      typography="caption/xs"
      color="text/error/primary"
      style={{ padding: spacing('x4') }}
    >
      {t('search.noResults')}
    </Text>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing('x3'),
      paddingVertical: spacing('x3'),
      paddingHorizontal: spacing('x4'),
    },
    pressed: { opacity: 0.7 },
    texts: { flex: 1 },
    tag: {
      paddingHorizontal: spacing('x2'),
      paddingVertical: spacing('x1'),
      borderWidth: 1,
      borderColor: color('border/active/primary'),
      borderRadius: borderRadius('small'),
    },
  }),
);

interface SearchResultsProps {
  items: SearchResult[];
  query: string;
  onSelect: (result: SearchResult) => void;
}

function SearchResults({ items, query, onSelect }: SearchResultsProps) {
  const styles = stylesOf(useTessel());
  return (
    <FlatList
      testID="test-kelpio-search-results"
      data={items}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={useScreenEnd()}
      renderItem={({ item }) => (
        <>
          <Pressable
            role="button"
            testID={`test-kelpio-search-result-${item.id}`}
            onPress={() => onSelect(item)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <View style={styles.texts}>
              <HighlightedText text={item.title} query={query} typography="label/m" />
              <HighlightedText text={item.description} query={query} />
            </View>
            <View style={styles.tag}>
              <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
                {item.tag}
              </Text>
            </View>
          </Pressable>
          <Divider />
        </>
      )}
    />
  );
}
