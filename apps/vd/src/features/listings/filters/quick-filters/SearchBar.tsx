import { SearchField } from '@tessel/search-field';
import { useDebounced } from '@vd/base/hooks/useDebounced';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { useState } from 'react';
import { View } from 'react-native';

/** How long a pause in typing ends a word, in milliseconds. */
const pause = 400;

/** Finds listings by the beginning of their id, by property or by title. */
export function SearchBar() {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const { quickFilters } = useTheme();
  const [text, setText] = useState(listings.searchText);

  const search = (typed: string) => {
    const searchText = typed.trim();
    if (searchText === listings.searchText) return;
    listings.searchText = searchText;
    listings.fetchListing({ fetchNew: true });
  };
  const typing = useDebounced(search, pause);

  const searchNow = (typed: string) => {
    typing.cancel();
    setText(typed);
    search(typed);
  };

  return (
    <View style={quickFilters.search}>
      <SearchField currentLength={text.length}>
        <SearchField.InputLayout>
          <SearchField.InputLayout.Input
            {...injectViewId('listing-search')}
            aria-label={formatMessage({ id: 'common.search' })}
            autoFocus
            autoCorrect={false}
            returnKeyType="search"
            placeholder={formatMessage({ id: 'listings.search_placeholder' })}
            value={text}
            onChangeText={(typed) => {
              setText(typed);
              typing.call(typed);
            }}
            onSubmitEditing={() => searchNow(text)}
          />
          <SearchField.InputLayout.ClearButton
            aria-label={formatMessage({ id: 'common.clear' })}
            onPress={() => searchNow('')}
          />
        </SearchField.InputLayout>
      </SearchField>
    </View>
  );
}
